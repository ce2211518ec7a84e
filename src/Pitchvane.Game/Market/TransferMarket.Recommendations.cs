using static Pitchvane.Game.Player;

namespace Pitchvane.Game;

/// <summary>The user's staff bring players to his attention unasked.</summary>
public static partial class TransferMarket
{
    public static void RecommendOverseasPlayer()
    {
        if (MyClub is not { } club || club.GetStaffMember(StaffType.OverseasScout) is not { } scout) return;
        if (club.GetStaffMember(StaffType.Manager) is not { } manager) return;
        int rating = club.GetClubRating(), scoutRating = scout.GetRating();
        if (DateManager.dayIndex < 1 || DateManager.dayIndex % Math.Max(rating - scoutRating + 25, 10) != 0) return;
        var (floor, target) = GetLevelToRecommend(rating, scoutRating, manager.GetRating());
        var budget = club._financeController.GetRemainingTransferBudget(true);
        var players = DataManager.Players.FindAll(x => x.GetRoundedOverallRating() > floor && x.GetRoundedOverallRating() < target
            && x.IsPoachable() && x.AskingPrice < budget && !PlaysAtHome(x, club)
            && x._currentClub is { } seller && seller != club && x._lastClubID != club._clubID
            && seller._squadController.CanSpareSomebody
            && x.GetApproachResponsForRole(club) != ClubApproachResponse.NotInterested
            && club.CanClubSignPlayer(x) == Utils.ForeignPlayerPolicy.NoRestriction);
        if (players.Count == 0) return;
        Recommend(players[Rng.Next(0, players.Count)], Mail.MailType.ScoutPlayerRecommend, scout,
            StaffType.OverseasScout, Mail.WantsAttention);
    }

    /// <summary>Somebody whom the under-23 side lacks; outside a window only a free agent.</summary>
    public static void FindU23PlayerToRecommend(bool inTransferWindow)
    {
        if (MyClub is not { } club || club.GetStaffMember(StaffType.U23Manager) is not { } coach) return;
        if (club.GetStaffMember(StaffType.Manager) is not { } manager) return;
        if (club._squadController.GetU23Requirements(StaffType.U23Manager) is not { Count: > 0 } needs) return;
        var (floor, target) = GetLevelToRecommend(club.GetClubRating(), coach.GetRating(), manager.GetRating());
        var budget = club._financeController.GetRemainingTransferBudget(true);
        var onlyAtHome = club.GetStaffMember(StaffType.OverseasScout) == null;
        var players = DataManager.Players.FindAll(x => needs.Contains(x._position) && !x.IsScholar
            && (inTransferWindow ? x._currentClub != club : x.IsFreeAgent)
            && x.GetAge() <= 23 && x.GetPotential() > floor && x.GetPotential() <= target && !x.IsOnLoan()
            && (!onlyAtHome || PlaysAtHome(x, club)) && !WasU23ManagerRequest(x._pID) && x.GetGenericPlayerValuation() < budget
            && x.GetApproachResponsForRole(club) == ClubApproachResponse.Interested
            && club.CanClubSignPlayer(x) == Utils.ForeignPlayerPolicy.NoRestriction);
        if (players.Count == 0) return;
        var player = players[Rng.Next(0, players.Count)];
        Recommend(player, PlaysAtHome(player, club) ? Mail.MailType.U23ManagerSigningReq : Mail.MailType.U23ManagerSigningReqSS, coach,
            StaffType.U23Manager, Mail.Done);
        _prevManagerRequests.Add(new SearchRequest { playerID = player._pID, priority = TransferPrio.U23Squad });
    }

    /// <summary>In January: a youngster whose contract runs out, and who could be had.</summary>
    public static void FindYouthPlayerToRecommend()
    {
        if (MyClub is not { } club || club.GetStaffMember(StaffType.HeadScout) is not { } scout) return;
        var least = scout.GetRating() - 1;
        var budget = club._financeController.GetRemainingTransferBudget(true);
        var players = DataManager.Players.FindAll(x => x._currentClub != null && x._currentClub != club && !x.IsOnLoan()
            && x.GetAge() <= 17 && x.GetPotential() >= least && x.GetPotential() <= least + 11 && x.GetRemainingContractDays() <= 364
            && x.GetGenericPlayerValuation() < budget
            && x.GetApproachResponsForRole(club) != Player.ClubApproachResponse.NotInterested && BoardVeto.OfLeague(x, club) is null);
        if (players.Count > 0)
            MailManager.AddMail(Mail.MailType.ScoutYouthPlayerRecommend2, scout._name, 7, 0, Mail.WantsAttention,
                players[Rng.Next(0, players.Count)]);
    }

    /// <summary>Better than the club has, within its reach; who aims high is shown the stars.</summary>
    private static (int Floor, int Target) GetLevelToRecommend(int clubRating, int staffRating, int managerRating)
    {
        var target = Math.Clamp((clubRating + staffRating + managerRating) / 3 + 6, clubRating - 3, clubRating + 5);
        if (target > 80) target += 15;
        return (Math.Min(target - 7, 80), target);
    }

    private static void Recommend(Player player, Mail.MailType kind, Staff by, StaffType role, int requiresAction)
    {
        MailManager.AddMail(kind, by._name, 7, 0, requiresAction, player);
        AddShortlistedPlayer(player, role);
        AddScoutReport(player._pID, PlayerScoutReport.PlayerScoutReportType.ScoutReport, role, 0);
    }

    private static bool PlaysAtHome(Player player, Club club) => (player._currentClub?._countryID ?? player._countryID) == club._countryID;
}
