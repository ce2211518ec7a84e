using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using static Pitchvane.Game.Timetable;

namespace Pitchvane.Game;

/// <summary>What the staff miss at the ground: to a director or chairman, who can have it built. True when somebody has spoken.</summary>
internal sealed partial class Fortnight
{
    private bool AcademyIsPoor()
    {
        if (isMarketOpen || !Lacks(Club._youthLevel, ConstructionType.academy) || !InEveryOtherCase()
            || !IsTimeFor(ref Story.FacilitiesMessageShown, 13)) return false;
        Ask(At(StaffType.AcademyManager), AcademyFacilitiesPoor, "ButtonOkay", "Academy Facilities");
        return true;
    }

    private bool DislikesTrainingGround()
    {
        if (Today.Month == July || isMarketOpen || !Lacks(Club._trainingLevel, ConstructionType.trainingGround) || !InEveryOtherCase()
            || DrawFrom(Squad.GetFirstStringPlayers().FindAll(IsInTraining)) is not { } player
            || !IsTimeFor(ref Story.PlayerDoesntLikeTrainingGroundMessageShown, 4)) return false;
        Ask(player, PlayerDoesntLikeTrainingGround, "ButtonOkay", "Training Ground");
        return true;
    }

    private bool ManagerWantsUpgrade()
    {
        if (!InBoardroom || IsBuildingAnything || Today.Month is >= May and <= July || Club.GetFacilitiesReputation() >= 3
            || !IsTimeFor(ref Story.ManagerFacilitiesMessageShown, 13)) return false;
        Ask(Manager, ManagerUpgradeRequest, "ButtonOkay", "Training Ground");
        return true;
    }

    private bool SellerWantsFans()
    {
        if (!InBoardroom || Club._fanbase >= 4_500_000 || Today.Month is >= June and <= September
            || Seller is not { } seller || !HasEmptySeats
            || !IsTimeFor(ref Story.FanbaseBoostRequestShown, 13)) return false;
        Ask(seller, FanBoostRequest, "ButtonOkay", "FanbaseImprovements");
        return true;
    }

    private bool SellerWantsFacilities()
    {
        if (Today.Month is > April and < September || !Lacks(Club._facilitiesLevel, ConstructionType.facilities) || Seller is not { } seller
            || !IsTimeFor(ref Story.UpgradeStadiumFacilitiesRequestShown, 13)) return false;
        Ask(seller, UpgradeFacReq, "NotNow", "ViewFacilities");
        return true;
    }

    private bool ManagerDislikesTrainingGround()
    {
        if (Rng.Next(0, 100) > 9 || Week % 3 != 0 || Today.Month == July
            || !Lacks(Club._trainingLevel, ConstructionType.trainingGround)) return false;
        Tell(Manager, ManagerTrainingGroundPoor);
        return true;
    }

    private bool ManagerDislikesAcademy()
    {
        if (Rng.Next(0, 100) > 9 || Week % 3 != 2 || !Lacks(Club._youthLevel, ConstructionType.academy)) return false;
        Ask(Manager, ManagerYouthFacToPoor, "ButtonOkay", "Training Ground");
        return true;
    }

    /// <summary>Others go on talking.</summary>
    private bool PhysioWantsUpgrade()
    {
        if (Today.Month != July && Physio is { } physio && Squad.GetNumInjuredPlayers() >= 5
            && Lacks(Club._medicalLevel, ConstructionType.medical)
            && IsTimeFor(ref Story.PhysioRequestUpgradeMsgShown, 11)) Tell(physio, Physiorequestupgrade);
        return false;
    }

    /// <summary>Others go on talking.</summary>
    private bool ScientistWantsUpgrade()
    {
        if (Today.Month != July && Scientist is { } scientist && Squad.GetSquadFitness() < 60
            && Lacks(Club._fitnessLevel, ConstructionType.fitness)
            && IsTimeFor(ref Story.SportsSrequestsUpgradeMsgShown, 11)) Tell(scientist, SportsSrequestsUpgrade);
        return false;
    }

    /// <summary>Behind the size of the ground, and nobody works on it.</summary>
    private bool Lacks(int level, ConstructionType work) =>
        InBoardroom && level < Club.GetMaxFacilityTier() && level < Club.GetStadiumTier() && !IsBuilding(work);
}
