using System.Runtime.CompilerServices;

namespace Pitchvane.Game;

/// <summary>Passes, and the duels for them.</summary>
public sealed partial class MatchEngine
{
    /// <summary>What the training of the week can help a pass with.</summary>
    private enum CoverageModifier { WidePass, CentralPass, None }

    private enum Duel { PassArrives, ChallengerWins, Foul }

    /// <summary>Which part of the passes of each length usually arrives, from those that go no way up the pitch.</summary>
    private static readonly float[]
        usualArrivals = [0.94f, 0.91f, 0.76f, 0.64f, 0.47f],
        usualArrivalsFromTheBack = [0.94f, 0.91f, 0.9f, 0.87f, 0.82f, 0.75f, 0.71f, 0.59f];

    /// <summary>
    /// What each cell between them and the ball costs those who want it: his own side by the length of the pass, the others by the row
    /// where it comes down.
    /// </summary>
    private static readonly float[]
        falloffs = [.. Enumerable.Range(0, PitchLength).Select(x => MathF.Pow(2.4f, Math.Max(x, 1)) * 0.0035f)],
        defenceFalloffs = [.. Enumerable.Range(0, PitchLength)
            .Select(x => Math.Clamp(MathF.Pow((PitchLength - 1 - x) * 0.2f, 2) / 100 + 0.002f, 0.005f, 0.1f))];

    /// <summary>A pass so many rows up the pitch: it arrives, is fought for or ends in a foul.</summary>
    [MethodImpl(hot)]
    private void CheckForChallenge(int passDist, bool reduceDistPenalty)
    {
        if (_currentPlayer is not { } carrier)
        {
            Log.Error("Null Player");
            return;
        }
        var target = new PitchCoord(DrawColumn(_teams[_teamOnBall].GetExploitTactic()),
            Math.Clamp(_ballLoc.y + passDist, 0, PitchLength - 1));
        var isCentral = target.x is >= 6 and <= 15;
        var (attack, defence) = GenerateReceiverCoverageValues(target, null, GetPassFalloff(passDist, reduceDistPenalty),
            defenceFalloffs[target.y],
            !_liveMatch ? CoverageModifier.None : isCentral ? CoverageModifier.CentralPass : CoverageModifier.WidePass);
        var usual = GetUsualArrivals(passDist, reduceDistPenalty);
        var roll = Rng.Next(0, attack + defence);
        if (roll <= attack)
        {
            if (sides[_teamOnBall].FindCovering(roll) is { } receiver) CompletePass(carrier, receiver, target, usual);
            return;
        }

        _teams[OOPIndex()]._stats._attemptedChallenges++;
        var challenger = sides[OOPIndex()].FindCovering(roll - attack);
        var recipient = sides[_teamOnBall].FindCovering(Rng.Next(0, attack));
        if (challenger is null || recipient is null)
        {
            Log.Warning("Invalid challenger or recipient");
            return;
        }
        if (recipient._position == PlayingPosition.CF && Rng.Next(0, 17) < 2)
            recipient = _teams[_teamOnBall]._activePlayers[Rng.Next(8, 11)] ?? recipient;
        switch (ProcessChallenge(challenger, recipient, passDist))
        {
            case Duel.PassArrives:
                CompletePass(carrier, recipient, target, usual);
                break;
            case Duel.ChallengerWins:
                _teams[OOPIndex()]._stats._successfulChallenges++;
                _teams[_teamOnBall]._stats._failedPasses++;
                if (carrier._lastMatchStats is { } stats) stats._failedPasses++;
                carrier.RatePass(false, usual);
                SwitchPossession(challenger, target);
                break;
            default:
                Foul(carrier, challenger);
                break;
        }
    }

    private static float GetUsualArrivals(int passDist, bool reduceDistPenalty)
    {
        var arrivals = reduceDistPenalty ? usualArrivalsFromTheBack : usualArrivals;
        return arrivals[Math.Clamp(passDist, 0, arrivals.Length - 1)];
    }

    private static int DrawColumn(ExploitTactic exploit)
    {
        var isExploiting = exploit != ExploitTactic.Balanced && Rng.Next(0, 10) < 2;
        if (!isExploiting) return Rng.Next(0, 21);
        return exploit switch
        {
            ExploitTactic.Centrally => Rng.Next(6, 15),
            ExploitTactic.LeftSide => Rng.Next(0, 6),
            ExploitTactic.RightSide => Rng.Next(15, 21),
            _ => Rng.Next(0, 2) == 1 ? Rng.Next(15, 21) : Rng.Next(0, 6),
        };
    }

    private float GetPassFalloff(int passDist, bool reduceDistPenalty)
    {
        var length = reduceDistPenalty ? passDist - 4 : passDist;
        return falloffs[Math.Max(length, 0)] + sides[_teamOnBall].Style switch
        {
            PlayStyle.Possession => 0.03f,
            PlayStyle.Direct => 0.04f,
            PlayStyle.LongBall => 0.039f,
            _ => 0.035f,
        };
    }

    [MethodImpl(hot)]
    private void CompletePass(Player carrier, Player receiver, PitchCoord target, float usual)
    {
        _teams[_teamOnBall]._stats._successfulPasses++;
        if (carrier._lastMatchStats is { } stats) stats._successfulPasses++;
        carrier.RatePass(true, usual);
        SwitchPossession(receiver, target);
    }

    /// <summary>How well the two sides cover a cell.</summary>
    [MethodImpl(hot)]
    private (float Attack, float Defence) GenerateReceiverCoverageValues(
        PitchCoord target, Player? except, float atkFalloff, float defFalloff, CoverageModifier covMod)
    {
        var (attackHelp, defenceHelp) = covMod switch
        {
            CoverageModifier.CentralPass => (GetEffectiveness(_teamOnBall, DiarySession.attackingCentrally),
                GetEffectiveness(OOPIndex(), DiarySession.defendingCentrally)),
            CoverageModifier.WidePass => (GetEffectiveness(_teamOnBall, DiarySession.attackingWideAreas),
                GetEffectiveness(OOPIndex(), DiarySession.defendingWideAreas)),
            _ => (1f, 1f),
        };
        return (sides[_teamOnBall].Cover(target, true, atkFalloff, GetSquadModifier(_teamOnBall), attackHelp, except),
            sides[OOPIndex()].Cover(target, false, defFalloff, GetSquadModifier(OOPIndex()), defenceHelp, null));
    }

    /// <summary>The longer the pass, the more the challenger has of it.</summary>
    [MethodImpl(hot)]
    private Duel ProcessChallenge(Player challenger, Player recipient, int passDist)
    {
        var ease = passDist switch
        {
            <= 0 => 10,
            1 => 4,
            2 => 1,
            3 => 0.7f,
            4 => 0.5f,
            _ => 0.2f,
        };
        var pass = 2 * recipient.GetValueInPlay() * GetSquadModifier(_teamOnBall) * ease;
        var foul = ease * challenger._aggression * 0.3f;
        var tackle = challenger.GetDefense(true, 2 * GetSquadModifier(OOPIndex()));
        var roll = Rng.Next(0, tackle + pass + 2 * foul);
        return roll < pass ? Duel.PassArrives : roll < pass + foul ? Duel.Foul : Duel.ChallengerWins;
    }
}
