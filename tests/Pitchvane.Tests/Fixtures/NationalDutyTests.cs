namespace Pitchvane.Tests;

public sealed class NationalDutyTests : IDisposable
{
    private readonly CareerWorld world = new("Calderport", PVXUser.UserRole.Manager);

    public void Dispose() => world.Dispose();

    [Fact]
    public void Whoever_left_hurt_was_not_hurt_by_his_country()
    {
        var hurt = world.Game._myClub!._squadController._allPlayers[0];
        hurt.InjurePlayer(20);
        hurt._onInternationalDuty = true;
        MailManager.AddMail(Mail.MailType.InternationalCallups, "The Board", 14, 0, Mail.WantsAttention, fixedString: hurt._playerName);
        DateManager.SetDate(new DateTime(2023, 9, 4));
        LongWork.Finish(CompetitionManager.CheckInternationalSchedule(DateManager.gameDate));
        Assert.False(hurt._onInternationalDuty);
        Assert.False(TickerTapeList.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.InjuredOnDuty));
        Assert.DoesNotContain(MailManager.GetMail(unreadOnly: false), x => x._mailType == Mail.MailType.InternationalCallups);
    }

    [Fact]
    public void Two_tournaments_that_end_on_one_day_send_everybody_home_in_one_letter()
    {
        var squad = world.Game._myClub!._squadController._allPlayers;
        (squad[0]._countryID, squad[1]._countryID) = (Country.Brazil, Country.France);
        squad[0]._onInternationalDuty = squad[1]._onInternationalDuty = true;
        DateManager.SetDate(new DateTime(2024, 7, 1));
        LongWork.Finish(CompetitionManager.CheckInternationalSchedule(DateManager.gameDate));
        Assert.Single(MailManager.GetMail(unreadOnly: false), x => x._mailType == Mail.MailType.PlayersReturn);
    }

    [Fact]
    public void Only_an_under_23_side_that_exists_has_to_do_without_its_internationals()
    {
        world.Game._myClub!._staffController._allStaff[(int)StaffType.U23Manager] = null;
        MailManager.AddMail(Mail.MailType.InternationalCallupsU21, "The Board", 14, 0, Mail.WantsAttention, fixedString: "A");
        Assert.Equal(Texts.Get("E_InternationalCallups", "A"), Letter.Of(MailManager.GetMail(unreadOnly: false)[^1]).Text);
    }
}
