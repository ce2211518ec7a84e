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

    /// <summary>Each by its own name.</summary>
    public static DropDown Choice() =>
        new(all.Select(x => x.Name), index => Choose(all[index].Code), Array.FindIndex(all, x => x.Code == Texts.Code),
            mark: _ => new Icon("language", 20));

    /// <summary>At the very first start the machine's language becomes the player's choice.</summary>
    public static void SetUp()
    {
        Speak();
        if (!Settings.Has(Setting)) Choose(Texts.Code);
    }

    /// <summary>In the language that the player chose, or in that of the machine.</summary>
    public static void Speak() => Texts.Code = Settings.GetString(Setting) is { Length: > 0 } chosen ? chosen : Suggest(Machine.Language);

    /// <summary>For a machine's language such as "de" or "en-AU".</summary>
    public static string Suggest(string language)
    {
        var parts = language.Split('-', '_');
        if (parts[0] == "en") return parts.Length == 1 || parts[1] == "GB" ? "en-GB" : "en-US";
        return Array.Find(all, x => x.Code.Split('-')[0] == parts[0]).Code ?? "en-US";
    }

    public static void Choose(string code)
    {
        Texts.Code = code;
        Settings.SetString(Setting, code);
        Settings.Save();
    }
}
