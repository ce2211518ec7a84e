using Pitchvane.Tests.Diary;
using static Pitchvane.Game.PVXUser.UserRole;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using static Pitchvane.Tests.Voices.VoiceWorld;

namespace Pitchvane.Tests.Voices;

/// <summary>What has cost a side its matches.</summary>
public sealed partial class AfterMatchTests
{
    [Theory]
    [InlineData("LLD", null, null)]
    [InlineData("LLLD", Weakness.Quality, Destination.SquadReport)]
    [InlineData("LLLD", Weakness.Legs, Destination.TrainingSchedule)]
    [InlineData("LLLD", Weakness.Preparation, Destination.TrainingSchedule)]
    [InlineData("LLLD", Weakness.HeadCoach, Destination.StaffRoom)]
    [InlineData("LLLD", Weakness.Places, Destination.ForceTactics)]
    [InlineData("LLLD", Weakness.Style, Destination.ForceTactics)]
    [InlineData("LLLD", Weakness.Choice, Destination.ForceTactics)]
    [InlineData("LLLLLLD", Weakness.Places, Destination.ForceTactics)]
    [InlineData("LLLLD", null, null)]
    public void Three_defeats_are_explained_by_what_cost_most(string results, Weakness? weakness, Destination? room)
    {
        using var world = new VoiceWorld(Manager, autumn);
        var match = FixtureManager.GetLastXFixturesForClub(Ours._clubID, 1)[0];
        PlayEvenly(match);
        var men = Ours._squadController._lastStartingEleven;
        if (weakness == Weakness.Quality) Ours._squadController._allPlayers.ForEach(x => x._overall -= 10);
        if (weakness == Weakness.Choice) Ours._squadController._allPlayers.Except(men).ToList().ForEach(x => x._overall += 10);
        if (weakness == Weakness.Legs) men.ForEach(x => x._fitness = 30);
        if (weakness is Weakness.Preparation or Weakness.HeadCoach) DataManager.CurrentUser!.diary.Teach(0.9f);
        if (weakness == Weakness.HeadCoach) Ours._clubRating = (int)Ours.GetStaffMember(StaffType.HeadCoach)!.GetRating() + 5;
        if (weakness == Weakness.Style) men.ForEach(x => x._preferredPlaystyle = (sbyte)(x._preferredPlaystyle % 4 + 1));
        if (weakness == Weakness.Places) men.Reverse(1, 10);
        Ours._squadController._matchSquad._activePlayers = [.. men];
        End(results);
        var talk = TickerTapeList.Messages.SingleOrDefault(x => x.panelType == AssistantExplainsDefeats);
        Assert.Equal(weakness, talk is null ? null : Defeats.Of(talk)!.Worst.What);
        Assert.Equal(room, talk is null ? null : Replies.To(talk)[0].Choose().Way!.Value.To);
    }

    /// <summary>A few who can hardly walk weigh heavily, but the figures would say the opposite.</summary>
    [Fact]
    public void Nobody_blames_the_legs_of_a_side_that_has_more_left()
    {
        using var world = new VoiceWorld(Manager, autumn);
        PlayEvenly(FixtureManager.GetLastXFixturesForClub(Ours._clubID, 1)[0]);
        foreach (var (i, player) in Ours._squadController._lastStartingEleven.Index()) player._fitness = i < 5 ? 15 : 100;
        End("LLLD");
        Assert.DoesNotContain(TickerTapeList.Messages, x => x.panelType == AssistantExplainsDefeats);
    }

    [Fact]
    public void Nobody_blames_a_substitute_for_his_place()
    {
        using var world = new VoiceWorld(Manager, autumn);
        var match = FixtureManager.GetLastXFixturesForClub(Ours._clubID, 1)[0];
        PlayEvenly(match);
        var squad = Ours._squadController;
        squad._matchSquad._activePlayers = [.. squad._lastStartingEleven.Take(1), .. squad._lastStartingEleven.Skip(1).Reverse()];
        Assert.NotEmpty(squad.GetPlayersOutOfPosition());
        squad._lastStartingEleven = [];
        Assert.Empty(squad.GetPlayersOutOfPosition());
    }

    [Theory, InlineData(59.6f, 60.4f), InlineData(61, 62)]
    public void Nobody_explains_a_defeat_by_numbers_that_are_hardly_apart(float ours, float theirs)
    {
        using var world = new VoiceWorld(Manager, autumn);
        var match = FixtureManager.GetLastXFixturesForClub(Ours._clubID, 1)[0];
        PlayEvenly(match);
        foreach (var club in (Club[])[match._homeTeam!, match._awayTeam!])
            club._squadController._allPlayers.ForEach(x => x._overall = club == Ours ? ours : theirs);
        End("LLLD");
        Assert.DoesNotContain(AssistantExplainsDefeats, Talks);
    }

    /// <summary>Both sides are as good, as fit and as well prepared, and everybody likes his manager's football.</summary>
    private static void PlayEvenly(Fixture match)
    {
        DataManager.CurrentUser!.diary.Teach(1);
        for (var tactic = DiarySession.attackingSetPlays; tactic <= DiarySession.playingForwardEarly; tactic++)
            Club.SetAITacticsAndTacticalEffectiveness(tactic, 1);
        foreach (var club in (Club[])[match._homeTeam!, match._awayTeam!])
        {
            club._squadController.AutoSelectSquad(SquadController.SelectionPreference.Default);
            club._squadController.StoreMatchLineup();
            foreach (var player in club._squadController._lastStartingEleven)
            {
                (player._fitness, player._lastMatchStats) = (60, new());
                player._preferredPlaystyle = club.GetStaffMember(StaffType.Manager)!._preferredPlaystyle;
            }
        }
        var rating = Ours._squadController._lastStartingEleven.Average(x => x._overall);
        foreach (var opponent in match.GetOpponentOf(Ours)!._squadController._lastStartingEleven)
            opponent._overall = rating;
    }
}
