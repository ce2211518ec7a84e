using System.Numerics;

namespace Pitchvane.Lab;

/// <summary>The smallest windows that the game knows, where every message is put on and looked at.</summary>
internal static class FittingRoom
{
    private static readonly Vector2[] windows = [new(1280, 720), new(720, 1280)];

    /// <summary>The texts that are cut off or reach out of the window.</summary>
    public static IEnumerable<string> FindTrouble(PVXUser.UserRole role)
    {
        foreach (var size in windows)
        {
            Stage.Reset();
            Ui.Reset();
            using var host = new HeadlessHost(size.X, size.Y);
            Messages.Open(role, hasAgent: true);
            HubScene.Open();
            host.Tick(0.5f);
            foreach (var said in Messages.Kinds.SelectMany(Messages.Of).Where(x => x.Text.Length > 0 && x.Show is not null))
            {
                TickerTapeList.ClearAllMessages();
                said.Show!();
                host.Tick(0.5f);
                if (FindSheet() is not { } sheet)
                    yield return $"{said.Kind} does not come";
                else foreach (var text in FindCut(sheet))
                    yield return $"{said.Kind} does not fit {size.X} x {size.Y}: {text}";
                if (PanelManager.Instance!.IsPopUpActive) PanelManager.Foremost!.Dismiss();
                PanelManager.Show<HomeScreen_Panel>();
                host.Tick(0.5f);
            }
        }
    }

    /// <summary>What lies before everything else, a letter, or somebody who looks in.</summary>
    private static Element? FindSheet() =>
        Ui.Root.Find<Element>(x => (x.TrapsFocus || x is MailDisplay_Panel) && x.IsShown)
        ?? Ui.Root.Find<LookingIn>(x => x.IsShown && x.IsAnybodyThere);

    private static List<string> FindCut(Element sheet)
    {
        List<string> found = [];
        sheet.Find<Text>(x =>
        {
            if (x.IsShown && (x.CharactersFitted < x.Shown.TrimEnd().Length || IsOutside(x))) found.Add(x.Shown);
            return false;
        });
        return found;
    }

    public static bool IsOutside(Element element) => element.InWindow.Union(Ui.Root.InWindow) != Ui.Root.InWindow && !IsScrolled(element);

    /// <summary>What lies out of sight there can be reached.</summary>
    private static bool IsScrolled(Element element) => element.Parent is { } parent && (parent is ScrollArea || IsScrolled(parent));
}
