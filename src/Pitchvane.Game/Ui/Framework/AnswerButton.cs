namespace Pitchvane.Game;

/// <summary>An answer to a message, with its price at the end. Coins are the user's own, never his club's.</summary>
public sealed class AnswerButton : Button
{
    /// <param name="size">A small one says no more than what it does and costs.</param>
    public AnswerButton(Answer answer, Action<Answer> chosen, ButtonStyle style = ButtonStyle.Plain, ButtonSize size = ButtonSize.Large)
        : base(answer.Caption, () => chosen(answer), style, size: size)
    {
        (Answer, KeepsFocus) = (answer, false); // the next question is another one
        if (size == ButtonSize.Small)
        {
            (Gap, Padding) = (4, (0, 6));
            AddPrice("coin", answer.Coins);
            AddPrice("directors-point", answer.Points);
            return;
        }
        (Justify, Padding) = (Justify.Start, (0, 18));
        if (answer.Coins + answer.Points > 0 || !answer.Note.IsNothing) Add(new Spacer());
        if (!answer.Note.IsNothing) AddNote(new Text($"{answer.Note}", Font.Text14));
        if (answer.Coins > 0) AddNote(new Text(Texts.Get("UI_YouPay"), Font.Text14));
        AddPrice("coin", answer.Coins);
        AddPrice("directors-point", answer.Points);
    }

    public Answer Answer { get; }

    protected override bool IsWayOn => false;

    /// <summary>What cannot be undone takes more than a key that is still held down.</summary>
    protected override bool TakesFocus => !Answer.IsFinal;

    private void AddNote(Text note) => Add(Style == ButtonStyle.Plain ? note.Soft() : note);

    private void AddPrice(IconName icon, int price)
    {
        if (price <= 0) return;
        Add(new Icon(icon, 18, Style == ButtonStyle.Plain ? Colours.Warn : null));
        Add(new Text(Locale.Number(price), Font is { Size: < 17 } ? Font.Bold14 : Font.Bold17));
    }
}
