namespace Pitchvane.Game;

/// <summary>Packed bags: clubs that would borrow the user's players, each on a label.</summary>
public sealed class LoanOffersPanel : BasePanel
{
    private const float roomForTwo = 1400;

    private Page page = null!;
    private ScrollArea list = null!;
    private Element offers = null!;
    private EmptyNote nobody = null!;

    protected override bool HasPurse => true;

    protected override Element Layout()
    {
        page = new Page("LoanOffers", GoToLastPanel);
        page.Add(new Card(padding: 0, gap: 0, grow: 1)
        {
            (nobody = new EmptyNote(EmptyScenes.Door, "UI_NoLoanOffers", way: EmptyNote.To(Destination.Squad, "UI_Squad"))),
            (list = new ScrollArea { (offers = Ui.Size.X < roomForTwo ? new Column() : new Grid([Length.Rest, Length.Rest])) }),
        });
        return page;
    }

    protected override void Fill()
    {
        var bids = LoanBid.All;
        page.Band.Note.Value = Texts.Get("UI_OffersCount", bids.Count);
        (nobody.Visible, list.Visible) = (bids.Count == 0, bids.Count > 0);
        offers.Replace(bids.Select(x => new LoanOfferEntry(x, Fill)));
    }
}
