namespace Pitchvane.Game;

public sealed partial class SquadList_Panel
{
    private const float barHeight = 52;

    private static readonly Phrase[] views =
        ["UI_ViewSeason", "UI_ViewContracts", "UI_ViewDealings", "UI_ViewAbility", "UI_ViewCharacter", "UI_ViewCondition"];

    private static readonly Phrase[] notes = ["UI_ViewCondition", "UI_Form", "UI_ViewAbility", "UI_ViewContracts"];

    private TitleBand band = null!;
    private Choice teams = null!, shape = null!;
    private DropDown viewChoice = null!, noteChoice = null!;
    private Layers rows = null!;
    private Table<Player> players = null!;
    private DressingRoom room = null!;
    private ChosenPlayer beside = null!;
    private Button[] actions = [];
    private Button onLoan = null!, market = null!, figures = null!;

    /// <summary>In a low window he stands in the free corner of the upper bench.</summary>
    private static bool IsBesideInCorner => !Ui.IsUpright && Ui.IsLow;

    private static (float Width, float Height) RoomSize
    {
        get
        {
            var house = NavigationBar.RoomFor(NavigationStyle.Icons);
            return (Ui.Size.X - house.Left - (Ui.IsUpright || IsBesideInCorner ? 0 : ChosenPlayer.ColumnWidth),
                Ui.Size.Y - house.Bottom - TitleBand.Tall - barHeight - (Ui.IsUpright ? ChosenPlayer.FootHeight : 0));
        }
    }

    protected override Element Layout()
    {
        listed = null;
        actions =
        [
            TitleBand.Room("academy", "UI_Academy", PanelManager.Show<YouthAcademyPanel>),
            TitleBand.Room("kit", "UI_SquadDepth", PanelManager.Show<SquadDisplay_Panel>),
            new Button(Talk.InDugout ? "UI_BestEleven" : "UI_ManagersAdvice", OnSquadReport, ButtonStyle.Strong, "advice"),
            .. Talk.InDugout ? [new Button("UI_Tactics", OnTactics, ButtonStyle.Strong, "tactics")] : Array.Empty<Button>(),
        ];
        var list = new Column(grow: 1) { Bar(), new Line(), (rows = new Layers(grow: 1)) };
        beside = new ChosenPlayer(ShowProfile);
        return new Column(fill: Palette.Sheet)
        {
            (band = new TitleBand("UI_Squad", OnGoToLastPanel, actions: actions)),
            Ui.IsUpright ? new Column(grow: 1) { list, beside.Height(ChosenPlayer.FootHeight) }
                : IsBesideInCorner ? new Layers(grow: 1) { list, beside.At(default, barHeight, 0).Width(ChosenPlayer.CornerWidth) }
                : new Row(align: Align.Stretch, grow: 1) { list, beside.Width(ChosenPlayer.ColumnWidth) },
        };
    }

    private Row Bar() => new(gap: Ui.IsUpright ? 2 : 8, padding: (0, 16), height: barHeight - 1)
    {
        (teams = new Choice(["UI_FirstTeam", "UI_WholeSquad", "UI_Under23"], x => ShowList((SquadList)x))), new Spacer(),
        (onLoan = new Button(Ui.IsUpright ? "" : "UI_PlayersOnLoan", PanelManager.Show<LoanWatchPanel>, ButtonStyle.Quiet, "on-loan")
            .Tip(Texts.Get("UI_PlayersOnLoan"))),
        (market = new Button("", () => Destinations.Go(new Way(Destination.TransferMarket)), ButtonStyle.Quiet, "market")
            .Tip(Texts.Get("UI_Market"))),
        (figures = new Button("", OnFigures, ButtonStyle.Quiet, "stats").Tip(Texts.Get("UI_Figures"))),
        (viewChoice = new DropDown(views.Select(Texts.Get), x => ShowView((PlayerInfoEntry.ToggleState)x), (int)view)),
        (noteChoice = new DropDown(notes.Select(Texts.Get), x => ShowNote((BenchNote)x), (int)note)),
        (shape = new Choice(Ui.IsUpright ? ["", ""] : ["UI_Room", "UI_Table"], x => ShowAs(asTable: x == 1), IsTable ? 1 : 0,
            ToggleStyle.Segment, "kit", "table")),
    };

    protected override void Fill()
    {
        var isOurs = showClub is not null && showClub == MyClub;
        onLoan.Visible = isOurs && showClub!._squadController._loanedOut.Count > 0;
        foreach (var action in actions.Append(market)) action.Visible = isOurs;
        teams.Visible = HasSecondTeam;
        teams.Selected = (int)squadList;
        band.Title = isOurs || showClub is null ? "UI_Squad" : Phrase.Plain(showClub._clubName);
        band.Note.Value = showClub is null ? "" : SquadNews.Of(showClub);
        if (showClub is not null) band.Wear(showClub);
        FillRows();
    }

    /// <summary>Beside the squad stands whoever the pointer rested on last.</summary>
    protected override void ActivePanelUpdate()
    {
        if (!IsTransitioning && Keys.IsBack && PanelManager.Instance is { IsPopUpActive: false })
        {
            Input.Clear();
            OnGoToLastPanel();
            return;
        }
        isPointing |= Input.PointerMove != default || Input.Wheel != default || Ui.ShowsFocus;
        if (isPointing && beside.Visible && (IsTable ? players.Pointed : room.Pointed) is { } pointed && pointed != chosen) Choose(pointed);
    }

    private void Choose(Player player)
    {
        chosen = player;
        beside.Show(player);
        if (IsTable) players.Selected = player;
        else room.Chosen = player;
    }

    /// <summary>Those out on loan follow behind the whole squad.</summary>
    private void FillRows()
    {
        var shown = GetPlayerList() ?? [];
        if (squadList == SquadList.All && IsTable)
            shown.AddRange(showClub!._squadController._loanedOut.OrderByDescending(x => x._overall));
        var isAnybodyHere = shown.Count > 0;
        foreach (var element in new Element[] { shape, figures, beside }) element.Visible = isAnybodyHere;
        (viewChoice.Visible, noteChoice.Visible) = (isAnybodyHere && IsTable, isAnybodyHere && !IsTable);
        dressing?.Stop();
        if (!isAnybodyHere)
        {
            rows.Replace([showClub is null ? EmptyNote.WithoutClub("UI_NoSquadWithoutClub")
                : new EmptyNote(EmptyScenes.Gate, "UI_NoPlayers", way: EmptyNote.To(Destination.TransferMarket, "UI_Market"))]);
            return;
        }
        shown = [.. shown.OrderBy(x => x.GetRole())];
        if (listed != (squadList, view)) MakeLists();
        if (IsTable) ShowTable(shown);
        else ShowRoom(shown);
        if (chosen is not null && shown.Contains(chosen)) Choose(chosen);
        else if (squadList == SquadList.U23 && showClub!.GetStaffMember(StaffType.U23Manager) is { } manager)
            beside.Show(manager, new SquadSummary(shown, []));
        else Choose(shown.Find(x => x.IsCaptain()) ?? shown.MaxBy(x => x._overall)!);
    }

    private void MakeLists()
    {
        listed = (squadList, view);
        room = new DressingRoom(ShowProfile);
        players = PlayerInfoEntry.MakeList(view, ShowProfile, Fill);
        players.GroupOf = x => x.GetRole();
    }

    private void ShowTable(List<Player> shown)
    {
        players.SelectedColours = Cloth.Of(showClub).Colours;
        players.Items = shown;
        rows.Replace([players]);
        if (!IsBesideInCorner) return;
        rows.Margin = new(Right: ChosenPlayer.CornerWidth);
        ShowBeside(asColumn: true);
    }

    private void ShowRoom(List<Player> shown)
    {
        rows.Replace([room]);
        var isScrolled = room.Seat(showClub!, shown, note, RoomSize, IsBesideInCorner ? ChosenPlayer.CornerWidth : 0);
        if (IsBesideInCorner) ShowBeside(asColumn: isScrolled);
        rows.Margin = IsBesideInCorner && isScrolled ? new(Right: ChosenPlayer.CornerWidth) : default;
        dressing = StartRoutine(LongWork.Spread(room.Dress()));
    }

    private void ShowBeside(bool asColumn) =>
        (beside.IsBrief, beside.Height) = (!asColumn, asColumn ? RoomSize.Height : RoomSize.Height / 2);

    private void OnFigures()
    {
        if (Ui.CloseList()) return;
        var squad = new SquadSummary(GetPlayerList() ?? [], showClub!._squadController._loanedOut);
        Ui.OpenList(new ListSheet { SquadCard.Of(showClub, squad) }.Width(328), figures);
    }
}
