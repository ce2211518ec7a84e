namespace Pitchvane.Game;

/// <summary>For six matches the manager plays as the user wants. What he believes in himself is remembered.</summary>
internal static class ForcedTactics
{
    private const sbyte matches = 6;

    /// <summary>He has given his word, and the matches that it was for are not over.</summary>
    public static bool IsRunning => Talk.User.userMessageData.MatchesRemainingForManagersForcedChange > 0;

    public static void Force(Staff manager, TacticsWish wish)
    {
        if (!IsRunning) Remember(manager, Talk.User.userMessageData);
        Talk.User.userMessageData.MatchesRemainingForManagersForcedChange = matches;
        Change(manager, wish);
    }

    public static void Change(Staff manager, TacticsWish wish)
    {
        manager._preferredFormation = wish.Formation ?? manager._preferredFormation;
        manager._mentality = wish.Mentality ?? manager._mentality;
        manager._tactic = wish.Defending ?? manager._tactic;
        manager._shootingTactic = wish.Shooting ?? manager._shootingTactic;
        manager._final3rdTactic = wish.FinalThird ?? manager._final3rdTactic;
        manager._exploitTactic = wish.Exploit ?? manager._exploitTactic;
        TickerTapePopUp.TacticsChanged();
    }

    /// <summary>The manager is allowed his own football again.</summary>
    public static void TakeBack(Staff manager, UserMessageData story)
    {
        manager._mentality = (Mentality)story.ManagerMentalityBeforeForceChange;
        manager._tactic = (DefensiveTactic)story.ManagerTacticBeforeForceChange;
        manager._shootingTactic = (ShootingTactic)story.ManagerShootingTacticBeforeForceChange;
        manager._final3rdTactic = (Final3rdTactic)story.ManagerFinal3rdTacticBeforeForceChange;
        manager._exploitTactic = (ExploitTactic)story.ManagerExploitTacticBeforeForceChange;
        manager._preferredFormation = story.ManagerPreferredFormationBeforeForceChange;
    }

    private static void Remember(Staff manager, UserMessageData story)
    {
        story.ManagerMentalityBeforeForceChange = (sbyte)manager._mentality;
        story.ManagerTacticBeforeForceChange = (sbyte)manager._tactic;
        story.ManagerShootingTacticBeforeForceChange = (sbyte)manager._shootingTactic;
        story.ManagerFinal3rdTacticBeforeForceChange = (sbyte)manager._final3rdTactic;
        story.ManagerExploitTacticBeforeForceChange = (sbyte)manager._exploitTactic;
        story.ManagerPreferredFormationBeforeForceChange = manager._preferredFormation;
    }
}
