namespace Pitchvane.Game;

/// <summary>The man himself under the floodlights, with his number behind him and who he is below.</summary>
public sealed class PlayerFigure : Element
{
    private const float foot = 148;

    /// <summary>Upright his face is beside his name, not below it.</summary>
    private const float nameWidth = 0.48f;

    private static readonly Color stripe = Color.Hex(0x143A2C), number = Color.Hex(0x1D4A39);

    private readonly Player player;
    private readonly Action changed;

    public PlayerFigure(Player player, Action back, Action changed)
    {
        (this.player, this.changed) = (player, changed);
        (Background, Clips, Theme) = (Palette.PitchDeep, true, Theme.Night);
        var face = PlayerInfoEntry.Face(player, 0);
        (face.Width, face.Height) = (Length.Auto, Length.Auto);
        Add(Ui.IsUpright ? face.At(Length.Part(nameWidth), 20, 150, foot) : face.At(-26, 220, -26, foot));
        Add(new Button("", back, ButtonStyle.Quiet, "back").At(left: 12, top: 24));
        Add(Who().At(24, 80, 24));
        if (CanChangeNumber) Add(NumberButton().At(top: 24, right: 24));
        Add(Person().Least(height: foot).At(0, default, 0, 0));
    }

    private Club? Club => player._currentClub ?? (player._clubID <= YouthManager.SecondYearClubID ? MyClub : null);

    /// <summary>From June until the summer window shuts.</summary>
    private bool CanChangeNumber => player._currentClub is { } club && club == MyClub && DateManager.gameDate.Month is >= 6 and <= 8;

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        for (var i = 0; i < 7; i += 2) canvas.Fill(new(box.Width * i / 7, 0, box.Width / 7, box.Height), stripe);
        canvas.Fill(new(0, 0, box.Width, 8), player.GetKitColor(1));
        canvas.Fill(new(0, 8, box.Width, 4), player.GetKitColor(2));
        if (player._shirtNumber < 1) return;
        var digits = $"{player._shirtNumber}";
        var size = Math.Min(box.Height * 0.69f, (box.Width - 24) / digits.Length * 2);
        canvas.Write(digits, new(0, box.Height - foot - size, box.Width - 12, size),
            new Font(Face.Condensed, size, size), number, TextAlign.Right);
    }

    /// <summary>Name and rating share a line, his club and what may become of him the next.</summary>
    private Column Who() => new(gap: 10)
    {
        new Row(gap: 12, justify: Justify.Between)
        {
            new Text(player._playerName, Font.Head66)
            {
                IsName = true, Grow = 1, MaxWidth = Ui.IsUpright ? Ui.Size.X * nameWidth - 24 : float.PositiveInfinity,
            },
            new RatingColour(player.GetRoundedOverallRating(), Font.Head66, 84, 60),
        },
        new Row(gap: 10)
        {
            Club is { } club ? new ClubBadge(club, 32) : null, new Text(Club?._clubName ?? Texts.Get("FreeAgent"), Font.Text17).Grow(),
            new Text(PersonHead.CanReach(player), Font.Bold15).With(x => x.Shrink = 0),
        },
    };

    private Column Person() => new(gap: 8, padding: new Sides(24, 16, 24, 18), fill: Palette.Ink)
    {
        new Row(gap: 10)
        {
            PlayerInfoEntry.PositionPlate(player._position, 40, 24), new Label(player.RoleInWords, Font.Bold17), new Spacer(),
            new Image(AvatarManager.GetFlag(player._countryID), 24, 18), new Text(Utils.GetCountryString(player._countryID), Font.Text17),
        },
        new Text($"{Texts.Get("UI_AgeOf", player.GetAge())} · {player._height} {Texts.Get("cm")} · {player._weight} {Texts.Get("kg")} · "
            + Texts.Get(player._dominantFoot is Side.Left or Side.LeftPrefersRight ? "UI_LeftFoot" : "UI_RightFoot")).Soft(),
        new Row(gap: 16, wraps: true) { PlayerStates.Of(player, Theme.Night) },
        new Row(gap: 8) { Honours() },
        Holders() is { Length: > 0 } holders ? new Text(holders, Font.Text14).Soft() : null,
    };

    /// <summary>Who has the armband and takes the penalties now, where it could be him.</summary>
    private string Holders() => string.Join(" · ", new[]
    {
        PlayerBoosts.CanBeCaptain(player) ? $"{Texts.Get("UI_Captain")}: {MyClub!._squadController.GetCaptain()!._playerName}" : null,
        PlayerBoosts.CanTakePenalties(player)
            ? $"{Texts.Get("UI_Penalties")}: {MyClub!._squadController.GetPenaltyTaker()!._playerName}"
            : null,
    }.OfType<string>());

    private IEnumerable<Element?> Honours()
    {
        if (PlayerBoosts.CanBeCaptain(player))
            yield return Honour("UI_MakeCaptain", "captain", StoreManager.GetSetCaptainCost(),
                () => StoreManager.PurchaseSetClubCaptain(player));
        if (PlayerBoosts.CanTakePenalties(player))
            yield return Honour("UI_MakePenaltyTaker", "penalty", StoreManager.GetSetPenaltyTakerCost(),
                () => StoreManager.PurchaseSetClubPenaltyTaker(player));
    }

    private PricedButton Honour(Phrase caption, string icon, int points, Func<bool> buy) => new(caption, points, () =>
    {
        if (buy()) changed();
    }, inPoints: true, icon, grow: 1);

    private Button NumberButton()
    {
        Button button = null!;
        return button = new Button(Phrase.Plain($"{Texts.Get("UI_Number")} {player._shirtNumber}"),
            () => ShowNumbers(button), icon: "kit", iconAfter: "edit");
    }

    /// <summary>Whoever wears the chosen number moves to a free one.</summary>
    private void ShowNumbers(Control button)
    {
        if (Ui.CloseList()) return;
        var first = player._position == PlayingPosition.GK ? 1 : 2;
        Ui.OpenList(new ListSheet
        {
            new Grid([48, 48, 48, 48, 48, 48], gap: 4, padding: 8)
            {
                Enumerable.Range(first, 48).Select(x => new Button(Phrase.Plain($"{x}"), () => Wear(x),
                    x == player._shirtNumber ? ButtonStyle.Strong : ButtonStyle.Quiet, width: 48) { Padding = 0 }),
            },
        }.With(x => x.Theme = Theme.Paper), button);
    }

    private void Wear(int shirtNumber)
    {
        Ui.CloseList();
        player._currentClub!._squadController.GiveShirtNumber(player, shirtNumber);
        changed();
    }
}
