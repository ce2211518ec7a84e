namespace Pitchvane.Game;

/// <summary>How somebody stands with his club, on a plate in the colour of that status.</summary>
public class ContractStatusColour() : RulePlate("", Color.White, Font.Bold12, height: 20)
{
    public void SetContractStatus(Player? player)
    {
        if (player is not null) SetContractStatus(Of(player));
    }

    /// <summary>That a contract ends is for scouts to find out.</summary>
    public static Utils.ContractStatus Of(Player player) => player.GetContractStatus() switch
    {
        Utils.ContractStatus.Expiring or Utils.ContractStatus.WontRenew when !player.PlayerScouted() => Utils.ContractStatus.UnderContract,
        var status => status,
    };

    public void SetContractStatus(Staff? staff)
    {
        if (staff is not null) SetContractStatus(staff.GetContractStatus());
    }

    /// <summary>Any words, on white.</summary>
    public void SetContractStatus(string statusStr)
    {
        Words.Value = statusStr;
        Background = Color.White;
    }

    private void SetContractStatus(Utils.ContractStatus status)
    {
        Words.Value = Utils.GetContractStatusString(status);
        Background = Utils.GetContractStatusColour(status);
    }
}
