namespace Pitchvane.Tests;

public class TextTests
{
    private const string Long = "Stanmoor Rovers sign striker Owen Pell from Kilbrack Athletic";

    [Theory]
    [InlineData(1000f, 1, false)]
    [InlineData(200f, 3, false)]
    [InlineData(200f, 2, false)]
    [InlineData(200f, 1, true)]
    [InlineData(20f, 1, true)]
    public void A_text_never_leaves_its_box(float width, int maxLines, bool isCut)
    {
        var block = TextBlock.Fit([new(Long)], Font.Text15, width, maxLines);
        Assert.True(block.Width <= width + 0.5f, $"{block.Width} wide");
        Assert.True(block.LineCount <= maxLines);
        Assert.Equal(isCut, block.IsCut);
    }

    [Fact]
    public void A_text_that_nearly_fits_shrinks_one_step_first()
    {
        var width = TextBlock.Set(Long, Font.Text14).Width;
        var block = TextBlock.Fit([new(Long)], Font.Text15, width, 1);
        Assert.Equal(14, block.Font.Size);
        Assert.False(block.IsCut);
    }

    [Theory]
    [InlineData(Long)]
    [InlineData("Тренер по физподготовке")]
    public void A_text_that_is_still_too_long_takes_narrower_letters_before_it_is_cut(string text)
    {
        var block = TextBlock.Fit([new(text)], Font.Text15, TextBlock.Set(text, Font.Text14).Width * 0.9f, 1);
        Assert.Equal(Font.Text14.Size, block.Font.Size);
        Assert.False(block.IsCut);
    }

    [Theory]
    [InlineData("球员球（队长）", "球员球")]
    [InlineData("球员队长。", "球员队")]
    public void Chinese_lines_end_with_no_bracket_and_begin_with_no_stop(string text, string firstLine)
    {
        var width = TextBlock.Set("球", Font.Text15).Width * 4.3f;
        Assert.Equal(firstLine.Length, new Paragraph([new(text)], Font.Text15).EndOfLine(0, width));
    }

    [Fact]
    public void Lines_break_between_words_and_where_the_text_says()
    {
        var block = TextBlock.Set("one\n\ntwo three", Font.Text15, TextBlock.Set("two thr", Font.Text15).Width);
        Assert.Equal(4, block.LineCount);
    }

    [Theory]
    [InlineData("They play 4-4-2", "They play")]
    [InlineData("Ein 3-Jahres", "Ein")]
    [InlineData("The half-time", "The half-")]
    public void Hyphens_end_a_line_between_words_but_not_behind_figures(string text, string firstLine) =>
        Assert.Equal(firstLine.Length, new Paragraph([new(text)], Font.Text15).EndOfLine(0, TextBlock.Set(text, Font.Text15).Width - 3));

    [Fact]
    public void Figures_are_all_of_one_width()
    {
        foreach (var font in new[] { Font.Text15, Font.Bold15, Font.Head22.Counting })
            Assert.Equal(TextBlock.Set("1111", font).Width, TextBlock.Set("0000", font).Width, 0.01f);
    }

    [Theory]
    [InlineData("Ağçayır İstanbul")]
    [InlineData("Łukasz Žižka Sørensen")]
    [InlineData("Привет")]
    public void Letters_of_the_supported_languages_are_there(string text) =>
        Assert.DoesNotContain((ushort)0, TextShaper.Shape(text, Font.Text15).Runs.SelectMany(x => x.Glyphs));

    [Theory]
    [InlineData("19 игроков, M.Diakhaté", 1), InlineData("19 players", 1), InlineData("19名球员", 2)]
    public void Figures_are_set_in_the_font_of_their_words(string text, int fonts) =>
        Assert.Equal(fonts, TextShaper.Shape(text, Font.Text15).Runs.Length);

    [Fact]
    public void Capitals_follow_the_language_and_names_from_abroad_their_own()
    {
        using var world = new TestWorld();
        DataManager.Clubs[0]._clubName = "Minik United";
        var before = Capitals.IsFromAbroad;
        (Texts.Code, Capitals.IsFromAbroad) = ("tr", ForeignNames.Has);
        string[] turkish = [.. new[]
        {
            "sıradaki", "E.Marini", "Demir", "Minik United", "Yeni kulüp: Minik", "Pitchvane", "Alasdair Forbes", "R.Lima", "Geri dön",
        }.Select(Capitals.Of)];
        (Texts.Code, Capitals.IsFromAbroad) = ("en-GB", before);
        Assert.Equal(["SIRADAKİ", "E.MARINI", "DEMİR", "MINIK UNITED", "YENİ KULÜP: MINIK", "PITCHVANE", "ALASDAIR FORBES", "R.LIMA",
            "GERİ DÖN"], turkish);
        Assert.Equal(("IKI", "ANSTOSS"), (Capitals.Of("iki"), Capitals.Of("Anstoß")));
    }

    [Fact]
    public void The_caret_finds_its_way_between_letters()
    {
        var block = TextBlock.Set("Whitlock", Font.Text17);
        for (var i = 0; i <= 8; i++) Assert.Equal(i, block.CharacterAt(block.EdgeOf(i) + 0.2f));
    }
}
