using System.Globalization;
using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>About the game itself: a rating, its community, and what it keeps of the player elsewhere.</summary>
internal static class GameReplies
{
    private const int monthsUntilReminder = 6;

    /// <summary>By answer.</summary>
    private static readonly string[] pages = [Addresses.Community, Addresses.News, Addresses.Forum];

    /// <summary>Nobody is invited to where there is nothing.</summary>
    public static bool HasPages => pages.All(x => x.Length > 0);

    public static readonly Reply[] Rows =
    [
        new(RateApp) { Accept = (_, answer) => Settle(() => AnswerRating(answer)) },
        new(CommunityJoin) { Accept = (_, answer) => Links.Open(pages[answer]) ? Outcome.Settled : Outcome.Refused(NoLinks(pages[answer])) },
        new(DeleteDataMsg) { Does = _ => DeleteData() },
    ];

    private static DateTime ReminderDate => DateManager.gameDate.Date.AddMonths(monthsUntilReminder);

    private static void AnswerRating(int answer)
    {
        if (answer == 0) RateAppManager.RateOurApp();
        else if (answer == 1) Settings.SetString("RateAppReminder", ReminderDate.ToString(CultureInfo.InvariantCulture));
        else Settings.SetInt("RatedApp", 1);
    }

    private static string NoLinks(string address) => Utils.StringFormat(Texts.Get("UI_NoLinks"), address);

    /// <summary>Nobody can bring it back, so the player is told what became of it.</summary>
    public static void DeleteData()
    {
        CloudDataManager.DeleteUserData(report => PanelManager.ShowNotification(Texts.Get("UI_DataNotDeleted"), report, false));
        if (!CloudDataManager.IsSignedIn) PanelManager.ShowNotification(Texts.Get("UI_DataDeleted"), "", false);
    }
}
