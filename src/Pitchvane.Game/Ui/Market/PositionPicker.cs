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
        // A narrow window lays the whole pitch along less than its places need at full size.
        var isTight = isLying && Ui.Size.X < 1000;
        foreach (var (position, place) in PlayerPitch.Places)
        {
            var font = (isTight ? Font.Head14 : Font.Head17).AsWritten;
            var words = new Text(Player.GetExactRoleString(position), font, align: TextAlign.Centre);
            var tile = new Tile(() =>
            {
                pressed(position);
                Refresh();
            }) { words.Grow() };
            Length across = Length.Part(place.Y), along = Length.Part(isTight ? Math.Max(place.X, 0.07f) : place.X);
            Add(tile.Size(isTight ? 36 : 54, isTight ? 28 : 32).Corner(4)
                .Centred(isLying ? along : across, isLying ? across : Length.Part(1 - place.X)));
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
