using static Pitchvane.Game.Mail;
using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Players whose contract is to be ended early, or extended for a coach who cannot sign anybody himself.</summary>
internal static class PlayerContractReplies
{
    /// <summary>A year more is not worth talking about while so many months of the contract are left.</summary>
    private const int monthsForAYear = 18;

    public static readonly Reply[] Rows =
    [
        new(ManagerPlayerTerminateRequest) { Does = talk => Release(talk.AboutPlayer) },
        new(ExtendPlayerDealAsCoach)
        {
            Answers = talk =>
            [
                Ends("KeyPlayer", () => AskBoardToKeep(talk.AboutPlayer, years: 3, isKeyPlayer: true)),
                Ends("GoodSquadPlayer", () => AskBoardToKeep(talk.AboutPlayer, years: 1)),
                talk.AboutPlayer?.GetAge() switch
                {
                    < 23 => Ends("GoodYoungPlayer", () => AskBoardToKeep(talk.AboutPlayer, years: 2)),
                    >= 31 => Ends("ExperiencedPlayer", () => AskBoardToKeep(talk.AboutPlayer, years: 2)),
                    _ => null,
                },
            ],
        },
    ];

    /// <summary>The board says no where he is needed.</summary>
    internal static void ReleaseOnRequest(Player player)
    {
        if (MyClub is not { } club || player._currentClub is null) return;
        if (!club._squadController.CanSpareSomebody || player.IsOnLoan()
            || (player._squadStatus == SquadStatus.FirstString && Talk.User.userRole != PVXUser.UserRole.Chairman))
            Write(player, MailType.TerminateContractBoardRefusal1, 3, WantsAttention);
        else Release(player);
    }

    /// <summary>Only a chairman may spend what the club has not got.</summary>
    private static void Release(Player? player)
    {
        if (MyClub is not { } club || player is null || player._currentClub != club) return;
        var price = club._squadController.GetDefaultSeverence(player);
        if (Talk.User.userRole != PVXUser.UserRole.Chairman && price >= 1
            && club._financeController.GetRemainingTransferBudget(true) < price)
        {
            Write(player, MailType.TerminateContractBoardRefusal3, 3, WantsAttention);
            return;
        }
        club._squadController.ReleasePlayer(player, true, null, 0);
        Write(player, MailType.TerminateContractAgreed, 2, Done);
    }

    private static void Write(Player player, MailType kind, int expiry, int requiresAction) =>
        MailManager.AddMail(kind, MailManager.GetFromMyClubAddress(), expiry, 0, requiresAction, player);

    /// <summary>Veterans get less than they ask for.</summary>
    private static void AskBoardToKeep(Player? player, int years, bool isKeyPlayer = false)
    {
        if (MyClub is not { } club || player is null) return;
        years = Math.Min(years, player.GetAge() switch { > 34 => 1, > 32 => 2, _ => 3 });
        if (player.GetRemainingContractMonths() >= monthsForAYear * years
            || (player._squadStatus == SquadStatus.Surplus && player.GetPotential() < club.GetClubRating() - 5))
        {
            Say(club, ExtendPlayerDealAsCoachDisagree);
            return;
        }
        Say(club, ExtendPlayerDealAsCoachAgree);
        AgentTerms.ExtendPlayerContractAsDirectorForCoach(player, years, isKeyPlayer);
    }
}
