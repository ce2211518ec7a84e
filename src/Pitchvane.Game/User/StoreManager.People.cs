namespace Pitchvane.Game;

/// <summary>Favours for and from people. Where nothing follows the payment, whoever asked carries the matter on.</summary>
public static partial class StoreManager
{
    /// <summary>What a programme or a kind word does for somebody, of a hundred; its button says so.</summary>
    public const int FitnessGain = 20, SharpnessGain = 15, MoodGain = 40;

    /// <summary>Whoever is fitter needs no help with an injury.</summary>
    private const float fitnessWhenHealing = 60;

    public static bool HireAgent(int agent) => Pay(Utils.GetAgentCost(agent), () => DataManager.CurrentUser!.SetAgent(agent));

    public static bool BribeAgent(Player player) => PayPoints(GetAgentBribeCost(player));

    public static bool BribeAgent(Staff staff) => PayPoints(GetAgentBribeCost(staff));

    public static bool PersuadeRenewContract(Player player) => PayPoints(GetPersuadeContractRenewCost(player));

    public static bool PersuadeRenewContract(Staff staff) => PayPoints(GetPersuadeContractRenewCost(staff));

    public static bool ConvinceManagerToAllowWeakStaffSigning() => PayPoints(GetConvinceManagerToAllowWeakStaffSigningCost());

    /// <summary>The old captain takes it badly, and so does the manager.</summary>
    public static bool PurchaseSetClubCaptain(Player? player) => player is not null && PayPoints(GetSetCaptainCost(), () =>
    {
        if (player._currentClub is { } club)
        {
            MoraleManager.AdjustPlayersMorale(club._squadController.GetCaptain(), -30);
            MoraleManager.AdjustSTaffMorale(club.GetStaffMember(StaffType.Manager), -10);
        }
        DataManager.CurrentUser!.userMessageData.UserSetClubCaptain = player._pID;
    });

    public static bool PurchaseSetClubPenaltyTaker(Player? player) => player is not null && PayPoints(GetSetPenaltyTakerCost(),
        () => DataManager.CurrentUser!.userMessageData.UserSetClubPenaltyTaker = player._pID);

    public static bool PurchasePlayerRehab(Player player) =>
        NeedsHealing(player) && Pay(GetPlayerRehabPrice(player), player.HalfDaysToRecovery);

    public static bool PurchasePersuadePlayerToBeFit(Player player) =>
        NeedsHealing(player) && PayPoints(GetPersuadePlayerToBeFitCost(), () =>
        {
            player._fitness = 70;
            player._injuryIndex = -1;
        });

    public static bool PurchaseStaffTraining(Staff staff) => Pay(GetStaffTrainingPrice(staff));

    public static bool PurchaseStaffMoraleBoost(Staff staff) =>
        Pay(GetBasePrice(PurchaseID.MoraleBoost), () => staff.AdjustMorale(MoodGain));

    public static bool PurchasePlayerMoraleBoost(Player player) =>
        PayPoints(GetBasePrice(PurchaseID.PlayerMoraleBoost), () => player.AdjustMorale(MoodGain));

    public static bool PurchasePlayerPsycologyBoost(Player player) => Pay(GetBasePrice(PurchaseID.PlayerPsycologyBoost), () =>
    {
        var (behaviour, personality) = PlayerBoosts.GetEffectOfTalk(player);
        player._behaviour += (byte)behaviour;
        player._personality += (byte)personality;
        var story = DataManager.CurrentUser!.userMessageData;
        if (!story.HasPlayerHadPsychologyBoostsThisSeason(player._pID)) story.PlayerPsychologyBoostsThisSeason.Add(player._pID);
    });

    public static bool PurchasePlayerGrowthBoost(Player player) => Pay(GetBasePrice(PurchaseID.PlayerGrowthBoost),
        () => DataManager.CurrentUser!.userMessageData.playersGivenGrowthBoost.Add(player._pID));

    public static bool PurchasePlayerFitnessProgram(Player? player) => player is not null
        && Pay(GetBasePrice(PurchaseID.PlayerFitnessProgram), () => player._fitness = Math.Min(player._fitness + FitnessGain, 100));

    public static bool PurchasePlayerSharpnessProgram(Player? player) => player is not null
        && Pay(GetBasePrice(PurchaseID.PlayerSharpnessProgram), () => player.AdjustMatchSharpness(SharpnessGain));

    public static bool NeedsHealing(Player player) => player.IsInjured() && player._fitness < fitnessWhenHealing;
}
