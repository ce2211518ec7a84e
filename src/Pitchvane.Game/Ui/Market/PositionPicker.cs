namespace Pitchvane.Game;

/// <summary>A pitch on which places are chosen by pressing them.</summary>
internal sealed class PositionPicker : PitchView
{
    private readonly List<(PlayingPosition Position, Tile Tile, Text Words)> tiles = [];
    private readonly Predicate<PlayingPosition> isChosen;

    /// <param name="pressed">Changes what is chosen.</param>
    public PositionPicker(Predicate<PlayingPosition> isChosen, Action<PlayingPosition> pressed, bool isLying = false)
    {
        (this.isChosen, IsLying) = (isChosen, isLying);
        foreach (var (position, place) in PlayerPitch.Places)
        {
            var words = new Text(Player.GetExactRoleString(position), Font.Head17.AsWritten, align: TextAlign.Centre);
            var tile = new Tile(() =>
            {
                pressed(position);
                Refresh();
            }) { words.Grow() };
            var across = Length.Part(place.Y);
            Add(tile.Size(54, 32).Corner(4)
                .Centred(isLying ? Length.Part(place.X) : across, isLying ? across : Length.Part(1 - place.X)));
            tiles.Add((position, tile, words));
        }
        Refresh();
    }

    public void Refresh()
    {
        foreach (var (position, tile, words) in tiles)
            (tile.Background, words.Color) = isChosen(position) ? (OpenWord.Yellow, Palette.Ink) : (Palette.PitchDeep, Color.White);
    }
}
