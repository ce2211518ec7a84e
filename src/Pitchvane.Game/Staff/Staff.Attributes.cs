namespace Pitchvane.Game;

/// <summary>Five attributes, which mean something else in each trade.</summary>
public sealed partial class Staff
{
    // Managers, their assistants, and who brings up the young.
    public ref float Reputation => ref _attribute1;
    public ref float Tactics => ref _attribute2;
    public ref float PlayerDevelopment => ref _attribute3;
    public ref float Coaching => ref _attribute4;
    public ref float ManManagement => ref _attribute5;

    // Coaches, by what they train.
    public ref float Goalkeeping => ref _attribute1;
    public ref float Defence => ref _attribute2;
    public ref float Midfield => ref _attribute3;
    public ref float Attack => ref _attribute4;
    public ref float SetPieces => ref _attribute5;

    // Scouts, by where they find players.
    public ref float ScoutingAtHome => ref _attribute1;
    public ref float ScoutingAbroad => ref _attribute2;
    public ref float ScoutingOfYouth => ref _attribute3;
}
