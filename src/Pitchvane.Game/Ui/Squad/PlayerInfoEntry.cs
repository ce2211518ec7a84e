namespace Pitchvane.Game;

/// <summary>Players as rows of a list. Who somebody is always shows; the columns behind it are one of six views.</summary>
public static partial class PlayerInfoEntry
{
    public enum ToggleState { stats, contract, actions, attributes, personality, condition }

    private sealed record Column(Phrase Caption, float Width, Func<Player, Element> Cell, Func<Player, IComparable?>? SortBy = null,
        TextAlign Align = TextAlign.Left, bool NeedsWidth = false, Func<Icon>? Sign = null);

    private const float headSize = 32;

    private static readonly Color loanColour = new Color(1, 0.8f, 0.12f).Fade(0.3f);

    /// <param name="acted">After something was done to a player in the list itself.</param>
    public static Table<Player> MakeList(ToggleState view, Action<Player>? pressed, Action acted)
    {
        var list = new Table<Player>(pressed, rowHeight: Ui.IsUpright ? 56 : 36) { RowColour = x => x.IsOnLoan() ? loanColour : null };
        foreach (var column in Identity().Concat(ColumnsOf(view, acted)))
            if (!column.NeedsWidth || !Ui.IsUpright)
                list.Add(column.Caption, column.Width == 0 ? Length.Rest : column.Width, column.Cell, column.SortBy, column.Align,
                    column.Sign);
        list.Add("UI_RatingColumn", 60, x => new RatingColour(x.GetRoundedOverallRating()), x => x._overall, TextAlign.Right);
        list.Add("", 14, _ => new Element());
        return list;
    }

    public static Plate PositionPlate(PlayingPosition position, float width = 36, float height = 22) =>
        new RulePlate(Player.GetExactRoleString(position), Utils.GetRoleColour(position), Font.Head15, width, height);

    /// <summary>A player's face in the shirt that he wears.</summary>
    public static Portrait Face(Player player, float size)
    {
        var face = new Portrait(size);
        face.Avatar.Show(Person.Of(player));
        return face;
    }

    /// <summary>His head alone, for lists.</summary>
    public static Portrait Head(Player player)
    {
        var head = new Portrait(headSize) { IsHead = true };
        head.Avatar.Show(Person.Of(player));
        return head;
    }

    /// <summary>Of other clubs' players a scout has to tell it.</summary>
    private static Column Scouted(Column column) => column.Caption.IsNothing ? column : column with
    {
        Cell = x => x.PlayerScouted() ? column.Cell(x) : new Blank(Math.Min(column.Width - 12, 44), 16),
        SortBy = column.SortBy is { } value ? x => x.PlayerScouted() ? value(x) : null : null,
    };

    private static IEnumerable<Column> Identity()
    {
        yield return new("UI_No", Ui.IsUpright ? 38 : 46,
            x => new Text(x._shirtNumber > 0 ? $"{x._shirtNumber}" : "", Font.Head17).Soft(),
            x => x._shirtNumber, TextAlign.Centre);
        yield return new("", 42, Head);
        if (Ui.IsUpright)
        {
            yield return new("UI_Name", 0, x => new Engine.Column(gap: 3, padding: new Sides(Right: 8))
            {
                new Text(x._playerName, Font.Bold15),
                new Row(gap: 6)
                {
                    PositionPlate(x._position, 34, 18), new Text($"{x.GetAge()}", Font.Text14).Soft(), Flag(x._countryID, 20), Marks(x),
                },
            }, x => x.GetSurname());
            yield break;
        }
        yield return new("UI_Position", 44, x => PositionPlate(x._position), x => x._position);
        yield return new("UI_Name", 0,
            x => new Row(gap: 6, padding: new Sides(Left: 8, Right: 8))
            {
                new Text(x._playerName, Font.Bold15), Marks(x).OfType<Element>().Select(OnSheet),
                new Aside(SquadNews.Worry(x), Font.Text12),
            },
            x => x.GetSurname());
        yield return new("", 34, x => Flag(x._countryID, 22), x => Utils.GetCountryString(x._countryID));
        yield return new("Aged", 44, x => new Text($"{x.GetAge()}"), x => x.GetAge());
    }

    /// <summary>A country's, which names it to whoever rests on it.</summary>
    public static Image Flag(Country country, float width) =>
        new Image(AvatarManager.GetFlag(country), width, width * 0.75f).Frame(Palette.Rule).Tip(Utils.GetCountryString(country));

    /// <summary>What has to be known about somebody before he is picked.</summary>
    internal static IEnumerable<Element?> Marks(Player player)
    {
        yield return player.IsCaptain() ? Mark("captain", null, Texts.Get("UI_Captain")) : null;
        yield return player.IsInjured()
            ? Mark("injured", Palette.Bad,
                Texts.Get("InjuredExpectedReturn", player.GetEstimatedDaysLeftUntilRecoveryString()))
            : null;
        yield return player.IsSuspended() ? Mark("suspended", Palette.Bad, Texts.Get("Suspension", player.GetBanDuration())) : null;
        yield return player._onInternationalDuty ? Mark("international", Palette.Pitch, Texts.Get("UI_OnInternationalDuty")) : null;
        yield return player.IsTransferListed() ? Mark("transfer-listed", Palette.Warn, Texts.Get("Transferlisted")) : null;
        yield return player.IsOnLoan() ? Mark("on-loan", null, Texts.Get("OnLoan")) : null;
    }

    private static Icon Mark(IconName icon, Color? colour, string tip) => new Icon(icon, 16, colour).Tip(tip);
}
