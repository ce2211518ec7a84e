namespace Pitchvane.Game;

/// <summary>A pitch on which places are chosen by pressing them.</summary>
internal sealed class PositionPicker : PitchView
{
    private static readonly Color plate = Palette.PitchDeep, chosenPlate = Color.Hex(0xF3C13A);

    private readonly List<(PlayingPosition Position, Tile Tile, Text Words)> tiles = [];
    private readonly Predicate<PlayingPosition> isChosen;

    /// <param name="pressed">Changes what is chosen.</param>
    public PositionPicker(Predicate<PlayingPosition> isChosen, Action<PlayingPosition> pressed)
    {
        this.isChosen = isChosen;
        foreach (var (position, ahead, across) in PositionMap.Places)
        {
            if (tiles.Exists(x => x.Position == position)) continue;
            var words = new Text(Player.GetExactRoleString(position), Font.Head15.AsWritten, align: TextAlign.Centre);
            var tile = new Tile(() =>
            {
                pressed(position);
                Refresh();
            }) { words.Grow() };
            Add(tile.Size(42, 24).Corner(3)
                .Centred(Length.Part(position == PlayingPosition.CB ? 0.5f : across / 100), Length.Part(1 - ahead / 100)));
            tiles.Add((position, tile, words));
        }
        Refresh();
    }

    public void Refresh()
    {
        foreach (var (position, tile, words) in tiles)
            (tile.Background, words.Color) = isChosen(position) ? (chosenPlate, Palette.Ink) : (plate, Color.White);
    }
}
