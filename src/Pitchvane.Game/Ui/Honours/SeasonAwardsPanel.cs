namespace Pitchvane.Game;

/// <summary>The season's ceremony: page by page, the winners of the world stand under the lights.</summary>
public sealed partial class SeasonAwardsPanel : HubPopUp, IComesByItself
{
    private const float timeToNextLetter = 0.015f;
    private const int presenter = 128520505;

    private List<AwardsPage> pages = [];
    private int page;
    private Manner manner = new();

    public Turn Turn => Turn.Awards;

    public bool IsPending => SeasonAwards.ArePending;

    public void ShowNext()
    {
        SeasonAwards.Begin();
        pages = AwardsPage.GetCeremony(GameController.Instance?.AwardsCountry ?? Country.England, MyClub);
        (page, manner) = (0, new());
        BringIn();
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
        else if (page + 1 >= pages.Count) Dismiss();
        else ShowPage(pages[++page]);
    }
}
