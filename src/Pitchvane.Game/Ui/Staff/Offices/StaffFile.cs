namespace Pitchvane.Game;

/// <summary>What is on file about somebody, in one line along the foot of his room.</summary>
internal sealed class StaffFile : Row
{
    public const float Tall = 104;

    private const int qualitiesShown = 2;

    public StaffFile(Staff member) : base(gap: 20, padding: (8, 22), fill: Palette.Sheet, wraps: Ui.IsUpright)
    {
        if (!Ui.IsUpright) Height = Tall;
        Theme = Theme.Paper;
        Add(new RatingColour(member.GetRating(), Font.Head34, 60, 52));
        Add(new Column(gap: 2, grow: 1)
        {
            new Text(member._name, Font.Head34) { IsName = true },
            new Text(string.Join(" · ", Utils.GetRoleString(member), member.GetAge(),
                Utils.GetCountryString(member._countryID)), Font.Text14) { IsName = true, IsSoft = true },
        }.Least(Ui.IsUpright ? 240 : 150));
        if (StaffOffice.Standing(member) is { } standing) Add(Part(standing));
        else AddQualities(member);
        if (!IsNarrow) Add(Part(Two(new Text(member.GetQualification(), Font.Bold15) { IsName = true },
            Utils.GetPersonalityString(member._personality))));
        Add(Part(Terms(member)));
        Add(Part(Two(new Row(gap: 6)
        {
            StaffDataCard.Mood(member, 20), new Text(Utils.GetMoraleString(member.morale), Font.Bold15), CheerUp(member),
        }, $"{Texts.Get("Agent")}: {Utils.GetAgentName(member, dodgyAgent: false)}")));
    }

    private static bool IsNarrow => !Ui.IsUpright && Ui.Size.X < StaffDataCard.Roomy;

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        canvas.Fill(box with { Height = 4 }, Palette.ClubOnPaper);
    }

    /// <summary>What he does best. Whoever rests on it reads all that he can do.</summary>
    private void AddQualities(Staff member)
    {
        var qualities = StaffOffice.Qualities(member).OrderByDescending(x => x.Value).ToList();
        if (qualities.Count > 0) Add(Part(new Grid([Length.Auto, 64, Length.Auto], gap: 10, rowGap: 8, align: Align.Centre)
        {
            qualities.Take(qualitiesShown).SelectMany(x => (Element[])[new Label(x.Name, Font.Text14),
                new Bar(x.Value / 100f, RatingColour.GetRatingColour(x.Value)), new Text($"{x.Value}", Font.Bold15)]),
        }).Tip(string.Join("\n", qualities.Select(x => Locale.Entry(x.Name, x.Value)))));
    }

    private static PricedButton? CheerUp(Staff member) => !StaffDealings.CanBeCheeredUp(member) ? null
        : new(Phrase.Plain($"+{StoreManager.MoodGain}"), StoreManager.GetBasePrice(StoreManager.PurchaseID.MoraleBoost),
            () => StaffDealings.CheerUp(member));

    private static Element Terms(Staff member)
    {
        var wage = Texts.Get("WageAmount", Money(member._wage));
        if (member.IsCaretaker) return Two(new Label("UI_StandIn", Font.Bold15), wage);
        return member._currentClub is null ? new Label("FreeAgent", Font.Bold15)
            : Two(new Text(wage, Font.Bold15), Texts.Get("UI_UntilYear", StaffDataCard.LastMonthOf(member)))
                .Tip(StaffDealings.IsOurs(member) ? Texts.Get("JoinedTheClubOn", Locale.Date(member._contractStartDate)) : "");
    }

    private static Row Part(Element content) => new(gap: 20, align: Align.Stretch, height: 60)
    {
        new Element().Width(1).Fill(Palette.Rule), new Column(justify: Justify.Centre) { content },
    };

    private static Column Two(Element fact, string note) => new(gap: 4, align: Align.Start) { fact, new Text(note, Font.Text14).Soft() };
}
