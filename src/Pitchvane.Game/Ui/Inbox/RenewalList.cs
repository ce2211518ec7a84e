namespace Pitchvane.Game;

/// <summary>Men whose contracts end: what each would sign for, what becomes of him, and a button for whoever wants it otherwise.</summary>
internal sealed class RenewalList : Card
{
    private const float answerWidth = 104, offerWidth = 420, leastEntry = 290;

    private readonly Club club;
    private readonly List<Player> ending;

    public RenewalList(Club club) : base(padding: 0, gap: 0)
    {
        this.club = club;
        ending = [.. club._squadController.FindEndingContracts(DateManager.gameDate.Year).Where(x => !x._retiring)];
        Show();
    }

    /// <summary>Money that one man doesn't cost may keep another.</summary>
    private void Show()
    {
        var kept = club._squadController.FindWhomStaffKeeps().ConvertAll(x => x.Player);
        Replace([.. ending.SelectMany((x, i) => new Element[] { new Line().Shown(i > 0), Row(x, kept.Contains(x)) })]);
    }

    private Row Row(Player player, bool isKept)
    {
        var offer = Renewal.Of(player, club);
        var hasSigned = player.GetContractExpiryYear() > DateManager.gameDate.Year;
        var isOpen = !hasSigned && offer.IsPossible;
        Phrase future = hasSigned ? "UI_HasSigned" : !isOpen ? "Won'tRenew" : player._isToLeave ? "UI_YouLetHimGo"
            : isKept ? "UI_ClubKeepsHim" : "UI_ClubLetsHimGo";
        return new(padding: new Sides(Right: 12), wraps: true)
        {
            new SquadComparerEntry(player, x => Destinations.Go(new Way(Destination.Player, x)), Texts.Get(future))
                .Least(width: leastEntry).Grow(),
            !isOpen ? null : new Row(gap: 8, height: 52, padding: new Sides(Left: 16))
            {
                new Column(grow: 1)
                {
                    new Text(Texts.Get("UI_AsksFor", Money(offer.Wage), offer.Years), Font.Text14),
                    new Text(Texts.Get("UI_AsksNow", Money(offer.Fees)), Font.Text14).Soft(),
                },
                isKept || player._isToLeave
                    ? Answer(player._isToLeave ? "UI_TakeBack" : "UI_LetGo", () => ChangeMind(player), ButtonStyle.Plain) : null,
                Answer("UI_Renew", () => Sign(offer), ButtonStyle.Strong),
            }.Least(width: offerWidth).Grow(),
        };
    }

    private static Button Answer(Phrase caption, Action choose, ButtonStyle style) =>
        new Button(caption, choose, style, size: ButtonSize.Small).Width(answerWidth);

    private void ChangeMind(Player player)
    {
        player._isToLeave = !player._isToLeave;
        Show();
    }

    /// <summary>A coach can only ask his director.</summary>
    private void Sign(Renewal offer)
    {
        if (DataManager.CurrentUser is { userRole: PVXUser.UserRole.Coach })
            PanelManager.ShowTickerTapeMessage(club, TickerTapeEntry.TickerTapePanelType.ExtendPlayerDealAsCoach, "Back", null, -1,
                offer.Player);
        else if (offer.Veto is { } veto) PanelManager.ShowWarning(club, veto);
        else offer.Sign();
        Show();
    }
}
