using static Pitchvane.Game.AchievementManager;

namespace Pitchvane.Game;

/// <summary>An album with a sticker for everything that can be achieved. New ones come out of their packet with a reward.</summary>
public sealed class AchievementPanel : BasePanel
{
    private static readonly (Phrase Name, Func<Achievement, bool> Has)[] chapters =
    [
        ("UI_ChapterMatches", x => x is Achievement.GiantKiller or Achievement.TenGamesUnbeaten or Achievement.WinLeagueGame
            or Achievement.KeepCleanSheet or Achievement.Make500PassesInMatch or Achievement.Have20ShotsOnTargetInAMatch
            or Achievement.Win3GamesInARow or Achievement.Win10GamesInARow
            or Achievement.ScoreLastMinuteWinner or Achievement.WinOnPenalties),
        ("UI_ChapterSeasons", x => x is Achievement.MeetTarget or Achievement.BounceBack or Achievement.SeasonUnbeaten
            or Achievement.Play100ConsecutiveDays or Achievement.Play10Seasons or Achievement.Play20Seasons
            or >= Achievement.Win3LeagueTitles and <= Achievement.Achieve3CupWins or Achievement.DoTheTreble
            or Achievement.WinLeagueAndCupDouble or Achievement.ManagerOfTheMonth or Achievement.ManagerOfTheYear
            or Achievement.YoungPlayerOfTheYear or Achievement.PlayerOfTheYear),
        ("UI_ChapterLeagues", x => x is >= Achievement.WinE1 and <= Achievement.WinM1 or Achievement.WinW1),
        ("UI_ChapterCups", x => x is >= Achievement.WinEC1 and <= Achievement.WinEurpaLeague or Achievement.WinWC1),
        ("UI_ChapterPeople", x => x is Achievement.EarnNewContract or Achievement.FireManagerAfterLosingStreak or Achievement.HireU23Manager
            or Achievement.HireOverseasScout or Achievement.ManageClubInDifferentCountry
            or >= Achievement.PromoteYouthPlayer and <= Achievement.SignPlayer50Mil
            or >= Achievement.SellPlayerFor10Mil and <= Achievement.SellPlayerFor40Mil or Achievement.Sign50Players
            or Achievement.Sign100Players or Achievement.Have90PlusRatedSquad or Achievement.Have90PlusRatedStaff),
        ("UI_ChapterClub", _ => true),
    ];

    private static readonly string[] pictures = ["goal", "target", "prize", "medal", "squad", "stadium"];
    private static readonly Color[] grounds = [Color.Hex(0x1D6B49), Color.Hex(0x2B5DA8), Color.Hex(0x8E1B2E), Color.Hex(0xC98F16),
        Color.Hex(0x2A8C8C), Color.Hex(0x6B3A6E)];

    private static readonly List<Achievement>[] album = SortIntoChapters();

    private Page page = null!;
    private Column packet = null!;
    private Row tabs = null!;
    private Element stickers = null!;
    private int chapter;
    private bool rewardClaimed;

    private static PVXUser User => DataManager.CurrentUser!;

    protected override Element Layout()
    {
        packet = new Column(gap: 16, padding: 24, width: Ui.IsUpright ? Length.Auto : 300, fill: Palette.PitchDeep);
        tabs = new Row(gap: 4, align: Align.Stretch, wraps: Ui.IsUpright);
        stickers = new Grid([.. Enumerable.Repeat(Length.Rest, Ui.IsUpright ? 4 : 6)], gap: 16, rowGap: 18, padding: 20);
        return page = new Page("UI_Achievements", GoToLastPanel)
        {
            packet.Corner(4).Clip().In(Theme.Night), new Column(grow: 1)
            {
                tabs, new Card(padding: 0, grow: 1) { Ui.IsUpright ? stickers : new ScrollArea { stickers } },
            },
        };
    }

    protected override void Fill()
    {
        var done = album.Sum(x => x.Count(IsCompleted));
        page.Band.Note.Value = Texts.Get("UI_SoManyOf", done, (int)Achievement.NumAchievements);
        tabs.Replace(chapters.Select((x, i) => Tab(x.Name, i)));
        stickers.Replace(album[chapter].Select(x => Sticker(x, chapter)));
        ShowPacket();
    }

    protected override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        if (rewardClaimed) PanelManager.DoNotifiedSave();
        rewardClaimed = false;
    }

    private static List<Achievement>[] SortIntoChapters()
    {
        var sorted = chapters.Select(_ => new List<Achievement>()).ToArray();
        for (var x = default(Achievement); x < Achievement.NumAchievements; x++)
            sorted[Array.FindIndex(chapters, chapter => chapter.Has(x))].Add(x);
        return sorted;
    }

    private static bool IsCompleted(Achievement x) => User.achievementProgress[(int)x] is { completed: true };

    private static bool IsNew(Achievement x) => IsCompleted(x) && !User.achievementAwardGiven[(int)x]
        && GetAchievementRewardType(x) != AchievementRewardType.None;

    private Tile Tab(Phrase name, int index)
    {
        var (all, fresh) = (album[index], album[index].Count(IsNew));
        return new Tile(() =>
        {
            chapter = index;
            Fill();
        }, height: 58)
        {
            new Column(padding: (8, 14), grow: 1, justify: Justify.Centre)
            {
                new Row(gap: 8) { new Label(name, Font.Head20).Grow(),
                    fresh > 0 ? new Plate($"{fresh}", Palette.Good, Font.Bold12, 20, 20) : null },
                new Text(Texts.Get("UI_SoManyOf", all.Count(IsCompleted), all.Count), Font.Text14).Soft(),
                new Bar((float)all.Count(IsCompleted) / all.Count, Palette.Good, 3),
            },
        }.Fill(index == chapter ? Palette.Sheet : Palette.SheetAlt).With(x => (x.Grow, x.Basis) = (1, Ui.IsUpright ? 180 : 0));
    }

    private static Column Sticker(Achievement x, int chapter)
    {
        var isDone = IsCompleted(x);
        return new Column(gap: 8)
        {
            Picture(x, chapter, isDone, 132),
            new Text(GetAchievementObtainString(x), isDone ? Font.Bold14 : Font.Text14, lines: 3) { IsSoft = !isDone },
            isDone && !IsNew(x) ? null : Reward(x, Font.Bold14),
        };
    }

    private static Layers Picture(Achievement x, int chapter, bool isDone, float height)
    {
        var ground = isDone ? grounds[((int)x + chapter) % grounds.Length] : Palette.SheetAlt;
        return new Layers(height: height)
        {
            new Drawing((canvas, box) =>
            {
                canvas.Fill(box, Color.White, 3);
                canvas.Fill(box.Shrink(5), ground);
                canvas.Frame(box, Palette.Rule, 1, 3);
            }),
            new Icon(pictures[chapter], height * 0.45f, isDone ? Color.White : Palette.InkFaint)
                .Centred(Length.Part(0.5f), Length.Part(0.5f)),
            isDone ? new Column { new Icon("can-apply", 24, Palette.Good) }.Fill(Color.White).Corner(12).At(top: 2, right: 2)
                : new Text($"{(int)x + 1}", Font.Head15, Palette.InkFaint).At(left: 12, top: 8),
        };
    }

    private static Row Reward(Achievement x, Font font)
    {
        var amount = (int)GetAchievementRewardAmount(x);
        return GetAchievementRewardType(x) switch
        {
            AchievementRewardType.Coins => Facts.Coins(amount, font),
            AchievementRewardType.DirectorsPoints =>
                new Row(gap: 6) { new Icon("directors-point", 18, Palette.Warn), new Text(Locale.Number(amount), font) },
            AchievementRewardType.XP => new Row(gap: 6) { new Icon("xp", 18, Palette.Good), new Text(Locale.Number(amount), font) },
            AchievementRewardType.Tactical => new Row { new Text(Locale.Entry("Tactical", $"+{amount}"), font) },
            _ => [],
        };
    }

    /// <summary>The new stickers one after the other.</summary>
    private void ShowPacket()
    {
        var fresh = album.SelectMany((x, i) => x.Where(IsNew).Select(y => (Achievement: y, Chapter: i))).ToList();
        packet.Replace([new Row(gap: 10) { new Label("UI_NewStickers", Font.Head28).Grow(),
            new Text($"{fresh.Count}", Font.Head28, Palette.Lime) }]);
        if (fresh.Count == 0)
        {
            packet.Add(new Label("UI_NoNewStickers", lines: 0).Soft());
            return;
        }
        var (first, from) = fresh[0];
        packet.Add(Picture(first, from, isDone: true, 200));
        packet.Add(new Text(GetAchievementWonString(first), Font.Bold17, lines: 4));
        packet.Add(Reward(first, Font.Head28));
        packet.Add(new Button("UI_Claim", () => Claim(first), ButtonStyle.Main));
    }

    private void Claim(Achievement x)
    {
        if (!AchievementManager.ClaimReward(x)) return;
        rewardClaimed = true;
        Fill();
    }
}
