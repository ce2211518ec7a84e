namespace Pitchvane.Game;

public static partial class MailManager
{
    private const string FileName = "Mailbox.txt";

    /// <summary>False when the file could not be written.</summary>
    public static bool Save()
    {
        List<Mail> all = [.. _mailBox, .. _pendingMail];
        var isWritten = DataManager.WriteSideFile(FileName, all);
        foreach (var mail in all) mail.RevertCaretakerID();
        return isWritten;
    }

    /// <summary>Reads the mail of the current save; without a file the mailbox stays as it is. Throws when the file is damaged.</summary>
    public static void Load()
    {
        if (DataManager.ReadMessages<Mail>(FileName, x => Enum.IsDefined(x._mailType)) is { } saved)
        {
            var today = DateManager.gameDate.Date;
            _mailBox = saved.FindAll(x => x._appearDate.Date <= today);
            _pendingMail = saved.FindAll(x => x._appearDate.Date > today);
        }
    }
}
