using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>One front page on its way to the user.</summary>
public sealed class NewspaperData : IRecord
{
    public Newspaper.NewsPaperHeadline PendingNewsPaperHeadline;

    /// <summary>For the <see cref="PageTopic"/> alone.</summary>
    [JsonProperty] internal int PendingNewsIntPaperParam1, PendingNewsIntPaperParam2, PendingNewsIntPaperParam3;

    [JsonProperty] internal string? PendingNewsStringPaperParam1;

    /// <summary>Whole days until it is due.</summary>
    public int PendingNewsDayIdx;

    public NewspaperData()
    {
    }

    public NewspaperData(Newspaper.NewsPaperHeadline headline, PageTopic about, int delay)
    {
        (PendingNewsPaperHeadline, PendingNewsDayIdx) = (headline, delay);
        about.WriteTo(this);
    }

    [JsonIgnore] public PageTopic Topic => PageTopic.Of(this);

    public void PassFields(RecordPass pass)
    {
        pass.Code(ref PendingNewsPaperHeadline, sizeof(int));
        pass.Int32(ref PendingNewsIntPaperParam1);
        pass.Int32(ref PendingNewsIntPaperParam2);
        pass.Int32(ref PendingNewsIntPaperParam3);
        pass.Text(ref PendingNewsStringPaperParam1);
        pass.Int32(ref PendingNewsDayIdx);
    }
}
