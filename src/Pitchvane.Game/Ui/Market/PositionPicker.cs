namespace Pitchvane.Game;

/// <summary>A pitch on which a place is chosen by pressing it, and let go by pressing it again.</summary>
internal sealed class PositionPicker : PitchView
{
    private static readonly Color plate = Palette.PitchDeep, chosenPlate = Color.Hex(0xF3C13A);

    private readonly List<(PlayingPosition Position, Tile Tile, Text Words)> tiles = [];

    public PositionPicker(PlayingPosition selected, Action<PlayingPosition> chosen)
    {
        foreach (var (position, ahead, across) in PositionMap.Places)
        {
            if (tiles.Exists(x => x.Position == position)) continue;
            var words = new Text(Player.GetExactRoleString(position), Font.Head15.AsWritten, align: TextAlign.Centre);
            var tile = new Tile(() => Choose(position)) { words.Grow() };
            Add(tile.Size(42, 24).Corner(3).Centred(Length.Part(position == PlayingPosition.CB ? 0.5f : across / 100), Length.Part(1 - ahead / 100)));
            tiles.Add((position, tile, words));
        }
        Show(selected);

        void Choose(PlayingPosition position)
        {
            selected = selected == position ? PlayingPosition.Count : position;
            Show(selected);
            chosen(selected);
        }
    }

    public void Show(PlayingPosition selected)
    {
        foreach (var (position, tile, words) in tiles) (tile.Background, words.Color) = position == selected ? (chosenPlate, Palette.Ink) : (plate, Color.White);
    }
}
