namespace Pitchvane.Tests.Squads;

public class PlayerRecordTests
{
    private static Player MakePlayer() => new()
    {
        _pID = -5,
        _playerName = "Ö.Şahin",
        _dob = new DateTime(2000, 1, 1),
        _countryID = Country.Turkey,
        _clubID = 71,
        _wage = 12_000,
        _contractStartDate = new DateTime(2022, 7, 1),
        _contractEnd = 2026,
        _position = PlayingPosition.LM,
        _preferredPlaystyle = 3,
        _morale = 61.5f,
        _moraleChange = -2,
        _aggression = 44,
        _baseLevel = 72,
        _fitness = 88,
        _matchSharpness = 77,
        m_goalkeeping = 1,
        m_defending = 2,
        m_midfielding = 3,
        m_attacking = 4,
        m_finishing = 5,
        _crossing = 6,
        m_pace = 7,
        _cumulativeGrowth = 0.4f,
        _avatarID = 123456789,
        _listedValue = 5_000_000,
        _transferState = 4,
        _overall = 71.25f,
        _lastClubID = 8,
        _squadStatus = SquadStatus.Prospects,
        _banDuration = 2,
        _lastFitnessUpdate = 300,
        _injuryIndex = 12,
        _secondaryPosition = PlayingPosition.Count,
        _personality = 80,
        _behaviour = 81,
        _loanExpiryMonth = 12,
        _totalMatchesPlayedForClub = 99,
        _shirtNumber = 17,
        _dominantFoot = Side.LeftPrefersRight,
        _weight = 75,
        _height = 180,
        _lastClubMatchStartTime = 600,
        _onInternationalDuty = true,
        _retiring = true,
        _wontRenew = true,
        _potentialScouted = true,
        _canRecallFromLoan = true,
        _optionToBuy = true,
        _isToLeave = true,
        _seasonStats = new PlayerSeasonStats { _matchesPlayed = 7, _assists = 300, _subbedOn = -1, _fouls = 9, _starPlayer = 4 },
    };

    private static Player Read(byte[] bytes)
    {
        var player = new Player();
        Assert.Equal(bytes.Length, player.Deserialize(bytes));
        return player;
    }

    [Fact]
    public void A_record_comes_back_as_it_was_with_every_field_in_its_place()
    {
        var bytes = MakePlayer().Serialize();
        var name = bytes.Length - 118;
        Assert.Equal(9, name);
        var fields = bytes.AsSpan(4 + name);
        Assert.Equal(36526, BitConverter.ToInt32(fields));
        Assert.Equal((6, 7), (fields[43], fields[44])); // crossing stands before pace
        Assert.Equal(71.25f, BitConverter.ToSingle(fields[58..]));
        Assert.Equal(300, BitConverter.ToUInt16(fields[73..]));
        Assert.Equal(127, fields[112]);
        Assert.Equal(bytes, Read(bytes).Serialize());
    }

    [Fact]
    public void A_damaged_record_is_refused_wherever_it_is_cut()
    {
        var bytes = MakePlayer().Serialize();
        for (var length = 0; length < bytes.Length; length++)
            Assert.Throws<InvalidDataException>(() => Read(bytes[..length]));
        bytes[4 + 9 + 18] = 14; // no position
        Assert.Throws<InvalidDataException>(() => Read(bytes));
    }

    [Fact]
    public void Values_that_no_rule_could_have_made_are_put_right()
    {
        Rng.Seed(1);
        var broken = MakePlayer();
        broken._preferredPlaystyle = 5;
        broken._morale = broken._moraleChange = broken._fitness = broken._matchSharpness = float.NaN;
        broken._weight = broken._height = 0;
        broken._injuryIndex = 48;
        var read = Read(broken.Serialize());
        Assert.InRange(read._preferredPlaystyle, 1, 4);
        Assert.Equal((50, 0, 60, 70), (read._morale, read._moraleChange, read._fitness, read._matchSharpness));
        Assert.InRange(read._weight, 75, 90);
        Assert.InRange(read._height, 150, 180);
        Assert.False(read.IsInjured());
    }

    [Theory]
    [InlineData(1234, 1200)]
    [InlineData(1250, 1200)]
    [InlineData(1350, 1400)]
    [InlineData(975, 1000)]
    public void Wages_are_kept_as_round_figures(int wage, int kept) => Assert.Equal(kept, new Player { _wage = wage }._wage);
}
