namespace Pitchvane.Game;

public sealed partial class Club
{
    [NotYet("the manager looks at the squad when the winter window opens")]
    public void TransferWindowOpenCheckSquad() { }

    [NotYet("the manager names his targets when the summer window opens")]
    public void TransferWindowOpenCheckManagersThoughts() { }

    [NotYet("looks for clubs that would borrow the user's prospects")]
    public void FindLoanTargetsForProspects() { }
}
