using System.Globalization;
using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>One message in the user's inbox.</summary>
public sealed partial class Mail
{
    /// <summary>Nothing is wanted, a look is wanted, a decision is due now; above that, days left to decide.</summary>
    public const int Done = -2, WantsAttention = -1, DecideNow = 0;

    public uint _mailID;
    public Phrase _sender;
    public string _sendDate = "";
    public int _requiresAction;
    public int _mailExpiry;
    public bool _read;
    public DateTime _appearDate;
    public int _playerID = -1;
    public int _staffID = -1;
    public int _clubID = -1;
    public string? _fixedString1;

    /// <summary>For the <see cref="IMailContent"/> alone.</summary>
    [JsonProperty] internal int _value1, _value2, _value3, _value4, _value5;
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)] internal TickerTapeEntry? _talk;
    public MailType _mailType;

    /// <summary>Which of several texts it is, 0 for the first.</summary>
    public int _wording;

    /// <summary>The days stand still until he has seen to it.</summary>
    public bool WaitsForUser => _requiresAction is WantsAttention or DecideNow;

    /// <summary>Something is wanted of him, perhaps not today.</summary>
    internal bool IsOpen => _requiresAction != Done;

    private Player? _player;
    private Staff? _staff;
    private Club? _club;

    /// <summary>For the reader of the mailbox file.</summary>
    public Mail()
    {
    }

    public Mail(MailType emailType, Phrase sender, int mailExpiry, int requiresAction = Done, int mailDelay = 0,
        Player? player = null, Staff? staff = null, Club? club = null, IMailContent? carries = null,
        string? data = null)
    {
        _mailID = MailManager.GetNewMailID();
        _mailType = emailType;
        _wording = Drafts.ChooseWording(emailType);
        _sender = sender;
        _appearDate = DateManager.gameDate.Date.AddDays(mailDelay);
        _sendDate = _appearDate.ToString("dddd, MMMM d, yyyy", CultureInfo.InvariantCulture);
        _requiresAction = requiresAction;
        _mailExpiry = mailExpiry;
        _player = player;
        _playerID = player?._pID ?? -1;
        _staff = staff;
        _staffID = staff is null ? -1 : staff.IsCaretaker ? CaretakerKey(staff) : staff._staffID;
        _club = club;
        _clubID = club?._clubID ?? -1;
        _fixedString1 = data;
        carries?.WriteTo(this);
    }

    public Player? GetPlayer() => _player ??= _playerID < 0 ? null : DataManager.GetPlayer(_playerID);

    public Club? GetClub() => _club ??= _clubID < 0 ? null : DataManager.GetClub(_clubID);

    public Staff? GetStaff()
    {
        if (_staff is null && _staffID >= 0) _staff = DataManager.GetStaff(_staffID);
        if (_staff is null && _staffID <= -100) RevertCaretakerID();
        return _staff;
    }

    public void SetRead()
    {
        _read = true;
        MailManager.ReadMail();
    }

    /// <summary>It was opened, but nobody has looked at it.</summary>
    public void SetUnread()
    {
        _read = false;
        MailManager.ReadMail();
    }

    public bool GetRead() => _read;

    public bool IsUnread() => !_read;
}
