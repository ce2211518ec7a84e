namespace Pitchvane.Game;

/// <summary>A man on the changes screen: in his place on the pitch, or on his seat in the dugout.</summary>
internal sealed class PlayerChangeTile : Tile
{
    private static readonly Color natural = Color.Hex(0x5FCB6E), strange = Color.Hex(0xC22A1F),
        on = Color.Hex(0x5FCB6E), off = Color.Hex(0xFF7A68);

    private readonly bool isOnPitch, isSmall;
    private Player? player;
    private Outfit outfit;

    public PlayerChangeTile(Action pressed, int place, bool isSmall) : base(pressed, grow: 1)
    {
        (isOnPitch, this.isSmall) = (place < MatchSquad.Slots, isSmall);
        (Corner, BorderWidth, Align) = (4, 2, Align.Stretch);
        Drags = () => player is null ? null : place;
        DragPicture = () => new Portrait(76).With(x => x.Avatar.Show(Person.Of(player!) with { Outfit = outfit }));
    }

    public bool IsTaken { set => Border = value ? Palette.Lime : null; }

    private float Face => isOnPitch ? isSmall ? 48 : 76 : isSmall ? 78 : 112;

    /// <param name="role">What the place on the pitch asks for.</param>
    /// <param name="hasMoved">He has come on, or gone off, since the user began.</param>
    public void Show(Player? shown, PlayingPosition role, bool atHome, bool hasMoved)
    {
        player = shown;
        if (shown is null)
        {
            Replace([isOnPitch ? FreePlace(role) : new Element()]);
            return;
        }
        outfit = MatchKits.Of(shown, atHome);
        var isWorthAbove = isOnPitch || Ui.IsUpright; // a narrow seat has room for the name alone
        var face = new Portrait(Face);
        face.Avatar.Show(Person.Of(shown) with { Outfit = outfit });
        Replace([new Layers(grow: 1, width: isOnPitch ? isSmall ? 96 : 112 : default(Length))
        {
            isOnPitch ? null : new Scenery(PaintSeat),
            new Column(justify: Justify.End)
            {
                face.Align(Align.Centre),
                new Column(gap: 2, padding: (3, 6), fill: Theme.Night.SheetAlt)
                {
                    new Row(gap: 4)
                    {
                        new Text(shown.GetSurname(), isSmall ? Font.Bold14 : Font.Bold15,
                            align: isOnPitch ? TextAlign.Centre : TextAlign.Left)
                            { IsName = true, Grow = 1, IsSoft = !isOnPitch && hasMoved },
                        isWorthAbove || hasMoved ? null : Worth(shown, shown._position),
                    },
                    new Row(gap: 6)
                    {
                        new Plate(Player.GetExactRoleString(isOnPitch ? role : shown._position),
                            !isOnPitch ? Palette.NightSoft : shown._position == role ? natural : strange, Font.Head14, 26, 16),
                        PlayerInfoEntry.ConditionBar(shown._fitness, 4).Grow(),
                        PlayerInfoEntry.SharpnessPost(shown),
                        isOnPitch && !hasMoved ? Mark(shown) : null,
                    },
                }.Corner(4),
            },
            new Column(gap: 2)
            {
                shown.IsInjured() ? new Icon("injured", 18, Palette.NightBad) : null,
                shown._lastMatchStats?._yellowCards == 1 ? new Icon("card-filled", 18, Color.Bytes(255, 235, 4)) : null,
            }.At(left: 4, top: isOnPitch ? 8 : 4),
            hasMoved ? Moved(isOnPitch).At(right: 2, top: isOnPitch ? 8 : 4)
                : isWorthAbove ? Worth(shown, isOnPitch ? role : shown._position).At(right: 2, top: 8) : null,
        }]);
    }

    /// <summary>Somebody was sent off: whoever is left can take it.</summary>
    private static Element FreePlace(PlayingPosition role) => new Row(justify: Justify.Centre, width: 90, height: 40)
    {
        new Plate(Player.GetExactRoleString(role), Palette.Night.Fade(0.6f), Font.Head14, 30, 18),
    }.Corner(4).Frame(Color.White.Fade(0.5f));

    private static Row Moved(bool isOn) =>
        new Row(justify: Justify.Centre, width: 32, height: 22, fill: isOn ? on : off)
        {
            new Icon(isOn ? "arrow-solid-up" : "arrow-solid-down", 16, Palette.Ink),
        }.Corner(3);

    /// <summary>What he can do in that place today: the same measure for those who play and those who wait.</summary>
    private static RatingColour Worth(Player player, PlayingPosition role) =>
        new((int)player.GetRatingForPosition(role, true, true), Font.Head17, 30, 20);

    /// <summary>How he has played so far.</summary>
    private static Text Mark(Player player) => new((player._matchRating[0] / 100f).ToString("N1", Locale.Culture), Font.Head14.Counting,
        PlayerInfoEntry.BarColour(player._matchRating[0] / 1000f, Theme.Night))
    { Shrink = 0 };

    private static void PaintSeat(Canvas canvas, Rect box)
    {
        canvas.Fill(box with { X = 4, Width = box.Width - 8 }, Color.Hex(0x4A6A60), 20);
        canvas.Fill(new(box.Width * 0.72f, 8, box.Width * 0.28f - 4, box.Height - 8), Color.Hex(0x385349), 16);
    }
}
