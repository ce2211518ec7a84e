namespace Pitchvane.Game;

/// <summary>On the under-23 manager's card: his squad.</summary>
public sealed class U23ManagerPanel : Row
{
    public U23ManagerPanel() : base(gap: 8, wraps: true) =>
        Add(MyClub?._squadController.GetU23Squad()?.Select(x => new PlayerAdvice_Display(x)) ?? []);
}
