using static Pitchvane.Game.Utils.ForeignPlayerPolicy;

namespace Pitchvane.Game;

/// <summary>Why the bank, the board or the league lets nobody sign, in words for the user.</summary>
public static class BoardVeto
{
    /// <summary>Also of a contract for somebody who is here already. A scholar's first one, and a post that no club can do without, the board never grudges.</summary>
    public static string? OfSpending(bool isNeeded = false)
    {
        if (DataManager.CurrentUser is not { userMessageData: var story } user) return null;
        if (story.IsSpendingLocked()) return Texts.Get("BankBlockSpend");
        return !isNeeded && user.userRole != PVXUser.UserRole.Chairman && story.DaysOverTransferBudget > 0 ? Texts.Get("BoardBlocksOffers") : null;
    }

    /// <summary>Whoever is out on loan comes back and needs his place.</summary>
    public static string? OfSigning(Player player, Club club)
    {
        if (OfSpending() is { } veto) return veto;
        var squad = club._squadController;
        if (squad.GetPlayerCount() + squad._loanedOut.Count >= squad.GetTargetSquadSize()) return Texts.Get("BoardBlocksApprochSquadTooBig");
        return club.CanClubSignPlayer(player) switch
        {
            WorkPermit => Texts.Get("LeagueRulesWorkPermit"),
            Min12NationalPlayers => Texts.Get("LocalPlayerRules"),
            Max6NonEU => Full("LeagueRulesNonEu", club.GetNumNonEUPlayers(), 6),
            Max8NonEU => Full("LeagueRulesNonEu", club.GetNumNonEUPlayers(), 8),
            Max6Foreign => Full("LeagueRulesNoForeign", club.GetNumForeignPlayers(), 6),
            Max8Foreign => Full("LeagueRulesNoForeign", club.GetNumForeignPlayers(), 8),
            Max10Foreign => Full("LeagueRulesNoForeign", club.GetNumForeignPlayers(), 10),
            Max14Foreign => Full("LeagueRulesNoForeign", club.GetNumForeignPlayers(), 14),
            _ => null,
        };
    }

    private static string Full(Phrase rule, int here, int allowed) => Utils.StringFormat(Texts.Get(rule), here, allowed);
}
