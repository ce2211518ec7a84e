using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>With the user in the boardroom, his manager decides what is worked on before the next match.</summary>
public sealed partial class Club
{
    private const int gamesForGoals = 4, daysToPrepare = 7;

    private static readonly TickerTapeEntry.TickerTapePanelType[] focusNews =
        [ManagerWantsFocusDefending, ManagerWantsFocusPossession, ManagerWantsFocusAttacking, ManagerWantsFocusFinishing];

    /// <summary>He says so only when it changes. Until the side knows its tactics there is nothing to choose.</summary>
    public void CheckTrainingFocus(Fixture? nextFixture)
    {
        if (nextFixture is null || (nextFixture._matchDate - DateManager.gameDate).Days > daysToPrepare
            || DataManager.CurrentUser is not { InBoardroom: true, diary.LacksTactics: false } user) return;
        var isAtHome = nextFixture._homeTeam == this;
        if ((isAtHome ? nextFixture._awayTeam : nextFixture._homeTeam) is not { } opponent) return;
        var focus = ChooseFocus(opponent, isAtHome);
        if (user.TrainingFocus == (int)focus) return;
        user.TrainingFocus = (int)focus;
        user.diary.PlanThisWeek();
        Tell(focusNews[(int)focus - 1], default);
    }

    private TrainingFocus ChooseFocus(Club opponent, bool isAtHome)
    {
        var lead = opponent.GetClubRating() - GetClubRating();
        return lead > (isAtHome ? 3 : 2) ? TrainingFocus.Defending
            : opponent._playingStyle == (int)PlayStyle.Possession ? TrainingFocus.Possession
            : lead < -2 || LacksGoals() ? TrainingFocus.Finishing
            : isAtHome ? TrainingFocus.Attacking : TrainingFocus.Possession;
    }

    private bool LacksGoals()
    {
        if (_seasonStats.played < gamesForGoals) return false;
        GetMatchHistory(gamesForGoals, out var scored, out _);
        return scored < gamesForGoals;
    }

    /// <summary>The manager has something to say.</summary>
    private void Tell(TickerTapeEntry.TickerTapePanelType news, Phrase back, Phrase? advance = null, ITalkContent? about = null)
    {
        if (GetStaffMember(StaffType.Manager) is { } manager)
            PanelManager.ShowTickerTapeMessage(manager, news, back, advance ?? "ButtonOkay", 0, about);
    }
}
