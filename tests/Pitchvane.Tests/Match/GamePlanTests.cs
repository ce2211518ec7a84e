using Pitchvane.Tests.Squads;

namespace Pitchvane.Tests.Match;

/// <summary>How a manager bends his side to the state of the match.</summary>
public sealed class GamePlanTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly Club club = SquadWorld.AddClub(1);
    private readonly MatchSquad side = new();

    public GamePlanTests() => side._manager = club.GetStaffMember(StaffType.Manager);

    public void Dispose() => world.Dispose();

    /// <summary>The lead is ours; the minute counts from 0.</summary>
    [Theory]
    [InlineData(60, 60, true, 0, 0, GamePlan.Normal)]
    [InlineData(40, 60, false, 0, 0, GamePlan.Cautious)]
    [InlineData(30, 60, false, 0, 0, GamePlan.VeryDefensive)]
    [InlineData(60, 60, true, -3, 50, GamePlan.Cautious)]
    [InlineData(60, 60, true, -3, 51, GamePlan.AllOutAttack)]
    [InlineData(60, 60, true, 1, 70, GamePlan.Normal)]
    [InlineData(60, 60, true, 2, 70, GamePlan.Cautious)]
    [InlineData(60, 60, true, 3, 81, GamePlan.Cautious)]
    [InlineData(60, 60, true, 4, 81, GamePlan.VeryDefensive)]
    [InlineData(60, 60, true, 0, 81, GamePlan.Attacking)]
    [InlineData(60, 60, true, -1, 81, GamePlan.AllOutAttack)]
    [InlineData(60, 60, false, 1, 81, GamePlan.VeryDefensive)]
    [InlineData(60, 65, false, 0, 81, GamePlan.Normal)]
    [InlineData(60, 66, false, 0, 81, GamePlan.Cautious)]
    [InlineData(60, 60, false, -1, 81, GamePlan.Attacking)]
    [InlineData(60, 60, false, -2, 81, GamePlan.AllOutAttack)]
    public void The_plan_follows_strength_score_and_time(int ours, int theirs, bool atHome, int lead, int minute, GamePlan plan)
    {
        side.gamePlan = GamePlan.Cautious;
        Assert.Equal(plan, side.GetSuggestedGamePlan(ours, theirs, atHome, 5 + lead, 5, minute, 90 - minute));
    }

    [Theory]
    [InlineData(PVXUser.UserRole.Manager, StaffType.Manager, FormationID.Preset_442)]
    [InlineData(PVXUser.UserRole.Chairman, StaffType.Manager, FormationID.Preset_541)]
    [InlineData(PVXUser.UserRole.Chairman, StaffType.U23Manager, FormationID.Preset_442)]
    public void Neither_a_user_who_manages_nor_the_youth_follows_a_plan(PVXUser.UserRole user, StaffType leader, FormationID played)
    {
        SquadWorld.Start(club);
        DataManager.CurrentUser!.userRole = user;
        side._manager!._position = leader;
        side.SetFormation(FormationID.Preset_442);
        side.gamePlan = GamePlan.VeryDefensive;
        Assert.Equal((FormationID.Preset_442, played), (side.GetFormation(false), side.GetFormation(true)));
    }

    /// <summary>By play style, then by how daring a side is.</summary>
    [Theory]
    [InlineData(GamePlan.VeryDefensive, "4444 000")]
    [InlineData(GamePlan.Cautious, "1444 011")]
    [InlineData(GamePlan.Normal, "1234 012")]
    [InlineData(GamePlan.Attacking, "1232 122")]
    [InlineData(GamePlan.AllOutAttack, "2333 222")]
    public void Each_plan_changes_styles_and_tactics(GamePlan plan, string becomes)
    {
        side.gamePlan = plan;
        var styles = Enum.GetValues<PlayStyle>().Take(4).Select(x =>
        {
            side.SetPlaystyle(x);
            return (int)side.GetPlayStyle(true);
        });
        var tactics = Enum.GetValues<Mentality>().Take(3).Select(x =>
        {
            side.SetMentality(x);
            side.SetDefensiveTactic((DefensiveTactic)x);
            Assert.Equal((int)side.GetMentality(true), (int)side.GetDefensiveTactic(true));
            return (int)side.GetMentality(true);
        });
        Assert.Equal(becomes, string.Concat(styles) + " " + string.Concat(tactics));
    }

    /// <summary>What the board changed before one match does not bind the manager in the next.</summary>
    [Fact]
    public void A_change_before_the_match_holds_for_eighty_minutes_of_it()
    {
        side.SetFormationAndUpdateGamePlan(FormationID.Preset_424, preMatch: true);
        Assert.Equal(GamePlan.Normal, Suggest(80));
        Assert.Equal(GamePlan.AllOutAttack, Suggest(81));
        side.ResetFormation();
        Assert.Equal(GamePlan.AllOutAttack, Suggest(80));

        GamePlan Suggest(int minute) => side.GetSuggestedGamePlan(60, 60, true, 0, 4, minute, 90 - minute);
    }

    [Theory]
    [InlineData(1.05f, 1.03f)]
    [InlineData(0.9f, 0.96f)]
    [InlineData(1.01f, 1.01f)]
    public void Staff_can_only_do_so_much(float worth, float counts)
    {
        side._staffMod = worth;
        Assert.Equal((counts, worth), (side.GetStaffMod(), side._staffMod));
    }
}
