using static Pitchvane.Game.Avatar3D;

namespace Pitchvane.Tests;

public class FigureTests
{
    /// <summary>Every cut, kit and haircut of both can be drawn, and fills the place of head and chest.</summary>
    [Fact]
    public void Whoever_stands_there_can_be_seen()
    {
        for (var i = 0; i < 128; i++)
        {
            var look = new Appearance
            {
                Gender = i / 64,
                Age = i % 2,
                Face = i % 16,
                HairStyle = i % 64,
                Clothes = i % 16,
                FacialHair = i % 8,
                Accessory = i / 3 % 8,
                Eyes = i % 8,
                SkinColor = i / 5 % 8,
            };
            var outfit = i % 3 == 0 ? Outfit.Player(i % 11, Color.White, Color.Grey) : Outfit.Plain;
            var figure = new FigureDrawing(Person.Of(look, outfit));
            using var picture = Picture.Paint(256, 480, canvas => figure.Paint(canvas, Gestures.Folds with { Turn = i % 60 - 30 }));
            Assert.Equal((i, 1f, 1f, 0f), (i, picture.PixelAt(128, 110).A, picture.PixelAt(128, 300).A, picture.PixelAt(5, 100).A));
        }
    }

    [Fact]
    public void A_silent_figure_stirs_a_few_times_a_minute_and_rests_in_between()
    {
        var (acting, stirs, still) = (new Acting(), 0, 0f);
        acting.Play(AvatarAnimation.Silent1);
        for (var time = 0f; time < 600;)
        {
            var rest = acting.Rest;
            if (rest > 0) (stirs, still) = (stirs + 1, still + rest);
            var pass = Math.Max(0.04f, rest);
            acting.Advance(pass);
            time += pass;
        }
        Assert.InRange(stirs, 30, 90);
        Assert.InRange(still, 350, 570);
    }

    [Fact]
    public void Left_alone_he_stands_still_until_a_hand_moves()
    {
        Ui.Reset();
        using var host = new HeadlessHost();
        Ui.Root.Add(new StandingFigure().Size(300, 400));
        host.Draw();
        host.Tick(40);
        host.Draw();
        Assert.False(Stirs());
        host.PointTo(5, 5);
        Assert.True(Stirs());

        bool Stirs()
        {
            host.Tick(25);
            return host.Draw();
        }
    }

    [Fact]
    public void Hands_that_come_out_of_his_frame_leave_nothing_behind()
    {
        Ui.Reset();
        using var host = new HeadlessHost();
        var figure = new StandingFigure();
        Ui.Root.Add(new Row(padding: (0, 500), fill: Palette.Paper) { figure.Size(120, 500) });
        host.Draw();
        foreach (var talk in (Avatar3D.AvatarAnimation[])[Avatar3D.AvatarAnimation.Talk1, Avatar3D.AvatarAnimation.Talk3])
        {
            figure.Avatar.PlayAnimation(talk);
            for (var i = 0; i < 12; i++)
            {
                host.Tick(0.25f);
                var partly = host.Picture().ToPixels();
                Ui.DamageAll();
                Assert.DoesNotContain(host.Picture().ToPixels().Zip(partly), x => Math.Abs(x.First - x.Second) > 8);
            }
        }
    }

    [Fact]
    public void Who_talks_moves_his_mouth_until_he_has_finished()
    {
        var acting = new Acting();
        acting.Play(Motions.For("Shall I stay?"));
        var open = Enumerable.Range(0, 100).Count(_ => IsOpen());
        Assert.InRange(open, 40, 95);

        acting.Play(AvatarAnimation.Idle);
        Assert.Equal(0, Enumerable.Range(0, 100).Count(_ => IsOpen()));

        bool IsOpen()
        {
            acting.Advance(0.04f);
            return acting.Pose.Head.Talk > 0;
        }
    }

    [Fact]
    public void Only_men_change_into_their_kit_and_until_the_next_person_comes()
    {
        var (figure, kit) = (new Avatar3D(), Outfit.Player(3, Color.White, Color.Black));
        figure.SetFromSeed(new Appearance { Gender = 1 }.Pack());
        figure.WearKit(kit);
        Assert.False(figure.IsWearingKit());

        figure.SetFromSeed(new Appearance { Accessory = 2 }.Pack());
        figure.WearKit(kit);
        Assert.True(figure.IsWearingKit());
        Assert.Equal((Appearance.None, 2), (figure.Shown.Look.Accessory, Appearance.Unpack(figure.GetSeed()).Accessory));
        figure.SetFromSeed(0);
        Assert.False(figure.IsWearingKit());
    }

    [Fact]
    public void A_goalkeeper_plays_in_a_colour_that_his_side_does_not()
    {
        var club = new Club { _color1 = "FF0000", _color2 = "00FF00", _color3 = "0000FF", _kitStyle = 4 };
        var player = new Player { _currentClub = club, _position = PlayingPosition.GK };
        var shirt = Outfit.KitOf(player).First;
        Assert.DoesNotContain((Color[])[club.Colours.First, club.Colours.Second], x => MatchKits.ColorClash(x, shirt));
        player._position = PlayingPosition.CF;
        Assert.Equal((5, new Color(0, 0, 1)), (Outfit.KitOf(player).Shirt, Outfit.KitOf(player).Shorts));
    }

    [Fact]
    public void Nobody_stands_in_a_place_that_there_is_not()
    {
        var figure = new Avatar3D();
        figure.SetAvatarPosition(AvatarPosition.Awards, AvatarBackground.Advertisers);
        figure.SetAvatarPosition((AvatarPosition)17, AvatarBackground.Office);
        Assert.Equal((AvatarPosition.Awards, AvatarBackground.Office), (figure.Position, figure.Background));
    }
}
