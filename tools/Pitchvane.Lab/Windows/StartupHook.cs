using Pitchvane.Lab;

/// <summary>
/// .NET calls this in the published game before it begins, when it is told to: somebody sits down before its window. Whatever goes
/// wrong he says on the terminal, where the game itself is silent.
/// </summary>
internal static class StartupHook
{
    public static void Initialize()
    {
        Environment.SetEnvironmentVariable("PATH", "/usr/bin"); // his hands lie there; the game has none
        var seat = new WindowSeat();
        new Thread(() => Play(seat)) { IsBackground = true }.Start();
    }

    private static void Play(WindowSeat seat)
    {
        seat.SitDown();
        var hand = new Hand(PVXUser.UserRole.Manager, seat) { SkipsMatches = true };
        try
        {
            FirstDay.Play(hand);
        }
        catch (PlayFailure e)
        {
            Console.Error.WriteLine($"{e.Message}; {hand.Describe()}");
        }
    }
}
