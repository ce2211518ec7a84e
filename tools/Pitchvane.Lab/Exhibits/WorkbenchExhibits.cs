namespace Pitchvane.Lab;

/// <summary>What the workbench itself has to show, beside the screens of the game.</summary>
internal static class WorkbenchExhibits
{
    public static void Define()
    {
        Exhibits.Define("squad-proof", SquadProof.Screen);
    }
}
