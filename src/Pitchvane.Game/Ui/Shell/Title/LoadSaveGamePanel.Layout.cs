namespace Pitchvane.Game;

public sealed partial class LoadSaveGamePanel
{
    private const float Widest = 1152, firstWidth = 560;

    private TitleGround ground = null!;
    private Element tickets = null!;
    private Row copyStrip = null!;
    private Element actions = null!;

    protected override Element Layout() => ground = new TitleGround
    {
        (actions = new Column
        {
            new Row(padding: new Sides(24, 26, 24, 28), justify: Justify.Centre)
            {
                (tickets = Ui.IsUpright ? new Column(gap: 16, grow: 1) : new Row(gap: 16, align: Align.Stretch, grow: 1).Most(Widest)),
            },
            Foot((copyStrip = new Row(gap: 12, wraps: Ui.IsUpright)), new Row(gap: 12)
            {
                new Button("UI_Settings", PanelManager.Show<SettingsPanel>, ButtonStyle.Quiet, "settings"),
                new Button("UI_Quit", Window.Close, ButtonStyle.Quiet, "quit"),
            }),
        }),
    };

    private static Element Foot(Row copy, Row ways)
    {
        Element foot = Ui.IsUpright ? new Column(gap: 12) { copy, ways.Align(Align.End) } : new Row(gap: 12) { copy, new Spacer(), ways };
        return foot.Padding((12, 24)).Fill(Theme.Night.SheetAlt).In(Theme.Night);
    }

    private void ShowState()
    {
        actions.Interactable = currentState == LoadSaveState.none;
        (ground.Message, ground.Progress) = (titleString, 0);
    }

    private void ShowSlots()
    {
        tickets.Replace(HasLocalSave ? slots.Select((slot, index) => slot is null ? FreeSeat(index + 1) : Career(slot)) : [FirstCareer()]);
        copyStrip.Replace(copy is not null ? CopyParts(copy) : HasLocalSave ? [] : [new Label("UI_SavedHere")]);
    }

    private Ticket Career(SaveSlot slot)
    {
        var both = slots.All(x => x is not null);
        var badge = new ClubBadge(104);
        if (slot.Badge is var (number, kit)) badge.SetBadge(number, kit.First, kit.Second);
        else (number, kit) = (0, new(0, Palette.Pitch, Palette.Lime, default));
        var cloth = Cloth.Of(kit, number);
        return new Ticket(badge.In(cloth.Colours), new Column(padding: (16, 24))
        {
            new Text(Texts.Get("UI_SlotSaved", slot.Number, Locale.Date(slot.Saved)), Font.Caption).Soft(),
            new Text(slot.Name, Font.Head34) { IsName = true },
            new Text(SaveSlot.InWords(slot.GameDate), Font.Text17).Soft(),
            new Spacer(),
            new Row(gap: 12)
            {
                new Button("UI_Continue", () => OnLoadLocalSave(slot.Number), ButtonStyle.Main, iconAfter: "play"),
                new Button("UI_NewGame", () => OnStartNewGame(slot.Number)) { Height = 48 },
                !CloudDataManager.IsSignedIn ? null
                    : new Button(both || Ui.IsUpright ? "" : "UI_MakeCopy", () => OnSaveLocalSaveToCloud(slot.Number), icon: "copy")
                    {
                        Height = 48,
                    }.Tip(Texts.Get("UI_MakeCopyTip")),
            },
        }, both ? 124 : 148, cloth, $"{slot.Number}").Grow(both ? 1 : 740).With(x => x.Basis = 0);
    }

    /// <summary>Whoever starts the game for the first time has nothing to choose from.</summary>
    private Row FirstCareer() => new(justify: Justify.Centre, grow: 1)
    {
        new Layers(width: Ui.IsUpright ? Length.Part(1) : firstWidth)
        {
            new Button("UI_NewGame", () => OnStartNewGame(1), ButtonStyle.Main, size: ButtonSize.Large, width: Length.Part(1),
                iconAfter: "play")
            {
                Font = Font.Head34, Padding = new Sides(24, 0, 24, 30), Height = 104,
            },
            new Label("UI_NewGameText", Font.Text17, align: TextAlign.Centre) { Color = Palette.Ink }.At(left: 16, right: 16, bottom: 18),
        },
    };

    private Ticket FreeSeat(int number) => new Ticket(new Drawing(PaintSeat).Size(80, 112), new Column(padding: (16, 24))
    {
        new Text(Texts.Get("UI_Slot", number), Font.Caption).Soft(),
        new Label("UI_FreeSlot", Font.Head34),
        new Label("UI_FreeSlotText", Font.Text17).Soft(),
        new Spacer(),
        new Row
        {
            new Button("UI_NewGame", () => OnStartNewGame(number), ButtonStyle.Strong).Height(48),
        },
    }, 148).Grow(396).With(x => x.Basis = 0);

    private IEnumerable<Element> CopyParts(SaveCopy found)
    {
        var label = string.Join(" · ", new[] { found.Club, SaveSlot.InShort(found.GameDate) }.Where(x => x.Length > 0));
        yield return new Icon("copy");
        yield return new Text(label, Font.Bold15);
        yield return new Text(Texts.Get("UI_CopyMade", SaveSlot.InShort(found.Made))).Soft();
        for (var slot = 1; slot <= slots.Length; slot++)
        {
            var to = slot;
            if (!CanLoadCopyInto(to)) continue;
            yield return new Button(Phrase.Plain(Texts.Get("UI_CopyInto", to)), () => OnShowLoadCloudSaveWarning(to));
        }
        yield return new Button("UI_DeleteCopy", OnDeleteCloudSave);
    }

    private static void PaintSeat(Canvas canvas, Rect box)
    {
        canvas.Move(4, 0);
        canvas.FillShape(Shape.Svg("M8 0h56a8 8 0 018 8v52H0V8a8 8 0 018-8zM10 86h10v24H10zM52 86h10v24H52z"), Color.Hex(0x2B5646));
        canvas.FillShape(Shape.Svg("M14 10h44v8H14zM14 26h44v8H14z"), Palette.PitchDeep);
        canvas.FillShape(Shape.Svg("M-4 64h80v14a8 8 0 01-8 8H4a8 8 0 01-8-8z"), Color.Hex(0x3B705C));
        canvas.Move(-4, 0);
    }
}
