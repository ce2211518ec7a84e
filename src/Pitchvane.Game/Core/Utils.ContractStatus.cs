namespace Pitchvane.Game;

public static partial class Utils
{
    public enum ContractStatus
    {
        FreeAgent, UnderContract, Retiring, Expiring, OnLoan, WontRenew, TransferListed, YouthPlayer,
    }
}
