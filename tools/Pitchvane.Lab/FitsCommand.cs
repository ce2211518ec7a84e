namespace Pitchvane.Lab;

/// <summary>
/// Draws every screen, reads it in all languages, and asks whether their words find room and whatever can be pressed can be got at.
/// <c>lab fits squad profile</c> looks only at screens whose names begin like that. What was written before a screen opened stays in
/// the language of that moment; <c>lab fits --language tr</c> begins in Turkish, and reads nothing else.
/// </summary>
public static class FitsCommand
{
    private static readonly List<string> languages = [];

    public static int Run(Arguments arguments)
    {
        WorkbenchExhibits.Define();
        languages.AddRange(arguments.Get("language") is { } only ? [only] : Texts.Languages);
        if (arguments.Has("part")) return Look(arguments.Share(Exhibits.Names));
        if (arguments.Word(0) is not null) return Look(Exhibits.Names.Where(x => arguments.Words.Any(x.StartsWith)));
        var (lines, isWell) = AnotherLab.Share(["fits", .. arguments.Given]);
        var mistakes = lines.Select(x => x.Split('\t')).DistinctBy(x => x[0]).ToList();
        foreach (var mistake in mistakes) Console.WriteLine($"MISTAKE: {mistake[0]}: {mistake[1]}");
        Console.WriteLine($"{Exhibits.Names.Count} screens, {mistakes.Count} mistakes");
        return isWell ? 0 : 1;
    }

    /// <summary>Prints what is out of reach or too long, and behind a tab how it is.</summary>
    private static int Look(IEnumerable<string> screens)
    {
        var isWell = true;
        foreach (var screen in screens)
        {
            Texts.Code = languages[0];
            var isDrawn = Gallery.Show(screen, [.. WindowSize.Usual.Where(x => x.Scale == 1), .. WindowSize.Desks], (size, host) =>
            {
                if (WindowSize.Usual.Contains(size)) host.Draw(); // which takes longer than all the rest
                if (size.Suffix.Length == 0) host.Tick(2); // rows may still glide to their places
                foreach (var language in languages)
                {
                    Texts.Code = language;
                    do host.Tick(0.3f);
                    while (PanelManager.Foremost is { IsTransitioning: true });
                    LayStraight();
                    foreach (var (control, trouble) in LostControls.Find(Foreground)) Print(control, control.Find<Text>(), trouble);
                    foreach (var (text, trouble) in TightTexts.Find(Foreground)) Print(text, text, trouble);
                }

                void Print(Element what, Text? text, string trouble)
                {
                    isWell = false;
                    Console.WriteLine($"{screen}{size.Suffix} {Name(what)}\t\"{text?.Shown.ReplaceLineEndings(" ")}\" {trouble}");
                }
            });
            if (!isDrawn) isWell = false;
        }
        return isWell ? 0 : 1;
    }

    /// <summary>What lies under a pop-up is a screen of its own.</summary>
    private static Element Foreground =>
        PanelManager.Instance is { IsPopUpActive: true } ? PanelManager.Foremost!.GetParentGroup()!.View : Ui.Root;

    /// <summary>What stands around a turned sheet would be too large to tell.</summary>
    private static void LayStraight()
    {
        Ui.Root.Find<Element>(x =>
        {
            x.Turn = 0;
            return false;
        });
        Ui.Layout();
    }

    /// <summary>Fixed words by their key; what is filled in changes with the world, so it goes by what holds it.</summary>
    private static string Name(Element element)
    {
        if (element.Find<Label>(x => x.Value.Key is not null) is { } label) return label.Value.Key!;
        var holder = element is Control ? element : element.Parent;
        while (holder is Row or Column or Layers or Grid || holder?.GetType() == typeof(Element)) holder = holder.Parent;
        return $"({holder?.GetType().Name ?? nameof(Text)})";
    }
}
