namespace Pitchvane.Game;

/// <summary>A trophy on its pillar, with the names that go onto it.</summary>
internal sealed class SeasonAwardsEntry : Column
{
    /// <summary>The greater the trophy, the higher its pillar.</summary>
    private const float mostWidth = 240, trophyHeight = 190;

    private SeasonAwardsEntry(Picture? trophy, Element heading, Club? winner, IEnumerable<Element?> names) : base(justify: Justify.End, grow: 1)
    {
        (Basis, MaxWidth) = (0, mostWidth);
        var isOurs = winner is not null && winner == MyClub;
        var pillar = new Card(padding: (14, 14), gap: Ui.Size.Y < 800 ? 8 : 14) { heading, new Line(), names };
        if (isOurs) (pillar.Theme, pillar.Background, pillar.Border) = (Theme.On(Palette.Club1), Palette.Club1, Palette.Club2);
        Add(new Row(justify: Justify.Centre) { new Image(trophy, Ui.Size.Y < 800 ? 110 : 160, Ui.Size.Y < 800 ? 130 : trophyHeight) });
        Add(pillar);
    }

    public static SeasonAwardsEntry OfCompetition(string id)
    {
        var league = CompetitionManager.GetLeagueByID(id);
        var winner = league is not null ? league.GetLeagueTable().FirstOrDefault() : CompetitionManager.GetCompetitionWinner(id);
        List<Element?> names = [];
        if (league is not null)
        {
            league.GetBestOfLeagueWinners(out var manager, out var scorer, out var player, out var youngster);
            names.Add(Name(Texts.Get("Manager"), manager?._name, manager?._currentClub));
            names.Add(Name(scorer is null ? Texts.Get("UI_TopScorer") : $"{Texts.Get("UI_TopScorer")}, {scorer._seasonStats._leagueGoals}", scorer?._playerName, scorer?._currentClub));
            names.Add(Name(Texts.Get("UI_Player"), player?._playerName, player?._currentClub));
            names.Add(Name(Texts.Get("UI_YoungPlayer"), youngster?._playerName, youngster?._currentClub));
        }
        return new(TrophyManager.GetTrophy(id), Heading(new CompetitionBadge(id, 18), CompetitionManager.GetCompetitionName(id), winner), winner, names);
    }

    public static SeasonAwardsEntry OfPlayer(Player player) => new(TrophyManager.GetTrophy(Country.Max, league: false, winnersCup: false, tier: 4),
        Heading(null, Texts.Get("Playeroftheyear"), null), player._currentClub, [PlayerInfoEntry.Face(player, 96).Align(Align.Centre), Name("", player._playerName, player._currentClub)]);

    private static Column Heading(Element? badge, string competition, Club? winner) => new(gap: 6, align: Align.Centre)
    {
        new Row(gap: 7) { badge, new Text(competition, Font.Caption, lines: 2).Soft() },
        winner is null ? null : new Row(gap: 9) { new ClubBadge(winner, 26), new Text(winner._clubName, Font.Head20, lines: 2) { IsName = true } },
    };

    /// <summary>An honour that nobody has earned says so.</summary>
    private static Column Name(string honour, string? name, Club? club) => new()
    {
        honour.Length > 0 ? new Text(honour, Font.Text12).Soft() : null, name is null ? new Label("UI_NoWinner").Soft() : new Text(name, Font.Bold15) { IsName = true },
        new Text(club?._clubName ?? "", Font.Text12).Soft(),
    };
}
