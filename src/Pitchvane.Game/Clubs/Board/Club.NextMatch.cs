using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>As soon as a match is over, the people at the user's club think of the next one.</summary>
public sealed partial class Club
{
    public void CheckForNextFixtureMessages()
    {
        if (DataManager.CurrentUser is not { } user) return;
        user.userMessageData.fullScoutReportPurchased = false;
        MailManager.ClearMailOfType(Mail.MailType.ScoutReport); // its match is over
        var inBoardroom = user.InBoardroom;
        var manager = GetStaffMember(StaffType.Manager);
        if (inBoardroom && manager is null) return;
        if (FixtureManager.GetNextFixtureForClub(this) is not { _fixtureType: not FixtureType.Friendly } next) return;
        if (next.GetOpponentOf(this) is not { } opponent) return;

        CalculateAITacticsAndTacticalEffectivenessForOurNextMatch(next, opponent);
        var days = (next._matchDate.Date - DateManager.gameDate.Date).Days;
        if (!inBoardroom && GetStaffMember(StaffType.HeadScout) is { } scout)
            MailManager.AddMail(Mail.MailType.ScoutReport, scout._name, days - 1, 1, Mail.WantsAttention, club: opponent);
        if (IsWorthLuxury(next)) AskForLuxury(inBoardroom ? manager : null);
        else if (inBoardroom && IsMuchWeaker(opponent) && !HasOrders(user)) DiscussSelection(manager!, days - 1);
    }

    /// <summary>A big match, or a long way to one.</summary>
    private bool IsWorthLuxury(Fixture next)
    {
        var isAway = next._homeTeam != this;
        if (next._fixtureType == FixtureType.League) return false;
        if (next._fixtureType == FixtureType.Playoffs) return isAway || next.PlayoffStage == PlayoffStage.Final;
        var roundsLeft = CompetitionManager.GetRoundCount(next._compID) - next._round;
        return next._fixtureType switch
        {
            FixtureType.Euro or FixtureType.Champs or FixtureType.Copa => isAway || roundsLeft == 0,
            FixtureType.DomCup => roundsLeft == 0 || (isAway && roundsLeft <= 2),
            _ => false,
        };
    }

    private void AskForLuxury(Staff? manager)
    {
        Phrase no = "BtnNo", yes = "ButtonOkay";
        if (manager is null) PanelManager.ShowTickerTapeMessage(this, TickerTapePanelType.ManagerRequestsLuxuryStay, no, yes, 1);
        else PanelManager.ShowTickerTapeMessage(manager, TickerTapePanelType.ManagerRequestsLuxuryStay, no, yes, 1);
    }

    private bool IsMuchWeaker(Club opponent) => _tier + 1 < opponent._tier || opponent.GetClubRating() < GetClubRating() - 20;

    /// <summary>The manager has been told how to pick the side, and not for the last match alone.</summary>
    private static bool HasOrders(PVXUser user) => user.userMessageData.OverrideSelectionPref != SquadController.SelectionPreference.None
        && !user.isRestForOneMatch;

    /// <summary>A strong character has made up his mind; others ask whom they may rest.</summary>
    private static void DiscussSelection(Staff manager, int delay)
    {
        if (manager._personality >= Staff.Assertive)
            PanelManager.ShowTickerTapeMessage(manager, TickerTapePanelType.ManagerSelectionChoice, null, "ButtonOkay", delay);
        else
            PanelManager.ShowTickerTapeMessage(manager, TickerTapePanelType.ManagerSelectionQ, "ManagerSelectionStrongestTeam",
                "ManagerSelectionRestPlayers", delay);
    }
}
