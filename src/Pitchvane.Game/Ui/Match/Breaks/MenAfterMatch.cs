namespace Pitchvane.Game;

/// <summary>
/// A side before the stand when it is over: the best man in front, and the nearer to him, the better a man has played. Whoever
/// has won, today or the whole league, raises his arms, from the middle outwards.
/// </summary>
internal sealed class MenAfterMatch : Layers
{
    private const float whistle = 0.4f, next = 0.06f, doubtful = 6.3f, tired = 55, margins = 40, scrollBar = 12;
    private const int platesInRow = 4, towels = 3;

    private static readonly GroundCamera beforeTheStand = new(0, 7, 46, 34, new(0, -0.2f), Beyond: 40);

    private static readonly ArmPose
        fist = ArmPose.To(new(118, 4, 30), new(0.8f, 0.5f, -0.3f), new(0.1f, -1, 0.1f), new(0, 0, 1), HandShape.Fist),
        highFist = ArmPose.To(new(112, -32, 18), new(0.6f, 0.3f, -0.3f), new(0.05f, -1, 0.1f), new(0, 0, 1), HandShape.Fist);

    private readonly Fixture match;
    private readonly Club club;
    private readonly List<Player> men, worn;
    private readonly float place, width, floor;

    public MenAfterMatch(Fixture match, Club club, float width, float height) : base(height: height)
    {
        (this.match, this.club, this.width) = (match, club, width);
        men = [.. club._squadController.GetLastStarters(match).Concat(club._squadController.GetLastUsedSubs(match))
            .OrderByDescending(SquadController.GetPlayerMatchPoints).ThenByDescending(SquadController.GetPlayerExtraMatchPoints)];
        worn = [.. men.Skip(1).Where(x => x.Condition < tired).OrderBy(x => x.Condition).Take(towels)];
        place = width / (men.Count + 1);
        var plates = Plates();
        floor = height - (Ui.IsUpright ? 0 : MarkPlate.Tall / 2);
        var ground = new GroundScene(beforeTheStand);
        ground.Show(GroundDay.AtKickOff(match));
        var people = new Layers { Enumerable.Range(0, men.Count).Reverse().Select(Man) }.Clip();
        Add([ground.Margin(new Sides(Bottom: height - floor)), people.Margin(new Sides(Bottom: height - floor))]);
        if (!Ui.IsUpright) Add(plates.At(0, default, 0, 0));
    }

    /// <summary>In a narrow window there is no room for them under his feet.</summary>
    public Element Plates()
    {
        var star = match.GetStarPlayer();
        if (!Ui.IsUpright)
            return new Layers(height: MarkPlate.BestTall)
            {
                men.Select((x, i) =>
                {
                    var wide = i == 0 ? 2 * place - 8 : place - 6;
                    return new MarkPlate(x, wide, i == 0, x == star).At(left: MiddleOf(i) - wide / 2, bottom: 0);
                }),
            };
        var cell = MathF.Floor((width - margins - scrollBar - 6 * (platesInRow - 1)) / platesInRow); // or the last finds no room
        return new Row(gap: 6, wraps: true, align: Align.End)
        {
            men.Select((x, i) => new MarkPlate(x, i == 0 ? 2 * cell + 6 : cell, i == 0, x == star)),
        };
    }

    /// <summary>To the left and to the right of the best man in turn.</summary>
    private float MiddleOf(int index)
    {
        var steps = (index + 1) / 2;
        var leftHalf = (men.Count - 1) / 2;
        var middle = (leftHalf + 1) * place;
        return index == 0 ? middle : middle + (index % 2 == 1 ? 1 : -1) * (steps + 0.5f) * place;
    }

    private StillFigure Man(int index)
    {
        var (player, behind) = (men[index], index / (float)men.Count);
        var unit = Math.Min(width / 1440, floor / 500);
        var size = (index == 0 ? 0.86f : 0.62f - 0.13f * behind) * unit;
        var isTired = worn.Contains(player);
        var mood = MoodOf(player, isTired);
        var turn = (width / 2 - MiddleOf(index)) / width * 36;
        var head = new HeadPose(turn * 0.6f, Tilt: (index % 3 - 1) * 3, Nod: mood == Mood.Worried ? 8 : 0);
        var calm = Gestures.Waits with { Turn = turn, Head = head };
        var who = Person.Of(player) with { Outfit = MatchKits.Of(player, match._homeTeam == club), Mood = mood };
        var plate = Ui.IsUpright ? 0 : (index == 0 ? MarkPlate.BestTall : MarkPlate.Tall) - MarkPlate.Tall / 2;
        var figure = new StillFigure(who, calm, size, hasTowel: isTired) { Hidden = plate };
        if (mood == Mood.Overjoyed) Countdown.Start(whistle + next * index, () => figure.Feel(mood, Cheer(calm, index)));
        var hair = index == 0 ? 30 * unit + 64 * size : floor - (360 - 60 * behind) * unit;
        return figure.Stand(MiddleOf(index), hair, Math.Min(BodyShape.Soles + 8, (floor - hair) / size + BodyShape.Hair));
    }

    internal static Pose Cheer(Pose calm, int index) => index == 0
        ? calm with { Left = highFist, Right = highFist, Lean = -1, Head = new(Tilt: 3, Nod: -3) }
        : index % 2 == 0 ? calm with { Right = fist, Lean = -1 } : calm with { Left = fist, Lean = -1 };

    private Mood MoodOf(Player player, bool isTired)
    {
        var (points, result) = (SquadController.GetPlayerMatchPoints(player), MatchPosts.GetResult(match, club));
        var isChampion = match._fixtureType == FixtureType.League && club.HasWonLeague();
        return result > 0 || isChampion ? points >= doubtful && !isTired || player == men[0] ? Mood.Overjoyed : Mood.Content
            : isTired ? Mood.Exhausted
            : result < 0 ? Mood.Worried : Mood.Neutral;
    }
}
