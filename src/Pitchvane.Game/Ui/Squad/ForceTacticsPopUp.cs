namespace Pitchvane.Game;

/// <summary>A set of tactics to put to the manager, or to play by in the dugout.</summary>
public sealed class ForceTacticsPopUp : BasePanel
{
    private TacticsProposal? proposal;
    private Staff? staff;
    private ChannelPitch pitch = null!;

    public void SetStaff(Staff staffMember)
    {
        (staff, proposal) = (staffMember, new TacticsProposal(staffMember));
        Outdate();
    }

    protected override Element Layout() => new Layers
    {
        proposal is not { } wish ? null : new PopUpSheet(staff!.IsYourself ? "UI_Tactics" : "UI_SuggestTactics",
            [new Button("Cancel", Dismiss), new Button("UI_PlayThisWay", OnAccept, ButtonStyle.Strong)], 920)
        {
            new Text($"{staff._name} · {Utils.GetRoleString(staff)}", Font.Text17).Soft(),
            new Row(gap: 24, align: Align.Stretch)
            {
                new Column(gap: 12, width: Length.Part(0.34f))
                {
                    new DropDown(Enumerable.Range(0, (int)FormationID.Count).Select(x => Utils.GetFormationString((FormationID)x)),
                        OnFormationChanged, (int)wish.Formation),
                    (pitch = new ChannelPitch { Formation = wish.Formation, Exploit = wish.Exploit }).Least(height: 300).Grow(),
                },
                new Column(gap: 10, grow: 1)
                {
                    Options("UI_PlayingStyle", Enumerable.Range(1, 4).Select(Utils.GetPlayingStyleString), (int)wish.PlayStyle - 1,
                        x => wish.PlayStyle = (PlayStyle)(x + 1)),
                    Options("UI_WithTheBall", All<Mentality>(3).Select(Utils.GetMentalityString),
                        (int)wish.Mentality, x => wish.Mentality = (Mentality)x),
                    Options("UI_DefendingLong", All<DefensiveTactic>(3).Select(Utils.GetTacticString),
                        (int)wish.Defending, x => wish.Defending = (DefensiveTactic)x),
                    Options("UI_Shooting", All<ShootingTactic>(3).Select(Utils.GetShootingTacticString),
                        (int)wish.Shooting, x => wish.Shooting = (ShootingTactic)x),
                    Options("UI_FinalThird", All<Final3rdTactic>(3).Select(Utils.GetFinal3rdTacticString), (int)wish.FinalThird,
                        x => wish.FinalThird = (Final3rdTactic)x),
                    Options("UI_AttackNote", All<ExploitTactic>(5).Select(Utils.GetExploitTacticString), (int)wish.Exploit,
                        x => pitch.Exploit = wish.Exploit = (ExploitTactic)x),
                },
            },
        },
    };

    private void OnFormationChanged(int value) => pitch.Formation = proposal!.Formation = (FormationID)value;

    private void OnAccept()
    {
        Dismiss();
        proposal!.Submit();
    }

    private static IEnumerable<T> All<T>(int count) where T : struct, Enum => Enum.GetValues<T>().Take(count);

    private static Field Options(Phrase caption, IEnumerable<string> options, int chosen, Action<int> choose) =>
        new(caption, new Choice(options.Select(Phrase.Plain), choose, chosen, ToggleStyle.Segment));
}
