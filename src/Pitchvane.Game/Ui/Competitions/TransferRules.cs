namespace Pitchvane.Game;

/// <summary>A country's rules for foreign players, or who has won a competition.</summary>
public sealed class TransferRules : BasePanel
{
    public enum CompetitionInfoType { TransferRules, CompetitionHistory }

    private string compID = "";
    private CompetitionInfoType infoType;

    public void SetCompetition(string competitionID, CompetitionInfoType type)
    {
        (compID, infoType) = (competitionID, type);
        Outdate();
    }

    protected override Element Layout() => new Layers
    {
        infoType == CompetitionInfoType.TransferRules
            ? Rules(Utils.GetLeagueForeignPolicyString(CompetitionManager.GetCompetition(compID)._country))
            : new PopUpSheet("UI_PastWinners", [new Button("UI_Done", Dismiss, ButtonStyle.Strong)], width: 600)
            {
                new Row(gap: 24, align: Align.Start)
                {
                    new Image(TrophyManager.GetTrophy(compID), 150, 220),
                    new Column(gap: 12, grow: 1)
                    {
                        Badges().With(x => x.Add(new Text(CompetitionManager.GetCompetitionName(compID), Font.Head22))), Winners(),
                    },
                },
            },
    };

    /// <summary>Whoever looks for players knows them by heart.</summary>
    private Element Rules(string rules)
    {
        Button[] ways = [new("UI_Done", Dismiss, ButtonStyle.Strong)];
        return MyClub is { } club
            ? new SpeakingSheet(SpeakerData.OfStaff(club, StaffType.HeadScout), rules, ways) { Badges() }
            : new PopUpSheet("UI_TransferRules", ways) { Badges(), new Text(rules, Font.Text17, lines: 0) };
    }

    /// <summary>The country's flag, where the competition belongs to one, and its own badge.</summary>
    private Row Badges()
    {
        var flag = new Image(null, 32, 24).Frame(Palette.Rule);
        if (CompetitionManager.FindContinental(compID) is not null) flag.Visible = false;
        else AvatarManager.SetCountryBadge((int)CompetitionManager.GetCompetition(compID)._country, flag);
        return new Row(gap: 10) { flag, new CompetitionBadge(compID, 32) };
    }

    /// <summary>Newest first; a season without a winner says so.</summary>
    private Element Winners()
    {
        var history = DataManager.CurrentUser?.competitionHistoryManager;
        var isLeague = CompetitionManager.GetLeagueByID(compID) is not null;
        var winners = isLeague ? history?.GetLeagueWinners(compID) : history?.GetCupWinners(compID);
        if (winners is not { Count: > 0 }) return new Label("UI_NoWinnersYet").Soft();
        var isDecided = isLeague ? history!.LeagueWonThisSeason(compID) : history!.CupWonThisSeason(compID);
        var lastYear = DateManager.GetEndOfSeasonDate().Year - (isDecided ? 0 : 1);
        var list = new ScrollArea(height: 420, grow: 0);
        for (var i = 0; i < winners.Count; i++)
        {
            var club = winners[^(i + 1)] < 0 ? null : DataManager.GetClub(winners[^(i + 1)]);
            list.Add(new Row(gap: 12, height: 38)
            {
                new ClubBadge(club, 26).Shown(club is not null),
                (club is null ? new Label("UI_NoWinner").Soft() : new Text(club._clubName, Font.Text17)).Grow(),
                new Text($"{lastYear - i - 1}/{lastYear - i}").Soft(),
            });
            list.Add(new Line());
        }
        return list;
    }
}
