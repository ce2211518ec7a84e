namespace Pitchvane.Game;

/// <summary>Players to be ticked off one by one, with what a coach looks at before he picks them.</summary>
public sealed class PlayerPicker : Column
{
    private const float rowHeight = 52;

    private readonly IReadOnlyList<Player> players;
    private readonly HashSet<Player> selected;
    private readonly int fewest;
    private readonly Action changed;
    private readonly RowList<Player> rows;

    /// <param name="fewest">Nobody can be left out any more when only so many are left.</param>
    public PlayerPicker(IReadOnlyList<Player> players, IEnumerable<Player> selected, Action changed, int fewest = 0) : base(grow: 1)
    {
        (this.players, this.changed, this.fewest) = (players, changed, fewest);
        this.selected = [.. selected, .. players.Where(IsGuest)];
        Add(new Row(gap: 8, padding: (8, 14)) { new Button("All", () => SelectAll(true), size: ButtonSize.Small),
            new Button("UI_SelectNobody", () => SelectAll(false), size: ButtonSize.Small) });
        Add(new Line());
        Add(rows = new RowList<Player>(rowHeight, (player, _) => Row(player)) { Items = players });
    }

    /// <summary>In the order of the list.</summary>
    public List<Player> Selected => [.. players.Where(selected.Contains)];

    public bool IsEverybody => selected.Count == players.Count;

    /// <summary>Whoever is made up for the day has no choice.</summary>
    private static bool IsGuest(Player player) => player._pID < 0;

    private void SelectAll(bool all)
    {
        selected.Clear();
        selected.UnionWith(all ? players : players.Where(IsGuest));
        rows.Refresh();
        changed();
    }

    private Tile Row(Player player)
    {
        var tick = new Icon("check", 20, Palette.Good) { Alpha = selected.Contains(player) ? 1 : 0 };
        return new Tile(() => Toggle(player, tick), gap: 10, padding: (0, 14), height: rowHeight)
        {
            new Layers { tick }.Frame(Theme.Paper.FieldEdge).Corner(3), PlayerInfoEntry.Face(player, 36),
            new Column(gap: 2, grow: 1)
            {
                new Row(gap: 5)
                {
                    new Text(player._playerName, Font.Bold14), player.IsInjured() ? new Icon("injured", 14, Palette.Bad) : null,
                },
                new Row(gap: 6)
                {
                    PlayerInfoEntry.PositionPlate(player._position, 32, 17), new Text($"{player.GetAge()}", Font.Text12).Soft(),
                },
            },
            new Column(gap: 4, width: 62)
            {
                Level("fitness", player.Condition, player.GetConditionStr()),
                Level("sharpness", player.GetMatchSharpness(), player.GetSharpnessStr()),
            },
            new RatingColour(player.GetRoundedOverallRating()),
        };
    }

    private void Toggle(Player player, Icon tick)
    {
        if (IsGuest(player) || (selected.Contains(player) && selected.Count <= fewest)) return;
        if (!selected.Remove(player)) selected.Add(player);
        tick.Alpha = selected.Contains(player) ? 1 : 0;
        changed();
    }

    private static Row Level(IconName icon, float value, string words) =>
        new Row(gap: 4) { new Icon(icon, 13, Palette.InkSoft), PlayerInfoEntry.ConditionBar(value, 5).Grow() }.Tip(words);
}
