using System.Numerics;

namespace Pitchvane.Game;

/// <summary>The side on the manager's board, attack to the right, and the five channels down which it is to come.</summary>
internal sealed class TacticsBoard : Element
{
    private const int Stripes = 9, Chevrons = 6;

    private static readonly Color grass = Color.Hex(0x226B4A), lightGrass = Color.Hex(0x277450), chalk = Color.White.Fade(0.55f);
    private static readonly Color green = Color.Bytes(26, 212, 15), yellow = Color.Bytes(245, 203, 61), faint = Color.Bytes(173, 143, 61),
        mild = new(0.9607843f, 0.79607844f, 0.33888888f);

    private readonly MatchSquad squad;
    private readonly bool atHome;
    private readonly Scenery picture;
    private FormationID formation;
    private ExploitTactic exploit;

    public TacticsBoard(MatchSquad squad, bool atHome)
    {
        (this.squad, this.atHome, Clips, Corner, Flow) = (squad, atHome, true, 4, Flow.Layers);
        Add(picture = new Scenery(PaintBoard));
    }

    public void Show(FormationID lineUp, ExploitTactic channels)
    {
        if ((formation, exploit) == (lineUp, channels)) return;
        (formation, exploit) = (lineUp, channels);
        picture.PaintAnew();
    }

    /// <summary>How much each channel is sought, from the far left to the far right.</summary>
    public static Color[] ChannelColours(ExploitTactic tactic) => tactic switch
    {
        ExploitTactic.Centrally => [yellow, green, green, green, yellow],
        ExploitTactic.BothSides => [green, yellow, mild, yellow, green],
        ExploitTactic.LeftSide => [green, yellow, yellow, faint, faint],
        ExploitTactic.RightSide => [faint, faint, yellow, yellow, green],
        _ => [yellow, yellow, yellow, yellow, yellow],
    };

    private void PaintBoard(Canvas canvas, Rect box)
    {
        canvas.Fill(box, grass);
        for (var i = 0; i < Stripes; i += 2) canvas.Fill(new(box.Width * i / Stripes, 0, box.Width / Stripes, box.Height), lightGrass);
        var field = box.Shrink(14);
        canvas.Frame(field, chalk, 2);
        canvas.Line(field.Centre.X, field.Y, field.Centre.X, field.Bottom, chalk, 2);
        canvas.Ring(field.Centre, field.Height * 0.115f, chalk, 2);
        foreach (var (deep, wide) in new[] { (0.15f, 0.56f), (0.055f, 0.27f) })
        {
            var area = new Rect(field.X, field.Centre.Y - field.Height * wide / 2, field.Width * deep, field.Height * wide);
            canvas.Frame(area, chalk, 2);
            canvas.Frame(area with { X = field.Right - area.Width }, chalk, 2);
        }
        PaintChannels(canvas, field);
        PaintPlayers(canvas, field);
    }

    private void PaintChannels(Canvas canvas, Rect field)
    {
        var colours = ChannelColours(exploit);
        var (step, high) = (field.Width * 0.073f, field.Height * 0.09f);
        for (var channel = 0; channel < colours.Length; channel++)
        {
            var y = field.Y + field.Height * (0.11f + 0.195f * channel);
            for (var i = 0; i < Chevrons; i++)
            {
                var x = field.Centre.X + field.Width * 0.035f + step * i;
                canvas.FillShape(Shape.Polygon(new(x, y - high / 2), new(x + step * 0.35f, y - high / 2), new(x + step * 0.75f, y),
                    new(x + step * 0.35f, y + high / 2), new(x, y + high / 2), new(x + step * 0.4f, y)), colours[channel].Fade(0.9f));
            }
        }
    }

    /// <summary>Those at the top first, so that nobody stands on another's head.</summary>
    private void PaintPlayers(Canvas canvas, Rect field)
    {
        var size = Math.Clamp(field.Height * 0.09f, 30, 52);
        foreach (var slot in Enumerable.Range(0, MatchSquad.Slots).OrderBy(x => FormationManager.GetPositionOrigin(formation, x).x))
        {
            var foot = PlaceOf(FormationManager.GetPositionOrigin(formation, slot),
                field with { Y = field.Y + size * 0.5f, Height = field.Height - size * 0.5f });
            if (squad._activePlayers[slot] is { } player) TableFigure.Draw(canvas, foot, size, player.Look, MatchKits.Of(player, atHome));
            var plate = Rect.Around(foot + new Vector2(0, size * 0.42f), Math.Max(size * 0.66f, 32), 20);
            canvas.Fill(plate, Theme.Night.SheetAlt, 3);
            canvas.Write(Player.GetExactRoleString(FormationManager.GetRoleForPos(formation, slot)),
                plate with { Y = plate.Y + 1, Height = 18 }, Font.Head15, Color.White, TextAlign.Centre);
        }
    }

    /// <summary>The keeper's line on the left, the left wing at the top.</summary>
    internal static Vector2 PlaceOf(PitchCoord cell, Rect field) =>
        new(field.X + field.Width * (0.06f + 0.87f * cell.y / 23), field.Y + field.Height * (0.5f + 0.85f * (cell.x - 10) / 21));
}
