namespace Pitchvane.Game;

/// <summary>A club's shirt, with or without shorts.</summary>
public sealed class KitColorer : Element
{
    private readonly bool withShorts;
    private Kit kit;

    public KitColorer(float width = 44, bool withShorts = false)
    {
        this.withShorts = withShorts;
        (Width, Height) = (width, withShorts ? width * Kit.HeightWithShorts : width);
    }

    public Kit Kit
    {
        get => kit;
        set => SetLook(ref kit, value);
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        kit.Draw(canvas, box, withShorts);
    }
}
