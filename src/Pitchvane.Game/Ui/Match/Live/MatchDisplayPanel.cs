namespace Pitchvane.Game;

/// <summary>One way to look at the running match. It follows the engine by its events and lasts as long as the match.</summary>
public abstract class MatchDisplayPanel : Element
{
    private bool isListening;

    protected MatchEngine? engine;

    protected MatchSquad? homeTeam, awayTeam;

    public MatchEngine? GetEngine() => engine;

    public virtual void SetEngine(MatchEngine matchEngine)
    {
        if (engine != matchEngine) PanelDismiss();
        engine = matchEngine;
        (homeTeam, awayTeam) = (engine.GetTeam(0), engine.GetTeam(1));
    }

    /// <summary>Players, formations or tactics are others now.</summary>
    public virtual void ChangesMade() { }

    /// <summary>Shows how things stand and listens from then on; called again it only shows.</summary>
    public void PanelBringIn()
    {
        if (engine is null) return;
        if (!isListening) Listen(engine);
        isListening = true;
        ChangesMade();
    }

    public void PanelDismiss()
    {
        if (isListening) StopListening(engine!);
        isListening = false;
    }

    /// <summary>The sides have changed ends.</summary>
    public virtual void SwitchSides() { }

    /// <summary>Each frame of the live match.</summary>
    public virtual void Frame(float seconds) { }

    protected abstract void Listen(MatchEngine match);

    protected abstract void StopListening(MatchEngine match);

    /// <summary>0 for the home side, 1 for the away side.</summary>
    protected int SideOf(Player player) => player._squadRef == homeTeam ? 0 : 1;
}
