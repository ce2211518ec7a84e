namespace Pitchvane.Game;

public sealed partial class MailDisplay_Panel
{
    private const float cardWidth = 360, answerWidth = 150, letterWidth = 640;

    private static readonly Font letterFont = Font.Text20.Light with { LineHeight = 30 };

    private void Show(Letter letter)
    {
        var (beside, below) = (Part(letter, MailBodyOption.Beside), Part(letter, MailBodyOption.Below));
        var content = new ScrollArea(gap: 24, padding: (HomeCards.IsLow ? 20 : 24, 32));
        if (Ui.IsUpright) content.Add([Words(letter), beside, below]);
        else content.Add(new Row(gap: 44, align: Align.Start)
        {
            new Column(gap: 24, grow: 1) { Words(letter), below },
            beside?.Width(cardWidth),
        });
        Add([Part(letter, Sender), content, new Line(), Part(letter, Sale), Answers(letter)]);
    }

    /// <summary>Where it comes from, in the colours of that club, and who wrote it.</summary>
    private static Element Sender(Letter letter)
    {
        var club = letter.Beside != Letter.Enclosure.PlayerAndClub && IsFromUs(letter.Mail) ? MyClub : letter.Mail.GetClub() ?? MyClub;
        var tall = HomeCards.IsLow ? 104 : 152;
        var face = new Portrait(tall - 4);
        letter.Mail.SetupAvatar(face.Avatar);
        return new ClubBar(club, tall, tab: club is null ? 16 : tall * 0.8f, far: 500, gap: 24)
        {
            club is null ? null : new Tile(() => Destinations.Go(new Way(Destination.Squad, Club: club)), height: tall, grow: 1)
            {
                new Column(gap: 6, grow: 1)
                {
                    new Text(club._clubName, HomeCards.IsLow ? Font.Head28 : Font.Head34, lines: 2),
                    new Row(gap: 10) { new Text(PlaceOf(club), lines: 2).Soft(), new RatingColour(club.GetClubRating()) },
                },
            },
            new Label(letter.Mail._sender, Font.Bold17, align: TextAlign.Right, lines: 2).With(x => x.Grow = club is null ? 1 : 0).Most(260)
                .Margin(new Sides(Right: tall)),
            face.At(right: 20, bottom: 0),
        };
    }

    /// <summary>Whoever writes from the user's own club, also about another one.</summary>
    private static bool IsFromUs(Mail mail) =>
        MyClub is not null && (mail._sender == MailManager.GetFromMyClubAddress() || IsFromStaff(mail));

    private static bool IsFromStaff(Mail mail) => MyClub?._staffController._allStaff.Any(x => x?._name == $"{mail._sender}") == true;

    private static string PlaceOf(Club club) => string.Join(" · ", ClubBand.PlaceOf(club).Prepend(club.GetGroundName()));

    /// <summary>Whoever says yes here knows what he gets for it.</summary>
    private static Element? Sale(Letter letter) => letter.Bid > 0 && letter.Mail.GetPlayer() is { } player && MyClub is not null
        ? SaleNote.Of(player, letter.Bid).Padding(new Sides(32, 12, 32, 0)).Fill(Palette.SheetAlt) : null;

    private static Column Words(Letter letter)
    {
        var user = DataManager.CurrentUser;
        return new Column
        {
            new Text($"{Locale.FullDate(letter.Mail._appearDate)} · {user?._firstName} {user?._lastName}", Font.Text14, lines: 2).Soft(),
            new Text(letter.Header, Font.Head38, lines: 3).Margin(new Sides(Top: 8, Bottom: 20)),
            new Column(gap: 16)
            {
                new Text(Texts.Get(IsFromStaff(letter.Mail) ? "Dear" : "DearFormally", user?._firstName, user?._lastName), letterFont,
                    lines: 2),
                letter.Text.Split("\n\n").Select(x => new Text(x, letterFont, lines: 0)),
                new Label(letter.Mail._sender, letterFont, lines: 2),
            },
        }.Most(width: letterWidth);
    }

    /// <summary>What only has to be read is put away; a single answer stands on the right.</summary>
    private Row Answers(Letter letter)
    {
        var row = new Row(gap: 12, padding: (HomeCards.IsLow ? 12 : 20, 32), fill: Palette.SheetAlt, justify: Justify.End);
        if (letter.Bid > 0 && Destinations.CanGo(Destination.SquadReport))
            row.Add([new Button("Squad Report", OnSquadReport, icon: "analysis", size: ButtonSize.Large), new Spacer()]);
        if (letter.Answers.Count == 0)
            row.Add(new Button("UI_Done", () => PutAway(letter), ButtonStyle.Strong, size: ButtonSize.Large).Least(width: answerWidth));
        var last = letter.Answers.Count - 1;
        row.Add(letter.Answers.Select((x, i) => new AnswerButton(x, Choose,
            i == last ? ButtonStyle.Strong : ButtonStyle.Plain).Least(width: answerWidth).With(b => b.Justify = Justify.Centre)));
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
