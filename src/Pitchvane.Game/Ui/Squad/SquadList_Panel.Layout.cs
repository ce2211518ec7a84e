namespace Pitchvane.Game;

public sealed partial class SquadList_Panel
{
    private static readonly Phrase[] views =
        ["UI_ViewSeason", "UI_ViewContracts", "UI_ViewDealings", "UI_ViewAbility", "UI_ViewCharacter", "UI_ViewCondition"];

    private Page page = null!;
    private Choice teams = null!;
    private DropDown viewChoice = null!;
    private Layers rows = null!;
    private EmptyNote nobody = null!;
    private Table<Player> players = null!;
    private Card summary = null!;
    private Element glance = null!, atAGlance = null!;
    private Button[] actions = [];
    private Button onLoan = null!, market = null!;
    private Player? pointed;

    protected override Element Layout()
    {
        var list = new Card(padding: 0, gap: 0, grow: 1)
        {
            new Row(gap: 12, padding: (11, 16), wraps: true)
            {
                (teams = new Choice(["UI_FirstTeam", "UI_WholeSquad", "UI_Under23"],
                    x => new[] { OnShowFirstTeamSquad, OnShowAllSquad, OnShowU23Squad }[x]())), new Spacer(),
                (onLoan = new Button("UI_PlayersOnLoan", PanelManager.Show<LoanWatchPanel>, icon: "on-loan")),
                (market = new Button("UI_Market", () => Destinations.Go(new Way(Destination.TransferMarket)), icon: "market")),
                (viewChoice = new DropDown(views.Select(Texts.Get), x => ShowView((PlayerInfoEntry.ToggleState)x), (int)view)),
            },
            new Line(),
            (nobody = new EmptyNote("kit", "UI_NoPlayers")),
            (rows = new Layers(grow: 1)),
        }.Least(height: 420);
        summary = new Card(padding: 0, gap: 0, width: Ui.IsUpright ? Length.Auto : 328);
        MakeRows();
        actions =
        [
            new Button("UI_Academy", PanelManager.Show<YouthAcademyPanel>, icon: "academy"),
            new Button("UI_SquadDepth", PanelManager.Show<SquadDisplay_Panel>, icon: "kit"),
            new Button("UI_ManagersAdvice", OnSquadReport, ButtonStyle.Strong, "advice"),
        ];
        return page = new Page("UI_Squad", OnGoToLastPanel, actions: actions)
        {
            Ui.IsUpright ? [summary, list] : new Element[] { list, summary },
        };
    }

    protected override void Fill()
    {
        onLoan.Visible = showClub is not null && showClub == MyClub && showClub._squadController._loanedOut.Count > 0;
        nobody.Why = showClub is null ? "UI_NoSquadWithoutClub" : "UI_NoPlayers";
        market.Visible = showClub is not null && showClub == MyClub;
        summary.Visible = showClub is not null;
        if (showClub is null)
        {
            (nobody.Visible, rows.Visible) = (true, false);
            foreach (var action in actions) action.Visible = false;
            return;
        }
        var isOurs = showClub == MyClub;
        foreach (var action in actions) action.Visible = isOurs;
        page.Band.Title = isOurs ? "UI_Squad" : Phrase.Plain(showClub._clubName);
        page.Band.Wear(showClub);
        teams.Visible = showClub.GetStaffMember(StaffType.U23Manager) is not null;
        teams.Selected = (int)squadList;
        FillRows();
        var squad = new SquadSummary(GetPlayerList() ?? [], showClub._squadController._loanedOut);
        page.Band.Note.Value = $"{Texts.Get("UI_PlayerCount", squad.Everyone)} · "
            + Texts.Get("MaxSquad", showClub._squadController.GetTargetSquadSize());
        summary.Replace([glance = new Layers(grow: 1) { Visible = false },
            atAGlance = SquadCard.Of(showClub, squad, squadList == SquadList.U23 ? showClub.GetStaffMember(StaffType.U23Manager) : null)]);
        pointed = null;
    }

    /// <summary>Beside the list there is room for the player whom the pointer rests on.</summary>
    protected override void ActivePanelUpdate()
    {
        if (!IsTransitioning && Input.IsPressed(Key.Escape) && PanelManager.Instance is { IsPopUpActive: false })
        {
            Input.Clear();
            OnGoToLastPanel();
            return;
        }
        if (Ui.IsUpright || showClub is null || players.Pointed == pointed) return;
        pointed = players.Pointed;
        if (pointed is not null) glance.Replace([PlayerGlance.Of(pointed)]);
        (glance.Visible, atAGlance.Visible) = (pointed is not null, pointed is null);
    }

    private void MakeRows() => rows.Replace([players = PlayerInfoEntry.MakeList(view, ShowProfile, Fill)]);

    /// <summary>Those out on loan follow behind the whole squad.</summary>
    private void FillRows()
    {
        viewChoice.Selected = (int)view;
        var shown = GetPlayerList() ?? [];
        if (squadList == SquadList.All) shown.AddRange(showClub!._squadController._loanedOut.OrderByDescending(x => x._overall));
        players.Items = shown;
        (nobody.Visible, rows.Visible) = (shown.Count == 0, shown.Count > 0);
    }
}
