namespace Pitchvane.Game;

/// <summary>What the club does about its squad in a transfer window.</summary>
public partial class SquadController
{
    public void TransferWindowUpdate(WindowState state) => SquadPlan.Run(_parentClub, state);

    /// <summary>What everybody would cost, long before the user's squad is looked at.</summary>
    public void SetPrices()
    {
        if (_allPlayers.Exists(x => x._squadStatus == SquadStatus.None)) UpdateSquadStatuses(false);
        foreach (var player in _allPlayers) player.UpdateValue();
    }

    /// <summary>Whether the club may put a player up for sale without asking the user.</summary>
    public bool CanTransferListPlayer(Player player)
    {
        if (MyClub == null || player._currentClub != MyClub) return true;
        return IsUserInTheBoardroom
            ? Staff.IsReal(MyClub.GetStaffMember(StaffType.Manager))
            : DataManager.UserMsgData()?.WillClubLetPlayerManagerHandleTransaction() == false;
    }

    /// <summary>Nobody this good or better comes. The best clubs of a top league may dream.</summary>
    public int GetTargetTransferRating(bool premBooster)
    {
        var target = Math.Min((int)(_parentClub.GetClubAttractiveness() + 5), _parentClub.GetClubRating() + 5);
        return premBooster && target >= 85 && GetClubRating() >= 84 && _parentClub.GetTier(false) == 1 ? 97 : target;
    }
}
