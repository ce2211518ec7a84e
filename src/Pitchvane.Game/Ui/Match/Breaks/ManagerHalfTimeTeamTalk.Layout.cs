using static Pitchvane.Game.DiarySession;
using static Pitchvane.Game.ManagerHalfTimeTeamTalk.TeamTalkState;

namespace Pitchvane.Game;

public sealed partial class ManagerHalfTimeTeamTalk
{
    private const float headHeight = 72, answerHeight = 104;

    private static readonly (Phrase Words, IconName Icon)[] toOne =
        [("TTInd-Neg", "criticism"), ("TTInd-Pos", "praise"), ("TTInd-Symp", "heart")];

    private static readonly (Phrase Words, DiarySession Focus)[]
        withBall = [("UI_TalkShoot", shootingFinishing), ("UI_TalkCross", attackingCrosses),
            ("UI_TalkWings", attackingWideAreas), ("UI_TalkMiddle", attackingCentrally)],
        withoutBall = [("UI_TalkGuardBox", defendingTheBox), ("UI_TalkStopCrosses", defendingCrosses),
            ("UI_TalkGuardWings", defendingWideAreas), ("UI_TalkGuardMiddle", defendingCentrally)];

    private readonly StandingFigure figure = new();

    private bool IsAnswered => response >= 0;

    protected override IEnumerable<Element?> Show(Fixture fixture, Club club)
    {
        figure.Avatar.Show(Person.Of(DataManager.CurrentUser!));
        figure.Avatar.SpeakPress(IsAnswered);
        yield return Head(fixture);
        yield return currentState switch
        {
            individual or individualFeedback => Lockers(club, atHome: fixture._homeTeam == club),
            inPossession or inPossessionFeedback => Boards(club, withBall, OnSelectInPossession),
            _ => Boards(club, withoutBall, OnSelectOutOfPossession),
        };
    }

    private Row Head(Fixture fixture)
    {
        var (home, away) = (fixture._homeTeam!._squadController._matchSquad._stats._goals,
            fixture._awayTeam!._squadController._matchSquad._stats._goals);
        var step = currentState switch { individual or individualFeedback => 1, inPossession or inPossessionFeedback => 2, _ => 3 };
        return new Row(gap: 14, padding: (0, 24), height: headHeight, fill: Theme.Night.SheetAlt)
        {
            new ClubBadge(fixture._homeTeam, 40), new Text(Scoreline.Write(home, away), Font.Head38.Counting),
            new ClubBadge(fixture._awayTeam, 40),
            new Label(MatchTime.Breaks[1], Font.Head20, Palette.Lime).Margin((0, 12)),
            new TalkSteps(step).With(x => x.Grow = 1),
            Ui.IsUpright ? null : new Column(gap: 6, width: 340)
            {
                new Text(Texts.Get("UI_Quoted", opening), Font.Text14).Soft(),
                new Row(gap: 12)
                {
                    new Label("UI_TalkEffect", Font.Bold14), new Bar(talk.Impact / TeamTalk.MostImpact, Palette.Lime, 10).Grow(),
                },
            },
        };
    }

    /// <summary>Everybody is above what can be said to him, and whoever is spoken to sits in the light.</summary>
    private Element Lockers(Club club, bool atHome)
    {
        Length[] two = [Length.Rest, Length.Rest];
        var places = new Grid(Ui.IsUpright ? two : [.. two, .. two], Ui.IsUpright ? two : [Length.Rest], gap: 16, grow: 1)
        {
            Place(talk.Players.Count, Coach(club), UserPlate(), Texts.Get("UI_TalkNobody"), "fans"),
            talk.Players.Select((x, i) => Place(i,
                new Locker(i, IsAnswered && response == i ? Strength : 0, x, atHome, () => OnSelectIndividualResponse(i))
                {
                    Interactable = !IsAnswered,
                },
                x is null ? null : Plate(x), Texts.Get(toOne[i].Words, x?.GetSurname()), toOne[i].Icon)),
        }.Padding(new Sides(24, 20, 24, 24));
        return Ui.IsUpright ? new ScrollArea { places.Least(height: 1040) } : places;
    }

    private Column Place(int index, Element place, Column? plate, string words, IconName icon) => new()
    {
        place.Grow(), plate,
        new SpokenAnswer(words, () => OnSelectIndividualResponse(index), icon)
        {
            Grow = 0,
            Interactable = !IsAnswered,
            Selected = response == index,
        }.Height(answerHeight).Margin(new Sides(Top: 16)),
    };

    /// <summary>From one to three arrows upwards.</summary>
    private int Strength => moraleChange > 7 ? 3 : moraleChange > 5 ? 2 : 1;

    private Layers Coach(Club club) => new Layers
    {
        new Whiteboard(club._squadController._matchSquad.GetFormation(true), none) { Interactable = false }.At(20, 20, 20).Height(190),
        Figure(top: Ui.IsLow || Ui.IsUpright ? 150 : 244, units: 256),
    }.Clip();

    private Element Figure(float top, float units)
    {
        (figure.Top, figure.Units) = (top, units);
        return figure.At(0, 0, 0, 0);
    }

    private static Column Plate(Player player)
    {
        var rating = SquadController.GetPlayerMatchPoints(player);
        var mood = Utils.GetMoraleState(player._morale);
        return new Column(gap: 8, padding: (12, 16), fill: Theme.Night.SheetAlt)
        {
            new Row(gap: 8)
            {
                new Text(player.GetSurname(), Font.Head28) { IsName = true, Grow = 1 },
                new Text(Locale.Decimal(rating), Font.Head34.Counting, PlayerInfoEntry.BarColour(rating / 10, Theme.Night)),
            },
            new Row(gap: 8)
            {
                PlayerInfoEntry.MoodIcon(mood, 20, Theme.Night), new Text(Utils.GetMoraleString(mood), Font.Bold14).Grow(),
                Ui.IsUpright ? null : new Label("UI_Fitness", Font.Text14).Soft(),
                PlayerInfoEntry.ConditionBar(player.Condition, width: Ui.IsUpright ? 50 : 90),
            },
        };
    }

    private static Column UserPlate() => new(gap: 8, padding: (12, 16), fill: Theme.Night.SheetAlt)
    {
        new Text($"{DataManager.CurrentUser!._firstName} {DataManager.CurrentUser._lastName}", Font.Head28)
        {
            IsName = true, MinHeight = 36,
        },
        new Text(DataManager.CurrentUser.GetRoleString(), Font.Text14).Soft(),
    };

    /// <summary>He draws what he means on four boards.</summary>
    private Element Boards(Club club, (Phrase Words, DiarySession Focus)[] choices, Action<int> chosen)
    {
        var formation = club._squadController._matchSquad.GetFormation(true);
        var boards = new Grid([Length.Rest, Length.Rest], [Length.Rest, Length.Rest], gap: 16, grow: 2.6f) { Basis = 0 };
        for (var i = 0; i < choices.Length; i++)
        {
            var answer = i;
            boards.Add(new Column(gap: 8)
            {
                new Whiteboard(formation, choices[i].Focus, Choose) { Interactable = !IsAnswered }.Grow(),
                new SpokenAnswer(Texts.Get(choices[i].Words), Choose) { Grow = 0, Interactable = !IsAnswered, Selected = response == i },
            });

            void Choose() => chosen(answer);
        }
        var user = new Column(grow: 1) { new Element { Figure(top: 40, units: 350) }.Clip().Grow(), UserPlate() }.With(x => x.Basis = 0);
        return Ui.IsUpright
            ? new ScrollArea(gap: 16, padding: 16) { user.Least(height: 200), boards.With(x => x.Grow = 1.6f).Least(height: 440) }
            : new Row(gap: 24, padding: new Sides(24, 20, 24, 24), align: Align.Stretch, grow: 1) { user, boards };
    }
}
