namespace Pitchvane.Game;

/// <summary>The user himself before the cloth of his club, and below him who he is and for whom he works.</summary>
internal sealed class ProfileFigure : Layers
{
    private const float foot = 190, lowest = foot + 136;

    public static float Wide => Ui.Size.X < StaffDataCard.Roomy ? 270 : 336;

    public ProfileFigure(PVXUser user, Action<bool> editName)
    {
        var ground = Cloth.Of(MyClub).Ground;
        (Clips, Corner, Background, Theme, MinHeight) = (true, 4, ground, Theme.On(ground), lowest);
        var figure = new LargeFigure(isTall: !Ui.IsUpright && !user.InBoardroom);
        figure.Show(Person.Of(user), MyClub);
        Add(figure.At(0, 0, 0, foot));
        Add(new Column(gap: 4)
        {
            Change("hair", "UI_ChangeLook", PanelManager.ShowAvatarEditorPopUp), Change("edit", "UI_FirstName", () => editName(false)),
            Change("rename", "UI_LastName", () => editName(true)),
        }.At(top: 12, right: 12));
        Add(new Column(padding: new Sides(20, 14, 20, 18), fill: ground, height: foot)
        {
            new Text(user._firstName, Font.Head28) { IsName = true }, new Text(user._lastName, Font.Head66) { IsName = true }, new Spacer(),
            new Row(gap: 12)
            {
                new Column(grow: 1)
                {
                    new Text($"{user.GetRoleString()} · {user.GetNationality()}", Font.Bold15, lines: 2),
                    new Text(MyClub?._clubName ?? Texts.Get("UI_WithoutClub"), Font.Text15) { IsName = true },
                },
                new RatingColour((int)user.GetRating(), Font.Head34, 56, 48),
            },
        }.At(left: 0, right: 0, bottom: 0));
    }

    private static Button Change(IconName icon, Phrase what, Action change) =>
        new Button("", change, ButtonStyle.Quiet, icon).Tip($"{what}");
}
