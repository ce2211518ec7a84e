namespace Pitchvane.Engine;

/// <summary>Drawing an element and what is inside, as far as it has to be.</summary>
public partial class Element
{
    /// <summary>How far its drawing reaches beyond its bounds.</summary>
    protected virtual float Bleed => 3;

    /// <summary>It looks different now, in the same place.</summary>
    public void Repaint() => Repaint(Own.Shrink(-Bleed));

    /// <summary>It and everything inside look different, also what reaches out of it.</summary>
    protected void RepaintAll()
    {
        if (!Ui.IsAllDamaged && Bounds != default) Repaint(Reach());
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
        if (Ui.IsAllDamaged || Bounds == default) return;
        for (var element = this; element != Ui.Desk; element = element.Parent)
        {
            if (element is not { Visible: true, Alpha: > 0 }) return;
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

    /// <summary>What can't be arranged or drawn is taken off the screen.</summary>
    private void Fail(Exception e)
    {
        var name = Ui.NameOf(this);
        Remove();
        Ui.Report(name, e);
    }
}
