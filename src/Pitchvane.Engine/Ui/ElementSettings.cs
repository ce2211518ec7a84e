namespace Pitchvane.Engine;

/// <summary>Settings that only some elements need, written behind the element; each returns it.</summary>
public static class ElementSettings
{
    public static T Size<T>(this T element, Length width, Length height) where T : Element =>
        element.With(x => (x.Width, x.Height) = (width, height));

    public static T Width<T>(this T element, Length width) where T : Element => element.With(x => x.Width = width);

    public static T Height<T>(this T element, Length height) where T : Element => element.With(x => x.Height = height);

    public static T Least<T>(this T element, float width = 0, float height = 0) where T : Element =>
        element.With(x => (x.MinWidth, x.MinHeight) = (width, height));

    public static T Most<T>(this T element, float width = float.PositiveInfinity, float height = float.PositiveInfinity)
        where T : Element =>
        element.With(x => (x.MaxWidth, x.MaxHeight) = (width, height));

    public static T Grow<T>(this T element, float share = 1) where T : Element => element.With(x => x.Grow = share);

    /// <summary>A share of the room that there is, whatever its content would need.</summary>
    public static T Part<T>(this T element, float share) where T : Element => element.With(x => (x.Grow, x.Basis) = (share, 0));

    public static T Margin<T>(this T element, Sides margin) where T : Element => element.With(x => x.Margin = margin);

    public static T Padding<T>(this T element, Sides padding) where T : Element => element.With(x => x.Padding = padding);

    /// <summary>Its own place across the row or column that it stands in.</summary>
    public static T Align<T>(this T element, Align align) where T : Element => element.With(x => x.AlignSelf = align);

    /// <summary>More than one cell of a grid.</summary>
    public static T Cells<T>(this T element, int columns, int rows = 1) where T : Element => element.With(x => x.Cells = (columns, rows));

    /// <summary>Out of the order, at distances from the parent's edges.</summary>
    public static T At<T>(this T element, Length left = default, Length top = default, Length right = default, Length bottom = default)
        where T : Element => element.With(x => x.Place = new(left, top, right, bottom));

    /// <summary>Out of the order, with its middle on this point of the parent.</summary>
    public static T Centred<T>(this T element, Length x, Length y) where T : Element =>
        element.With(e => e.Place = new(x, y, default, default, 0.5f, 0.5f));

    public static T Fill<T>(this T element, Color color) where T : Element => element.With(x => x.Background = color);

    public static T Frame<T>(this T element, Color color, float width = 1) where T : Element =>
        element.With(x => (x.Border, x.BorderWidth) = (color, width));

    public static T Corner<T>(this T element, float radius) where T : Element => element.With(x => x.Corner = radius);

    /// <summary>Nothing of its children shows outside of it.</summary>
    public static T Clip<T>(this T element) where T : Element => element.With(x => x.Clips = true);

    public static T In<T>(this T element, Theme theme) where T : Element => element.With(x => x.Theme = theme);

    public static T Shown<T>(this T element, bool visible) where T : Element => element.With(x => x.Visible = visible);

    /// <summary>What a hint says when the pointer rests here.</summary>
    public static T Tip<T>(this T element, string text) where T : Element => element.With(x => x.Tip = text);

    /// <summary>Any other setting: <c>.With(x => x.Turn = 2)</c>.</summary>
    public static T With<T>(this T element, Action<T> set) where T : Element
    {
        set(element);
        return element;
    }
}
