namespace Pitchvane.Game;

/// <summary>What makes two people with the same face two people, and the clothes of those who have no club.</summary>
public static partial class AvatarManager
{
    public static readonly PictureSet
        _maleHeads = new("people/head-m-{0}", 6, first: 1),
        _femaleHeads = new("people/head-f-{0}", 5, first: 1),
        _maleMarks = new("people/mark-m-{0}", 6, first: 1),
        _femaleMarks = new("people/mark-f-{0}", 6, first: 1);

    /// <param name="shape">0 is the head that hair, beards and glasses are drawn for.</param>
    public static Picture? GetHead(int gender, int shape) =>
        shape == 0 ? GetHead(gender) : (gender == Woman ? _femaleHeads : _maleHeads)[shape - 1];

    /// <summary>Null for 0, which is none.</summary>
    public static Picture? GetMark(int gender, int mark) => (gender == Woman ? _femaleMarks : _maleMarks)[mark - 1];

    /// <summary>The lines on a face of 30, 50, 60 or 68.</summary>
    public static Picture GetLines(int gender, int age) => Load($"age-{Sex(gender)}-{age}");

    /// <summary>What a mood does to the skin.</summary>
    public static Picture GetMood(int gender, Mood mood) => Load($"mood-{Sex(gender)}-{NameOf(mood)}");

    public static Picture GetLids(Mood mood) => Load("lids-" + NameOf(mood));

    public static Picture GetClothes(Trade trade, int gender, int tone) => Load($"{NameOf(trade)}-{Sex(gender)}-{tone}");

    private static Picture Load(string name) => Picture.Load($"art/people/{name}.svg");

    private static char Sex(int gender) => gender == Woman ? 'f' : 'm';

    private static string NameOf<T>(T value) where T : struct, Enum => value.ToString().ToLowerInvariant();
}
