namespace Pitchvane.Game;

/// <summary>The man himself before his own shirt, who he is, and what only his captain or his penalty taker needs to be asked.</summary>
public sealed class PlayerFigure : Layers
{
    private const float foot = 206;

    /// <summary>Upright he stands beside his name, not above it.</summary>
    private const float shareOfWidth = 0.56f;

    private readonly Player player;
    private readonly Action changed;

    public PlayerFigure(Player player, Action changed)
    {
        (this.player, this.changed, Clips) = (player, changed, true);
        var ground = Cloth.Of(player.KitClub).Ground;
        (Background, Theme) = (ground, Theme.On(ground));
        var figure = new LargeFigure(isTall: true, Ui.IsUpright ? shareOfWidth : 1);
        figure.Show(player);
        if (Ui.IsUpright)
        {
            Add(figure);
            Add(new Column(gap: 10, justify: Justify.Centre)
            {
                Who(), States(), Honours().DefaultIfEmpty(Whose()).Select(x => x.Grow(0)), NumberButton(),
            }.At(Length.Part(shareOfWidth), 0, 24, 0));
            return;
        }
        Add(figure.At(0, 0, 0, foot));
        Add(NumberButton()?.At(top: 20, right: 20));
        if (player._currentClub is { } club && club != MyClub) Add(new ClubBadge(club, 64) { IsOnCloth = true }.At(top: 24, right: 24));
        Add(new Column(gap: 6, align: Align.Start) { States() }.At(24, default, 24, foot + 10));
        Add(new Column(padding: new Sides(24, 16, 24, 16), height: foot, fill: ground)
        {
            Who(), new Spacer(), new Row(gap: 8, height: 48) { Honours().DefaultIfEmpty(Whose()) },
        }.At(0, default, 0, 0));
    }

    private bool CanChangeNumber => player._currentClub is { } club && club == MyClub && SquadController.IsTimeForNumbers;

    private Column Who() => new(gap: 8)
    {
        new Row(gap: 12)
        {
            new Text(player.GetSurname(), Font.Head66) { IsName = true, Grow = 1 },
            new RatingColour(player.GetRoundedOverallRating(), Font.Head38, 68, 56),
        },
        new Row(gap: 8)
        {
            PlayerInfoEntry.PositionPlate(player._position), PlayerInfoEntry.Flag(player._countryID, 24),
            new Text(Locale.List(
            [
                Utils.GetCountryString(player._countryID), $"{player.GetAge()}",
                Texts.Get(player._dominantFoot is Side.Left or Side.LeftPrefersRight ? "UI_LeftFoot" : "UI_RightFoot"),
                Texts.Get("UI_HeightOf", player._height), Texts.Get("UI_WeightOf", player._weight),
            ]), Font.Text17, lines: Ui.IsUpright ? 2 : 1).Grow(),
        },
    };

    /// <summary>Whose he is, and how they are doing.</summary>
    private Text Whose()
    {
        if (player._currentClub is not { } club) return new Text(Texts.Get(player.IsScholar ? "UI_Academy" : "FreeAgent"), Font.Text17);
        if (club._currentLeague is not { } league) return new Text(club._clubName, Font.Text17, lines: 2);
        string[] place = club._leagueInfo.played > 0 ? [club.GetCurrentPositionString()] : []; // before the first match it says nothing
        var words = Locale.List([club._clubName, .. place, CompetitionManager.GetCompetitionName(league._compID)]);
        return new Text(words, Font.Text17, lines: 2);
    }

    private IEnumerable<Element> States() => PlayerStates.Of(player, Theme.Paper).Select(x =>
        new Row(padding: (0, 10), height: 32, fill: Palette.Sheet) { x }.Corner(4).In(Theme.Paper));

    /// <summary>Whoever rests on one learns who has it now.</summary>
    private IEnumerable<Element> Honours()
    {
        if (PlayerBoosts.CanBeCaptain(player))
            yield return Honour("UI_MakeCaptain", "captain", StoreManager.GetSetCaptainCost(), StoreManager.PurchaseSetClubCaptain)
                .Tip(Locale.Entry("UI_Captain", MyClub!._squadController.GetCaptain()!._playerName));
        if (PlayerBoosts.CanTakePenalties(player))
            yield return Honour("UI_MakePenaltyTaker", "penalty", StoreManager.GetSetPenaltyTakerCost(),
                StoreManager.PurchaseSetClubPenaltyTaker)
                .Tip(Locale.Entry("UI_Penalties", MyClub!._squadController.GetPenaltyTaker()!._playerName));
    }

    private PricedButton Honour(Phrase caption, IconName icon, int points, Func<Player, bool> buy) => new(caption, points, () =>
    {
        if (buy(player)) changed();
    }, inPoints: true, icon, grow: 1, size: ButtonSize.Normal);

    private Button? NumberButton()
    {
        if (!CanChangeNumber) return null;
        Button button = null!;
        return button = new Button("UI_Number", () => ShowNumbers(button), icon: "edit");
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
