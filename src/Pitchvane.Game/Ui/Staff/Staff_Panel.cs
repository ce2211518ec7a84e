namespace Pitchvane.Game;

/// <summary>Everybody who works at a club but the players.</summary>
public sealed partial class Staff_Panel : BasePanel
{
    private const int endingContractsShown = 5;

    private Club? setupForClub;

    /// <summary>Somebody came back to the staff: whoever looked for a name elsewhere has found him.</summary>
    public static event Action? OnReturnToStaffHome;

    /// <summary>Comes before it is brought in; otherwise it shows the user's own club.</summary>
    public void SetUpForClub(Club? club) => setupForClub = club;

    private bool IsOurs => setupForClub is not null && setupForClub == MyClub;

    /// <summary>Whose contracts run out within the year, in the order of the posts.</summary>
    internal static List<Staff> GetEndingContracts(Club club) =>
        [.. club._staffController._allStaff.OfType<Staff>().Where(x => Staff.IsReal(x) && StaffDataCard.IsEnding(x))
            .Take(endingContractsShown)];

    protected override void Created()
    {
        base.Created();
        HomeScreen_Panel.OnReturnHome += ClearOnReturnHome;
        TickerTapePopUp.OnStaffDataChange += RefreshStaff;
    }

    internal override void BringIn(bool calledByManager)
    {
        OnReturnToStaffHome?.Invoke();
        setupForClub ??= MyClub;
        base.BringIn(calledByManager);
    }

    /// <summary>Whoever holds the post, or the market for it while nobody does.</summary>
    internal void OnClickStaffMember(StaffType post)
    {
        if (!IsOurs) return;
        if (post == StaffType.Manager && DataManager.CurrentUser is { InBoardroom: false }) OnClickMyProfile();
        else if (StaffDataCard.HolderOf(setupForClub!, post) is { } holder) Destinations.Go(new Way(Destination.Staff, Staff: holder));
        else StaffTransferMarket_Panel.ShowFor(post);
    }

    private static void OnClickMyProfile() => PanelManager.Show<MyProfilePanel>();

    private void RefreshStaff() => Renew();

    private void ClearOnReturnHome() => setupForClub = null;
}
