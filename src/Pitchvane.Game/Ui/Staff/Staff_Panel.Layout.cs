using static Pitchvane.Game.StaffType;

namespace Pitchvane.Game;

public sealed partial class Staff_Panel
{
    private static readonly StaffType[] keyPosts = [Manager, AssistantManager1, AssistantManager2, HeadCoach];

    private static readonly (Phrase Name, StaffType[] Posts)[] coaches =
        [("UI_Coaches", [GKCoach, DefensiveCoach, PossessionCoach, AttackingCoach, SetPieceCoach])],
        academy = [("UI_Academy", [AcademyManager, U23Manager])], health = [("UI_TreatmentRoom", [Physiotherapist, SportsScientist])],
        scouts = [("UI_Scouts", [HeadScout, OverseasScout, YouthScout])], business = [("UI_Business", [CommercialManager])];

    private Page page = null!;
    private Element everybody = null!;
    private Column side = null!;
    private Button market = null!;

    protected override Element Layout()
    {
        everybody = Ui.IsUpright ? new Column(gap: 16, grow: 1) : new ScrollArea(gap: 16);
        side = new Column(gap: 16, width: Ui.IsUpright ? Length.Auto : 304);
        return page = new Page("UI_Staff", GoToLastPanel,
            actions: [market = new Button("UI_StaffMarket", () => StaffTransferMarket_Panel.ShowFor(Max))]) { everybody, side };
    }

    protected override void Fill()
    {
        market.Visible = IsOurs;
        side.Visible = setupForClub is not null;
        if (setupForClub is not { } club)
        {
            everybody.Replace([EmptyNote.WithoutClub("UI_NoStaffWithoutClub")]);
            page.Band.Note.Value = "";
            return;
        }
        page.Band.Title = IsOurs ? "UI_Staff" : Phrase.Plain(club._clubName);
        page.Band.Wear(club);
        page.Band.Note.Value = CountPeople(club);
        everybody.Replace([Stage(club), Posts(club)]);
        side.Replace([IsOurs ? You(DataManager.CurrentUser!) : null, Figures(club), EndingContracts(club)]);
    }

    private static string CountPeople(Club club)
    {
        var posts = Enumerable.Range(0, (int)Max).Select(x => (StaffType)x).Where(x => StaffDataCard.IsShown(club, x)).ToList();
        var empty = posts.Count(x => StaffDataCard.HolderOf(club, x) is null);
        var people = Texts.Get("UI_StaffCount", posts.Count - empty);
        return empty == 0 ? people : $"{people} · {Texts.Get("UI_EmptyPosts", empty)}";
    }

    /// <summary>Those who stand beside the pitch. Where the user is the manager he has a card of his own.</summary>
    private Element Stage(Club club)
    {
        var posts = IsOurs && !DataManager.CurrentUser!.InBoardroom ? keyPosts[1..] : keyPosts;
        var columns = Ui.IsUpright ? 2 : posts.Length;
        var rows = (posts.Length + columns - 1) / columns;
        var height = StageHeight;
        var people = posts.Select(x => StaffDataCard.Stand(club, x, height - 92 - 16, IsOurs ? OnClickStaffMember : null));
        return new Layers(height: height * rows)
        {
            new Drawing(PaintPitch),
            new Grid([.. Enumerable.Repeat(Length.Rest, columns)], [.. Enumerable.Repeat<Length>(height, rows)]) { people },
        }
            .Fill(Palette.Pitch).Corner(4).Clip().In(Theme.Night);
    }

    private static void PaintPitch(Canvas canvas, Rect box)
    {
        const float stripe = 134, margin = 24, dash = 14, gap = 10;
        var light = Color.Hex(0x216F4D);
        for (var x = stripe; x < box.Width; x += 2 * stripe) canvas.Fill(new(x, 0, stripe, box.Height), light);
        var chalk = Color.White.Fade(0.75f);
        for (var x = margin; x < box.Width - margin; x += dash + gap)
            canvas.Fill(new(x, margin, Math.Min(dash, box.Width - margin - x), 3), chalk);
        for (var y = margin; y < box.Height; y += dash + gap)
        {
            canvas.Fill(new(margin, y, 3, dash), chalk);
            canvas.Fill(new(box.Width - margin - 3, y, 3, dash), chalk);
        }
    }

    private Element Posts(Club club)
    {
        (Phrase Name, StaffType[] Posts)[][] columns = [[.. coaches, .. academy], [.. health, .. business], scouts];
        var cards = columns.Select(x => x.Where(group => group.Posts.Any(post => StaffDataCard.IsShown(club, post)))
                .Select(group => Group(club, group.Name, group.Posts)).ToList())
            .Where(x => x.Count > 0).Select(x => new Column(gap: 16) { x }).ToList();
        return Ui.IsUpright ? new Column(gap: 16) { cards }
            : new Grid([.. cards.Select(_ => Length.Rest)], gap: 16, align: Align.Start) { cards };
    }

    private Card Group(Club club, Phrase name, StaffType[] posts)
    {
        var card = new Card(padding: 0, gap: 0)
        {
            new Row(padding: (0, 16), height: 36, fill: Palette.SheetAlt) { new Label(name, Font.Head17) },
        };
        foreach (var post in posts.Where(x => StaffDataCard.IsShown(club, x)))
        {
            card.Add(new Line());
            card.Add(StaffDataCard.Row(club, post, IsOurs ? OnClickStaffMember : null).Least(height: RowHeight));
        }
        return card;
    }

    /// <summary>Of another club only the key people are known, and have more room.</summary>
    private float StageHeight => Ui.IsUpright ? 230 : IsOurs ? Math.Clamp((Ui.Size.Y - 130) * 0.43f, 240, 400)
        : Math.Clamp(Ui.Size.Y - 325, 320, 640);

    /// <summary>Three rows and two headings fill what the stage leaves.</summary>
    private float RowHeight => Ui.IsUpright ? 76 : Math.Clamp((Ui.Size.Y - StageHeight - 108 - 2 * 16 - 2 * 39 - 4) / 3, 76, 120);

    private static Tile You(PVXUser user)
    {
        var face = new Portrait(124);
        face.Avatar.Show(Person.Of(user));
        return new Tile(OnClickMyProfile, height: 148)
        {
            new Layers(grow: 1)
            {
                face.At(right: 4, bottom: 0),
                new Column(gap: 2, padding: (16, 18), align: Align.Start)
                {
                    new Label("UI_You", Font.Caption).Soft(), new Text(user.GetFormalName(), Font.Head28) { IsName = true, MaxWidth = 180 },
                    new Text(user.GetRoleString(), Font.Text14).Soft(),
                    new Row(gap: 8)
                    {
                        new RatingColour((int)user.GetRating()),
                        user.userRole == PVXUser.UserRole.Chairman ? new Text(Money(user.GetDirectorSalaryAsCash()), Font.Text14)
                        : new Row(gap: 4)
                        {
                            new Icon("coin", 16),
                            new Text($"{Locale.Number(user.GetMonthlyWage())} · {user.contractExpiry}", Font.Text14).Soft(),
                        },
                    }.Margin(new Sides(Top: 10)),
                },
            },
        }.Fill(Palette.Ink).Corner(4).Clip().In(Theme.On(Palette.Ink)).With(x => x.Align = Align.Stretch);
    }

    private static Card Figures(Club club)
    {
        var morale = club._staffController.GetAverageMajorStaffMorale();
        return new Card("UI_TheStaff", new RatingColour(club.GetStaffRating(), Font.Head20, 40, 28))
        {
            new Row
            {
                new Label("UI_WagesAWeek").Grow(),
                new Text(Money(club._staffController.GetTotalStaffWage()), Font.Bold15),
            },
            new Row(gap: 6)
            {
                new Label("UI_KeyStaff").Grow(), new Text(Utils.GetMoraleString(morale), Font.Bold15),
                PlayerInfoEntry.MoodIcon(Utils.GetMoraleState(morale), 18),
            },
        };
    }

    private Card EndingContracts(Club club)
    {
        var card = new Card("UI_ContractsEnding", gap: 0, grow: 1);
        var ending = GetEndingContracts(club);
        if (ending.Count == 0) card.Add(new Label("UI_NoContractsEnding", lines: 0).Soft().Margin(new Sides(Top: 8)));
        foreach (var member in ending)
        {
            if (member != ending[0]) card.Add(new Line());
            var post = member.GetStaffRole(true);
            card.Add(new Tile(IsOurs ? () => OnClickStaffMember(post) : null, gap: 12, height: Ui.IsUpright || Ui.IsLow ? 58 : 76)
            {
                StaffDataCard.Face(member, 48),
                new Column(grow: 1)
                {
                    new Text(member._name, Font.Bold15), new Text(StaffDataCard.TitleOf(club, post), Font.Text14, lines: 2).Soft(),
                },
                new Text(StaffDataCard.LastMonthOf(member, withinSentence: false), Font.Bold15, Palette.Bad),
            });
        }
        return card;
    }
}
