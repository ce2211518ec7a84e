namespace Pitchvane.Lab;

/// <summary>People in the round beside their flat portraits, to judge whether they are the same.</summary>
internal static class FigureSheets
{
    private static readonly Country[] regions =
    [
        Country.England, Country.Norway, Country.Poland, Country.Spain, Country.Germany, Country.Brazil, Country.US, Country.Nigeria,
        Country.Japan, Country.India,
    ];

    private static readonly Pose[] all =
    [
        Gestures.Stands, Gestures.Shifts, Gestures.Listens, Gestures.Folds, Gestures.Thinks, Gestures.Waits,
        Gestures.Explains, Gestures.Counts, Gestures.Calms, Gestures.Reassures, Gestures.Asks, Gestures.Insists,
    ];

    public static Element People()
    {
        Rng.Seed(11);
        return Sheet(10, Enumerable.Range(0, 20).Select(i =>
        {
            var (country, age) = (regions[i % 10], i < 10 ? 21 + i : 44 + i * 2);
            var code = Avatar.GetRandomSeed((int)country, age, (int)StaffType.Max);
            var look = Appearance.Unpack(i % 3 == 2 ? Woman(code, i).Pack() : code);
            return new Standing(Person.Of(look, Dress(look, i)) with { Number = i * 31, Age = age },
                Turned(all[i % 6], i % 2 == 0 ? 14 : -14), true);
        }));
    }

    /// <summary>Presenter, press officer and the fans' spokesman, then the boards of some clubs.</summary>
    public static Element Known()
    {
        IEnumerable<Person> known = new[] { 128520505, 1713133208, 120938126 }.Select(Person.Of);
        var board = Enumerable.Range(0, 31).Select(i => BoardMember.Of(new Club { _clubID = (short)i }, (BoardMember.Seat)(i % 5)).Person);
        return Sheet(17, known.Concat(board).Select(who => new Standing(who, Turned(Gestures.Stands, 14), true)));
    }

    /// <summary>All everyday clothes of men and women, and every kit.</summary>
    public static Element Clothes() => Sheet(14, Enumerable.Range(0, 42).Select(i =>
    {
        var look = new Appearance
        {
            Gender = i is >= 16 and < 32 ? 1 : 0,
            Face = i % 16,
            HairStyle = i,
            SkinColor = i % 8,
            HairColor = 3 + i % 5,
            Clothes = i % 16,
            FacialHair = i % 8,
            Accessory = Appearance.None,
        };
        var colour = FaceSheets.Colours[i % 8];
        var outfit = i < 32 ? new Outfit(colour, Color.White) : Outfit.Player(i - 31, colour, FaceSheets.Colours[(i * 3 + 1) % 8]);
        return new Standing(Person.Of(look, outfit), Turned(i % 3 == 0 ? Gestures.Explains : Gestures.Stands, 12), false);
    }));

    public static Element Poses() => Sheet(12, Enumerable.Range(0, 24).Select(i =>
    {
        var look = i < 12
            ? Woman(0, 4) with { SkinColor = 7, HairColor = 7, Clothes = 6 }
            : Woman(0, 4) with { SkinColor = 1, HairColor = 3, Clothes = 2, Gender = 0 };
        return new Standing(Person.Of(look, new Outfit(FaceSheets.Colours[i < 12 ? 2 : 0], Color.White)), Turned(all[i % 12], 12), false);
    }));

    /// <summary>One face from every side that he turns to.</summary>
    public static Element Turns() => Sheet(7, Enumerable.Range(0, 21).Select(i =>
    {
        var turn = (i % 7 - 3) * 10;
        var look = i / 7 == 1 ? Woman(0, 3) with { HairStyle = 6, HairColor = 2 } : new Appearance
        {
            Face = i / 7 * 6,
            SkinColor = i / 7 * 3,
            HairStyle = i / 7 * 20 + 2,
            HairColor = 5,
            FacialHair = i / 7 * 2,
            Accessory = 7 - i / 7 * 3,
            Clothes = 4,
            Age = i / 14,
        };
        return new Standing(Person.Of(look, Outfit.Plain), Turned(Gestures.Stands, turn), false, 1.1f);
    }));

    /// <summary>Everywhere that somebody may stand, in front of each room.</summary>
    public static Element Places() => Sheet(6, Enum.GetValues<Avatar3D.AvatarPosition>().Select((position, i) =>
    {
        var speaker = new Speaker(position: position) { Height = 150, AlignSelf = Align.Start };
        speaker.Show(new(FaceSheets.Chairman(i), "", "", (Avatar3D.AvatarBackground)(i % 4)));
        return speaker;
    }));

    /// <summary>The first seconds of each motion, ten pictures a second.</summary>
    public static Element Motions() =>
        Sheet(18, Enum.GetValues<Avatar3D.AvatarAnimation>().Where(x => (int)x % 2 == 0).SelectMany(animation =>
    {
        var acting = new Acting();
        acting.Play(animation);
        return Enumerable.Range(0, 18).Select(_ =>
        {
            acting.Advance(0.1f);
            var look = new Appearance { Face = 4, HairStyle = 2, HairColor = 4, Clothes = 4, FacialHair = 7, Accessory = 7 };
            return new Standing(Person.Of(look, new Outfit(FaceSheets.Colours[4], Color.White)),
                Turned(acting.Pose, 12), false, 0.24f);
        }).ToArray();
    }));

    private static Pose Turned(Pose pose, float turn) =>
        pose with { Turn = turn, Head = pose.Head with { Turn = Math.Clamp(turn + pose.Head.Turn, -30, 30) } };

    private static Appearance Woman(int code, int i) => Appearance.Unpack(code) with
    {
        Gender = 1,
        Face = i % 8,
        HairStyle = i * 5 % 32,
        Clothes = i % 16,
        Accessory = i % 4 == 0 ? 1 : Appearance.None,
    };

    private static Outfit Dress(Appearance look, int i) => look.Gender == 0 && i < 10
        ? Outfit.Player(1 + i, FaceSheets.Colours[i % 8], FaceSheets.Colours[(i * 3 + 1) % 8])
        : new(FaceSheets.Colours[i % 5], Color.White);

    private static Element Sheet(int columns, IEnumerable<Element> people) =>
        new Grid([.. Enumerable.Repeat(Length.Share(1), columns)], gap: 4) { people }.With(x => x.Background = Palette.Paper);

    private sealed class Standing(Person who, Pose pose, bool withPortrait, float scale = 0) : Element
    {
        private readonly FigureDrawing figure = new(who);

        protected override float ContentHeight(float width, bool least) => withPortrait ? 445 : scale is > 0 and < 1 ? 176 : 290;

        protected override void Paint(Canvas canvas, Rect box)
        {
            canvas.Save();
            canvas.Clip(box);
            canvas.Fill(box, Color.Hex(0xE8E0D0));
            if (withPortrait) canvas.Draw(FaceCache.Get(who, Expression.Calm, box.Width), new Rect(0, 0, box.Width, box.Width));
            var size = scale > 0 ? scale : withPortrait ? 0.56f : 0.42f;
            canvas.Move(box.Width / 2 - 128 * size, withPortrait ? box.Width + 6 : 4);
            canvas.Scale(size);
            figure.Paint(canvas, pose);
            canvas.Restore();
        }
    }
}
