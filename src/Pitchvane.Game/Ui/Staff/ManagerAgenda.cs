using static Pitchvane.Game.AgendaCard;
using static Pitchvane.Game.SquadController;

namespace Pitchvane.Game;

/// <summary>What the user can take up with his manager, in three piles.</summary>
internal static class ManagerAgenda
{
    private static readonly (SelectionPreference Policy, Phrase Name, Phrase Note)[] policies =
    [
        (SelectionPreference.Default, "UI_PlayStrongest", "UI_PlayStrongestText"),
        (SelectionPreference.RestPlayers, "UI_RestKeyPlayers", "UI_RestKeyPlayersText"),
        (SelectionPreference.RaiseSharpness, "UI_PlayYoungPlayers", "UI_PlayYoungPlayersText"),
    ];

    /// <summary>He knows what he will be asked.</summary>
    public static string Greeting => ManagerDealings.RecentPoints < 0 ? Texts.Get("UI_ManagerWaits")
        : Texts.Get(ManagerDealings.IsDoingWell ? "UI_ManagerIsProud" : "UI_ManagerIsTroubled",
            ManagerDealings.RecentPoints, ManagerDealings.MatchesJudged);

    /// <param name="settled">Something may look different now.</param>
    /// <param name="demote">Somebody who only minds the team can go back to what he was.</param>
    public static IEnumerable<Element> Of(Staff manager, Action settled, Action demote)
    {
        var (yellow, red) = ManagerDealings.LastCards;
        var form = Texts.Get("UI_PointsFromMatches", ManagerDealings.RecentPoints, ManagerDealings.MatchesJudged);
        yield return new AgendaCard("UI_Results",
            Point(ManagerDealings.CanDemandImprovements, "UI_DemandImprovements", form, Do(() => ManagerDealings.Judge(praises: false))),
            Point(ManagerDealings.CanPraise, "UI_PraisePerformance", form, Do(() => ManagerDealings.Judge(praises: true))),
            Point(ManagerDealings.CanQuestionDiscipline, "UI_QuestionDiscipline", Texts.Get("UI_CardsInLastMatch", yellow, red),
                Do(ManagerDealings.QuestionDiscipline)),
            Point(ManagerDealings.CanSetTarget, "UI_SixGameTarget", Texts.Get("UI_SixGameTargetText"), Do(ManagerDealings.SetTarget),
                StoreManager.GetStandardDirectorsActionCost()));
        yield return new AgendaCard("UI_TrustAndIdeas",
            Point(StaffDealings.IsInterimManager(manager), "UI_BackToAssistant", Texts.Get("UI_BackToAssistantText"), demote),
            Point(ManagerDealings.CanBack, "UI_VoteOfConfidence", Texts.Get("UI_VoteOfConfidenceText"), Do(ManagerDealings.Back)),
            Point(ManagerDealings.CanSuggestTactics, "UI_SuggestTactics", Texts.Get("UI_SuggestTacticsText"),
                () => Destinations.Go(new Way(Destination.ForceTactics, Staff: manager))),
            Point(ManagerDealings.CanChangePhilosophy, "UI_ChangePhilosophy", Philosophy(manager), Do(ManagerDealings.ChangePhilosophy)));
        yield return new AgendaCard("UI_TeamSheet",
        [
            .. policies.Select(x => Point(ManagerDealings.PolicyInForce != x.Policy, x.Name, $"{x.Note}",
                Pay(() => ManagerDealings.ChangeSelection(x.Policy)), ManagerDealings.GetPriceOf(x.Policy))),
            Point(ManagerDealings.CanRestSquad, "UI_SquadDayOff", Texts.Get("UI_SquadDayOffText"),
                Pay(ManagerDealings.RestSquad), StoreManager.GetSquadDayOffCost()),
        ]);

        Action Do(Action act) => () =>
        {
            act();
            settled();
        };

        Action Pay(Func<bool> buy) => () =>
        {
            if (!buy()) PanelManager.ShowNotification(Texts.Get("UI_NotEnoughPoints"), "", doWaitForDismiss: false);
            settled();
        };
    }

    private static string Philosophy(Staff manager)
    {
        var his = Utils.GetPlayingStyleString(manager.GetPreferredPlaystyle(withoutIntervention: false));
        var ours = Utils.GetPlayingStyleString(DataManager.CurrentUser!.PreferredPlaystyle);
        return Texts.Get(his == ours ? "UI_SamePhilosophy" : "UI_OtherPhilosophy", his, ours);
    }
}
