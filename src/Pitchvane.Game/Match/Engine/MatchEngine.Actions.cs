using System.Runtime.CompilerServices;

namespace Pitchvane.Game;

/// <summary>What a side does with the ball, by where it is and how the side likes to play.</summary>
public sealed partial class MatchEngine
{
    /// <summary>The parts of the pitch, from the own goal to the other.</summary>
    private enum ActionArea
    {
        Defense, Possession, Penetrate, AttackingLong, AttackingMid, CrossLong, AttackingShort, CrossShort, CrossMax, Shooting,
    }

    private enum Move { Pass, Shot, HighCross, LowCross, CutBack }

    /// <summary>Chosen when the draw is below the bound; a pass goes From to To rows up the pitch.</summary>
    private readonly record struct Choice(int Below, int From, int To, Move Move = Move.Pass)
    {
        public Choice(int below, int rows) : this(below, rows, rows) { }

        public Choice(int below, Move move) : this(below, 0, 0, move) { }
    }

    private const int otherwise = int.MaxValue;

    /// <summary>Passes out of the own half: possession, direct, long ball, counter.</summary>
    private static readonly (int From, int To)[] defencePasses = [(2, 3), (4, 6), (6, 7), (4, 6)];

    // By style of play: possession, direct, long ball, counter.
    private static readonly Choice[][] possessionChoices =
    [
        [new(4, 4), new(20, 3), new(44, 2), new(80, 1), new(otherwise, -1, 1)],
        [new(9, 4), new(41, 3), new(72, 2), new(90, 1), new(otherwise, -1, 0)],
        [new(15, 4), new(72, 3), new(94, 2), new(otherwise, -1, 1)],
        [new(22, 4), new(58, 3), new(80, 2), new(90, 1), new(otherwise, -1, 0)],
    ];

    private static readonly Choice[][] penetrateChoices =
    [
        [new(20, 4), new(45, 3), new(65, 2), new(80, 1), new(otherwise, -2, 0)],
        [new(9, 4), new(41, 3), new(72, 2), new(90, 1), new(otherwise, -1, 0)],
        [new(32, 4), new(72, 3), new(86, 2), new(90, 1), new(otherwise, -1, 0)],
        [new(20, 4), new(52, 3), new(72, 2), new(80, 1), new(otherwise, -1, 0)],
    ];

    private static readonly Choice[][] attackingLongChoices =
    [
        [new(55, 2), new(80, 1), new(90, -1), new(otherwise, Move.Shot)],
        [new(35, 2), new(65, 1), new(70, -1), new(otherwise, Move.Shot)],
        [new(30, 2), new(60, 1), new(65, -1), new(otherwise, Move.Shot)],
        [new(30, 2), new(65, 1), new(75, -1), new(otherwise, Move.Shot)],
    ];

    private static readonly Choice[][] attackingMidChoices =
    [
        [new(45, 2), new(65, 3), new(75, 4), new(85, -2, -1), new(otherwise, Move.Shot)],
        [new(30, 2), new(55, 3), new(65, 4), new(70, -2, -1), new(otherwise, Move.Shot)],
        [new(20, 2), new(40, 3), new(55, 4), new(60, -2, -1), new(otherwise, Move.Shot)],
        [new(30, 2), new(55, 3), new(65, 4), new(70, -2, -1), new(otherwise, Move.Shot)],
    ];

    private static readonly Choice[][] attackingShortChoices =
    [
        [new(10, -1), new(60, 2), new(80, 1), new(otherwise, Move.Shot)],
        [new(8, -1), new(30, 2), new(70, 1), new(otherwise, Move.Shot)],
        [new(5, -1), new(30, 2), new(65, 1), new(otherwise, Move.Shot)],
        [new(5, -1), new(40, 2), new(70, 1), new(otherwise, Move.Shot)],
    ];

    // By what the side does in the last third: cross early, balanced, patient.
    private static readonly Choice[][] crossLongChoices =
    [
        [new(20, Move.LowCross), new(70, Move.HighCross), new(otherwise, -2, 2)],
        [new(15, Move.LowCross), new(55, Move.HighCross), new(otherwise, -2, 2)],
        [new(5, Move.LowCross), new(40, Move.HighCross), new(otherwise, -2, 3)],
    ];

    private static readonly Choice[][] crossShortChoices =
    [
        [new(45, Move.LowCross), new(80, Move.HighCross), new(otherwise, -2, 0)],
        [new(50, Move.LowCross), new(70, Move.HighCross), new(otherwise, -2, 0)],
        [new(30, Move.LowCross), new(60, Move.HighCross), new(otherwise, -2, 0)],
    ];

    private static readonly Choice[] crossMaxChoices = [new(20, Move.HighCross), new(50, Move.LowCross), new(otherwise, Move.CutBack)];

    private static readonly Choice[] nothingElse = [new(otherwise, 0)], justShoot = [new(otherwise, Move.Shot)];

    private ActionArea GetAreaForZone() => _ballLoc switch
    {
        { y: <= 10 } => ActionArea.Defense,
        { y: <= 17 } => ActionArea.Possession,
        { y: <= 20 } => ActionArea.Penetrate,
        { y: <= 24, x: < 4 or > 16 } => ActionArea.CrossLong,
        { x: < 4 or > 16 } => ActionArea.CrossShort,
        { y: <= 22 } => ActionArea.AttackingLong,
        { y: <= 24 } => ActionArea.AttackingMid,
        { y: 25 } => ActionArea.AttackingShort,
        { x: < 6 or > 14 } => ActionArea.CrossMax,
        _ => ActionArea.Shooting,
    };

    [MethodImpl(hot)]
    private void Act(ActionArea area)
    {
        var style = (int)sides[_teamOnBall].Style - 1;
        if (area == ActionArea.Defense)
        {
            var (from, to) = style is >= 0 and < 4 ? defencePasses[style] : (0, 0);
            CheckForChallenge(Rng.Next(from, to + 1), true);
            return;
        }
        var side = _teams[_teamOnBall];
        var lastThird = (int)side.GetFinal3rdTactic();
        var shots = side.GetShootingTactic() switch
        {
            ShootingTactic.WhenPossible => 110,
            ShootingTactic.Patient => 90,
            _ => 100,
        };
        var crosses = sides[_teamOnBall].Style switch
        {
            PlayStyle.Possession => 120,
            PlayStyle.Direct or PlayStyle.Counter => 110,
            _ => 100,
        };
        switch (area)
        {
            case ActionArea.Possession: Choose(possessionChoices, style, nothingElse, 100); break;
            case ActionArea.Penetrate: Choose(penetrateChoices, style, nothingElse, 100); break;
            case ActionArea.AttackingLong: Choose(attackingLongChoices, style, justShoot, shots); break;
            case ActionArea.AttackingMid: Choose(attackingMidChoices, style, justShoot, shots); break;
            case ActionArea.AttackingShort: Choose(attackingShortChoices, style, justShoot, shots); break;
            case ActionArea.CrossLong: Choose(crossLongChoices, lastThird, nothingElse, crosses); break;
            case ActionArea.CrossShort: Choose(crossShortChoices, lastThird, nothingElse, crosses); break;
            case ActionArea.CrossMax: Choose(crossMaxChoices, 100); break;
            default: Shoot(PitchLength - _ballLoc.y); break;
        }
    }

    private void Choose(Choice[][] choices, int habit, Choice[] fallback, int range) =>
        Choose(habit >= 0 && habit < choices.Length ? choices[habit] : fallback, range);

    [MethodImpl(hot)]
    private void Choose(Choice[] choices, int range)
    {
        var draw = Rng.Next(0, range);
        var index = 0;
        while (draw >= choices[index].Below) index++;
        var choice = choices[index];
        switch (choice.Move)
        {
            case Move.Shot: Shoot(PitchLength - _ballLoc.y); break;
            case Move.HighCross: Cross(CrossType.High); break;
            case Move.LowCross: Cross(CrossType.Low); break;
            case Move.CutBack: Cross(CrossType.CutBack); break;
            default:
                var rows = Rng.Next(choice.From, choice.To + 1);
                if (_ballLoc.y >= 27 && choice.From < 0) rows--; // away from the goal line
                CheckForChallenge(rows, rows <= 0);
                break;
        }
    }
}
