using System.Collections;

namespace Pitchvane.Game;

/// <summary>What stands below the names on the benches.</summary>
public enum BenchNote { Condition, Form, Ability, Contract }

/// <summary>The squad on its benches. Some two dozen fit into the window; for more, another bench scrolls.</summary>
public sealed class DressingRoom : ScrollArea
{
    private const float edge = 12, between = 12, narrowest = 76, narrowestUpright = 86, broadest = 0.41f, lowest = 262, barWidth = 12;

    private static readonly Color stone = Color.Hex(0x54371F);

    private readonly Action<Player> pressed;
    private readonly List<BenchPlace> places = [];

    public DressingRoom(Action<Player> pressed) => (this.pressed, Background) = (pressed, stone);

    /// <summary>Whom the pointer rests on, or the keyboard has reached.</summary>
    public Player? Pointed => PlaceOf(Ui.Hovered)?.Player ?? (Ui.ShowsFocus ? PlaceOf(Ui.Focus)?.Player : null);

    /// <summary>He is marked as the one who is shown large.</summary>
    public Player? Chosen
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            foreach (var place in places)
                if (place.Selected != (place.Player == value)) place.Choose(place.Player == value);
        }
    }

    /// <param name="room">How large it is.</param>
    /// <param name="corner">How much at the right of the upper bench somebody else needs.</param>
    /// <returns>True when he needs as much of the others, since they scroll.</returns>
    public bool Seat(Club club, IReadOnlyList<Player> players, BenchNote note, (float Width, float Height) room, float corner)
    {
        var (withCorner, whole) = (room.Width - corner - 2 * edge, room.Width - 2 * edge);
        var plan = Seating.Plan(players, SeatsIn(withCorner), SeatsIn(whole));
        var benches = Math.Min(plan.Count, Ui.IsUpright ? 3 : 2);
        var high = Math.Max(lowest, MathF.Floor(room.Height / benches));
        var isScrolled = plan.Count * high > room.Height;
        if (isScrolled)
        {
            withCorner -= barWidth;
            whole = corner > 0 ? withCorner : whole - barWidth;
            plan = Seating.Plan(players, SeatsIn(whole));
        }
        var starters = club._squadController.GetPredictedFormation();
        var board = new MagnetBoard(club, starters);
        places.Clear();
        Chosen = null;
        Replace(plan.Select((x, i) => MakeBench(x, i == 0 && corner > 0 ? withCorner : whole, high, starters, note,
            ref board, mayHang: i > 0 || corner == 0)));
        return isScrolled;
    }

    /// <summary>Puts everybody into his place, one after the other, for whoever shares out the time.</summary>
    public IEnumerator Dress() => LongWork.ForEach(places, x => x.Dress());

    private static int SeatsIn(float width) => (int)(width / (Ui.IsUpright ? narrowestUpright : narrowest));

    /// <summary>The first one with room for it has the board at its end, but not beside whoever is shown large.</summary>
    private BenchWall MakeBench(List<Seating.Group> groups, float width, float high, Player?[] starters, BenchNote note,
        ref MagnetBoard? board, bool mayHang)
    {
        var seated = groups.Sum(x => x.Players.Count);
        width -= between * (groups.Count - 1);
        var hasBoard = board is not null && mayHang && width - seated * narrowest >= MagnetBoard.Wide;
        var wide = MathF.Floor(Math.Min(high * broadest, (width - (hasBoard ? MagnetBoard.Wide : 0)) / seated));
        var size = new PlaceSize(wide, high);
        var bench = new BenchWall(groups, size, edge, between)
        {
            groups.SelectMany((group, i) => group.Players.Select((player, seat) => Sit(player, size, starters.Contains(player), note)
                .At(left: edge + (group.FirstSeat + seat) * wide + i * between, top: 0))),
        };
        if (!hasBoard) return bench;
        bench.Hang(board!, edge);
        board = null;
        return bench;
    }

    private BenchPlace Sit(Player player, PlaceSize size, bool starts, BenchNote note)
    {
        var place = new BenchPlace(player, size, starts, Note(player, note), pressed);
        places.Add(place);
        return place;
    }

    private static Element Note(Player player, BenchNote note) => note switch
    {
        BenchNote.Form => new Row(gap: 2, justify: Justify.Centre) { FormPlate.Of(player, 23, 18) },
        BenchNote.Ability => new Row(gap: 4, justify: Justify.Centre)
        {
            PlayerInfoEntry.PositionPlate(player._position, 30, 18),
            new RatingColour(player.GetRoundedOverallRating(), Font.Head15, 28, 18),
        },
        BenchNote.Contract => new Text(PlayerInfo_Panel.Known(player, player.GetContractExpiryYearString()), Font.Text14,
            align: TextAlign.Centre).Soft(),
        _ => new Row(gap: 5)
        {
            PlayerInfoEntry.MoodIcon(Utils.GetMoraleState(player._morale), 17),
            PlayerInfoEntry.ConditionBar(player._fitness).Grow(), new Text($"{(int)player._fitness}", Font.Head14),
        },
    };

    private BenchPlace? PlaceOf(Element? element)
    {
        while (element is not null and not BenchPlace) element = element.Parent;
        return element is BenchPlace place && Contains(place) ? place : null;
    }
}
