namespace Pitchvane.Engine;

/// <summary>One frame in the order that every host keeps.</summary>
internal static class Frames
{
    public static void Run(float seconds)
    {
        try
        {
            Ui.Update(seconds);
        }
        catch (Exception e)
        {
            Ui.Report("Interface", e);
        }
        Stage.Tick(seconds);
        Audio.Update(seconds);
        Ui.Layout();
        Input.Clear();
    }
}
