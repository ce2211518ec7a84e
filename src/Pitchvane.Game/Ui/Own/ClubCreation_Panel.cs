namespace Pitchvane.Game;

/// <summary>The user founds a club: where it plays, what it is called and what it wears. Then he runs it or buys it.</summary>
public sealed partial class ClubCreation_Panel : BasePanel
{
    /// <summary>Kept when he comes back from the table without a deal.</summary>
    private readonly ClubCreationData club = new();
    private Club? makesWay;

    protected internal override NavigationStyle Navigation => NavigationStyle.None;

    protected override void Fill()
    {
        ShowCountries();
        ShowNames();
        ShowInks();
        ShowKit();
    }

    private void SetCountry(Country country)
    {
        club.country = country;
        ShowCountries();
    }

    private void SetRegion(int index)
    {
        club.region = index + 1;
        ShowCountries();
    }

    private void SetKitStyle(int style)
    {
        club.kitStyle = style;
        ShowKit();
    }

    private void SetBadge(int index)
    {
        club.badge = index;
        ShowKit();
    }

    private void MixColours()
    {
        (club.kitColor1, club.kitColor2, club.kitColor3) = (inks[0].Color, inks[1].Color, inks[2].Color);
        ShowKit();
    }

    private void SetNames()
    {
        (club.clubName, club.groundName) = (clubName.Value, stadiumName.Value);
        ShowNames();
    }

    private void OnRunClub()
    {
        if (!ClubCreation.Run(club)) PanelManager.ShowNotification(Texts.Get("UI_NobodyMakesWay"), "", false);
    }

    /// <summary>The club that makes way stays what it is until it is paid for.</summary>
    private void OnTakeOverClub()
    {
        if (!club.IsComplete || makesWay is null) return;
        PanelManager.Get<InterviewPanel>()?.StartInterview(makesWay, InterviewPanel.InterviewType.PurchaseClub, -1, club);
    }
}
