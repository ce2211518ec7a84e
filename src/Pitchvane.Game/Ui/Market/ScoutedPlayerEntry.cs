using static Pitchvane.Game.PlayerScoutReport;

namespace Pitchvane.Game;

/// <summary>Somebody whom the scouts are watching; the mark says for which report.</summary>
public sealed class ScoutedPlayerEntry : Tile
{
    public ScoutedPlayerEntry(Player player, PlayerScoutReportType report)
        : base(() => Destinations.Go(new Way(Destination.Player, player)), padding: (6, 4))
    {
        var face = PlayerInfoEntry.Face(player, 60).Fill(Color.Hex(0xE9E2D2)).Corner(4).Clip();
        Add(new Column(gap: 4, align: Align.Centre, grow: 1)
        {
            new Layers(width: 60, height: 60)
            {
                face, new Row(justify: Justify.Centre, width: 26, height: 26, fill: Palette.Ink)
                {
                    IconOf(report, 16, Color.White),
                }.Corner(13).At(right: -13, top: -4),
            },
            new Text(player.GetSurname(), Font.Bold14, align: TextAlign.Centre),
            new Row(gap: 3, justify: Justify.Centre)
            {
                PlayerInfoEntry.PositionPlate(player._position, 34, 20),
                new RatingColour(player.GetRoundedOverallRating(), Font.Head15, 30, 20),
            },
        });
        Tip = Locale.Aside(player._playerName, player._currentClub?._clubName ?? Texts.Get("FreeAgent"));
    }

    public static Icon IconOf(PlayerScoutReportType report, float size = 18, Color? color = null) =>
        new(report == PlayerScoutReportType.PotentialReport ? "potential-report" : "scout", size, color);
}
