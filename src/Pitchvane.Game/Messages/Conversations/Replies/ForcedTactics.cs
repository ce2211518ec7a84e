using static Pitchvane.Game.Replies;

namespace Pitchvane.Game;

/// <summary>For six matches the manager plays as the user wants. What he believes in himself is remembered.</summary>
internal static class ForcedTactics
{
    private const sbyte matches = 6;

    /// <summary>The wishes lie in one number, a bit for each choice.</summary>
    public static void Force(Staff manager, int wishes)
    {
        Remember(manager, Talk.User.userMessageData);
        manager._mentality = (Mentality)(Read(wishes, 0, 3) ?? (int)manager._mentality);
        manager._tactic = (DefensiveTactic)(Read(wishes, 3, 3) ?? (int)manager._tactic);
        manager._shootingTactic = (ShootingTactic)(Read(wishes, 6, 3) ?? (int)manager._shootingTactic);
        manager._final3rdTactic = (Final3rdTactic)(Read(wishes, 9, 3) ?? (int)manager._final3rdTactic);
        manager._exploitTactic = (ExploitTactic)(Read(wishes, 12, 5) ?? (int)manager._exploitTactic);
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
        story.MatchesRemainingForManagersForcedChange = matches;
    }

    /// <summary>The last of several choices counts; null for none.</summary>
    private static int? Read(int wishes, int first, int count)
    {
        var chosen = wishes >> first & ((1 << count) - 1);
        return chosen == 0 ? null : int.Log2(chosen);
    }
}
