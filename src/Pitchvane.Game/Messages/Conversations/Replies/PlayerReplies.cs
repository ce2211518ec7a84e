using static Pitchvane.Game.MoraleManager;
using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Players who misbehave, want to leave, or want to know why they do not play.</summary>
internal static class PlayerReplies
{
    public static readonly Reply[] Rows =
    [
        new(PlayerBehaviour7) { Does = talk => Settle(talk, OnPlayerManagerBustUp) },
        new(PlayerBehaviour1, PlayerBehaviour5) { Does = talk => Fine(talk, weeks: 1, mayAnswer: true), Decline = LetOff },
        new(PlayerBehaviour2) { Does = talk => Fine(talk, weeks: 1, mayAnswer: false), Decline = LetOff },
        new(PlayerBehaviour3) { Does = talk => Fine(talk, weeks: 2, mayAnswer: true), Decline = LetOff },
        new(PlayerBehaviour4, PlayerBehaviour6) { Does = talk => Fine(talk, weeks: 2, mayAnswer: false), Decline = LetOff },
        new(PlayerTransferRequest) { Does = PutUpForSale },
        new(PlayerUnhappy) { Does = PutUpForSale, Decline = talk => AdjustPlayersMorale(talk.GetMsgPlayer(), -10) },
        new(U23Loanplayers) { Does = FindClubForHim },
        new(PLNotPicked)
        {
            Answers = talk =>
            [
                Ends("PLAForm", () => Explain(talk, x => BlameForm(x, ResultWithoutHim.Of(talk)))),
                Ends("PLATactical", () => Explain(talk, NamePlan)),
                Ends("PLARotation", () => Explain(talk, NamePlan)),
                Ends("PLANoReason", () => Explain(talk, NameNoReason)),
            ],
        },
    ];

    private static void LetOff(TickerTapeEntry talk) => Settle(talk, OnRejectPlayerFine);

    private static void Settle(TickerTapeEntry talk, Action<Player, int> quarrel)
    {
        if (Misconduct.Of(talk) is var (player, moraleChange)) quarrel(player, moraleChange);
    }

    /// <summary>So many weeks' wages. Whoever asked for it is glad; where that was the board, it is his superior.</summary>
    private static void Fine(TickerTapeEntry talk, int weeks, bool mayAnswer)
    {
        if (Misconduct.Of(talk) is not var (player, moraleChange)) return;
        OnAcceptPlayerFine(player, moraleChange);
        MyClub?._financeController.FinePlayer(weeks * player._wage);
        if (mayAnswer && Rng.Next(0, 100) > 50) Say(player, PlayerFineReaction);
        var superior = talk.GetMsgClub()?.GetManagerOrAssistant();
        Say(talk.GetMsgStaff() ?? superior, ManagerThanksSupport);
    }

    private static void PutUpForSale(TickerTapeEntry talk)
    {
        if (talk.GetMsgPlayer() is { } player && !player.IsTransferListed()) player.TransferListPlayer(player.GetGenericPlayerValuation());
    }

    private static void FindClubForHim(TickerTapeEntry talk)
    {
        if (talk.AboutPlayer is { } player && Talk.User.GetNumLoanOffersForPlayer(player) == 0)
            TransferMarket.FindLoanTargetsForPlayer(player, 1);
    }

    private static void Explain(TickerTapeEntry talk, Func<Player, (int Morale, Kind Reply)> reason)
    {
        if (talk.GetMsgPlayer() is not { } player) return;
        var (morale, reply) = reason(player);
        if (morale != 0) AdjustPlayersMorale(player, morale);
        Say(player, reply);
    }

    /// <summary>Whoever has played badly knows it; a win without him is an argument too.</summary>
    private static (int Morale, Kind Reply) BlameForm(Player player, int withoutHim) =>
        (withoutHim, player._matchRating[0]) switch
        {
            (1, > 570) or (0, > 670) => (-4, PLAResponseNeg),
            (not (0 or 1), < 620) => (2, PLAResponsePos),
            _ => (0, PLAResponseBal),
        };

    /// <summary>Tactics or rotation: a professional understands.</summary>
    private static (int Morale, Kind Reply) NamePlan(Player player) => player._personality switch
    {
        >= 71 => (2, PLAResponsePos),
        <= 39 => (-4, PLAResponseNeg),
        _ => (0, PLAResponseBal),
    };

    private static (int Morale, Kind Reply) NameNoReason(Player player) => player._morale switch
    {
        > 80 => (-2, PLAResponsePos),
        < 50 => (-6, PLAResponseNeg),
        _ => (-4, PLAResponseBal),
    };
}
