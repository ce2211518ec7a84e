namespace Pitchvane.Game;

/// <summary>
/// Several players come with the same question: one speaks for all. He can be answered alone, and then the next has the word, or
/// all of them at once.
/// </summary>
public sealed partial class TickerTapePopUp
{
    private const int mostFaces = 8, mostAnswers = 2;

    /// <summary>They wait in the queue like everybody else until they are answered.</summary>
    private static List<Conversation> FindCompany(Conversation talk) => talk.Talk.Voice.Player is null ? [] :
    [
        .. TickerTapeList.GetDueEntries().Where(x => x.panelType == talk.Talk.panelType && x.Voice.Player is not null)
            .Select(Conversation.Of).OfType<Conversation>(),
    ];

    private static List<Answer> Offer(Conversation talk)
    {
        List<Answer> offered = [.. Destinations.Open(talk.Answers)];
        if (talk.Back is { } back) offered.Add(back);
        return offered;
    }

    /// <summary>Nobody spends anything, or goes anywhere, for several people with one press.</summary>
    private static IEnumerable<Answer> ForAll(List<Answer> offered, List<Conversation> company) =>
        company.Count == 0 || offered.Count > mostAnswers || !offered.TrueForAll(x => x.IsHarmless && x.Needs == Destination.Nowhere) ? []
        : offered.Select((x, i) => x with
        {
            Caption = Phrase.Plain(Texts.Get("UI_ToAll", Texts.Get(x.Caption))),
            Choose = () =>
            {
                foreach (var other in company)
                {
                    TickerTapeList.RemoveEntry(other.Talk);
                    Offer(other)[i].Give();
                }
                return x.Choose();
            },
        });

    private void ShowCompany(List<Conversation> company)
    {
        companions.Visible = company.Count > 0;
        companions.Replace(
        [
            new Label("UI_OthersSaySo", Font.Text15).Soft(),
            new Row(gap: 4) { company.Take(mostFaces).Select(x => Face(x.Talk.Voice.Player!)) },
        ]);

        static Column Face(Player player) => new(gap: 2, align: Align.Centre, width: 72)
        {
            PlayerInfoEntry.Face(player, 44).Corner(4).Clip(),
            new Text(player.GetSurname(), Font.Text14, align: TextAlign.Centre) { IsName = true }.Most(width: 72),
        };
    }
}
