namespace Pitchvane.Game;

/// <summary>The words for the game's values.</summary>
public static partial class Utils
{
    public static string GetContractStatusString(ContractStatus contractStatus)
    {
        var key = contractStatus switch
        {
            ContractStatus.FreeAgent => "FreeAgent",
            ContractStatus.UnderContract => "Undercontract",
            ContractStatus.Retiring => "Retiring",
            ContractStatus.Expiring => "ContractExp",
            ContractStatus.OnLoan => "OnLoan",
            ContractStatus.WontRenew => "Won'tRenew",
            ContractStatus.TransferListed => "Transferlisted",
            ContractStatus.YouthPlayer => "Youth Player",
            _ => "",
        };
        return key.Length == 0 ? "" : Texts.Get(key);
    }
}
