using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>An agent knows what comes next for a director who has lost his club; one who works for nobody offers himself.</summary>
public static class AgentAdvice
{
    private const int tooGood = 15;

    public static void ShowNoClubMessage(bool firedFromJob)
    {
        if (DataManager.CurrentUser is not { userRole: PVXUser.UserRole.Director } user
            || user._playerClubRecords.LastOrDefault() is not { } spell) return;
        var wasTooGood = DataManager.GetClub(spell._clubID) is { } club && club.GetClubRating() > user.GetRating() + tooGood;
        var (known, stranger) = !firedFromJob ? (AgentAdviceResignWithAgent, AgentAdviceResignWithoutAgent)
            : wasTooGood ? (AgentAdviceClubToGoodWithAgent, AgentAdviceClubToGoodNoAgent)
            : (AgentAdviceSackingWithAgent, AgentAdviceSackingWithoutAgent);
        PanelManager.ShowTickerTapeMessage(user.HasAgent ? user.currentAgent : Utils.GetRandomAgent(),
            user.HasAgent ? known : stranger, "BtnNo", "BtnYes", -1);
    }

    /// <summary>Asked for a new club, he wants to know what it should be like.</summary>
    public static void AskForWishes(int agent) => PanelManager.ShowTickerTapeMessage(agent, AgentJobSearchIntro, null, "ButtonOkay", -1);
}
