namespace Pitchvane.Game;

/// <summary>A player among others of his side: his face, and what he is.</summary>
internal sealed class PlayerBust : Tile
{
    public PlayerBust(Player player, float faceSize, float width, (int Style, Color First, Color Second)? shirt = null) : base(() => Destinations.Go(new Way(Destination.Player, Player: player)))
    {
        (Flow, Align, Width) = (Flow.Column, Align.Centre, width);
        var isOurs = player._currentClub is not null && player._currentClub == MyClub;
        var face = PlayerInfoEntry.Face(player, faceSize);
        if (shirt is { } worn && player._position != PlayingPosition.GK) face.Avatar.SetPlayerClothes(worn.Style, worn.First, worn.Second);
        Add(face);
        var sign = new Column(gap: 3, align: Align.Centre, padding: (5, 6), fill: isOurs ? Palette.Club1 : Palette.Night)
        {
            new Text(player.GetSurname(), Font.Bold14, align: TextAlign.Centre) { IsName = true },
            new Text(player._currentClub?._clubName ?? "", Font.Text12, align: TextAlign.Centre) { IsName = true },
            new Row(gap: 4) { PlayerInfoEntry.PositionPlate(player._position, 34, 18), new RatingColour(player.GetRoundedOverallRating(), Font.Head15, 28, 18) },
        }.Corner(3).In(Theme.On(isOurs ? Palette.Club1 : Palette.Night));
        if (isOurs) sign.Frame(Palette.Club2, 1.5f);
        Add(sign.Width(Length.Part(1)));
    }
}
