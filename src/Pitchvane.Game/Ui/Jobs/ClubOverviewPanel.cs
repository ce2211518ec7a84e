using static Pitchvane.Game.InterviewPanel;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>One club on a page: the user's own, any other, or one that he could work for, with all that he can do about it.</summary>
public sealed partial class ClubOverviewPanel : BasePanel
{
    private const int none = -1;

    private int showClubID = none, europeanLeagueTeam;
    private bool backToLeagueTable;
    private Club? club;

    private static PVXUser User => DataManager.CurrentUser!;

    private bool IsOurs => club is not null && club == MyClub;

    /// <summary>It wouldn't have the user, and pays him for success only.</summary>
    private bool IsAnyClub => club is not null && !IsOurs && !User.CanApplyForJob(club);

    /// <param name="europeanTable">The continental table it was reached from, or 0.</param>
    public void ShowClub(int clubID, int europeanTable, bool backToLeague) =>
        (showClubID, europeanLeagueTeam, backToLeagueTable) = (clubID, europeanTable, backToLeague);

    internal override void BringIn(bool calledByManager)
    {
        if (!IsShown && DataManager.CurrentUser is { } user) user.BadgeChanged += OnBadgeChanged;
        base.BringIn(calledByManager);
    }

    protected override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        if (DataManager.CurrentUser is { } user) user.BadgeChanged -= OnBadgeChanged;
    }

    protected override void Destroyed()
    {
        if (DataManager.CurrentUser is { } user) user.BadgeChanged -= OnBadgeChanged;
        base.Destroyed();
    }

    protected override void Fill()
    {
        club = showClubID != none ? DataManager.GetClub(showClubID) : MyClub;
        if (club is null)
        {
            Log.Error("No valid club to display on overview panel");
            return;
        }
        using var money = MoneyUnderUser.Simulate(club, IsAnyClub);
        Show(club);
    }

    private void ApplyPressed()
    {
        if (club is null) return;
        var kind = IsAnyClub ? InterviewType.AnyClub : InterviewType.Standard;
        var term = club.GetDefaultDirectorJobTerm(kind);
        if (MyClub is null) Interview(kind, term);
        else if (User.userRole == PVXUser.UserRole.Chairman)
            PanelManager.ShowTickerTapeMessage(club, SellClubBeforeApplying, null, "ButtonOkay", -1);
        else if (User.CanResignFromJob()) PanelManager.ShowTickerTapeMessage(MyClub, ResignationRequestAccept, "Back", "BtnYes", -1,
            new NextJob(club, term));
        else PanelManager.ShowTickerTapeMessage(MyClub, ResignationRequestReject, null, "ButtonOkay", -1);
    }

    private void Interview(InterviewType kind, int term) => PanelManager.Get<InterviewPanel>()?.StartInterview(club!, kind, term);

    private void OnPurchaseClub() => Interview(InterviewType.PurchaseClub, none);

    private void OnSellClub()
    {
        if (MyClub is { } own)
            PanelManager.ShowTickerTapeMessage(club!, SellClub, "Decline", "Accept", -1, new Amount(own.GetSellClubCost()));
    }

    private void OnPersuade()
    {
        if (club is not null && User.HaveManagerRemoved(club)) Fill();
    }

    /// <summary>A new badge opens doors at once.</summary>
    private void OnBadgeChanged() => Fill();

    private void OnViewSquad() => PanelManager.Show<SquadList_Panel>(x => x.SetClub(club));

    private void OnViewStaff() => PanelManager.Show<Staff_Panel>(x => x.SetUpForClub(club));

    private void OnViewLeagueTable() => PanelManager.Show<CompetitionDisplay_Panel>(x => x.SetStartLeague(club, 0));

    private void OnGoToLastPanel()
    {
        if (backToLeagueTable) PanelManager.Get<CompetitionDisplay_Panel>()?.SetStartLeague(club, europeanLeagueTeam);
        GoToLastPanel();
    }
}
