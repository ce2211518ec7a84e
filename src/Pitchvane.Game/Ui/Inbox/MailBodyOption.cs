namespace Pitchvane.Game;

/// <summary>What lies beside the words of a mail, and below them.</summary>
internal static class MailBodyOption
{
    private const int playersCompared = 5;

    public static Element? Beside(Letter letter) => letter.Beside switch
    {
        Letter.Enclosure.Player or Letter.Enclosure.Comparison or Letter.Enclosure.PlayerAndClub
            when letter.Mail.GetPlayer() is { } player => new PlayerDataCard(player),
        Letter.Enclosure.SoldPlayer when letter.Mail.GetPlayer() is { } player => new PlayerDataCard(player, isSold: true),
        Letter.Enclosure.Staff when letter.Mail.GetStaff() is { } member => new StaffMailDataCard(member),
        Letter.Enclosure.Sponsor => new SponsorMailDataCard(letter.Sponsor),
        Letter.Enclosure.PlayerList => List(letter.Players.Select(WithNextStep)),
        Letter.Enclosure.StaffList => List(letter.Applicants.Select(x => new SquadComparerEntry(x, Introduce))),
        _ => null,
    };

    /// <summary>Whose contracts end, who would be borrowed, or whom the user has for the same position, the best first.</summary>
    /// <param name="settled">After the last of several questions has its answer.</param>
    public static Element? Below(Letter letter, Action settled)
    {
        if (letter.Beside == Letter.Enclosure.LoanBids) return LoanBid.All.Count == 0 ? null : new LoanBidList(settled);
        if (letter.Beside == Letter.Enclosure.EndingContracts && MyClub is { } ours) return new RenewalList(ours);
        if (letter.Beside != Letter.Enclosure.Comparison || MyClub is not { } club || letter.Mail.GetPlayer() is not { } player)
            return null;
        var rivals = club._squadController._allPlayers.Where(x => x._position == player._position)
            .OrderByDescending(x => x._overall).Take(playersCompared).ToList();
        return rivals.Count == 0 ? null : new Column(gap: 8)
        {
            new Label("UI_WhomWeHave", Font.Caption).Soft(), List(rivals.Select(x => new SquadComparerEntry(x))),
        };
    }

    private static Card? List(IEnumerable<Element> rows)
    {
        var card = new Card(padding: 0, gap: 0);
        foreach (var row in rows)
        {
            if (card.Children.Count > 0) card.Add(new Line());
            card.Add(row);
        }
        return card.Children.Count == 0 ? null : card;
    }

    /// <summary>Whoever plays elsewhere is on the shortlist with one press, and asked with one as soon as he may be.</summary>
    private static Element WithNextStep(Player player)
    {
        var entry = new SquadComparerEntry(player, Show);
        if (MyClub is null || player.Owner == MyClub) return entry;
        var next = new Row(padding: new Sides(Right: 12));
        ShowNext();
        return new Row(gap: 8) { entry.Grow(), PlayerInfoEntry.ToUs(player, inWords: false), next };

        void ShowNext() => next.Replace([PlayerApproach.IsPossible(player)
            ? Step("Make Approach", "handshake", () => Destinations.Go(new Way(Destination.Approach, player)))
            : TransferMarket.IsToBeForgotten(player)
                ? Step("UI_KeepOnList", "shortlist", () => TransferMarket.AddShortlistedPlayer(player, StaffType.Max))
            : TransferMarket.IsShortlisted(player)
                ? Step("RemoveFromShortlist", "unshortlist", () => TransferMarket.RemoveShortlistedPlayer(player))
                : Step("Shortlist Player", "shortlist", () => TransferMarket.AddShortlistedPlayer(player, StaffType.Max))]);

        Element Step(Phrase tip, IconName icon, Action take) => new Button(default, () =>
        {
            take();
            ShowNext();
        }, icon: icon, size: ButtonSize.Small).Tip(Texts.Get(tip));
    }

    private static void Show(Player player) => Destinations.Go(new Way(Destination.Player, player));

    /// <summary>In short, so that the others are still there when he has been heard.</summary>
    private static void Introduce(Staff applicant) => PanelManager.Show<StaffSearchDataCard>(x => x.SetStaff(applicant));
}
