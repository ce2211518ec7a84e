using Pitchvane.Tests.Squads;

namespace Pitchvane.Tests.Market;

/// <summary>Full squads with money in an open window; the user's club is number 1.</summary>
public abstract class MarketWorld : IDisposable
{
    private readonly SquadWorld world = new();

    protected MarketWorld()
    {
        DateManager.SetDate(new DateTime(2024, 7, 15));
        for (var id = 1; id <= 4; id++)
        {
            var club = SquadWorld.AddClub(id);
            SquadWorld.FillSquad(club);
            club._financeController._transferBudget = 50_000_000;
            club._currentLeague = league;
            club.GetStaffMember(StaffType.Manager)!.SetRating(70, StaffType.Manager);
            club._squadController.UpdateSquadStatuses(false);
            club._squadController._allPlayers.ForEach(x => x.UpdateValue());
        }
        SquadWorld.Start(Ours);
        User.recievePlayerRecommendations = true;
        User.transferOfferCutOffVal = TransferMarket.transferOfferCutOff;
    }

    private readonly League league = new(new("X", "X", "X", Country.England, 1, 0, 0, 0));

    protected static Club Ours => DataManager.Clubs[0];

    protected static Club Buyer => DataManager.Clubs[1];

    protected static Club Seller => DataManager.Clubs[2];

    protected static Club Rival => DataManager.Clubs[3];

    protected static PVXUser User => DataManager.CurrentUser!;

    protected static PlayerSearchRequest Search(Club club, PlayingPosition position = PlayingPosition.CF, int min = 66, int target = 75,
        int price = 50_000_000, PlayingPosition? backup = null)
    {
        var request = new PlayerSearchRequest(club, position, backup ?? position, TransferPrio.FirstString, min, target, price);
        club._squadController._activeSearch = request;
        TransferMarket.AddSearchRequest(request);
        return request;
    }

    protected static Player Sell(Club club, PlayingPosition position, float rating, int price)
    {
        var player = SquadWorld.AddPlayer(club, position, rating);
        player.TransferListPlayer(price);
        return player;
    }

    protected static PlayerTransferOffer Offer(Club club, int wage, PlayerSearchRequest? search = null) =>
        new()
        {
            _club = club,
            _clubID = club._clubID,
            _wageAmount = wage,
            _linkedRequest = search,
            _linkedRequestID = search?._requestID ?? -1,
        };

    protected static Staff AddScout(StaffType role, int rating)
    {
        var scout = new Staff
        {
            _staffID = 900,
            _name = "S.Scout",
            _position = role,
            _rating = (sbyte)rating,
            _clubID = 1,
            _currentClub = Ours,
        };
        scout.ScoutingAtHome = scout.ScoutingAbroad = scout.ScoutingOfYouth = rating;
        return Ours._staffController._allStaff[(int)role] = scout;
    }

    protected static List<Mail.MailType> Mails() => SquadWorld.Mails();

    public void Dispose()
    {
        world.Dispose();
        GC.SuppressFinalize(this);
    }
}
