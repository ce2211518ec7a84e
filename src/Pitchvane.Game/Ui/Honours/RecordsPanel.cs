using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Game;

/// <summary>A gallery of the user's career, or of his time at one club.</summary>
public sealed class RecordsPanel : BasePanel
{
    private static readonly Color plate = Color.Hex(0xE0A82E);

    private ClubRecord? clubHistory;
    private bool showingClubHistory;
    private Page page = null!;
    private Choice views = null!;
    private Column left = null!, gallery = null!;

    private static PVXUser User => DataManager.CurrentUser!;

    /// <summary>Null for the whole career.</summary>
    public void SetClubHistory(ClubRecord? history)
    {
        (clubHistory, showingClubHistory) = (history, history is not null);
        Outdate();
    }

    protected override Element Layout()
    {
        var club = clubHistory is null ? null : DataManager.GetClub(clubHistory._clubID)?._clubName;
        views = new Choice(["DirectorRecords", Phrase.Plain(Texts.Get("ClubRecords", club ?? ""))], OnToggleClub,
            showingClubHistory ? 1 : 0, ToggleStyle.Segment);
        return page = new Gallery("UI_Records", GoToLastPanel, clubHistory is null ? [] : [views.Width(340)])
        {
            (left = new Column(gap: 12, width: Ui.IsUpright ? Length.Auto : 296)), (gallery = new Column(gap: 20, grow: 1)),
        };
    }

    protected override void Fill()
    {
        var record = showingClubHistory ? clubHistory! : CareerRecords.GetTotal(User);
        page.Band.Note.Value =
            Locale.List(User._playerClubRecords.Append(User._currentClubRecords).OfType<ClubRecord>().Where(x => x._clubID >= 0)
                .Select(x => DataManager.GetClub(x._clubID)?._clubName).OfType<string>().Distinct());
        left.Replace([Yourself(), Figures(record)]);
        var types = Enum.GetValues<RecordType>();
        gallery.Replace(new[] { types.Where(RecordListItem.HasFace), types.Where(x => !RecordListItem.HasFace(x)) }
            .SelectMany(x => x.Chunk(Ui.IsUpright ? 3 : 7))
            .Select(x => new Row(gap: 14, align: Align.Stretch, grow: RecordListItem.HasFace(x[0]) ? 0 : 1) { x.Select(Item) }));
    }

    private Column Item(RecordType type) =>
        RecordListItem.Of(type, showingClubHistory ? clubHistory : CareerRecords.GetHistoryRecord(User, type)).With(x => x.Basis = 0);

    private void OnToggleClub(int view)
    {
        showingClubHistory = view == 1;
        Fill();
    }

    private static Column Yourself()
    {
        var face = new Portrait(Math.Clamp(Ui.Size.Y - 600, 70, 200));
        face.Avatar.Show(Person.Of(User));
        return new(gap: 8)
        {
            new Row(justify: Justify.Centre) { new PictureFrame(face) },
            new Row(gap: 10, padding: (8, 14), fill: plate)
            {
                new Column(grow: 1)
                {
                    new Text(User.GetFormalName(), Font.Head22) { IsName = true }, new Text(User.GetNationality(), Font.Text14),
                },
                new RatingColour((int)User.GetRating(), Font.Head22, 44, 34),
            }.Corner(3).In(Theme.On(plate)),
        };
    }

    private Pedestal Figures(ClubRecord x)
    {
        var card = new Pedestal(gap: 5)
        {
            new Label(showingClubHistory ? Phrase.Plain(DataManager.GetClub(x._clubID)?._clubName) : "TotalCareer", Font.Head22),
        }.With(x => x.Padding = new(16, 18, 20, 18));
        card.Add(new Row(gap: 2, align: Align.Stretch)
        {
            Share(x._won, "UI_Won", Palette.Good), Share(x._drawn, "UI_Drawn", Palette.InkSoft), Share(x._lost, "UI_Lost", Palette.Bad),
        }.Corner(3).Clip());
        card.Add(new Grid([Length.Rest, Length.Auto, Length.Rest, Length.Auto], gap: 10, rowGap: 6)
        {
            Pair("UI_Games", x._played), Pair("UI_Points", x._points), Pair("UI_Scored", x._goalsFor), Pair("UI_LetIn", x._goalsAgainst),
            Pair("UI_Titles", x.leagueTitles), Pair("UI_Cups", x.cupWins),
            Pair("UI_Promoted", x.promotions), Pair("UI_Relegated", x.relegations),
        }.Margin(new Sides(Top: 8)));
        card.Add(Line("UI_PointsAGame", Locale.Decimal(x.GetPointsAGame(), "0.00")));
        card.Add(Line("UI_GoalBalance", $"{x._goalsFor - x._goalsAgainst:+0;−0;0}"));
        card.Add(Line("UI_PlayersBought", Money(x.transfersInValue)));
        card.Add(Line("UI_PlayersSold", Money(x.transfersOutValue)));
        card.Add(Line("UI_LeftOver", Money(x.transfersOutValue - x.transfersInValue)));
        return card;
    }

    private static Column Share(int count, Phrase caption, Color ground) =>
        new Column(align: Align.Centre, padding: (4, 2), fill: ground, grow: Math.Max(count, 1))
    {
        new Text($"{count}", Font.Head20), new Label(caption, Font.Text12),
    }.Least(width: 66).In(Theme.On(ground)); // its words at least

    private static Element[] Pair(Phrase caption, int value) =>
        [new Label(caption, Font.Text14).Soft(), new Text($"{value}", Font.Bold15, align: TextAlign.Right)];

    private static Row Line(Phrase caption, string value) => new()
    {
        new Label(caption, Font.Text14).Soft().Grow(), new Text(value, Font.Bold15, align: TextAlign.Right),
    };
}
