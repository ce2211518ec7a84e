using static Pitchvane.Game.TalkButtons;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>What can be answered to players and staff, and about them.</summary>
internal static class PeopleButtons
{
    public static readonly (Rule Rule, Kind[] Kinds)[] Rules =
    [
        (_ => Plain("NotNow", "1Year", "2Year"), [StaffTrainingComplete]),
        (_ => Plain("Scout", "Expedite"), [PotentialReportPopRequest]),
        (talk => OpenRoles(talk).Count > 0 ? Plain("ButtonOkay", "OfferStaffRole", "PlayAnotherSeason") : Plain("ButtonOkay", "PlayAnotherSeason"),
            [RetiringPerson]),
        (talk => [.. OpenRoles(talk).Select(x => new TalkButton(Phrase.Plain(Utils.GetRoleString(x))))], [StaffRoleWanted]),
        (talk => [new("Persuade", Points: IsWeakSigning(talk.Staff1) ? StoreManager.GetConvinceManagerToAllowWeakStaffSigningCost() : 0)], [GenericWarningStaff]),
        (talk => talk.Staff1 is { } staff ? [new("ButtonOkay", Coins: StoreManager.GetStaffTrainingPrice(staff))] : [], [TrainingConf]),
        (talk => [PriceHealing(talk.Player1)], [SpecialistRehab]),
        (talk => [.. Plain("KeyPlayer", "GoodSquadPlayer"), .. talk.Player1?.GetAge() switch
        {
            < 23 => Plain("GoodYoungPlayer"),
            >= 31 => Plain("ExperiencedPlayer"),
            _ => [],
        }], [ExtendPlayerDealAsCoach]),
        (_ => Plain("KeyStaffMember", "GoodStaffMember"), [ExtendStaffDealAsCoach]),
        (_ => Plain("PLAForm", "PLATactical", "PLARotation", "PLANoReason"), [PLNotPicked]),
    ];

    /// <summary>The club's vacancies that a player who ends his career could fill.</summary>
    public static List<StaffType> OpenRoles(TickerTapeEntry talk) =>
        talk.Voice.Player is { _currentClub: { } club } player ? club.GetAvailableStaffRoleForRetiringPlayer(player) : [];

    /// <summary>Somebody far below the manager, whom he only takes as a favour.</summary>
    public static bool IsWeakSigning(Staff? staff) =>
        staff != null && MyClub is { } club && staff._currentClub != club && club.GetStaffMember(StaffType.Manager) is { } manager && Staff.IsReal(manager)
        && staff.GetRating() <= 75 && staff.GetRating() + 10 < manager.GetRating();

    /// <summary>Who is nearly fit can be talked into playing; a clinic costs coins.</summary>
    private static TalkButton PriceHealing(Player? player)
    {
        var (coins, points) = (0, 0);
        if (player?.GetEstimatedDaysLeftUntilRecovery() < 3) StoreManager.GetPersuadePlayerToBeFitCost(player, out coins, out points);
        else if (player != null) coins = StoreManager.GetPlayerRehabPrice(player);
        return new("PROCEED", coins, points);
    }
}
