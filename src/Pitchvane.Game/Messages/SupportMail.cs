using System.Runtime.InteropServices;
using System.Text;

namespace Pitchvane.Game;

/// <summary>A letter to support that already says what support will ask.</summary>
public static class SupportMail
{
    private const string LineBreak = "%0D%0A";

    public static string Version => typeof(SupportMail).Assembly.GetName().Version?.ToString(3) ?? "";

    public static string Address => $"mailto:{Addresses.Support}?subject={Uri.EscapeDataString("PVN24 Support")}&body={Body()}";

    public static string Feedback => $"mailto:{Addresses.Feedback}?subject={Uri.EscapeDataString("Pitchvane feedback")}&body=";

    public static string Compose(string subject, string body) =>
        $"mailto:{Addresses.Support}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}";

    private static string Body()
    {
        var body = new StringBuilder(LineBreak + LineBreak + "----------------------");
        foreach (var (label, value) in Facts())
            body.Append(LineBreak).Append(Uri.EscapeDataString(label + value));
        return body.ToString();
    }

    private static IEnumerable<(string Label, object Value)> Facts()
    {
        yield return ("ID - ", Platform.Backend.AccountId);
        yield return ("Device Model - ", $"{RuntimeInformation.OSArchitecture}, {Environment.ProcessorCount} cores");
        yield return ("Operating System - ", RuntimeInformation.OSDescription);
        yield return ("System Memory - ", GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
        yield return ("Game Version - ", Version);
        if (DataManager.CurrentUser is not { } user) yield break;
        yield return ("Coin Balance - ", user._coins);
        yield return ("Directors Points - ", user._directorsPoints);
        yield return ("Reputation - ", user.GetReputation(false));
        yield return ("Qualifications - ", user.managerialRating);
        yield return ("XP - ", user.userXP);
    }
}
