namespace Pitchvane.Game;

/// <summary>Every player of the world that the user's wishes leave, or whose name he types.</summary>
public sealed partial class TransferMarket_Panel : BasePanel
{
    /// <summary>It outlives the screen's visits, not the scene.</summary>
    public static PlayerFilter _filter = new();

    private string searchString = "";

    /// <summary>The next opening begins with this position, whatever name was typed before.</summary>
    public void SetStartFilter(PlayingPosition role)
    {
        (_filter._playingPosition, searchString) = (role, "");
        Outdate();
    }

    public void SetStartFilter(PlayerFilterStatus status)
    {
        (_filter._status, searchString) = (status, "");
        Outdate();
    }

    protected override bool HasPurse => true;

    protected override void Created()
    {
        base.Created();
        _filter = new();
        HomeScreen_Panel.OnReturnHome += ClearOnReturnHome;
    }

    protected override void Fill()
    {
        band.Note.Value = TransferMarket.IsOpen() ? TransferMarketMain_Panel.WindowInWords()
            : Texts.Get("UI_FreeAgentsFrom", Locale.Date(TransferMarket.GetNextOpening()));
        wishes.Refresh();
        RefineSearch();
    }

    /// <summary>The best first; another order is chosen by the heads of the columns.</summary>
    private void RefineSearch()
    {
        var wanted = Alphabet.PlainOf(searchString);
        var found = MyClub is null ? []
            : searchString.Length > 0
            ? DataManager.Players.FindAll(x => x.IsProfessional && Alphabet.HasPlain(x._playerName, wanted))
            : TransferMarket.GetAvailablePlayers(_filter) ?? [];
        found.Sort((x, y) => y._overall.CompareTo(x._overall));
        players.Show(found, MyClub is null ? "UI_NoSquadWithoutClub" : "UI_NobodyFound");
    }

    /// <summary>Everybody of that name, whatever else was wished for.</summary>
    public void SetPlayerSearchString(string search)
    {
        searchString = search.Trim();
        if (IsShown) RefineSearch();
        else Outdate();
    }

    /// <summary>A wish has changed; a name that was typed counts no more.</summary>
    private void WishChanged()
    {
        if (searchString.Length > 0) name.Value = searchString = "";
        RefineSearch();
    }

    private void ClearOnReturnHome()
    {
        searchString = "";
        Outdate();
    }
}
