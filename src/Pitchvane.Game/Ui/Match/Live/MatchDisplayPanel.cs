namespace Pitchvane.Game;

/// <summary>One way to look at the running match. It follows the engine by its events and lasts as long as the match.</summary>
public abstract class MatchDisplayPanel : Element
{
    protected MatchEngine? engine;

    protected MatchSquad? homeTeam, awayTeam;

    /// <summary>Shows how things stand, and listens from then on.</summary>
    public virtual void SetEngine(MatchEngine matchEngine)
    {
        engine = matchEngine;
        (homeTeam, awayTeam) = (engine.GetTeam(0), engine.GetTeam(1));
        Listen(engine);
        ChangesMade();
    }

    /// <summary>Players, formations or tactics are others now.</summary>
    public virtual void ChangesMade() { }

    /// <summary>The sides have changed ends.</summary>
    public virtual void SwitchSides() { }

    /// <summary>Each frame of the live match.</summary>
    public virtual void Frame(float seconds) { }

    protected abstract void Listen(MatchEngine match);

    /// <summary>0 for the home side, 1 for the away side.</summary>
    protected int SideOf(Player player) => player._squadRef == homeTeam ? 0 : 1;
}
