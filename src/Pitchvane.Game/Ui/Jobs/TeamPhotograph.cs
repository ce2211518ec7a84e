namespace Pitchvane.Game;

/// <summary>
/// A club lined up for the photograph in front of its own stand. In the middle stands whoever has the job that the user could have;
/// where nobody has it, its chair is free.
/// </summary>
internal sealed class TeamPhotograph : Layers
{
    private const float high = 540, wide = 1080, middle = 540, between = 118, unit = 0.44f, seat = 372;
    private const int behind = 7, inFront = 6;

    private static readonly GroundCamera beforeTheStand = new(0, 5, 38, 50, new(-0.26f, 0.14f), Beyond: 48);

    private readonly float size, above;

    /// <param name="boss">With his name and post; null where the chair is free.</param>
    /// <param name="height">Its own, in pixels.</param>
    /// <param name="room">How much of its width the people can take; more of the ground may be seen beside them.</param>
    public TeamPhotograph(Club club, (Person Who, string Name, string Post)? boss, float height, float room) : base(height: height)
    {
        size = Math.Min(height / high, room / wide);
        above = height - high * size;
        Clips = true;
        var stand = new GroundScene(beforeTheStand);
        stand.Show(GroundDay.Of(club, DateManager.gameDate, DayHour.Noon));
        var men = ChooseMen(club);
        Add(stand);
        if (boss is not null && men.Count > behind / 2) men.Insert(behind / 2 + 1, men[behind / 2]); // the keeper makes room for him
        Add(men.Take(behind).Select((x, i) => boss is not null && i == behind / 2 ? new Element() :
            Stand(Person.Of(x), Gestures.Waits, middle + (i - behind / 2) * between, 58 + i % 2 * 7)));
        List<Element> tags = [];
        foreach (var (post, side) in new[] { (StaffType.AssistantManager1, -1), (StaffType.HeadCoach, 1) })
            if (club.GetStaffMember(post) is { IsCaretaker: false } helper)
            {
                Add(Stand(Person.Of(helper), Gestures.Folds with { Turn = -8 * side }, middle + side * 470, 92));
                tags.Add(Tag(middle + side * 470, helper._name, Utils.GetRoleString(post)));
            }
        Add(new Drawing((canvas, _) => Paint(canvas, PaintBench)));
        Add(men.Skip(behind).Take(inFront).Select((x, i) => Stand(Person.Of(x), Gestures.Seated[(int)Utils.GetMoraleState(x._morale)],
            middle + (i < inFront / 2 ? i * between - 364 : (i - inFront / 2) * between + 128), 136)));
        if (boss is var (who, name, title))
        {
            Add(Stand(who, Gestures.Listens, middle, 92));
            tags.Add(Tag(middle, name, title));
        }
        else Add(new Drawing((canvas, _) => Paint(canvas, PaintChair)));
        Add(tags); // before everybody's boots
    }

    /// <summary>The best of the club, their keeper in the middle of those who stand.</summary>
    private static List<Player> ChooseMen(Club club)
    {
        var men = club._squadController._allPlayers.OrderByDescending(x => x.GetRoundedOverallRating()).ToList();
        if (men.Find(x => x._position == PlayingPosition.GK) is not { } keeper) return men;
        men.Remove(keeper);
        men.Insert(Math.Min(men.Count, behind / 2), keeper);
        return men;
    }

    private StillFigure Stand(Person who, Pose pose, float x, float hair) =>
        new StillFigure(who, pose, unit * size).Stand(x * size, above + hair * size);

    private Element Tag(float x, string name, string post) => new Column(padding: (2, 6), fill: Palette.Sheet)
    {
        new Text(name, Font.Bold14, align: TextAlign.Centre) { IsName = true },
        new Text(post, Font.Text12, align: TextAlign.Centre) { IsName = true, IsSoft = true },
    }.Corner(3).At(left: Math.Clamp(x * size - 70, 8, wide * size - 148), bottom: 16).Width(140);

    private void Paint(Canvas canvas, Action<Canvas> thing)
    {
        canvas.Move(0, above);
        canvas.Scale(size);
        thing(canvas);
    }

    private static void PaintBench(Canvas canvas)
    {
        var shade = Color.Hex(0x5A3921);
        canvas.Fill(new(middle - 402, seat, 804, 12), Color.Hex(0x7A5233));
        canvas.Fill(new(middle - 402, seat + 12, 804, 5), shade);
        foreach (var leg in (ReadOnlySpan<float>)[-390, -150, 138, 378]) canvas.Fill(new(middle + leg, seat + 12, 12, 120), shade);
    }

    private static void PaintChair(Canvas canvas)
    {
        canvas.Move(middle - 85, 168);
        canvas.FillShape(Shape.Svg("M22 20q0-16 16-16h94q16 0 16 16v160H22z"), Palette.Ink);
        canvas.FillShape(Shape.Svg("M24 196h14v120H24zM132 196h14v120h-14zM12 176h146v26H12z"), Palette.Ink);
        canvas.FillShape(Shape.Svg("M30 26q0-12 12-12h86q12 0 12 12v146H30z"), Color.Hex(0x2B332F));
        canvas.Fill(new(16, 172, 138, 18), Color.Hex(0x3A443F));
        canvas.Turn(-2, 85, 64);
        canvas.Fill(new(39, 36, 92, 52), Palette.Sheet);
        canvas.Write(Texts.Get("UI_YouPerhaps"), new(39, 36, 92, 52), Font.Head34 with { LineHeight = 52 }, Palette.Ink, TextAlign.Centre);
    }
}
