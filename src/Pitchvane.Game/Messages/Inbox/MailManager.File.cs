using System.Collections;

namespace Pitchvane.Game;

public static partial class MailManager
{
    private const string FileName = "Mailbox.txt";

    public static IEnumerator Save(string folder)
    {
        List<Mail> all = [.. _mailBox, .. _pendingMail];
        try
        {
            return DataManager.WriteSideFile(folder + FileName, all);
        }
        finally
        {
            foreach (var mail in all) mail.RevertCaretakerID();
        }
    }

    /// <summary>Reads the mail of a save; without a file the mailbox stays as it is. Throws when the file is damaged.</summary>
    public static void Load(string folder)
    {
        if (DataManager.ReadMessages<Mail>(folder + FileName, x => Enum.IsDefined(x._mailType)) is { } saved)
        {
            var today = DateManager.gameDate.Date;
            _mailBox = saved.FindAll(x => x._appearDate.Date <= today);
            _pendingMail = saved.FindAll(x => x._appearDate.Date > today);
        }
    }
}
