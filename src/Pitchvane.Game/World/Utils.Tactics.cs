using System.Globalization;

namespace Pitchvane.Game;

/// <summary>Words for how a team is picked and plays.</summary>
public static partial class Utils
{
    private static readonly string[] formations =
    [
        "3-5-2", "3-4-3", "3-3-4", "3-4-1-2", "3-4-2-1", "3-4-3D", "4-5-1", "4-4-2", "4-4-2D", "4-2-4", "4-3-3", "4-2-3-1", "4-3-2-1",
        "4-4-1-1", "4-1-4-1", "4-1-3-2", "4-2-2-2", "4-3-3F", "4-2-1-3", "5-3-2", "5-4-1",
    ];

    public static string GetFormationString(FormationID formation) =>
        (uint)formation < (uint)formations.Length ? formations[(int)formation] : "";

    public static string GetSelectionPolicyString(SquadController.SelectionPreference policy) => Texts.Get(policy switch
    {
        SquadController.SelectionPreference.Default => "ManagerSelectionStrongestTeam",
        SquadController.SelectionPreference.RestPlayers => "ManagerSelectionRestPlayers",
        SquadController.SelectionPreference.RaiseSharpness => "PlayYoung",
        SquadController.SelectionPreference.Tinkerer => "Tinkering",
        _ => null,
    });

    public static string GetMentalityString(Mentality mentality) => Texts.Get(mentality switch
    {
        Mentality.Cautious => "Cautious",
        Mentality.Balanced => "Balanced",
        Mentality.Attacking => "Attacking",
        _ => null,
    });

    public static string GetTacticString(DefensiveTactic tactic) => Texts.Get(tactic switch
    {
        DefensiveTactic.DropOff => "Defend Deep",
        DefensiveTactic.Balanced => "Balanced",
        DefensiveTactic.HighPressing => "Press High",
        _ => null,
    });

    public static string GetShootingTacticString(ShootingTactic shootingTactic) => Texts.Get(shootingTactic switch
    {
        ShootingTactic.WhenPossible => "WhenPossible",
        ShootingTactic.Balanced => "Balanced",
        ShootingTactic.Patient => "Patient",
        _ => null,
    });

    public static string GetFinal3rdTacticString(Final3rdTactic final3rdTactic) => Texts.Get(final3rdTactic switch
    {
        Final3rdTactic.CrossEarly => "CrossEarly",
        Final3rdTactic.Balanced => "Balanced",
        Final3rdTactic.Patient => "Patient",
        _ => null,
    });

    public static string GetExploitTacticString(ExploitTactic exploitTactic) => Texts.Get(exploitTactic switch
    {
        ExploitTactic.Balanced => "Balanced",
        ExploitTactic.Centrally => "Centrally",
        ExploitTactic.BothSides => "BothSides",
        ExploitTactic.LeftSide => "LeftSide",
        ExploitTactic.RightSide => "RightSide",
        _ => null,
    });

    public static string GetPlayingStyleString(PlayStyle playStyle) =>
        playStyle is >= PlayStyle.Possession and < PlayStyle.max ? GetPlayingStyleString((int)playStyle) : "";

    public static string GetPlayingStyleString(int _playingStyle) => Texts.Get(_playingStyle switch
    {
        1 => "Passing",
        2 => "Direct",
        3 => "Long Ball",
        _ => "Counter Attack",
    });

    /// <summary>The same as a sentence says it: "passing football".</summary>
    public static string GetFootball(int _playingStyle) => Texts.Get(_playingStyle switch
    {
        1 => "PassingFootball",
        2 => "DirectFootball",
        3 => "LongBallFootball",
        _ => "CounterAttackingFootball",
    });

    public static string GetPlayingStyleString(string _playingStyle) =>
        GetPlayingStyleString(int.Parse(_playingStyle, CultureInfo.InvariantCulture));

    /// <summary>Whether a staff member and his manager see football alike.</summary>
    public static string GetTacticalInfoString(int staffPlayingStyle, int managerplayingStyle)
    {
        var style = GetPlayingStyleString(staffPlayingStyle);
        return staffPlayingStyle == managerplayingStyle
            ? Texts.Get("TacticalString1", style)
            : Texts.Get("TacticalString2", style, GetPlayingStyleString(managerplayingStyle));
    }

    public static string GetTacticalInfoString(string staffPlayingStyle, string managerplayingStyle) => GetTacticalInfoString(
        int.Parse(staffPlayingStyle, CultureInfo.InvariantCulture), int.Parse(managerplayingStyle, CultureInfo.InvariantCulture));
}
