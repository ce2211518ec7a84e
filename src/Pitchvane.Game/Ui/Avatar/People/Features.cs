using System.Numerics;

namespace Pitchvane.Game;

/// <summary>What is somebody's own about his head, and how far a youngster has got on the way there.</summary>
internal readonly record struct Features
{
    private const float GrownUp = 20, GrowsFor = 6;

    private static readonly int[]
        mensSkulls = [0, 0, 1, 2, 3, 4, 5, 6], womensSkulls = [0, 0, 1, 2, 3, 4, 5], marks = [1, 1, 2, 2, 3, 4, 5, 6];

    public Features(Person who)
    {
        var young = Math.Clamp((GrownUp - who.Age) / GrowsFor, 0, 1);
        Skull = Dice.Pick<int>(who.Number, 0, who.Look.Gender == 1 ? womensSkulls : mensSkulls);
        Grown = 1 - 0.6f * young;
        Shoulders = 1 - 0.1f * young;
        Size = new(Own(1, 0.955f, 1.045f, -0.01f), Own(2, 0.965f, 1.015f, -0.035f));
        Eyes = Own(3, 0.93f, 1.07f, 0.1f);
        EyesApart = Own(4, -1.2f, 1.4f);
        Nose = new(Own(5, 0.86f, 1.16f, -0.1f), Own(6, 0.92f, 1.1f, -0.08f));
        MouthWidth = Own(7, 0.88f, 1.12f, -0.06f);
        MouthLower = Own(8, -1.6f, 2, -2);
        Brows = Own(9, 0.75f, 1.25f, -0.2f);
        BrowsHigher = Own(10, -1.6f, 1.4f);
        Mark = Dice.Between(who.Number, 11, 0, 1) < 0.4f ? Dice.Pick<int>(who.Number, 12, marks) : 0;

        float Own(int die, float from, float to, float whileYoung = 0) => Dice.Between(who.Number, die, from, to) + whileYoung * young;
    }

    public int Skull { get; }

    /// <summary>How much of the skull's own shape there is.</summary>
    public float Grown { get; }

    public float Shoulders { get; }

    public Vector2 Size { get; }

    public float Eyes { get; }

    public float EyesApart { get; }

    public Vector2 Nose { get; }

    public float MouthWidth { get; }

    public float MouthLower { get; }

    /// <summary>How thick they are.</summary>
    public float Brows { get; }

    public float BrowsHigher { get; }

    /// <summary>A mole, freckles, a cleft chin; 0 for none.</summary>
    public int Mark { get; }
}
