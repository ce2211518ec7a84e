using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>How the user's players get on where they are on loan: each has sent a card, and a table has them all.</summary>
public sealed partial class LoanWatchPanel : BasePanel
{
    private Player? onTop;
    private bool asTable;

    protected override bool HasPurse => true;

    protected override void Fill()
    {
        var records = LoanRecord.All;
        ShowNote(records);
        ShowCards(records);
    }

    private void ChooseView(int view)
    {
        asTable = view == 1;
        Fill();
    }

    private void Take(LoanRecord card)
    {
        onTop = card.Player;
        Fill();
        SoundManager.PlaySoundEffect(SFX.swoosh2);
        Motion.Start(0.35f, x => (large!.Turn, large.Scale) = (straight + 6 * (1 - x), new(0.9f + 0.1f * x)));
    }
}
