namespace Pitchvane.Game;

/// <summary>The languages that the game is written in, and the one that the player chose.</summary>
public static class Languages
{
    private const string Setting = "prefLanguage";

    private static readonly (string Code, string Name)[] all =
    [
        ("en-GB", "English (UK)"), ("en-US", "English (US)"), ("fr-FR", "Français"), ("de-DE", "Deutsch"), ("it-IT", "Italiano"),
        ("es", "Español"), ("pt", "Português"), ("nl", "Nederlands"), ("tr", "Türkçe"), ("ru", "Русский"), ("zh-CN", "中文"), ("ko", "한국어"),
    ];

    /// <summary>Only those that there are texts for; both kinds of English share theirs.</summary>
    public static DropDown Choice()
    {
        var known = Array.FindAll(all, x => x.Code.StartsWith("en") || Directory.Exists(Path.Combine(Assets.Root, "texts", x.Code)));
        return new DropDown(known.Select(x => x.Name), index => Choose(known[index].Code), Array.FindIndex(known, x => x.Code == Texts.Code),
            mark: _ => new Icon("language", 20));
    }

    private static void Choose(string code)
    {
        Texts.Code = code;
        Settings.SetString(Setting, code);
        Settings.Save();
    }
}
