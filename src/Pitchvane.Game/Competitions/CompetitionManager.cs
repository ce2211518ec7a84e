namespace Pitchvane.Game;

/// <summary>The registry of every competition in the world.</summary>
public static partial class CompetitionManager
{
    public static readonly List<League> Leagues = [];
    public static readonly List<CupData> Cups = [];
    public static readonly CopaLibertadores Copa = new();
    public static readonly ChampionsLeague ChampsLeague = new();
    public static readonly EuropaLeague EuroLeague = new();

    [NotYet("empties the registry")]
    public static void HardReset() { }

    [NotYet("builds leagues and cups, and their tables for a saved game")]
    public static void InitialiseLoadedGame(bool newGame) { }

    [NotYet("ranks every league")]
    public static void UpdateClubRanks() { }

    [NotYet("recounts the cups' ties")]
    public static void ResetCups() { }

    [NotYet("the turn of the season")]
    public static void HandlePromotionRelegation() { }

    [NotYet("keeps the cups' holders")]
    public static void StoreCupWinners() { }
}
