namespace Pitchvane.Game;

/// <summary>What every duel of a match has in common.</summary>
public sealed partial class MatchEngine
{
    private const float teamTalkTacticalEffectivenessBoost = 0.05f;

    /// <summary>The skills that can count when a player is chosen.</summary>
    [Flags]
    private enum Skill { Defending = 1, Midfielding = 2, Attacking = 4, Finishing = 8 }

    /// <summary>Running totals of the last weighing, for slots 1 to 10.</summary>
    private readonly float[] weights = new float[MatchSquad.Slots - 1];

    /// <summary>What the words at half-time have made of each side.</summary>
    private readonly float[] spirit = [1, 1];

    /// <summary>Whom somebody has talked to at half-time, and by what part of itself that side is better for it.</summary>
    public (int Team, float Part)? Inspired { get; private set; }

    private float GetSquadModifier(int team)
    {
        var modifier = sides[team].Strength * spirit[team];
        if (team != _teamOnBall && _activeCounter >= 1) modifier *= 0.95f;
        return team == 0 && !_isNeutral ? modifier * 1.02f : modifier;
    }

    /// <summary>What the training of the week is worth. It counts in live matches only.</summary>
    private float GetEffectiveness(int team, DiarySession tactic)
    {
        if (!_liveMatch) return 1;
        return team == UserSide ? GetOurTacticalEffectiveness(tactic) : GetOppTacticalEffectiveness(tactic);
    }

    private float GetOurTacticalEffectiveness(DiarySession tactic)
    {
        var learnt = DataManager.CurrentUser?.diary.GetTaticalEffectivnessForEvent(tactic) ?? 1;
        var recalled = tactic == halfTimeTeamTalkDefendingBoost || tactic == halfTimeTeamTalkAttackingBoost;
        return recalled ? learnt + teamTalkTacticalEffectivenessBoost : learnt;
    }

    private static float GetOppTacticalEffectiveness(DiarySession tactic) =>
        tactic is >= DiarySession.attackingSetPlays and <= DiarySession.defendingTheBox && DataManager.UserMsgData() is { } story
            ? story.GetNextOpponentsEffectiveness(tactic)
            : 1;

    /// <summary>Draws an outfield player: the better at the skill and the nearer to the cell, the likelier.</summary>
    private Player? SelectPlayer(int team, Skill skill, PitchCoord cell, float falloff, bool inPossession, Player? except)
    {
        if (cell.IsWide) falloff *= 0.8f;
        var shape = inPossession ? sides[team].ShapeWithBall : sides[team].ShapeWithoutBall;
        var players = _teams[team]._activePlayers;
        var total = 0f;
        for (var slot = 1; slot < MatchSquad.Slots; slot++)
        {
            if (players[slot] is { } player && player != except)
            {
                var distance = (int)(player.GetPace() / (shape[slot].IsWide ? 10 : 20)) - 3 + shape[slot].Distance(cell);
                total += Math.Max(Rate(player, skill) * (1 - distance * falloff), 0.1f);
            }
            weights[slot - 1] = total;
        }
        var roll = Rng.Next(0, total);
        for (var slot = 1; slot < MatchSquad.Slots; slot++)
            if (players[slot] is { } player && player != except && weights[slot - 1] >= roll) return player;
        return null;
    }

    private static float Rate(Player player, Skill skill)
    {
        var rating = 0f;
        if ((skill & Skill.Defending) != 0) rating += player.GetDefense(true);
        if ((skill & Skill.Midfielding) != 0) rating += player.GetPossession(true);
        if ((skill & Skill.Attacking) != 0) rating += player.GetAttacking(true);
        if ((skill & Skill.Finishing) != 0) rating += player.GetFinishing(true);
        return rating;
    }

    private Player? GetKeeper(int team) => _teams[team]._activePlayers[0];
}
