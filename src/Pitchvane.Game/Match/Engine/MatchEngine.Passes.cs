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

    /// <summary>Running totals of how well slots 1 to 10 cover a cell.</summary>
    private readonly float[] attackCover = new float[MatchSquad.Slots - 1], defenceCover = new float[MatchSquad.Slots - 1];

    /// <summary>A pass so many rows up the pitch: it arrives, is fought for or ends in a foul.</summary>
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
            Math.Clamp(MathF.Pow((PitchLength - 1 - target.y) * 0.2f, 2) / 100 + 0.002f, 0.005f, 0.1f),
            !_liveMatch ? CoverageModifier.None : isCentral ? CoverageModifier.CentralPass : CoverageModifier.WidePass);
        var usual = GetUsualArrivals(passDist, reduceDistPenalty);
        var roll = Rng.Next(0, attack + defence);
        if (roll <= attack)
        {
            if (FindCovering(_teamOnBall, attackCover, roll) is { } receiver) CompletePass(carrier, receiver, target, usual);
            return;
        }

        _teams[OOPIndex()]._stats._attemptedChallenges++;
        var challenger = FindCovering(OOPIndex(), defenceCover, roll - attack);
        var recipient = FindCovering(_teamOnBall, attackCover, Rng.Next(0, attack));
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
        return MathF.Pow(2.4f, length < 2 ? 1 : length) * 0.0035f + sides[_teamOnBall].Style switch
        {
            PlayStyle.Possession => 0.03f,
            PlayStyle.Direct or PlayStyle.LongBall => 0.04f,
            _ => 0.035f,
        };
    }

    private void CompletePass(Player carrier, Player receiver, PitchCoord target, float usual)
    {
        _teams[_teamOnBall]._stats._successfulPasses++;
        if (carrier._lastMatchStats is { } stats) stats._successfulPasses++;
        carrier.RatePass(true, usual);
        SwitchPossession(receiver, target);
    }

    /// <summary>How well the two sides cover a cell: a total each, and running totals by slot.</summary>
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
        var attackers = sides[_teamOnBall];
        var defenders = sides[OOPIndex()];
        return (
            Cover(_teams[_teamOnBall]._activePlayers, attackers.PlacesWithBall, attackers.ReachWithBall, target, target.y, except,
                atkFalloff, GetSquadModifier(_teamOnBall), attackHelp, attackCover),
            Cover(_teams[OOPIndex()]._activePlayers, defenders.PlacesWithoutBall, defenders.ReachWithoutBall, target,
                PitchLength - 1 - target.y, null, defFalloff, GetSquadModifier(OOPIndex()), defenceHelp, defenceCover));
    }

    private static float Cover(Player?[] players, PitchCoord[] places, float[] reach, PitchCoord target, int zone, Player? except,
        float falloff, float modifier, float help, float[] cover)
    {
        var total = 0f;
        for (var slot = 1; slot < MatchSquad.Slots; slot++)
        {
            if (players[slot] is { } player && player != except)
            {
                var nearness = 1 - (1 - reach[slot]) * (places[slot].Distance(target) + 1) * falloff;
                total += Math.Clamp(nearness * player.GetReceiverValue(zone, modifier), 0.1f, 200) * help;
            }
            cover[slot - 1] = total;
        }
        return total;
    }

    /// <summary>The first whose running total reaches the roll; rounding may leave it just above the last one's.</summary>
    private Player? FindCovering(int team, float[] cover, float roll)
    {
        Player? last = null;
        var players = _teams[team]._activePlayers;
        for (var slot = 1; slot < MatchSquad.Slots; slot++)
        {
            if (players[slot] is not { } player) continue;
            last = player;
            if (cover[slot - 1] >= roll) break;
        }
        return last;
    }

    /// <summary>The longer the pass, the more the challenger has of it.</summary>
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
        var pass = 2 * recipient.GetReceiverValue(0, GetSquadModifier(_teamOnBall)) * ease;
        var foul = ease * challenger._aggression * 0.3f;
        var tackle = challenger.GetDefense(true, 2 * GetSquadModifier(OOPIndex()));
        var roll = Rng.Next(0, tackle + pass + 2 * foul);
        return roll < pass ? Duel.PassArrives : roll < pass + foul ? Duel.Foul : Duel.ChallengerWins;
    }
}
