using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Who limped off, for how long, and what can be done about it.</summary>
internal sealed partial class AfterMatch
{
    /// <summary>A regular who is out for longer may be sent to a clinic.</summary>
    private const int longestWithoutClinic = 30;

    private void LookAfterInjured()
    {
        foreach (var player in Starters.ToList()) LookAfter(player, isStarter: true);
        if (InBoardroom && Squad.GetNumInjuredPlayers() >= 5 && IsTimeFor(ref Story.ManagerBemoansInjuriesHeadline, 4))
            Print(ManagerBemonasInjuries);
        foreach (var player in Substitutes.ToList()) LookAfter(player, isStarter: false);
    }

    private void LookAfter(Player player, bool isStarter)
    {
        var days = player.GetEstimatedDaysLeftUntilRecovery();
        if (days < 2) return;
        var goesHome = player.IsOnLoan() && player.IsTooHurtForLoan;
        if (isStarter || !goesHome) Tell(Physio, PlayerInjured1, player, delay: 1);
        if (goesHome)
        {
            if (player.Owner is { _squadController: var owner } && owner.IsLoanedOutFromThisClub(player))
                owner.RetrieveLoan(player, earlyRecall: true);
        }
        else if (player._squadStatus == SquadStatus.FirstString && days > longestWithoutClinic
            && Club._medicalLevel < Club.medicalLevelForFreeSpecialistRehab)
        {
            Ask(InBoardroom ? Manager : Physio, ManagerRequestPlayerRehab, "BtnNo", "BtnYes",
                new PlayerPrice(player, StoreManager.GetPlayerRehabPrice(player)), delay: 3);
        }
    }
}
