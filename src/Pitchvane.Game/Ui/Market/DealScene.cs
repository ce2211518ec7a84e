namespace Pitchvane.Game;

/// <summary>Where clubs deal with each other, and who sits there.</summary>
internal static class DealScene
{
    /// <summary>Both fists at the height of his chest.</summary>
    private static readonly ArmPose holding =
        ArmPose.To(new(68, 244, 104), new(0.9f, 1, -0.1f), new(-0.5f, -0.5f, 0.45f), new(-0.6f, 0.1f, -0.8f), HandShape.Fist);

    /// <summary>The manager of a club, or its chairman where it has none.</summary>
    public static (Person Person, string Name) SpokesmanOf(Club club)
    {
        if (club.GetStaffMember(StaffType.Manager) is { } manager)
            return (Person.Of(manager), Locale.Aside(manager._name, club._clubName));
        var chairman = BoardMember.ChairmanOf(club);
        return (chairman.Person, Locale.Aside(chairman.Name, club._clubName));
    }

    /// <summary>He sits in his office, where the man in question can be seen from the window.</summary>
    public static DealTable AtHisOffice(Club club, Player player)
    {
        var paper = Cloth.Of(club).Ground;
        var (speaker, name) = Sit(club, paper);
        var about = Texts.Get("PlayerValuation", club._clubName, Money(player.GetGenericPlayerValuation()));
        return new DealTable(DealRoom.IsTall
            ? new Layers
            {
                new Scenery((canvas, box) => DealRoom.PaintWall(canvas, box, paper)), new Pennant(club, 88, 150).At(left: 16, top: 0),
                new OfficeWindow(club, player, panes: 1).At(left: Length.Part(0.47f), top: 20, right: 24, bottom: 56),
                speaker.At(left: Length.Part(-0.4f), top: 24, bottom: 0).Width(Length.Part(1.4f)), // as far as his hand reaches
                NoteOn(player, about).At(right: 52, bottom: 84),
            }
            : new Layers
            {
                new Scenery((canvas, box) => DealRoom.PaintWall(canvas, box, paper)), new Pennant(club, 112, 204).At(left: 48, top: 0),
                new OfficeWindow(club, player, panes: 3).At(left: Length.Part(0.43f), top: 20, right: 24, bottom: 56),
                speaker.At(left: Length.Part(-0.27f), top: 24, bottom: 0).Width(Length.Part(1)),
                DealRoom.IsNarrow ? NoteOn(player, about).At(right: 44, bottom: 68) : NoteOn(player, about).At(top: 48, right: 52),
            }, speaker, name, plate: 0.23f);
    }

    /// <summary>The user's man stands between two clubs: the other one has brought his shirt, printed already.</summary>
    public static DealTable WithHisShirt(Club bidder, Player player)
    {
        var theirs = Cloth.Of(bidder);
        var wall = Color.Lerp(theirs.Second, Palette.Sheet, 0.2f);
        var (speaker, name) = Sit(bidder, theirs.First); // his coat must not hide the shirt before it
        var man = new StandingFigure { Facing = 16, Top = 18 };
        man.Avatar.Show(Person.Of(player));
        speaker.Arms = holding;
        var shirt = new Drawing((canvas, box) => PaintShirt(canvas, box, theirs, player, new Grip(SpokesmanOf(bidder).Person)));
        var about = Texts.Get("UI_WorthAndEarns", Money(player.GetGenericPlayerValuation()),
            Money(player._wage), player.GetContractExpiryYearString());
        return new DealTable(DealRoom.IsTall
            ? new Layers
            {
                new Scenery((canvas, box) => PaintTwoCloths(canvas, box, wall, theirs.First)),
                man.At(left: Length.Part(-0.05f), top: 0, bottom: 0).Width(Length.Part(0.6f)),
                new Layers { speaker, shirt }.At(top: 24, right: Length.Part(-0.05f), bottom: 0).Width(Length.Part(0.6f)),
                NoteOn(player, about).At(left: 16, bottom: 44),
            }
            : new Layers
            {
                new Scenery((canvas, box) => PaintTwoCloths(canvas, box, wall, theirs.First)),
                man.At(left: Length.Part(0.14f), top: 0, bottom: 0).Width(Length.Part(0.38f)),
                new Layers { speaker, shirt }.At(top: 24, right: Length.Part(-0.02f), bottom: 0).Width(Length.Part(0.44f)),
                DealRoom.IsNarrow ? NoteOn(player, about).At(left: 16, bottom: 12) : NoteOn(player, about).At(left: 32, top: 36),
            }, speaker, name, plate: 0.8f);
    }

    /// <summary>By its shoulders, before his chest, which is half turned. What he is made of is 350 units high.</summary>
    private static void PaintShirt(Canvas canvas, Rect box, Cloth cloth, Player player, Grip grip)
    {
        var unit = box.Height / 350;
        var middle = box.Centre.X + 25 * unit;
        var place = new Rect(middle - 112 * unit, 182 * unit, 224 * unit, 224 * unit);
        ShirtBack.Draw(canvas, place, (cloth.First, cloth.Second), player);
        grip.Paint(canvas, middle - 62 * unit, 206 * unit, 62, unit);
        grip.Paint(canvas, middle + 62 * unit, 206 * unit, 118, unit);
    }

    private static (Speaker Speaker, string Name) Sit(Club club, Color against)
    {
        var (person, name) = SpokesmanOf(club);
        var speaker = new Speaker();
        speaker.Show(new(person.Before(against), "", "", Avatar3D.AvatarBackground.None));
        return (speaker, name);
    }

    private static Column NoteOn(Player player, string about) => new Column(gap: 8, padding: (14, 16), width: 220, fill: Palette.Sheet)
    {
        new Text(player._playerName, Font.Head28) { IsName = true },
        new Row(gap: 8)
        {
            PlayerInfoEntry.PositionPlate(player._position), new RatingColour(player.GetRoundedOverallRating()),
            new Text($"{player.GetAge()}"), PlayerInfoEntry.Flag(player._countryID, 20),
        },
        new Text(about, Font.Text14, lines: 0).Soft(),
    }.Corner(4).In(Theme.Paper);

    /// <summary>The user's on the left, theirs behind a slanting edge.</summary>
    private static void PaintTwoCloths(Canvas canvas, Rect box, Color wall, Color shade)
    {
        Cloth.Of(MyClub).Draw(canvas, box, isUnderWords: true);
        var (width, height) = (box.Width, box.Height);
        var (top, foot) = (width * 0.615f, width * 0.48f);
        canvas.FillShape(Shape.Polygon(new(top, 0), new(width, 0), new(width, height), new(foot, height)), wall);
        canvas.FillShape(Shape.Polygon(new(width * 0.86f, 0), new(width, 0), new(width, height), new(width * 0.92f, height)),
            Color.Lerp(wall, shade, 0.3f));
        canvas.FillShape(Shape.Polygon(new(top, 0), new(top + 18, 0), new(foot + 18, height), new(foot, height)), Palette.Sheet);
    }
}
