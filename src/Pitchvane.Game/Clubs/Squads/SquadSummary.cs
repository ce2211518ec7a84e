namespace Pitchvane.Game;

/// <summary>A squad in a few figures: the players of a list, and the club's own who are out on loan.</summary>
public sealed class SquadSummary
{
    private const int eleven = 11, fewestAvailable = 20;
    private const float depthNeeded = 0.92f;

    private readonly int[] roles = new int[(int)PlayerRole.None];
    private readonly int listed;
    private readonly long ages;
    private readonly float morale, fitness, sharpness;

    public SquadSummary(IReadOnlyList<Player> players, IReadOnlyList<Player> loanedOut)
    {
        (listed, LoanedOut) = (players.Count, loanedOut.Count);
        foreach (var player in players.Concat(loanedOut))
        {
            if (player.GetRole() < PlayerRole.None) roles[(int)player.GetRole()]++;
            Value += player.GetGenericPlayerValuation();
            Wages += player._wage;
            ages += player.GetAge();
            morale += player._morale;
            fitness += player._fitness;
            sharpness += player._matchSharpness;
        }
        int best = 0, depth = 0, reserves = 0; // whoever has been valued knows his place in the squad
        for (var i = 0; i < players.Count; i++)
        {
            var player = players[i];
            if (i < eleven) best += player.GetRoundedOverallRating();
            if (player._squadStatus == SquadStatus.Reserves)
            {
                depth += player.GetRoundedOverallRating();
                reserves++;
            }
            if (player.IsInjured()) Injured++;
            if (player.IsSuspended()) Suspended++;
        }
        (BestEleven, Depth) = (best / eleven, reserves == 0 ? 0 : depth / reserves);
    }

    /// <summary>Those lent out count wherever an average is taken.</summary>
    public int Everyone => listed + LoanedOut;

    public long Value { get; }

    /// <summary>A week.</summary>
    public long Wages { get; }

    public long AverageWage => Everyone == 0 ? 0 : Wages / Everyone;

    public long AverageAge => Everyone == 0 ? 0 : ages / Everyone;

    public float Fitness => Mean(fitness);

    public float Sharpness => Mean(sharpness);

    public Utils.MoraleState Mood => Everyone == 0 ? Utils.MoraleState.Okay : Utils.GetMoraleState(Mean(morale));

    public int BestEleven { get; }

    /// <summary>What the reserves are worth.</summary>
    public int Depth { get; }

    public bool LacksDepth => BestEleven * depthNeeded > Depth;

    public int Injured { get; }

    public int Suspended { get; }

    public int LoanedOut { get; }

    /// <summary>Somebody both injured and suspended is missed twice.</summary>
    public int Available => listed - Injured - Suspended;

    public bool LacksPlayers => Available < fewestAvailable;

    public int Count(PlayerRole role) => roles[(int)role];

    private float Mean(float sum) => Everyone == 0 ? 0 : sum / Everyone;
}
