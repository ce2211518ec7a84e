namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    public event Action? BalanceChanged;

    public event Action? DPBalanceChanged;

    public event Action? BadgeChanged;

    public event Action? ReputationChanged;

    public event Action? retrainCompleted;

    [NotYet("the user's overall rating")]
    public int GetRating() => managerialRating;

    [NotYet("the reputation in the present kind of job")]
    public float GetReputation(bool other) => userRole <= UserRole.Chairman ? dirChairReputation : managerReputation;

    [NotYet("the salary in coins")]
    public int GetMonthlyWage() => monthlyWage;

    [NotYet("coins for a win")]
    public int GetWinBonus() => winBonus;

    public int GetWinBonusXP() => 100;

    [NotYet("coins for hitting the season's targets")]
    public int GetHitTargetBonus() => hitTargetBonus;

    [NotYet("coins on signing a contract")]
    public int GetSigningOnBonus() => signingOnBonus;

    [NotYet("gains experience")]
    public void AddXP(int amount)
    {
        userXP += amount;
        BadgeChanged?.Invoke();
    }

    [NotYet("changes the reputation")]
    public void AdjustReputation(float amount, bool useModifiers) => ReputationChanged?.Invoke();

    [NotYet("counts the trainings down")]
    public void UpdateRetraining() => retrainCompleted?.Invoke();

    [NotYet("ends an overdraft that has run out")]
    public void CheckForAndHandleOverdraftExpiry() { }
}
