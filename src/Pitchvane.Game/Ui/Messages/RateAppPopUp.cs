namespace Pitchvane.Game;

/// <summary>Do you like the game? Who does is led to where it is rated, who doesn't can say what should be better.</summary>
public sealed class RateAppPopUp : HubPopUp, IComesByItself
{
    private PopUpSheet ratingDlg = null!, lowRatingDlg = null!;

    public Turn Turn => Turn.Rating;

    public bool IsPending => RateAppManager.IsRatingPending;

    public void ShowNext()
    {
        RateAppManager.DoRateOurApp();
        BringIn();
    }

    protected override Element Layout() => new Layers
    {
        (ratingDlg = new PopUpSheet("UI_DoYouLikeIt",
            [new Button("UI_NotReally", OnDislikeApp), new Button("UI_YesILikeIt", OnLikeApp, ButtonStyle.Strong)])
        {
            new Label("UI_DoYouLikeItText", Font.Text17, lines: 0),
        }),
        (lowRatingDlg = new PopUpSheet("UI_WhatIsMissing",
            [new Button("UI_GoBack", Dismiss), new Button("UI_Feedback", OnSendFeedback, ButtonStyle.Strong)])
        {
            new Label("UI_WhatIsMissingText", Font.Text17, lines: 0),
        }),
    };

    protected override void Fill() => (ratingDlg.Visible, lowRatingDlg.Visible) = (true, false);

    protected override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        TickerTapeList.ShowNextMessage();
    }

    private void OnLikeApp()
    {
        RateAppManager.Remember();
        Leave(RateAppManager.RatingPage);
    }

    /// <summary>Nobody is asked what should be better who has nowhere to say it.</summary>
    private void OnDislikeApp()
    {
        RateAppManager.Remember();
        if (Addresses.Feedback.Length == 0) Dismiss();
        else (ratingDlg.Visible, lowRatingDlg.Visible) = (false, true);
    }

    private void OnSendFeedback() => Leave(SupportMail.Feedback);

    private void Leave(string address)
    {
        if (!Links.Open(address)) PanelManager.ShowNotification(Texts.Get("UI_NoLinks", address), "", false);
        Dismiss();
    }
}
