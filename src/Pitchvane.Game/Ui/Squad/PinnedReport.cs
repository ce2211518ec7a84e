using System.Numerics;

namespace Pitchvane.Game;

/// <summary>What somebody who trains the young writes about one of them.</summary>
internal sealed class PinnedReport : Tile
{
    private const float face = 76, pin = 7;

    private static readonly float[] turns = [-1.1f, 0.7f, -0.4f, 1, -0.8f, 0.5f];

    /// <param name="state">How far he is.</param>
    public PinnedReport(Player player, Phrase state, bool isUrgent, int place)
        : base(() => Destinations.Go(new Way(Destination.Player, player)))
    {
        (Background, Theme, Turn) = (Palette.Sheet, Theme.Paper, turns[place % turns.Length]);
        Add(new Column(gap: 8, padding: new Sides(14, 16, 14, 10), grow: 1)
        {
            new Row(gap: 12, align: Align.Start)
            {
                PlayerInfoEntry.Face(player, face).Fill(Color.Hex(0xE4DCC9)).Clip(),
                new Column(gap: 6, grow: 1)
                {
                    new Text(player.GetSurname(), Font.Head22) { IsName = true },
                    new Row(gap: 8) { PlayerInfoEntry.PositionPlate(player._position), new Text($"{player.GetAge()}") },
                },
                new Text($"{player.GetRoundedOverallRating()}", Font.Head38, Color.Hex(0xB5281E)),
            },
            new Text(BestAndWorst(player), Font.Serif17, lines: 3), new Spacer(), new Line(),
            new Row
            {
                new Label(state, Font.Bold14, isUrgent ? Palette.Good : Palette.InkSoft).Grow(), new Icon("chevron-right", 16),
            },
        });
    }

    protected override void PaintOver(Canvas canvas, Rect box)
    {
        canvas.Disc(new Vector2(box.Width / 2, 2), pin, Palette.ClubOnPaper);
        PaintFocus(canvas, box);
    }

    /// <summary>A goalkeeper is not asked how he finishes.</summary>
    private static string BestAndWorst(Player player)
    {
        (Phrase Name, float Value)[] marks = player._position == PlayingPosition.GK
            ? [("UI_HandlingLong", player.GetGoalkeeping()), ("UI_PassingLong", player.GetMidfielding())]
            : [("UI_AttackingLong", player.GetAttacking()), ("UI_DefendingLong", player.GetDefending()),
                ("UI_FinishingLong", player.GetFinishing()), ("UI_PassingLong", player.GetMidfielding())];
        return Texts.Get("UI_BestAndWorst", $"{marks.MaxBy(x => x.Value).Name}", $"{marks.MinBy(x => x.Value).Name}");
    }
}
