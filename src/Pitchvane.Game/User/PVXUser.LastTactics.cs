namespace Pitchvane.Game;

/// <summary>How the user's side was set up for its last match, to be called back before the next.</summary>
public sealed partial class PVXUser
{
    public void StoreLastMatchTactics(MatchSquad squad)
    {
        (lastMatchPlaystyle, lastMatchFormation) = ((sbyte)squad.GetPlayStyle(false), squad.GetFormation(false));
        (lastMatchShootingTactic, lastMatchFinal3rdTactic, lastMatchExploitTactic) = (squad._shooting, squad._final3rd, squad._exploit);
        (lastMatchMentality, lastMatchDefTactic) = (squad.GetMentality(true), squad.GetDefensiveTactic(true));
    }

    /// <summary>There was a last match, and today's side is set up in another way.</summary>
    public bool HasOtherLastTactics(MatchSquad squad) => lastMatchPlaystyle != 0
        && (lastMatchPlaystyle != (sbyte)squad.GetPlayStyle(false) || lastMatchFormation != squad.GetFormation(false)
            || lastMatchShootingTactic != squad._shooting || lastMatchFinal3rdTactic != squad._final3rd
            || lastMatchExploitTactic != squad._exploit
            || lastMatchMentality != squad.GetMentality(true) || lastMatchDefTactic != squad.GetDefensiveTactic(true));

    public void RestoreLastMatchTactics(MatchSquad squad)
    {
        if (lastMatchPlaystyle == 0) return;
        squad.SetPlaystyle((PlayStyle)lastMatchPlaystyle);
        squad.SetFormationAndUpdateGamePlan(lastMatchFormation, preMatch: true);
        squad.SetShootingTactic(lastMatchShootingTactic);
        squad.SetFinal3rdTactic(lastMatchFinal3rdTactic);
        squad.SetExploitTactic(lastMatchExploitTactic);
        squad.SetMentality(lastMatchMentality);
        squad.SetDefensiveTactic(lastMatchDefTactic);
        squad.UpdateActivePlayers();
    }
}
