namespace Pitchvane.Game;

/// <summary>
/// How somebody who looks after the user's team for a time lets it play: he isn't saved himself, but has his own mind since he came, and
/// may have been talked round.
/// </summary>
internal sealed class CaretakersTactics : IRecord
{
    private sbyte style;
    private FormationID formation;
    private Mentality mentality;
    private DefensiveTactic defending;
    private ShootingTactic shooting;
    private Final3rdTactic finalThird;
    private ExploitTactic exploit;

    private static Staff? Caretaker => MyClub?._staffController._allStaff[(int)StaffType.Manager] is { IsCaretaker: true } his ? his : null;

    public static List<CaretakersTactics> Keep() => Caretaker is not { } his ? [] :
    [
        new()
        {
            style = his.GetPreferredPlaystyle(withoutIntervention: true),
            formation = his._preferredFormation,
            mentality = his._mentality,
            defending = his._tactic,
            shooting = his._shootingTactic,
            finalThird = his._final3rdTactic,
            exploit = his._exploitTactic,
        },
    ];

    public static void Recall()
    {
        if (Caretaker is not { } his || DataManager.CurrentUser?.caretakersTactics is not [var saved]) return;
        (his._preferredPlaystyle, his._preferredFormation) = (saved.style, saved.formation);
        (his._mentality, his._tactic) = (saved.mentality, saved.defending);
        (his._shootingTactic, his._final3rdTactic, his._exploitTactic) = (saved.shooting, saved.finalThird, saved.exploit);
    }

    public void PassFields(RecordPass pass)
    {
        pass.SByte(ref style);
        pass.Code(ref formation);
        pass.Code(ref mentality);
        pass.Code(ref defending);
        pass.Code(ref shooting);
        pass.Code(ref finalThird);
        pass.Code(ref exploit);
    }
}
