namespace Pitchvane.Game;

/// <summary>On the academy manager's wall: the football that new scholars are chosen for, and what he thinks of those he has.</summary>
public sealed class AcademyManager_Panel : SchoolBoard
{
    private readonly Text chosenFor = new("", Font.Text17, lines: 2);

    public AcademyManager_Panel()
    {
        if (DataManager.CurrentUser is not { } user) return;
        ShowFormation(user);
        Add(new Row(gap: 16)
        {
            chosenFor.Grow(),
            new DropDown(Enumerable.Range(0, (int)FormationID.Count).Select(x => Utils.GetFormationString((FormationID)x)), OnValueChanged,
                (int)user.youthGenerationFormation),
        });
        var ready = YouthManager.GetRecommendedScholars();
        Pin(YouthManager.secondYearScholars.Concat(YouthManager.firstYearScholars).OfType<Player>()
            .OrderByDescending(ready.Contains).ThenByDescending(x => x._overall)
            .Select(x => (x, StateOf(x), ready.Contains(x))));

        Phrase StateOf(Player scholar) =>
            ready.Contains(scholar) ? "UI_ReadyForUs" : scholar.ScholarYear == 2 ? "UI_SecondYear" : "UI_FirstYear";
    }

    private void OnValueChanged(int formationID)
    {
        var user = DataManager.CurrentUser!;
        user.youthGenerationFormation = (FormationID)formationID;
        ShowFormation(user);
    }

    private void ShowFormation(PVXUser user) =>
        chosenFor.Value = Texts.Get("AcademyDev", Utils.GetFormationString(user.youthGenerationFormation));
}
