using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>The paper on the user's desk. There are two, and either may have the story.</summary>
public sealed partial class Newspaper_Panel : HubPopUp, IComesByItself
{
    private Newspaper? page;
    private Staff? interviewed;
    private string headline = "", subHeading = "", quote = "";
    private bool isTabloid;

    public Turn Turn => Turn.FrontPage;

    public bool IsPending => Newspaper.IsPendingNewsPaperHeadline();

    protected override IReadOnlyList<Transition> BringInTransitions { get; } =
        [new(Transition.TransitionType.Scale, new(0.6f), new(1), 0.3f), Transition.Fade(0, 1, 0.15f)];

    /// <summary>Whoever it was about may be gone: then there is no paper today.</summary>
    public void ShowNext()
    {
        if (Newspaper.Open() is { } next && next.GetHeadlineText().Length > 0) Show(next);
    }

    public void Show(Newspaper next)
    {
        page = next;
        isTabloid = Rng.Show.Next(0, 2) == 1;
        (headline, subHeading, quote) = (next.GetHeadlineText(), next.GetSubHeadingText(), next.GetQuoteText());
        interviewed = Newspaper.GetRandomInterview();
        Outdate();
        SoundManager.PlaySoundEffect(isTabloid ? SFX.BreakNews : SFX.newshit);
        BringIn();
    }

    /// <summary>However it is put away, it has been read.</summary>
    internal override void Dismiss(bool calledByManager)
    {
        page?.Close();
        page = null;
        base.Dismiss(calledByManager);
    }

    protected override void Fill()
    {
        page?.SetAvatar(portrait.Avatar);
        if (interviewed is not null) interviewManager.Avatar.SetFromStaff(interviewed);
    }

    /// <summary>Only where the machine can hand it to another program.</summary>
    private void Share() => Platform.Sharing.Show("", headline, "", "", (result, _) =>
    {
        SocialManager.GiveShareReward(result);
        shareButton.Caption = "Shared!";
    });
}
