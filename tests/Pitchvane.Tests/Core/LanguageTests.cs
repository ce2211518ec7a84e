using System.Text.RegularExpressions;
using Newtonsoft.Json;

namespace Pitchvane.Tests.Core;

public sealed class LanguageTests
{
    [Theory]
    [InlineData("en", "en-GB"), InlineData("en-GB", "en-GB"), InlineData("en-AU", "en-US")]
    [InlineData("C", "en-US"), InlineData("", "en-US"), InlineData("xx-YY", "en-US")]
    [InlineData("de-AT", "de-DE"), InlineData("pt-BR", "pt"), InlineData("zh-TW", "zh-CN")]
    public void A_new_player_is_addressed_in_the_language_of_his_machine(string machine, string code) =>
        Assert.Equal(code, Languages.Suggest(machine));

    [Theory]
    [InlineData("en-GB", "Tuesday 5 March 2024", "Sat 14 Oct", "1 July 2023", "21st", "1st", "£1,234,567", "7.5", "12%")]
    [InlineData("en-US", "Tuesday, March 5, 2024", "Sat, Oct 14", "July 1, 2023", "21st", "1st", "£1,234,567", "7.5", "12%")]
    [InlineData("de-DE", "Dienstag, 5. März 2024", "Sa, 14. Okt.", "1. Juli 2023", "21.", "1.", "1.234.567 £", "7,5", "12 %")]
    [InlineData("fr-FR", "Mardi 5 mars 2024", "sam. 14 oct.", "1er juillet 2023", "21e", "1er", "1 234 567 £", "7,5", "12 %")]
    [InlineData("it-IT", "Martedì 5 marzo 2024", "sab 14 ott", "1º luglio 2023", "21º", "1º", "1.234.567 £", "7,5", "12%")]
    [InlineData("ru", "Вторник, 5 марта 2024", "сб, 14 окт.", "1 июля 2023", "21-е", "1-е", "1 234 567 £", "7,5", "12%")]
    [InlineData("tr", "5 Mart 2024 Salı", "14 Eki Cmt", "1 Temmuz 2023", "21.", "1.", "£1.234.567", "7,5", "%12")]
    [InlineData("zh-CN", "2024年3月5日星期二", "10月14日周六", "2023年7月1日", "第21名", "第1名", "£1,234,567", "7.5", "12%")]
    public void Figures_are_written_as_the_language_does(
        string language, string full, string brief, string firstDay, string place, string first, string money, string rating, string part)
    {
        using var folder = new OwnFolder();
        Texts.Code = language;
        Assert.Equal([full, brief, firstDay, place, first, money, rating, part],
            new[]
            {
                Locale.FullDate(new(2024, 3, 5)), Locale.ShortDateWithWeekday(new(2023, 10, 14)), Locale.Date(new(2023, 7, 1)),
                Club.GetPositionString(21), Club.GetPositionString(1),
                Utils.GetFormattedCurrency(1_234_567), Locale.Decimal(7.5), Locale.PerCent(12),
            }.Select(x => x.Replace('\u00A0', ' ')));
    }

    [Theory]
    [InlineData("en-GB", "£450,000 £1.25m £62.5m £105m")]
    [InlineData("de-DE", "450.000_£ 1,25_Mio._£ 62,5_Mio._£ 105_Mio._£")]
    [InlineData("ru", "450_000_£ 1,25_млн_£ 62,5_млн_£ 105_млн_£")]
    [InlineData("ko", "£450,000 125만_파운드 6250만_파운드 1억_500만_파운드")]
    [InlineData("zh-CN", "£450,000 125万英镑 6250万英镑 1亿500万英镑")]
    public void Papers_write_sums_in_short(string language, string written)
    {
        using var folder = new OwnFolder();
        Texts.Code = language;
        Assert.Equal(written.Split(' '),
            new long[] { 450_000, 1_249_999, 62_500_000, 105_000_000 }.Select(x => Utils.GetSumInShort(x).Replace('\u00A0', '_')));
    }

    [Theory]
    [InlineData("en-GB", "on Sunday", "on 1 October", "Hart, Lewis and Warren", "N.Frost, head scout", "Home, 15:00")]
    [InlineData("de-DE", "am Sonntag", "am 1. Oktober", "Hart, Lewis und Warren", "N.Frost, Chefscout", "Home, 15:00")]
    [InlineData("fr-FR", "dimanche", "le 1er octobre", "Hart, Lewis et Warren", "N.Frost, recruteur en chef", "Home, 15:00")]
    [InlineData("ru", "в воскресенье", "1 октября", "Hart, Lewis и Warren", "N.Frost, главный скаут", "Home, 15:00")]
    [InlineData("tr", "Pazar günü", "1 Ekim günü", "Hart, Lewis ve Warren", "N.Frost, baş gözlemci", "Home, 15:00")]
    [InlineData("zh-CN", "星期日", "10月1日", "Hart、Lewis和Warren", "首席球探N.Frost", "Home，15:00")]
    public void Words_are_joined_as_the_language_does(
        string language, string weekday, string day, string list, string signature, string aside)
    {
        using var folder = new OwnFolder();
        Texts.Code = language;
        var date = new DateTime(2023, 10, 1);
        Assert.Equal((weekday, day), (Locale.OnWeekday(date), Locale.OnDay(date)));
        Assert.Equal((list, "Hart"), (Locale.ListWithinSentence(["Hart", "Lewis", "Warren"]), Locale.ListWithinSentence(["Hart"])));
        Assert.Equal(signature, Utils.NameWithTitle("N.Frost", Utils.GetRoleString(StaffType.HeadScout)));
        Assert.Equal(aside, Locale.Aside("Home", "15:00"));
    }

    [Theory]
    [InlineData("Hart, Lewis and Warren", "Hart", "Lewis", "Warren")]
    [InlineData("Hart, Lewis and 3 others", "Hart", "Lewis", "Warren", "Featherstonehaugh", "Bell")]
    [InlineData("Featherstonehaugh and 2 others", "Featherstonehaugh", "Lewis", "Warren-Bell")]
    [InlineData("Featherstonehaugh and Featherstonehaugh-Bell", "Featherstonehaugh", "Featherstonehaugh-Bell")]
    public void A_headline_names_as_many_as_it_has_room_for(string written, params string[] names) =>
        Assert.Equal(written, Locale.ListCutShort(names));

    [Theory]
    [InlineData("en-GB", "coin|coins", "0 coins, 1 coin, 1.5 coins, 2 coins, 1,001 coins")]
    [InlineData("fr-FR", "pièce|pièces", "0 pièce, 1 pièce, 1,5 pièce, 2 pièces, 1 001 pièces")]
    [InlineData("ru", "монета|монеты|монет", "0 монет, 1 монета, 11,5 монеты, 2 монеты, 1 001 монета")]
    [InlineData("ru", "монета|монеты|монет", "5 монет, 11 монет, 12 монет, 21 монета, 34 монеты, 112 монет")]
    public void Words_follow_their_numbers(string language, string forms, string counted)
    {
        using var folder = new OwnFolder();
        Texts.Code = language;
        foreach (var expected in counted.Split(", "))
        {
            var figures = expected[..expected.LastIndexOf(' ')].Replace(' ', '\u00A0');
            Assert.Equal(expected, Texts.Get(Phrase.Plain($"{{0}} {{0:{forms}}}"), figures).Replace('\u00A0', ' '));
        }
        Assert.Equal("7", Texts.Get(Phrase.Plain("{0}"), 7));
    }

    [Theory]
    [InlineData("은|는", "Skelmoor Town은, Warren은, N.Scott은, T.Porter는, AC는, 김철수는, 6은, 2는, 100은, £1,200는")]
    [InlineData("으로|로", "서울로, 부산으로, Hill로, 제주로, 7로, 3으로, 9로")]
    public void Korean_particles_follow_the_last_sound(string forms, string written)
    {
        using var folder = new OwnFolder();
        Texts.Code = "ko";
        foreach (var expected in Regex.Split(written, ", "))
            Assert.Equal(expected, Texts.Get(Phrase.Plain($"{{0}}{{0:{forms}}}"), Regex.Replace(expected, "(은|는|으로|로)$", "")));
    }

    [Theory]
    [InlineData("it-IT", "fino al {0}", "8 maggio", "fino all'8 maggio"), InlineData("it-IT", "Il {0}", "11 maggio", "L'11 maggio")]
    [InlineData("it-IT", "il {0}", "18 maggio", "il 18 maggio"), InlineData("it-IT", "a {0}", "Ashby", "ad Ashby")]
    [InlineData("fr-FR", "les fans de {0}", "Ashby", "les fans d’Ashby"), InlineData("fr-FR", "que {0}", "N.Hart", "que N.Hart")]
    [InlineData("es", "Hart y {0}", "Iglesias", "Hart e Iglesias"), InlineData("es", "Hart y {0}", "Iago", "Hart y Iago")]
    [InlineData("de-DE", "Heute seid ihr {0}.", "5.", "Heute seid ihr 5.")]
    [InlineData("de-DE", "Fans von {0}", "FC Ashby", "Fans vom FC Ashby"), InlineData("de-DE", "bei {0}", "Ashby", "bei Ashby")]
    [InlineData("fr-FR", "À {0}", "SC Ashby", "Au SC Ashby"), InlineData("fr-FR", "fans de {0}", "AS Ashby", "fans de l’AS Ashby")]
    [InlineData("de-DE", "zu {0}", "SG Ashby", "zur SG Ashby"), InlineData("de-DE", "bei {0}", "TSG Ashby", "bei der TSG Ashby")]
    [InlineData("fr-FR", "à {0}", "Stade Ashby", "au Stade Ashby"), InlineData("fr-FR", "de {0}", "Union Ashby", "de l’Union Ashby")]
    public void Words_yield_to_what_follows_them(string language, string sentence, string filling, string written)
    {
        using var folder = new OwnFolder();
        Texts.Code = language;
        Assert.Equal(written, Texts.Get(Phrase.Plain(sentence), filling));
    }

    [Theory]
    [InlineData("ru", "Июль 2023", "июля 2023"), InlineData("de-DE", "Juli 2023", "Juli 2023"), InlineData("zh-CN", "2023年7月", "2023年7月")]
    public void A_month_looks_different_after_since_and_until(string language, string alone, string withinSentence)
    {
        using var folder = new OwnFolder();
        Texts.Code = language;
        Assert.Equal((alone, withinSentence),
            (Locale.MonthAndYear(new(2023, 7, 1)), Locale.MonthAndYearWithinSentence(new(2023, 7, 1))));
    }

    [Theory]
    [InlineData("en-GB", "Avoid relegation", "Target: {0:small}", "Target: avoid relegation")]
    [InlineData("en-GB", "passing football", "{0:capital} is it", "Passing football is it")]
    [InlineData("tr", "İlk dört", "Hedef: {0:small}", "Hedef: ilk dört")]
    [InlineData("de-DE", "U23-Trainer", "Neuer {0:small}", "Neuer U23-Trainer")]
    public void Words_look_different_inside_of_a_sentence(string language, string words, string sentence, string written)
    {
        using var folder = new OwnFolder();
        Texts.Code = language;
        Assert.Equal(written, Texts.Get(Phrase.Plain(sentence), words));
    }

    [Fact]
    public void What_the_world_names_in_english_is_read_in_the_players_language()
    {
        using var career = new CareerWorld("Solmouth");
        Texts.Code = "de-DE";
        Assert.Equal(["2. Qualifikationsrunde", "3. Runde", "Viertelfinale", "Halbfinale", "Finale"],
            new[] { 2, 5, 8, 9, 10 }.Select(x => CompetitionManager.GetRoundName("E_1C", x)));
        DateManager.SetDate(new DateTime(2023, 10, 31));
        Assert.Contains("Oktober", Letter.Of(new Mail(Mail.MailType.MonthlyAwards, "x", 3)).Text);
    }

    [Fact]
    public void Americans_read_their_own_spelling()
    {
        using var folder = new OwnFolder();
        Texts.Code = "en-US";
        var british = new Regex(@"(?<!\{)\b(queue|spelt|learnt|practis|(apolog|organ|real|recogn)is(e|ing)|travell|defence|centre"
            + @"|pre-season|half-time|kick-off|(col|rum|fav|hon|neighb|behavi)our)", RegexOptions.IgnoreCase);
        Assert.Empty(Texts.Keys.Where(x => british.IsMatch(Texts.Get(x))).Select(x => $"{x}: {Texts.Get(x)}"));
    }

    /// <summary>Of two texts with the same name only one is ever seen.</summary>
    [Fact]
    public void No_text_is_written_twice()
    {
        var twice = Texts.Languages.SelectMany(language =>
            Directory.GetFiles(Path.Combine(Assets.Root, "texts", language), "*.json").SelectMany(ReadKeys)
                .GroupBy(x => x).Where(x => x.Count() > 1).Select(x => $"{language} {x.Key}"));
        Assert.Empty(twice);

        static IEnumerable<string> ReadKeys(string file)
        {
            using var reader = new JsonTextReader(new StreamReader(file));
            while (reader.Read())
                if (reader.TokenType == JsonToken.PropertyName) yield return (string)reader.Value!;
        }
    }

    [Fact]
    public void A_career_is_the_same_in_every_language()
    {
        Assert.Equal(PlayIn("en-GB"), PlayIn("tr"));

        static string PlayIn(string language)
        {
            using var career = new CareerWorld("Solmouth");
            Texts.Code = language;
            career.PlayUntil(new(2023, 7, 5));
            DataManager.SaveGame();
            return File.ReadAllText(DataManager.GlobalFilePath + "Seal.txt");
        }
    }

    [Theory]
    [InlineData("en-GB", "Adams Élan Ödegaard Olsen Østby Zanetti")]
    [InlineData("es", "Nunes Nuno Núñez Olmo")]
    [InlineData("tr", "Ilgaz Işık İnce Osman Özil Sarı Şahin")]
    [InlineData("ru", "Аргентина Ёлкино Йемен Россия")]
    [InlineData("zh-CN", "阿根廷 巴西 德国 法国 英格兰")]
    public void Names_stand_in_the_order_of_the_language(string language, string names)
    {
        using var folder = new OwnFolder();
        Texts.Code = language;
        Assert.Equal(names.Split(' '), names.Split(' ').Reverse().OrderBy(Alphabet.KeyOf, StringComparer.Ordinal));
    }

    [Theory]
    [InlineData("E.Cáceres", "e.caceres")]
    [InlineData("İ.Yıldız", "i.yildiz")]
    [InlineData("Ł.Nørgård-Weiß", "l.norgard-weis")]
    public void A_name_is_found_without_its_marks(string name, string typed)
    {
        Assert.Equal(typed, Alphabet.PlainOf(name));
        Assert.True(Alphabet.HasPlain(name, typed[2..]));
        Assert.False(Alphabet.HasPlain(name, typed + "s"));
    }
}
