namespace Pitchvane.Game;

public sealed partial class PhoneCall_Panel
{
    private const float phoneWidth = 372, phoneHeight = 780, roomUpright = 420, roomLow = 200, beats = 19;

    private Element phone = null!, voice = null!, waves = null!;
    private Portrait face = null!;
    private TypedText words = null!;

    private PhoneCall.CallerData Caller => call?.Caller ?? default;

    /// <summary>A sponsor's people come in ink.</summary>
    private Color Ground => Caller.Club is { } club ? Utils.HexToColor(club._color1) : Palette.Pitch;

    protected override Element Layout()
    {
        face = new Portrait { Width = default, Height = default };
        if (call is not null) face.Avatar.Show(call.Caller.Who);
        return (call is { IsAnswered: true } ? Talking(call) : Ringing()).With(x => x.TrapsFocus = true);
    }

    private Layers Ringing() => new Layers
    {
        Desk.Around(560, canvas =>
        {
            Desk.Put(canvas, "clipboard", -676, -314, -8);
            Desk.Put(canvas, "mug", 570, 290, 30);
            Desk.Put(canvas, "pen", 360, -180, 64);
            Desk.Put(canvas, "whistle", -390, 310, -14);
        }),
        (waves = new Drawing(PaintRinging).Size(600, 400).Centred(Length.Part(0.5f), Length.Part(0.5f))),
        new Column(align: Align.Centre, justify: Justify.Centre)
        {
            (phone = Phone(Math.Min(phoneHeight, Ui.Size.Y - 40), new Row(justify: Justify.Between, padding: new Sides(44, 20, 44, 28))
            {
                Round("UI_HangUp", ButtonStyle.Strong, OnHangUp, turn: 135), Round("UI_Answer", ButtonStyle.Main, OnAnswer),
            })).With(x => x.Turn = -4),
        },
    };

    private Layers Talking(PhoneCall talk)
    {
        voice = new Drawing(PaintVoice).Size(beats * 14 - 8, 64);
        var said = new Column(gap: 52, grow: 1)
        {
            new Bubble(Ui.IsUpright ? BubbleTip.Above : BubbleTip.Left, at: 0.4f)
            {
                (words = new TypedText(timeToNextLetter, Font.Text20 with { Size = 28, LineHeight = 38 })),
            }.Fill(Color.White),
            new CallPad(talk, Answers(talk)),
        };
        return new Layers
        {
            Desk.Around(1440, canvas => Desk.Put(canvas, "mug", 672, 376, 200)),
            Ui.IsUpright && Ui.Size.Y < 1000 ? new ScrollArea(gap: 24, padding: 24) { Phone(roomLow, null, Length.Part(1)), said }
                : Ui.IsUpright ? new Column(gap: 40, padding: 24) { Phone(roomUpright, null, Length.Part(1)), said }
                : new Row(gap: 56, padding: (40, 64), align: Align.Centre)
                {
                    Phone(Math.Min(phoneHeight, Ui.Size.Y - 60), new Row(justify: Justify.Centre, padding: 24) { voice }), said.Most(860),
                },
        };
    }

    private IEnumerable<Button> Answers(PhoneCall talk)
    {
        if (talk.IsOver)
        {
            yield return new Button("UI_HangUp", Dismiss, ButtonStyle.Strong, size: ButtonSize.Large);
            yield break;
        }
        if (talk.CanDisagree) yield return new Button("UI_NotEnough", () => Reply(talk.Disagree), size: ButtonSize.Large, width: 200);
        yield return new Button(talk.CanDisagree ? "AGREE" : "UI_HandInKeys", () => Reply(talk.Agree),
            ButtonStyle.Main, size: ButtonSize.Large, width: 240);
    }

    /// <summary>Its screen has the colours of whoever rings.</summary>
    private Layers Phone(float height, Element? foot, Length? width = null)
    {
        var (name, note, badge) = Caller.Club is { } club
            ? (club._clubName, string.Join(" · ", ClubBand.PlaceOf(club)), new ClubBadge(club, 64))
            : (Caller.Role, "", (Element)new Image(SponsorshipManager.GetSponsorImage(Caller.Sponsor), 104)
                .Padding(8).Fill(Color.White).Corner(4));
        return new Layers(width: width ?? phoneWidth, height: height, padding: 12)
        {
            new Column
            {
                new Layers(grow: 1)
                {
                    Caller.Club is null
                        ? null
                        : new Drawing((canvas, box) => Cloth.Of(Caller.Club).Draw(canvas, box with { Height = 160 }, isUnderWords: true)),
                    face.Margin(new Sides(Top: 104)),
                    new Row(gap: 12)
                    {
                        badge,
                        new Column(grow: 1)
                        {
                            new Text(name, Font.Head28, lines: 2), new Text(note, Font.Text15).Shown(note.Length > 0),
                        },
                    }.At(24, 40, 24),
                }.Fill(Ground).In(Theme.On(Ground)),
                new Column(padding: new Sides(16, 16, 16, foot is null ? 16 : 0), fill: Palette.Ink)
                {
                    new Text(Caller.Name, Font.Head34, align: TextAlign.Centre),
                    new Text(Caller.Club is null ? "" : Caller.Role, Font.Text15, align: TextAlign.Centre).Soft(), foot,
                }.In(Theme.Night),
            }.Corner(38).Clip(),
            new Element().Fill(Palette.Ink).Corner(10).Size(80, 20).Centred(Length.Part(0.5f), 34),
        }.Fill(Palette.Ink).Corner(50).Frame(Palette.InkSoft, 3);
    }

    private static Column Round(Phrase caption, ButtonStyle style, Action pressed, float turn = 0) => new(gap: 8, align: Align.Centre)
    {
        new Button("", pressed, style) { new Icon("phone", 34).With(x => x.Turn = turn) }
            .Size(76, 76).Corner(38).In(Theme.Night with { Strong = Palette.Bad, OnStrong = Color.White }),
        new Label(caption, Font.Bold14),
    };

    /// <summary>At both sides of the phone, the outer ones a moment later.</summary>
    private void PaintRinging(Canvas canvas, Rect box)
    {
        foreach (var (radius, delay) in (ReadOnlySpan<(float, float)>)[(232, 0), (266, 0.12f)])
            foreach (var side in (ReadOnlySpan<float>)[-21, 159])
            {
                var reach = Rect.Around(box.Centre, 2 * radius, 2 * radius);
                canvas.StrokeShape(Shape.Arc(reach, side, 34), Ground.Fade(Strength(ringing - delay)), 10);
            }
    }

    /// <summary>How much of it has been said.</summary>
    private void PaintVoice(Canvas canvas, Rect box)
    {
        var colour = Ground.Contrast(Palette.Ink) < 2.5f ? Palette.NightGood : Ground;
        var said = words.IsTyping ? words.CharactersShown / (float)Math.Max(words.Value.Length, 1) : 1;
        for (var i = 0; i < beats; i++)
        {
            var height = 10 + 46 * MathF.Abs(MathF.Sin(i * 1.9f)) * MathF.Sin(MathF.PI * (i + 1) / (beats + 1));
            canvas.Fill(new(i * 14, (box.Height - height) / 2, 6, height), i < said * beats ? colour : Color.Hex(0x4B6B5C), 3);
        }
    }
}
