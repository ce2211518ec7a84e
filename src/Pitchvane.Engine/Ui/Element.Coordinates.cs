using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>From the window into the element and back, however it is moved, enlarged, turned and scrolled.</summary>
public partial class Element
{
    private bool IsMoved => Offset != default || Scale != Vector2.One || Turn != 0;

    private Rect Own => new(0, 0, Bounds.Width, Bounds.Height);

    /// <summary>Where the element stands in the window.</summary>
    public Rect InWindow
    {
        get
        {
            var box = Own;
            for (var element = this; element is not null; element = element.Parent) box = element.ToParent(box);
            return box;
        }
    }

    /// <summary>From the window's coordinates to the element's own.</summary>
    public Vector2 ToLocal(Vector2 point) =>
        this == Ui.Desk || Parent is null ? FromParent(point) : FromParent(Parent.ToLocal(point) + Parent.Scrolled);

    /// <summary>The pointer stops here instead of reaching what lies below.</summary>
    protected virtual bool IsSolid => Background is { A: > 0 } || Tip is not null;

    /// <summary>Something of its own lies over its children here, and gets the pointer.</summary>
    protected virtual bool IsOverChildren(Vector2 point) => false;

    /// <summary>The deepest element at this point of the parent that something can be done to, or that hides what lies below.</summary>
    internal Element? Hit(Vector2 point)
    {
        if (!Visible || Alpha <= 0) return null;
        point = FromParent(point);
        var isInside = Own.Contains(point);
        if (Clips && !isInside) return null;
        if (isInside && IsOverChildren(point)) return this;
        for (var i = children.Count - 1; i >= 0; i--)
            if (children[i].Hit(point + Scrolled) is { } hit) return hit;
        return isInside && IsSolid ? this : null;
    }

    private Vector2 FromParent(Vector2 point)
    {
        point -= new Vector2(Bounds.X, Bounds.Y);
        if (!IsMoved) return point;
        var way = Vector2.Transform(point - Offset - Own.Centre, Matrix3x2.CreateRotation(-Turn * MathF.PI / 180));
        return way / Vector2.Max(Scale, new(1e-6f)) + Own.Centre;
    }

    private Rect ToParent(Rect box)
    {
        var scrolled = Parent?.Scrolled ?? default;
        var (x, y) = (Bounds.X + Offset.X - scrolled.X, Bounds.Y + Offset.Y - scrolled.Y);
        if (Scale == Vector2.One && Turn == 0) return box.Move(x, y);
        var turn = Matrix3x2.CreateScale(Scale, Own.Centre) * Matrix3x2.CreateRotation(Turn * MathF.PI / 180, Own.Centre);
        ReadOnlySpan<Vector2> corners = [new(box.X, box.Y), new(box.Right, box.Y), new(box.X, box.Bottom), new(box.Right, box.Bottom)];
        var (least, most) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var corner in corners)
        {
            var turned = Vector2.Transform(corner, turn);
            (least, most) = (Vector2.Min(least, turned), Vector2.Max(most, turned));
        }
        return new(least.X + x, least.Y + y, most.X - least.X, most.Y - least.Y);
    }
}
