namespace Pitchvane.Game;

public sealed partial class MailDisplay_Panel
{
    private const float cardWidth = 320, answerWidth = 150, letterWidth = 640, noteWidth = 800, writerWidth = 360, writerSeen = 257;

    /// <summary>A letter with nothing beside it and no more characters than that is written large.</summary>
    private const int fewWords = 220;

    private static readonly Font letterFont = Font.Text20.Light with { LineHeight = 30 };
    private static readonly Font noteFont = letterFont with { Size = 28, LineHeight = 40 };
    private static readonly Color desk = Color.Hex(0xE4DCC9);

    /// <summary>How far down the writer holds his letter.</summary>
    private static float LetterTop => Ui.IsLow ? Math.Clamp(Ui.Size.Y - 640, 168, 200) : 252;

    private void Show(Letter letter, Mail? next)
    {
        var (beside, below) = (Part(letter, MailBodyOption.Beside), Part(letter, x => MailBodyOption.Below(x, settled)));
        var content = new ScrollArea(gap: 24, padding: (Ui.IsLow ? 18 : 28, 32));
        if (Ui.IsUpright) content.Add([Words(letter), beside, below]);
        else content.Add(new Row(gap: 32, align: Align.Start)
        {
            new Column(gap: 24, grow: 1) { Words(letter), below },
            beside?.Width(cardWidth),
        });
        Add(
        [
            new Layers(grow: 1, fill: desk)
            {
                Part(letter, Writer), new LetterSheet { content }.At(left: 24, top: LetterTop, right: 40, bottom: 24), Part(letter, Hands),
            }.Clip(),
            new Line(), letter.Change == default ? null : new DealNote(letter.Change, letter.Bid), Answers(letter, next),
        ]);
    }

    /// <summary>Before the cloth of his club he holds up what he has written.</summary>
    private static Layers Writer(Letter letter)
    {
        var club = letter.Beside != Letter.Enclosure.PlayerAndClub && IsFromUs(letter.Mail) ? MyClub : letter.Mail.GetClub() ?? MyClub;
        var cloth = Cloth.Of(club);
        var writer = new StandingFigure { Units = writerSeen, Facing = -8 };
        if (letter.Mail.Writer is { } who) writer.Avatar.Show(who.Before(cloth.Ground));
        var days = Deadline.Days(letter.Mail);
        var isTight = LetterTop < 200 && days is not null;
        var headline = isTight ? Font.Head28 : Ui.IsLow || Ui.IsUpright ? Font.Head38 : Font.Head66;
        return new Layers
        {
            new Drawing((canvas, box) => cloth.Draw(canvas, box, isUnderWords: true)),
            new Column(gap: isTight ? 4 : Ui.IsLow ? 8 : 14)
            {
                Sender(letter.Mail, club),
                new Text(letter.Header, headline, lines: Ui.IsUpright ? 3 : 2) { IsName = true },
                days,
            }.At(left: 32, top: 18, right: letter.Mail.Writer is null ? 32 : writerWidth - 60),
            letter.Mail.Writer is null ? null : writer.At(top: 14, right: 0, bottom: 0).Width(writerWidth),
        }.In(cloth.Colours).At(left: 0, top: 0, right: 0).Height(LetterTop + 60).Clip();
    }

    private static Element Sender(Mail mail, Club? club)
    {
        var name = new Label(mail._sender, Font.Bold17);
        return club is null ? name : new Tile(() => Destinations.Go(new Way(Destination.Squad, Club: club)), gap: 12, height: 44)
        {
            new ClubBadge(club, 40),
            new Column(grow: 1)
            {
                name,
                new Row(gap: 8)
                {
                    new Text(PlaceOf(club), Font.Text14).Soft(), new RatingColour(club.GetClubRating(), Font.Head15, 28, 20),
                },
            },
        };
    }

    private static Element? Hands(Letter letter) => letter.Mail.Writer is not { } who ? null : new Element
    {
        new Fingers(who.Look, Fingers.Edge.Top, 1.3f).At(left: 18, top: 0),
        new Fingers(who.Look, Fingers.Edge.Top, 1.3f).At(right: 18, top: 0),
    }.At(top: LetterTop - 14, right: 0).Size(writerWidth, 36);

    /// <summary>Whoever writes from the user's own club, also about another one.</summary>
    private static bool IsFromUs(Mail mail) =>
        MyClub is not null && (mail._sender == MailManager.GetFromMyClubAddress() || IsFromStaff(mail));

    private static bool IsFromStaff(Mail mail) => MyClub?._staffController._allStaff.Any(x => x?._name == $"{mail._sender}") == true;

    /// <summary>His own people and agents call him by his first name.</summary>
    private static bool KnowsUser(Mail mail) => IsFromStaff(mail) || mail.IsAboutWriter || mail.Writer?.Outfit.Trade == Trade.Agent;

    private static string PlaceOf(Club club) => string.Join(" · ", ClubBand.PlaceOf(club).Prepend(club._clubName));

    private static Column Words(Letter letter)
    {
        var user = DataManager.CurrentUser;
        var isNote = !Ui.IsUpright && letter.Beside == Letter.Enclosure.Nothing && letter.Text.Length <= fewWords;
        var font = isNote ? noteFont : letterFont;
        return new Column(gap: isNote ? 20 : 14)
        {
            new Text($"{Locale.FullDate(letter.Mail._appearDate)} · {user?._firstName} {user?._lastName}", Font.Text14, lines: 2).Soft(),
            new Text(Texts.Get(KnowsUser(letter.Mail) ? "Dear" : "DearFormally", user?._firstName, user?._lastName),
                font, lines: 2),
            letter.Text.Split("\n\n").Select(x => new Text(x, font, lines: 0)),
            new Label(letter.Mail._sender, font, lines: 2),
        }.Most(width: isNote ? noteWidth : letterWidth);
    }

    /// <summary>What only has to be read is put away; a single answer stands on the right. At the left waits whoever comes next.</summary>
    private Row Answers(Letter letter, Mail? next)
    {
        var row = new Row(gap: 12, padding: (Ui.IsLow ? 10 : 14, 32), fill: Palette.Paper, justify: Justify.End);
        if (next is not null && !Ui.IsUpright)
            row.Add(
            [
                EmailEntry.Face(next, 44),
                new Column(grow: 1) { new Label("UI_ThenComes").Soft(), new Label(next._sender, Font.Bold15) },
            ]);
        if (letter.Bid > 0)
            row.Add(new Button("Squad Report", OnSquadReport, icon: "squad", size: ButtonSize.Large));
        if (letter.Answers.Count == 0)
            row.Add(new Button("UI_Done", () => PutAway(letter), ButtonStyle.Strong, size: ButtonSize.Large).Least(width: answerWidth));
        var last = letter.Answers.Count - 1;
        row.Add(letter.Answers.Select((x, i) => new AnswerButton(x, Choose, i == last ? ButtonStyle.Main : ButtonStyle.Plain)
            .Least(width: answerWidth).With(b => b.Justify = Justify.Centre)));
        return row;
    }

    /// <summary>A mail that has lost its people is read without them.</summary>
    private static Element? Part(Letter letter, Func<Letter, Element?> make)
    {
        try
        {
            return make(letter);
        }
        catch (Exception e)
        {
            Log.Error($"Mail {letter.Mail._mailType}, Exception - {e.Message}");
            return null;
        }
    }
}
