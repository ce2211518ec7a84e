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

    private static readonly Color wood = Color.Hex(0x90623C), darkWood = Color.Hex(0x8A5D38), joint = Color.Hex(0x6E4728),
        tabPaper = Color.Hex(0xDDD0B4);

    private static readonly List<Achievement>[] album = SortIntoChapters();

    private TitleBand band = null!;
    private Text coins = null!;
    private Column packet = null!;
    private Row tabs = null!;
    private Element stickers = null!;
    private int chapter;
    private bool rewardClaimed;

    private static PVXUser User => DataManager.CurrentUser!;

    /// <summary>The album lies open on a table, its chapters along the upper edge; beside it the packet with what is new.</summary>
    protected override Element Layout()
    {
        band = new TitleBand("UI_Achievements", GoToLastPanel, null, [new Icon("coins", 24), coins = new Text(Font.Head22)]);
        packet = new Column(gap: 12, width: Ui.Size.X < 1400 ? 268 : 310) { AlignSelf = Ui.IsUpright ? Align.Centre : Align.Stretch };
        tabs = new Row(gap: 6, align: Align.End, wraps: Ui.IsUpright, padding: (0, 10));
        stickers = new Column(padding: 20);
        var book = new Column(grow: 1)
        {
            tabs, new Column(grow: 1, padding: new Sides(7, 4, 7, 7), fill: Palette.Club1)
            {
                new Column(grow: 1, fill: Palette.Sheet) { Ui.IsUpright ? stickers : new ScrollArea { stickers } },
            }.Corner(3),
        };
        Element table = Ui.IsUpright ? new ScrollArea(gap: 20, padding: 16) { packet, book }
            : new Row(gap: 28, padding: new Sides(28, 16, 20, 12), align: Align.Stretch, grow: 1) { packet, book };
        return new Column
        {
            band, new Layers(grow: 1) { new Scenery(PaintTable), table },
        };
    }

    private static void PaintTable(Canvas canvas, Rect box)
    {
        for (var (y, i) = (0f, 0); y < box.Height; y += 140, i++)
        {
            canvas.Fill(new(0, y, box.Width, 140), i % 2 == 0 ? wood : darkWood);
            canvas.Fill(new(0, y + 138, box.Width, 2), joint);
        }
    }

    protected override void Fill()
    {
        var done = album.Sum(x => x.Count(IsCompleted));
        band.Note.Value = Texts.Get("UI_SoManyStickers", done, (int)Achievement.NumAchievements);
        coins.Value = Locale.Number(User._coins);
        tabs.Replace(chapters.Select((x, i) => Tab(x.Name, i)));
        stickers.Replace([Page(album[chapter])]);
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
        var (all, isOpen) = (album[index], index == chapter);
        return new Tile(() =>
        {
            chapter = index;
            Fill();
        }, gap: 6, padding: (0, 10), height: isOpen ? 42 : 38)
        {
            new Label(name, Font.Head20),
            (Ui.Size.X < 1400 && !Ui.IsUpright) || all.Exists(IsNew) ? new Spacer()
                : new Text(Texts.Get("UI_SoManyOf", all.Count(IsCompleted), all.Count), Font.Text14) { IsName = true, IsSoft = true },
            all.Exists(IsNew) ? new Element().Size(10, 10).Corner(5).Fill(Palette.Good) : null,
        }.Fill(isOpen ? Palette.Sheet : tabPaper).With(x => (x.Grow, x.Basis, x.Corner) = (1, Ui.IsUpright ? 200 : 0, 4));
    }

    /// <summary>The fewer there are, the larger: no page is half empty.</summary>
    private static Grid Page(List<Achievement> all)
    {
        const float leastSticker = 130, tallestSticker = 250, words = 82, rowGap = 18, around = 220;
        var columns = Ui.IsUpright ? 4 : all.Count > 12 ? 6 : 5;
        var rows = (all.Count + columns - 1) / columns;
        var high = Ui.IsUpright ? leastSticker
            : Math.Clamp((Ui.Size.Y - around - rowGap * (rows - 1)) / rows - words, leastSticker, tallestSticker);
        return new([.. Enumerable.Repeat(Length.Rest, columns)], gap: 14, rowGap: rowGap) { all.Select(x => Place(x, high)) };
    }

    private static Column Place(Achievement x, float high)
    {
        var state = IsNew(x) ? Sticker.State.Waiting : IsCompleted(x) ? Sticker.State.Stuck : Sticker.State.ToCome;
        var isStuck = state == Sticker.State.Stuck;
        return new Column(gap: 8)
        {
            new Sticker(x, state).Height(high).With(y => y.Turn = isStuck ? (int)x % 5 - 2 : 0),
            new Text(GetAchievementWonString(x), isStuck ? Font.Bold14 : Font.Text14, lines: 3) { IsSoft = !isStuck },
            isStuck ? null : Reward(x, Font.Bold14),
        };
    }

    private static Row Reward(Achievement x, Font font)
    {
        var amount = (int)GetAchievementRewardAmount(x);
        return GetAchievementRewardType(x) switch
        {
            AchievementRewardType.Coins => Facts.Coins(amount, font),
            AchievementRewardType.DirectorsPoints => Facts.Points(amount, font),
            AchievementRewardType.XP => Facts.Experience(amount, font),
            AchievementRewardType.Tactical => new Row { new Text(Locale.Entry("Tactical", $"+{amount}"), font) },
            _ => [],
        };
    }

    /// <summary>The new stickers come out one after the other.</summary>
    private void ShowPacket()
    {
        var fresh = album.SelectMany(x => x.Where(IsNew)).ToList();
        packet.Replace(
        [
            new Text(fresh.Count == 0 ? Texts.Get("UI_AllStuckIn") : Texts.Get("UI_NewStickersIn", fresh.Count), Font.Head34, lines: 2),
            fresh.Count > 0 ? null
                : new Label(User.playingAnyClubMode ? "UI_NoStickersUnpaid" : "UI_NoNewStickers", Font.Text17, lines: 0),
            new Packet(fresh, Claim).Grow(),
        ]);
        packet.Theme = Theme.On(wood);
    }

    private void Claim(Achievement x)
    {
        if (!AchievementManager.ClaimReward(x)) return;
        SoundManager.PlaySoundEffect(Brightfold_Enums.SFX.itemacquired);
        rewardClaimed = true;
        TickerTapePopUp.UserChanged();
        Fill();
    }
}
