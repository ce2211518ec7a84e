namespace Pitchvane.Game;

public sealed partial class Club
{
    [NotYet("keeps what was agreed with a new manager before he came")]
    public void CarryOutNewManagersInterviewRequests() { }
}
