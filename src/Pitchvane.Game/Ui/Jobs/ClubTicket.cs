namespace Pitchvane.Game;

/// <summary>A club as a ticket: where it would take the user, and in what state it is.</summary>
internal sealed class ClubTicket : Column
{
    public ClubTicket(Club club, PVXUser user) : base(grow: 1)
    {
        var money = club._financeController;
        using var underUser = MoneyUnderUser.Simulate(club, isAnyClub: !user.CanApplyForJob(club));
        Add(new Row(gap: 18, padding: 20, fill: Utils.HexToColor(club._color1))
        {
            new Column(padding: 8, fill: Palette.Sheet) { new ClubBadge(club, 64) }.Corner(4),
            new Column(gap: 4, grow: 1)
            {
                new Text(club._clubName, Font.Head28, lines: 2), JobsScreen_Panel.LeagueOf(club, 20, Font.Text14),
            },
        }.In(Theme.On(Utils.HexToColor(club._color1))));
        Add(new ScrollArea(gap: 12, padding: 20)
        {
            new Column { new Label("UI_WhatTheyAsk").Soft(), new Text(club.GetExpectedFinishAsString(), Font.Head28, lines: 2) },
            new Line(),
            new Row(gap: 10)
            {
                new RatingColour(club.GetClubRating(), Font.Head22, 42, 32), new Label("UI_Squad", Font.Text14).Soft().Grow(),
                new RatingColour(club.GetStaffRating(), Font.Head22, 42, 32), new Label("UI_Staff", Font.Text14).Soft().Grow(),
            },
            new Line(),
            Facts.Line("UI_Manager",
                club.GetStaffMember(StaffType.Manager) is { IsCaretaker: false } manager ? manager._name : Texts.Get("UI_Vacant")),
            Facts.Line("UI_Football", Utils.GetPlayingStyleString(club._playingStyle)), Facts.Line("UI_Board", club.GetBoardStyleString()),
            Facts.Line("UI_Finances", money.GetFinancialHealthString()),
            Facts.Line(Purse.NameOf(Pocket.Fees), Money(new Purse(club)[Pocket.Fees])),
            Facts.Line("UI_WagesAWeek", Money(money.GetTotalWageBill(true))),
        });
        Add(new Column(padding: new Sides(20, 0, 20, 20)) { new Button("UI_SeeTheClub", () => JobsScreen_Panel.SeeMore(club),
            ButtonStyle.Strong, size: ButtonSize.Large) });
    }
}
