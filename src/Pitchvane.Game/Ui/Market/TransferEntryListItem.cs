using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Somebody who came or went. The pennant of the user's club points with the move.</summary>
public sealed class TransferEntryListItem : Tile
{
    public const float Tall = 44;
    private const float tip = 16;

    private readonly TransferHistory move;
    private readonly Element side;

    public TransferEntryListItem(TransferHistory move)
        : base(move.player is { IsRetired: false } player ? () => Destinations.Go(new Way(Destination.Player, player)) : null, height: Tall)
    {
        this.move = move;
        var isUpright = Ui.IsUpright;
        Padding = (0, 18);
        var (fee, isSale) = (new Text(move.IsLoan ? Texts.Get("Loan") : Money(move.fee), Font.Bold15,
            move.fee > 0 && IsSale ? Palette.Good : null), IsSale);
        if (move.fee <= 0) fee.IsSoft = true;
        var from = Side(move.from, move.IsFromAcademy ? "UI_Academy" : "FreeAgent", isUpright, before: true);
        var to = Side(move.to, "FreeAgent", isUpright, before: false);
        side = isSale ? from : to;
        Add(isUpright
            ? new Grid([Length.Rest, 26, 34, 26, 100], gap: 6, align: Align.Centre, grow: 1)
            {
                Who(), from, new Icon("arrow-right", 18), to, fee.With(x => x.TextAlign = TextAlign.Right),
            }
            : new Grid([96, 110, Length.Share(0.7f), Length.Rest, Length.Share(0.7f), 110], align: Align.Centre, grow: 1)
            {
                new Text(Locale.ShortDate(move.timeStamp)).Soft(),
                isSale ? new Element() : fee.With(x => x.TextAlign = TextAlign.Right), from, Who(), to,
                isSale ? fee.With(x => x.TextAlign = TextAlign.Right) : new Element(),
            });
        Add(new Line().At(0, Tall - 1, 0));
    }

    private static Color Ours => Palette.Legible(Palette.Club1, Palette.Sheet);

    private bool IsSale => move.from is not null && move.from == MyClub;

    private Row Who()
    {
        var face = new Portrait(40);
        face.Avatar.Show(move.player is null ? Person.Of(move.playerAvatar) : Person.Of(move.player));
        var buyer = move.to;
        face.Avatar.SetPlayerClothes(1, buyer is null ? Color.Grey : Utils.HexToColor(buyer._color1),
            buyer is null ? Color.White : Utils.HexToColor(buyer._color2));
        return new Row(gap: 10, padding: (0, 4))
        {
            face,
            move.player is { } player ? PlayerInfoEntry.PositionPlate(player._position) : null,
            new Text(move.player?._playerName ?? move.playerName, Font.Bold15),
            move.player is { } known && !Ui.IsUpright ? PlayerInfoEntry.Flag(known._countryID, 20) : null, new Spacer(),
            move.player is { } aged && !Ui.IsUpright ? new Text($"{aged.GetAge()}") : null,
            move.player is { } rated ? new RatingColour(rated.GetRoundedOverallRating()) : null,
        };
    }

    private static Element Side(Club? club, Phrase withoutClub, bool isNarrow, bool before)
    {
        var words = club?._clubName ?? Texts.Get(withoutClub);
        if (isNarrow) return new ClubBadge(club, 24).Tip(words);
        var name = new Text(words, club is null ? Font.Text15 : Font.Bold15,
            align: before ? TextAlign.Right : TextAlign.Left)
        { Grow = 1, IsSoft = club is null, Color = club is not null && club == MyClub ? Ours : null };
        var badge = new ClubBadge(club, 22).Shown(club is not null);
        return before ? new Row(gap: 10, padding: new Sides(8, 0, 28, 0)) { name, badge }
            : new Row(gap: 10, padding: new Sides(28, 0, 8, 0)) { badge, name };
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        if (Ui.IsUpright || MyClub is null || (move.from != MyClub && move.to != MyClub)) return;
        var colour = Palette.ClubOnPaper.Fade(0.1f);
        var grid = side.Parent!;
        if (IsSale)
        {
            var right = grid.Bounds.X + side.Bounds.Right - tip;
            canvas.FillShape(Shape.Polygon(new Vector2(0, 0), new(right, 0), new(right + tip, box.Height / 2),
                new(right, box.Height), new(0, box.Height)), colour);
            return;
        }
        var left = grid.Bounds.X + side.Bounds.X;
        canvas.FillShape(Shape.Polygon(new Vector2(left, 0), new(box.Width, 0), new(box.Width, box.Height), new(left, box.Height),
            new(left + tip, box.Height / 2)), colour);
    }
}
