using System.Globalization;

namespace Pitchvane.Game;

/// <summary>The user's manager asks for a player, one at a time.</summary>
public static partial class TransferMarket
{
    private const int CyclesToSign = 5;

    private const float MoraleForSigning = 0.25f;

    public static bool SetManagerRequest(Player target, TransferPrio status)
    {
        _currentManagerRequest = new SearchRequest { playerID = target._pID, priority = status };
        _prevManagerRequests.Add(new SearchRequest { playerID = target._pID, priority = status });
        _manReqDeadline = CyclesToSign;
        if (DataManager.CurrentUser is not
            { recievePlayerRecommendations: true, InBoardroom: true }) return true;
        if (MyClub?.GetStaffMember(StaffType.Manager) is not { } manager) return true;

        Mail.MailType? wish = status switch
        {
            TransferPrio.FirstString => Mail.MailType.ManagerSigningReq1stString,
            TransferPrio.Reserve => Mail.MailType.ManagerSigningReqReserve,
            TransferPrio.FirstStringUpgrade => Mail.MailType.ManagerSigningReq1stStringUpgrade,
            TransferPrio.ReserveUpgrade => Mail.MailType.ManagerSigningReqReserveUpgrade,
            _ => null,
        };
        if (wish != null) MailManager.AddMail(wish.Value, manager._name, 5, 0, Mail.WantsAttention, target);
        AddShortlistedPlayer(target, manager.GetStaffRole(true));
        AddScoutReport(target._pID, PlayerScoutReport.PlayerScoutReportType.ScoutReport, StaffType.HeadScout, 0);
        return true;
    }

    public static bool IsManagerReqActive() => (_currentManagerRequest ??= new SearchRequest()).playerID >= 0;

    public static void ClearManagerRequest(bool adjustMorale)
    {
        if (MyClub is not { } club || _currentManagerRequest is not { } request) return;
        if (adjustMorale && club.GetStaffMember(StaffType.Manager) is { } manager)
        {
            var signed = club._squadController._allPlayers.Exists(x => x._pID == request.playerID);
            manager.AdjustMorale(signed ? MoraleForSigning : -MoraleForSigning);
        }
        request.playerID = -1;
        _manReqDeadline = 0;
    }

    /// <summary>Whether the player is the manager's wish, or was the one before.</summary>
    public static bool WasPlayerRecentManagerRequest(int playerID, out TransferPrio priority)
    {
        priority = default;
        if (_currentManagerRequest is { } current && current.playerID == playerID)
        {
            priority = current.priority;
            return true;
        }
        var looked = 0;
        for (var i = _prevManagerRequests.Count - 1; i >= 0 && looked < 2; i--)
        {
            var request = _prevManagerRequests[i];
            if (request.priority == TransferPrio.U23Squad) continue;
            looked++;
            if (request.playerID != playerID) continue;
            priority = request.priority;
            return true;
        }
        return false;
    }

    public static bool WasU23ManagerRequest(int playerID) =>
        _prevManagerRequests.Exists(x => x.priority == TransferPrio.U23Squad && x.playerID == playerID);

    /// <summary>Whether the manager named the player when the window opened.</summary>
    public static bool WasTransferTarget(int transferredPlayerID)
    {
        foreach (var id in (MailManager.GetMail(Mail.MailType.TransferTargets)?._fixedString1 ?? "").Split(','))
            if (int.TryParse(id, CultureInfo.InvariantCulture, out var target) && target == transferredPlayerID) return true;
        return false;
    }

    private static void CountDownManagerRequest()
    {
        if (IsManagerReqActive() && _manReqDeadline > 0 && --_manReqDeadline == 0) ClearManagerRequest(true);
    }
}
