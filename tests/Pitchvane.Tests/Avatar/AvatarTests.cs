namespace Pitchvane.Tests;

public sealed class AvatarTests : IDisposable
{
    private readonly HeadlessHost host = new(100, 100);

    public void Dispose()
    {
        host.Dispose();
        Ui.Reset();
    }

    [Fact]
    public void Staff_wear_the_colour_of_their_club()
    {
        var black = new Club { _color1 = "000000", _color2 = "FF0000" };
        Assert.Equal(0, ClothesOf(new Staff { _currentClub = black }).G);
        Assert.Equal(1, ClothesOf(new Staff { _currentClub = black }).R, 0.3f);
    }

    [Fact]
    public void A_silhouette_lasts_until_the_next_person()
    {
        var face = new Portrait(100);
        face.Avatar.SetNullAvatar();
        Assert.Equal(Color.Black, Painted(face).PixelAt(50, 50));
        face.Avatar.SetFromSeed(0);
        Assert.NotEqual(Color.Black, Painted(face).PixelAt(50, 50));
    }

    [Fact]
    public void A_new_face_is_as_old_as_it_was_asked_to_be_and_gives_its_code()
    {
        var face = new Avatar();
        face.Randomize(5, 0);
        Assert.Equal((0, Appearance.None), (face.Appearance.Age, face.Appearance.Accessory));
        Assert.Equal(face.Appearance, Appearance.Unpack(face.GetSeed()));
    }

    [Fact]
    public void A_mouth_rests_when_its_owner_stops()
    {
        var face = new Portrait(100);
        var calm = Painted(face).ToPng();
        face.Speak(true);
        Assert.NotEqual(calm, Painted(face).ToPng());
        face.Speak(false);
        Assert.Equal(calm, Painted(face).ToPng());
        Assert.False(Lapse.IsAnyRunning);
    }

    private Color ClothesOf(Staff member)
    {
        var face = new Portrait(100);
        face.Avatar.SetFromStaff(member);
        return Painted(face).PixelAt(20, 90);
    }

    private Bitmap Painted(Portrait face)
    {
        Ui.Root.Clear();
        Ui.Root.Add(face);
        return host.Picture();
    }
}
