using System.Numerics;

namespace Pitchvane.Engine;

/// <summary>How an element is drawn, and how it can be moved, faded and locked as a whole.</summary>
public partial class Element
{
    public Color? Background { get; set => SetLook(ref field, value); }

    public Color? Border { get; set => SetLook(ref field, value); }

    public float BorderWidth { get; set => SetLook(ref field, value); } = 1;

    public float Corner { get; set => SetLook(ref field, value); }

    /// <summary>Children are cut off at its edges.</summary>
    public bool Clips { get; set => SetLook(ref field, value); }

    /// <summary>0 is invisible; it applies to everything inside.</summary>
    public float Alpha { get; set => SetMove(ref field, value); } = 1;

    /// <summary>Off, nothing inside can be used.</summary>
    public bool Interactable { get; set => SetMove(ref field, value); } = true;

    /// <summary>It can be used whatever the elements around it say.</summary>
    public bool IgnoresParents { get; set => SetMove(ref field, value); }

    /// <summary>While it is shown, the keyboard stays inside: for pop-ups.</summary>
    public bool TrapsFocus { get; set; }

    /// <summary>Moved from its place, without any effect on its neighbours.</summary>
    public Vector2 Offset { get; set => SetMove(ref field, value); }

    /// <summary>Enlarged around its middle.</summary>
    public Vector2 Scale { get; set => SetMove(ref field, value); } = Vector2.One;

    /// <summary>Turned around its middle, in degrees clockwise.</summary>
    public float Turn { get; set => SetMove(ref field, value); }

    /// <summary>Its colours; null for those of the parent.</summary>
    public Theme? Theme { get; set => SetMove(ref field, value); }

    /// <summary>What a hint says when the pointer rests here.</summary>
    public string? Tip { get; set; }

    /// <summary>The colours that hold here.</summary>
    public virtual Theme Colours => Theme ?? Parent?.Colours ?? Theme.Paper;

    /// <summary>What texts and icons are drawn in here, unless they say otherwise.</summary>
    protected internal virtual Color TextColor => Theme?.Text ?? Parent?.TextColor ?? Theme.Paper.Text;

    /// <summary>Nothing around it forbids to use it.</summary>
    public bool IsUsable => Interactable && (IgnoresParents || Parent is not { IsUsable: false });

    /// <summary>How far the content is scrolled away.</summary>
    protected internal Vector2 Scrolled { get; protected set; }

    /// <summary>How far its drawing reaches beyond its bounds.</summary>
    protected virtual float Bleed => 3;

    private bool IsMoved => Offset != default || Scale != Vector2.One || Turn != 0;

    private Rect Own => new(0, 0, Bounds.Width, Bounds.Height);

    /// <summary>It looks different now, in the same place.</summary>
    public void Repaint() => Repaint(Own.Shrink(-Bleed));

    /// <summary>It and everything inside look different, also what reaches out of it.</summary>
    protected void RepaintAll()
    {
        if (!Ui.IsAllDamaged) Repaint(Reach());
    }

    private Rect Reach()
    {
        var reach = Own.Shrink(-Bleed);
        if (Clips) return reach;
        foreach (var child in children)
            if (child.Visible) reach = reach.Union(child.ToParent(child.Reach()));
        return reach;
    }

    private void Repaint(Rect box)
    {
        if (Ui.IsAllDamaged || Bounds.IsEmpty) return;
        for (var element = this; element != Ui.Desk; element = element.Parent)
        {
            if (element is not { Visible: true }) return;
            box = element.ToParent(box);
            if (element.Parent is { Clips: true } parent) box = box.Intersect(parent.Own);
        }
        Ui.Damage(box);
    }

    /// <summary>Draws the element itself, in coordinates that begin at its corner.</summary>
    protected virtual void Paint(Canvas canvas, Rect box)
    {
        if (Background is { } color) canvas.Fill(box, color, Corner);
    }

    /// <summary>Draws over the children.</summary>
    protected virtual void PaintOver(Canvas canvas, Rect box)
    {
        if (Border is { } color) canvas.Frame(box, color, BorderWidth, Corner);
    }

    /// <summary>Draws it and all inside, as far as the damaged part of the parent needs it.</summary>
    internal void Draw(Canvas canvas, Rect damage)
    {
        if (!Visible || Alpha <= 0) return;
        var isHit = IsMoved || Bounds.Shrink(-Bleed).Touches(damage);
        if (!isHit && (Clips || children.Count == 0)) return;
        var depth = canvas.Depth;
        canvas.SaveFaded(Alpha);
        canvas.Move(Bounds.X + Offset.X, Bounds.Y + Offset.Y);
        if (IsMoved) MoveCanvas(canvas);
        damage = IsMoved ? new(-1e6f, -1e6f, 2e6f, 2e6f) : damage.Move(-Bounds.X, -Bounds.Y);
        try
        {
            if (isHit) Paint(canvas, Own);
            if (children.Count > 0) DrawChildren(canvas, damage);
            if (isHit) PaintOver(canvas, Own);
        }
        catch (Exception e)
        {
            Fail(e);
        }
        canvas.RestoreTo(depth);
    }

    /// <summary>The deepest element at this point of the parent that something can be done to, or that hides what lies below.</summary>
    internal Element? Hit(Vector2 point)
    {
        if (!Visible || Alpha <= 0) return null;
        point = FromParent(point);
        var isInside = Own.Contains(point);
        if (Clips && !isInside) return null;
        for (var i = children.Count - 1; i >= 0; i--)
            if (children[i].Hit(point + Scrolled) is { } hit) return hit;
        return isInside && IsSolid ? this : null;
    }

    /// <summary>The pointer stops here instead of reaching what lies below.</summary>
    protected virtual bool IsSolid => Background is { A: > 0 } || Tip is not null;

    /// <summary>From the window's coordinates to the element's own.</summary>
    public Vector2 ToLocal(Vector2 point) =>
        this == Ui.Desk || Parent is null ? FromParent(point) : FromParent(Parent.ToLocal(point) + Parent.Scrolled);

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

    /// <summary>What can't be arranged or drawn is taken off the screen.</summary>
    private void Fail(Exception e)
    {
        var name = Ui.NameOf(this);
        Remove();
        Ui.Report(name, e);
    }

    private void DrawChildren(Canvas canvas, Rect damage)
    {
        if (Clips)
        {
            canvas.Save();
            canvas.Clip(Own, Corner);
        }
        if (Scrolled != default) canvas.Move(-Scrolled.X, -Scrolled.Y);
        damage = damage.Move(Scrolled.X, Scrolled.Y);
        for (var i = 0; i < children.Count; i++) children[i].Draw(canvas, damage);
        if (Scrolled != default) canvas.Move(Scrolled.X, Scrolled.Y);
        if (Clips) canvas.Restore();
    }

    private void MoveCanvas(Canvas canvas)
    {
        var middle = Own.Centre;
        canvas.Turn(Turn, middle.X, middle.Y);
        canvas.Move(middle.X, middle.Y);
        canvas.Scale(Scale.X, Scale.Y);
        canvas.Move(-middle.X, -middle.Y);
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

    private void SetMove<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value)) return;
        RepaintAll();
        setting = value;
        RepaintAll();
    }
}
