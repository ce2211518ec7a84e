namespace Pitchvane.Game;

/// <summary>What finds no room goes on in a second text, from the last word that fits.</summary>
public class TextOverflow(Text overflowBox, Font? font = null, int lines = 1) : Text("", font, lines: lines)
{
    private int stringSplit;
    private (string Text, Rect Box) arranged;

    protected override string Words() => stringSplit > 0 ? Value[..stringSplit] : Value;

    protected override void Arranged()
    {
        if (arranged == (Value, Bounds)) return;
        arranged = (Value, Bounds);
        SplitAt(0);
        SplitAt(FindSplit(CharactersFitted));
        overflowBox.Value = stringSplit > 0 ? Value[stringSplit..] : "";
    }

    private int FindSplit(int fitted)
    {
        if (fitted <= 0 || fitted >= Value.Length) return 0;
        return Value.LastIndexOf(' ', fitted) is >= 0 and var space ? space : fitted;
    }

    private void SplitAt(int split)
    {
        if (stringSplit == split) return;
        stringSplit = split;
        Changed();
    }
}
