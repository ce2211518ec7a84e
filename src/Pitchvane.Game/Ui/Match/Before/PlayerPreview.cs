namespace Pitchvane.Game;

/// <summary>One of the eleven as he is introduced: figure, number and name.</summary>
internal sealed class PlayerPreview : Element
{
    public PlayerPreview(Player player, int number, bool atHome)
    {
        var size = 60;
        var face = new Portrait(size);
        face.Avatar.Show(Person.Of(player) with { Outfit = MatchKits.Of(player, atHome) });
        Width = PlayerSelectMarker.Wide;
        Add(new Layers(height: size)
        {
            face.Centred(Length.Part(0.5f), Length.Part(0.5f)),
            new RatingColour(player.GetRoundedOverallRating(), Font.Head17).At(Length.Part(0.72f), 6),
            player.IsInjured() ? new Icon("injured", 20, Theme.Night.Bad).At(Length.Part(0.08f), 6) : null,
        });
        Add(new Row(gap: 6, height: 28, padding: (0, 6), justify: Justify.Centre, fill: Theme.Night.SheetAlt)
        {
            new Text($"{number}", Font.Head17.Counting, Palette.Lime).With(x => x.Shrink = 0),
            new Text(player.GetSurname(), Font.Bold15) { IsName = true },
        }.Corner(3));
    }
}
