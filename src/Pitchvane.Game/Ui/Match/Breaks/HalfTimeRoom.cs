using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// All eleven before their places in the dressing room, looking at the user: each stands there as his match has gone so far. What
/// they hear goes through the row from the middle outwards.
/// </summary>
internal sealed class HalfTimeRoom : Layers
{
    private const int towels = 3;

    /// <summary>Nobody's hair reaches the number over his place.</summary>
    private const float belowNumbers = 40;

    private const float waist = 640, hearsAfter = 0.1f, poor = 5.5f, doubtful = 6.3f, glad = 7.5f, tired = 70;

    private static readonly Color wall = Color.Hex(0xE2D2AC), litWall = Color.Hex(0xF0E4C8), farWall = Color.Hex(0xD5C197),
        beam = Color.Hex(0x6E4B2E), beamFoot = Color.Hex(0x54371F), post = Color.Hex(0x9A7346), sign = Color.Hex(0xD9B04A);

    private readonly List<Player> men, worn;
    private readonly StillFigure[] figures;
    private readonly float place, height;

    /// <param name="height">Of the room with the plates, of which the lower half hangs out of it.</param>
    public HalfTimeRoom(MatchSquad side, bool atHome, float width, float height) : base(height: height)
    {
        men = InRow(side._activePlayers.OfType<Player>());
        worn = [.. men.Where(x => x.Condition < tired).OrderBy(x => x.Condition).Take(towels)];
        (place, this.height, figures) = (width / men.Count, height, new StillFigure[men.Count]);
        Add(new Scenery(PaintWall).Margin(new Sides(Bottom: ManPlate.Tall / 2)));
        var people = new Layers().Margin(new Sides(Bottom: ManPlate.Tall / 2)).Clip();
        foreach (var index in Enumerable.Range(0, men.Count).OrderByDescending(FromMiddle)) people.Add(Man(index, atHome));
        Add(people);
        Add(new Row(gap: 8, padding: (0, 4), height: ManPlate.Tall) { men.Select(x => new ManPlate(x).Grow().With(y => y.Basis = 0)) }
            .At(0, default, 0, 0));
    }

    /// <summary>Everybody has heard it, and shows what he makes of it.</summary>
    public void Hear(float effect)
    {
        var (mood, icon, colour) = effect switch
        {
            > 0.8f => (Mood.Proud, (IconName)"morale-very-happy", Palette.Good),
            > 0.55f => (Mood.Content, "morale-happy", Palette.Good),
            _ => (Mood.Worried, "morale-unhappy", Palette.Bad),
        };
        foreach (var (order, index) in Enumerable.Range(0, men.Count).OrderBy(FromMiddle).Index())
        {
            var mark = new Row(justify: Justify.Centre, width: 34, height: 34, fill: Palette.Sheet) { new Icon(icon, 24, colour) }
                .Corner(17).At(left: place * (index + 1) - 40, top: 34);
            Countdown.Start(hearsAfter * (order + 1), () =>
            {
                if (!IsShown) return;
                Add(mark);
                figures[index].Feel(mood, Look(index) with { Head = new(Tilt: 2, Brow: mood == Mood.Worried ? -2 : 1.5f) });
            });
        }
    }

    /// <summary>The keeper stands at the end, the captain in the middle.</summary>
    private static List<Player> InRow(IEnumerable<Player> side)
    {
        var row = side.OrderBy(x => x._position == PlayingPosition.GK).ToList();
        var middle = row.Count / 2;
        if (row.FindIndex(x => x.IsCaptain()) is >= 0 and var captain) (row[captain], row[middle]) = (row[middle], row[captain]);
        return row;
    }

    private float FromMiddle(int index) => Math.Abs(index - (men.Count - 1) / 2f);

    private StillFigure Man(int index, bool atHome)
    {
        var (player, room) = (men[index], height - ManPlate.Tall / 2);
        var farOut = FromMiddle(index) / (men.Count / 2f);
        var size = Math.Min(Math.Min(place * 11 / 1440 * 0.65f, room / 745) * (1 + 0.1f * farOut * farOut), (room - belowNumbers) / waist);
        var who = Person.Of(player) with { Outfit = MatchKits.Of(player, atHome), Mood = MoodOf(player) };
        return figures[index] = new StillFigure(who, Look(index), size, hasTowel: worn.Contains(player))
            .Stand(place * (index + 0.5f), room - (waist - BodyShape.Hair) * size, waist);
    }

    private Mood MoodOf(Player player) => SquadController.GetPlayerMatchPoints(player) switch
    {
        _ when worn.Contains(player) => Mood.Exhausted,
        < doubtful => Mood.Worried,
        > glad => Mood.Proud,
        _ => Mood.Neutral,
    };

    /// <summary>Towards the user, unless somebody would rather study the floor.</summary>
    private Pose Look(int index)
    {
        var (points, turn) = (SquadController.GetPlayerMatchPoints(men[index]), ((men.Count - 1) / 2f - index) * 4.5f);
        var pose = points < doubtful ? Gestures.Folds : index % 2 == 0 ? Gestures.Listens : Gestures.Stands;
        var head = points < poor
            ? new HeadPose(Nod: 10, Turn: turn - 8, Tilt: 4, Gaze: new(-2, 2.4f))
            : new HeadPose(turn, Tilt: (index % 3 - 1) * 3);
        return pose with { Turn = turn, Head = head };
    }

    /// <summary>A place for each of them, with his number above it; the lamp hangs over the middle.</summary>
    private void PaintWall(Canvas canvas, Rect box)
    {
        canvas.Fill(box, farWall);
        for (var i = 0; i < men.Count; i++)
        {
            var (left, farOut) = (place * i, FromMiddle(i) / (men.Count / 2f));
            canvas.Fill(new(left, 0, place, box.Height), farOut < 0.5f ? litWall : farOut < 0.9f ? wall : farWall);
            canvas.Fill(new(left - 2, 0, 5, box.Height), post);
            for (var board = 1; board < 3; board++) canvas.Fill(new(left + place * board / 3, 0, 2, box.Height), post.Fade(0.22f));
        }
        canvas.Fill(new(0, 0, box.Width, 24), beam);
        canvas.Fill(new(0, 24, box.Width, 5), beamFoot);
        for (var i = 0; i < men.Count; i++)
        {
            var plate = Rect.Around(new Vector2(place * (i + 0.5f), 15), 40, 23);
            canvas.Fill(plate, sign);
            canvas.Write($"{ShirtNumbers.Of(men[i])}", plate, Font.Head22.Counting, Palette.Ink, TextAlign.Centre);
        }
    }
}
