namespace Pitchvane.Game;

/// <summary>Where a deal would lead the club, told before it is signed: in the place of what the bank holds today.</summary>
internal sealed class PurseWarning : Column
{
    private readonly Label name = new("", Ui.IsUpright ? Font.Text12 : Font.Text14, lines: Ui.IsUpright ? 2 : 1);
    private readonly Text amount = new(Ui.IsUpright ? Font.Head22 : Font.Head28, PursePocket.PaleRed) { IsName = true };

    public PurseWarning() : base(padding: PursePocket.Edges, grow: 1, fill: PursePocket.Alarm)
    {
        Basis = 0;
        Add([name, amount]);
    }

    public void Show((Phrase Name, int Amount)? shortfall)
    {
        Visible = shortfall is not null;
        if (shortfall is var (what, sum)) (name.Value, amount.Value) = (what, Money(sum));
    }
}
