namespace Pitchvane.Game;

public sealed partial class SelectDataSetPanel
{
    private static readonly Font figure = new(Face.Condensed, 66, 66);

    protected override Element Layout() => new PopUpSheet("UI_CastTitle", [new Button("Back", Dismiss)], width: 640)
    {
        new Label("UI_CastText", Font.Text17, lines: 0),
        new Row(gap: 16, align: Align.Stretch)
        {
            Cast(1, "UI_Cast1", "UI_Cast1Text", Color.Hex(0x8E1B2E), Color.Hex(0xF3C13A)),
            Cast(2, "UI_Cast2", "UI_Cast2Text", Color.Hex(0x1B3F8B), Color.White),
        },
    };

    private Tile Cast(int number, Phrase name, Phrase text, Color shirt, Color figures) =>
        new Tile(() => OnStartNewGame(number), padding: 16, grow: 1)
    {
        new Column(gap: 12, grow: 1)
        {
            new Drawing((canvas, box) =>
            {
                canvas.Draw(Picture.Load("art/kits/back-primary.svg"), box, shirt);
                canvas.Draw(Picture.Load("art/kits/back-secondary.svg"), box, figures);
                canvas.Write($"{number}", box, figure, figures, TextAlign.Centre);
            }).Height(168),
            new Label(name, Font.Head22, align: TextAlign.Centre),
            new Label(text, Font.Text15, align: TextAlign.Centre, lines: 0).Soft(),
        }.Align(Align.Stretch),
    }.Frame(Palette.Rule).Corner(4).Fill(Color.White);
}
