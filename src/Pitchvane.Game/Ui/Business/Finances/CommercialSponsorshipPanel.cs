namespace Pitchvane.Game;

/// <summary>Who pays to be seen: on the shirt and beside it, on the boards, the screens and the roof of the ground.</summary>
public sealed partial class CommercialSponsorshipPanel : FinancePage
{
    private static readonly Color grass = Color.Hex(0x2C7A54);

    protected override Color Ground => grass;

    /// <summary>What is up for sale changes with every deal.</summary>
    private void Sell(Func<bool> offer)
    {
        if (offer()) Renew();
    }

    private void OnSelectAdvertising() => Sell(AdvertisingSales.OfferBoards);

    private void OnSelectPremiumAdvertising(PremiumAdvertisingType slot) => Sell(() => AdvertisingSales.OfferPremium(slot));

    private void OnSelectNamingRights() => Sell(AdvertisingSales.OfferName);
}
