using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>What is built, who pays for it, and how the fans find it.</summary>
internal static class GroundDrafts
{
    public static readonly Draft[] Rows =
    [
        new(UpgradeSeatingConfirmed)
        {
            Header = "EH_GroundGrows",
            About = m => [Locale.Number(SeatingWork.Of(m).Capacity)],
            Text = "E_UpgradeSeatingConfirmedNEW",
            Says = m => [Locale.Number(SeatingWork.Of(m).Capacity), Locale.Number(SeatingWork.Of(m).CapacityMeanwhile)],
        },
        new(UpgradeSeatingCompleted, UpgradeStadiumCompleted)
        {
            Header = "EH_GroundHolds",
            About = m => [Locale.Number(Amount.Of(m))],
            Says = m => [Locale.Number(Amount.Of(m))],
        },
        new(UpgradeStadiumConfirmed) { Header = "EH_StadiumDevelopment", Says = _ => [Locale.Number(MyClub?.GetCapacity(false) ?? 0)] },
        WorkBegins(UpgradeFacilitiesConfirmed, ConstructionType.facilities),
        WorkIsDone(UpgradeFacilitiesCompleted, ConstructionType.facilities),
        new(FundsIncreaseCapacity)
        {
            Header = "EH_MoneyForSeats",
            About = m => [Money(Amount.Of(m))],
            Text = "E_IncreaseCapacity",
            Says = m => [Money(Amount.Of(m))],
        },
        new(FundsIncreaseCapacityNo) { Header = "EH_StadiumDevelopment", Text = "E_IncreaseCapacityNo" },
        new(StadiumUpgradeNewContract) { Header = "EH_StadiumDevelopment" },
        WorkBegins(UpgradeTrainingGConfirmed, ConstructionType.trainingGround),
        WorkIsDone(UpgradeTrainingGCompleted, ConstructionType.trainingGround),
        WorkBegins(UpgradeAcademyConfirmed, ConstructionType.academy),
        WorkIsDone(UpgradeAcademyCompleted, ConstructionType.academy),
        WorkBegins(UpgradeFitnessConfirmed, ConstructionType.fitness),
        WorkIsDone(UpgradeFitnessCompleted, ConstructionType.fitness),
        WorkBegins(UpgradeMedicalConfirmed, ConstructionType.medical),
        WorkIsDone(UpgradeMedicalCompleted, ConstructionType.medical),
        new(UpgradeRequestHCMan, UpgradeRequestApproved)
            { Header = "EH_Re-{0}", About = m => [NameOf(BuildingRequest.Of(m))] },

        new(FansNotHappyNoTickets) { Header = "EH_FansNotHappy", Says = m => [m.ClubName] },
        new(FansNotHappyWithAmbition, FansNotHappyStadium, FansNotHappyFacilities) { Header = "EH_FansNotHappy" },
    ];

    private static Draft WorkBegins(Mail.MailType kind, ConstructionType what) =>
        new(kind) { Header = "EH_WorkBegins", About = _ => [NameOf(what)], Text = "E_UpgradeCommenced" };

    private static Draft WorkIsDone(Mail.MailType kind, ConstructionType what) =>
        new(kind) { Header = "EH_WorkDone", About = _ => [NameOf(what)], Text = "E_UpgradeCompleted" };

    private static string NameOf(ConstructionType type) => Texts.Get(ConstructionController.NameOf(type));
}
