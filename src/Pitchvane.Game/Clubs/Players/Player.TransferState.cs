namespace Pitchvane.Game;

public partial class Player
{
    public bool IsTransferListed() => _transferState == 1;

    public bool IsOnLoan() => _transferState is 3 or 4;

    public bool IsTransferLocked() => _transferState is 2 or 4 || _retiring;

    public bool IsPoachable() => _transferState == 0 && !_retiring;

    public void TransferListPlayer(int askingPrice)
    {
        if (_transferState > 0) return;
        AskingPrice = askingPrice;
        _transferState = 1;
        TransferMarket.ListPlayer(this);
    }

    public void Unlist()
    {
        _transferState = 0;
        TransferMarket.UnlistPlayer(this);
    }

    /// <summary>Nobody may buy him before the next window.</summary>
    public void BlockTransfers()
    {
        if (IsTransferListed()) Unlist();
        _transferState = (sbyte)(IsOnLoan() ? 4 : 2);
    }

    /// <summary>The market is not told.</summary>
    public void ClearTransferState() => _transferState = 0;

    public void LoanOut()
    {
        if (IsTransferListed()) Unlist();
        _transferState = (sbyte)(_transferState == 2 ? 4 : 3);
        ContractWage = _wage;
    }

    /// <summary>Now he has a price again.</summary>
    public void RemoveFromLoan()
    {
        _transferState = _transferState switch { 4 => 2, 3 => 0, var state => state };
        UpdateValue();
    }

    /// <summary>When a window opens or closes: loans stay, listings and blocks go.</summary>
    public void ResetPlayerTransferState()
    {
        if (IsTransferListed()) Unlist();
        _transferState = (sbyte)(IsOnLoan() ? 3 : 0);
    }
}
