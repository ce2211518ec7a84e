namespace Pitchvane.Game;

/// <summary>The clubs that would take the newcomer; he chooses one and begins.</summary>
[NotYet("gives way to the job market, its interviews and contracts")]
public sealed partial class FirstClub_Panel : BasePanel
{
    private const int Years = 2;

    private Club? selected;

    protected override void Fill()
    {
        var user = DataManager.CurrentUser!;
        rating.SetRating((int)user.GetRating());
        List<Club> clubs = [.. DataManager.Clubs
            .Where(x => x._currentLeague is not null && user.CanApplyForJob(x) && user.CanTakeJobAtThisStageOfSeason(x)
                && !user.HasManangedClubInTheLastYear(x))
            .OrderByDescending(x => x._countryID == user._prefCountry).ThenByDescending(x => x.GetClubRating())];
        vacancies.Items = clubs;
        SelectClub(selected ?? clubs.FirstOrDefault());
    }

    private void SelectClub(Club? club)
    {
        selected = vacancies.Selected = club;
        summary.Replace(club is null ? [] : Summary(club));
    }

    private void TakeJob()
    {
        if (selected is null) return;
        GameController.Create().SetClub(selected, Years, customClub: false, anyClubMode: false, DataManager.CurrentUser!.userRole);
    }
}
