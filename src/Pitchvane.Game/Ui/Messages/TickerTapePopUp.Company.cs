using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>
/// Several players come, or are spoken of, with the same question: one speaks for all. They are answered one by one or, where that
/// spends nothing unseen, all at once.
/// </summary>
public sealed partial class TickerTapePopUp
{
    private const int mostAnswers = 2;

    /// <summary>What others come with about a player.</summary>
    private static readonly HashSet<TickerTapeEntry.TickerTapePanelType> aboutPlayers =
    [
        PlayerBehaviour1, PlayerBehaviour2, PlayerBehaviour3, PlayerBehaviour4, PlayerBehaviour5, PlayerBehaviour6,
        ManagerRequestPlayerRehab, SportsScientistPlayerFitnessboostrequest, ManagerPlayerTerminateRequest, U23Loanplayers,
    ];

    /// <summary>They wait in the queue like everybody else until they are answered.</summary>
    private static List<Conversation> FindCompany(Conversation talk) => !HasPlayer(talk.Talk) || Offer(talk).Count > mostAnswers ? [] :
    [
        .. TickerTapeList.GetDueEntries().Where(x => x.panelType == talk.Talk.panelType && HasPlayer(x))
            .Select(Conversation.Of).OfType<Conversation>(),
    ];

    private static bool HasPlayer(TickerTapeEntry talk) =>
        talk.Voice.Player is not null || (aboutPlayers.Contains(talk.panelType) && talk.AboutPlayer is not null);

    private static List<Answer> Offer(Conversation talk)
    {
        List<Answer> offered = [.. talk.Answers];
        if (talk.Back is { } back) offered.Add(back);
        return offered;
    }

    /// <summary>The same answer to everybody, at the price of all. Nobody is sent away for good by the dozen.</summary>
    private static IEnumerable<Answer> ForAll(Conversation talk, List<Conversation> company)
    {
        var offered = Offer(talk);
        if (!offered.TrueForAll(x => !x.IsFinal && x.LeadsTo == Destination.Nowhere)) return [];
        var others = company.ConvertAll(x => (x.Talk, Answers: Offer(x)));
        return offered.Select((answer, i) => answer with
        {
            Caption = Phrase.Plain(Texts.Get("UI_ToAll", Texts.Get(answer.Caption))),
            Coins = answer.Coins + others.Sum(x => x.Answers[i].Coins),
            Choose = () =>
            {
                foreach (var (entry, answers) in others)
                {
                    var outcome = answers[i].Give();
                    if (outcome.IsRefused) return outcome;
                    TickerTapeList.RemoveEntry(entry);
                }
                return answer.Choose();
            },
        });
    }

    private void ShowCompany(Conversation talk, List<Conversation> company)
    {
        sameForOthers.Visible = company.Count > 0;
        together.Visible = company.Count > 0;
        together.Clear();
        if (company.Count == 0) return;
        var hasFinished = moment == Moment.Listening ? 1 : 0;
        together.Add(new Askers([talk, .. company], talk.Talk.Voice.Player, asker => Offer(asker).Select(x =>
            new AnswerButton(x, answer => Choose(asker, answer), size: ButtonSize.Small) { Alpha = hasFinished })).Grow());
        together.Add(new Grid([Length.Share(1), Length.Share(1)], gap: 8)
        {
            ForAll(talk, company).Select((x, i) => new AnswerButton(x, Choose, i == 0 ? ButtonStyle.Main : ButtonStyle.Strong)),
        }.In(Theme.Paper with { Strong = Palette.Sheet, OnStrong = Palette.Ink }).With(x => x.Alpha = hasFinished));
    }

    /// <summary>Whoever has not the word can be answered all the same; the others stay.</summary>
    private void Choose(Conversation asker, Answer answer)
    {
        if (asker == conversation)
        {
            Choose(answer);
            return;
        }
        var outcome = answer.Give();
        if (outcome.IsRefused) PanelManager.ShowNotification(outcome.Reason, "", false);
        else TickerTapeList.RemoveEntry(asker.Talk);
        if (outcome.Way is { } way)
        {
            TickerTapeList.AskAgain(); // who has the word is still without an answer
            Leave(way);
        }
        else ShowAnswers(conversation!);
    }
}
