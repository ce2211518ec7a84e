namespace Pitchvane.Game;

/// <summary>Clubs that have time for a friendly: some would come, others want to be visited.</summary>
public sealed class FriendlyTeamSelect : BasePanel
{
    private List<(Club Club, bool AtHome)> offers = [];
    private MonthPlan plan = null!;
    private DateTime diaryDate;
    private Action arranged = null!;
    private Text date = null!;
    private Element teams = null!;

    /// <summary>Set before it comes in: the month that is planned, and the day.</summary>
    public void SetGameDate(MonthPlan month, DateTime today, Action whenArranged)
    {
        (plan, diaryDate, arranged) = (month, today, whenArranged);
        offers = FriendlyOpponents.GetOffers(MyClub!, today);
    }

    protected override Element Layout() => new PopUpSheet("UI_ChooseOpponent", [new Button("Back", Dismiss)], 1080)
    {
        (date = new Text(Font.Text15)).Soft(), new ScrollArea
        {
            (teams = new Grid([.. Enumerable.Repeat(Length.Rest, Ui.IsUpright ? 1 : 3)], gap: 10)),
        }.Most(height: Ui.Size.Y - 260),
    };

    protected override void Fill()
    {
        date.Value = $"{Locale.Weekday(diaryDate)} · {Locale.Date(diaryDate)}";
        teams.Replace(offers.Count == 0 ? [new Label("UI_NobodyPlaysUs", Font.Text17, lines: 0)] : offers.Select(Team));
    }

    private Row Team((Club Club, bool AtHome) offer)
    {
        var (club, atHome) = offer;
        var fee = FriendlyOpponents.GetFriendlyOpponentFee(MyClub, club, atHome,
            plan.On(diaryDate) is { todaysEvent: DiaryEvent.friendly } day && plan.IsFriendlyFixed(day.eventParam));
        return new Row(gap: 10, padding: (10, 12), fill: Theme.Paper.SheetAlt)
        {
            new ClubBadge(club, 40),
            new Column(gap: 2, grow: 1)
            {
                new Text(club._clubName, Font.Bold15) { IsName = true },
                new Row(gap: 6)
                {
                    new Image(AvatarManager.GetFlag(club._countryID), 18, 13.5f),
                    new Text(CompetitionManager.GetCompetitionName(club._currentLeague?._compID), Font.Text12).Soft().Grow(),
                    new Icon("coin", 14, Palette.Warn), new Text(Locale.Number(fee), Font.Bold14),
                },
            },
            new Button(atHome ? "UI_HomeShort" : "UI_AwayShort", () => Choose(club, atHome),
                atHome ? ButtonStyle.Strong : ButtonStyle.Plain, size: ButtonSize.Small, width: 76),
        }.Corner(4);
    }

    private void Choose(Club club, bool atHome)
    {
        if (!plan.SetFriendly(diaryDate, club, atHome)) return;
        Dismiss();
        arranged();
    }
}
