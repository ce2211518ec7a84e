namespace Pitchvane.Game;

/// <summary>
/// Players who are spoken of, or who come, with one question. Each has his answers on a card before him; whoever has got his stands up
/// and goes. He who speaks for them has left his place.
/// </summary>
internal sealed class Askers : Row
{
    private const int mostSeats = 4;
    private const float leastFigure = 96, seen = 400;

    /// <param name="speaker">Null for somebody who speaks about them.</param>
    public Askers(IEnumerable<Conversation> askers, Player? speaker, Func<Conversation, IEnumerable<AnswerButton>> offer)
        : base(gap: 8, align: Align.Stretch)
    {
        foreach (var asker in askers.Take(mostSeats))
        {
            var player = PlayerIn(asker.Talk)!;
            Add(new Column(grow: 1)
            {
                new Layers(grow: 1) { player == speaker ? null : Figure(player) }.Least(height: leastFigure).Clip(),
                new Column(gap: 6, padding: new Sides(12, 10, 12, 12), fill: Palette.Sheet)
                {
                    new Row(gap: 6)
                    {
                        new Text(player.GetSurname(), Font.Bold17) { IsName = true, Grow = 1 },
                        new RatingColour(player.GetRoundedOverallRating()),
                    },
                    PriceOf(asker.Talk) is > 0 and var price ? new Text(Money(price), Font.Text14).Soft() : null,
                    offer(asker),
                }.Corner(4),
            }.With(x => x.Basis = 0));
        }
    }

    /// <summary>Who comes with a question, or whom it is about.</summary>
    public static Player? PlayerIn(TickerTapeEntry talk) => talk.Voice.Player ?? talk.AboutPlayer;

    /// <summary>What it costs the club to let him go: who speaks for them names only the first one's price.</summary>
    private static int PriceOf(TickerTapeEntry talk) =>
        talk.panelType == TickerTapeEntry.TickerTapePanelType.ManagerPlayerTerminateRequest ? PlayerPrice.Of(talk)?.Price ?? 0 : 0;

    private static StandingFigure Figure(Player player)
    {
        var figure = new StandingFigure { Units = seen, Facing = -12 };
        figure.Avatar.Show(Person.Of(player));
        figure.Avatar.PlayAnimation(Avatar3D.AvatarAnimation.Silent1);
        return figure;
    }
}
