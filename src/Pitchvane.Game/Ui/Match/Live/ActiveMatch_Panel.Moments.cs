using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>What stops the room for two seconds.</summary>
public sealed partial class ActiveMatch_Panel
{
    private const int lateMinute = 85;

    /// <summary>Before it is shown; after a clip the pitch is not seen again in between.</summary>
    private const float untilSeen = 0.7f, atOnce = -0.45f;

    private int OurSide => fixture!._awayTeam == MyClub ? 1 : 0;

    private (string, string) HomeScore => ($"{goalsShown.Home}", $"{_matchEngine!.HomeGoals}");

    private (string, string) AwayScore => ($"{goalsShown.Away}", $"{_matchEngine!.AwayGoals}");

    /// <summary>Ahead, level or behind, as everybody has seen it.</summary>
    private int Lead => (_matchEngine!.HomeGoals - _matchEngine.AwayGoals) * (OurSide == 0 ? 1 : -1);

    private bool IsOurs(Player player) => IsHome(player) == (OurSide == 0);

    /// <summary>Whoever is in the greatest hurry sees only what came of it.</summary>
    private GroundDay? SeenFromLawn => _isSkipping || User.matchSpeed == MatchSpeed.Ultra ? null : groundDay;

    private MatchSquad OpponentsOf(Player player) => _matchEngine!.GetTeam(IsHome(player) ? 1 : 0);

    /// <summary>A penalty, or a late shot that would have turned the match.</summary>
    private bool CountsMuch(ShotType shot) =>
        shot == ShotType.Penalty || shot is not (ShotType.Cross or ShotType.Corner) // the keeper may only have caught it
        && Math.Abs(Lead) <= 1 && _matchEngine!.GetMatchTime() / 60 >= lateMinute;

    /// <summary>Without a clip the ground has cheered already.</summary>
    private static IReadOnlyList<(float, SFX)> Cheer(SFX sound, float after) => after > 0 ? [] : [(0.1f, sound)];

    private void ShowSave(Player striker, float after)
    {
        if (SeenFromLawn is { } day && OpponentsOf(striker)._activePlayers[0] is { } keeper)
            Play(null, Cheer(SFX.CrowdExcited, after), after, opening: new CloseSave(day, striker, keeper, IsHome(keeper)));
    }

    private CloseGoal? SeeGoal(Player scorer, ShotType shot)
    {
        var men = OpponentsOf(scorer)._activePlayers;
        var beaten = shot is ShotType.Penalty or ShotType.Freekick ? null : men.Skip(1).FirstOrDefault(x => x is not null);
        return SeenFromLawn is not { } day || men[0] is not { } keeper ? null
            : new(day, scorer, IsHome(scorer), keeper, beaten, seen.IsHeader);
    }

    private void ShowGoal(Player scorer, ShotType shot, float after)
    {
        var isOurs = IsOurs(scorer);
        var beaten = _matchEngine!.GetTeam(OurSide)._activePlayers[0];
        var hero = isOurs || beaten is null ? (scorer, IsHome(scorer), true) : (beaten, OurSide == 0, false);
        var story = new MatchMoment.Story(
            scorer.GetSurname(), () => commentary.LastGoal, isOurs, hero, isOurs ? null : scorer, HomeScore, AwayScore)
        {
            HasPaper = isOurs && Lead == 1 && _matchEngine.GetMatchTime() / 60 >= lateMinute,
        };
        Play(story, isOurs ? Cheer(SFX.GoalCheer, after) : [(0.35f, SFX.CrowdDisappointed3)], after, WriteScore, SeeGoal(scorer, shot));
    }

    /// <summary>The whistle has gone, so the foul is seen at once.</summary>
    private void ShowRedCard(Player sentOff, Player victim, bool isSecondYellow)
    {
        var foul = SeenFromLawn is { } day ? new CloseFoul(day, sentOff, IsHome(sentOff), victim) : null;
        var story = new MatchMoment.Story(sentOff.GetSurname(), () => commentary.LastFoul, !IsOurs(sentOff),
            (sentOff, IsHome(sentOff), false), null, HomeScore, AwayScore)
        {
            Card = isSecondYellow ? 1 : 2,
        };
        Play(story, [(0.35f, IsOurs(sentOff) ? SFX.CrowdDisappointed2 : SFX.CrowdExcited)], foul is null ? untilSeen : 0, opening: foul);
    }

    /// <summary>Whoever of the user's side was in it.</summary>
    private void ShowPenalty(Player fouler, Player victim)
    {
        var isOurs = IsOurs(victim);
        var ours = isOurs ? victim : fouler;
        Play(new(Texts.Get("Penalty"), () => commentary.LastFoul, isOurs, (ours, IsHome(ours), isOurs), null, HomeScore, AwayScore),
            [(0.35f, isOurs ? SFX.CrowdExcited : SFX.CrowdDisappointed1)], untilSeen);
    }

    private void ShowWhistle()
    {
        var winner = fixture!.GetWinner();
        bool? hasWon = winner is null ? null : winner == MyClub;
        var best = _matchEngine!.GetTeam(OurSide)._activePlayers.OfType<Player>().MaxBy(x => x._matchRating[0])!;
        Play(new(Texts.Get("UI_FullTime"), Say, hasWon, (best, OurSide == 0, hasWon == true), null,
            HomeScore, AwayScore), [(0.35f, hasWon == true ? SFX.GoalCheer : SFX.Crowdclaps)]);

        string Say() => !_shootout ? commentary.LastWhistle
            : $"{Scoreline.Write(fixture.HomeKicks, fixture.AwayKicks)} {Texts.Get(MatchTime.Period(_matchEngine))}";
    }

    /// <summary>The match stands still for it, unless nobody looks any more.</summary>
    /// <param name="after">First everybody sees how it comes about; who is in a hurry, less long.</param>
    private void Play(MatchMoment.Story? story, IReadOnlyList<(float, SFX)> sounds, float after = 0, Action? over = null,
        CloseScene? opening = null)
    {
        if (_isSkipping || !_matchActive)
        {
            over?.Invoke();
            return;
        }
        _matchEngine!.Pause();
        moment.Play(story, () =>
        {
            _matchEngine.Resume();
            over?.Invoke();
        }, sounds, after > 0 ? after * _matchEngine.Patience : opening is null ? after : 0, opening);
    }
}
