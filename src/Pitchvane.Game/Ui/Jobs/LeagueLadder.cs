namespace Pitchvane.Game;

/// <summary>The places of a league in a row: where the club stands, and where it has to end.</summary>
internal sealed class LeagueLadder : Column
{
    public LeagueLadder(League league, Club club) : base(gap: 8, padding: new Sides(14, 14, 14, 12), fill: Palette.SheetAlt)
    {
        var clubs = league.GetTeamCount();
        Add(new Text(Texts.Get("UI_TargetAndPlace", club.GetExpectedFinishAsString(), club.GetCurrentPositionString()),
            Font.Bold15, lines: 2));
        Add(new Row(gap: 4)
        {
            Enumerable.Range(0, clubs).Select(i => new Column(gap: 4, align: Align.Centre, grow: 1)
            {
                new Layers(height: 34, width: 30) { Mark(club, i + 1)?.Centred(Length.Part(0.5f), Length.Part(0.5f)) },
                new Element().Fill(LeagueBand.Of(league, clubs, i).Colour ?? Palette.InkFaint.Fade(0.6f))
                    .Height(9).Width(Length.Part(1)).Corner(2),
                new Text($"{i + 1}", i + 1 == club._leagueRank ? Font.Bold12 : Font.Text12, align: TextAlign.Centre),
            }.With(x => x.Basis = 0)),
        });
    }

    /// <summary>Where the club stands, and where it is to come.</summary>
    private static Element? Mark(Club club, int place) => place == club._leagueRank ? new ClubBadge(club, 28) : place == club._expectedRank
        ? new Icon("target", 22) : null;
}
