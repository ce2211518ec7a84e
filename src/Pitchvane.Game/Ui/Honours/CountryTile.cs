namespace Pitchvane.Game;

/// <summary>One of some countries side by side, dark while it is the chosen one.</summary>
internal sealed class CountryTile : Tile
{
    /// <param name="least">How wide it is at least where the row may break.</param>
    public CountryTile(Action choose, bool isChosen, float height, float least, Element face) : base(choose, height: height, grow: 1)
    {
        Add(face);
        this.Fill(isChosen ? Palette.Ink : Palette.Sheet).In(isChosen ? Theme.On(Palette.Ink) : Theme.Paper).Corner(4);
        Basis = Ui.IsUpright ? least : 0;
    }
}
