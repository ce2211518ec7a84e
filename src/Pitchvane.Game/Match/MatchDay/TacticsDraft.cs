namespace Pitchvane.Game;

/// <summary>Formation and tactics that somebody thinks about. The side hears of them when they are settled.</summary>
public sealed class TacticsDraft
{
    private sealed record Choices(
        FormationID Formation, PlayStyle Style, Mentality Mentality, DefensiveTactic Defending,
        ShootingTactic Shooting, Final3rdTactic Final3rd, ExploitTactic Exploit);

    private readonly MatchSquad squad;
    private readonly Choices before;

    public TacticsDraft(MatchSquad squad)
    {
        this.squad = squad;
        (Formation, Style, Mentality, Defending) =
            (squad.GetFormation(true), squad.GetPlayStyle(true), squad.GetMentality(true), squad.GetDefensiveTactic(true));
        (Shooting, Final3rd, Exploit) = (squad._shooting, squad._final3rd, squad._exploit);
        before = Now;
    }

    public FormationID Formation { get; set; }

    public PlayStyle Style { get; set; }

    public Mentality Mentality { get; set; }

    public DefensiveTactic Defending { get; set; }

    public ShootingTactic Shooting { get; set; }

    public Final3rdTactic Final3rd { get; set; }

    public ExploitTactic Exploit { get; set; }

    public bool HasNewFormation => Formation != before.Formation;

    public bool IsChanged => Now != before;

    private Choices Now => new(Formation, Style, Mentality, Defending, Shooting, Final3rd, Exploit);

    private bool HasNewOrders => (Style, Mentality, Defending) != (before.Style, before.Mentality, before.Defending);

    /// <summary>
    /// Only what was changed is told. A new formation, or an order from the boardroom, ends the manager's plan: then his men play what
    /// stands on the board.
    /// </summary>
    /// <param name="adviser">Has his own view of what is changed while the match runs.</param>
    public void Apply(bool preMatch, ManagerMatchAdviceManager? adviser = null)
    {
        if (HasNewFormation || (HasNewOrders && DataManager.CurrentUser is { InBoardroom: true }))
            squad.SetFormationAndUpdateGamePlan(Formation, preMatch);
        if (HasNewFormation && !preMatch) squad.CancelGamePlan();
        if (Shooting != before.Shooting)
        {
            squad.SetShootingTactic(Shooting);
            adviser?.HandleShootingTacticChange(Shooting);
        }
        if (Final3rd != before.Final3rd)
        {
            squad.SetFinal3rdTactic(Final3rd);
            adviser?.HandleFinal3rdTacticChange(Final3rd);
        }
        if (Exploit != before.Exploit)
        {
            squad.SetExploitTactic(Exploit);
            adviser?.HandleExploitTacticChange(Exploit);
        }
        if (Style != squad.GetPlayStyle(true))
        {
            squad.SetPlaystyle(Style);
            adviser?.HandlePlayStyleChange(Style);
        }
        if (Mentality != squad.GetMentality(true)) squad.SetMentality(Mentality);
        if (Defending != squad.GetDefensiveTactic(true)) squad.SetDefensiveTactic(Defending);
        if (HasNewFormation) squad.UpdateActivePlayers();
    }
}
