namespace Pitchvane.Game;

/// <summary>A piece of news as a career keeps it: people and clubs by their numbers, -1 for none.</summary>
internal sealed class SavedNews : IRecord
{
    private SocialMediaNewsEntry.EntryType kind;
    private int days, club, player, staff, seller, fee, years;
    private StaffType role;
    private string competition = "";

    public static SavedNews Of(SocialMediaNewsEntry news) => new()
    {
        kind = news.entryType,
        days = news.daysInFeed,
        club = news.club?._clubID ?? -1,
        player = news.player?._pID ?? -1,
        staff = news.staff?._staffID ?? -1,
        seller = news.Seller.Club?._clubID ?? -1,
        fee = news.Seller.Fee,
        role = news.Post.Role,
        years = news.Post.Years,
        competition = news.Competition ?? "",
    };

    public SocialMediaNewsEntry Recall() =>
        new(kind, DataManager.GetClub(club), DataManager.GetPlayer(player), DataManager.GetStaff(staff))
        {
            daysInFeed = days,
            Seller = (DataManager.GetClub(seller), fee),
            Post = (role, years),
            Competition = competition,
        };

    public void PassFields(RecordPass pass)
    {
        pass.Code(ref kind);
        pass.Int32(ref days);
        pass.Int32(ref club);
        pass.Int32(ref player);
        pass.Int32(ref staff);
        pass.Int32(ref seller);
        pass.Int32(ref fee);
        pass.Code(ref role);
        pass.Int32(ref years);
        pass.Text(ref competition);
    }
}
