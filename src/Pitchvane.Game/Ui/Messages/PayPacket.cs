namespace Pitchvane.Game;

/// <summary>A brown envelope on the desk with a slip that looks out of it. What stands in the braces stands on the slip.</summary>
internal sealed class PayPacket : Layers
{
    private const float width = 500, height = 800, deskWidth = 660;

    private static readonly (float X, float Y, float Turn)[] coins = [(46, 330, -12), (100, 294, 20), (454, 330, 14), (402, 294, -20)];

    private readonly Column slip = new(gap: 20, align: Align.Centre);

    public PayPacket(Action taken, bool hasCoins)
    {
        var scale = Desk.ScaleFor(deskWidth);
        var take = new Button("UI_TakeIt", taken, ButtonStyle.Main, size: ButtonSize.Large, width: 340);
        (TrapsFocus, FirstFocus) = (true, take);
        base.Add(Desk.Around(deskWidth, canvas =>
        {
            Desk.Put(canvas, "mug", 332, -300, 150);
            Desk.Put(canvas, "pen", -314, 350, -62);
            canvas.Move(-width / 2, -height / 2);
            Desk.Put(canvas, "envelope-back", 0, 0);
            foreach (var (x, y, turn) in hasCoins ? coins : []) Desk.Put(canvas, "coin", x, y, turn, 1.2f);
            canvas.Fill(new(70, 10, 360, 480), Color.Hex(0xFFFDF7));
            Desk.Put(canvas, "envelope-front", 0, 0);
        }));
        base.Add(new Element
        {
            slip.At(left: 82, top: 40).Width(336),
            new Column(align: Align.Centre, gap: 6)
            {
                new Label(hasCoins ? "UI_PaidTo" : "UI_AwardedTo", Font.Text17),
                new Text(DataManager.CurrentUser?.GetFormalName() ?? "", Font.Head38).Most(440),
                take.Margin(new Sides(Top: 42)),
            }.At(left: 0, top: 520, right: 0),
        }.Size(width, height).Centred(Length.Part(0.5f), Length.Part(0.5f)).With(x => x.Scale = new(scale)));
    }

    public override void Add(Element? child) => slip.Add(child);
}
