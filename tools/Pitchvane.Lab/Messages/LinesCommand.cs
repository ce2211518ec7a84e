namespace Pitchvane.Lab;

/// <summary>The lines that stand at home for every letter: one by one, and without the letter, each has to make sense.</summary>
public static class LinesCommand
{
    private const int mostWordings = 6;

    public static int Run(Arguments arguments)
    {
        Messages.TryReadRoles(arguments, out var roles);
        var seen = new HashSet<string>();
        foreach (var role in roles)
        {
            Messages.Open(role, hasAgent: true);
            foreach (var (kind, wish) in MailSamples.Kinds.SelectMany(OfLetter).Concat(TalkSamples.Kinds.SelectMany(OfRemark)))
                if (seen.Add(wish.Words)) Console.WriteLine($"{wish.Words}  ({wish.About})  {kind}");
        }
        return 0;
    }

    private static IEnumerable<(string Kind, Wish Wish)> OfLetter(string kind)
    {
        for (var wording = 0; wording < mostWordings; wording++)
        {
            var mail = MailSamples.Write(kind);
            mail._wording = wording;
            MailManager.ClearMail();
            MailManager.GetMail(false).Add(mail);
            foreach (var wish in Wish.InLetters()) yield return (kind, wish);
        }
    }

    /// <summary>What somebody came to say, and nobody had time to hear.</summary>
    private static IEnumerable<(string Kind, Wish Wish)> OfRemark(string kind)
    {
        for (var wording = 0; wording < mostWordings; wording++)
        {
            if (TalkSamples.Find(kind) is not var (talk, _)) yield break;
            talk.wording = wording;
            if (!Visitor.IsOne(talk)) yield break;
            MailManager.ClearMail();
            MailManager.AddMail(Mail.MailType.SaidInPassing, $"{Conversation.Of(talk)!.Speaker!.Value.Name}", staff: talk.Voice.Staff,
                carries: new Remark(talk));
            foreach (var wish in Wish.InLetters()) yield return (kind, wish);
        }
    }
}
