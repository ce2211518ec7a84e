namespace Pitchvane.Game;

/// <summary>Who comes and who goes.</summary>
public static partial class MoraleManager
{
    private const int mostLossesADay = 5;

    public static void UpdateMoraleAfterLosingStaff(Staff lostStaff)
    {
        if (MyClub is { } club) MoveEverybody(club, GetMoodWithout(lostStaff, club));
    }

    /// <summary>How everybody's morale moves when somebody of the staff is gone.</summary>
    public static float GetMoodWithout(Staff member, Club club) => (club.GetClubRating() - member.GetRating()) * 0.5f;

    public static void UpdateMoraleAfterHiringStaff(Staff gainedStaff)
    {
        if (MyClub is { } club) MoveEverybody(club, (gainedStaff.GetRating() - club.GetClubRating()) * 0.5f);
    }

    public static void UpdateMoraleAfterLosingPlayer(Player lostPlayer)
    {
        if (MyClub is not { } club || DataManager.UserMoraleData() is not { playersLostToday: < mostLossesADay } trust) return;
        MoveEverybody(club, GetMoodWithout(lostPlayer, club), withManager: InBoardroom);
        trust.playersLostToday++;
    }

    public static float GetMoodWithout(Player player, Club club) =>
        Math.Clamp((club.GetClubRating() - player.GetPotential()) * 0.5f, -8, 8);

    /// <summary>Nobody minds a youngster. The new man himself starts afresh.</summary>
    public static void UpdateMoraleAfterHiringPlayer(Player hiredPlayer)
    {
        if (MyClub is not { } club) return;
        if (hiredPlayer.GetAge() > 21) MoveEverybody(club, (hiredPlayer._overall - club.GetClubRating()) * 0.5f, checkAfterwards: false);
        hiredPlayer._moraleChange = 0;
        hiredPlayer._morale = DrawFreshMorale();
        PostMoraleUpdateChecks();
    }

    /// <summary>A popular manager is missed, an unpopular one is not. His successor gets credit from everybody.</summary>
    public static void UpdateMoraleAfterSackingManager(bool firedByBoard, int oldManagerRating, bool severance)
    {
        if (MyClub is not { } club || DataManager.UserMoraleData() is not { } trust) return;
        var (board, fans) = GetTrustAfterSacking(club, trust, oldManagerRating, severance, firedByBoard);
        UpdateBoardConfidenceInYou(board);
        if (fans is { } change) UpdateFansConfidenceInYou(change);
        trust.fansConfidenceInManager = trust.boardConfidenceInManager = 70;
        var successor = MyManager;
        if (successor != null) successor.morale = DrawFreshMorale();
        foreach (var member in club._staffController._allStaff)
            if (member != null && member != successor) UpdateStaffMorale(member, successor, (70 - member.morale) * 0.5f);
        foreach (var player in club._squadController._allPlayers) UpdatePlayersMorale(player, successor, (70 - player._morale) * 0.5f);
        PostMoraleUpdateChecks();
    }

    /// <summary>How far board and fans trust the user more when his manager is gone. Early in a season the fans wait and see.</summary>
    public static (float Board, float? Fans) GetTrustAfterSacking(Club club, UserMoraleData trust, int managersRating, bool severance,
        bool firedByBoard) =>
        !severance ? (-5, null)
        : DateManager.dayIndex <= 90 ? (club.GetClubRating() - managersRating, null)
        : (Math.Clamp(50 - trust.boardConfidenceInManager, -25, firedByBoard ? 0 : 25), 45 - trust.fansConfidenceInManager);

    public static void UpdateMoraleAfterHiringManager()
    {
        if (MyClub is not { } club || MyManager is not { } manager || DataManager.UserMsgData() is not { } story) return;
        var change = Math.Clamp((manager.GetRating() - club.GetClubRating()) * 4f, -30, 30);
        MoveStaff(club, change, true);
        MovePlayers(club, change);
        story.ConfidenceInManagerQuestioned = 0;
        story.ManagerHiredMidSeason = DateManager.GetWeek() > 4;
        UpdateFansConfidenceInManager(change);
        UpdateBoardConfidenceInManager(change);
        UpdateFansConfidenceInYou(change);
        PostMoraleUpdateChecks();
    }

    public static void ResetAllPlayersMorale(Club? club)
    {
        foreach (var player in club?._squadController._allPlayers ?? []) player._morale = DrawFreshMorale();
    }

    private static float DrawFreshMorale() => Rng.Next(70f, 80f);

    private static void MoveEverybody(Club club, float change, bool withManager = true, bool checkAfterwards = true)
    {
        MoveStaff(club, change, withManager);
        MovePlayers(club, change);
        // A coach is not asked about signings.
        var toUser = DataManager.CurrentUser?.userRole == PVXUser.UserRole.Coach ? change / 2 : change;
        UpdateFansConfidenceInYou(toUser);
        UpdateBoardConfidenceInYou(toUser);
        UpdateBoardConfidenceInManager(change);
        if (checkAfterwards) PostMoraleUpdateChecks();
    }

    /// <summary>The manager first: the others' morale is bound to his.</summary>
    private static void MoveStaff(Club club, float change, bool withManager)
    {
        var manager = club.GetStaffMember(StaffType.Manager);
        if (withManager) UpdateStaffMorale(manager, manager, change);
        foreach (var member in club._staffController._allStaff)
            if (member != manager) UpdateStaffMorale(member, manager, change);
    }

    private static void MovePlayers(Club club, float change)
    {
        var manager = club.GetStaffMember(StaffType.Manager);
        foreach (var player in club._squadController._allPlayers) UpdatePlayersMorale(player, manager, change);
    }
}
