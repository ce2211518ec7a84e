namespace Pitchvane.Game;

/// <summary>Players whom the user, his managers or his scouts have their eye on.</summary>
public sealed class TransferMarketShortlist_Panel : BasePanel
{
    private readonly PlayerFilter filter = new() { transferWindowNotShortlist = false, _interested = InterestedFilterStstus.NotInterested };

    private MarketList players = null!;
    private Button remove = null!;

    protected override bool HasPurse => true;

    protected override Element Layout() => new Column(fill: Palette.Sheet)
    {
        new TitleBand("UI_Shortlist", GoToLastPanel),
        TransferMarket_Panel.AboveList(new PlayerWishes("UI_ShortlistSentence", filter, RefineList),
            remove = new Button("UI_RemoveAllShown", AskToRemove, ButtonStyle.Danger)),
        (players = new MarketList(EmptyScenes.Notebook, EmptyNote.To(Destination.TransferMarket, "UI_Market"))),
    };

    protected override void Fill() => RefineList();

    private void RefineList()
    {
        var found = TransferMarket.GetShortlistedPlayers(filter);
        players.Show(found, TransferMarket.playerShortlist.Count == 0 ? "UI_ShortlistEmpty" : "UI_NobodyShortlisted");
        remove.Enabled = found.Count > 0;
    }

    private void AskToRemove()
    {
        var shown = TransferMarket.GetShortlistedPlayers(filter);
        Question_Panel.Ask("UI_RemoveAllShown", Phrase.Plain(Texts.Get("UI_RemoveAllText", shown.Count)), "UI_TakeOff", () =>
        {
            shown.ForEach(TransferMarket.RemoveShortlistedPlayer);
            RefineList();
        });
    }
}
