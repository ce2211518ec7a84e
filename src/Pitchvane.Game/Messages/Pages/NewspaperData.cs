namespace Pitchvane.Game;

/// <summary>One front page on its way to the user.</summary>
public sealed class NewspaperData
{
    internal const int SmallestSize = 22;

    public Newspaper.NewsPaperHeadline PendingNewsPaperHeadline;
    public int PendingNewsIntPaperParam1;
    public int PendingNewsIntPaperParam2;
    public int PendingNewsIntPaperParam3;
    public string? PendingNewsStringPaperParam1;

    /// <summary>Whole days until it is due.</summary>
    public int PendingNewsDayIdx;

    public void Serialize(RecordWriter writer)
    {
        writer.Int32((int)PendingNewsPaperHeadline);
        writer.Int32(PendingNewsIntPaperParam1);
        writer.Int32(PendingNewsIntPaperParam2);
        writer.Int32(PendingNewsIntPaperParam3);
        writer.Text(PendingNewsStringPaperParam1);
        writer.Int32(PendingNewsDayIdx);
    }

    public static NewspaperData Deserialize(ref RecordReader reader) => new()
    {
        PendingNewsPaperHeadline = (Newspaper.NewsPaperHeadline)reader.Int32(),
        PendingNewsIntPaperParam1 = reader.Int32(),
        PendingNewsIntPaperParam2 = reader.Int32(),
        PendingNewsIntPaperParam3 = reader.Int32(),
        PendingNewsStringPaperParam1 = reader.Text(),
        PendingNewsDayIdx = reader.Int32(),
    };
}
