namespace Pitchvane.Tests.Clubs;

public sealed class SponsorTests : IDisposable
{
    private readonly MoneyWorld world = new(2, PVXUser.UserRole.Director);

    public SponsorTests() => MoneyWorld.Hire(StaffType.CommercialManager, 70);

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(125, 120)]
    [InlineData(175, 180)]
    [InlineData(250, 250)]
    [InlineData(1_050, 1_000)]
    public void Sponsors_pay_round_sums(float amount, int rounded) => Assert.Equal(rounded, FinanceController.RoundSponsorship(amount));

    /// <summary>In percent of what a club of its size is worth to sponsors.</summary>
    [Theory]
    [InlineData(SponsorshipType.Kit, 20)]
    [InlineData(SponsorshipType.ShirtS, 30)]
    [InlineData(SponsorshipType.Partner1, 10)]
    [InlineData(SponsorshipType.Partner2, 8)]
    [InlineData(SponsorshipType.Partner3, 5)]
    public void The_name_on_the_shirt_pays_most_and_the_last_partner_least(SponsorshipType type, int share) => Assert.Equal(share,
        MathF.Round(100f * MoneyWorld.Money.GetBaseSponsorshipAmount(type, true)
            / MoneyWorld.Money.GetBaseSponsorshipAmount(SponsorshipType.max, true)));

    [Fact]
    public void Nobody_sponsors_a_club_twice()
    {
        var money = MoneyWorld.Money;
        for (var i = 0; i < 6; i++) money._sponsorshipIds[i] = i;
        for (var i = 0; i < 10; i++) money._stadiumAdvertisingIds[i] = 6 + i;
        for (var i = 0; i < 200; i++)
        {
            Assert.InRange(SponsorshipManager.GenerateRandomSponsor(MoneyWorld.Club), 16, 39);
            Assert.InRange(SponsorshipManager.GetNextRandomSponsor(MoneyWorld.Club, 39), 16, 18);
        }
        Assert.Equal(-1, SponsorshipManager.GenerateRandomSponsor([.. Enumerable.Range(0, 40)]));
    }

    [Fact]
    public void A_sponsor_who_is_turned_down_on_the_phone_leaves_his_place_to_the_next()
    {
        var call = new SponsorCall(MoneyWorld.Club, new(SponsorshipType.Kit, Sponsor: 3, AWeek: 1_000_000, Years: 2, OffersLeft: 3));
        call.Disagree();
        call.End();
        Mail.MailType[] offers = [Mail.MailType.SponsorOfferGood, Mail.MailType.SponsorOfferNotGood];
        Assert.Single(offers, MailManager.DoesMailExist);
    }

    [Fact]
    public void A_club_far_below_its_target_loses_its_sponsor_and_finds_another()
    {
        var (club, money) = (MoneyWorld.Club, MoneyWorld.Money);
        money.UpdateSponsorship(SponsorshipType.Kit, 3, 2025, 10_000);
        (club._leagueRank, club._expectedRank) = (9, 2);
        for (var day = new DateTime(2025, 6, 20); day <= new DateTime(2025, 6, 30); day = day.AddDays(1))
        {
            DateManager.SetDate(day);
            money.CheckSponsorshipRenewals();
            if (day.Day == 29) Assert.True(MailManager.DoesMailExist(Mail.MailType.SponsorNoRenewal));
        }
        Assert.Equal(-1, money.GetSponsor(SponsorshipType.Kit));
        Assert.Equal(Mail.MailType.SponsorshipExpired, MailManager.GetMail(false)[0]._mailType);
        var offer = MailManager.GetMail(false)[1];
        Assert.Contains(offer._mailType, new[] { Mail.MailType.SponsorOfferGood, Mail.MailType.SponsorOfferNotGood });
        var usual = money.GetBaseAmountForNewContract(SponsorshipType.Kit);
        Assert.InRange(SponsorTerms.Of(offer).AWeek, usual - 100, usual * 1.3 + 100);
    }

    /// <summary>Also to whoever has taken over the club on the evening of the last day.</summary>
    [Theory]
    [InlineData("2025-06-30")]
    [InlineData("2025-07-01")]
    public void Where_nobody_sells_no_offer_is_promised(string day)
    {
        MoneyWorld.Club._staffController._allStaff[(int)StaffType.CommercialManager] = null;
        MoneyWorld.Money.UpdateSponsorship(SponsorshipType.Kit, 3, 2025, 10_000);
        DateManager.SetDate(DateTime.Parse(day));
        MoneyWorld.Money.CheckSponsorshipRenewals();
        var expired = Assert.Single(MailManager.GetMail(false));
        var words = string.Format(Texts.Get("E_SponsorshipExpiredNoSeller"), SponsorshipManager.GetSponsorShipTypeString(0));
        Assert.Equal(("The Board", words), (expired._sender.Key, Letter.Of(expired).Text));
    }

    [Fact]
    public void For_a_manager_the_commercial_manager_signs()
    {
        MoneyWorld.User.userRole = PVXUser.UserRole.Manager;
        DateManager.SetDate(new DateTime(2024, 7, 3));
        MoneyWorld.Money.CheckSponsorshipRenewals();
        Assert.DoesNotContain(-1, MoneyWorld.Money._sponsorshipIds[..5]);
        Assert.Equal(-1, MoneyWorld.Money.GetSponsor(SponsorshipType.NamingRights));
        Assert.Equal(5, MoneyWorld.Money._sponsorshipIds[..5].Distinct().Count());
    }

    /// <summary>Signed in October or in March: a third at once, the rest as the next seasons begin.</summary>
    [Theory]
    [InlineData("2024-10-05")]
    [InlineData("2025-03-05")]
    public void The_grounds_name_brings_what_the_letter_says(string signed)
    {
        var (money, day) = (MoneyWorld.Money, DateTime.Parse(signed));
        DateManager.SetDate(day);
        money._remainingStadiumNamingRightsOffers = 1;
        while (!MailManager.DoesMailExist(Mail.MailType.NamingRightsOffer)) money.UpdateStadiumAdvertoserEmails();
        var offer = MailManager.GetMail(false).First(x => x._mailType == Mail.MailType.NamingRightsOffer);
        Letter.Of(offer).Answers[^1].Choose();
        for (var year = 2025; year < 2030; year++)
        {
            DateManager.SetDate(new DateTime(year, 6, 7));
            money.StartSeasonSponsorship();
        }
        Assert.InRange(NamingTerms.Of(offer).Price - money._twSponsorshipIncome, 0, 2);
    }

    [Fact]
    public void A_season_fills_the_boards_and_pays_them_at_once()
    {
        var money = MoneyWorld.Money;
        MoneyWorld.User.leaveAddBoardsToStaff = true;
        DateManager.SetDate(new DateTime(2024, 7, 1));
        money.StartSeasonSponsorship();
        Assert.Equal(2 * money.GetNumStadiumAdvertisingSlots(), money._remainingStadiumAdvertisingOffers);
        for (var day = 0; day < 200; day++) money.UpdateStadiumAdvertoserEmails();
        Assert.False(money.IsStadiumAdvertisingSlotAvailable());
        Assert.Equal(money._stadiumAdvertisingRevenue.Sum(), money._twSponsorshipIncome);
        Assert.Equal([-1, -1], money._stadiumAdvertisingIds[8..]);
    }
}
