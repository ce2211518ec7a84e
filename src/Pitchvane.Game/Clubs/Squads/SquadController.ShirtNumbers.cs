namespace Pitchvane.Game;

public partial class SquadController
{
    /// <summary>Numbers are sewn on in summer, until the market shuts.</summary>
    public static bool IsTimeForNumbers => DateManager.gameDate.Month is >= 6 and <= 8;

    /// <summary>The lowest number that nobody wears and that suits him.</summary>
    public int GetNewShirtNumber(Player player)
    {
        Span<bool> worn = stackalloc bool[sbyte.MaxValue + 1];
        foreach (var other in _allPlayers)
            if (other._shirtNumber > 0) worn[other._shirtNumber] = true;
        for (var number = 1; number < worn.Length; number++)
            if (!worn[number] && IsShirtNumberAppropriateForPosition(number, player._position)) return number;
        return 0;
    }

    /// <summary>Who wears the number already gets a free one.</summary>
    public void GiveShirtNumber(Player player, int number)
    {
        var wearer = _allPlayers.FindLast(x => x != player && x._shirtNumber == number);
        player._shirtNumber = (sbyte)number;
        if (wearer is not null) wearer._shirtNumber = (sbyte)GetNewShirtNumber(wearer);
    }

    public List<int> GetUsedShirtNumbers() => _allPlayers.ConvertAll(x => (int)x._shirtNumber);

    public bool IsShirtNumberAppropriateForPosition(int shirtNumber, PlayingPosition position) =>
        position != PlayingPosition.GK || shirtNumber is < 2 or > 11;

    /// <summary>The first eleven wear 1 to 11 by their places, the others what is left, best first.</summary>
    private void NumberSquad(ReadOnlySpan<Player?> eleven, ReadOnlySpan<PlayingPosition> places)
    {
        foreach (var player in _allPlayers) player._shirtNumber = 0;
        NumberEleven(eleven, places);
        NumberByRating(x => x._squadStatus == SquadStatus.Reserves);
        NumberByRating(x => x._squadStatus is not (SquadStatus.FirstString or SquadStatus.Reserves));
        foreach (var player in _allPlayers)
            if (player._shirtNumber == 0) player._shirtNumber = (sbyte)GetNewShirtNumber(player);
    }

    private static void NumberEleven(ReadOnlySpan<Player?> eleven, ReadOnlySpan<PlayingPosition> places)
    {
        List<sbyte> free = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11];
        var (centreBackNumbers, midfieldNumbers) = places.Count(PlayingPosition.CB) switch
        {
            3 => (new sbyte[] { 4, 5, 6 }, new sbyte[] { 8, 10 }),
            2 => ([5, 6], [4, 8, 10]),
            _ => ([], []),
        };
        int centreBacks = 0, midfielders = 0;
        for (var i = 0; i < eleven.Length; i++)
        {
            var place = places[i];
            sbyte wanted = place switch
            {
                PlayingPosition.GK => 1,
                PlayingPosition.RB or PlayingPosition.RWB => 2,
                PlayingPosition.LB or PlayingPosition.LWB => 3,
                PlayingPosition.RM or PlayingPosition.RW => 7,
                PlayingPosition.LM or PlayingPosition.LW => 11,
                PlayingPosition.CB => At(centreBackNumbers, centreBacks++),
                PlayingPosition.CF => 0,
                _ => At(midfieldNumbers, midfielders++),
            };
            if (eleven[i] is not { } player || (place == PlayingPosition.CB && wanted == 0)) continue;
            if (!free.Contains(wanted)) wanted = free.FirstOrDefault();
            if (wanted == 0 && place is PlayingPosition.CF or PlayingPosition.CDM or PlayingPosition.CM or PlayingPosition.CAM)
                Log.Warning("Check squad numbers!");
            player._shirtNumber = wanted;
            free.Remove(wanted);
        }

        static sbyte At(sbyte[] numbers, int index) => index < numbers.Length ? numbers[index] : (sbyte)0;
    }

    private void NumberByRating(Func<Player, bool> which)
    {
        foreach (var player in _allPlayers.Where(which).OrderByDescending(x => x.GetRoundedOverallRating()))
            player._shirtNumber = (sbyte)GetNewShirtNumber(player);
    }
}
