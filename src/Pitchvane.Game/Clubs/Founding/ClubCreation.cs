using static Pitchvane.Game.StaffType;

namespace Pitchvane.Game;

/// <summary>A league has no room for one more: the weakest club of the last division makes way for the new one.</summary>
public static class ClubCreation
{
    private const int lifelong = 100, noClub = -1;

    /// <summary>
    /// The club that would make way, or -1 where the last division is empty. One that the user has founded before is the last to go.
    /// </summary>
    public static int GetCustomClubID(Country country, int region)
    {
        var candidates = DataManager.Clubs.Where(x => x._countryID == country && x._currentLeague is { _bottomLeague: true }
            && (country != Country.England || x.GetTier(false) == (region == 1 ? 6 : 7)));
        return candidates.MinBy(x => (x.IsFoundedByUser, x.GetClubRating()))?._clubID ?? noClub;
    }

    public static Club? FindBase(ClubCreationData plan) =>
        GetCustomClubID(plan.country, plan.region) is var id && id != noClub ? DataManager.GetClub(id) : null;

    /// <summary>The user becomes its director for life. False when no club can make way.</summary>
    public static bool Run(ClubCreationData plan)
    {
        if (!plan.IsComplete || FindBase(plan) is not { } club) return false;
        Convert(club, plan);
        GameController.Create().SetClub(club, lifelong, customClub: true, anyClubMode: false, PVXUser.UserRole.Director);
        TransferMarket.ClearTransferHistory();
        TransferMarket.ClearGlobalTransferHistory();
        return true;
    }

    /// <summary>Nothing of the old club stays but its place, its style of play and a ground that is larger than the new one's.</summary>
    public static void Convert(Club club, ClubCreationData plan)
    {
        var gift = FoundingGift.Of(plan.country);
        (club._clubName, club._ground) = (Renaming.Clean(plan.clubName)!, Renaming.Clean(plan.groundName)!);
        club._kitStyle = (sbyte)plan.kitStyle;
        club._color1 = Utils.ColorToHex(plan.kitColor1);
        club._color2 = Utils.ColorToHex(plan.kitColor2);
        club._color3 = Utils.ColorToHex(plan.kitColor3);
        DataManager.CurrentUser!.ChooseBadge(club, plan.badge);
        club._currentLeague?.Sort();

        (club._boardStyle, club._boardType) = (1, 2);
        (club._facilitiesLevel, club._trainingLevel, club._youthLevel, club._fitnessLevel, club._medicalLevel) = (1, 1, 1, 1, 1);
        club.SetStadiumTier(gift.StadiumTier, gift.Seating, allowDowngrade: false);
        club._fanbase = gift.Fanbase;
        OpenAccount(club._financeController);
        (club._facilitiesLevel, club._trainingLevel, club._youthLevel, club._fitnessLevel, club._medicalLevel) =
            (gift.Facilities, gift.Training, gift.Youth, gift.Fitness, gift.Medical);
        club._squadController.RandomizeRoster(gift.LowestRating, gift.HighestRating);
        RenewStaff(club);
        club._financeController.ResetTransferCosts();
    }

    /// <summary>Its board gives no more for players than lies in the bank.</summary>
    private static void OpenAccount(FinanceController money)
    {
        money.SetCreateAClubBalance();
        money.CalculateBudgets(resetSeasonValues: true, simulateAnyClubMode: false);
        money._transferBudget = money._initialTransferBudget = Math.Min(money._transferBudget, money._balance);
    }

    private static void RenewStaff(Club club)
    {
        foreach (var role in new[] { Manager, AssistantManager1, AssistantManager2, HeadCoach })
            if (club._staffController.GetStaffMember(role) is { } member)
                club._staffController.Fire(member, severance: false, retiring: false, firedByBoard: false);
        club._staffController.HireFirstStaffForAnyClubMode();
    }
}
