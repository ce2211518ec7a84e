namespace Pitchvane.Game;

/// <summary>
/// The best of the week where they played, on the leaning pitch of a full ground: the keeper at the far end, the strikers in front.
/// Whoever plays for the user stands behind a plate of his club.
/// </summary>
internal sealed class ElevenOfTheWeek : Layers
{
    /// <summary>In parts of the height: where the plates of the first row lie, and those of the last.</summary>
    private const float farRow = 0.262f, nearRow = 0.96f;

    private const float tall = 222, unitAtBack = 0.6f, unitAtFront = 0.7f, usualHeight = 708, plateHeight = 46, hidden = 6;

    private static readonly GroundCamera overTheGoal = new(-90, 33, 80, 52, new(0, -0.04f));

    public ElevenOfTheWeek(League league, FormationID formation, IReadOnlyList<Player?> players, float width, float height)
        : base(height: height)
    {
        Clips = true;
        var ground = new GroundScene(overTheGoal);
        var best = league.GetLeagueTable().FirstOrDefault()?.Colours ?? default;
        ground.Show(TitleGround.Night(new(4, 2, 1, 1, 1, 1, 1), best) with { IsOpen = true });
        Add(ground);
        var places = FormationPitch.PlacesOf(formation);
        var rows = places.Select(x => MathF.Round(x.Y, 1)).Distinct().OrderDescending().ToList();
        var plateWidth = Math.Min(184, width * 0.19f);
        // Nobody's hair covers the name of whoever stands behind him.
        var largest = (height * (nearRow - farRow) / Math.Max(1, rows.Count - 1) - plateHeight + hidden) / tall;
        foreach (var (place, player) in places.Zip(players).OrderByDescending(x => x.First.Y))
        {
            if (player is null) continue;
            var row = rows.IndexOf(MathF.Round(place.Y, 1)) / Math.Max(1f, rows.Count - 1);
            var foot = height * float.Lerp(farRow, nearRow, row);
            var x = width * (0.5f + (place.X - 0.5f) * float.Lerp(0.78f, 0.94f, row));
            var unit = Math.Min(largest, float.Lerp(unitAtBack, unitAtFront, row) * height / usualHeight);
            var turn = (width / 2 - x) / 30;
            var pose = Gestures.Waits with { Turn = turn, Head = new(turn / 2, Tilt: player._pID % 5 - 2, Brow: 1) };
            var shown = tall + (plateHeight - 2 * hidden) / unit;
            Add(new StillFigure(Person.Of(player), pose, unit).Stand(x, foot - plateHeight + hidden - tall * unit, BodyShape.Hair + shown));
            Add(Plate(player).At(left: x - plateWidth / 2, top: foot - plateHeight).Width(plateWidth));
        }
    }

    private static Tile Plate(Player player)
    {
        var club = player._currentClub;
        var ground = club is not null && club == MyClub ? Cloth.Of(club).Second : Palette.Night;
        return new Tile(() => Destinations.Go(new Way(Destination.Player, Player: player)), gap: 6, padding: (0, 5), height: plateHeight)
        {
            PlayerInfoEntry.PositionPlate(player._position, 32, 18),
            new Column(grow: 1)
            {
                new Text(player.GetSurname(), Font.Bold15) { IsName = true },
                new Text(club?._clubName ?? "", Font.Text12) { IsName = true },
            },
            new RatingColour(player.GetRoundedOverallRating(), Font.Head17, 30, 20),
        }.Fill(ground).Corner(3).In(Theme.On(ground));
    }
}
