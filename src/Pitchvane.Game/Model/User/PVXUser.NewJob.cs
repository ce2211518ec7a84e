namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    [NotYet("the bank lets the chairman owe it money")]
    public void ApplyOverDraft(int amount) => _overdraftLimit = amount;

    [NotYet("files the spell that ends and opens the next")]
    public void ClearCurrentClubRecords() => _currentClubRecords = new ClubRecord { _clubID = _club };

    [NotYet("tells whether he has worked abroad")]
    public bool HasManagedInAnotherCountry(Country country) => false;

    public void SignContract(int numYears) => contractExpiry = DateManager.gameDate.Year + numYears;

    public void RaiseReputationTo(float least)
    {
        ref var mine = ref userRole <= UserRole.Chairman ? ref dirChairReputation : ref managerReputation;
        if (mine >= least) return;
        mine = Math.Clamp(least, 50, 95);
        ReputationChanged?.Invoke();
    }
}
