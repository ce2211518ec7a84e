namespace Pitchvane.Tests.Clubs;

public sealed class ClubRecordTests
{
    [Fact]
    public void Every_byte_of_the_money_comes_back()
    {
        var bytes = new byte[FinanceController.recordSize];
        for (var i = 0; i < bytes.Length; i++) bytes[i] = (byte)(i * 7 % 63);
        bytes[289] = 1;
        var money = new FinanceController();
        Assert.Equal(bytes.Length, money.Deserialize(bytes));

        Assert.Equal(BitConverter.ToInt32(bytes, 1), money._balance);
        Assert.Equal(BitConverter.ToInt32(bytes, 137), money._seasonTotalTicketPrice);
        Assert.Equal(BitConverter.ToInt32(bytes, 285), money._lastYearsCompetitionIncome);
        Assert.Equal(BitConverter.ToInt32(bytes, 318), money._sponsorshipExpiryYears[1]);
        Assert.Equal(BitConverter.ToInt32(bytes, 510), money._netLoansRecieved);
        Assert.All(money._stadiumAdvertisingIds, x => Assert.InRange(x, 0, SponsorshipManager.sponsors.Length - 1));

        // Sponsors were brought back into the list; all else is as it was.
        var written = money.Serialize();
        Assert.Equal(bytes[..290], written[..290]);
        Assert.Equal(bytes[314..362], written[314..362]);
        Assert.Equal(bytes[402..], written[402..]);
    }

    [Fact]
    public void Every_line_of_the_ledger_is_saved()
    {
        var money = new FinanceController();
        var lines = Enum.GetValues<LedgerLine>();
        foreach (var line in lines) (money[line].LastWeek, money[line].Season) = (100 + (int)line, 1_000 + (int)line);
        var read = new FinanceController();
        read.Deserialize(money.Serialize());
        Assert.All(lines, x => Assert.Equal((100 + (int)x, 1_000 + (int)x), (read[x].LastWeek, read[x].Season)));
    }

    [Fact]
    public void Sponsors_beyond_the_list_wrap_and_empty_slots_stay_empty()
    {
        Assert.Equal(40, SponsorshipManager.sponsors.Length);
        var money = new FinanceController();
        money._stadiumAdvertisingIds[2] = 47;
        var read = new FinanceController();
        read.Deserialize(money.Serialize());
        Assert.Equal([-1, -1, 7, -1], read._stadiumAdvertisingIds[..4]);
    }

    [Fact]
    public void A_club_comes_back_with_its_goals_and_a_cut_record_is_refused()
    {
        var club = new Club { _clubID = 36, _clubName = "Näsby", _tier = 1, _boardType = 4, _color1 = "A3161F", _fanbase = 812_345 };
        club._seasonStats.goalsScored["E_1"] = 44;
        club._seasonStats.goalsScored["E_1C"] = 3;
        club._financeController._balance = -5;
        var bytes = club.Serialize();
        var read = new Club();
        Assert.Equal(bytes.Length, read.Deserialize(bytes));
        Assert.Equal(("Näsby", "A3161F", "", 812_345, 4), (read._clubName, read._color1, read._color2, read._fanbase, read._boardType));
        Assert.Equal(club._seasonStats.goalsScored, read._seasonStats.goalsScored);
        Assert.Equal(-5, read._financeController._balance);

        for (var length = 0; length < bytes.Length; length++)
            Assert.Throws<InvalidDataException>(() => new Club().Deserialize(bytes[..length]));
    }
}
