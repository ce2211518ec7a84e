namespace Pitchvane.Lab;

/// <summary>A save by the fingerprints of its files, as its seal keeps them.</summary>
internal sealed class SavedFiles
{
    private readonly string[] prints =
        [.. Files.ReadText(DataManager.GlobalFilePath + "Seal.txt").Split('\n').Where(x => x.Contains(':')).Select(x => x.Trim(' ', ','))];

    /// <summary>Of the career as it is now.</summary>
    public static SavedFiles Write()
    {
        DataManager.SaveGame();
        return new();
    }

    /// <summary>Which of them are others than before, or nothing.</summary>
    /// <param name="mayChange">Files that need not be the same.</param>
    public string FindChange(SavedFiles before, params string[] mayChange) =>
        string.Join(", ", prints.Except(before.prints).Where(x => !mayChange.Any(x.Contains)));
}
