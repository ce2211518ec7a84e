namespace Pitchvane.Game;

/// <summary>Somebody's face.</summary>
public partial class Portrait : Element
{
    /// <summary>Of the whole picture: how much a mere head takes, and how far below the top it begins.</summary>
    private const float head = 0.7f, aboveHead = 0.02f;

    /// <summary>Of the picture: below, it cuts off his arms.</summary>
    private const float shoulders = 0.9f;

    public Portrait(float size = 44)
    {
        (Width, Height) = (size, size);
        Avatar.Changed += Repaint;
    }

    public Avatar Avatar { get; } = new();

    /// <summary>Cut off at the neck, as large as it can be: for lists.</summary>
    public bool IsHead { get; init; }

    /// <summary>The face is a square on the lower edge. In a wide frame he comes nearer, so that nobody sees where his arms end.</summary>
    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        var side = Math.Min(box.Width, IsHead ? box.Height : box.Height / shoulders);
        if (side <= 0) return;
        var place = new Rect((box.Width - side) / 2, Math.Max(0, box.Height - side), side, side);
        var whole = IsHead ? side / head : side;
        var face = FaceCache.Get(Avatar.Person, Avatar.IsNobody ? Expression.Nobody : expression, whole);
        canvas.Save();
        if (IsHead) canvas.Clip(place);
        else if (side > box.Height) canvas.Clip(box);
        canvas.Draw(face, new Rect(place.Centre.X - whole / 2, place.Y - (IsHead ? whole * aboveHead : 0), whole, whole));
        canvas.Restore();
    }
}
