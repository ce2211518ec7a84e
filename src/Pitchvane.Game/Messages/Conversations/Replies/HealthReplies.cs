using static Pitchvane.Game.Replies;
using static Pitchvane.Game.StoreManager;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>The injured and the tired, and what is paid to have them back sooner.</summary>
internal static class HealthReplies
{
    public static readonly Reply[] Rows =
    [
        new(ManagerRequestPlayerRehab)
        {
            Accept = talk => SendToClinic(talk.AboutPlayer, ThankForPlayer),
            Costs = talk => talk.AboutPlayer is { } player ? GetPlayerRehabPrice(player) : 0,
        },
        new(SpecialistRehab) { Answers = talk => [talk.AboutPlayer is { } player ? Treats(player) : Ends("PROCEED")] },
        new(SportsScientistPlayerFitnessLow) { Does = GiveDayOff, IsNews = true },
        new(SportsScientistPlayerFitnessboostrequest)
        {
            Accept = talk => BuyProgramme(talk.AboutPlayer),
            Costs = _ => GetBasePrice(PurchaseID.PlayerFitnessProgram),
            Decline = GiveDayOff,
        },
    ];

    private static Staff? Physio => StaffAt(StaffType.Physiotherapist);

    /// <summary>Who is nearly fit can be talked into playing; a clinic costs coins.</summary>
    private static Answer Treats(Player player)
    {
        return player.IsNearlyFit
            ? new("PROCEED", () => TalkIntoPlaying(player)) { Points = GetPersuadePlayerToBeFitCost() }
            : new("PROCEED", () => SendToClinic(player)) { Coins = GetPlayerRehabPrice(player) };
    }

    private static Outcome TalkIntoPlaying(Player player)
    {
        if (!PurchasePersuadePlayerToBeFit(player)) return Refuse(player, NotEnoughPoints);
        Say(Physio, PhysioPlayerReturn, delay: 0, carries: player);
        TickerTapePopUp.PlayerChanged();
        return Outcome.Settled;
    }

    private static Outcome SendToClinic(Player? player, Action? thanks = null)
    {
        if (player is null) return Outcome.Settled;
        if (!PurchasePlayerRehab(player)) return Refuse(player, NotEnoughCoins);
        thanks?.Invoke();
        if (!player.IsNearlyFit) Say(Physio, PlayerReturnsRehab, delay: 2, carries: player);
        TickerTapePopUp.PlayerChanged();
        return Outcome.Settled;
    }

    private static Outcome Refuse(Player player, Outcome tooDear) =>
        NeedsHealing(player) ? tooDear : Outcome.Refused(Texts.Get("UI_NeedsNoClinic"));

    private static void ThankForPlayer() => Say(Talk.InDugout ? Physio : StaffAt(StaffType.Manager), ManagerThanksSupport);

    private static void GiveDayOff(TickerTapeEntry talk)
    {
        if (talk.AboutPlayer is { } player) DiaryManager.ApplyRecoveryDay(player, null);
    }

    private static Outcome BuyProgramme(Player? player) =>
        player is null || PurchasePlayerFitnessProgram(player) ? Outcome.Settled : NotEnoughCoins;
}
