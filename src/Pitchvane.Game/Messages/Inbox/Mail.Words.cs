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
        return values?.Contains(null) == false ? Texts.Get(Drafts.GetText(this), values).TrimEnd() : null;
    }

    private string Head(Draft draft)
    {
        string?[] values = draft.About?.Invoke(this) ?? (Texts.Get(draft.Header).Contains("{0}") ? [Subject] : []);
        return values.Contains(null) ? "" : Texts.Get(draft.Header, values);
    }
}
