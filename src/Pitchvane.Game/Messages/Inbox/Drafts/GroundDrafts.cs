using static Pitchvane.Game.Mail.MailType;
using static Pitchvane.Game.Talk;

namespace Pitchvane.Game;

/// <summary>What is built, who pays for it, and how the fans find it.</summary>
internal static class GroundDrafts
{
    public static readonly Draft[] Rows =
    [
        new(UpgradeSeatingConfirmed)
        {
            Header = "EH_StadiumDevelopment",
            Text = "E_UpgradeSeatingConfirmedNEW",
            Says = m => [Locale.Number(SeatingWork.Of(m).Capacity), Locale.Number(SeatingWork.Of(m).CapacityMeanwhile)],
        },
        new(UpgradeSeatingCompleted, UpgradeStadiumCompleted)
            { Header = "EH_StadiumDevelopment", Says = m => [Locale.Number(Amount.Of(m))] },
        new(UpgradeStadiumConfirmed) { Header = "EH_StadiumDevelopment", Says = _ => [Locale.Number(MyClub?.GetCapacity(false) ?? 0)] },
        new(UpgradeFacilitiesConfirmed) { Header = "EH_StadiumDevelopment", Text = "E_UpgradeCommenced" },
        new(UpgradeFacilitiesCompleted) { Header = "EH_StadiumDevelopment", Text = "E_UpgradeCompleted" },
        new(FundsIncreaseCapacity) { Header = "EH_StadiumDevelopment", Text = "E_IncreaseCapacity", Says = m => [Money(Amount.Of(m))] },
        new(FundsIncreaseCapacityNo) { Header = "EH_StadiumDevelopment", Text = "E_IncreaseCapacityNo" },
        new(StadiumUpgradeNewContract) { Header = "EH_StadiumDevelopment" },
        new(UpgradeTrainingGConfirmed) { Header = "EH_TrainingGroundDevelopment", Text = "E_UpgradeCommenced" },
        new(UpgradeTrainingGCompleted) { Header = "EH_TrainingGroundDevelopment", Text = "E_UpgradeCompleted" },
        new(UpgradeAcademyConfirmed) { Header = "EH_YouthAcademy", Text = "E_UpgradeCommenced" },
        new(UpgradeAcademyCompleted) { Header = "EH_YouthAcademy", Text = "E_UpgradeCompleted" },
        new(UpgradeFitnessConfirmed) { Header = "FitnessFacilities", Text = "E_UpgradeCommenced" },
        new(UpgradeFitnessCompleted) { Header = "FitnessFacilities", Text = "E_UpgradeCompleted" },
        new(UpgradeMedicalConfirmed) { Header = "MedicalFacilities", Text = "E_UpgradeCommenced" },
        new(UpgradeMedicalCompleted) { Header = "MedicalFacilities", Text = "E_UpgradeCompleted" },
        new(UpgradeRequestHCMan, UpgradeRequestApproved)
            { Header = "EH_Re-{0}", About = m => [Texts.Get(ConstructionController.NameOf(BuildingRequest.Of(m)))] },

        new(FansNotHappyNoTickets) { Header = "EH_FansNotHappy", Says = m => [m.ClubName] },
        new(FansNotHappyWithAmbition, FansNotHappyStadium, FansNotHappyFacilities) { Header = "EH_FansNotHappy" },
    ];
}
