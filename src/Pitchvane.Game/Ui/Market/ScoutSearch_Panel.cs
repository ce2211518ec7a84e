namespace Pitchvane.Game;

/// <summary>A scout is told whom to look for, in one sentence. The yellow word that was pressed last shows its answers.</summary>
public sealed partial class ScoutSearch_Panel : BasePanel
{
    private Staff? scout;
    private SearchBrief? brief;

    /// <summary>Comes before it is brought in.</summary>
    public void SetStaff(Staff? member)
    {
        (scout, brief) = (member, MyClub is { } club && member is not null ? new SearchBrief(member, club) : null);
        question = "positions";
        Outdate();
    }

    protected override bool HasPurse => true;

    protected override void Fill() => ShowBrief();

    private void Open(string gap)
    {
        question = gap;
        ShowBrief();
    }

    private void Ask(Action<UserPlayerSearchRequest> change)
    {
        change(brief!.Request);
        ShowBrief();
    }

    private void OnTogglePosition(PlayingPosition position)
    {
        brief!.Toggle(position);
        ShowBrief();
    }

    private void SearchClicked()
    {
        if (brief?.Send() != true) return;
        brief = null;
        GoToLastPanel();
    }
}
