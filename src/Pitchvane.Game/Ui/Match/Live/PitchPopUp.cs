using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Something that comes up over the pitch for a moment.</summary>
public abstract class PitchPopUp : Element
{
    private const float lerpTime = 0.2f;

    private Lapse? lapse;

    protected PitchPopUp() => Visible = false;

    protected void Show(float seconds, float startDelay = 0)
    {
        Hide();
        Visible = true;
        GrowTo(0);
        lapse = Countdown.Start(startDelay, () => lapse = Motion.Start(lerpTime, GrowTo, () => lapse = Countdown.Start(seconds, Hide)));
    }

    public void Hide()
    {
        lapse?.Stop();
        Visible = false;
    }

    protected override void Left() => Hide();

    private void GrowTo(float part) => (Alpha, Scale) = (part, new Vector2(0.7f + 0.3f * part));
}

/// <summary>A plain word in the middle of the pitch.</summary>
public sealed class PitchDisplay_Kickoff : PitchPopUp
{
    private const float visibleTime = 0.8f;

    private readonly Text words = new(Font.Head38);

    public PitchDisplay_Kickoff()
    {
        (Background, Corner, Padding) = (Palette.Night.Fade(0.85f), 4, (10, 26));
        Add(words);
    }

    public void Show(string text)
    {
        words.Value = text;
        Show(visibleTime);
    }
}

/// <summary>Who is shown a card.</summary>
public sealed class PitchDisplay_Card : PitchPopUp
{
    private const float visibleTime = 1.2f;

    private readonly Element _cardColor = new Element().Size(30, 42).Corner(3);
    private readonly Text _playerName = new(Font.Head28) { IsName = true }, _cardType = new(Font.Text15);

    public PitchDisplay_Card()
    {
        (Flow, Align, Gap, Padding, Background, Corner) = (Flow.Row, Align.Centre, 14, (10, 16), Palette.Night.Fade(0.92f), 4);
        Add([_cardColor, new Column { _playerName, _cardType.Soft() }]);
    }

    public void ShowCardDisplay(Player player, int cardType)
    {
        _playerName.Value = player.GetSurname();
        (_cardColor.Background, _cardType.Value) = cardType == 1
            ? (Color.Bytes(255, 235, 4), Texts.Get("YellowCard"))
            : (Color.Bytes(255, 0, 0), Texts.Get("RedCard"));
        Show(visibleTime);
    }
}

/// <summary>Who comes on for whom.</summary>
public sealed class PitchDisplay_Sub : PitchPopUp
{
    private const float visibleTime = 2;

    private readonly Text _onText = new(Font.Head22), _offText = new(Font.Head22), _temText = new(Font.Text14);

    public PitchDisplay_Sub()
    {
        (Gap, Padding, Background, Corner) = (2, (10, 16), Palette.Night.Fade(0.92f), 4);
        Add([_temText.Soft(), new Row(gap: 8) { new Icon("sub-on", 20, Palette.NightGood), _onText },
            new Row(gap: 8) { new Icon("sub-off", 20, Palette.NightBad), _offText }]);
    }

    public void ShowSubDisplay(Club club, Player on, Player off)
    {
        (_onText.Value, _offText.Value, _temText.Value) = (on.GetSurname(), off.GetSurname(), club._clubName);
        Show(visibleTime);
    }
}
