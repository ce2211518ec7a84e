namespace Pitchvane.Game;

/// <summary>Staff whom the user's club could ask, by his wishes, or everybody with a certain name.</summary>
public sealed partial class StaffTransferMarket_Panel : BasePanel
{
    /// <summary>It outlives the screen's visits, not the scene.</summary>
    public static StaffFilter _filter = new();

    private List<Staff> _validTargets = [];
    private string searchString = "";
    private StaffType startFilter = StaffType.Max;

    public static StaffType GetStaffRoleFilter() => _filter._staffRole;

    /// <summary>The next visit looks for this post, whatever name was typed before. Both assistants' posts are one.</summary>
    public void SetStartFilter(StaffType role)
    {
        ClearSearchString();
        startFilter = role == StaffType.AssistantManager2 ? StaffType.AssistantManager1 : role;
    }

    /// <summary>Opens on the people who could take a post.</summary>
    public static void ShowFor(StaffType post) => PanelManager.Show<StaffTransferMarket_Panel>(x => x.SetStartFilter(post));

    /// <summary>The next visit shows everybody of this name; nobody, if there is none.</summary>
    public void SetStaffSearchString(string search)
    {
        if (search is "" or ".") search = "!"; // no name has one
        if (search == searchString) return;
        searchString = search;
        _validTargets.Clear();
    }

    protected override bool HasPurse => true;

    protected override void Created()
    {
        base.Created();
        _filter = new();
        HomeScreen_Panel.OnReturnHome += ClearOnReturnHome;
        Staff_Panel.OnReturnToStaffHome += ClearSearchString;
    }

    /// <summary>A list that was left is found again as it was, unless a post was asked for.</summary>
    internal override void BringIn(bool calledByManager)
    {
        if (searchString.Length > 0)
        {
            if (_validTargets.Count == 0) FilterWithSearchString();
        }
        else if (startFilter != StaffType.Max)
        {
            (_filter._staffRole, _filter._interested) = (startFilter, InterestedFilterStstus.Persuadable);
            FindStaff();
        }
        else if (_validTargets.Count == 0) FindStaff();
        base.BringIn(calledByManager);
    }

    protected override void DismissCompleteEvent()
    {
        startFilter = StaffType.Max;
        base.DismissCompleteEvent();
    }

    private void RefineSearch()
    {
        searchString = "";
        FindStaff();
        Fill();
    }

    private void FindStaff()
    {
        _validTargets = MyClub is null ? [] : StaffTransferMarket.GetAvailableStaff(_filter);
        if (Talk.InDugout && _filter._staffRole == StaffType.Max) // he needs nobody for his own post
            _validTargets.RemoveAll(x => x.GetStaffRole(true) == StaffType.Manager);
        _validTargets.Sort((x, y) => _filter.sortOrder == 0
            ? y.GetRating().CompareTo(x.GetRating())
            : x.GetRating().CompareTo(y.GetRating()));
    }

    private void FilterWithSearchString()
    {
        var wanted = Alphabet.PlainOf(searchString);
        _validTargets =
            [.. DataManager.Staffs.Where(x => !x.IsRetired && Alphabet.HasPlain(x._name, wanted)).OrderByDescending(x => x.GetRating())];
    }

    private void ClearSearchString()
    {
        if (searchString.Length == 0) return;
        searchString = "";
        _validTargets = [];
    }

    private void ClearOnReturnHome()
    {
        searchString = "";
        _validTargets = [];
    }
}
