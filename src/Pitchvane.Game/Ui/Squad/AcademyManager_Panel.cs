namespace Pitchvane.Game;

/// <summary>On the academy manager's card: the football that new scholars are chosen for, and whom he would keep.</summary>
public sealed class AcademyManager_Panel : Column
{
    private readonly Text chosenFor = new("", Font.Text15, lines: 2);

    public AcademyManager_Panel() : base(gap: 12)
    {
        if (DataManager.CurrentUser is not { } user) return;
        ShowFormation(user);
        Add(new Row(gap: 12)
        {
            chosenFor.Grow(),
            new DropDown(Enumerable.Range(0, (int)FormationID.Count).Select(x => Utils.GetFormationString((FormationID)x)), OnValueChanged,
                (int)user.youthGenerationFormation),
        });
        Add(new Row(gap: 8, wraps: true) { YouthManager.GetRecommendedScholars().Select(x => new PlayerAdvice_Display(x)) });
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
