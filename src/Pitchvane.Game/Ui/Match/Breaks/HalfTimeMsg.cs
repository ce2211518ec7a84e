namespace Pitchvane.Game;

/// <summary>One of the staff beside what he has seen. The player he speaks of stands out.</summary>
internal sealed class HalfTimeMsg : Row
{
    private static readonly Color wall = Color.Hex(0x31574A);

    public HalfTimeMsg(StaffRemark remark, Phrase role) : base(gap: 14, padding: new Sides(Bottom: 14), align: Align.Start)
    {
        var face = new Portrait(Ui.IsLow ? 60 : 72);
        face.Avatar.SetFromStaff(remark.From);
        var words = new Text(Ui.IsLow ? Font.Text15 : Font.Text17, lines: 0);
        var name = remark.About?._playerName ?? "";
        var at = name.Length > 0 ? remark.Words.IndexOf(name, StringComparison.Ordinal) : -1;
        if (at < 0) words.Add(remark.Words);
        else
        {
            words.Add(remark.Words[..at]);
            words.Add(name, words.Font.Bold);
            words.Add(remark.Words[(at + name.Length)..]);
        }
        Add(face.Fill(wall).Corner(4).Clip().With(x => x.Shrink = 0));
        Add(new Column(gap: 2, grow: 1) { words, new Text($"{remark.From._name} · {Texts.Get(role)}", Font.Text14).Soft() });
        Add(new Line().At(0, default, 0, 0));
    }
}
