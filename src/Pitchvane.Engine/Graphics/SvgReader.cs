/*
 * Turns SVG bytes into a VectorPicture with one layer for each path element, in file order. The
 * root element gives the view box and stroke for the whole drawing, and a fill for paths without
 * their own. Malformed XML, a view box without exactly four entries or unparsable path data gives
 * null instead of a partial picture.
 */
using System.Globalization;
using System.Xml;
using SkiaSharp;

namespace Pitchvane.Engine;

/// <summary>Reads the game's own SVG files: paths with a fill or a stroke, nothing else.</summary>
internal static class SvgReader
{
    public static Picture? Read(byte[] file)
    {
        try
        {
            using var xml = XmlReader.Create(new MemoryStream(file));
            xml.MoveToContent();
            if (Numbers(xml.GetAttribute("viewBox")) is not [var x, var y, var width, var height]) return null;
            var (fill, stroke) = (xml.GetAttribute("fill"), xml.GetAttribute("stroke"));
            // Without a root stroke the width is 0; with one it defaults to 1.
            var strokeWidth = stroke is null ? 0 : Number(xml.GetAttribute("stroke-width"), 1);
            var layers = new List<Layer>();
            while (xml.Read())
            {
                // Paths count at any depth, but attributes of elements between root and path are
                // ignored.
                if (xml.NodeType != XmlNodeType.Element || xml.Name != "path") continue;
                if (SKPath.ParseSvgPathData(xml.GetAttribute("d") ?? "") is not { } path) return null;
                var color = Paint(xml.GetAttribute("fill") ?? fill ?? "#000").Fade(Number(xml.GetAttribute("fill-opacity"), 1));
                layers.Add(new(path, color, Paint(stroke ?? "none"), strokeWidth, xml.GetAttribute("id") ?? ""));
            }
            return new VectorPicture(new(x, y, width, height), [.. layers]);
        }
        catch (XmlException)
        {
            return null;
        }
    }

    /// <summary>The text colour beside an icon reaches it as a tint, so it counts as white here.</summary>
    private static Color Paint(string value) =>
        value == "currentColor" ? Color.White : value == "none" ? Color.None : Color.Parse(value) ?? Color.Black;

    private static float Number(string? text, float fallback) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : fallback;

    /// <summary>
    /// Unreadable entries become 0 and still count, while null gives an empty array.
    /// </summary>
    private static float[] Numbers(string? text) =>
        [.. (text ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(x => Number(x, 0))];
}
