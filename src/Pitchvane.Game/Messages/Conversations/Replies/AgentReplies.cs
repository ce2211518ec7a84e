using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>The user's agent, and the jobs that he looks for.</summary>
internal static class AgentReplies
{
    public static readonly Reply[] Rows =
    [
        new(AgentOffer) { Leads = talk => new(Destination.Agents, Value: talk.agent), Decline = talk => Say(talk.agent, AgentNo) },
        new(AgentRenewal)
        {
            Accept = talk => Hire(talk.agent, () => Say(talk.agent, AgentYes)),
            Costs = talk => Utils.GetAgentCost(talk.agent),
            Decline = _ => Talk.User.SetAgent(-1),
        },
        new(AgentAdviceClubToGoodWithAgent, AgentAdviceSackingWithAgent, AgentAdviceResignWithAgent) { Does = _ => AskForWishes() },
        new(AgentAdviceClubToGoodNoAgent, AgentAdviceSackingWithoutAgent, AgentAdviceResignWithoutAgent)
            { Answers = talk => [new(talk.Yes, () => Hire(talk.agent, AskForWishes)) { Coins = Utils.GetAgentCost(talk.agent) }] },
        new(AgentJobSearchIntro)
        {
            Answers = _ =>
            [
                Ends("HigherRatedJobs", () => AskForCountry(betterJobs: true)),
                Ends("LowerRatedJobs", () => AskForCountry(betterJobs: false)),
            ],
        },
        new(AgentCountryRequest)
        {
            Answers = talk =>
            [
                Searches("Preferredcountry", JobWishes.Of(talk) with { AreAtHome = true }),
                Searches("Anycountry", JobWishes.Of(talk) with { AreAtHome = false }),
            ],
        },
    ];

    private static Outcome Hire(int agent, Action then) => StoreManager.HireAgent(agent) ? Settle(then) : NotEnoughCoins;

    private static void AskForWishes() => AgentAdvice.AskForWishes(Talk.User.currentAgent);

    private static void AskForCountry(bool betterJobs) =>
        Say(Talk.User.currentAgent, AgentCountryRequest, carries: new JobWishes(betterJobs, AreAtHome: false));

    /// <summary>Whoever has a job hears of others by mail; everybody else looks at them at once.</summary>
    private static Answer Searches(Phrase caption, JobWishes wishes) =>
        new(caption, () => Search(wishes)) { LeadsTo = MyClub is null ? Destination.Jobs : Destination.Nowhere };

    private static Outcome Search(JobWishes wishes)
    {
        var agent = Talk.User.currentAgent;
        var sender = Phrase.Plain(Utils.GetAgentName(agent));
        if (MyClub is null)
            return Outcome.To(new Way(Destination.Jobs, Mail: new(Mail.MailType.AgentJobFind, sender, 14, carries: wishes)));
        MailManager.AddMail(Mail.MailType.AgentJobFind, sender, 14, 1, Mail.WantsAttention, carries: wishes);
        Say(agent, AgentConfirm);
        return Outcome.Settled;
    }
}
