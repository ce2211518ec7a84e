namespace Pitchvane.Game;

public sealed partial class Newspaper
{
    /// <summary>What a page does to those who read it, once the user has put it away.</summary>
    public static void ApplyEffect(NewspaperData page)
    {
        if (MyClub is not { } club || DataManager.UserMoraleData() is not { } trust) return;
        switch (page.PendingNewsPaperHeadline)
        {
            case NewsPaperHeadline.NewManagerAppointment1:
                if (CanShowHeadlineToday(NewsPaperHeadline.Squadnotgoodenough))
                    SetPendingNewspaper(NewsPaperHeadline.Squadnotgoodenough, delay: 2);
                break;
            case NewsPaperHeadline.FansWantYouSacked:
                trust.AdjustBoardConfidenceInYou(-1);
                break;
            case NewsPaperHeadline.FansTurnOn:
                CheerPlayer(page, -3);
                MoraleManager.UpdateFansConfidenceInManager(-2);
                break;
            case NewsPaperHeadline.NewStadiumPlanned:
                MoraleManager.AdjustAllPlayersMoraleByPrecentage(club, 4);
                MoraleManager.AdjustAllStaffMoraleByPercentage(club, 4);
                MoraleManager.UpdateFansConfidenceInYou(5);
                MoraleManager.UpdateBoardConfidenceInYou(5);
                break;
            case NewsPaperHeadline.CriticisesTeammates:
                MoraleManager.AdjustAllPlayersMoraleByPrecentage(club, -4);
                MoraleManager.AdjustAllStaffMoraleByPercentage(club, -4);
                break;
            case NewsPaperHeadline.PlayersPraiseManager:
                MoraleManager.AdjustStaffMoraleByPercentage(club, StaffType.Manager, 3);
                MoraleManager.UpdateBoardConfidenceInManager(2);
                break;
            case NewsPaperHeadline.ManagerPraisesImpressive:
                CheerPlayer(page, 3);
                break;
            case NewsPaperHeadline.FansUnhappyWithLazy:
                CheerPlayer(page, -2);
                break;
            case NewsPaperHeadline.SlamsHisPlayersForLackOfEffort:
                foreach (var player in club._squadController._allPlayers)
                    if (player._personality <= 49) MoraleManager.AdjustPlayersMorale(player, -3);
                break;
        }
    }

    private static void CheerPlayer(NewspaperData page, float amount)
    {
        if (page.Topic.Player is { _currentClub: not null } player)
            MoraleManager.AdjustPlayersMorale(player, amount);
    }
}
