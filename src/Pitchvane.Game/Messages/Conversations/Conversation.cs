namespace Pitchvane.Game;

/// <summary>A conversation as it is held: who speaks, what he says, and what can be answered.</summary>
public sealed record Conversation(TickerTapeEntry Talk, SpeakerData? Speaker, string Text)
{
    /// <summary>Null when it has lost its point: somebody it speaks of is gone, or has another job.</summary>
    public static Conversation? Of(TickerTapeEntry talk) => talk.GetMessage() is { } text ? new(talk, SpeakerData.Of(talk), text) : null;

    /// <summary>With the prices of the moment. Where they fail there are none, and the user can go.</summary>
    public IReadOnlyList<Answer> Answers
    {
        get
        {
            try
            {
                return Replies.To(Talk);
            }
            catch (Exception e)
            {
                Log.Error($"Nothing can be answered to {Talk.panelType}: {e}");
                return [];
            }
        }
    }

    /// <summary>The way out; null for somebody who insists on an answer.</summary>
    public Answer? Back => Talk.backBtnText.IsNothing ? null : new(Talk.backBtnText, () =>
    {
        var club = MyClub;
        Replies.Decline(Talk);
        return MyClub == club ? Outcome.Settled : Outcome.To(Destination.Home); // it is not his office any more
    });
}
