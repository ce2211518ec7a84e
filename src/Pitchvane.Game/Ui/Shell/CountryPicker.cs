namespace Pitchvane.Game;

/// <summary>The countries that the user may prefer to work in, each with its flag. One of them is chosen, or none.</summary>
internal sealed class CountryPicker : Element
{
    private static readonly Country[] countries =
    [
        Country.England, Country.France, Country.Germany, Country.Italy, Country.Spain, Country.Portugal, Country.Netherlands,
        Country.Turkey, Country.Russia, Country.Scotland, Country.Brazil, Country.Argentina, Country.Mexico, Country.US,
    ];

    private readonly Grid tiles;
    private readonly Action<Country> chosen;

    /// <param name="isLarge">For a page with much room: two rows of tiles that share it.</param>
    public CountryPicker(Action<Country> chosen, bool isLarge = false)
    {
        this.chosen = chosen;
        Length[] columns = [.. Enumerable.Repeat(Length.Rest, 7)];
        Add(tiles = isLarge ? new Grid(columns, [Length.Rest, Length.Rest], gap: 8, grow: 1) { countries.Select(LargeTile) }
            : new Grid(columns, gap: 3, rowGap: 6, grow: 1) { countries.Select(Tile) });
    }

    /// <summary>Another country than those marks none.</summary>
    public void Show(Country preferred)
    {
        for (var i = 0; i < countries.Length; i++)
        {
            var isPreferred = countries[i] == preferred;
            if (tiles.Children[i] is PressTile tile) tile.Choose(isPreferred);
            else tiles.Children[i].Frame(isPreferred ? Palette.Ink : Palette.Rule, isPreferred ? 3 : 1);
        }
    }

    private PressTile LargeTile(Country country) => new(() => Choose(country))
    {
        new Image(AvatarManager.GetFlag(country), Ui.Size.Y < 720 ? 32 : 44, Ui.Size.Y < 720 ? 24 : 33).Frame(Palette.Rule),
        new Text(Utils.GetCountryString(country), Font.Bold14, align: TextAlign.Centre) { IsName = true, Width = Length.Part(1) },
    };

    private Tile Tile(Country country) => new Tile(() => Choose(country))
    {
        new Column(gap: 5, align: Align.Centre, grow: 1)
        {
            new Image(AvatarManager.GetFlag(country), 32, 24).Frame(Palette.Rule),
            new Text(Utils.GetCountryString(country), Font.Text12 with { Size = Ui.Size.X < 1440 ? 11 : 12 }, align: TextAlign.Centre)
            {
                IsName = true,
                Width = Length.Part(1),
            },
        },
    }.Least(height: 52).Fill(Color.White).Frame(Palette.Rule).Corner(4);

    private void Choose(Country country)
    {
        Show(country);
        chosen(country);
    }
}
