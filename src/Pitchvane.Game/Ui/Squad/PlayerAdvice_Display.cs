using static Pitchvane.Game.SquadAdvice;

namespace Pitchvane.Game;

/// <summary>A player as a small figure with what is thought of him, or an empty place that leads to the market.</summary>
public sealed class PlayerAdvice_Display : Tile
{
    /// <summary>What his trainer offers beside it for coins.</summary>
    public enum AdviceDisplayType { Standard, Sharpness, Fitness }

    public const float Wide = 106, High = 120;

    private const float face = 84, plate = 44, boostHeight = 36;

    internal static readonly Color Gold = Color.Hex(0xF3C13A);

    private readonly Player? player;
    private readonly AdviceDisplayType offer;
    private readonly Button? boost;
    private Bar? fitness, sharpness;

    public PlayerAdvice_Display(Player player, AdviceDisplayType offer = AdviceDisplayType.Standard)
        : this(player, player._position, offer: offer) { }

    /// <param name="upgrade">How much the place needs somebody better, from 0 to 1.</param>
    public PlayerAdvice_Display(Player? player, PlayingPosition position, float upgrade = 0, Verdict advice = Verdict.None,
        AdviceDisplayType offer = AdviceDisplayType.Standard) : base(() => Open(player, position), width: Wide, height: High)
    {
        (this.player, this.offer, Theme) = (player, offer, Theme.Paper);
        if (player is null) AddVacancy(position);
        else AddPlayer(player, upgrade, Resolve(player, upgrade, advice));
        if (offer == AdviceDisplayType.Standard || player is null) return;
        Height = High + boostHeight;
        boost = new PricedButton(Phrase.Plain($"+{Gain}"), Price, Boost);
        Add(boost.Width(Wide).At(left: 0, bottom: 0));
        ShowBoost();
    }

    private int Gain => offer == AdviceDisplayType.Fitness ? StoreManager.FitnessGain : StoreManager.SharpnessGain;

    private int Price => StoreManager.GetBasePrice(offer == AdviceDisplayType.Fitness ? StoreManager.PurchaseID.PlayerFitnessProgram
        : StoreManager.PurchaseID.PlayerSharpnessProgram);

    private static void Open(Player? player, PlayingPosition position)
    {
        if (player is not null) Destinations.Go(new Way(Destination.Player, player));
        else if (TransferMarket.CanShowTransferMarket() && PanelManager.Get<TransferMarket_Panel>() is { } market)
        {
            market.SetStartFilter(position);
            market.BringIn();
        }
    }

    private void AddVacancy(PlayingPosition position)
    {
        Add(new Text("?", Font.Head38, Gold, TextAlign.Centre).At(0, 22, 0));
        Add(Label(new Text(Texts.Get("UI_FindOne"), Font.Bold15, align: TextAlign.Centre), [Plate(position)], Gold));
    }

    private void AddPlayer(Player player, float upgrade, Verdict advice)
    {
        var portrait = PlayerInfoEntry.Face(player, face);
        Add(portrait.Centred(Length.Part(0.5f), face / 2));
        Add(new RatingColour((int)player._overall, width: 30).At(right: 4, top: 24));
        Add(Icon(advice, upgrade)?.At(left: 6, top: 24));
        Add(Label(Name(player), [Plate(player._position), Condition(player)], Palette.Sheet));
        Add(Mark(player)?.At(right: -5, bottom: 33));
    }

    /// <summary>His number, where he has one, and his surname.</summary>
    internal static Text Name(Player player)
    {
        var name = new Text(Font.Bold15, align: TextAlign.Centre) { IsName = true };
        if (player._shirtNumber > 0) name.Add($"{player._shirtNumber} ", Font.Head15.AsWritten, Palette.InkSoft);
        name.Add(player.GetSurname());
        return name;
    }

    private static Column Label(Text name, Element?[] below, Color ground)
    {
        var label = new Column(padding: new Sides(4, 2, 4, 0), height: plate)
        {
            name, new Row(gap: 6, justify: Justify.Centre, height: 18) { below },
        };
        (label.Background, label.Corner) = (ground, 3);
        return label.At(0, High - plate, 0);
    }

    private static Plate Plate(PlayingPosition position) => PlayerInfoEntry.PositionPlate(position, 28, 16);

    /// <summary>Only of our own people is it known how they feel.</summary>
    private Column? Condition(Player player) => player._currentClub != MyClub && !player.IsScholar ? null : new Column(gap: 2, width: 52)
    {
        (fitness = PlayerInfoEntry.ConditionBar(player._fitness, 4)).Tip(Texts.Get("UI_Fitness")),
        (sharpness = PlayerInfoEntry.ConditionBar(player._matchSharpness, 4)).Tip(Texts.Get("UI_Sharpness")),
    };

    /// <summary>The more urgent an upgrade, the redder.</summary>
    internal static Element? Icon(Verdict advice, float upgrade) => advice switch
    {
        Verdict.Upgrade => Badge("arrow-up",
            Color.Hex(upgrade switch { > 0.4f => 0xD5330A, > 0.2f => 0xCF6A00, _ => 0xB88A00 }), "UI_WantsBetter"),
        Verdict.Star => new Icon("star-filled", 24, Gold).Tip(Texts.Get("UI_StarOfTheTeam")),
        Verdict.OneToWatch => Badge("one-to-watch", Palette.Pitch, "UI_OneToWatch"),
        Verdict.Sell => Badge("sell", Color.Hex(0xA86400), "UI_Sell"),
        Verdict.Release => Badge("release", Palette.Bad, "UI_Release"),
        _ => null,
    };

    /// <summary>What else should be known, the worst first.</summary>
    private static Element? Mark(Player player) => player.IsInjured() ? Badge("injured", Palette.Bad, "UI_Injured")
        : player.IsTransferListed() ? Badge("transfer-listed", Palette.Warn, "Transferlisted")
        : player.PlayerScouted() && player.GetRemainingContractMonths() < 12 && !player.IsScholar
            ? Badge("contract-expiring", Color.Hex(0xDB0000), "Expiring") : null;

    private static Element Badge(IconName icon, Color colour, Phrase tip) =>
        new Layers(padding: 4, width: 22, height: 22, fill: colour) { new Icon(icon, 14, Color.White) }.Corner(11).Tip($"{tip}");

    private void Boost()
    {
        var isPaid = offer == AdviceDisplayType.Fitness
            ? StoreManager.PurchasePlayerFitnessProgram(player)
            : StoreManager.PurchasePlayerSharpnessProgram(player);
        if (!isPaid) return;
        SoundManager.PlaySoundEffect(Brightfold_Enums.SFX.EnergyBoost);
        Show(fitness, player!._fitness);
        Show(sharpness, player._matchSharpness);
        ShowBoost();
    }

    private static void Show(Bar? bar, float value)
    {
        if (bar is null) return;
        bar.Color = PlayerInfoEntry.BarColour(value / 100);
        bar.GoTo(value / 100);
    }

    private void ShowBoost() =>
        boost!.Visible = offer == AdviceDisplayType.Fitness ? PlayerBoosts.CanGetFitter(player!) : PlayerBoosts.CanGetSharper(player!);
}
