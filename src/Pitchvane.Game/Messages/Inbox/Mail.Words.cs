namespace Pitchvane.Game;

public sealed partial class Mail
{
    /// <summary>Nothing when it would speak of somebody who is gone, or cannot be written.</summary>
    public string GetHeader()
    {
        try
        {
            return Drafts.Find(this) is { } draft ? Head(draft) : "";
        }
        catch (Exception e)
        {
            Log.Warning($"{_mailType} - exception - {e.Message}");
            return "";
        }
    }

    /// <summary>Null when there is nothing left to tell.</summary>
    public string? GetBody()
    {
        object?[]? values = Drafts.Find(this)?.Says is { } says ? says(this) : [];
        return values?.Contains(null) == false ? Utils.StringFormat(Texts.Get(Drafts.GetText(this)), values).TrimEnd() : null;
    }

    private string Head(Draft draft)
    {
        var text = Texts.Get(draft.Header);
        string?[] values = draft.About?.Invoke(this) ?? (text.Contains("{0}") ? [Subject] : []);
        return values.Contains(null) ? "" : Utils.StringFormat(text, values);
    }
}
