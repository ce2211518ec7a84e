namespace Pitchvane.Lab;

/// <summary>A message as the user reads it, whoever it comes from. Without text it is not for him.</summary>
/// <param name="Show">Puts it on the screen; null as long as it has none.</param>
public sealed record Said(string Kind, string From, string Text, IReadOnlyList<Answer> Answers, Action? Show = null)
{
    public string AnswersInWords =>
        string.Join(" ", Answers.Select(x => $"[{x.Caption}{Price(x.Coins, "coins")}{Price(x.Points, "points")}]"));

    private static string Price(int amount, string unit) => amount > 0 ? $", {amount:N0} {unit}" : "";
}
