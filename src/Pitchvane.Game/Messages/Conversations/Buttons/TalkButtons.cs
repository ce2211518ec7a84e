using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>What can be answered, by the kind of conversation. A kind without a row here has one answer, which came with it.</summary>
internal static class TalkButtons
{
    public delegate TalkButton[] Rule(TickerTapeEntry talk);

    private static readonly Dictionary<Kind, Rule> rules = new[] { BoardButtons.Rules, ManagerButtons.Rules, PeopleButtons.Rules }
        .SelectMany(x => x).SelectMany(x => x.Kinds, (row, kind) => (kind, row.Rule)).ToDictionary(x => x.kind, x => x.Rule);

    public static TalkButton[] Of(TickerTapeEntry talk) =>
        rules.TryGetValue(talk.panelType, out var rule) ? rule(talk) : [new(talk.advanceBtnText.IsNothing ? "ButtonOkay" : talk.advanceBtnText)];

    public static TalkButton[] Plain(params ReadOnlySpan<Phrase> captions)
    {
        var buttons = new TalkButton[captions.Length];
        for (var i = 0; i < buttons.Length; i++) buttons[i] = new(captions[i]);
        return buttons;
    }
}
