namespace Pitchvane.Game;

/// <summary>
/// Somebody talks to the user and waits for his answer. Whoever has more to say goes on in the same place, and so does the
/// next in line; when nobody waits, the pop-up leaves.
/// </summary>
public sealed partial class TickerTapePopUp : BasePanel, IComesByItself
{
    private const float timeToNextLetter = 0.0075f;

    private enum Moment { Entering, Speaking, Listening }

    private Conversation? conversation;
    private Moment moment;

    public Turn Turn => Turn.Conversation;

    public bool IsPending => Next is not null;

    /// <summary>Who only tells something does not take the user's time where he can look in.</summary>
    private static TickerTapeEntry? Next => TickerTapeList.GetDueEntries().Find(x => !LookingIn.Hears(x) && !FirstEvening_Panel.Hears(x));

    /// <summary>Escape is the back button.</summary>
    protected override bool AllowBackOnEsc => false;

    public void ShowNext()
    {
        if (!TakeNext()) return;
        moment = Moment.Entering;
        BringIn();
    }

    protected override void Fill()
    {
        if (conversation is null) return;
        ShowSpeaker(conversation);
        ShowAnswers(conversation);
        ShowWords(conversation);
        if (moment == Moment.Speaking) Speak(conversation);
    }

    protected override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        moment = Moment.Speaking;
        Speak(conversation!);
    }

    protected override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        UserChanged();
    }

    protected override void ActivePanelUpdate()
    {
        if (moment == Moment.Listening) OfferKeys();
        if (!Keys.IsBack) return;
        Input.Clear();
        if (moment == Moment.Listening && (conversation?.Back ?? Nod?.Answer) is { } wayOut) Choose(wayOut);
    }

    /// <summary>All that can be answered, and nothing comes of it.</summary>
    private AnswerButton? Nod => answers.Children is [AnswerButton { Answer.IsHarmless: true } only] ? only : null;

    /// <summary>Who only has to nod can do so with the key that hurried the speaker, once he has let it go.</summary>
    private void OfferKeys()
    {
        if (Nod is { } nod && !Keys.IsPressHeld) Ui.Focus = nod;
    }

    private bool TakeNext()
    {
        if (Next is not { } next) return false;
        TickerTapeList.RemoveEntry(next);
        TickerTapeList.Unanswered = [next];
        GameController.Instance?.HaltAdvance();
        conversation = Conversation.Of(next);
        return true;
    }

    /// <summary>What cannot be paid for can be answered again, in another way.</summary>
    private void Choose(Answer answer)
    {
        TickerTapeList.Unanswered = [];
        var outcome = answer.Give();
        if (outcome.IsRefused)
        {
            TickerTapeList.Unanswered = [conversation!.Talk];
            PanelManager.ShowNotification(outcome.Reason, "", false);
            ShowAnswers(conversation!, wasRefused: true);
        }
        else if (outcome.Way is { } way) Leave(way);
        else HandOver();
    }

    private void Leave(Way way)
    {
        Dismiss();
        PanelManager.LetUserGo();
        Destinations.Go(way);
    }

    private void HandOver()
    {
        var next = Next;
        if (next is not null && (next.Voice == conversation!.Talk.Voice || PanelManager.Next == this) && TakeNext())
        {
            moment = Moment.Speaking;
            Fill();
            return;
        }
        Dismiss();
        if (next is not null) TickerTapeList.ShowNextMessage();
    }
}
