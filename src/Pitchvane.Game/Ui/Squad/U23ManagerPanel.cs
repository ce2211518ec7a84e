namespace Pitchvane.Game;

/// <summary>On the under-23 manager's wall: what he thinks of his squad.</summary>
public sealed class U23ManagerPanel : SchoolBoard
{
    public U23ManagerPanel() => Pin((MyClub?._squadController.GetU23Squad() ?? []).OrderByDescending(x => x._overall)
        .Select(x => (x, Phrase.Plain(Texts.Get("UI_ContractTo", x.GetContractExpiryYearString())), false)));
}
