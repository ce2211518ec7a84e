namespace Pitchvane.Game;

/// <summary>Packed bags: clubs that would borrow the user's players, each on a label.</summary>
public sealed class LoanOffersPanel : BasePanel
{
    private const float roomForTwo = 1400;
    private const int veryFew = 2;

    private Page page = null!;
    private ScrollArea list = null!;
    private Element offers = null!, few = null!;
    private EmptyNote nobody = null!;

    protected override bool HasPurse => true;

    protected override Element Layout()
    {
        page = new Page("LoanOffers", GoToLastPanel);
        page.Add(new Card(padding: 0, gap: 0, grow: 1)
        {
            (nobody = new EmptyNote(EmptyScenes.Telephone, "UI_NoLoanOffers", way: EmptyNote.To(Destination.Squad, "UI_Squad"))),
            (few = Ui.IsUpright ? new Column(grow: 1) : new Row(align: Align.Stretch, grow: 1)),
            (list = new ScrollArea { (offers = Ui.Size.X < roomForTwo ? new Column() : new Grid([Length.Rest, Length.Rest])) }),
        });
        return page;
    }

    protected override void Fill()
    {
        var bids = LoanBid.All;
        page.Band.Note.Value = Texts.Get("UI_OffersCount", bids.Count);
        var areFew = bids.Count <= veryFew;
        (nobody.Visible, few.Visible, list.Visible) = (bids.Count == 0, bids.Count > 0 && areFew, !areFew);
        nobody.Why = WhyNobody();
        (areFew ? few : offers).Replace(bids.Select(x => new LoanOfferEntry(x, Fill, isLarge: areFew)));
    }

    /// <summary>After the last offer has been taken one still reads who has gone where.</summary>
    private static Phrase WhyNobody()
    {
        var lent = TransferMarket.globalTransferHistory
            .Where(x => x is { IsLoan: true, to: not null } && x.from == MyClub && x.timeStamp.Date == DateManager.gameDate.Date)
            .Select(x => Texts.Get("EH_{0}Loanto{1}finalised", x.playerName, x.to!._clubName)).ToList();
        return lent.Count == 0 ? "UI_NoLoanOffers" : Phrase.Plain(string.Join("\n", lent));
    }
}
