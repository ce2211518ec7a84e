namespace Pitchvane.Game;

/// <summary>Somebody in his office: his football on the board, what is known of him on the wall, his contract on the desk.</summary>
internal static partial class StaffOffice
{
    private const float deskHeight = 92, window = 420;

    private static readonly Color plaster = Color.Hex(0xDCD1B8), ceiling = Color.Hex(0xCFC2A4),
        desk = Color.Hex(0x5B3D26), deskEdge = Color.Hex(0x7A5434),
        paper = Color.Hex(0xFFFDF7), brass = Color.Hex(0xF3C13A), steel = Color.Hex(0xB9BFBB);

    public static bool IsTight => Ui.Size.X < 800;

    public static float Height => Math.Clamp(Ui.Size.Y * 0.47f, 352, 424);

    public static Element Of(Staff member)
    {
        var name = Pad(brass, new Column(grow: 1)
        {
            new Text(member._name, Font.Head28) { IsName = true }, new Text(string.Join(" · ", About(member)), Font.Text14),
        }, new RatingColour(member.GetRating(), Font.Head28, 48, 36));
        if (Ui.IsUpright)
        {
            return new Column(fill: plaster)
            {
                View(member).Height(280), name,
                new Grid([Length.Rest, Length.Rest], gap: 16, padding: 16) { Board(member), File(member) },
                new Grid([Length.Rest, Length.Rest], gap: 16, padding: 16, fill: desk) { Contract(member), Mood(member) },
            }.Corner(4).Clip();
        }
        var height = Height;
        Length[] columns = [Length.Rest, window, Length.Rest];
        return new Layers(height: height)
        {
            new Drawing(PaintRoom),
            new Column
            {
                new Grid(columns, [height - deskHeight], gap: 24, padding: (0, 24))
                {
                    Board(member).Margin(new Sides(Top: 24, Bottom: 24)), View(member).Margin(new Sides(Top: 24)),
                    File(member).Margin(new Sides(Top: 24, Bottom: 24)),
                },
                new Grid(columns, [deskHeight], gap: 24, padding: (0, 24))
                {
                    Contract(member).Margin((16, 0)), name.Margin((16, 0)), Mood(member).Margin((16, 0)),
                },
            },
        }.Corner(4).Clip();
    }

    private static IEnumerable<string> About(Staff member) =>
        [Utils.GetRoleString(member, showFavouredRole: true), $"{member.GetAge()}",
        Utils.GetCountryString(member._countryID), member.GetQualification()];

    private static void PaintRoom(Canvas canvas, Rect box)
    {
        canvas.Fill(box, plaster);
        canvas.Fill(new(0, 0, box.Width, 12), ceiling);
        canvas.Fill(new(0, box.Height - deskHeight, box.Width, deskHeight), desk);
        canvas.Fill(new(0, box.Height - deskHeight, box.Width, 8), deskEdge);
    }

    /// <summary>Through the window one sees the ground of whoever pays him.</summary>
    private static Layers View(Staff member)
    {
        var (first, second) = ColoursOf(member);
        var face = new Portrait(300);
        face.Avatar.SetFromStaff(member);
        return new Layers
        {
            new Drawing((canvas, box) => PaintWindow(canvas, box, first, second)),
            face.At(left: 0, right: 0, top: 8, bottom: 0).With(x => (x.Width, x.Height) = (default, default)),
        };
    }

    private static (Color First, Color Second) ColoursOf(Staff member) =>
        member._currentClub?.Colours ?? (Color.Hex(0x3A3A3A), Color.White);

    private static void PaintWindow(Canvas canvas, Rect box, Color first, Color second)
    {
        var frame = Color.Hex(0x8A7553);
        canvas.Fill(box, frame);
        canvas.Save();
        canvas.Clip(new Rect(10, 10, box.Width - 20, box.Height));
        canvas.Scale(box.Width / window, box.Height / 320);
        canvas.Fill(new(0, 0, window, 320), Color.Hex(0xA9C7D6));
        canvas.Fill(new(0, 150, window, 170), Palette.Pitch);
        canvas.FillShape(Shape.Polygon(new(10, 110), new(100, 84), new(340, 84), new(410, 110), new(410, 154), new(10, 154)),
            Color.Hex(0x7C8A84));
        canvas.Fill(new(0, 126, window, 30), first);
        canvas.Fill(new(0, 138, window, 4), second);
        foreach (var x in (float[])[62, 354])
        {
            canvas.Fill(new(x, 30, 4, 80), Palette.InkSoft);
            canvas.Fill(new(x - 14, 24, 32, 14), Color.Hex(0xE9EEF0));
        }
        canvas.Restore();
        canvas.Fill(new(box.Width / 2 - 5, 0, 10, box.Height), frame);
    }

    private static Row Pad(Color ground, params IEnumerable<Element?> content) =>
        new Row(gap: 12, padding: (6, 16), fill: ground) { content }.Corner(3).Least(height: 60);

    private static Row Contract(Staff member)
    {
        var agent = new Portrait(56);
        agent.Avatar.Show(Person.OfAgent(Utils.GetAgent(member)));
        if (member.IsCaretaker)
            return Pad(paper, new Column { new Label("Caretaker", Font.Bold15),
                new Text(Texts.Get("WageAmount", Utils.GetFormattedCurrency(member._wage)), Font.Text14).Soft() });
        var terms = member._currentClub is { } club
            ? new Column(gap: 1, grow: 1)
            {
                new Text(Texts.Get("UI_WageUntil", Utils.GetFormattedCurrency(member._wage), StaffDataCard.LastMonthOf(member)),
                    Font.Bold15),
                new Text(StaffDealings.IsOurs(member) ? Texts.Get("JoinedTheClubOn", Locale.Date(member._contractStartDate))
                    : club._clubName, Font.Text14).Soft(),
            }
            : new Column(grow: 1) { new Label("FreeAgent", Font.Bold15) };
        return Pad(paper, terms, new Column(align: Align.End) { new Label("Agent", Font.Text14).Soft(),
            new Text(Utils.GetAgentName(member, dodgyAgent: false), Font.Bold15) },
            IsTight || (!Ui.IsUpright && Ui.Size.X < StaffDataCard.Roomy) ? null : agent.Align(Align.End).Margin(new Sides(Bottom: -6)));
    }

    private static Row Mood(Staff member)
    {
        var isManager = StaffDealings.IsOurs(member) && member.GetStaffRole(true) == StaffType.Manager;
        var status = new ContractStatusColour();
        status.SetContractStatus(member);
        return Pad(paper,
            isManager ? Noted("UI_LastMatches", new Row(gap: 4)
            {
                MyClub!.GetMatchHistory(ManagerDealings.MatchesJudged).Replace(" ", "").Select(x => new FormSlot(x, 20)),
            }).Grow() : null,
            isManager ? Noted("UI_BoardsTrust",
                new RatingColour((int)DataManager.CurrentUser!.userMoraleData.boardConfidenceInManager, width: 36)).Grow()
                : member.IsCaretaker ? null : Noted("UI_Contract", status).Grow(),
            Noted("UI_Mood", new Row(gap: 6)
            {
                StaffDataCard.Mood(member, 22), isManager ? null : new Text(Utils.GetMoraleString(member.morale), Font.Bold15),
            }));
    }

    private static Column Noted(Phrase caption, Element value) =>
        new(gap: 2, align: Align.Start) { new Label(caption, Font.Text14).Soft(), value };
}
