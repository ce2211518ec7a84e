namespace Pitchvane.Tests.Match;

/// <summary>What the assistant on the bench says to a user who manages.</summary>
public sealed class AdviceTests : IDisposable
{
    private readonly MatchWorld world = new(userPlays: true);
    private readonly List<string> said = [];
    private readonly MatchEngine engine;
    private readonly ManagerMatchAdviceManager assistant;

    public AdviceTests()
    {
        engine = world.Begin();
        engine.AdviceEvent += (_, text, _, _) => said.Add(text);
        assistant = engine.managerMatchAdviceManager!;
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void He_shouts_each_thing_once()
    {
        engine._stateIndex = 2;
        foreach (var (tick, against) in ((int, int)[])[(500, 1), (550, 2), (555, 1), (600, 1), (650, 2)])
        {
            engine.GetTeam(1)._stats._goals = against;
            assistant.UpdateManagerAdvice(tick);
        }
        Expect("AssShoutsWeAreInThis", "AssShoutsKeepGoing");
    }

    [Fact]
    public void Two_goals_down_before_half_time_he_speaks_up_after_a_moment()
    {
        for (var goals = 1; goals <= 3; goals++)
        {
            engine.GetTeam(1)._stats._goals = goals;
            assistant.HandleGoalScored(1);
        }
        assistant.Frame(0.4f);
        Expect();
        assistant.Frame(0.2f);
        assistant.Frame(10);
        Expect("AssAdvBeBetter");
    }

    [Fact]
    public void Whoever_does_not_take_his_advice_is_not_given_it_again_until_the_score_changes()
    {
        engine.GetTeam(0)._stats._goals = 3;
        for (var minute = 60; minute < 90; minute += 5) assistant.HandleGamePlanSuggestions(minute, 90 - minute, 60, 60);
        Assert.NotEmpty(said);
        Assert.Equal(said.Distinct(), said);
    }

    [Fact]
    public void He_preaches_patience_once()
    {
        assistant.HandleFinal3rdTacticChange(Final3rdTactic.Patient);
        assistant.HandleShootingTacticChange(ShootingTactic.Patient);
        assistant.HandleFinal3rdTacticChange(Final3rdTactic.CrossEarly);
        assistant.HandleShootingTacticChange(ShootingTactic.Patient);
        Expect("AssTactUsPatient", "AssTactUsCrossEarly", "AssTactUsPatient");
    }

    [Theory, InlineData(574, true), InlineData(575, false)]
    public void The_worst_is_named(short rating, bool isNamed)
    {
        engine._stateIndex = 2;
        var player = engine.GetTeam(0)._activePlayers[7]!;
        player.ForceSetMatchRating(rating);
        assistant.UpdateManagerAdvice(500);
        assistant.UpdateManagerAdvice(550);
        Assert.Equal(isNamed ? [Texts.Get("AssShoutsForm", player._playerName)] : [], said);
    }

    [Fact]
    public void Who_is_hurt_and_cannot_be_replaced_is_named_once()
    {
        var player = engine.GetTeam(0)._activePlayers[7]!;
        assistant.HandleHurtPlayerLeftOn(player);
        assistant.HandleHurtPlayerLeftOn(player);
        Assert.Equal([Texts.Get("AssHurtStaysOn", player._playerName)], said);
    }

    [Fact]
    public void Who_is_hurt_is_not_called_tired()
    {
        var player = engine.GetTeam(0)._activePlayers[7]!;
        player.InjurePlayer(0);
        assistant.HandleSubstitution(7);
        Assert.Equal([Texts.Get("RecommendReplacingHurt", player._playerName)], said);
    }

    [Fact]
    public void Nobody_asks_a_goalkeeper_what_comes_off()
    {
        engine._stateIndex = 2;
        engine.GetTeam(0)._activePlayers[0]!.ForceSetMatchRating(400);
        assistant.UpdateManagerAdvice(500);
        Expect();
    }

    private void Expect(params string[] keys) => Assert.Equal(keys.Select(x => Texts.Get(x)), said);
}
