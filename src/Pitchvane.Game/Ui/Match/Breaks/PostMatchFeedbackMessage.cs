namespace Pitchvane.Game;

/// <summary>One line of the assistant's notes: what he liked, or what he did not.</summary>
internal sealed class PostMatchFeedbackMessage : Row
{
    public PostMatchFeedbackMessage(string words, bool isPraise) : base(gap: 20, padding: (8, 0), grow: 1)
    {
        MaxHeight = 110;
        Add(new Icon(isPraise ? "praise" : "criticism", 34, isPraise ? Palette.Good : Palette.Bad));
        Add(new Text(words, Font.Text20, lines: 0).Grow());
        Add(new Line().At(0, default, 0, 0));
    }
}
