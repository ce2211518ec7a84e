namespace Pitchvane.Game;

/// <summary>Who of the first team may play for the under-23s this week.</summary>
public sealed class PlayersSelectPopUp : HubPopUp
{
    private Column list = null!;
    private Text count = null!;
    private Label tooManySeniorPlayersWarning = null!;
    private Button submit = null!;
    private PlayerPicker picker = null!;

    protected override Element Layout() => new PopUpSheet("UI_WhoPlaysForU23",
        [new Button("Back", Dismiss), submit = new Button("UI_Done", OnSubmitPlayers, ButtonStyle.Strong)], 560)
    {
        new Row(gap: 12)
        {
            (count = new Text(Font.Bold15)),
            (tooManySeniorPlayersWarning = new Label("UI_TooManySeniors", Font.Bold14, Palette.Bad, lines: 2)).Grow(),
        },
        (list = new Column(height: Math.Min(560, Ui.Size.Y - 300))),
    };

    protected override void Fill()
    {
        list.Replace([picker = new PlayerPicker(U23Approval.GetAvailable(), U23Approval.GetApproved(), OnPlayersChanged)]);
        OnPlayersChanged();
    }

    private void OnPlayersChanged()
    {
        var selected = picker.Selected;
        count.Value = Texts.Get("UI_PlayerCount", selected.Count);
        submit.Enabled = U23Approval.IsYoungEnough(selected);
        tooManySeniorPlayersWarning.Visible = !submit.Enabled;
    }

    private void OnSubmitPlayers()
    {
        U23Approval.Approve(picker.Selected);
        Dismiss();
        PanelManager.Show<HomeScreen_Panel>();
    }
}
