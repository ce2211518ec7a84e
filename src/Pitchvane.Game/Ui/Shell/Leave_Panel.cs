using System.Collections;

namespace Pitchvane.Game;

/// <summary>Saves on the way out: to the title, or out of the game. Nobody leaves on a save that failed without being told.</summary>
public sealed class Leave_Panel : BasePanel
{
    private Label question = null!;
    private Text trouble = null!;
    private Button stay = null!, leave = null!, leaveAnyway = null!;
    private bool toTitle;
    private string? error;

    /// <summary>The window's own question before it closes.</summary>
    public static bool MayClose()
    {
        if (!Departure.IsCareerOn) return true;
        if (PanelManager.Get<Leave_Panel>() is not { } panel) return DataManager.TrySave(out _);
        if (!panel.IsShown) panel.Ask();
        return false;
    }

    /// <summary>Out of the game, after a question.</summary>
    public void Ask()
    {
        (toTitle, error) = (false, null);
        GameController.Instance?.HaltAdvance();
        BringIn();
    }

    /// <summary>Back to the title at once. The panel comes in only when there is something to say.</summary>
    public void SaveAndGoToTitle()
    {
        toTitle = true;
        StartRoutine(SaveAndLeave());
    }

    protected override Element Layout() => new PopUpSheet("UI_LeaveTitle",
    [
        (stay = new Button("UI_Stay", Dismiss)),
        (leaveAnyway = new Button("UI_LeaveAnyway", Leave, ButtonStyle.Danger)),
        (leave = new Button("UI_SaveAndQuit", () => StartRoutine(SaveAndLeave()), ButtonStyle.Strong)),
    ], first: stay)
    {
        (question = new Label("UI_LeaveText", Font.Text17, lines: 0)),
        (trouble = new Text(Font.Text15, Palette.Bad, lines: 0)),
    };

    protected override void Fill()
    {
        question.Value = error is not null ? DataManager.FailedSave : Departure.IsMatchOn ? DescribeMatch() : "UI_LeaveText";
        (trouble.Value, trouble.Visible) = (error ?? "", error is not null);
        leaveAnyway.Visible = error is not null;
        leave.Caption = error is not null ? "UI_TryAgain" : Departure.IsMatchOn ? "UI_QuitMatch" : "UI_SaveAndQuit";
        stay.Enabled = leave.Enabled = true;
        leave.IsBusy = false;
    }

    /// <summary>The days since the last save come again, and with them this match, unless leaving it is a defeat.</summary>
    private static Phrase DescribeMatch() =>
        Phrase.Plain(Texts.Get(ForcedLoss.IsDue ? "UI_LeaveLostMatch" : "UI_LeaveMatch",
            Locale.FullDateWithinSentence(DataManager.LastSaved)));

    private IEnumerator SaveAndLeave()
    {
        if (IsShown) (leave.IsBusy, stay.Enabled) = (true, false);
        yield return Departure.EndDay();
        if (Departure.IsMatchOn || DataManager.TrySave(out error)) Leave();
        else if (IsShown) Fill();
        else BringIn();
    }

    private void Leave()
    {
        if (toTitle) Restart.GoToTitle();
        else Window.Close();
    }
}
