namespace Pitchvane.Game;

/// <summary>What the manager has to say over the team sheet.</summary>
public static class TeamNews
{
    /// <summary>Who is missing, and how the side lines up. Nobody misses a man of the first team among the youngsters.</summary>
    public static string FromManager(Club club, MatchSquad squad, bool isU23 = false)
    {
        var players = club._squadController._allPlayers;
        var lineUp = Texts.Get("ManagersThoughtsStartingFormation", Utils.GetFormationString(squad.GetFormation(true)));
        var lost = FormationFit.FindOutOfPlace(squad);
        string?[] sentences = isU23 ? [lineUp] :
        [
            Missing(players.FindAll(x => x.IsInjured()), "ManagersThoughtsOnePlayerOut", "ManagersThoughtsManyPlayersOut"),
            Missing(players.FindAll(x => x.IsSuspended() && !x.IsInjured()),
                "ManagersThoughtsOnePlayerSuspended", "ManagersThoughtsManyPlayersSuspended"),
            lineUp,
            lost.Count < FormationFit.TooMany ? null
                : Texts.Get("ManagersThoughtsOutOfPlace", Locale.ListWithinSentence(lost.Select(x => x._playerName))),
        ];
        return Locale.Sentences(sentences.OfType<string>());
    }

    private static string? Missing(List<Player> players, Phrase one, Phrase many) => players.Count switch
    {
        0 => null,
        1 => Texts.Get(one, players[0]._playerName),
        _ => Texts.Get(many, Locale.List(players.SkipLast(1).Select(x => x._playerName)), players[^1]._playerName),
    };
}
