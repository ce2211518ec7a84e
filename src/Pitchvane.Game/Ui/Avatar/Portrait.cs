namespace Pitchvane.Game;

/// <summary>Somebody's face.</summary>
public partial class Portrait : Element
{
    public Portrait(float size = 44)
    {
        (Width, Height) = (size, size);
        Avatar.Changed += Repaint;
    }

    public Avatar Avatar { get; } = new();

    /// <summary>The face is a square on the lower edge.</summary>
    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        var side = Math.Min(box.Width, box.Height);
        if (side <= 0) return;
        var face = FaceCache.Get(Avatar.Person, Avatar.IsNobody ? Expression.Nobody : expression, side);
        canvas.Draw(face, new Rect((box.Width - side) / 2, box.Height - side, side, side));
    }
}
