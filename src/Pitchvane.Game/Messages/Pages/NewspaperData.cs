namespace Pitchvane.Game;

/// <summary>One front page on its way to the user.</summary>
public sealed class NewspaperData : IRecord
{
    public Newspaper.NewsPaperHeadline PendingNewsPaperHeadline;
    public int PendingNewsIntPaperParam1;
    public int PendingNewsIntPaperParam2;
    public int PendingNewsIntPaperParam3;
    public string? PendingNewsStringPaperParam1;

    /// <summary>Whole days until it is due.</summary>
    public int PendingNewsDayIdx;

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
