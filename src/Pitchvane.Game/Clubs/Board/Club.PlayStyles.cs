using static Pitchvane.Game.PlayStyle;

namespace Pitchvane.Game;

/// <summary>Whoever works long enough under a head coach comes to like his football, the young sooner, and nobody hurt or away.</summary>
public sealed partial class Club
{
    private const int leastAge = 14;

    /// <summary>Every Monday, so a club where everybody agrees is done at once. On holiday nobody comes to like anything.</summary>
    public void CheckPlayerPlayStylesAgainstCoach()
    {
        if (DateManager.gameDate.Month == 6) return;
        if (GetStaffMember(StaffType.HeadCoach) is not { } coach) return;
        var coached = DaysSince(coach._contractStartDate, coach.GetTimeInJob());
        if (coached < daysTakenToChangePlayStyleMultiplier / 2 || !_squadController._allPlayers.Exists(IsWonOver)) return;
        foreach (var player in _squadController.GetFirstTeamSquad())
        {
            if (!IsWonOver(player)) continue;
            player._preferredPlaystyle = coach._preferredPlaystyle;
            if (!IsMyClub) continue;
            TickerTapeList.RemoveEntriesAbout(player, TickerTapeEntry.TickerTapePanelType.PlayerDislikesCoach);
            if (Staff.IsReal(coach) && !player.IsOnLoan()) // he would thank a coach whom he may have known for a week
                PanelManager.ShowTickerTapeMessage(player, TickerTapeEntry.TickerTapePanelType.PlayerChangePlaystyle, null, "ButtonOkay",
                    carries: new PlayingStyle(coach._preferredPlaystyle));
        }

        bool IsWonOver(Player player) => !player.IsInjured() && !player._onInternationalDuty
            && Adopts((PlayStyle)player._preferredPlaystyle, (PlayStyle)coach._preferredPlaystyle)
            && (int)((player.GetAge() - leastAge) * 0.25f * daysTakenToChangePlayStyleMultiplier) is var needed
            && coached >= needed && DaysSince(player._contractStartDate, player.GetTimeInJob()) >= needed;
    }

    /// <summary>What lies before the first day of the game is not known and does not count.</summary>
    private static int DaysSince(DateTime start, int timeInJob) =>
        start < DateManager.GetGameStartDate() ? (DateManager.gameDate - DateManager.GetGameStartDate()).Days : timeInJob;

    private static bool Adopts(PlayStyle own, PlayStyle taught) => own != taught && own switch
    {
        Direct or Counter => true,
        Possession => taught == Counter,
        LongBall => taught is Direct or Counter,
        _ => false,
    };
}
