using Pitchvane.Tests.Diary;
using Pitchvane.Tests.Squads;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests.Clubs;

/// <summary>What a manager decides by himself while the user sits in the boardroom.</summary>
public sealed class ManagersHabitTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly Club ours = SquadWorld.AddClub(1), theirs = SquadWorld.AddClub(2);
    private readonly Staff manager;

    public ManagersHabitTests()
    {
        SquadWorld.Start(ours);
        manager = ours.GetStaffMember(StaffType.Manager)!;
        manager.SetContract(DateManager.gameDate.AddYears(-1), DateManager.gameDate.AddYears(1));
        (ours._clubRating, theirs._clubRating, theirs._playingStyle) = (70, 70, (int)PlayStyle.Direct);
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(3, false, PlayStyle.Direct, ManagerWantsFocusDefending)]
    [InlineData(3, true, PlayStyle.Direct, ManagerWantsFocusAttacking)]
    [InlineData(4, true, PlayStyle.Direct, ManagerWantsFocusDefending)]
    [InlineData(-9, true, PlayStyle.Possession, ManagerWantsFocusPossession)]
    [InlineData(-3, true, PlayStyle.Direct, ManagerWantsFocusFinishing)]
    [InlineData(0, false, PlayStyle.Direct, ManagerWantsFocusPossession)]
    public void He_trains_for_the_next_opponent_and_says_so_once(int lead, bool atHome, PlayStyle style, Kind news)
    {
        (theirs._clubRating, theirs._playingStyle) = ((sbyte)(70 + lead), (sbyte)style);
        var next = new Fixture { _matchDate = DateManager.gameDate.AddDays(5) };
        next.SetClubs(atHome ? ours : theirs, atHome ? theirs : ours);
        ours.CheckTrainingFocus(next);
        Assert.Empty(Said()); // they know too little of their tactics to work on anything else
        DataManager.CurrentUser!.diary.Teach(1.04f);
        ours.CheckTrainingFocus(next);
        ours.CheckTrainingFocus(next);
        Assert.Equal([news], Said());
    }

    [Theory]
    [InlineData(PlayStyle.Direct, PlayStyle.Possession, 400, PlayStyle.Possession)]
    [InlineData(PlayStyle.Direct, PlayStyle.Possession, 300, PlayStyle.Direct)]
    [InlineData(PlayStyle.Possession, PlayStyle.Direct, 400, PlayStyle.Possession)]
    [InlineData(PlayStyle.Possession, PlayStyle.Counter, 400, PlayStyle.Counter)]
    [InlineData(PlayStyle.LongBall, PlayStyle.Possession, 400, PlayStyle.LongBall)]
    [InlineData(PlayStyle.Direct, PlayStyle.Possession, 400, PlayStyle.Possession, true)]
    public void Players_come_to_like_their_coachs_football(
        PlayStyle own, PlayStyle coachs, int days, PlayStyle becomes, bool isBorrowed = false)
    {
        var coach = ours._staffController._allStaff[(int)StaffType.HeadCoach] =
            new Staff { _currentClub = ours, _clubID = 1, _position = StaffType.HeadCoach };
        (coach._preferredPlaystyle, coach._contractStartDate) = ((sbyte)coachs, DateManager.gameDate.AddDays(-days));
        var player = SquadWorld.AddPlayer(ours, PlayingPosition.CM);
        (player._preferredPlaystyle, player._contractStartDate) = ((sbyte)own, DateManager.gameDate.AddDays(-days));
        if (isBorrowed) player.LoanOut();
        ours.CheckPlayerPlayStylesAgainstCoach();
        Assert.Equal((sbyte)becomes, player._preferredPlaystyle);
        Assert.Equal(own == becomes || isBorrowed ? [] : [PlayerChangePlaystyle], Said());
    }

    [Theory]
    [InlineData(24, 2025, true)]
    [InlineData(20, 2025, false)]
    [InlineData(24, 2026, false)]
    public void Careers_end_with_a_word_late_in_May(int day, int contractEnds, bool speaks)
    {
        var player = SquadWorld.AddPlayer(ours, PlayingPosition.CM);
        (player._retiring, player._preferredPlaystyle) = (true, 2);
        player.SetContract(new DateTime(2023, 7, 1), new DateTime(contractEnds, 6, 30));
        ours.CheckForRetiringPlayersAndStaffMessages(new DateTime(2025, 5, day));
        Assert.Equal(speaks ? [RetiringPerson] : [], Said());
    }

    [Theory]
    [InlineData(3, 1, 1, -9, ManagerSameTactics)]
    [InlineData(4, 1, 2, -9, ManagerSameGoodTactics)]
    [InlineData(4, 2, 1, -9, null)]
    [InlineData(4, 1, 1, -4, ManagerSameTactics)]
    public void In_summer_most_managers_stay_with_what_they_know(int personality, int tier, int lastTier, int belowTarget, Kind? news)
    {
        (manager._personality, ours._tier, ours._lastTier) = ((sbyte)personality, (sbyte)tier, (sbyte)lastTier);
        DataManager.CurrentUser!.LastSeasonTargetRankDiff = belowTarget;
        ours.CheckManagersTacticsStartOfSeason();
        Assert.Equal(news is { } said ? [said] : [], Said());
        Assert.Equal(FormationID.Preset_442, manager._preferredFormation);
    }

    [Fact]
    public void After_a_bad_season_half_of_them_play_another_formation_with_another_temper()
    {
        manager._personality = 4;
        DataManager.CurrentUser!.LastSeasonTargetRankDiff = -5;
        var changes = 0;
        for (var i = 0; i < 200; i++)
        {
            (manager._preferredFormation, manager._mentality, manager._tactic) =
                (FormationID.Preset_442, Mentality.Balanced, DefensiveTactic.DropOff);
            ours.CheckManagersTacticsStartOfSeason();
            var changed = manager._preferredFormation == FormationID.Preset_4411;
            Assert.Equal(changed ? (Mentality.Attacking, DefensiveTactic.Balanced) : (Mentality.Balanced, DefensiveTactic.DropOff),
                (manager._mentality, manager._tactic));
            if (changed) changes++;
        }
        Assert.InRange(changes, 70, 130);
    }

    [Theory]
    [InlineData(PVXUser.ManagerControl.HireMajorStaff, false, 1)]
    [InlineData(PVXUser.ManagerControl.Philosophy, true, 4)]
    public void New_managers_get_what_they_were_promised(PVXUser.ManagerControl promised, bool clearsAcademy, int style)
    {
        DataManager.CurrentUser!.PreferredPlaystyle = 1;
        (DataManager.CurrentUser._managerHireConditions, manager._preferredPlaystyle) = (promised, 4);
        foreach (var post in new[] { StaffType.AssistantManager1, StaffType.U23Manager })
        {
            var member = ours._staffController._allStaff[(int)post] =
                new Staff { _staffID = (short)(50 + post), _position = post, _currentClub = ours, _clubID = 1 };
            member.SetContract(DateManager.gameDate.AddYears(-1), DateManager.gameDate.AddYears(1));
            DataManager.Staffs.Add(member);
        }
        ours.CarryOutNewManagersInterviewRequests();
        Assert.False(Staff.IsReal(ours._staffController._allStaff[(int)StaffType.AssistantManager1]));
        Assert.Equal(clearsAcademy, ours._staffController._allStaff[(int)StaffType.U23Manager] is null);
        Assert.Equal(style, DataManager.CurrentUser.PreferredPlaystyle);
    }

    private static List<Kind> Said() => [.. TickerTapeList.Messages.Select(x => x.panelType)];
}
