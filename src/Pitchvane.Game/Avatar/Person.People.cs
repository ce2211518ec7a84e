namespace Pitchvane.Game;

/// <summary>People whom every career meets.</summary>
public readonly partial record struct Person
{
    /// <summary>In the clothes of his trade.</summary>
    public static Person Of(int code, Trade trade)
    {
        var person = Of(code);
        return person with { Outfit = Outfit.As(trade, person.Number) };
    }

    /// <summary>An agent, or one of the bankers among the outside contacts.</summary>
    public static Person OfAgent(int agent)
    {
        var face = Utils.GetAgentAvatar(agent);
        return Utils.IsBanker(agent)
            ? Of(face, Trade.Banker)
            : Of(face, Trade.Agent) with { Mood = Feelings.Of(Utils.GetAgentConfidenceInYou(agent + 1)) };
    }

    /// <summary>Who speaks for the stands.</summary>
    public static Person OfFans(Club club) => Of(Utils.GetFansAvatar()) with
    {
        Outfit = Outfit.OfFan(club, club._clubID),
        Mood = Feelings.Of(DataManager.UserMoraleData()?.fansConfidenceInYou ?? 50),
    };
}
