namespace Pitchvane.Game;

public sealed class SocialMediaNewsEntry(SocialMediaNewsEntry.EntryType entryType, Club? club1, Club? club2, Player? player,
    Staff? staff, int arg1, int arg2)
{
    public enum EntryType
    {
        NewsBarEndofDec, NewsBarEndofSeason, NewsBarFreeTransfer, NewsBarLoan, NewsBarLoan1m, NewsBarLoan3m, NewsBarTransfer,
        NewsBarYouthPromoted, NewsBarManagerAppointed, NewsBarStaffAppointed, NewsBarStaffLeft, NewsBarManagerSacked,
        NewsBarInjury, NewsNoRenew,
    }

    public readonly EntryType entryType = entryType;
    public readonly Club? club1 = club1;
    public readonly Club? club2 = club2;
    public readonly Player? player = player;
    public readonly Staff? staff = staff;
    public readonly int arg1 = arg1;
    public readonly int arg2 = arg2;
    public int daysInFeed;
}
