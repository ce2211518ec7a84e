namespace Pitchvane.Game;

/// <summary>On the under-23 manager's wall: what he thinks of his squad, and of the scholars who could join it next.</summary>
public sealed class U23ManagerPanel : SchoolBoard
{
    public U23ManagerPanel() => Pin(
    [
        .. (MyClub?._squadController.GetU23Squad() ?? []).OrderByDescending(x => x._overall)
            .Select(x => (x, Phrase.Plain(Texts.Get("UI_ContractTo", x.GetContractExpiryYearString())), false)),
        .. YouthManager.secondYearScholars.OfType<Player>().OrderByDescending(x => x._overall)
            .Select(x => (x, (Phrase)"UI_SecondYear", false)),
    ]);
}
