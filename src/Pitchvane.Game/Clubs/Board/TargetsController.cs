namespace Pitchvane.Game;

/// <summary>What the board wants from the user this season: up to five targets, filled from the first slot.</summary>
public sealed partial class TargetsController : IRecord
{
    public enum TargetType
    {
        None = -1,
        FinancialHealth, WageBill, TransferFees, Profit, TransferProfit, AnnualSponsorship, UpgradeYouthFacilities,
        StartU23Team, PromoteYouthPlayers, ImproveAcademyManager, DevelopNewStadium, Upgradeseating,
        ImproveCommercialFacilities, DevelopTrainingGround, DevelopMedicalFacilities, DevelopFitnessFacilities,
        RunEmergingMarketsCampaign, RunCommunityCampaign, RunSocialMediaCampaign, RecordSigning, HireHighProfileManager,
        LeagueTarget, RecruitNewManager, ImproveSquadRating, ImproveStaffRating, CupTarget, ChampsLeagueTarget,
        EuropaLeagueTarget, CopaLibatoresTarget,
        Max,
    }

    public enum CupTarget { Final, SemiFinals, QuarterFinals, Last16, ThirdRound, FirstRound }

    public const int maxSlots = 5;

    public readonly TargetType[] targets = [TargetType.None, TargetType.None, TargetType.None, TargetType.None, TargetType.None];
    public readonly int[] targetValues = new int[maxSlots];

    public void PassFields(RecordPass pass)
    {
        foreach (ref var target in targets.AsSpan()) pass.Code(ref target, sizeof(int));
        pass.Int32s(targetValues);
    }

    public void ClearTargets()
    {
        Array.Fill(targets, TargetType.None);
        Array.Clear(targetValues);
    }

    public void OnLeaveJob() => ClearTargets();

    /// <summary>Into the first empty slot; false when there is none.</summary>
    public bool SetNewTarget(TargetType targetType, int value)
    {
        var slot = Array.IndexOf(targets, TargetType.None);
        if (slot < 0) return false;
        (targets[slot], targetValues[slot]) = (targetType, value);
        return true;
    }

    public TargetType GetTarget(int slot) => slot is >= 0 and < maxSlots ? targets[slot] : TargetType.Max;

    /// <summary>Managers answer for less than directors, head coaches for the pitch alone.</summary>
    public static bool IsTargetAvailableToUserRole(TargetType target) => target switch
    {
        TargetType.FinancialHealth or TargetType.TransferFees or TargetType.Profit or TargetType.AnnualSponsorship
            or TargetType.UpgradeYouthFacilities or (>= TargetType.DevelopNewStadium and <= TargetType.RunSocialMediaCampaign)
            or TargetType.HireHighProfileManager or TargetType.RecruitNewManager
            => DataManager.CurrentUser is { InBoardroom: true },
        TargetType.WageBill or TargetType.TransferProfit or TargetType.ImproveAcademyManager or TargetType.RecordSigning
            => DataManager.CurrentUser is { userRole: not PVXUser.UserRole.Coach },
        _ => true,
    };

    /// <summary>A signing dearer than the record meets the target, and no later one undoes that.</summary>
    public void OnSignPlayer(int transferFee)
    {
        for (var i = 0; i < maxSlots; i++)
            if (targets[i] == TargetType.RecordSigning && targetValues[i] >= 1 && targetValues[i] < transferFee)
                targetValues[i] = -targetValues[i];
    }

    public void OnStartFanbaseCampaign(FanbaseCampaignController.CampaignType campaign)
    {
        if ((int)campaign is < 0 or > 2) return;
        var target = TargetType.RunSocialMediaCampaign - (int)campaign;
        for (var i = 0; i < maxSlots; i++)
            if (targets[i] == target && targetValues[i] > 0) targetValues[i] = 0;
    }
}
