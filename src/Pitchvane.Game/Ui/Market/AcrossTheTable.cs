namespace Pitchvane.Game;

/// <summary>Another club's manager on his club's colour, what he says, and the user on his own.</summary>
internal sealed class AcrossTheTable : Row
{
    private const float timeToNextLetter = 0.015f, headroom = 24;

    private readonly Speaker speaker = new(headroom);
    private readonly TypedText words = new(timeToNextLetter, Font.Text17);

    public AcrossTheTable(Club club)
        : base(align: Align.Stretch, height: Length.Part(Ui.IsUpright ? 0.26f : 0.36f), fill: Utils.HexToColor(club._color1))
    {
        var manager = club.GetStaffMember(StaffType.Manager);
        var person = manager is null ? BoardMember.ChairmanOf(club).Person : Person.Of(manager);
        speaker.Show(new(person, "", "", Avatar3D.AvatarBackground.Office));
        var user = new Portrait { Width = Length.Auto, Height = Length.Auto };
        user.Avatar.Show(Person.Of(DataManager.CurrentUser!));
        Add(speaker.Width(Length.Part(Ui.IsUpright ? 0.36f : 0.27f)));
        Add(new Column(grow: 1, justify: Justify.Centre, padding: new Sides(28, 12, 20, 12))
        {
            new Bubble(BubbleTip.Left, at: 0.5f)
            {
                new Row(gap: 10)
                {
                    new ClubBadge(club, 26),
                    new Text(string.Join(" · ", new[] { manager?._name, club._clubName }.OfType<string>()), Font.Caption).Soft().Grow(),
                },
                words,
            },
        });
        if (!Ui.IsUpright) Add(new Layers(width: 250, fill: Palette.Club1) { user.At(left: 20, top: 12, right: 20, bottom: 0) }.Clip());
    }

    public void Say(string sentence)
    {
        speaker.Say(sentence);
        words.Type(sentence, speaker.Listen);
    }
}
