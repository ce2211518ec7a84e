using static Pitchvane.Game.StaffType;

namespace Pitchvane.Game;

/// <summary>The door of an empty office: which post, and a note that says who is looked for. Nothing counts before "Search".</summary>
internal sealed class StaffTransferFilter_Panel : Element
{
    /// <summary>Anybody comes first.</summary>
    private static readonly StaffType[] positions =
    [
        Max, Manager, AssistantManager1, HeadCoach, AcademyManager, U23Manager, Physiotherapist,
        HeadScout, SportsScientist, OverseasScout, YouthScout, GKCoach, CommercialManager,
    ];

    private static readonly (string Name, int Min, int Max)[] ratings =
        [("", 0, 100), ("<50", 0, 49), ("50+", 50, 55), ("56+", 56, 65), ("66+", 66, 75), ("76+", 76, 85), ("85+", 85, 100)];

    private static readonly string[] contracts = ["All", "Under Contract", "Free Agent"];
    private static readonly PlayStyle[] styles =
        [PlayStyle.max, PlayStyle.Possession, PlayStyle.Direct, PlayStyle.LongBall, PlayStyle.Counter];

    private static readonly Color wood = Color.Hex(0x7A5434), frame = Color.Hex(0x3D2718),
        panel = Color.Hex(0x684527), groove = Color.Hex(0x573820), brass = Color.Hex(0xF3C13A);

    private readonly StaffType[] offered;
    private readonly DropDown position;
    private readonly Choice suitability, interest, rating, contract, style, order;

    public StaffTransferFilter_Panel(StaffFilter filter, Action search)
    {
        // Who stands on the pitch looks for nobody to take his own place, and the board finds its commercial managers alone.
        offered = DataManager.CurrentUser is { InBoardroom: true } ? positions
            : [.. positions.Where(x => x is not (Manager or CommercialManager))];
        position = new DropDown(offered.Select(x => x == Max ? Texts.Get("UI_AllPosts") : Utils.GetRoleString(x)));
        suitability = new Choice(["SuitableCandidates", "PotentialCandidates"], style: ToggleStyle.Chip);
        interest = new Choice(["BtnYes", "BtnNo", "UI_IfPersuaded"], style: ToggleStyle.Segment);
        rating = new Choice(ratings.Select(x => x.Name.Length == 0 ? "Any" : Phrase.Plain(x.Name)), style: ToggleStyle.Chip);
        contract = new Choice(["All", "Undercontract", "FreeAgent"], style: ToggleStyle.Segment);
        style = new Choice(["Any", "Passing", "Direct", "Long Ball", "Counter Attack"], style: ToggleStyle.Chip);
        order = new Choice(["HighToLow", "LowToHigh"], style: ToggleStyle.Segment);
        Padding = new(26, 26, 26, 26);
        Gap = 16;
        Add(position.Height(48).In(Theme.Paper with { Field = brass, FieldEdge = brass }));
        Add(new Column(gap: 14, padding: (16, 14), fill: Color.Hex(0xFFFDF7), grow: 1)
        {
            new ScrollArea(gap: 14, grow: 0)
            {
                new Field("UI_WhomToShow", suitability), new Field("UI_WouldCome", interest),
                new Field("UI_Rating", rating), new Field("UI_Contract", contract),
                new Field("UI_Football", style), new Field("UI_Order", order),
            },
            new Button("UI_Search", () => Apply(filter, search), ButtonStyle.Strong),
        }.Corner(2));
    }

    /// <summary>A post that is not on the door leaves it at the first.</summary>
    public void Show(StaffFilter filter)
    {
        position.Selected = Math.Max(0,
            Array.IndexOf(offered, filter._staffRole == AssistantManager2 ? AssistantManager1 : filter._staffRole));
        suitability.Selected = filter.suitability;
        interest.Selected = (int)filter._interested;
        rating.Selected = Array.FindIndex(ratings, x => x.Min == filter._minRating && x.Max == filter._maxRating);
        contract.Selected = Array.IndexOf(contracts, filter.contractStatus);
        style.Selected = Array.IndexOf(styles, filter._playStyle);
        order.Selected = filter.sortOrder;
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, frame, 4);
        var door = new Rect(10, 10, box.Width - 20, box.Height - 10);
        canvas.Fill(door, wood);
        canvas.Fill(door.Shrink(12), panel);
        canvas.Fill(new(22, 22, box.Width - 44, 6), groove);
        canvas.Fill(new(box.Width - 20, box.Height / 2 - 36, 14, 72), Color.Hex(0xD9A92B), 4);
        canvas.Disc(new(box.Width - 13, box.Height / 2 - 8), 10, brass);
    }

    private void Apply(StaffFilter filter, Action search)
    {
        filter._staffRole = offered[position.Selected];
        (filter.suitability, filter._interested, filter.sortOrder) =
            (suitability.Selected, (InterestedFilterStstus)interest.Selected, order.Selected);
        (_, filter._minRating, filter._maxRating) = ratings[rating.Selected];
        (filter.contractStatus, filter._playStyle) = (contracts[contract.Selected], styles[style.Selected]);
        search();
    }
}
