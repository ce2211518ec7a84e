namespace Pitchvane.Game;

public static partial class MailManager
{
    public const string FileName = "Mailbox.txt";

    /// <summary>What its file says.</summary>
    public static string Describe()
    {
        List<Mail> all = [.. All];
        try
        {
            return DataManager.ToJSON(all);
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
