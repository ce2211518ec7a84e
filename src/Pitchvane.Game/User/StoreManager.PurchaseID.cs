namespace Pitchvane.Game;

public static partial class StoreManager
{
    /// <summary>What coins and directors' points buy.</summary>
    public enum PurchaseID
    {
        PlayerRehab, BoostReputation, FitnessCamp, MoraleCamp, LuxuryRetreat, SquadRehabilitation, TrainStaff, MoraleBoost,
        SpeedUpScout, PRCampaign, BillionaireInvestment, LocalInvestment, GlobalInvestment, SupportersInvestment,
        CelebrityInvestment, FanbaseIncrease, StadiumUpgrade, StadiumExpedite, ConstructionExpedite, PlayerTraining,
        ManagerAwayTrip, StadiumAdvertisingPush, NamingRights, ScoreboardPartner, DigitalPartner, LuxuryStay,
        PlayerFitnessProgram, RetrainPlayerFirstPos, RetrainPlayerSecondPos, MultiMillionareInvestment, ChooseAnyClubMode,
        EmergingMarketsCampaign, PlayerSharpnessProgram, PlayerMoraleBoost, PlayerPsycologyBoost, ClubRepBoost,
        TicketSalesBoost, PlayerGrowthBoost, RetrainPlayerThirdPos, RetrainPlayerFourthPos,
    }
}
