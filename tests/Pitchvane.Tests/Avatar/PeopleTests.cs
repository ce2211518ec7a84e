namespace Pitchvane.Tests;

public sealed class PeopleTests
{
    private static readonly Appearance darkHaired =
        new() { HairColor = 7, FacialHair = Appearance.None, Accessory = Appearance.None, Eyes = 3 };

    /// <summary>Everybody whom the player knows would look different after a change here.</summary>
    [Theory]
    [InlineData(0, 0, 0.323892f)]
    [InlineData(211, 0, 0.978687f)]
    [InlineData(211, 12, 0.603694f)]
    [InlineData(31999, 22, 0.867703f)]
    public void Dice_fall_the_same_way_for_ever(int person, int die, float number) =>
        Assert.Equal(number, Dice.Between(person, die, 0, 1), 0.00001f);

    [Theory]
    [InlineData(60, 100, 650, 900, false, Mood.Neutral)]
    [InlineData(70, 100, 650, 900, false, Mood.Content)]
    [InlineData(90, 100, 650, 900, false, Mood.Content)]
    [InlineData(90, 100, 670, 900, false, Mood.Proud)]
    [InlineData(90, 100, 670, 900, true, Mood.Worried)]
    [InlineData(90, 100, 670, 100, false, Mood.Worried)]
    [InlineData(40, 100, 650, 900, false, Mood.Worried)]
    [InlineData(20, 100, 650, 900, true, Mood.Angry)]
    [InlineData(20, 55, 650, 900, false, Mood.Exhausted)]
    public void A_face_tells_how_somebody_is(float morale, float fitness, short rating, int daysLeft, bool isInjured, Mood mood)
    {
        var before = GameController.Instance;
        try
        {
            var club = new Club { _clubID = 5 };
            GameController.Instance = new GameController { _myClub = club };
            var player = new Player { _clubID = 5, _currentClub = club, _morale = morale, _fitness = fitness };
            if (isInjured) player._injuryIndex = 1;
            player._contractEndDate = DateManager.gameDate.AddDays(daysLeft);
            Array.Fill(player._matchRating, rating);
            Assert.Equal(mood, Feelings.Of(player));
        }
        finally
        {
            GameController.Instance = before;
        }
    }

    /// <summary>At the temples, where skulls differ most from the one that hair is drawn for.</summary>
    [Fact]
    public void Hair_fits_every_head()
    {
        for (var number = 0; number < 40; number++)
        {
            using var face = Paint(new(darkHaired with { Gender = number % 2 }, number, 15 + number % 15, Outfit.Plain), 256);
            for (var y = 40; y < 80; y += 5)
            {
                var x = 0;
                while (face.PixelAt(x, y).A < 1) x++;
                Assert.True(face.PixelAt(x + 1, y).R < 0.45f, $"{number} has no hair at {x}, {y}");
            }
        }
    }

    [Fact]
    public void Hair_greys_with_the_years_but_for_the_users()
    {
        for (var number = 0; number < 10; number++)
        {
            float[] light = [.. new[] { 30, 56, 90 }.Select(age => HairOf(new(darkHaired with { Gender = 1 }, number, age, Outfit.Plain)))];
            Assert.True(light[0] < light[1] && light[1] < light[2]);
        }
        var user = Person.OfUser(darkHaired with { Gender = 1 });
        Assert.Equal(HairOf(user), HairOf(user with { Age = 90 }));

        static float HairOf(Person who)
        {
            using var face = Paint(who, 64);
            return face.PixelAt(28, 9).G;
        }
    }

    [Fact]
    public void Moods_can_be_told_apart_in_a_list()
    {
        var faces = Enum.GetValues<Mood>().Select(mood => Paint(new(darkHaired, 11, 26, Outfit.Plain, mood), 34).ToPixels()).ToList();
        for (var i = 0; i < faces.Count; i++)
            for (var j = 0; j < i; j++)
                Assert.True(faces[i].Zip(faces[j]).Count(x => Math.Abs(x.First - x.Second) > 40) > 30, $"{(Mood)i} looks {(Mood)j}");
    }

    [Fact]
    public void A_face_glides_from_mood_to_mood()
    {
        var (calm, angry) = (Person.OfUser(darkHaired), Person.OfUser(darkHaired) with { Mood = Mood.Angry });
        var onTheWay = new[] { 0, 0.3f, 0.6f, 1 }.Select(way => Paint(new FigureDrawing(angry, Mood.Neutral, way))).ToList();
        Assert.Equal(4, onTheWay.Distinct().Count());
        Assert.Equal((Paint(new FigureDrawing(calm)), Paint(new FigureDrawing(angry))), (onTheWay[0], onTheWay[^1]));

        static string Paint(FigureDrawing figure)
        {
            using var picture = Picture.Paint(256, 256, canvas => figure.Paint(canvas, Pose.Standing));
            return Convert.ToBase64String(picture.ToPixels());
        }
    }

    [Fact]
    public void Who_has_no_club_wears_what_he_is()
    {
        var club = new Club { _color1 = "FF0000", _color2 = "0000FF" };
        Assert.Equal(Trade.Manager, Person.Of(new Player()).Outfit.Trade);
        Assert.Equal(Trade.Manager, Person.Of(new Staff()).Outfit.Trade);
        Assert.Equal(Outfit.Of(club), Person.Of(new Staff { _currentClub = club }).Outfit);
        Assert.Equal(Trade.Banker, Person.OfAgent(10).Outfit.Trade);
        Assert.Equal(Trade.Agent, Person.OfAgent(2).Outfit.Trade);
        var fan = Person.OfFans(club).Outfit;
        Assert.Equal((Trade.Fan, new Color(1, 0, 0), new Color(0, 0, 1)), (fan.Trade, fan.First, fan.Second));
    }

    [Fact]
    public void Nobody_is_lost_before_a_wall_of_his_own_colour()
    {
        var manager = Person.Of(new Staff { _currentClub = new Club { _color1 = "C01020" } });
        Assert.Equal(manager, manager.Before(Color.White));
        foreach (var wall in new[] { new Color(0.8f, 0.1f, 0.15f), Color.Black })
            Assert.False(MatchKits.ColorClash(manager.Before(wall).Outfit.First, wall));
        var player = manager with { Outfit = Outfit.Player(1, Color.Black, Color.White) };
        Assert.Equal(player, player.Before(Color.Black));
    }

    private static Bitmap Paint(Person who, float side) =>
        Picture.Paint(side, side, canvas => FacePainter.Paint(canvas, side, who, Expression.Calm));
}
