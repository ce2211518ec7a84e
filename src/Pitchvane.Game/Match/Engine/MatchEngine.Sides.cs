namespace Pitchvane.Game;

/// <summary>What every tick asks about the two sides, worked out once for as long as it holds.</summary>
public sealed partial class MatchEngine
{
    private readonly Side[] sides = [new(), new()];

    /// <summary>After any change of players, formation or tactics.</summary>
    private void ReadSides()
    {
        for (var team = 0; team < 2; team++) sides[team].Read(_teams[team]);
    }

    private sealed class Side
    {
        public readonly PitchCoord[] Places = new PitchCoord[MatchSquad.Slots];
        public readonly PitchCoord[] PlacesWithBall = new PitchCoord[MatchSquad.Slots];
        public readonly PitchCoord[] PlacesWithoutBall = new PitchCoord[MatchSquad.Slots];

        /// <summary>How much of the pitch a player's pace makes up for, with the ball and without it.</summary>
        public readonly float[] ReachWithBall = new float[MatchSquad.Slots], ReachWithoutBall = new float[MatchSquad.Slots];

        public PlayStyle Style;
        public Mentality Mentality;

        /// <summary>What the staff makes of the side, less a tenth for each man missing in front of the keeper.</summary>
        public float Strength;

        public void Read(MatchSquad squad)
        {
            var formation = squad.GetFormation(true);
            var tactic = squad.GetDefensiveTactic(true);
            Style = squad.GetPlayStyle(true);
            Mentality = squad.GetMentality(true);
            var outfield = 0;
            for (var slot = 0; slot < MatchSquad.Slots; slot++)
            {
                Places[slot] = FormationManager.GetPositionOrigin(formation, slot);
                PlacesWithBall[slot] = FormationManager.GetPositionOrigin(formation, slot, Mentality);
                PlacesWithoutBall[slot] = FormationManager.GetPositionOrigin(formation, slot, tactic);
                if (squad._activePlayers[slot] is not { } player) continue;
                if (slot > 0) outfield++;
                player.ReadMatchForm();
                var pace = player.GetPace();
                ReachWithBall[slot] = pace * (IsWide(PlacesWithBall[slot]) ? 0.002f : PlacesWithBall[slot].y >= 19 ? 0.00125f : 0.00075f);
                ReachWithoutBall[slot] = pace * (IsWide(PlacesWithoutBall[slot]) ? 0.002f : 0.00075f);
            }
            Strength = squad.GetStaffMod() * outfield * 0.1f;
        }
    }

    private static bool IsWide(PitchCoord cell) => cell.x is < 4 or > 16;
}
