namespace Pitchvane.Game;

/// <summary>One piece of news on its card: the club, the sentence, and a picture of whoever came.</summary>
internal sealed class SocialMediaItem : Card
{
    private const float faceSize = 44;

    public SocialMediaItem(SocialMediaNewsEntry news, bool hasPicture) : base(gap: 10)
    {
        var club = news.club!;
        news.GetAvatar(out var staff, out var player);
        Add(new Row(gap: 12)
        {
            hasPicture || player is null && staff is null ? new ClubBadge(club, 40) : Face(player, staff),
            new Column(grow: 1)
            {
                new Text(club._clubName, Font.Bold15) { IsName = true },
                new Text(club._leagueInfo.played == 0
                    ? CompetitionManager.GetCompetitionName(club._currentLeague?._compID) // nobody has a place in it yet
                    : Texts.Get("UI_PlaceAndPoints", club.GetCurrentPositionString(), club._leagueInfo.points), Font.Text14).Soft(),
            },
        });
        Add(new Text(news.GetNews()!, Font.Text17, lines: 0));
        if (hasPicture) Add(new ScarfPicture(Dress(new Portrait(), player, staff), club, news.Seller.Club));
        if (club == MyClub) Add(new Element().Fill(Palette.ClubOnPaper).Width(4).At(left: 0, top: 0, bottom: 0));
    }

    private static Portrait Face(Player? player, Staff? staff) =>
        Dress(new Portrait(faceSize), player, staff).Fill(Palette.Rule).Corner(faceSize / 2).Clip();

    private static Portrait Dress(Portrait face, Player? player, Staff? staff)
    {
        if (player is not null) face.Avatar.Show(Person.Of(player));
        else if (staff is not null) face.Avatar.SetFromStaff(staff);
        else face.Avatar.SetNullAvatar();
        return face;
    }
}
