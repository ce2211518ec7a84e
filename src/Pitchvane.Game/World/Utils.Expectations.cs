namespace Pitchvane.Game;

public static partial class Utils
{
    public static string GetExpectedFinishAsString(ExpectedFinish expectedFinish, Country forCountry) => Texts.Get(expectedFinish switch
    {
        ExpectedFinish.Win => "Wintheleague",
        ExpectedFinish.TopFour => "Topfour",
        ExpectedFinish.QualifyEuropa when !Catalogue.EuropaLeague.IsFor(forCountry) => "TopSix",
        ExpectedFinish.QualifyEuropa => "Qualifyforeurope",
        ExpectedFinish.MidTable => "Midtable",
        ExpectedFinish.LowerMid => "Lowermidtable",
        ExpectedFinish.AvoidRelegation => "Avoidrelegation",
        ExpectedFinish.Promotion => "Promotion",
        ExpectedFinish.Playoffs => "Reachtheplayoffs",
        ExpectedFinish.UpperMid => "Uppermidtable",
        _ => null,
    });
}
