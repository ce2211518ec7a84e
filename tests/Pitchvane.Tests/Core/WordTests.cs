using static Pitchvane.Game.Country;

namespace Pitchvane.Tests.Core;

public sealed class WordTests : IDisposable
{
    public void Dispose() => DataManager.CurrentUser = null;

    [Theory]
    [InlineData(25, 0), InlineData(75, 100), InlineData(125, 100), InlineData(-75, -100), InlineData(-125, -100), InlineData(975, 1000)]
    [InlineData(1025, 1000), InlineData(1150, 1200), InlineData(1250, 1200), InlineData(5250, 5000), InlineData(7750, 8000)]
    [InlineData(123_456, 120_000), InlineData(12_345_678, 12_000_000)]
    public void Money_is_quoted_in_round_sums(float amount, float quoted) => Assert.Equal(quoted, Utils.RoundToSignificantFigure(amount));

    [Fact]
    public void Money_and_records_are_written_out()
    {
        Assert.Equal("£0", Utils.GetFormattedCurrency(0));
        Assert.Equal("−£1,234,567", Utils.GetFormattedCurrency(-1_234_567));
        Assert.Equal("£2.50", Utils.GetFormattedPriceCurrency(2.5));
        Assert.Equal((1000, 500, 50), (Utils.GetSignificantFigureInterval(10_000, true), Utils.GetSignificantFigureInterval(10_000, false),
            Utils.GetSignificantFigureInterval(999, true)));
        var record = new PVXUser.ClubRecord { _played = 10, _won = 5, _drawn = 3, _lost = 2, _points = 18, _leaguePlayed = 10 };
        Assert.Equal("P 10    W 5    D 3    L 2    1.80", Utils.GetRecordAsString(record));
        Assert.Equal("{0} and {1}", Texts.Get(Phrase.Plain("{0} and {1}"), "one"));
    }

    /// <summary>What a switch forgets or misspells comes out empty or as its own key.</summary>
    [Fact]
    public void Every_value_has_its_words()
    {
        var sentences = Texts.Keys.Select(x => Texts.Get(x)).ToHashSet();
        All<StaffType>(Utils.GetRoleString, StaffType.Max);
        All<StaffType>(Utils.GetStaffTypeString, StaffType.Max);
        All<StaffType>(StaffController.GetStaffRoleString, StaffType.Max);
        All<Mentality>(Utils.GetMentalityString, Mentality.Count);
        All<DefensiveTactic>(Utils.GetTacticString, DefensiveTactic.Count);
        All<ShootingTactic>(Utils.GetShootingTacticString, ShootingTactic.Count);
        All<Final3rdTactic>(Utils.GetFinal3rdTacticString, Final3rdTactic.Count);
        All<ExploitTactic>(Utils.GetExploitTacticString, ExploitTactic.Count);
        All<PlayStyle>(Utils.GetPlayingStyleString, PlayStyle.max);
        All<Utils.ContractStatus>(Utils.GetContractStatusString);
        All<ExpectedFinish>(x => Utils.GetExpectedFinishAsString(x, England));
        foreach (var number in Enumerable.Range(0, 101)) Check(Utils.GetMoraleString(number), Utils.GetDressingRoomString(number));
        foreach (var number in Enumerable.Range(1, 5)) Check(Utils.GetPersonalityString(number));
        foreach (var nation in Enum.GetValues<Country>())
        {
            if (nation == Max || (nation != Other && (int)nation % 100 == 0)) Assert.Empty(Utils.GetCountryString(nation));
            else Check(Utils.GetCountryString(nation));
        }
        Assert.Equal("5-4-1", Utils.GetFormationString(FormationID.Count - 1));

        void All<T>(Func<T, string> say, params T[] without) where T : struct, Enum
        {
            foreach (var value in Enum.GetValues<T>().Except(without)) Check(say(value));
        }

        void Check(params string[] words) => Assert.All(words, x => Assert.Contains(x, sentences));
    }

    [Theory]
    [InlineData("#FF000080", 1, 0, 0, 128 / 255f), InlineData("FF0000", 1, 0, 0, 1), InlineData("", 0.5f, 0.5f, 0.5f, 1)]
    [InlineData("pink!!", 0.5f, 0.5f, 0.5f, 1)]
    public void Colours_are_read(string hex, float red, float green, float blue, float alpha) =>
        Assert.Equal(new Color(red, green, blue, alpha), Utils.HexToColor(hex));

    [Fact]
    public void Colours_are_written() => Assert.Equal("FF0080", Utils.ColorToHex(new Color(1, 0, 128 / 255f, 0.3f)));

    [Theory]
    [InlineData(Max, Other, false, false), InlineData(Wales, EuropeEU, true, false), InlineData(Egypt, Africa, false, true)]
    [InlineData(Jamaica, ACP, false, true), InlineData(Japan, Asia, false, false)]
    public void Countries_lie_in_regions(Country country, Country region, bool inEU, bool african) => Assert.Equal((region, inEU, african),
        (Utils.GetRegionFromCountry(country), Utils.IsEUCountry(country), Utils.IsAfricanCountry(country)));

    [Theory]
    [InlineData(Brazil, 78, null, false), InlineData(Brazil, 79, null, true), InlineData(Norway, 73, null, true)]
    [InlineData(Japan, 69, null, false), InlineData(Brazil, 60, Scotland, true), InlineData(Brazil, 60, Spain, false)]
    public void Work_permits_go_to_the_good_and_to_those_who_are_here(Country from, float rating, Country? playsIn, bool granted)
    {
        var player = new Player { _countryID = from, _overall = rating, _dob = new DateTime(1995, 1, 1) };
        if (playsIn is { } country) player._currentClub = new Club { _countryID = country };
        Assert.Equal(granted, Utils.WillPlayerBeGrantedWorkPermit(player));
    }

    [Fact]
    public void Agents_shut_the_door_after_awful_bids_and_open_it_again()
    {
        DataManager.CurrentUser = new PVXUser();
        var player = new Player { _preferredPlaystyle = 4 };
        Assert.Equal("D.Ferrow", Utils.GetAgentName(player, false));
        DataManager.CurrentUser.userMoraleData.agentConfidenceInYou[Utils.GetAgent(player)] = 45;
        Utils.DropAgentConfidenceOnAwfulBid(player._preferredPlaystyle);
        Assert.True(Utils.HasAgentLostConfidenceInYou(player));
        Assert.Equal(5, Utils.GetAgentConfidenceInYou(4));
        for (var day = 0; day < 100; day++) Utils.UpdateAllAgentsConfidenceInYou();
        Assert.Equal(70, Utils.GetAgentConfidenceInYou(4));
        Utils.BoostAgentConfidenceOnBribe(player);
        Assert.Equal(100, Utils.GetAgentConfidenceInYou(4));
        Assert.Equal(("V.Quillan", "Roland Feist", ""), (Utils.GetAgentName(4), Utils.GetAgentName(10), Utils.GetAgentName(12)));
    }
}
