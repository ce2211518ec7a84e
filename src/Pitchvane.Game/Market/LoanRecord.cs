namespace Pitchvane.Game;

/// <summary>What one of the user's players has done at the club that borrowed him.</summary>
public sealed record LoanRecord(Player Player, int Games, int Minutes, int Goals, int Assists, int Stars, float Average)
{
    private const int matchLength = 90;

    public int PossibleMinutes => Games * matchLength;

    /// <summary>Everybody who is out now.</summary>
    public static List<LoanRecord> All
    {
        get
        {
            List<LoanRecord> records = [];
            foreach (var data in DataManager.CurrentUser?.loanedPlayerData ?? [])
            {
                if (DataManager.GetPlayer(data.playerID) is not { } player
                    || MyClub?._squadController.IsLoanedOutFromThisClub(player) != true) continue;
                var games = data.matchStats;
                var played = games.FindAll(x => x.minutesPlayed > 0);
                records.Add(new(player, games.Count, games.Sum(x => Math.Min(x.minutesPlayed, matchLength)),
                    games.Sum(x => x.goals), games.Sum(x => x.assists), games.Count(x => x.startPlayer),
                    played.Count == 0 ? 0 : played.Average(x => x.rating)));
            }
            return records;
        }
    }
}
