namespace Pitchvane.Game;

/// <summary>A front page as it is read: what it says, and whose face is on it.</summary>
public sealed partial class Newspaper
{
    private string? headline;

    private Newspaper(NewspaperData page) => headlineData = page;

    public NewspaperData headlineData { get; }

    /// <summary>It may have waited for the user.</summary>
    public DateTime Date => DateManager.gameDate.AddDays(Math.Min(headlineData.PendingNewsDayIdx, 0));

    private NewsPaperHeadline Kind => headlineData.PendingNewsPaperHeadline;

    /// <summary>Takes the next due page off the queue; null when there is none. Whatever fails on it, it has been read.</summary>
    public static Newspaper? Open()
    {
        if (GetNextNewspaperHeadline() is not { } page) return null;
        isOut = true;
        HeadlineShown(page);
        Pending!.RemoveAll(x => x.PendingNewsDayIdx < 1 && IsAboutScore(x)); // tomorrow nobody asks for it
        if (page.PendingNewsPaperHeadline == NewsPaperHeadline.ManagerAdmitsRelegationFears)
            DataManager.UserMsgData()!.RelegationFearsAdmitted = true;
        return new Newspaper(page);
    }

    /// <summary>The user folds it away, and it has its effect.</summary>
    public void Close()
    {
        try
        {
            ApplyEffect(headlineData);
        }
        catch (Exception e)
        {
            Log.Error($"Newspaper {(int)Kind}, Exception - {e}");
        }
    }

    /// <summary>The user takes it from where it lies.</summary>
    public Newspaper Take()
    {
        HeadlineShown(headlineData);
        return this;
    }

    // Each is empty when somebody whom it needs is gone. The headline can be read before the page.
    public string GetHeadlineText() => headline ??= Write(x => x.Headline);

    public string GetSubHeadingText() => Write(x => x.SubHeading);

    public string GetQuoteText() => Write(x => x.Quote);

    private string Write(Func<FrontPage, FrontPage.Wording> part)
    {
        try
        {
            var canTell = MyClub is not null || CanShowWithNoClub(Kind);
            return canTell && FrontPage.All.TryGetValue(Kind, out var story) ? part(story).Write(this) ?? "" : "";
        }
        catch (Exception e)
        {
            Log.Error($"Newspaper {(int)Kind}, Exception - {e}");
            return "";
        }
    }
}
