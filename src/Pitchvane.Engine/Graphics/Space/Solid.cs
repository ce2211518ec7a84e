using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>A model at its place in a space.</summary>
public sealed class Solid
{
    private readonly Space space;

    internal Solid(Space space, Model model, Matrix4x4 place) => (this.space, Model, Place) = (space, model, place);

    public Model Model { get; set => Set(ref field, value); }

    public Matrix4x4 Place { get; set => Set(ref field, value); }

    public bool Visible { get; set => Set(ref field, value); } = true;

    /// <summary>Multiplies the model's colours: seats in those of the club.</summary>
    public Color Tint { get; set => Set(ref field, value); } = Color.White;

    private void Set<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value)) return;
        setting = value;
        space.Changed(solids: true);
    }
}
