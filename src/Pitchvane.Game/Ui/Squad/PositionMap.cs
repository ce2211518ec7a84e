using System.Numerics;
using static Pitchvane.Game.PlayingPosition;

namespace Pitchvane.Game;

/// <summary>A pitch on its side, attack to the right, on which the places light up where a player is at home.</summary>
public sealed class PositionMap : Element
{
    private const float Wide = 296, High = 208;

    private static readonly Color stripe = Color.Hex(0x216F4D), chalk = Color.White.Fade(0.45f), dot = Color.White.Fade(0.4f);
    private static readonly Color good = new(1, 235 / 255f, 4 / 255f), fair = new(1, 94 / 255f, 19 / 255f);
    private static readonly Font font = Font.Head15.AsWritten;

    /// <summary>In hundredths of the field; a centre-half stands on either side.</summary>
    internal static readonly (PlayingPosition Position, float X, float Y)[] Places =
    [
        (GK, 7, 50), (CB, 22, 36), (CB, 22, 64), (LB, 26, 11), (RB, 26, 89), (LWB, 41, 11), (RWB, 41, 89), (CDM, 41, 50), (CM, 55, 50),
        (LM, 58, 13), (RM, 58, 87), (CAM, 71, 50), (LW, 82, 18), (RW, 82, 82), (CF, 91, 50),
    ];

    private readonly Player player;

    public PositionMap(Player player) => (this.player, Clips, Corner) = (player, true, 4);

    protected override float ContentWidth() => Wide;

    protected override float ContentHeight(float width, bool least) => width * High / Wide;

    protected override void Paint(Canvas canvas, Rect box)
    {
        var scale = box.Width / Wide;
        canvas.Save();
        canvas.Scale(scale);
        canvas.Fill(new(0, 0, Wide, High), Palette.Pitch);
        for (var i = 0; i < 6; i += 2) canvas.Fill(new(i * Wide / 6, 0, Wide / 6, High), stripe);
        canvas.Frame(new(10, 10, 276, 188), chalk, 1.5f);
        canvas.Line(148, 10, 148, 198, chalk, 1.5f);
        canvas.Frame(new(10, 56, 40, 96), chalk, 1.5f);
        canvas.Frame(new(246, 56, 40, 96), chalk, 1.5f);
        canvas.Ring(new(148, 104), 28, chalk, 1.5f);
        foreach (var (position, x, y) in Places) Mark(canvas, position, new(10 + x * 2.76f, 10 + y * 1.88f));
        canvas.Restore();
    }

    private void Mark(Canvas canvas, PlayingPosition position, Vector2 at)
    {
        var fit = player.GetPositionFit(position);
        if (fit == PositionFit.Poor)
        {
            canvas.Disc(at, 4, dot);
            return;
        }
        canvas.Disc(at, 17, fit switch { PositionFit.Best => Color.Hex(0x00FF00), PositionFit.Good => good, _ => fair });
        canvas.Ring(at, 17, Palette.Ink, 2);
        canvas.Write(Player.GetExactRoleString(position), Rect.Around(at, 34, font.LineHeight), font, Palette.Ink, TextAlign.Centre);
    }
}
