using static Pitchvane.Game.PlayerInfoEntry.ToggleState;

namespace Pitchvane.Game;

public static partial class PlayerInfoEntry
{
    private static readonly IconName[] moodIcons =
        ["morale-very-happy", "morale-happy", "morale-okay", "morale-unhappy", "morale-very-unhappy"];

    /// <summary>Good, doubtful or bad, for a value from 0 to 1.</summary>
    /// <param name="ground">Where it is written or painted; on paper unless told otherwise.</param>
    public static Color BarColour(float value, Theme? ground = null)
    {
        ground ??= Theme.Paper;
        return value >= 0.745f ? ground.Good : value >= 0.495f ? ground.Warn : ground.Bad;
    }

    /// <summary>Fitness, mood or a skill out of a hundred, in the colour that says how good that is.</summary>
    public static Bar ConditionBar(float value, float height = 6, Length width = default) =>
        new(value / 100, height: height, width: width) { ColorFrom = x => BarColour(value / 100, x) };

    /// <summary>How sharp he is, where no second bar has room: a post that is full for the sharpest, and all but empty at half.</summary>
    public static Element SharpnessPost(Player player)
    {
        var sharpness = player._matchSharpness;
        return new Drawing((canvas, box) =>
        {
            canvas.Clip(box, 2);
            canvas.Fill(box, Theme.Night.Track);
            canvas.Fill(box with { Y = box.Height * (1 - Math.Max(0.15f, sharpness / 50 - 1)) }, BarColour(sharpness / 100, Theme.Night));
        }).Size(6, 13).Tip(Locale.Entry("UI_Sharpness", $"{sharpness:0}"));
    }

    public static Icon MoodIcon(Utils.MoraleState mood, float size = 22, Theme? ground = null)
    {
        ground ??= Theme.Paper;
        return new(moodIcons[(int)mood], size, mood switch
        {
            < Utils.MoraleState.Okay => ground.Good,
            Utils.MoraleState.Okay => ground.Soft,
            _ => ground.Bad,
        });
    }

    public static Icon Trend(float change, float size = 18, Theme? ground = null)
    {
        ground ??= Theme.Paper;
        return change > 0 ? new("trend-up", size, ground.Good)
            : change < 0 ? new("trend-down", size, ground.Bad)
            : new("trend-level", size, ground.Faint);
    }

    private static IEnumerable<Column> ColumnsOf(ToggleState view, Action acted) => view switch
    {
        stats => Season().Select(Scouted).Concat(Vitals()),
        contract => Contract(),
        actions => Actions(acted),
        attributes => Attributes(),
        personality => Character().Select(Scouted),
        _ => Condition(),
    };

    private static IEnumerable<Column> Season() =>
    [
        new("UI_Games", 56, x => new Text($"{x._seasonStats._matchesPlayed} ({x._seasonStats._subbedOn})"),
            x => x._seasonStats._matchesPlayed, TextAlign.Right),
        new("UI_GoalsColumn", 54, Goals,
            x => x._position == PlayingPosition.GK ? -1 : x._seasonStats._leagueGoals + x._seasonStats._nlGoals, TextAlign.Right),
        Number("UI_AssistsColumn", x => x._seasonStats._assists),
        Number("UI_YellowCards", x => x._seasonStats._yellowCards, () => new("card-filled", 16, Color.Hex(0xD9A514))),
        Number("UI_RedCards", x => x._seasonStats._redCards, () => new("card-filled", 16, Palette.Bad)),
        Number("UI_StarPlayer", x => x._seasonStats._starPlayer, () => new("star", 16, Palette.InkSoft)),
        new("", 14, _ => new Element()),
        new("UI_LastThree", 126, x => new Row(gap: 3) { FormPlate.Of(x) }, NeedsWidth: true),
        new("UI_Average", 46, x => new Text(x.GetAverageMatchRatingString(), Font.Bold15),
            x => x.GetAverageMatchRating(), TextAlign.Right),
    ];

    /// <summary>Nobody has to scout how somebody looks.</summary>
    private static IEnumerable<Column> Vitals() =>
    [
        new("UI_MoodColumn", 46, x => OnSheet(MoodIcon(Utils.GetMoraleState(x._morale), 19)), x => x._morale, TextAlign.Centre,
            NeedsWidth: true),
        new("UI_Fitness", 64, x => OnSheet(ConditionBar(x._fitness)), x => x._fitness, NeedsWidth: true),
    ];

    /// <summary>A row in the club's colours does not swallow it.</summary>
    private static Layers OnSheet(Element sign) => new Layers(padding: 2, fill: Palette.Sheet) { sign }.Corner(11).In(Theme.Paper);

    private static IEnumerable<Column> Contract() =>
    [
        new("UI_Status", 138, Status, x => ContractStatusColour.Of(x)),
        Scouted(new("UI_Until", 50, x => new Text(x.GetContractExpiryYearString()), x => x._contractEnd)),
        Scouted(new("UI_WageColumn", 82, x => new Text(Money(Wage(x))), x => Wage(x), TextAlign.Right)),
        new("UI_ValueColumn", 104, x => new Text(x.IsOnLoan() ? "–" : Money(x.GetGenericPlayerValuation())),
            x => x.IsOnLoan() ? 0 : x.GetGenericPlayerValuation(), TextAlign.Right),
        new("", 16, _ => new Element()),
        new("UI_Role", 84, x => new Text(x.GetSquadStatusString()), x => x._squadStatus, NeedsWidth: true),
    ];

    private static IEnumerable<Column> Actions(Action acted) =>
    [
        new("UI_Status", 144, Status, x => ContractStatusColour.Of(x), NeedsWidth: true),
        new("", 148, x => !TransferMarket.IsOpen() && !x.IsOnLoan() ? new Label("UI_WindowShut", Font.Text14).Soft()
            : !SquadDealings.CanChangeListing(x) ? new Element()
            : Act(x.IsTransferListed() ? "RemoveFromTransferList" : "Transfer List", () => SquadDealings.ChangeListing(x), acted)),
        new("", 148, x => SquadDealings.CanRecall(x) ? Act("Recall Player", () => Lend(x), acted)
            : SquadDealings.CanOfferForLoan(x) ? Act("Loan Player", () => Lend(x), acted) : new Element()),
    ];

    private static IEnumerable<Column> Attributes() =>
    [
        Rating("UI_Goalkeeping", x => x.GetGoalkeeping()), Rating("UI_Defending", x => x.GetDefending()),
        Rating("UI_Passing", x => x.GetMidfielding()), Rating("UI_Attacking", x => x.GetAttacking()),
        Rating("UI_Finishing", x => x.GetFinishing()), Rating("UI_Crossing", x => x._crossing), Rating("UI_Pace", x => x.GetPace()),
        Scouted(new("UI_LikesToPlay", 110, x => new Text(Utils.GetPlayingStyleString(x._preferredPlaystyle), Font.Text14),
            x => x._preferredPlaystyle, NeedsWidth: true)),
    ];

    private static IEnumerable<Column> Character() =>
    [
        Words("UI_Behaviour", 130, x => x.GetBehaviourString(), x => x._behaviour),
        Words("UI_Personality", 124, x => x.GetPersonaliyString(), x => x._personality),
        Words("UI_Mentality", 86, x => x.GetAgressionString(), x => x._aggression),
        Words("UI_WorkRate", 76, x => x.GetWorkRateString(), x => x.GetWorkRate()),
    ];

    private static IEnumerable<Column> Condition() =>
    [
        new("UI_Fitness", 142, x => Gauge(x._fitness, x.GetConditionStr()), x => x._fitness),
        new("UI_Sharpness", 118, x => Gauge(x._matchSharpness, x.GetSharpnessStr()), x => x._matchSharpness),
        new("UI_Mood", 132, x => new Row(gap: 6)
        {
            MoodIcon(Utils.GetMoraleState(x._morale), 20), new Text(Utils.GetMoraleString(x._morale), Font.Text14),
            Trend(x._moraleChange, 16),
        }, x => x._morale),
    ];

    private static void Lend(Player player)
    {
        var answer = SquadDealings.Loan(player);
        if (answer == "E_LoanAccepted") answer = "E_LoanAcceptedRepeat"; // short enough for a list
        PanelManager.ShowNotification(Texts.Get(answer), "", doWaitForDismiss: false);
    }

    /// <summary>A keeper is counted by the matches without a goal against him.</summary>
    private static Element Goals(Player player)
    {
        var season = player._seasonStats;
        return player._position == PlayingPosition.GK
            ? new Row(gap: 4) { new Icon("gloves", 16), new Text($"{season.CleanSheets}") }.Tip(Texts.Get("UI_CleanSheets"))
            : new Text($"{season._leagueGoals + season._nlGoals} ({season._leagueGoals})");
    }

    private static ContractStatusColour Status(Player player)
    {
        var plate = new ContractStatusColour();
        plate.SetContractStatus(player);
        return plate;
    }

    /// <summary>Of somebody on loan here, what we pay.</summary>
    private static int Wage(Player player) => player._currentClub == MyClub ? player._wage : player.ContractWage;

    private static Button Act(Phrase caption, Action act, Action acted) => new Button(caption, () =>
    {
        act();
        acted();
    }, size: ButtonSize.Small).Margin(new Sides(Right: 8));

    private static Engine.Column Gauge(float value, string words) => new(gap: 3, padding: new Sides(Right: 14))
    {
        new Text(words, Font.Text12).Soft(), ConditionBar(value),
    };

    private static Column Number(Phrase caption, Func<Player, int> value, Func<Icon>? sign = null) =>
        new(caption, 36, x => value(x) == 0 ? new Text("·", Font.Bold15).Soft() : new Text($"{value(x)}"), x => value(x), TextAlign.Right,
            Sign: sign);

    private static Column Rating(Phrase caption, Func<Player, float> value) =>
        new(caption, 50, x => new RatingColour((int)value(x)), x => value(x));

    private static Column Words(Phrase caption, float width, Func<Player, string> words, Func<Player, IComparable> sortBy) =>
        new(caption, width, x => new Text(words(x), Font.Text14), sortBy);
}
