using Pitchvane.Tests.Squads;
using static Pitchvane.Game.DiarySession;

namespace Pitchvane.Tests.Match;

/// <summary>How well the next opponent knows its tactics.</summary>
public sealed class NextOpponentTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly Club ours = SquadWorld.AddClub(1), theirs = SquadWorld.AddClub(2);

    public void Dispose() => world.Dispose();

    /// <summary>Nobody there is any good: the style it has always played is nearly all it has.</summary>
    [Theory]
    [InlineData(PlayStyle.Possession, passingPossession)]
    [InlineData(PlayStyle.Direct, playingForwardEarly)]
    [InlineData(PlayStyle.LongBall, longPassing)]
    [InlineData(PlayStyle.Counter, counterAttacking)]
    public void A_weak_opponent_knows_its_own_style(PlayStyle style, DiarySession best)
    {
        Prepare(staff: 40, rank: 20);
        theirs._playingStyle = (sbyte)style;
        var values = Calculate();
        Assert.InRange(values[best], 1.039f, 1.101f);
        Assert.All(values.Where(x => x.Key != best), x => Assert.InRange(x.Value, 0.939f, 1.051f));
    }

    [Fact]
    public void A_strong_opponent_trains_what_its_manager_likes()
    {
        Prepare(staff: 95, rank: 1);
        theirs._staffController._allStaff[0]!._tactic = DefensiveTactic.HighPressing;
        double pressing = 0, boxes = 0;
        for (var i = 0; i < 50; i++)
        {
            var values = Calculate();
            pressing += values[highPress];
            boxes += values[defendingTheBox];
            Assert.All(values.Values, x => Assert.InRange(x, 0.939f, 1.145f));
        }
        Assert.True(pressing > boxes + 1, $"{pressing} {boxes}");
    }

    [Fact]
    public void Other_sessions_have_no_value()
    {
        Club.SetAITacticsAndTacticalEffectiveness(gym, 1);
        Assert.Equal(0, Club.GetAITacticsAndTacticalEffectiveness(gym));
    }

    private void Prepare(sbyte staff, sbyte rank)
    {
        foreach (var club in (Club[])[ours, theirs]) SquadWorld.FillSquad(club);
        SquadWorld.Start(ours);
        DateManager.SetDate(DateManager.fixtureWeekOne);
        theirs._leagueRank = rank;
        foreach (var role in (StaffType[])[StaffType.Manager, StaffType.HeadCoach])
            theirs._staffController._allStaff[(int)role] = new Staff
            {
                _position = role,
                _attribute1 = staff,
                _attribute2 = staff,
                _attribute3 = staff,
                _attribute4 = staff,
                _attribute5 = staff,
            };
    }

    private Dictionary<DiarySession, float> Calculate()
    {
        ours.CalculateAITacticsAndTacticalEffectivenessForOurNextMatch(new Fixture(), theirs);
        return Enumerable.Range((int)attackingSetPlays, 15)
            .ToDictionary(x => (DiarySession)x, x => Club.GetAITacticsAndTacticalEffectiveness((DiarySession)x));
    }
}
