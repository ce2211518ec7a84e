using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Which football the club plays: the user's, or that of the people who work for him.</summary>
internal static class StyleReplies
{
    private const int styles = 4;

    public static readonly Reply[] Rows =
    [
        new(BoardSetPhilosophy, BoardSetPhilosophyForCustom)
        {
            Answers = _ => [.. Enumerable.Range(1, styles).OrderByDescending(CareerChoices.IsPlayed).Select(style =>
                Ends(Phrase.Plain(Utils.GetPlayingStyleString(style)), () => CareerChoices.ChoosePhilosophy(style))
                    with { Note = Phrase.Plain(Weigh(style)), StandsFor = style })],
        },
        new(ManagerReactionPhilosophyChange) { Does = talk => CareerChoices.ForcePhilosophy(PlayingStyle.Of(talk)) },
        new(ManagerAdoptPlaystyle) { Does = ForceManager, Decline = talk => Say(talk.GetMsgStaff(), ManagerAdoptPlaystyleNo) },
        new(CoachAdoptPlaystyle) { Does = ForceCoach, Decline = talk => Say(talk.Voice, CoachAdoptPlaystyleNo) },
    ];

    /// <summary>Any football but his costs a manager's goodwill; to one who manages himself, his players matter.</summary>
    private static string Weigh(int style)
    {
        if (Talk.User.InBoardroom && Staff.IsReal(StaffAt(StaffType.Manager)))
            return Texts.Get(CareerChoices.IsPlayed(style) ? "UI_StyleAsNow" : "UI_StyleAgainstManager");
        var players = MyClub?._squadController._allPlayers ?? [];
        var friends = Texts.Get("UI_StyleFriends", players.Count(x => x._preferredPlaystyle == style), players.Count);
        return CareerChoices.IsPlayed(style) ? $"{Texts.Get("UI_StyleAsNow")} · {friends}" : friends;
    }

    /// <summary>Whatever he once agreed to, he is asked anew.</summary>
    public static void DemandOwnFootball(Staff? manager)
    {
        if (!Staff.IsReal(manager)) return;
        Talk.User.ForceManagerToMatchYourPlayStyle = 0;
        if (manager._preferredPlaystyle == Talk.User.PreferredPlaystyle) Say(manager, TalkToManagerMatchPlaystyle);
        else CareerChoices.HearManager(manager, delay: -1);
    }

    private static void ForceManager(TickerTapeEntry talk)
    {
        Talk.User.ForceManagerToMatchYourPlayStyle = 1;
        Say(talk.Voice, ManagerAdoptPlaystyleYes);
    }

    private static void ForceCoach(TickerTapeEntry talk)
    {
        Talk.User.ForceCoachToMatchYourPlayStyle = 1;
        MoraleManager.AdjustMoraleAfterForcingPlayStyle(talk.GetMsgStaff());
        Say(talk.Voice, CoachAdoptPlaystyleYes);
    }
}
