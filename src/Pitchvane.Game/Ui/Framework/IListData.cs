namespace Pitchvane.Game;

/// <summary>Marks what can stand as a row in a long list.</summary>
public interface IListData;
