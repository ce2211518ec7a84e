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

    /// <summary>The Tab key comes here when it has been everywhere else.</summary>
    public bool FocusComesLast { get; set; }

    /// <summary>While it is shown, the keyboard stays inside: for pop-ups.</summary>
    public bool TrapsFocus { get; set; }

    /// <summary>Of an element that keeps the keyboard: what Enter presses before anybody has walked on.</summary>
    public virtual Control? FirstFocus { get; set; }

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
    public bool IsUsable => Interactable && Parent is not { IsUsable: false };

    /// <summary>How far the content is scrolled away.</summary>
    protected internal Vector2 Scrolled { get; protected set; }

    private void SetMove<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value)) return;
        RepaintAll();
        setting = value;
        RepaintAll();
    }
}
