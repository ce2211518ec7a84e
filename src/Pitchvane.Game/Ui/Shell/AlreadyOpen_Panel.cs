namespace Pitchvane.Game;

/// <summary>All that a second copy of the game shows. It reads and writes nothing that belongs to the first.</summary>
public sealed class AlreadyOpen_Panel : BasePanel
{
    protected override bool AllowBackOnEsc => false;

    public static void Open()
    {
        Languages.Speak();
        var panel = new AlreadyOpen_Panel();
        PanelManager.Open(panel, GameScenes.Screens(panel));
    }

    protected override Element Layout() => new TitleGround
    {
        new PopUpSheet("UI_AlreadyOpen", [new Button("UI_Quit", Window.Close, ButtonStyle.Strong)])
        {
            new Text(Texts.Get("UI_AlreadyOpenText", Files.ShownFolder), Font.Text17, lines: 0),
        },
    };
}
