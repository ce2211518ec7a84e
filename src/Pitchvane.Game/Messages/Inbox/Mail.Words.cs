namespace Pitchvane.Game;

public sealed partial class Mail
{
    /// <summary>Nothing when it would speak of somebody who is gone.</summary>
    public string GetHeader()
    {
        if (Drafts.Find(this) is not { } draft) return "";
        var text = Texts.Get(draft.Header);
        string?[] values = draft.About?.Invoke(this) ?? (text.Contains("{0}") ? [Subject] : []);
        return values.Contains(null) ? "" : Utils.StringFormat(text, values);
    }

    /// <summary>Null when there is nothing left to tell.</summary>
    public string? GetBody()
    {
        object?[]? values = Drafts.Find(this)?.Says is { } says ? says(this) : [];
        return values?.Contains(null) == false ? Utils.StringFormat(Texts.Get(Drafts.GetText(this)), values).TrimEnd() : null;
    }
}
