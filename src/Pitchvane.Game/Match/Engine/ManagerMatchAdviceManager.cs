using MatchAdviceType = Pitchvane.Game.PitchDisplay_Advice.MatchAdviceType;

namespace Pitchvane.Game;

/// <summary>The assistant on the bench beside a user who manages: what he says during the match, and when.</summary>
public sealed class ManagerMatchAdviceManager
{
    private const int poorRating = 574, manyBookings = 5;

    private static readonly Phrase[]
        struggling = ["AssShoutsForm", "AssShoutsForm_2", "AssShoutsForm_3", "AssShoutsForm_4", "AssShoutsForm_5", "AssShoutsForm_6"],
        replacing = ["RecommendReplacing", "RecommendReplacing_2", "RecommendReplacing_3"];

    private readonly MatchEngine matchEngine;
    private readonly Fixture activeFixture;
    private readonly Staff? assistant, physio;
    private readonly int ourTeamIdx;
    private readonly List<UpcomingAdvice> upcomingAdvice = [];

    /// <summary>What is said once a match.</summary>
    private readonly HashSet<string> said = [];

    private readonly HashSet<int> playersFormCriticised = [];
    private int replacementsAdvised;
    private bool final3rdPatientTriggered, shootingPatientTriggered;

    public ManagerMatchAdviceManager(MatchEngine engine, Fixture fixture)
    {
        matchEngine = engine;
        activeFixture = fixture;
        var club = MyClub;
        (assistant, physio) = (club?.GetAssistantManager(), club?.GetStaffMember(StaffType.Physiotherapist));
        ourTeamIdx = fixture._homeTeam == club ? 0 : 1;
    }

    private MatchSquad Us => matchEngine.GetTeam(ourTeamIdx);

    private MatchSquad Them => matchEngine.GetTeam(1 - ourTeamIdx);

    private int LeadToday => Us._stats._goals - Them._stats._goals;

    /// <summary>Over both legs, where there are two: what is enough today may not be enough.</summary>
    private int Lead
    {
        get
        {
            activeFixture.GetAggregateScore(0, 0, out var home, out var away);
            return LeadToday + (ourTeamIdx == 0 ? home - away : away - home);
        }
    }

    public bool IsAdviceAvailable() => assistant is not null && IsHeard;

    private bool IsHeard => activeFixture._fixtureType != FixtureType.U23
        && DataManager.CurrentUser is { InBoardroom: false } && matchEngine.HasAdviceListener;

    /// <summary>Says at most one thing that has waited for its moment.</summary>
    public void Frame(float dt)
    {
        if (upcomingAdvice.Count == 0 || matchEngine.IsPaused) return;
        for (var i = 0; i < upcomingAdvice.Count; i++)
        {
            var advice = upcomingAdvice[i];
            advice.Delay -= dt;
            if (advice.Delay > 0) continue;
            upcomingAdvice.RemoveAt(i);
            matchEngine.Advise(assistant!, advice.Text, advice.Type, false);
            return;
        }
    }

    /// <summary>An injury is reported even where there is no assistant.</summary>
    public void HandleSubstitution(int worstPlayerIndex)
    {
        if (!IsHeard || Us._stats._subsMade >= matchEngine.subCount || Us._activePlayers[worstPlayerIndex] is not { } player) return;
        var isInjured = player.IsInjured();
        if ((assistant ?? (isInjured ? physio : null)) is not { } speaker) return;
        var words = isInjured ? "RecommendReplacingHurt" : replacing[replacementsAdvised++ % replacing.Length];
        matchEngine.Advise(speaker, Texts.Get(words, player._playerName), MatchAdviceType.substitution, isInjured);
    }

    /// <summary>Nobody may come on for him any more.</summary>
    public void HandleHurtPlayerLeftOn(Player player)
    {
        if (IsAdviceAvailable() && said.Add($"AssHurtStaysOn {player._pID}"))
            Say(Texts.Get("AssHurtStaysOn", player._playerName), MatchAdviceType.general);
    }

    public void HandleGamePlanSuggestions(int minutesPassed, int minutesRemaining, int teamRating, int oppTeamRating)
    {
        if (!IsAdviceAvailable() || minutesPassed <= 0) return;
        var plan = Us.GetSuggestedGamePlan(teamRating, oppTeamRating, ourTeamIdx == 0, ourGoals: Lead, oppGoals: 0,
            minutesPassed, minutesRemaining);
        if (plan == Us.GetGamePlan() || !said.Add($"{plan} at {Lead}")) return;
        Say(Texts.Get(plan switch
        {
            GamePlan.VeryDefensive => "AssTactAdvVeryDefensive",
            GamePlan.Cautious => "AssTactAdvCautious",
            GamePlan.Normal => "AssTactAdvNormal",
            GamePlan.Attacking => "AssTactAdvAttack",
            _ => "AssTactAdvAllOut",
        }), MatchAdviceType.tactics);
    }

    /// <summary>Two behind before half-time is too much.</summary>
    public void HandleGoalScored(int scoringTeam)
    {
        if (!IsAdviceAvailable() || scoringTeam == ourTeamIdx || matchEngine._stateIndex != 1 || LeadToday > -2) return;
        if (said.Add("AssAdvBeBetter"))
            upcomingAdvice.Add(new UpcomingAdvice { Text = Texts.Get("AssAdvBeBetter"), Type = MatchAdviceType.general, Delay = 0.5f });
    }

    public void UpdateManagerAdvice(int matchTicks)
    {
        if (!IsAdviceAvailable()) return;
        switch (matchTicks)
        {
            case 80 when Them.GetExploitTactic() != ExploitTactic.Balanced:
                Say(Texts.Get(Them.GetExploitTactic() == ExploitTactic.Centrally ? "AssTactOppCentral" : "AssTactOppSides"),
                    MatchAdviceType.tactics);
                break;
            case 150 when Them.GetFinal3rdTactic() != Final3rdTactic.Balanced:
                Say(Texts.Get(Them.GetFinal3rdTactic() == Final3rdTactic.Patient ? "AssTactOppCrossPatient" : "AssTactOppCrossEarly"),
                    MatchAdviceType.tactics);
                break;
            case > 450 when matchTicks % 50 == 0 && matchEngine._stateIndex == 2:
                ShoutAcrossPitch();
                break;
        }
    }

    public void HandleExploitTacticChange(ExploitTactic tactic) => Answer(tactic switch
    {
        ExploitTactic.Centrally => "AssTactUsCentral",
        ExploitTactic.BothSides => "AssTactUsWide",
        ExploitTactic.LeftSide => "AssTactUsLeft",
        ExploitTactic.RightSide => "AssTactUsRight",
        _ => null,
    });

    public void HandlePlayStyleChange(PlayStyle style) => Answer(style switch
    {
        PlayStyle.Counter => "AssTactUsCounter",
        PlayStyle.Direct => "AssTactUsDirect",
        PlayStyle.Possession => "AssTactUsPossession",
        _ => null,
    });

    public void HandleFinal3rdTacticChange(Final3rdTactic tactic)
    {
        if (tactic == Final3rdTactic.Patient) PreachPatience(ref final3rdPatientTriggered, shootingPatientTriggered);
        else
        {
            final3rdPatientTriggered = false;
            Answer(tactic == Final3rdTactic.CrossEarly ? "AssTactUsCrossEarly" : null);
        }
    }

    public void HandleShootingTacticChange(ShootingTactic tactic)
    {
        if (tactic == ShootingTactic.Patient) PreachPatience(ref shootingPatientTriggered, final3rdPatientTriggered);
        else
        {
            shootingPatientTriggered = false;
            Answer(tactic == ShootingTactic.WhenPossible ? "AssTactUsShootEarly" : null);
        }
    }

    /// <summary>Not twice, when both tactics ask for it.</summary>
    private void PreachPatience(ref bool triggered, bool alreadySaid)
    {
        if (!IsAdviceAvailable() || alreadySaid) return;
        triggered = true;
        Answer("AssTactUsPatient");
    }

    private void ShoutAcrossPitch()
    {
        var shout = Lead switch
        {
            -2 => "AssShoutsKeepGoing",
            -1 => "AssShoutsWeAreInThis",
            1 or 2 => "AssShoutsKeepItTight",
            _ => null,
        };
        if (shout is not null && said.Add(shout)) Say(Texts.Get(shout), MatchAdviceType.general);
        if (Us._stats._yellowCards >= manyBookings && said.Add("AssShoutsWatchDisc"))
            Say(Texts.Get("AssShoutsWatchDisc"), MatchAdviceType.general);
        var worst = Us._activePlayers.Skip(1).OfType<Player>()
            .Where(x => x._matchRating[0] <= poorRating && !playersFormCriticised.Contains(x._pID))
            .MinBy(x => x._matchRating[0]);
        if (worst is null) return;
        Say(Texts.Get(struggling[playersFormCriticised.Count % struggling.Length], worst._playerName),
            MatchAdviceType.general);
        playersFormCriticised.Add(worst._pID);
    }

    private void Answer(Phrase answer)
    {
        if (!answer.IsNothing && IsAdviceAvailable()) Say(Texts.Get(answer), MatchAdviceType.tactics);
    }

    private void Say(string text, MatchAdviceType type) => matchEngine.Advise(assistant!, text, type, false);

    private sealed class UpcomingAdvice
    {
        public required string Text { get; init; }

        public required MatchAdviceType Type { get; init; }

        public float Delay { get; set; }
    }
}
