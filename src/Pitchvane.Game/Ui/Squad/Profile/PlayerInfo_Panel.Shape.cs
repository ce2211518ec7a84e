using static Pitchvane.Game.PlayerScoutReport.PlayerScoutReportType;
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
        ("UI_FinishingLong", player.GetFinishing()), ("UI_CrossingLong", player._crossing), ("UI_PaceLong", player.GetPace()),
    ];

    private IEnumerable<Element?> Ability(Player player)
    {
        var growth = player.GetPotential() / player._overall;
        var skillHeight = IsTight ? 26 : 30;
        foreach (var (caption, value) in Skills(player))
        {
            var isOpen = player.IsGrowing && caption != "UI_CrossingLong" && caption != "UI_PaceLong"; // those two he was born with
            yield return new SkillLine(caption, value, isOpen && player.CanSeePotential() ? growth * value : null, isOpen)
                .Height(skillHeight);
        }
        var (icon, colour, text) = player.IsPastHisBest ? ("growth-declining", Palette.NightBad, "UI_PastHisBest")
            : player.IsGrowing ? ("growth-to-come", Palette.NightGood, "UI_StillGrowing")
            : ("growth-achieved", Palette.NightSoft, "UI_GrownUp");
        yield return new Row(gap: 8, height: IsTight ? 34 : 40)
        {
            new Icon(icon, 20, colour), new Label(text).Grow(),
            PlayerBoosts.CanGrowFaster(player)
                ? new PricedButton("UI_SpeedUp", StoreManager.GetBasePrice(PlayerGrowthBoost), Do(PlayerBoosts.GrowFaster)) : null,
        };
        if (player.CanSeePotential()) yield return Promise(player);
        else if (player.PlayerScouted() && PotentialReportOn(player) is { } question) yield return question;
        if (player.PlayerScouted()) yield break;
        yield return new Line(new Sides(Top: 6, Bottom: 6));
        yield return new SkillLine("UI_Fitness", player._fitness, isOpen: false).Height(skillHeight);
        yield return new SkillLine("UI_Sharpness", player._matchSharpness, isOpen: false).Height(skillHeight);
    }

    /// <summary>What he may be worth one day, and whether he is the man to get there.</summary>
    private static Row Promise(Player player)
    {
        Phrase promise = player._behaviour switch
        {
            >= 86 => "PotRepBehaviour1",
            >= 60 => "PotRepBehaviour2",
            >= 30 => "PotRepBehaviour3",
            _ => "PotRepBehaviour4",
        };
        return new Row(gap: 14, padding: (6, 14))
        {
            new Text($"{(int)player.GetPotential()}", Font.Head66, Palette.Lime), new Label(promise, Font.Text14, lines: 0).Grow(),
        }.Frame(Palette.NightRule, 1.5f).Corner(4).Margin(new Sides(Top: 8));
    }

    private Row? PotentialReportOn(Player player)
    {
        Element? answer = MyClub is not { } club ? null
            : TransferMarket.IsScoutReportInProgress(player._pID, PotentialReport)
                ? Coming(player, PotentialReport, StoreManager.GetExpeditePotentialReportCost(player),
                    StoreManager.PurchaseExpeditePotentialReport)
                : OfferPotentialReport(player, club, "UI_FindOut");
        return answer is null ? null : new Row(gap: 14, padding: (6, 14))
        {
            new Text("?", Font.Head66, Palette.Lime), new Label("UI_HowGoodCanHeGet", Font.Bold15, lines: 3).Grow(), answer,
        }.Frame(Palette.NightFaint, 1.5f).Corner(4).Margin(new Sides(Top: 8));
    }

    private IEnumerable<Element?> Condition(Player player) =>
    [
        player.IsFreeAgent ? null : new Row(gap: 8)
        {
            PlayerInfoEntry.MoodIcon(Utils.GetMoraleState(player._morale), 22),
            new Text(SquadNews.Feeling(player), Font.Text20, lines: 2).Grow(),
            PlayerInfoEntry.Trend(player._moraleChange, 22),
        },
        Gauge(player, "UI_Fitness", player._fitness, PlayerBoosts.CanGetFitter(player)
            ? new PricedButton(Phrase.Plain($"+{StoreManager.FitnessGain}"), StoreManager.GetBasePrice(PlayerFitnessProgram),
                Buy(StoreManager.PurchasePlayerFitnessProgram)) : null),
        Gauge(player, "UI_Sharpness", player._matchSharpness, PlayerBoosts.CanGetSharper(player)
            ? new PricedButton(Phrase.Plain($"+{StoreManager.SharpnessGain}"), StoreManager.GetBasePrice(PlayerSharpnessProgram),
                Buy(StoreManager.PurchasePlayerSharpnessProgram)) : null),
        Gauge(player, "UI_Mood", player._morale, PlayerBoosts.CanBeCheeredUp(player)
            ? new PricedButton(Phrase.Plain($"+{StoreManager.MoodGain}"), StoreManager.GetBasePrice(PlayerMoraleBoost),
                Do(PlayerBoosts.CheerUp), inPoints: true) : null),
        new Row(gap: 6, height: 42)
        {
            new Label("UI_LastThree").Grow(), FormPlate.Of(player, 44, 26),
            new Text(player.GetAverageMatchRatingString(), Font.Head22).Padding(new Sides(Left: 8)),
        }.Shown(player._seasonStats._matchesPlayed > 0),
    ];

    /// <summary>Whatever has done him good is seen to do it.</summary>
    private static Grid Gauge(Player player, Phrase caption, float value, Element? boost)
    {
        var name = $"{caption.Key} {player._pID}";
        return new Grid([84, Length.Rest, 36, 114], align: Align.Centre, height: 40)
        {
            new Label(caption), PlayerInfoEntry.ConditionBar(value, 8).Since($"bar {name}"),
            new Figure((int)value, x => $"{x}", Font.Head20, align: TextAlign.Right).Since(name),
            new Row(justify: Justify.End) { boost },
        };
    }

    private static IEnumerable<Element?> Season(Player player)
    {
        var season = player._seasonStats;
        var isKeeper = player._position == PlayingPosition.GK;
        (Phrase Caption, string Value)[] most =
        [
            ("UI_Games", $"{season._matchesPlayed}"),
            (isKeeper ? "UI_CleanSheets" : "UI_GoalsColumn", $"{(isKeeper ? season.CleanSheets : season._leagueGoals + season._nlGoals)}"),
            ("Assists", $"{season._assists}"),
        ];
        (Phrase Caption, string Value)[] rest =
        [
            ("UI_AsSubstitute", $"{season._subbedOn}"), ("UI_LeagueGoals", $"{season._leagueGoals}"), ("SHOTS", $"{season._shots}"),
            (Phrase.Plain(Texts.Get("UI_Passes") + (season.GetPassSuccess() is { } success ? $" ({success}%)" : "")),
                Locale.Number(season._successfulPasses + season._failedPasses)),
            ("UI_Fouls", $"{season._fouls}"),
            ("UI_YellowCards", $"{season._yellowCards}"), ("UI_RedCards", $"{season._redCards}"),
            ("UI_StarPlayer", $"{season._starPlayer}"),
        ];
        yield return new Row(gap: 8, align: Align.Start)
        {
            most.Select(x => new Column(grow: 1) { new Text(x.Value, Font.Head38), new Label(x.Caption, Font.Text14, lines: 2).Soft() }),
        };
        yield return new Grid([Length.Rest, Length.Rest], gap: 12, rowGap: 4)
        {
            rest.Select(x => new Row(gap: 5)
            {
                new Text(x.Value, Font.Head20) { Shrink = 0 }, new Label(x.Caption, Font.Text14).Soft().Grow(),
            }),
        }.Margin(new Sides(Top: 10));
    }
}
