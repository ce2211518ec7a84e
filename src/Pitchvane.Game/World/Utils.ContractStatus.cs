namespace Pitchvane.Game;

public static partial class Utils
{
    public enum ContractStatus
    {
        FreeAgent, UnderContract, Retiring, Expiring, OnLoan, WontRenew, TransferListed, YouthPlayer,
    }

    public static Color GetContractStatusColour(ContractStatus contractStatus) => contractStatus switch
    {
        ContractStatus.FreeAgent => Color.Hex(0x7E7E7E),
        ContractStatus.UnderContract or ContractStatus.YouthPlayer => Color.Hex(0x00AB09),
        ContractStatus.Retiring => Color.Hex(0x525252),
        ContractStatus.Expiring => Color.Hex(0xDB0000),
        ContractStatus.OnLoan => Color.Hex(0xD39A00),
        ContractStatus.WontRenew => Color.Hex(0xAE0095),
        ContractStatus.TransferListed => Color.Hex(0xFF3500),
        _ => Color.White,
    };
}
