namespace Pitchvane.Game;

/// <summary>A player among others of his side: his face, and what he is.</summary>
internal sealed class PlayerBust : Tile
{
    /// <param name="shirt">A nation's, when he plays for it and not for his club.</param>
    public PlayerBust(Player player, float faceSize, float width, (int Style, Color First, Color Second)? shirt = null)
        : base(() => Destinations.Go(new Way(Destination.Player, Player: player)))
    {
        (Flow, Align, Width) = (Flow.Column, Align.Centre, width);
        var isOurs = player._currentClub is not null && player._currentClub == MyClub;
        var ground = isOurs ? Palette.Club1 : shirt is null ? Palette.Night : Palette.Sheet;
        var face = PlayerInfoEntry.Face(player, faceSize);
        if (shirt is { } nations)
            face.Avatar.Show(Person.Of(player) with
            {
                Outfit = player._position == PlayingPosition.GK ? Outfit.Keeper(MatchKits.OfKeeper((nations.First, nations.Second)))
                    : Outfit.Player(nations.Style, nations.First, nations.Second),
            });
        Add(new Layers(width: Length.Part(1), height: faceSize) // a narrow window cuts his shoulders
        {
            face.With(x => x.Place = new(Length.Part(0.5f), default, default, 0, 0.5f)),
        }.Clip());
        var sign = new Column(gap: 1, align: Align.Centre, padding: (4, 2), fill: ground)
        {
            new Text(player.GetSurname(), Font.Bold14, align: TextAlign.Centre) { IsName = true },
            new Text(player._currentClub?._clubName ?? "", Font.Text12, align: TextAlign.Centre) { IsName = true },
            new Row(gap: 2)
            {
                PlayerInfoEntry.PositionPlate(player._position, 34, 18).Padding((0, 2)),
                new RatingColour(player.GetRoundedOverallRating(), Font.Head15, 26, 18).Padding((0, 2)),
            },
        }.Corner(3).In(Theme.On(ground));
        if (isOurs) sign.Frame(Palette.Club2, 1.5f);
        Add(sign.Width(Length.Part(1)));
    }
}
