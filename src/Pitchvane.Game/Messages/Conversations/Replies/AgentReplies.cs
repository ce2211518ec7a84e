using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>The user's agent, and the jobs that he looks for.</summary>
internal static class AgentReplies
{
    public static readonly Reply[] Rows =
    [
        new(AgentOffer) { Leads = talk => new(Destination.Agents, Value: talk.agent), Decline = talk => Say(talk.agent, AgentNo) },
        new(AgentRenewal) { Accept = (talk, _) => Hire(talk.agent, () => Say(talk.agent, AgentYes)), Decline = _ => Talk.User.SetAgent(-1) },
        new(AgentAdviceClubToGoodWithAgent, AgentAdviceSackingWithAgent, AgentAdviceResignWithAgent) { Does = _ => AskForWishes() },
        new(AgentAdviceClubToGoodNoAgent, AgentAdviceSackingWithoutAgent, AgentAdviceResignWithoutAgent)
            { Accept = (talk, _) => Hire(talk.agent, AskForWishes) },
        new(AgentJobSearchIntro)
            { Accept = (_, answer) => Settle(() => Say(Talk.User.currentAgent, AgentCountryRequest, param1: answer == 0 ? 1 : 0)) },
        new(AgentCountryRequest)
        {
            Accept = (talk, answer) => Search(betterJobs: talk.param1, atHome: answer == 0 ? 1 : 0),
            Needs = _ => MyClub is null ? Destination.Jobs : Destination.Nowhere,
        },
    ];

    private static Outcome Hire(int agent, Action then) => StoreManager.HireAgent(agent) ? Settle(then) : NotEnoughCoins;

    private static void AskForWishes() => AgentAdvice.AskForWishes(Talk.User.currentAgent);

    /// <summary>Whoever has a job hears of others by mail; everybody else looks at them at once.</summary>
    private static Outcome Search(int betterJobs, int atHome)
    {
        var agent = Talk.User.currentAgent;
        var sender = Phrase.Plain(Utils.GetAgentName(agent));
        if (MyClub is null)
            return Outcome.To(new Way(Destination.Jobs, Mail: new(Mail.MailType.AgentJobFind, sender, 14, value1: betterJobs, value2: atHome)));
        MailManager.AddMail(Mail.MailType.AgentJobFind, sender, 14, 1, Mail.WantsAttention, value1: betterJobs, value2: atHome);
        Say(agent, AgentConfirm, param1: 0);
        return Outcome.Settled;
    }
}
