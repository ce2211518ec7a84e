using System.Globalization;
using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>About the game itself: a rating, its community, and what it keeps of the player elsewhere.</summary>
internal static class GameReplies
{
    private const int monthsUntilReminder = 6;

    private static readonly (Phrase Caption, string Address)[] pages =
        [("Facebook", Addresses.Community), ("Twitter", Addresses.News), ("Forums", Addresses.Forum)];

    /// <summary>Nobody is invited to where there is nothing.</summary>
    public static bool HasPages => pages.All(x => x.Address.Length > 0);

    public static readonly Reply[] Rows =
    [
        new(RateApp)
        {
            Answers = _ =>
            [
                Ends("RateButton", RateAppManager.RateOurApp),
                Ends("RateRemind", () => Settings.SetString("RateAppReminder", ReminderDate.ToString(CultureInfo.InvariantCulture))),
                Ends("RateDontAskAgain", () => Settings.SetInt("RatedApp", 1)),
            ],
        },
        new(CommunityJoin) { Answers = _ => [.. pages.Select(x => new Answer(x.Caption, () => Open(x.Address)))] },
        new(DeleteDataMsg) { Answers = talk => [Ends(talk.Yes, DeleteData) with { IsFinal = true }] },
    ];

    private static DateTime ReminderDate => DateManager.gameDate.Date.AddMonths(monthsUntilReminder);

    private static Outcome Open(string address) =>
        Links.Open(address) ? Outcome.Settled : Outcome.Refused(Texts.Get("UI_NoLinks", address));

    /// <summary>Nobody can bring it back, so the player is told what became of it.</summary>
    public static void DeleteData()
    {
        CloudDataManager.DeleteUserData(report => PanelManager.ShowNotification(Texts.Get("UI_DataNotDeleted"), report, false));
        if (!CloudDataManager.IsSignedIn) PanelManager.ShowNotification(Texts.Get("UI_DataDeleted"), "", false);
    }
}
