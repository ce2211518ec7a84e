/*
 * Paints a clip as a plan of the pitch, either as a strip of moments spread evenly over its length
 * or as one frame with a short trail. Both ways end in the private Draw, which reads the ball's
 * path from the clip, centres the view near the ball and paints ground, lines, trail, men and ball
 * in that order, so that later things cover earlier ones. Reading goes through clip.SetCurrent,
 * which changes the clip, so one Replay must not be drawn by two threads at once.
 */
using System.Numerics;

namespace Pitchvane.Lab.Clips;

/// <summary>Draws a clip from above, to be judged at a glance: every man with the way he faces, the ball with the way it came.</summary>
public static class ClipStrip
{
    private const int Moments = 24, Columns = 6;
    private const float Width = 330, Height = 226, Gap = 4;

    private static readonly Color ground = Color.Hex(0x2B8554), lines = Color.White, home = Color.Hex(0xC42B3C), away = Color.Hex(0xF2F5FA),
        keeper = Color.Hex(0xF08A24), way = Color.Hex(0xFFE678);

    private static readonly Font small = new(Face.Medium, 12, 14), tiny = new(Face.Medium, 9, 11);

    /// <summary>Moments side by side, from the first to the last.</summary>
    public static Bitmap Draw(Replay clip) => Picture.Paint(Columns * (Width + Gap), Moments / Columns * (Height + Gap), canvas =>
    {
        var from = 0;
        for (var i = 0; i < Moments; i++)
        {
            // Spreads the moments so that the first is frame 0 and the last is the final frame:
            // with 231 frames they lie 10 apart, 0, 10, 20 up to 230. Each trail starts where the
            // picture before it ended.
            var frame = i * (clip.iFrameCount - 1) / (Moments - 1);
            canvas.Save();
            canvas.Move(i % Columns * (Width + Gap), i / Columns * (Height + Gap));
            canvas.Clip(new Rect(0, 0, Width, Height));
            Draw(canvas, clip, from, frame);
            canvas.Restore();
            from = frame;
        }
    });

    public static Bitmap Draw(Replay clip, int frame) =>
        Picture.Paint(Width, Height, canvas => Draw(canvas, clip, Math.Max(0, frame - 20), frame));

    private static void Draw(Canvas canvas, Replay clip, int from, int frame)
    {
        // ToList runs the reading here and now, and it ends on frame itself. The men drawn below
        // come from clip.current and rely on that.
        var path = Enumerable.Range(from, frame - from + 1).Select(x =>
        {
            clip.SetCurrent(x);
            return (Ground: Yards(clip.current.tBall), Height: clip.current.tBall.iPY / (float)KRBData.iUnitsPerYard);
        }).ToList();
        var (ball, height) = path[^1];
        const float scale = 8.2f;
        // The view follows the ball but stops short of the edges: a ball at X 30 would give 27 and
        // is held at 22.
        var middle = new Vector2(Math.Clamp(ball.X * 0.9f, -22, 22), Math.Min(ball.Y + 3, 50));
        canvas.Fill(new Rect(0, 0, Width, Height), ground);
        DrawLines(canvas, At);
        for (var i = 1; i < path.Count; i++) canvas.Line(Up(i - 1).X, Up(i - 1).Y, Up(i).X, Up(i).Y, way, 1.5f);
        // Men with the greatest iPZ are painted first, so those lower in the picture cover them.
        foreach (var (i, player) in clip.current.tPlayers.Index().OrderByDescending(x => x.Item.iPZ))
            DrawPlayer(canvas, At(Yards(player)), player, i, i == clip.iKeyPlayerID);
        canvas.Disc(At(ball), 2, Color.Black.Fade(0.4f));
        canvas.Disc(At(ball + new Vector2(0, height * 0.8f)), 3, Color.White);
        canvas.Write($"{frame / (float)Film.Rate:F2}", new Rect(6, Height - 20, 60, 16), small, Color.White);

        // Y grows up the pitch but down the canvas, hence the minus; a yard is 8.2 pixels.
        Vector2 At(Vector2 yards) => new(Width / 2 + (yards.X - middle.X) * scale, Height / 2 - (yards.Y - middle.Y) * scale);

        Vector2 Up(int i) => At(path[i].Ground + new Vector2(0, path[i].Height * 0.8f));
    }

    private static void DrawPlayer(Canvas canvas, Vector2 at, Replay.TReplayObj player, int number, bool isKey)
    {
        // Numbers 0 and 11 are the keepers, 1 to 10 home and the rest away.
        var color = number % 11 == 0 ? keeper : number < 11 ? home : away;
        var top = at - new Vector2(0, player.iPY * 0.55f);
        var pose = FigureFrame.Of(player.iAnimFrame);
        // Direction 0 points up the picture and each step turns 45 degrees clockwise, so 2 points
        // right.
        var ahead = Vector2.Transform(new(0, -9), Matrix3x2.CreateRotation(pose.Direction * MathF.PI / 4));
        // A diving man's line shows his side and how far he has got: at Step 2 it is 10 pixels
        // long.
        if (pose.Move is KRBData.Frame.G_DIVEL or KRBData.Frame.G_DIVER)
            ahead = new((pose.Move == KRBData.Frame.G_DIVEL ? -1 : 1) * (4 + 3 * pose.Step), 0);
        if (isKey) canvas.Ring(at, 9, way, 1.5f);
        canvas.Disc(at, 4, Color.Black.Fade(0.3f));
        canvas.Line(top.X, top.Y, top.X + ahead.X, top.Y + ahead.Y, color, 2.5f);
        canvas.Disc(top, 5, color);
        canvas.Write(number.ToString(), new Rect(top.X + 6, top.Y + 2, 20, 12), tiny, Color.White);
    }

    private static void DrawLines(Canvas canvas, Func<Vector2, Vector2> at)
    {
        Box(-38, -58, 38, 58);
        Box(-22, 40, 22, 58);
        Box(-10, 52, 10, 58);
        Box(-Film.Post, 58, Film.Post, 60);
        canvas.Line(at(new(-38, 0)).X, at(new(-38, 0)).Y, at(new(38, 0)).X, at(new(38, 0)).Y, lines);
        canvas.Ring(at(Vector2.Zero), (at(new(10, 0)) - at(Vector2.Zero)).X, lines, 1);

        void Box(float left, float bottom, float right, float top)
        {
            var (from, to) = (at(new(left, top)), at(new(right, bottom)));
            canvas.Frame(new Rect(from.X, from.Y, to.X - from.X, to.Y - from.Y), lines);
        }
    }

    private static Vector2 Yards(Replay.TReplayObj x) => new Vector2(x.iPX, x.iPZ) / KRBData.iUnitsPerYard;
}
