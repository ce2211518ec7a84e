namespace Pitchvane.Game;

/// <summary>Somebody who would put money into the club, and how much. Pressed, he says more before anything is paid.</summary>
internal sealed class InvestorCard : Tile
{
    private static readonly Color[] grounds = [Color.Hex(0xB7C7B4), Color.Hex(0xC9B28C), Color.Hex(0xC79C95), Color.Hex(0x9DB6C6),
        Color.Hex(0xB3A6C4), Color.Hex(0xD3BE72)];

    /// <param name="place">Among the investors; everybody has a face of his own.</param>
    public InvestorCard(Club club, StoreManager.PurchaseID investment, int place) : base(() => PurchasePopup.Show(investment))
    {
        var data = StoreManager.GetPurchaseData(investment);
        (Background, Border, BorderWidth, Corner, Clips, Align) = (Palette.Sheet, Palette.Rule, 1, 4, true, Align.Stretch);
        Add(new Column(grow: 1) { View(club, investment, place).Grow(), Plate(data, PurchasePopup.GetInvestment(investment) ?? 0) });
    }

    private static Layers View(Club club, StoreManager.PurchaseID investment, int place)
    {
        var face = new Portrait();
        if (investment == StoreManager.PurchaseID.SupportersInvestment)
            face.Avatar.Show(Person.OfFans(club));
        else face.Avatar.Show(BoardMember.Of(club, BoardMember.Seat.FirstInvestor + place).Person);
        return new Layers(fill: grounds[place])
        {
            face.At(0, 14, 0, 0).With(x => (x.Width, x.Height) = (default, default)),
            new Icon(PurchasePopup.IconOf(investment), 44, Palette.Ink.Fade(0.55f)).At(16, 16),
        }.Least(height: 130);
    }

    private static Column Plate(StoreManager.CurrencyPurchase data, int funds) => new(gap: 2, padding: (12, 18))
    {
        new Text(data._name, Font.Head20),
        new Row(gap: 6)
        {
            new Text(Money(funds), Font.Head34.AsWritten) { IsName = true }.Grow(), Facts.Coins(data._basePrice, Font.Bold17),
        },
    };
}
