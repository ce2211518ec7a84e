namespace Pitchvane.Tests.Avatars;

public sealed class ArtTests
{
    public static TheoryData<string, PictureSet> Sets => new()
    {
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
    };

    [Theory, MemberData(nameof(Sets), DisableDiscoveryEnumeration = true)]
    public void Every_number_has_its_picture(string name, PictureSet set)
    {
        for (var i = 0; i < set.Count; i++) Assert.False(set[i] == Picture.Empty, $"{name} {i}");
        Assert.Null(set[set.Count]);
        Assert.Null(set[-1]);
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

    [Fact]
    public void A_face_is_painted_once()
    {
        var look = Appearance.Unpack(Avatar.GetSeedForBoard(0));
        var face = FaceCache.Get(look, Outfit.Plain, Expression.Calm, 40);
        Assert.Same(face, FaceCache.Get(look, Outfit.Plain, Expression.Calm, 40));
        Assert.NotSame(face, FaceCache.Get(look, Outfit.Plain, Expression.Talking, 40));
        Assert.Equal(1, face.PixelAt(20, 20).A);

        FaceCache.Clear();
        Assert.NotSame(face, FaceCache.Get(look, Outfit.Plain, Expression.Calm, 40));
    }
}
