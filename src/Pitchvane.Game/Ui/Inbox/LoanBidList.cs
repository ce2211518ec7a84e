namespace Pitchvane.Game;

/// <summary>Who would borrow whom, what he pays, and a button for whoever agrees.</summary>
internal sealed class LoanBidList : Card
{
    private const float offerWidth = 420, leastEntry = 290;

    private readonly Action settled;

    /// <param name="settled">After the last offer has its answer.</param>
    public LoanBidList(Action settled) : base(padding: 0, gap: 0)
    {
        this.settled = settled;
        Add(LoanBid.All.SelectMany((x, i) => new Element[] { new Line().Shown(i > 0), Row(x) }));
    }

    private Row Row(LoanBid bid) => new(padding: new Sides(Right: 12), wraps: true)
    {
        new SquadComparerEntry(bid.Player, x => Destinations.Go(new Way(Destination.Player, x)),
            Texts.Get("UI_WageTo", Money(bid.Player._wage), bid.Player.GetContractExpiryYearString()))
            .Least(width: leastEntry).Grow(),
        new Row(gap: 10, height: 60, padding: new Sides(Left: 16))
        {
            new ClubBadge(bid.Borrower, 34),
            new Column(grow: 1)
            {
                new Row(gap: 6)
                {
                    new Text(bid.Borrower._clubName, Font.Bold15) { IsName = true },
                    new Icon(bid.IsKeyPlayer ? "star" : "squad", 15), new Label(bid.IsKeyPlayer ? "KeyPlayer" : "SquadPlayer", Font.Text14),
                },
                new Text(Texts.Get("UI_BorrowsFor", Money(bid.Offer.baseWage), bid.Months), Font.Text14).Soft(),
            },
            new Button("Accept", () => Accept(bid), ButtonStyle.Strong, size: ButtonSize.Small) { KeepsFocus = false },
        }.Least(width: offerWidth).Grow(),
    };

    private void Accept(LoanBid bid)
    {
        bid.Accept();
        if (LoanBid.All.Count == 0) settled();
        else PanelManager.Get<MailBox_Panel>()?.RefreshMailbox(); // the letter names whoever is still wanted
    }
}
