namespace Pitchvane.Game;

/// <summary>One of the staff beside what he has seen. The player he speaks of stands out.</summary>
internal sealed class HalfTimeMsg : Card
{
    private const float faceSize = 112;

    private static bool IsSmall => Ui.IsUpright || TodaysMatchPanel.IsLow;

    public HalfTimeMsg(StaffRemark remark, Phrase role) : base(padding: 0, gap: 0, grow: 1)
    {
        (Basis, MinHeight) = (0, IsSmall ? 92 : faceSize + 12);
        var face = new Portrait(IsSmall ? 84 : faceSize);
        face.Avatar.SetFromStaff(remark.From);
        var words = new Text(IsSmall ? Font.Text15 : Font.Text17, lines: 0);
        var name = remark.About?._playerName ?? "";
        var at = name.Length > 0 ? remark.Words.IndexOf(name, StringComparison.Ordinal) : -1;
        if (at < 0) words.Add(remark.Words);
        else
        {
            words.Add(remark.Words[..at]);
            words.Add(name, words.Font.Bold);
            words.Add(remark.Words[(at + name.Length)..]);
        }
        Add(new Row(gap: 14, align: Align.Stretch, grow: 1, padding: new Sides(8, 0, 16, 0))
        {
            face.Align(Align.End),
            new Column(gap: 4, padding: (IsSmall ? 8 : 12, 0), grow: 1)
            {
                new Text($"{remark.From._name} · {Texts.Get(role)}", Font.Text14).Soft(), words,
            },
        });
    }
}
