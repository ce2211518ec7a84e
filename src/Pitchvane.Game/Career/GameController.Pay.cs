namespace Pitchvane.Game;

/// <summary>What a new job pays, and what it does for the user's name.</summary>
public sealed partial class GameController
{
    /// <summary>The part of the reputation gained in a job that goes with it; the longer it lasted, the less.</summary>
    private static readonly (int DaysInJob, float Share)[] lostReputation =
        [(100, 1.15f), (300, 0.9f), (500, 0.75f), (700, 0.6f), (900, 0.4f), (int.MaxValue, 0.25f)];

    /// <summary>Leaving another club may change his reputation, but nothing of what he has read in the offer.</summary>
    private static (int Wage, int SigningOnBonus) GetPromisedPay(PVXUser user, JobChange change)
    {
        if (change.NewClub is not { } club) return default;
        var role = user.userRole;
        user.userRole = change.Role; // in the dugout he has another reputation than in a boardroom
        var pay = (club.GetMonthlyWageCalc(), club.GetSigningOnBonusCalc(change.OldClub, club, change.DaysInLastJob));
        user.userRole = role;
        return pay;
    }

    private static void AgreePay(PVXUser user, Club club, JobChange change, int wage, int signingOnBonus)
    {
        var isChairman = change.Role == PVXUser.UserRole.Chairman;
        (user.monthlyWage, user.winBonus, user.hitTargetBonus, user.signingOnBonus) =
            change.PaysNoWage ? (0, 0, change.TargetBonus, 0)
            : isChairman ? (user.GetMonthlyWage(), 0, 0, 0)
            : (wage, club.GetWinBonusCalc(), change.TargetBonus, signingOnBonus);
        if (user.signingOnBonus > 0) RewardsList.NewReward(Reward.RewardType.SigningOnFee, 0);
    }

    /// <summary>Only those on the touchline are known by their clubs; a first and a last day have all of them.</summary>
    private static void MoveReputation(PVXUser user, JobChange change)
    {
        if (change.InDugout && change.NewClub != null) user.jobStartReputation = user.GetReputation(false);
        var amount = !change.InDugout ? 0 : change.NewClub == null ? LoseReputation(user, change) : GainReputation(change.NewClub, change);
        user.AdjustReputation(amount, useModifiers: false);
        RewardsList.NewReward(Reward.RewardType.JobChange, (int)amount, change.NewClub?._clubName ?? "", 0);
    }

    private static float GainReputation(Club club, JobChange change)
    {
        var gap = club.GetClubRating() - change.Reputation;
        return gap * (gap > 0 && change.PaysNoWage ? 0.25f : 0.3f);
    }

    private static float LoseReputation(PVXUser user, JobChange change) => Math.Min(-2,
        Array.Find(lostReputation, x => change.DaysInLastJob < x.DaysInJob).Share * (user.jobStartReputation - change.Reputation));
}
