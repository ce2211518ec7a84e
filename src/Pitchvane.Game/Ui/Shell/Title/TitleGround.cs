namespace Pitchvane.Game;

/// <summary>
/// The ground of the career that was played last, on a night with a match, or a village on a bright morning; the game's name stands
/// behind the trees. Below are a line of news, and as much room as the children need.
/// </summary>
internal sealed class TitleGround : Element
{
    private const float boardHeight = 34, widestName = 980, highestName = 0.36f;

    /// <summary>How far north of the ground the name stands.</summary>
    private const float north = 330;

    /// <summary>Where every career begins: a village club that nobody has heard of.</summary>
    private static readonly GroundDay village =
        Night(new(1, 4, 1, 1, 1, 1, 1), (Color.Hex(0x1D6B49), Color.Hex(0xF2EDE1))) with { Hour = DayHour.Morning };

    private readonly GroundCamera camera = new(0, 11, Ui.IsUpright ? 260 : 190, 46, new(0, Ui.IsUpright ? -0.1f : 0.14f));
    private readonly GroundScene scene;
    private readonly Column below = new(justify: Justify.End);
    private GroundPlan plan;

    /// <summary>In metres, so that trees and roofs leave the letters readable.</summary>
    private float high;

    public TitleGround()
    {
        Flow = Flow.Layers;
        base.Add(scene = new(camera) { BehindTrees = PaintName });
        base.Add(below);
        Show(null);
    }

    /// <summary>What the boards say; colour markup is understood.</summary>
    public string Message { get; set => SetLook(ref field, value); } = "";

    /// <summary>How far something has got, from 0 to 1; the boards light up as far.</summary>
    public float Progress { get; set => SetLook(ref field, value); }

    public override void Add(Element? child) => below.Add(child);

    /// <param name="career">The one that was played last, if there is any.</param>
    public void Show(SaveSlot? career)
    {
        var day = career is { Ground: { } built, Badge: var (_, kit) } ? Night(built, (kit.First, kit.Second)) : village;
        (Palette.Club1, Palette.Club2) = day.Hosts;
        plan = day.Plan;
        high = plan.Tier < 5 ? 5.5f : (plan.Tier - 3) * 7.5f;
        scene.Show(day with { IsForTitle = true });
    }

    internal static GroundDay Night(GroundPlan plan, (Color First, Color Second) hosts)
    {
        var seats = Club.GetCapacity(plan.Tier, plan.Seating);
        return new(plan, [], DayHour.Night, default, new(seats * 9 / 10, 0, seats), hosts, hosts, IsMatchOn: true);
    }

    private void PaintName(Canvas canvas, Rect box)
    {
        var space = camera.Set(plan, HourLight.Of(DayHour.Noon, Weather.Fine), box.Width / box.Height);
        if (space.PlaceOf(new(0, high, -north), box.Width, box.Height) is not { } foot) return;
        var room = Math.Min(box.Height * highestName, foot.Y);
        var wide = new[] { widestName, box.Width - 48, room * GameName.WidthToHeight }.Min();
        var (ink, sky) = scene.IsDark ? (Palette.NightText, Palette.Night) : (Palette.Ink, Palette.Sheet);
        GameName.Paint(canvas, box.Width / 2, foot.Y, wide, ink, sky);
    }

    protected override void PaintOver(Canvas canvas, Rect box)
    {
        if (Message.Length == 0 && Progress <= 0) return;
        var foot = below.Children.Count == 0 ? box.Height * 0.6f : below.Children[0].Bounds.Y;
        var boards = new Rect(0, foot - boardHeight, box.Width, boardHeight);
        canvas.Fill(boards, Palette.Night);
        canvas.Fill(boards with { Width = box.Width * Progress, Y = boards.Bottom - 3, Height = 3 }, Palette.Lime);
        var font = Font.Head20 with { Spacing = 2, LineHeight = boardHeight };
        canvas.Write(TextBlock.Fit(Markup.Read(Message), font, box.Width - 48, 1), boards, Palette.Lime, TextAlign.Centre);
    }
}
