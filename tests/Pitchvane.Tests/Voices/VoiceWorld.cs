namespace Pitchvane.Tests.Voices;

/// <summary>A user at a club in the middle of a career, on whatever day a test needs, with nobody waiting to speak.</summary>
public sealed class VoiceWorld : IDisposable
{
    private readonly CareerWorld career;

    public VoiceWorld(PVXUser.UserRole role, DateTime day)
    {
        career = new CareerWorld("Calderport", role);
        foreach (var fixture in FixtureManager.GetAllFixturesForClub(Ours._clubID)) fixture._played = fixture._matchDate < day;
        DateManager.SetDate(day);
        Listen();
    }

    public static Club Ours => GameController.Instance!._myClub!;

    public static UserMessageData Story => DataManager.UserMsgData()!;

    public static UserMoraleData Trust => DataManager.UserMoraleData()!;

    public static IEnumerable<TickerTapeEntry.TickerTapePanelType> Talks => TickerTapeList.Messages.Select(x => x.panelType);

    public static IEnumerable<Newspaper.NewsPaperHeadline> Pages => Story.newspaperData.Select(x => x.PendingNewsPaperHeadline);

    /// <summary>What was said before is forgotten.</summary>
    public static void Listen()
    {
        TickerTapeList.ClearAllMessages();
        Newspaper.ClearNewspaperHeadlines();
        MailManager.HardReset();
        RewardsList.HardReset();
    }

    /// <summary>The club's matches so far, newest first: "WDL".</summary>
    public static void SetResults(string results)
    {
        var played = FixtureManager.GetLastXFixturesForClub(Ours._clubID, -1);
        for (var i = 0; i < played.Count; i++)
        {
            var goals = i < results.Length ? results[i] switch { 'W' => (2, 0), 'L' => (0, 2), _ => (1, 1) } : (1, 1);
            var (ours, theirs) = ((byte)goals.Item1, (byte)goals.Item2);
            (played[i]._homeScore, played[i]._awayScore) = played[i]._homeTeam == Ours ? (ours, theirs) : (theirs, ours);
        }
    }

    public void Dispose() => career.Dispose();
}
