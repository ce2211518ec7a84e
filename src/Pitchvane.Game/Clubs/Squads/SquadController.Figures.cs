namespace Pitchvane.Game;

/// <summary>The squad in figures. Nobody to count gives 0.</summary>
public partial class SquadController
{
    private const int playersThatCount = 15;

    /// <summary>The mean of the best fifteen as they are now; the club keeps the last one asked for.</summary>
    public int GetClubRating()
    {
        Span<float> best = stackalloc float[playersThatCount];
        var count = 0;
        foreach (var player in _allPlayers)
        {
            var rating = player._overall;
            if (count == best.Length && rating <= best[^1]) continue;
            var place = count < best.Length ? count++ : best.Length - 1;
            for (; place > 0 && best[place - 1] < rating; place--) best[place] = best[place - 1];
            best[place] = rating;
        }
        if (count == 0) return 0;
        var sum = 0f;
        foreach (var rating in best[..count]) sum += rating;
        var clubRating = (int)(sum / count);
        if (clubRating >= 90 && IsOurs) AchievementManager.UnlockAchievement(AchievementManager.Achievement.Have90PlusRatedSquad);
        return clubRating;
    }

    public float GetSquadMorale() => Mean(x => x._morale);

    public float GetSquadFitness() => Mean(x => x._fitness);

    public float GetAverageSquadMorale() => Mean(x => x._morale);

    public float GetAverageSquadMoraleChange() => Mean(x => x._moraleChange);

    public int GetAverageSquadSharpness() => (int)MathF.Ceiling(Mean(x => x._matchSharpness));

    public int GetSquadAverageAge() => (int)Mean(x => x.GetAge());

    public int GetAverageWage() => _allPlayers.Count == 0 ? 0 : (int)(_allPlayers.Sum(x => (long)x._wage) / _allPlayers.Count);

    public int GetHighestWage()
    {
        var highest = -1;
        foreach (var player in _allPlayers) highest = Math.Max(highest, player._wage);
        return highest;
    }

    public int GetNumU21Players() => Count(x => x.GetAge() < 21);

    public float GetAverageDaysUntilInjuriesRecovered()
    {
        var injured = GetInjuredPlayers();
        return injured.Count == 0 ? 0 : (float)injured.Average(x => x.GetEstimatedDaysLeftUntilRecovery());
    }

    private float Mean(Func<Player, float> of)
    {
        var sum = 0f;
        foreach (var player in _allPlayers) sum += of(player);
        return _allPlayers.Count == 0 ? 0 : sum / _allPlayers.Count;
    }
}
