namespace Pitchvane.Game;

public static partial class MailManager
{
    private const string FileName = "Mailbox.txt";

    public static bool loadComplete;

    /// <summary>False when the file could not be written.</summary>
    public static bool Save()
    {
        List<Mail> all = [.. _mailBox, .. _pendingMail];
        var written = false;
        DataManager.WriteDataFile(FileName, DataManager.ToJSON(all), ok => written = ok);
        foreach (var mail in all) mail.RevertCaretakerID();
        return written;
    }

    /// <summary>Reads the file of the current save folder; without one the mailbox stays as it is.</summary>
    public static void Load()
    {
        var read = DataManager.ReadSideFile<List<Mail>>(FileName);
        if (read is not null)
        {
            var today = DateManager.gameDate.Date;
            _mailBox = read.FindAll(x => x._appearDate.Date <= today);
            _pendingMail = read.FindAll(x => x._appearDate.Date > today);
        }
        loadComplete = true;
    }
}
