using static Pitchvane.Game.StoreManager.PurchaseID;

namespace Pitchvane.Game;

/// <summary>How good he is, and in what shape.</summary>
public sealed partial class PlayerInfo_Panel
{
    /// <summary>Only keepers are judged by their hands, only the others by how they attack.</summary>
    internal static (Phrase Caption, float Value)[] Skills(Player player) =>
    [
        player._position == PlayingPosition.GK
            ? new("UI_HandlingLong", player.GetGoalkeeping())
            : new("UI_AttackingLong", player.GetAttacking()),
        ("UI_DefendingLong", player.GetDefending()), ("UI_PassingLong", player.GetMidfielding()),
        ("UI_FinishingLong", player.GetFinishing()),
        ("UI_CrossingLong", player._crossing), ("UI_Pace", player.GetPace()),
    ];

    private IEnumerable<Element?> Ability(Player player)
    {
        foreach (var (caption, value) in Skills(player)) yield return Skill(caption, value);
        var (icon, colour, text) = player.IsPastHisBest ? ("growth-declining", Palette.Bad, "UI_PastHisBest")
            : player.IsGrowing ? ("growth-to-come", Palette.Good, "UI_StillGrowing")
            : ("growth-achieved", Palette.InkSoft, "UI_GrownUp");
        yield return new Row(gap: 8, height: 36)
        {
            new Icon(icon, 22, colour), new Label(text).Grow(),
            PlayerBoosts.CanGrowFaster(player)
                ? new PricedButton("UI_SpeedUp", StoreManager.GetBasePrice(PlayerGrowthBoost), Do(PlayerBoosts.GrowFaster)) : null,
        }.Margin(new Sides(Top: 14));
    }

    private IEnumerable<Element?> Positions(Player player)
    {
        yield return new PositionMap(player).Margin(new Sides(Top: 14));
        player.GetPotentialPositions(out var options, out var ratings);
        yield return new Row(gap: 12)
        {
            new Row(gap: 12, wraps: true, grow: 1)
            {
                options.Select((x, i) => new Row(gap: 4) { PlayerInfoEntry.PositionPlate(x), new Text($"{ratings[i]}", Font.Head17) }),
            },
            Retraining.CanBeAsked(player) ? new Button("UI_Retrain", GetPotentialPositions_Pressed, size: ButtonSize.Small) : null,
        }.Margin(new Sides(Top: 12));
        if (DataManager.CurrentUser?.GetPlayerRetrainingTimer(player._pID) is not { } training) yield break;
        yield return new Row(gap: 8)
        {
            new Text(Texts.Get("TrainingInProgress", Locale.Date(DateManager.gameDate.AddDays(training.countdown)))).Grow(),
            new PricedButton("UI_FinishNow", StoreManager.GetCompleteTrainingCost(player), Do(OnCompleteTraining), inPoints: true),
        }.Margin(new Sides(Top: 12));
    }

    private IEnumerable<Element?> Condition(Player player) =>
    [
        Gauge("UI_Fitness", player._fitness, PlayerBoosts.CanGetFitter(player)
            ? new PricedButton(Phrase.Plain("+20"), StoreManager.GetBasePrice(PlayerFitnessProgram),
                Buy(StoreManager.PurchasePlayerFitnessProgram)) : null),
        new Line(),
        Gauge("UI_Sharpness", player._matchSharpness, PlayerBoosts.CanGetSharper(player)
            ? new PricedButton(Phrase.Plain("+15"), StoreManager.GetBasePrice(PlayerSharpnessProgram),
                Buy(StoreManager.PurchasePlayerSharpnessProgram)) : null),
        new Line(),
        new Row(gap: 10, height: 58)
        {
            PlayerInfoEntry.MoodIcon(Utils.GetMoraleState(player._morale), 30),
            new Text(Utils.GetMoraleString(player._morale), Font.Bold15),
            PlayerInfoEntry.Trend(player._moraleChange, 20), new Spacer(),
            PlayerBoosts.CanBeCheeredUp(player)
                ? new PricedButton(Phrase.Plain("+40"), StoreManager.GetBasePrice(PlayerMoraleBoost),
                    Do(PlayerBoosts.CheerUp), inPoints: true) : null,
        },
        new Line(),
    ];

    private static IEnumerable<Element?> Form(Player player, bool scouted) =>
    [
        new Row(gap: 8, align: Align.End, height: 116)
        {
            scouted ? player._matchRating.Select(x => FormColumn(x / 100f)) : [],
            new Spacer(),
            new Column(padding: new Sides(Bottom: 12), align: Align.End)
            {
                new Label("UI_AverageLong", Font.Text14).Soft(),
                new Text(scouted ? player.GetAverageMatchRatingString() : GetUnScoutedInforString(1), Font.Head38),
            },
        },
        new Line(),
    ];

    /// <summary>The better the match, the higher.</summary>
    private static Column FormColumn(float rating)
    {
        var words = new Text(Locale.Decimal(rating), Font.Head20, Palette.Ink, TextAlign.Centre).Padding(new Sides(Top: 4));
        return new Column(width: 52, height: Math.Clamp((rating - 4) * 20, 28, 112), fill: PlayerInfoEntry.BarColour(rating / 10))
        {
            words,
        }.Corner(3);
    }

    private static IEnumerable<Element?> Season(Player player, bool scouted)
    {
        var season = player._seasonStats;
        var isKeeper = player._position == PlayingPosition.GK;
        (Phrase Caption, string Value)[] figures =
        [
            ("UI_Played", $"{season._matchesPlayed}"), ("UI_AsSubstitute", $"{season._subbedOn}"),
            ("UI_GoalsColumn", $"{season._leagueGoals + season._nlGoals}"), ("UI_LeagueGoals", $"{season._leagueGoals}"),
            ("Assists", $"{season._assists}"), ("SHOTS", $"{season._shots}"),
            ("UI_Passes", $"{season._successfulPasses}/{season._successfulPasses + season._failedPasses}"),
            ("UI_PassAccuracy", season.GetPassSuccess() is { } success ? $"{success}%" : Texts.Get("NotApplicable")),
            (isKeeper ? "UI_CleanSheets" : "UI_Fouls", $"{(isKeeper ? season.CleanSheets : season._fouls)}"),
            ("UI_YellowCards", $"{season._yellowCards}"),
            ("UI_RedCards", $"{season._redCards}"), ("UI_StarPlayer", $"{season._starPlayer}"),
        ];
        yield return new Grid([Length.Rest, Length.Rest], gap: 24, rowGap: 0)
        {
            figures.Select(x => new Column
            {
                Fact(x.Caption, new Text(scouted ? x.Value : GetUnScoutedInforString(1), Font.Head20)), new Line(),
            }),
        };
    }

    private static Column Skill(Phrase caption, float value) => Facts.Gauge(caption, (int)value, Font.Head20).Padding(new Sides(Top: 10));

    private static Row Gauge(Phrase caption, float value, Element? boost) => new(gap: 14, height: 58)
    {
        Facts.Gauge(caption, value, Font.Head20).Grow(), boost,
    };

    private static void OnCompleteTraining(Player player)
    {
        if (DataManager.CurrentUser is { } user && user.GetPlayerRetrainingTimer(player._pID) is { } training
            && user.SpendDP(StoreManager.GetCompleteTrainingCost(player))) user.ForceCompleteTraining(training);
    }
}
