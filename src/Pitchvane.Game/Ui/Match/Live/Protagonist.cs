using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A piece of a side's shirt, and whoever of them is being talked of: he comes up before it, and goes when he is not.</summary>
internal sealed class Protagonist : Layers
{
    private const float rises = 0.25f, above = 0.8f, turn = 22, looks = 16, units = 250;

    private readonly bool atHome;
    private readonly Dictionary<(Player Who, float Size), PosedFigure> known = [];
    private readonly Drawing figure;
    private readonly Text number = new(Font.Head22.Counting, Palette.Lime), name = new(Font.Head22) { IsName = true };
    private readonly Row tag;

    /// <summary>Who is seen, and who is talked of: he may already be on his way down.</summary>
    private Player? who, wanted;

    private float risen;
    private Motion? moving;

    public Protagonist(bool atHome)
    {
        this.atHome = atHome;
        Width = Ui.IsUpright ? 132 : Ui.IsLow ? 190 : 236;
        Add(new Scenery((canvas, box) => MatchColours.ClothOf(atHome).Draw(canvas, box)));
        Add(figure = new Drawing(PaintFigure));
        StaysIn = false;
        tag = new Row(gap: 8, padding: (0, 12), height: 34, fill: Color.Hex(0x0B1714)) { number, name };
        Add(tag.Shown(false).At(atHome ? 0 : default(Length), default, atHome ? default(Length) : 0, 0));
    }

    /// <summary>His head doesn't reach over the edge, because there is something to read.</summary>
    public bool StaysIn
    {
        set => figure.At(0, value ? 0 : Length.Part(-above), 0, 0);
    }

    public void Show(Player? player)
    {
        if (player == wanted) return;
        wanted = player;
        moving?.Stop();
        tag.Visible = player is not null;
        var from = player is null || player == who ? risen : 0;
        if (player is not null)
        {
            who = player;
            (number.Value, name.Value) = ($"{ShirtNumbers.Of(player)}", player.GetSurname());
        }
        moving = Motion.Start(rises, x => Rise(float.Lerp(from, player is null ? 0 : 1, x)));
    }

    protected override void Left()
    {
        foreach (var figure in known.Values) figure.Dispose();
        known.Clear();
    }

    private void Rise(float part)
    {
        risen = part;
        figure.Repaint();
    }

    private void PaintFigure(Canvas canvas, Rect box)
    {
        if (who is not { } player || risen <= 0) return;
        var size = box.Height / units;
        if (!known.TryGetValue((player, size), out var posed))
        {
            var way = atHome ? 1 : -1;
            var pose = new Pose { Turn = turn * way, Head = new(Turn: looks * way, Tilt: 2 * way, Gaze: new(2 * way, 0)) };
            var person = Person.Of(player) with { Outfit = MatchKits.Of(player, atHome) };
            known[(player, size)] = posed = new(person, pose, size, units);
        }
        canvas.Save();
        canvas.Clip(box);
        posed.Paint(canvas, new Vector2(box.Width / 2, 8 + (1 - risen) * box.Height));
        canvas.Restore();
    }
}
