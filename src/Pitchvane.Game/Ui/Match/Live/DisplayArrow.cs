namespace Pitchvane.Game;

/// <summary>Says at the edge of the pitch who does what, above the place where it happens.</summary>
public sealed class DisplayArrow : Row
{
    public enum DisplayEvent { Possession, Attacking, Shot, Save, Miss, Corner, FreeKick, PenaltyGiven, PenaltyTaken, Goal }

    private readonly Text _teamText = new(Font.Head15), _eventText = new(Font.Bold14, Color.White);
    private readonly Row _color;

    public DisplayArrow() : base(height: 26)
    {
        (Visible, Corner, Clips, Background) = (false, 3, true, Palette.Night);
        Add(_color = new Row(padding: (0, 9), height: 26) { _eventText });
        Add(new Row(padding: (0, 9), height: 26) { _teamText });
    }

    public void SetTeam(string teamName) => _teamText.Value = teamName;

    /// <param name="along">Where on the length of the pitch, from 0 to 1.</param>
    public void SetEvent(float along, DisplayEvent newEvent, string extraText = "")
    {
        Visible = true;
        if (Look(newEvent) is var (words, colour)) (_eventText.Value, _color.Background) = (Texts.Get(words) + extraText, colour);
        this.Centred(Length.Part(along), 17);
    }

    public void Hide() => Visible = false;

    private static (Phrase Words, Color Colour)? Look(DisplayEvent happens) => happens switch
    {
        DisplayEvent.Possession => ("Possession", Color.Bytes(19, 158, 37)),
        DisplayEvent.Attacking => ("Attacking", Color.Bytes(210, 78, 6)),
        DisplayEvent.Shot => ("Chance", Color.Bytes(163, 0, 0)),
        DisplayEvent.Save => ("Saved", Color.Bytes(0, 0, 150)),
        DisplayEvent.Miss => ("Off Target", Color.Bytes(0, 0, 150)),
        DisplayEvent.Corner => ("Corner", Color.Bytes(3, 81, 0)),
        DisplayEvent.PenaltyGiven => ("Penalty", Color.Black),
        DisplayEvent.PenaltyTaken => ("Shot", Color.Black),
        DisplayEvent.Goal => ("Goal", Color.Bytes(19, 158, 37)),
        _ => null,
    };
}
