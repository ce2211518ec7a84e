/*
 * Puts together two scenes, each a figure behind a piece of furniture with a speech bubble over
 * it. Announcer and Secretary choose the background, the person, the painter for the foreground
 * and the words, and Scene stacks them in that order with the bubble on top. The painters work in
 * coordinates for a height of 392 and shift them to the bottom edge, so in a taller box the
 * furniture stays down. Bubble and text size depend on whether the window is narrow when the scene
 * is built.
 */
using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// Who looks after the settings: the announcer in his box has what is seen and heard, the secretary with her drawers has language,
/// country and career. Each scene is drawn for a strip <see cref="High"/> high.
/// </summary>
internal static class SettingsPeople
{
    public const float High = 392;

    private const float Wide = 416;

    private const float unit = 0.84f;

    private static readonly GroundCamera fromTheBox = new(-16, 20, 132, 46, new(0.1f, 0.02f));

    private static readonly Color wood = Color.Hex(0x4A2F1C), ledge = Color.Hex(0x94683F), steel = Color.Hex(0x8D9A93),
        paleSteel = Color.Hex(0xA3AFA8), paper = Color.Hex(0xFBF8F0);

    private static readonly Person
        announcer = new(new Appearance
        {
            Face = 12,
            SkinColor = 4,
            HairStyle = 44,
            FacialHair = 4,
            HairColor = 7,
            Accessory = 0,
            Eyes = 1,
            Clothes = 4,
        }, 87, 45, new(Color.Hex(0x3F1030), Color.White), Mood.Content),
        secretary = new(new Appearance
        {
            Gender = 1,
            Face = 5,
            SkinColor = 2,
            HairStyle = 24,
            FacialHair = 7,
            HairColor = 4,
            Accessory = 2,
            Eyes = 2,
            Clothes = 6,
        }, 143, 57, new(Color.Hex(0x3E6F8E), Color.White), Mood.Content);

    public static float Width => IsNarrow ? 330 : Wide;

    /// <summary>
    /// An upright window never counts as narrow, however few pixels it has across.
    /// </summary>
    private static bool IsNarrow => !Ui.IsUpright && Ui.Size.X < 1400;

    public static Layers Announcer()
    {
        var ground = new GroundScene(fromTheBox);
        ground.Show(TitleGround.Night(Rooms.Outside.Plan, (Palette.Club1, Palette.Club2)));
        return Scene(ground, announcer, 14, PaintMicrophone, "UI_AnnouncerAsks");
    }

    /// <param name="saved">When the career was.</param>
    public static Layers Secretary(Phrase saved) => Scene(new Scenery(PaintOffice), secretary, 10, PaintDrawer, saved);

    private static Layers Scene(Element behind, Person who, float turn, Action<Canvas, Rect> before, Phrase words)
    {
        // The figure starts at 112 and gets the remaining 392 - 112 = 280 of the height, which
        // gives 280 / 0.84, about 333 units.
        var figure = new StandingFigure { Units = (High - 112) / unit, Top = 112, Facing = turn };
        figure.Avatar.Show(who);
        // Later layers cover earlier ones: the foreground hides the lower part of the figure, and
        // the bubble lies over everything. Clip cuts off what reaches past the edges.
        return new Layers
        {
            behind, figure.At(left: 0, top: 0, bottom: 0).Width(264), new Scenery(before),
            new Bubble(BubbleTip.Below, 0.18f) { new Label(words, IsNarrow ? Font.Text15 : Font.Text17, lines: 0) }
                .At(left: IsNarrow ? 112 : 150, top: 18, right: 18),
        }.Clip();
    }

    private static void PaintMicrophone(Canvas canvas, Rect box)
    {
        // The frame is painted before the shift because it follows the real box. It has no lower
        // bar, as the desk closes that side.
        foreach (var side in new Rect[] { new(0, 0, box.Width, 14), new(0, 0, 12, box.Height), new(box.Width - 12, 0, 12, box.Height) })
            canvas.Fill(side, Palette.Ink);
        // From here on y = 392 is the lower edge: in a box 500 high everything moves down by 108.
        canvas.Move(0, box.Height - High);
        canvas.Fill(new(0, 336, box.Width, 56), wood);
        canvas.Fill(new(0, 330, box.Width, 8), ledge);
        canvas.StrokeShape(Shape.Svg("M262 334V250q0-20-18-26"), Color.Hex(0x2B332F), 6);
        canvas.Fill(new(236, 328, 54, 8), Color.Hex(0x2B332F), 3);
        // Save and Restore keep the turn to the microphone's head, so the papers painted after it
        // lie straight.
        canvas.Save();
        canvas.Turn(-28, 236, 214);
        canvas.Fill(new(222, 194, 30, 44), Color.Hex(0x98A8A2), 14);
        canvas.Fill(new(222, 216, 30, 6), Color.Hex(0x2B332F));
        canvas.Restore();
        canvas.Fill(new(20, 344, 120, 8), paper, 1);
        canvas.Fill(new(28, 338, 104, 7), Color.Hex(0xE6DDC9), 1);
    }

    private static void PaintOffice(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Color.Hex(0xE9DFC8));
        for (var x = 8f; x < box.Width; x += 64) canvas.Fill(new(x, 0, 20, box.Height), Color.Hex(0xE2D6BA));
        canvas.Move(0, box.Height - High);
        canvas.Fill(new(0, 330, box.Width, 62), Color.Hex(0x9A7346));
        canvas.Fill(new(0, 330, box.Width, 8), Color.Hex(0x7F5530));
        canvas.Fill(new(276, 90, 134, 252), Color.Hex(0x6F7D76), 4);
        // Three drawers, at 98, 180 and 262; the last ends at 338, just inside the cabinet's 342.
        for (var y = 98f; y < 300; y += 82)
        {
            canvas.Fill(new(284, y, 118, 76), steel, 3);
            canvas.Fill(new(288, y + 4, 110, 68), paleSteel, 2);
            canvas.Fill(new(318, y + 14, 50, 20), paper);
            canvas.Fill(new(326, y + 46, 34, 7), Color.Hex(0x2B332F), 3);
        }
    }

    /// <summary>The one that stands open is the user's.</summary>
    private static void PaintDrawer(Canvas canvas, Rect box)
    {
        canvas.Move(0, box.Height - High);
        canvas.FillShape(Shape.Svg("M268 276h150l8 70H258z"), Color.Hex(0xC3CCC6));
        canvas.Fill(new(276, 250, 40, 30), Color.Hex(0xF3C13A));
        canvas.Fill(new(300, 242, 44, 38), paper);
        canvas.Fill(new(330, 234, 52, 46), Palette.Club1);
        canvas.Fill(new(330, 248, 52, 9), Palette.Club2);
        canvas.Fill(new(258, 290, 168, 56), steel);
        canvas.Fill(new(262, 294, 160, 48), paleSteel, 2);
        canvas.Fill(new(294, 299, 96, 20), paper);
        canvas.Fill(new(324, 324, 36, 7), Color.Hex(0x2B332F), 3);
        // Without a user the label stays empty.
        var name = DataManager.CurrentUser?.GetFormalName() ?? "";
        // Fitted to 92 on one line, which leaves 2 free on each side of the label, 96 wide.
        canvas.Write(TextBlock.Fit([new(name)], Font.Head15, 92, 1), new(294, 299, 96, 20), Palette.Ink, TextAlign.Centre);
    }
}
