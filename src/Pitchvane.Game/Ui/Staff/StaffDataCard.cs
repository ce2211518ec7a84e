using static Pitchvane.Game.StaffType;

namespace Pitchvane.Game;

/// <summary>One post of a club: whoever holds it, or the outline of somebody who is missing.</summary>
internal static class StaffDataCard
{
    public const int MonthsToWarn = 11;

    /// <summary>In a narrower window there is room for less.</summary>
    public const float Roomy = 1400;

    private const float faceSize = 56, smallFace = 44;

    private static readonly Color ground = Color.Hex(0xE9E2D2);

    /// <summary>Posts that nobody can be hired for show only while somebody has them. Of other clubs the key people are known.</summary>
    public static bool IsShown(Club club, StaffType post) => HolderOf(club, post) is not null
        || (club == MyClub ? post is not (>= DefensiveCoach and <= SetPieceCoach) : StaffController.IsKeyRole(post));

    public static Staff? HolderOf(Club club, StaffType post) =>
        club._staffController._allStaff[(int)post] is var holder && Staff.IsReal(holder) ? holder : null;

    public static string TitleOf(Club club, StaffType post) => HolderOf(club, post) is { } holder && StaffDealings.IsInterimManager(holder)
        ? Texts.Get("InterimManager") : Utils.GetRoleString(post);

    /// <summary>A row of a list. Without anything to press it is only to be read.</summary>
    public static Element Row(Club club, StaffType post, Action<StaffType>? chosen)
    {
        var holder = HolderOf(club, post);
        var isNarrow = !Ui.IsUpright && Ui.Size.X < Roomy;
        var title = new Text(TitleOf(club, post), isNarrow ? Font.Bold12 : Font.Caption, lines: 2)
        { IsName = true, IsSoft = true };
        var row = new Tile(chosen is null ? null : () => chosen(post), gap: 12, padding: new Sides(14, 4, 16, 4), grow: 1)
        {
            Face(holder, isNarrow ? smallFace : faceSize),
            holder is null
                ? new Column(grow: 1) { title, Minder(club, post).Soft() }
                : new Column(grow: 1)
                {
                    title, Name(holder, 16),
                    isNarrow ? Terms(holder).Soft()
                        : new Text($"{holder.GetAge()} · {holder.GetQualification()}", Font.Text14) { IsName = true, IsSoft = true },
                },
            holder is null ? chosen is null ? null : FindSomebody(isNarrow) : new Column(gap: 4, align: Align.End)
            {
                new Row(gap: 7) { Mood(holder, 18), new RatingColour(holder.GetRating()) }, isNarrow ? null : Terms(holder).Soft(),
            },
        };
        return row.Least(height: 64);
    }

    /// <summary>One of the key people, in large on the pitch.</summary>
    public static Element Stand(Club club, StaffType post, float faceSize, Action<StaffType>? chosen)
    {
        var holder = HolderOf(club, post);
        var name = new Column(gap: 4, padding: (10, 14), height: 92, fill: Palette.PitchDeep)
        {
            new Row(gap: 8, align: Align.Start)
            {
                new Column(gap: 4, grow: 1)
                {
                    new Text(TitleOf(club, post), Font.Caption).Soft(),
                    holder is null ? Minder(club, post) : Name(holder, 18),
                },
                holder is null ? null : new RatingColour(holder.GetRating(), Font.Head22, 40, 32),
            },
            holder is null ? chosen is null ? null : new Row { FindSomebody() } : new Row(gap: 7)
            {
                new Text(Font.Text14)
                {
                    $"{holder.GetAge()} · {Money(holder._wage)} · ",
                    { holder.GetContractExpiryYearString(), Font.Bold14, IsEnding(holder) ? Palette.NightWarn : null },
                }.Grow(),
                Mood(holder, 20, Theme.Night),
            },
        };
        return new Tile(chosen is null ? null : () => chosen(post), grow: 1)
        {
            new Layers(grow: 1)
            {
                holder is null ? Face(null, faceSize, onPitch: true).Width(Length.Auto).At(left: 0, right: 0, bottom: 92)
                    : Figure(holder).At(left: 0, top: 0, right: 0, bottom: 92),
                name.At(left: 0, right: 0, bottom: 0),
            }.Clip(),
        }.With(x => x.Align = Align.Stretch);
    }

    /// <summary>Whoever looks after an empty post for a time has no page.</summary>
    private static Label Minder(Club club, StaffType post) =>
        new(club.GetStaffMember(post) is { IsCaretaker: true } ? "UI_StandIn" : "UI_Nobody", Font.Bold17);

    private static StandingFigure Figure(Staff holder)
    {
        var figure = new StandingFigure { Units = 330, Top = 22 };
        figure.Avatar.Show(Person.Of(holder));
        return figure;
    }

    public static Portrait Face(Staff? member, float size, bool onPitch = false)
    {
        var face = new Portrait(size);
        if (member is not null) face.Avatar.SetFromStaff(member);
        else
        {
            face.Avatar.SetNullAvatar();
            face.Alpha = 0.35f;
        }
        if (!onPitch) (face.Background, face.Corner, face.Clips) = (ground, 4, true);
        return face;
    }

    public static Row Mood(Staff member, float size, Theme? ground = null) => new(gap: 6)
    {
        PlayerInfoEntry.Trend(member._moraleChange, size - 4, ground),
        PlayerInfoEntry.MoodIcon(Utils.GetMoraleState(member.morale), size, ground).Tip(Utils.GetMoraleString(member.morale)),
    };

    /// <summary>Whoever is bound to the first of a month has the one before to say goodbye. A caretaker is bound to nothing.</summary>
    public static string LastMonthOf(Staff member, bool withinSentence = true) => member._contractEndDate == default ? "–"
        : withinSentence ? Locale.MonthAndYearWithinSentence(member._contractEndDate.AddDays(-1))
        : Locale.MonthAndYear(member._contractEndDate.AddDays(-1));

    public static bool IsEnding(Staff member) => member.GetRemainingContractMonths() <= MonthsToWarn;

    private static Text Terms(Staff member) => new(Font.Text14)
    {
        $"{Money(member._wage)} · ",
        { member.GetContractExpiryYearString(), Font.Bold14, IsEnding(member) ? Palette.Bad : null },
    };

    private static Row Name(Staff member, float flag) => new(gap: 7)
    {
        PlayerInfoEntry.Flag(member._countryID, flag), new Text(member._name, Font.Bold17) { IsName = true, Grow = 1 },
    };

    /// <summary>The whole place can be pressed; this says what for.</summary>
    private static Row FindSomebody(bool isNarrow = false)
    {
        var colour = Palette.NeedsEdge(Palette.Club2) ? Palette.Club1 : Palette.Club2;
        return new Row(padding: (0, isNarrow ? 7 : 12), height: 32, fill: colour)
        {
            isNarrow ? new Icon("search", 18) : new Label("UI_FindSomebody", Font.Bold14),
        }
            .Corner(4).In(Theme.On(colour)).Tip(isNarrow ? Texts.Get("UI_FindSomebody") : "");
    }
}
