using static Pitchvane.Game.PMPressConference_Panel.SpeechState;

namespace Pitchvane.Game;

public sealed partial class PMPressConference_Panel
{
    private const float timeToNextLetter = 0.01f;

    private readonly StandingFigure figure = new() { Facing = 14 };
    private Text managerName = null!, roleOrTeam = null!;
    private TypedText first = null!, second = null!;
    private Grid managerInteractionsObj = null!;
    private Button goOn = null!;

    protected override IEnumerable<Element?> Show(Fixture fixture, Club club)
    {
        (managerName, roleOrTeam) = (new Text(Font.Head22) { IsName = true }, new Text(Font.Text15) { IsName = true });
        (first, second) = (new TypedText(timeToNextLetter, PressRoom.Statement), new TypedText(timeToNextLetter, PressRoom.Statement));
        yield return new PressRoom(fixture, wall, figure, new Column(gap: 12)
        {
            PressRoom.Heading(managerName, roleOrTeam, fixture), new Text(Scoreline.WithClubs(fixture), Font.Text14).Soft(), first, second,
        });
        yield return PressRoom.Foot(managerInteractionsObj = PressRoom.Answers(2),
            goOn = new Button("Continue", OnAdvance, ButtonStyle.Main, size: ButtonSize.Large, iconAfter: "chevron-right"));
        Enact();
    }

    private void Enact()
    {
        ShowPerson();
        (first.Value, second.Value) = (said.First, said.Second);
        if (speechState == startDelay) first.CharactersShown = second.CharactersShown = 0; // they have their place already
        var isInFirst = speechState is speechPartOne or questionPartOne or showResponse;
        if (isInFirst || speechState is speechPause or questionPause) second.CharactersShown = 0;
        if (isInFirst) first.Type(said.First, GoOn);
        else if (speechState is speechPartTwo or questionPartTwo) second.Type(said.Second, GoOn);
        figure.Avatar.SpeakPress(isInFirst || first.IsTyping || second.IsTyping);
        managerInteractionsObj.Replace(speechState == questionPosed ? answers.Select((x, i) => PressRoom.Answer(x, () => Answer(i))) : []);
        goOn.Enabled = speechState != questionPosed; // one of them is the way on
    }

    /// <summary>The journalist while he asks, and whom; then whoever answers him.</summary>
    private void ShowPerson()
    {
        if (IsPress || press is null)
        {
            figure.Avatar.Show(Person.Of(MatchDayPrePressConference.Journalist, Trade.Press));
            (managerName.Value, roleOrTeam.Value) = (Texts.Get("SportsPress"), press is null ? "" : Texts.Get("UI_AsksWhom", press.Asked));
        }
        else if (said.Player is { } player)
        {
            figure.Avatar.Show(Person.Of(player) with { Mood = press.Mood });
            (managerName.Value, roleOrTeam.Value) = (player._playerName, player._currentClub?._clubName ?? "");
        }
        else if (press.IsUsers && DataManager.CurrentUser is { } user)
        {
            figure.Avatar.Show(Person.Of(user) with { Mood = press.Mood });
            (managerName.Value, roleOrTeam.Value) = ($"{user._firstName} {user._lastName}", user.GetRoleString());
        }
        else if (press.Speaker is { } speaker)
        {
            figure.Avatar.Show(Person.Of(speaker) with { Mood = press.Mood });
            (managerName.Value, roleOrTeam.Value) = (speaker._name, Texts.Get("Manager"));
        }
    }
}
