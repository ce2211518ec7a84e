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
    public bool HasOtherLastTactics(MatchSquad squad) => AsLastTime(squad).IsChanged;

    public void RestoreLastMatchTactics(MatchSquad squad) => AsLastTime(squad).Apply(preMatch: true);

    /// <summary>Nothing changes where there was no last match.</summary>
    public void Recall(TacticsDraft draft)
    {
        if (lastMatchPlaystyle == 0) return;
        (draft.Style, draft.Formation) = ((PlayStyle)lastMatchPlaystyle, lastMatchFormation);
        (draft.Shooting, draft.Final3rd, draft.Exploit) = (lastMatchShootingTactic, lastMatchFinal3rdTactic, lastMatchExploitTactic);
        (draft.Mentality, draft.Defending) = (lastMatchMentality, lastMatchDefTactic);
    }

    private TacticsDraft AsLastTime(MatchSquad squad)
    {
        var draft = new TacticsDraft(squad);
        Recall(draft);
        return draft;
    }
}
