namespace Pitchvane.Game;

/// <summary>The first squad of a new club.</summary>
public partial class SquadController
{
    /// <summary>Lets everybody go and signs free agents rated within the range, four in five from the club's country.</summary>
    public void RandomizeRoster(int min, int max)
    {
        EndAllLoans();
        for (var i = _allPlayers.Count - 1; i >= 0; i--) ReleasePlayer(_allPlayers[i], false, null, 0);
        var pool = DataManager.Players.FindAll(x => x.IsFreeAgent && x._overall >= min && x._overall <= max);
        List<Player> signings = [];
        for (var line = PlayerRole.GoalKeeper; line <= PlayerRole.Forward; line++)
        {
            var wanted = line switch
            {
                PlayerRole.GoalKeeper => 1,
                PlayerRole.Defender => 4,
                PlayerRole.Midfielder => Rng.Next(4, 6),
                _ => Rng.Next(2, 4),
            };
            var domestic = pool.FindAll(x => x.GetRole() == line && x._countryID == _parentClub._countryID);
            var foreign = pool.FindAll(x => x.GetRole() == line && x._countryID != _parentClub._countryID);
            for (; wanted > 0 && domestic.Count + foreign.Count > 0; wanted--)
            {
                var abroad = Rng.Next(0, 1000) >= 800 || domestic.Count == 0;
                var candidates = abroad && foreign.Count > 0 ? foreign : domestic;
                var pick = Rng.Next(0, candidates.Count);
                signings.Add(candidates[pick]);
                candidates.RemoveAt(pick);
            }
        }
        if (signings.Count == 0) return;
        var average = signings.Sum(x => x._overall) / signings.Count + 3;
        foreach (var player in signings) SignFounder(player, average);
    }

    /// <summary>Borrowed players are not this club's to let go; its own who are lent come back and leave with the others.</summary>
    private void EndAllLoans()
    {
        foreach (var player in _loanedOut.ToArray()) RetrieveLoan(player, earlyRecall: false);
        foreach (var player in _allPlayers.FindAll(x => x.IsOnLoan()))
            player.Owner?._squadController.RetrieveLoan(player, earlyRecall: false);
    }

    private void SignFounder(Player player, float average)
    {
        var averageWage = _parentClub._financeController.GetAverageWage();
        var lead = player._overall - average;
        float share, factor;
        if (lead > 0)
        {
            share = Rng.Next(1.24f, 1.28f);
            factor = Math.Clamp(1 + lead * Rng.Next(0.1f, 0.11f), 0.1f, 3);
        }
        else
        {
            share = Rng.Next(0.98f, 1.02f);
            factor = Math.Clamp(1 + lead * Rng.Next(0.045f, 0.05f), 0.1f, 1.9f);
        }
        Hire(player, (int)(share * averageWage * factor), 0, -1, -1);
        var years = player.GetAge() switch { > 32 => 1, <= 21 => Rng.Next(2, 5), _ => Rng.Next(2, 4) };
        var today = DateManager.gameDate;
        player.SetContract(today.AddYears(-1), new DateTime(today.Year + years, 6, 30));
    }
}
