namespace Pitchvane.Game;

/// <summary>The season's ceremony: page by page, the winners of the world stand under the lights.</summary>
public sealed partial class SeasonAwardsPanel : HubPopUp, IComesByItself
{
    private const float timeToNextLetter = 0.015f;
    private const int presenter = 128520505;

    private List<AwardsPage> pages = [];
    private int page;
    private Country home;
    private Manner manner = new();

    public Turn Turn => Turn.Awards;

    public bool IsPending => SeasonAwards.ArePending;

    /// <summary>What follows is about other countries: whoever wants to see them too can stay.</summary>
    private bool IsHomeDone => pages[page].Country == home && !IsLast && pages[page + 1].Country != home;

    private bool IsLast => page + 1 >= pages.Count;

    public void ShowNext()
    {
        home = GameController.Instance?.AwardsCountry ?? Country.England;
        pages = AwardsPage.GetCeremony(home, MyClub);
        (page, manner) = (0, new());
        BringIn();
    }

    internal override void Dismiss(bool calledByManager)
    {
        SeasonAwards.End();
        base.Dismiss(calledByManager);
    }

    protected override void Fill()
    {
        if (pages.Count == 0) return;
        ShowPage(pages[page]);
    }

    protected override void ActivePanelUpdate()
    {
        if (!Keys.IsBack) return;
        Input.Clear();
        Dismiss();
    }

    protected override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        TickerTapeList.ShowNextMessage();
    }

    private void OnNext()
    {
        if (words.IsTyping) words.Complete();
        else if (IsHomeDone || IsLast) Dismiss();
        else ShowPage(pages[++page]);
    }

    private void OnOther()
    {
        if (IsHomeDone) ShowPage(pages[++page]);
        else Dismiss();
    }
}
