namespace Pitchvane.Game;

/// <summary>Both sides wait along the walls of the tunnel. Before a career is loaded nobody is there yet.</summary>
internal static class WaitingPlayers
{
    private const int inLine = 4;
    private const float atMouth = 0.177f;

    private static readonly float[] depths = [1.16f, 1.45f, 1.88f, 2.5f];

    public static void Paint(Canvas canvas, Rect box)
    {
        if (GameController.Instance is not { _todaysFixture: { _homeTeam: { } hosts, _awayTeam: { } visitors } }) return;
        canvas.Save();
        Tunnel.Fit(canvas, box);
        for (var i = 0; i < inLine; i++)
        {
            Stand(hosts, -1, i);
            Stand(visitors, 1, i);
        }
        canvas.Restore();

        void Stand(Club club, int side, int place)
        {
            if (club._squadController._allPlayers.OrderByDescending(x => x._overall).ElementAtOrDefault(place) is not { } player) return;
            var (feet, depth) = Tunnel.PlaceAtWall(side, depths[place]);
            var size = atMouth * depth;
            canvas.Save();
            canvas.Move(feet.X - BodyShape.Middle * size, feet.Y - BodyShape.Soles * size);
            canvas.Scale(size);
            var pose = place % 2 == 0 ? Gestures.Stands : Gestures.Listens;
            new FigureDrawing(Person.Of(player)).Paint(canvas, pose with { Turn = -14 * side });
            canvas.Restore();
        }
    }
}
