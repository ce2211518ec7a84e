using static Pitchvane.Game.Utils.ForeignPlayerPolicy;

namespace Pitchvane.Game;

/// <summary>Why the bank, the board or the league lets nobody sign, in words for the user.</summary>
public static class BoardVeto
{
    /// <summary>Also of a renewal. A scholar's first contract, and a post that no club can do without, the board never grudges.</summary>
    public static string? OfSpending(bool isNeeded = false)
    {
        if (DataManager.CurrentUser is not { userMessageData: var story } user) return null;
        if (story.IsSpendingLocked()) return Texts.Get("BankBlockSpend");
        return !isNeeded && user.userRole != PVXUser.UserRole.Chairman && story.DaysOverTransferBudget > 0
            ? Texts.Get("BoardBlocksOffers")
            : null;
    }

    /// <summary>No money is offered twice.</summary>
    public static int GetMeans(Club club) => new Purse(club)[Pocket.Fees] - TransferMarket.GetFeesOffered();

    /// <summary>A fee that the club has not got, or that its bank would not see paid.</summary>
    public static string? OfFee(int fee, Club club)
    {
        if (DataManager.CurrentUser is not { } user) return null;
        var isBeyondMeans = user.userRole != PVXUser.UserRole.Chairman && GetMeans(club) < fee;
        return isBeyondMeans || !UserMessageData.WillBankSanctionSpendingOnPlayers(fee) ? Texts.Get("ClubDoesNotHaveFunds") : null;
    }

    /// <summary>Whoever is out on loan comes back and needs his place; a borrowed player has left by then.</summary>
    public static string? OfSigning(Player player, Club club, bool forLoan = false)
    {
        if (OfSpending() is { } veto) return veto;
        var squad = club._squadController;
        if (squad.GetPlayerCount() + (forLoan ? 0 : squad._loanedOut.Count) >= squad.GetTargetSquadSize())
            return Texts.Get("BoardBlocksApprochSquadTooBig");
        return OfLeague(player, club);
    }

    /// <summary>Where somebody comes from, and how many such players there are already.</summary>
    public static string? OfLeague(Player player, Club club) => club.CanClubSignPlayer(player) switch
    {
        WorkPermit => Texts.Get("LeagueRulesWorkPermit"),
        Min12NationalPlayers => Texts.Get("LocalPlayerRules"),
        Max6NonEU => Texts.Get("LeagueRulesNonEu", club.GetNumNonEUPlayers(), 6),
        Max8NonEU => Texts.Get("LeagueRulesNonEu", club.GetNumNonEUPlayers(), 8),
        Max6Foreign => Texts.Get("LeagueRulesNoForeign", club.GetNumForeignPlayers(), 6),
        Max8Foreign => Texts.Get("LeagueRulesNoForeign", club.GetNumForeignPlayers(), 8),
        Max10Foreign => Texts.Get("LeagueRulesNoForeign", club.GetNumForeignPlayers(), 10),
        Max14Foreign => Texts.Get("LeagueRulesNoForeign", club.GetNumForeignPlayers(), 14),
        _ => null,
    };
}
