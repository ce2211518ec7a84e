namespace Pitchvane.Game;

/// <summary>Somebody on the phone: what he says now, and what answers do to his offer.</summary>
public abstract class PhoneCall(PhoneCall.CallerData caller)
{
    /// <summary>Who rings: from a club, or for a sponsor.</summary>
    public readonly record struct CallerData(string Name, string Role, Person Who, Club? Club, int Sponsor = -1)
    {
        public static CallerData Of(BoardMember who, Club club) => new(who.Name, $"{who.Title}", who.Person, club);
    }

    public CallerData Caller { get; } = caller;

    public abstract string Words { get; }

    /// <summary>All is said; his last words are a goodbye.</summary>
    public bool IsOver { get; protected set; }

    /// <summary>The user has heard him.</summary>
    public bool IsAnswered { get; private set; }

    public virtual bool CanDisagree => true;

    public void Answer() => IsAnswered = true;

    public void Agree()
    {
        if (!IsOver) Accept();
    }

    public void Disagree()
    {
        if (!IsOver) Refuse();
    }

    /// <summary>The phone lies on the desk again.</summary>
    public abstract void End();

    protected abstract void Accept();

    protected virtual void Refuse() { }
}
