namespace Pitchvane.Game;

public static partial class MailManager
{
    private const string FileName = "Mailbox.txt";

    /// <summary>Set when a load has come to its end.</summary>
    public static bool loadComplete;

    /// <summary>Set with it when the mail could not be had.</summary>
    public static bool loadFailed;

    /// <summary>False when the file could not be written.</summary>
    public static bool Save()
    {
        List<Mail> all = [.. _mailBox, .. _pendingMail];
        var written = false;
        DataManager.WriteDataFile(FileName, DataManager.ToJSON(all), ok => written = ok);
        foreach (var mail in all) mail.RevertCaretakerID();
        return written;
    }

    public static void Load(bool loadLocal, int saveSlot)
    {
        loadFailed = false;
        CloudDataManager.ReadSaveFile(loadLocal, saveSlot, FileName, Load, GiveUpLoading);
    }

    /// <summary>Reads the mail of the current save; without a file the mailbox stays as it is. Throws when the file is damaged.</summary>
    public static void Load(int saveSlot)
    {
        if (DataManager.ReadSideFile<List<Mail>>(FileName) is { } saved)
        {
            saved.RemoveAll(x => x == null);
            foreach (var mail in saved) mail._sender ??= "";
            var today = DateManager.gameDate.Date;
            _mailBox = saved.FindAll(x => x._appearDate.Date <= today);
            _pendingMail = saved.FindAll(x => x._appearDate.Date > today);
        }
        loadComplete = true;
    }

    private static void GiveUpLoading() => loadFailed = loadComplete = true;
}
