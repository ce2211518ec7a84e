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
    public static Person OfAgent(int agent) => Of(Utils.GetAgentAvatar(agent), Utils.IsBanker(agent) ? Trade.Banker : Trade.Agent);

    /// <summary>Who speaks for the stands.</summary>
    public static Person OfFans(Club club) => Of(Utils.GetFansAvatar()) with { Outfit = Outfit.OfFan(club, club._clubID) };
}
