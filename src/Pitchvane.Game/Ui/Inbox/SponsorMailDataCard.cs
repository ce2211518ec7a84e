namespace Pitchvane.Game;

/// <summary>Who pays: the logo, as it would hang in the stadium.</summary>
public sealed class SponsorMailDataCard : Card
{
    public SponsorMailDataCard(int sponsor) : base(padding: 24) =>
        Add(new Image(SponsorshipManager.GetSponsorImage(sponsor), height: 120).Align(Align.Centre)
            .Tip(SponsorshipManager.GetSponsorName(sponsor) ?? ""));
}
