using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>What the user decides about his own career: to leave the club, to begin anew, and what football he stands for.</summary>
public static class CareerChoices
{
    private static PVXUser User => DataManager.CurrentUser!;

    /// <summary>He resigns, or is fired.</summary>
    public static void LeaveClub(bool fired)
    {
        User.firedFromJob = fired;
        GameController.Instance?.SetClub(null, -1, customClub: false, anyClubMode: false, User.userRole);
    }

    public static int GetRestartCost(bool keepReputation) =>
        keepReputation ? StoreManager.GetSoftRestartCoinCost() : StoreManager.GetHardRestartCoinCost();

    /// <summary>A manager who was promised his own football is asked first.</summary>
    public static void ChoosePhilosophy(int style)
    {
        if (NeedsManagersWord(style))
            PanelManager.ShowTickerTapeMessage(GetManager(), TickerTapePanelType.ManagerReactionPhilosophyChange,
                "Back", "Change_Philosophy", -1, new PlayingStyle(style));
        else SetPhilosophy(style);
    }

    public static bool NeedsManagersWord(int style) =>
        User._managerHireConditions <= PVXUser.ManagerControl.Philosophy
        && GetManager() is { } manager && manager._preferredPlaystyle != style;

    /// <summary>The side plays it now.</summary>
    public static bool IsPlayed(int style) => MyClub?.GetStaffMember(StaffType.Manager)?._preferredPlaystyle == style;

    public static void SetPhilosophy(int style)
    {
        if (MyClub is not { } club || User._managerHireConditions <= PVXUser.ManagerControl.Philosophy) return;
        var isPlayed = IsPlayed(style);
        Adopt(club, style);
        if (!User.InBoardroom && User.GetYourselfAsManager() is { } yourself) yourself._preferredPlaystyle = (sbyte)style;
        if (!club.IsCustomClub())
            Say(club, isPlayed ? TickerTapePanelType.BoardPhilosopyResponse1 : TickerTapePanelType.BoardPhilosopyResponse2);
        if (User.InBoardroom && GetManager() is { } manager && manager._preferredPlaystyle != style) HearManager(manager, delay: 3);
    }

    /// <summary>He can be asked to play the user's football, unless he is too stubborn.</summary>
    public static void HearManager(Staff manager, int delay)
    {
        if (manager._personality == Staff.Controlling)
            PanelManager.ShowTickerTapeMessage(manager, TickerTapePanelType.ManagerWontAdoptPlaystyle, null, "ButtonOkay", delay);
        else PanelManager.ShowTickerTapeMessage(manager, TickerTapePanelType.ManagerAdoptPlaystyle, "BtnNo", "BtnYes", delay);
    }

    /// <summary>Against the manager's word: he resents it, and may leave at once.</summary>
    public static void ForcePhilosophy(int style)
    {
        if (MyClub is not { } club) return;
        Adopt(club, style);
        if (!User.InBoardroom || GetManager() is not { } manager || manager._preferredPlaystyle == style) return;
        MoraleManager.AdjustStaffMoraleByPercentage(club, StaffType.Manager, -30);
        var success = DateManager.gameDate.Month is >= 10 or <= 5 ? (club._expectedRank - club._leagueRank) * 3 : 0;
        if (Rng.Next(0, 101) < (success + manager.morale) / Math.Max(style * 0.5f, 1))
            club._staffController.Fire(manager, severance: false, retiring: false, firedByBoard: false);
    }

    private static void Adopt(Club club, int style)
    {
        User.PreferredPlaystyle = (sbyte)style;
        User.ForceManagerToMatchYourPlayStyle = User.ForceCoachToMatchYourPlayStyle = 0;
        if (club.IsCustomClub()) club._playingStyle = (sbyte)style;
    }

    private static Staff? GetManager() => MyClub?.GetStaffMember(StaffType.Manager) is { IsCaretaker: false } manager ? manager : null;

    private static void Say(Club club, TickerTapePanelType kind) =>
        PanelManager.ShowTickerTapeMessage(club, kind, null, "ButtonOkay", delay: -1);
}
