using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Game;

/// <summary>A record with whoever holds it: a portrait on the wall, or a thing in its case.</summary>
internal static class RecordListItem
{
    private static readonly Color good = Color.Hex(0x049810), bad = Color.Hex(0xE90009),
        brass = Color.Hex(0xC9982B), pale = Color.Hex(0xEFE7D5),
        shelf = Color.Hex(0xDFD5BF);

    private static readonly PhraseFamily<RecordType> names = new("{0}", Enum.GetValues<RecordType>());

    /// <summary>What lies in the case of a record that no face belongs to.</summary>
    private static readonly Dictionary<RecordType, string> things = new()
    {
        [RecordType.HighestAttendance] = "tickets",
        [RecordType.RecordWin] = "match-ball",
        [RecordType.RecordLoss] = "flat-ball",
        [RecordType.HighestGoalsScored] = "net-of-balls",
        [RecordType.LowestGoalsConceded] = "gloves",
        [RecordType.RecordWinningStreak] = "lucky-socks",
        [RecordType.RecordUnbeatenStreak] = "helmet",
    };

    public static bool HasFace(RecordType type) => !things.ContainsKey(type);

    public static Column Of(RecordType type, ClubRecord? record)
    {
        var held = record is null ? null : Read(type, record);
        var club = record is { _clubID: >= 0 } && held is not null ? DataManager.GetClub(record._clubID) : null;
        var colour = type == RecordType.RecordLoss ? bad : good;
        Element?[] words =
        [
            new Label(names[type], Font.Text14, align: TextAlign.Centre, lines: 2).Soft(),
            held is null ? new Label(HasFace(type) ? "UI_NoRecordYet" : "UI_NothingToShowYet", Font.Text14, align: TextAlign.Centre).Soft()
                : HasFace(type) || Ui.IsUpright || Ui.IsLow ? new RulePlate(held.Value.Value, colour, Font.Head22, 40, 32)
                : new RulePlate(held.Value.Value, colour, Font.Head38, 64, 56),
            held is null ? null : new Text(held.Value.About, Font.Bold15, align: TextAlign.Centre, lines: 3),
            club is null ? null : new Row(gap: 6)
            {
                new ClubBadge(club, 16), new Text(club._clubName, Font.Text12, lines: 2) { IsName = true },
            },
        ];
        return HasFace(type)
            ? new(gap: 10, grow: 1)
            {
                new Row(justify: Justify.Centre) { Portrait(held) }, new Card(padding: (10, 10), gap: 6)
                {
                    new Column(gap: 6, align: Align.Centre) { words },
                }.Grow(),
            }
            : new(grow: 1) { Case(things[type], held is not null), new Pedestal(gap: 6) { words }.With(x => x.Align = Align.Centre) };
    }

    private static (int? Face, string Value, string About)? Read(RecordType type, ClubRecord x) => type switch
    {
        RecordType.HighestAttendance when x.highestAttendanceSeason != -1 =>
            (null, Locale.Number(x.highestAttendanceAmount), Against(x.highestAttendanceSeason, x.highestAttendanceOpponent)),
        RecordType.RecordWin when x.recordWinOpponent != -1 =>
            (null, OursFirst(x.recordWinHomeScore, x.recordWinAwayScore, isWon: true), Against(x.recordWinSeason, x.recordWinOpponent)),
        RecordType.RecordLoss when x.recordLossOpponent != -1 =>
            (null, OursFirst(x.recordLossHomeScore, x.recordLossAwayScore, isWon: false),
                Against(x.recordLossSeason, x.recordLossOpponent)),
        RecordType.LeadingScorer when x.leadingScorerSeason != -1 =>
            (x.leadingScorerAvatar, $"{x.leadingScorerGoals}", x.leadingScorerName),
        RecordType.HighestGoalsScored when x.mostGoalsScoredSeason != -1 =>
            (null, $"{x.mostGoalsScoredAmount}", $"{x.mostGoalsScoredSeason}"),
        RecordType.LowestGoalsConceded when x.leastGoalsConceededSeason != -1 =>
            (null, $"{x.leastGoalsConceededAmount}", $"{x.leastGoalsConceededSeason}"),
        RecordType.HighestAppearances when x.mostPlayedGamesAvatar != -1 =>
            (x.mostPlayedGamesAvatar, $"{x.mostPlayedGamesAmount}", x.mostPlayedGamesName),
        RecordType.LongestServingManager when x.longestManagerAvatar != -1 =>
            (x.longestManagerAvatar, $"{x.longestManagerGames}", x.longestManagerName),
        RecordType.RecordSigning when x.recordSigningAvatar != -1 =>
            (x.recordSigningAvatar, Money(x.recordSigningFee), x.recordSigningName),
        RecordType.RecordSale when x.recordSaleAvatar != -1 =>
            (x.recordSaleAvatar, Money(x.recordSaleFee), x.recordSaleName),
        RecordType.RecordWinningStreak when x.longestwinningStreakSeason != -1 =>
            (null, $"{x.longestwinningStreak}", $"{x.longestwinningStreakSeason}"),
        RecordType.RecordUnbeatenStreak when x.longestUnbeatenStreakSeason != -1 =>
            (null, $"{x.longestUnbeatenStreak}", $"{x.longestUnbeatenStreakSeason}"),
        RecordType.MostSuccessfulManager when x.mostSuccessfulManagerAvatar > 0 =>
            (x.mostSuccessfulManagerAvatar, Locale.Decimal(x.mostSuccessfulManagerPtsPerGame, "0.00"), x.mostSuccessfulManagerName),
        RecordType.MostSuccessfulManager when IsStillRunning(x) && MyClub?.GetStaffMember(StaffType.Manager) is { } manager =>
            (manager._avatarID, Locale.Decimal(x.GetPointsAGame(), "0.00"), manager._name),
        _ => null,
    };

    /// <summary>Of a finished spell nobody can say any more who led the side.</summary>
    private static bool IsStillRunning(ClubRecord spell) =>
        spell is { _played: > 0, _endDate: null or "" } && spell._clubID == MyClub?._clubID;

    /// <summary>Wherever it was played.</summary>
    private static string OursFirst(int home, int away, bool isWon)
    {
        var (less, more) = (Math.Min(home, away), Math.Max(home, away));
        return isWon ? Scoreline.Write(more, less) : Scoreline.Write(less, more);
    }

    private static string Against(int season, int opponent) =>
        DataManager.GetClub(opponent) is { } club ? Texts.Get("UI_SeasonAndOpponent", season, club._clubName) : "";

    private static PictureFrame Portrait((int? Face, string Value, string Name)? held)
    {
        var face = new Portrait(FaceSize);
        if (held?.Face is { } seed and > 0) face.Avatar.SetFromSeed(seed);
        else if (held is { } record && DataManager.CurrentUser is { } user && record.Name == user.GetFormalName())
            face.Avatar.Show(Person.Of(user)); // who leads his side himself
        else
        {
            face.Avatar.SetNullAvatar();
            face.Alpha = 0.3f;
        }
        return new(face);
    }

    /// <summary>As large as leaves room for the words below.</summary>
    private static float FaceSize => Math.Clamp((Ui.Size.Y - 500) / 2.4f, 58, Ui.Size.X < 1400 ? 104 : 128);

    /// <summary>Behind glass. What is still to come leaves only its shadow.</summary>
    private static Layers Case(string thing, bool isHeld)
    {
        var height = FaceSize * 1.4f;
        return new(height: height)
        {
            new Drawing(PaintCase),
            new Row(justify: Justify.Centre)
            {
                new Image(Picture.Load($"art/records/{thing}.svg"), height * 0.7f, height * 0.77f)
                {
                    Tint = isHeld ? null : TrophyManager.Shade,
                },
            }.At(left: 0, right: 0, bottom: 10),
            new Drawing(PaintGlass),
        };
    }

    private static void PaintCase(Canvas canvas, Rect box)
    {
        canvas.Fill(new(4, 0, box.Width - 8, box.Height), pale);
        canvas.Fill(new(4, box.Height - 30, box.Width - 8, 30), shelf);
        canvas.Fill(new(4, 0, box.Width - 8, 7), brass);
    }

    private static void PaintGlass(Canvas canvas, Rect box)
    {
        var lean = box.Height / 4;
        foreach (var (x, width) in new[] { (14, 15), (36, 6) })
            canvas.FillShape(Shape.Polygon(new(x + lean, 7), new(x + lean + width, 7), new(x + width, box.Height), new(x, box.Height)),
                Color.White.Fade(0.32f));
    }
}
