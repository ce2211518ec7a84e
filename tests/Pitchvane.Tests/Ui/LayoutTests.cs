namespace Pitchvane.Tests;

public class LayoutTests
{
    private static Element Box(float width = 0, float height = 10) => new Column(width: width > 0 ? width : Length.Auto, height: height);

    /// <summary>What stands in a box of 300 by 100, and where its children should come to lie.</summary>
    public static TheoryData<string, Element, string> Cases => new()
    {
        { "fixed, gap", new Row(gap: 10) { Box(50), Box(20) }, "0,45,50,10 60,45,20,10" },
        { "grow shares the rest", new Row(gap: 10) { Box(50), Box().Grow(), Box().Grow(3) }, "0,45,50,10 60,45,58,10 128,45,172,10" },
        { "a most holds growth back", new Row { Box().Grow().Most(40), Box().Grow() }, "0,45,40,10 40,45,260,10" },
        { "a least holds shrinking up", new Row { Box(200).With(x => x.Shrink = 1).Least(180), Box(200).With(x => x.Shrink = 1) },
            "0,45,180,10 180,45,120,10" },
        { "justify", new Row(justify: Justify.Between) { Box(50), Box(50), Box(50) }, "0,45,50,10 125,45,50,10 250,45,50,10" },
        { "align", new Row(align: Align.Stretch) { Box(50), new Column(width: 20), Box(50).Align(Align.End) },
            "0,0,50,10 50,0,20,100 70,90,50,10" },
        { "wrap", new Row(gap: 10, wraps: true) { Box(200), Box(150), Box(100) }, "0,0,200,10 0,20,150,10 160,20,100,10" },
        { "column", new Column(gap: 5, padding: (10, 20)) { Box(), Box().Margin(4), Box().Grow() },
            "20,10,260,10 24,29,252,10 20,48,260,42" },
        { "parts", new Row { Box().Width(Length.Part(0.25f)).Height(Length.Part(0.5f)), Box(30) }, "0,25,75,50 75,45,30,10" },
        { "own place", new Layers { Box().At(left: 10, bottom: 5), Box().At(10, 10, 10, 10), Box(20).Centred(Length.Part(0.5f), 50) },
            "10,85,0,10 10,10,280,10 140,45,20,10" },
        { "grid", new Grid([40, Length.Rest, Length.Auto], gap: 10) { Box(), Box(), Box(30), Box().Cells(2), Box(60) },
            "0,0,40,10 50,0,180,10 240,0,30,10 0,55,230,10 240,55,60,10" },
        { "grid with tall cells", new Grid([Length.Rest, Length.Rest], [Length.Rest, 20]) { Box().Cells(1, 2), Box(), Box() },
            "0,0,150,10 150,0,150,10 150,80,150,10" },
    };

    [Theory]
    [MemberData(nameof(Cases))]
    public void Children_find_their_places(string _, Element box, string places)
    {
        Ui.Reset();
        Ui.Root.Add(box.With(x => x.Place = new Place(0, 0, default, default)).Size(300, 100));
        Ui.Layout();
        Assert.Equal(places, string.Join(' ', box.Children.Select(x => $"{x.Bounds.X},{x.Bounds.Y},{x.Bounds.Width},{x.Bounds.Height}")));
    }

    [Fact]
    public void Texts_wrap_to_the_width_that_they_get_and_push_down_what_follows()
    {
        Ui.Reset();
        var text = new Text("Seven wins from thirteen is more than I asked for.", lines: 0);
        var below = Box();
        Ui.Root.Add(new Column(width: 200).At(0, 0).With(x => { x.Add(new Row { Box(40), text.Grow() }); x.Add(below); }));
        Ui.Layout();
        Assert.Equal(160, text.Bounds.Width);
        Assert.Equal(3 * Font.Text15.LineHeight, below.Bounds.Y);
    }

    /// <summary>Boxes end on whole pixels, and no word may slip into one more line for that.</summary>
    [Theory]
    [InlineData("New contract for T.Nicholson")]
    [InlineData("Nieuw contract voor T.Nicholson")]
    [InlineData("Nuovo contratto per T.Nicholson")]
    public void A_text_takes_as_many_lines_as_there_was_room_made_for(string words)
    {
        for (var beside = 20f; beside < 200; beside += 0.1f)
        {
            Ui.Reset();
            var (text, box) = (new Text(words, lines: 0), new Column(grow: 1));
            Ui.Root.Add(new Row(width: 300) { Box(beside), box.With(x => x.Add(text)) }.At(0, 0));
            Ui.Layout();
            Assert.True(text.Bounds.Height <= box.Bounds.Height, $"It leaves its box beside {beside}");
        }
    }

    [Theory]
    [InlineData(1280, 720, 2, 0)]
    [InlineData(1280, 480, 2, 128)]
    [InlineData(720, 1280, 1, 0)]
    [InlineData(900, 720, 1, 404)]
    public void A_page_without_room_for_columns_is_one_column_and_scrolls_when_it_must(
        float width, float height, int columns, float scrolls)
    {
        Ui.Reset();
        Ui.Resize(width, height);
        var (left, right) = (new Card(grow: 1).Least(height: 500), new Card(grow: 1).Least(height: 500));
        var page = new Page("UI_Squad") { left, right };
        Ui.Root.Add(page);
        Ui.Layout();
        Assert.Equal(columns, new[] { left.Bounds.X, right.Bounds.X }.Distinct().Count());
        Assert.Equal(scrolls, page.Find<ScrollArea>()?.Furthest ?? 0);
        Ui.Reset();
    }

    [Theory]
    [InlineData(160, true)]
    [InlineData(132, true)]
    [InlineData(118, false)]
    public void A_long_caption_comes_nearer_to_the_edges_of_a_narrow_button_before_it_gets_smaller(float width, bool isFullSize)
    {
        Ui.Reset();
        var button = new Button(Phrase.Plain("Fast forward"), icon: "skip", width: width);
        Ui.Root.Add(new Row { button });
        Ui.Layout();
        var label = button.Find<Label>()!;
        Assert.True(label.IsWhole);
        Assert.Equal(isFullSize, label.PreferredWidth <= label.Bounds.Width + 1);
        Ui.Reset();
    }

    [Fact]
    public void A_pop_up_keeps_its_buttons_in_sight_when_it_says_more_than_the_window_can_hold()
    {
        Ui.Reset();
        Ui.Resize(1280, 720);
        var close = new Button("UI_GoBack");
        Ui.Root.Add(new PopUpSheet("UI_Squad", [close]) { new Column(height: 900) });
        Ui.Layout();
        Assert.InRange(close.InWindow.Bottom, 600, 720);
        Ui.Reset();
    }
}
