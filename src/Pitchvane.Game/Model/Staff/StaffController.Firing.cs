/*
 * Accepts a null firee, and neither clears a slot nor touches the person.
 */
namespace Pitchvane.Game;

public sealed partial class StaffController
{
    [NotYet("letting staff go")]
    public void Fire(Staff? firee, bool severance, bool retiring, bool firedByBoard) { }
}
