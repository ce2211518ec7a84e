namespace Pitchvane.Tests;

public sealed class ArtTests
{
    public static TheoryData<string, PictureSet> Sets => new()
    {
        { "men's heads", AvatarManager._maleHeads },
        { "women's heads", AvatarManager._femaleHeads },
        { "men's marks", AvatarManager._maleMarks },
        { "women's marks", AvatarManager._femaleMarks },
        { "eyes", AvatarManager._eyes },
        { "men's faces", AvatarManager._maleFaces },
        { "women's faces", AvatarManager._femaleFaces },
        { "men's hair", AvatarManager._maleHairStyles },
        { "women's hair", AvatarManager._femaleHairStyles },
        { "beards", AvatarManager._facialHairStyles },
        { "glasses", AvatarManager._accessories },
        { "men's clothes", AvatarManager._maleClothes },
        { "women's clothes", AvatarManager._femaleClothes },
        { "shirts", AvatarManager._playerClothes },
        { "patterns", AvatarManager._playerPatterns },
        { "badge grounds", AvatarManager._badgeBackgrounds },
        { "badge fronts", AvatarManager._badgeForegrounds },
        { "competitions", AvatarManager._compBadges },
        { "kits", Kit._primaryImages },
        { "kit patterns", Kit._secondaryImages },
        { "sponsors", AvatarManager._sponsorLogos },
        { "sponsors' boards", AvatarManager._sponsorBoards },
        { "coaching badges", AvatarManager._coachingBadges },
        { "business badges", AvatarManager._businessBadges },
    };

    [Theory, MemberData(nameof(Sets), DisableDiscoveryEnumeration = true)]
    public void Every_number_has_its_picture(string name, PictureSet set)
    {
        for (var i = 0; i < set.Count; i++) Assert.False(set[i] == Picture.Empty, $"{name} {i}");
        Assert.Null(set[set.Count]);
        Assert.Null(set[-1]);
    }

    [Fact]
    public void Every_mood_age_and_trade_has_its_pictures()
    {
        for (var gender = 0; gender < 2; gender++)
        {
            Assert.All([30, 50, 60, 68], x => Assert.NotSame(Picture.Empty, AvatarManager.GetLines(gender, x)));
            Assert.All(Enum.GetValues<Mood>().Skip(1),
                x => Assert.DoesNotContain(Picture.Empty, new[] { AvatarManager.GetMood(gender, x), AvatarManager.GetLids(x) }));
            Assert.All(Enum.GetValues<Trade>().Skip(1),
                x => Assert.All([0, 1, 2], tone => Assert.NotSame(Picture.Empty, AvatarManager.GetClothes(x, gender, tone))));
        }
    }

    [Fact]
    public void Pictures_follow_gender_and_age()
    {
        Assert.Same(AvatarManager._femaleFaces[11], AvatarManager.GetFace(3, 1, 1));
        Assert.Same(AvatarManager._maleFaces[19], AvatarManager.GetFace(3, 0, 1));
        Assert.Same(AvatarManager._femaleHairStyles[8], AvatarManager.GetHair(40, 1));
        Assert.Same(AvatarManager._eyes[1], AvatarManager.GetEyes(9));
        Assert.Null(AvatarManager.GetFacialHair(2, 1));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(39, 40)]
    [InlineData(80, 1)]
    [InlineData(Club.FREE_AGENT, 0)]
    public void Clubs_share_the_badges_in_turn(int number, int badge)
    {
        AvatarManager.GetClubBadge(number, out var background, out var foreground);
        Assert.Same(AvatarManager._badgeBackgrounds[badge], background);
        Assert.Same(AvatarManager._badgeForegrounds[badge], foreground);
    }

    [Theory]
    [InlineData(Country.England, true, false, 7, true)]
    [InlineData(Country.England, true, false, 8, false)]
    [InlineData(Country.US, false, false, 1, true)]
    [InlineData(Country.Other, true, false, 2, true)]
    [InlineData(Country.Max, false, false, 4, true)]
    [InlineData(Country.Wales, true, false, 1, false)]
    [InlineData(Country.Wales, true, true, 1, true)]
    public void Competitions_have_their_trophies(Country country, bool league, bool winnersCup, int tier, bool exists) =>
        Assert.Equal(exists, TrophyManager.GetTrophy(country, league, winnersCup, tier) is not null);

    [Fact]
    public void A_face_is_painted_once()
    {
        var who = Person.Of(120938126);
        var face = FaceCache.Get(who, Expression.Calm, 40);
        Assert.Same(face, FaceCache.Get(who, Expression.Calm, 40));
        Assert.NotSame(face, FaceCache.Get(who, Expression.Talking, 40));
        Assert.Equal(1, face.PixelAt(20, 20).A);

        FaceCache.Clear();
        Assert.NotSame(face, FaceCache.Get(who, Expression.Calm, 40));
    }
}
