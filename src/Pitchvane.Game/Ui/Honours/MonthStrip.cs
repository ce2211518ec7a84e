namespace Pitchvane.Game;

/// <summary>The month's manager and scorers of one division at a time, the user's own first.</summary>
internal sealed class MonthStrip : Column
{
    private readonly List<PVXUser.MonthlyLeagueAwards> months = DataManager.CurrentUser!.monthlyLeagueAwards;
    private readonly Element honours;

    public MonthStrip() : base(fill: Palette.Paper)
    {
        if (months.Count == 0)
        {
            Add(honours = new Label("UI_NoHonoursYet", lines: 0) { IsSoft = true, Padding = 20 });
            return;
        }
        var own = Math.Max(0, months.FindIndex(x => x.competitionId == MyClub?._currentLeague?._compID));
        var names = months.Select(x => Phrase.Plain(CompetitionManager.GetCompetitionName(x.competitionId)));
        Add(new Choice([.. names], x => Show(months[x]), own, ToggleStyle.Segment));
        Add(honours = Ui.IsUpright ? new Grid([Length.Rest, Length.Rest], gap: 12, padding: 16)
            : new Row(gap: 18, padding: (10, 24), align: Align.Centre, height: 90));
        Show(months[own]);
    }

    private void Show(PVXUser.MonthlyLeagueAwards month)
    {
        honours.Clear();
        var manager = MonthlyAwardsPanel.FindManager(month.managerOfTheMonthID);
        honours.Add(new Row(gap: 10, grow: 1.4f)
        {
            StaffDataCard.Face(manager, 60), new Column(grow: 1)
            {
                new Label("RewardManagerOfTheMonth", Font.Text14) { IsSoft = true },
                new Text(manager?._name ?? "–", Font.Bold17) { IsName = true },
                new Text(manager?._currentClub?._clubName ?? "", Font.Text14) { IsName = true, IsSoft = true },
            },
        }.With(x => x.Basis = 0));
        foreach (var scorer in month.topScorerInfo)
            if (DataManager.GetPlayer(scorer.playerID) is { } player) honours.Add(Scorer(player, scorer));
    }

    private static Tile Scorer(Player player, PVXUser.TopScorerInfo goals) =>
        new Tile(() => Destinations.Go(new Way(Destination.Player, Player: player)), gap: 9, grow: 1)
        {
            PlayerInfoEntry.Face(player, 56), new Column(grow: 1)
            {
                new Text(player.GetSurname(), Font.Bold15) { IsName = true },
                new Row(gap: 7)
                {
                    new Text($"{goals.totalGoals}", Font.Head34),
                    new Text(Texts.Get("UI_GoalsInLeague", goals._leagueGoals), Font.Text12, lines: 2).Soft().Grow(),
                },
            },
        }.With(x => x.Basis = 0);
}
