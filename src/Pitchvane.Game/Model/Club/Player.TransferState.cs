/*
 * Answers whether a player is listed, on loan, locked or poachable with a constant false. The
 * methods that list, block, lend or clear have empty bodies, so calling them in any order leaves
 * these answers the same. For example, IsTransferListed is false after TransferListPlayer(500000).
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    [NotYet("list, block and lend players")]
    public bool IsTransferListed() => false;

    [NotYet("list, block and lend players")]
    public bool IsOnLoan() => false;

    [NotYet("list, block and lend players")]
    public bool IsTransferLocked() => false;

    [NotYet("list, block and lend players")]
    public bool IsPoachable() => false;

    [NotYet("list, block and lend players")]
    public void TransferListPlayer(int askingPrice)
    {
    }

    [NotYet("list, block and lend players")]
    public void Unlist()
    {
    }

    [NotYet("list, block and lend players")]
    public void BlockTransfers()
    {
    }

    [NotYet("list, block and lend players")]
    public void ClearTransferState()
    {
    }

    [NotYet("list, block and lend players")]
    public void LoanOut()
    {
    }

    [NotYet("list, block and lend players")]
    public void RemoveFromLoan()
    {
    }

    [NotYet("list, block and lend players")]
    public void ResetPlayerTransferState()
    {
    }
}
