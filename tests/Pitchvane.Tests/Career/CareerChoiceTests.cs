using static Pitchvane.Game.MatchDayPrePressConference;
using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Tests.Career;

public sealed class CareerChoiceTests : IDisposable
{
    private readonly CareerWorld world = new(role: UserRole.Director);
    private readonly Club club = DataManager.Clubs.Find(x => x._countryID == Country.England && x._tier == 2)!;

    public CareerChoiceTests() => world.Game.SetClub(club, 3, customClub: false, anyClubMode: false, UserRole.Director);

    public void Dispose() => world.Dispose();

    [Fact]
    public void The_managers_word_stands_between_the_user_and_his_football()
    {
        var user = DataManager.CurrentUser!;
        var manager = club.GetStaffMember(StaffType.Manager)!;
        var other = manager._preferredPlaystyle % 4 + 1;
        user._managerHireConditions = ManagerControl.Philosophy;
        Assert.True(CareerChoices.NeedsManagersWord(other));
        Assert.False(CareerChoices.NeedsManagersWord(manager._preferredPlaystyle));

        var before = user.PreferredPlaystyle;
        CareerChoices.SetPhilosophy(other);
        Assert.Equal(before, user.PreferredPlaystyle);

        manager.morale = 80;
        CareerChoices.ForcePhilosophy(other);
        Assert.Equal(other, user.PreferredPlaystyle);
        Assert.True(manager.morale < 80);
    }

    /// <summary>Whoever follows the highlighted answer changes nothing; the others say what they cost.</summary>
    [Theory, InlineData(UserRole.Director), InlineData(UserRole.Manager)]
    public void The_football_that_is_played_is_offered_first(UserRole role)
    {
        foreach (var style in (sbyte[])[3, 2])
        {
            world.Game.SetClub(null, -1, customClub: false, anyClubMode: false, role);
            club._staffController._allStaff[0] = DataManager.Staffs.Find(x => x is { IsFreeAgent: false, _position: StaffType.Manager })!;
            club.GetStaffMember(StaffType.Manager)!._preferredPlaystyle = style;
            world.Game.SetClub(club, 3, customClub: false, anyClubMode: false, role);
            var talk = TickerTapeList.Messages.First(x => x.panelType == TickerTapeEntry.TickerTapePanelType.BoardSetPhilosophy);
            var answers = Replies.To(talk);
            Assert.Equal(Utils.GetPlayingStyleString(style), $"{answers[0].Caption}");
            Assert.StartsWith(Texts.Get("UI_StyleAsNow"), $"{answers[0].Note}");
            Assert.All(answers.Skip(1), x => Assert.DoesNotContain(Texts.Get("UI_StyleAsNow"), $"{x.Note}"));
            answers[0].Choose();
            Assert.Contains(TickerTapeList.Messages, x => x.panelType == TickerTapeEntry.TickerTapePanelType.BoardPhilosopyResponse1);
            Assert.Equal(style, club.GetStaffMember(StaffType.Manager)!._preferredPlaystyle);
            Assert.DoesNotContain(TickerTapeList.Messages, x => x.panelType == TickerTapeEntry.TickerTapePanelType.ManagerAdoptPlaystyle);
        }
    }

    /// <summary>Nobody has chosen the football of a caretaker's side: it is the one that most men like.</summary>
    [Fact]
    public void After_a_caretaker_the_men_s_own_football_is_advised()
    {
        world.Game.SetClub(null, -1, customClub: false, anyClubMode: false, UserRole.Manager);
        var players = club._squadController._allPlayers;
        var liked = (sbyte)(club._playingStyle % 4 + 1);
        foreach (var (i, player) in players.Index()) player._preferredPlaystyle = i % 3 == 0 ? club._playingStyle : liked;
        club._staffController.Fire(club.GetStaffMember(StaffType.Manager)!, severance: false, retiring: false, firedByBoard: true);
        world.Game.SetClub(club, 3, customClub: false, anyClubMode: false, UserRole.Manager);
        var talk = TickerTapeList.Messages.First(x => x.panelType == TickerTapeEntry.TickerTapePanelType.BoardSetPhilosophy);
        var advised = Replies.To(talk)[0];
        Assert.Equal(Utils.GetPlayingStyleString(liked), $"{advised.Caption}");
        advised.Choose();
        Assert.DoesNotContain(TickerTapeList.Messages,
            x => x.panelType == TickerTapeEntry.TickerTapePanelType.BoardPhilosopyResponse2);
    }

    [Fact]
    public void Before_his_first_match_a_new_manager_is_asked_what_he_promises()
    {
        world.Game.SetClub(club, 3, customClub: false, anyClubMode: false, UserRole.Manager);
        Assert.Equal(PreConferenceType.PressConfYouAppointMan, (PreConferenceType)DataManager.UserMsgData()!.PendingPreMatchQuestion);
    }

    [Fact]
    public void A_free_hand_asks_the_manager_later()
    {
        var user = DataManager.CurrentUser!;
        var manager = club.GetStaffMember(StaffType.Manager)!;
        var other = manager._preferredPlaystyle % 4 + 1;
        (user._managerHireConditions, manager._personality) = (ManagerControl.None, 1);
        CareerChoices.SetPhilosophy(other);
        Assert.Equal(other, user.PreferredPlaystyle);
        Assert.Contains(TickerTapeList.Messages,
            x => x is { panelType: TickerTapeEntry.TickerTapePanelType.ManagerAdoptPlaystyle, delay: 3 });
    }
}
