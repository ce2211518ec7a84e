namespace Pitchvane.Engine;

/// <summary>One frame in the order that every host keeps.</summary>
internal static class Frames
{
    public static void Run(float seconds)
    {
        Ui.Update(seconds);
        Stage.Tick(seconds);
        Ui.Layout();
        Input.Clear();
    }
}
