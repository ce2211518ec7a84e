using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Lab;

/// <summary>Somebody without a window who hears everybody out and answers as a player would by his buttons: with sense, or at random.</summary>
internal sealed class Respondent : IDisposable
{
    /// <summary>Whoever says more in one day would go on for ever.</summary>
    private const int MostTalks = 200;

    private readonly RandomSource? chance;
    private readonly CareerLog log;

    /// <param name="chance">Null for somebody sensible.</param>
    public Respondent(RandomSource? chance, CareerLog log)
    {
        (this.chance, this.log) = (chance, log);
        PhoneCallPopUp.Rings += Answer;
    }

    public void Dispose() => PhoneCallPopUp.Rings -= Answer;

    public void AnswerAll()
    {
        if (PhoneCallPopUp.IsPendingPhoneCall()) PhoneCallPopUp.MakePendingCall();
        while (Newspaper.GetNextNewspaperHeadline() is { } page)
        {
            log.Note(page);
            Newspaper.HeadlineShown(page);
        }
        while (RewardsList.Offer() is not null) RewardsList.Claim();
        var talks = 0;
        while (TickerTapeList.GetNextEntry() is { } talk)
        {
            if (++talks > MostTalks) throw new InvalidOperationException($"{talk.panelType} comes again and again");
            TickerTapeList.RemoveEntry(talk);
            var conversation = Conversation.Of(talk);
            log.Note(talk, conversation);
            if (conversation is not null) Answer(conversation);
        }
        foreach (var mail in MailManager.GetMail(unreadOnly: true)) log.Note(mail);
        foreach (var mail in MailManager.GetMail(unreadOnly: false).ToList())
            if (mail.WaitsForUser || mail._requiresAction > Mail.DecideNow && chance is not null) Answer(mail);
    }

    private void Answer(Mail mail)
    {
        var letter = Letter.Of(mail, Destinations.CanGo);
        letter.Open();
        List<Answer> answers = [.. letter.Answers];
        // Nobody sensible sells or lends his men to the first who asks.
        if (chance is null && mail._mailType is TransferOfferReceived1 or TransferOfferReceived2 or TransferOfferReceived3 or OfferWithNoFee or LoanOfferClub) answers = [.. answers.Take(1)];
        if (!Give(answers)) letter.Leave();
        if (mail.WaitsForUser) mail._requiresAction = Mail.Done; // every answer was refused for want of something
    }

    private void Answer(Conversation talk)
    {
        var answers = talk.Answers.Where(x => Destinations.CanGo(x.Needs)).ToList();
        if (talk.Back is { } back) answers.Add(back);
        Give(answers);
    }

    private void Answer(PhoneCall call)
    {
        log.Note(call);
        call.Answer();
        while (!call.IsOver)
        {
            if (call.CanDisagree && chance?.Next(0, 2) == 0) call.Disagree();
            else call.Agree();
        }
        PhoneCallPopUp.HangUp(call);
    }

    /// <summary>The first that is not refused; somebody sensible spends nothing and ends nothing as long as he has a choice.</summary>
    private bool Give(List<Answer> answers)
    {
        answers = chance is null ? [.. answers.OrderByDescending(x => x.IsHarmless)] : [.. answers.OrderBy(_ => chance.Next(0, 1_000))];
        return answers.Exists(x => !x.Choose().IsRefused);
    }
}
