using static Pitchvane.Game.Staff.ClubApproachResponse;

namespace Pitchvane.Game;

/// <summary>Somebody who looks for work stands at the wall and holds up his papers.</summary>
internal static class StaffTransferMarket_ListItem
{
    public const float RowHeight = 386;

    public static readonly Color Wall = Color.Hex(0xDCD1B8);

    private const float faceSize = 158, paperTop = 166, paperHeight = 180;

    private static readonly Color panelling = Color.Hex(0xD3C7AB), rail = Color.Hex(0xBFB08E),
        bench = Color.Hex(0x8B6442), benchFront = Color.Hex(0x6B4A30);

    public static Element Row(Staff[] people, int places) => new Layers
    {
        new Drawing(PaintWall),
        new Grid([.. Enumerable.Repeat(Length.Rest, places)]) { people.Select(Person) },
    };

    private static Layers Person(Staff member)
    {
        var look = Appearance.Unpack(member._avatarID);
        return new Layers
        {
            new Himself(() => Open(member)).At(left: 13, right: 13, top: 0).Height(paperTop),
            StaffDataCard.Face(member, faceSize, onPitch: true).Centred(Length.Part(0.5f), paperTop - faceSize / 2),
            Papers(member).At(left: 13, right: 13, top: paperTop).Height(paperHeight),
            new Fingers(look, Fingers.Edge.Left).At(left: 0, top: paperTop + 96),
            new Fingers(look, Fingers.Edge.Right).At(right: 0, top: paperTop + 96),
        }.Height(RowHeight);
    }

    private static Tile Papers(Staff member)
    {
        var (wage, isTooMuch) = GetWage(member);
        var isOffice = member.IsOfficeTrade;
        return new Tile(() => Open(member), padding: new Sides(14, 10, 14, 8))
        {
            new Column(gap: 5, grow: 1)
            {
                new Text(Utils.GetRoleString(member), Font.Bold12).Soft(),
                new Text(member._name, Font.Bold17) { IsName = true },
                new Row(gap: 8)
                {
                    new RatingColour(member.GetRating(), Font.Head20, 38, 28),
                    PlayerInfoEntry.Flag(member._countryID, 20), new Text($"{member.GetAge()}"),
                    new Spacer(), Mark(member, StaffTransferMarket_Panel.GetStaffRoleFilter()),
                },
                new Row(gap: 7, height: 24)
                {
                    member._currentClub is { } club ? [new ClubBadge(club, 18), new Text(club._clubName).Grow()]
                        : new Element[] { new Label("FreeAgent", Font.Bold15, Palette.Pitch) },
                },
                new Text(isOffice ? member.GetQualification()
                    : $"{Utils.GetPlayingStyleString(member._preferredPlaystyle)} · {Utils.GetFormationString(member._preferredFormation)}",
                    Font.Text14).Soft(),
                new Line(),
                new Row(justify: Justify.Between)
                {
                    new Text(Money(wage), Font.Bold15, isTooMuch ? Palette.InkFaint : null)
                        .Tip(isTooMuch ? Texts.Get("UI_MoreThanLeft") : ""),
                    member._currentClub is null ? null
                        : new Text(member.GetContractExpiryYearString(), Font.Text14, StaffDataCard.IsEnding(member) ? Palette.Bad : null),
                },
            },
        }.Fill(Color.Hex(0xFFFDF7)).Corner(2).With(x => x.Align = Align.Start);
    }

    private static void Open(Staff member) => Destinations.Go(new Way(Destination.Staff, Staff: member));

    /// <summary>Of somebody without work, what he would ask.</summary>
    private static (int Wage, bool IsTooMuch) GetWage(Staff member)
    {
        if (MyClub is not { } club) return (member._wage, false);
        var wage = member._wage;
        if (member._currentClub is null) member.GetNewMinimumAndAgentDemands(club, member.GetStaffRole(true), out _, out wage);
        return (wage, wage > new Purse(club)[Pocket.Wages]);
    }

    /// <summary>Whether he would come for this post.</summary>
    public static Icon? Mark(Staff member, StaffType post) => StaffTransferMarket.AnswerMyClub(member, post) switch
    {
        Interested => new Icon("check", 20, Palette.Good).Tip(Texts.Get("UI_WouldComeMark")),
        Persuadable => new Icon("persuadable", 20, Palette.Warn).Tip(Texts.Get("Persuadable")),
        _ => null,
    };

    private static void PaintWall(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Wall);
        canvas.Fill(new(0, 112, box.Width, box.Height - 112), panelling);
        canvas.Fill(new(0, 108, box.Width, 6), rail);
        canvas.Fill(new(0, paperTop + paperHeight, box.Width, 40), benchFront);
        canvas.Fill(new(0, paperTop + paperHeight, box.Width, 8), bench);
    }

    /// <summary>Where he stands: a click on him opens his papers.</summary>
    private sealed class Himself(Action clicked) : Tile(clicked)
    {
        protected override bool TakesFocus => false;
    }
}
