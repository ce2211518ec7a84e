using static Pitchvane.Game.Mail.MailType;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Lab;

/// <summary>Somebody without a window who hears everybody out and answers by his buttons: with sense, without it, or at random.</summary>
internal sealed class Respondent : IDisposable
{
    /// <summary>Whoever says more in one day would go on for ever.</summary>
    private const int MostTalks = 200;

    private const int balanced = 1, fairBonus = 1;

    /// <summary>For a camp that his assistant asks for he gives so much of his coins.</summary>
    private const float shareForCamp = 0.25f;

    private readonly RandomSource? chance;
    private readonly CareerLog log;
    private readonly Skill skill;
    private readonly CareerLadder ladder;

    /// <summary>Whoever has no idea says no to everything once a day.</summary>
    private readonly HashSet<TickerTapeEntry.TickerTapePanelType> refused = [];

    /// <param name="chance">Null for somebody who knows what he wants.</param>
    /// <param name="isLoyal">He stays at his club, whoever calls.</param>
    public Respondent(RandomSource? chance, CareerLog log, Skill skill = Skill.Average, bool isLoyal = false)
    {
        (this.chance, this.log, this.skill, ladder) = (chance, log, skill, new(skill, log, isLoyal));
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
        SeasonAwards.End();
        refused.Clear();
        var talks = 0;
        while (TickerTapeList.GetNextEntry() is { } talk)
        {
            if (++talks > MostTalks) throw new InvalidOperationException($"{talk.panelType} comes again and again");
            TickerTapeList.RemoveEntry(talk);
            var conversation = Conversation.Of(talk);
            log.Note(talk, conversation);
            if (conversation is not null) Answer(conversation);
            if (skill != Skill.Hopeless && talk.panelType is SportsScientistTrainingAdvice or PlayerMoansAboutTrainingToHard)
                DataManager.CurrentUser!.trainingIntensity = balanced;
        }
        foreach (var mail in MailManager.GetMail(unreadOnly: true)) log.Note(mail);
        foreach (var mail in MailManager.GetMail(unreadOnly: false).ToList())
            if (mail.WaitsForUser || mail._requiresAction > Mail.DecideNow && chance is not null) Answer(mail);
    }

    private void Answer(Mail mail)
    {
        if (mail._mailType is >= JobEmail1 and <= JobEmail5 or AgentJobOffer && ladder.Consider(mail)) return;
        if (mail._mailType == TransferOfferReceived1 && mail.GetPlayer() is { } wanted
            && (wanted.IsTransferListed() || (skill == Skill.Hopeless && wanted._squadStatus != SquadStatus.FirstString)))
        {
            SellAtOnce(mail);
            return;
        }
        var letter = Letter.Of(mail);
        letter.Open();
        List<Answer> answers = [.. letter.Answers];
        // Nobody else sells or lends his men to the first who asks.
        if (chance is null && mail._mailType
            is TransferOfferReceived1 or TransferOfferReceived2 or TransferOfferReceived3 or OfferWithNoFee or LoanOfferClub)
            answers = [.. answers.Take(1)];
        if (!Give(answers)) letter.Leave();
        if (mail.WaitsForUser) mail._requiresAction = Mail.Done; // every answer was refused for want of something
    }

    /// <summary>For the first price that is named: whoever is for sale, or at a hopeless user's club everybody but the eleven.</summary>
    private static void SellAtOnce(Mail bid)
    {
        var talks = new ReceivedOfferTalks(bid);
        talks.Open();
        while (!talks.Accept()) { }
    }

    private void Answer(Conversation talk)
    {
        var answers = talk.Answers.ToList();
        if (talk.Back is { } back) answers.Add(back);
        if (skill == Skill.Hopeless && refused.Add(talk.Talk.panelType)) answers.Reverse();
        Give(answers, skill == Skill.Hopeless ? null : talk.Talk.panelType switch
        {
            ManagerRequestsBonus when CanPayBonus => answers.ElementAtOrDefault(fairBonus),
            AdvisorTargets => answers.Find(x => x.IsAdvised),
            ManagerRequestMoraleCamp or ManagerRequestFitnessCamp =>
                answers.Find(x => x.Coins > 0 && x.Coins <= shareForCamp * DataManager.CurrentUser!._coins),
            _ => null,
        });
    }

    /// <summary>Whoever promises more than he has may not even keep his men.</summary>
    private static bool CanPayBonus => GameController.Instance?._myClub?._financeController is { } money
        && money.GetProjectedSurplusDeficit() > money.GetTotalWageBudget() / 10;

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

    /// <summary>
    /// The first that is not refused, or the best if there is one; somebody sensible spends nothing and ends nothing as long as he
    /// has a choice.
    /// </summary>
    private bool Give(List<Answer> answers, Answer? best = null)
    {
        answers = chance is null
            ? [.. answers.OrderByDescending(x => x == best).ThenByDescending(x => x.IsHarmless)]
            : [.. answers.OrderBy(_ => chance.Next(0, 1_000))];
        return answers.Exists(x => !x.Choose().IsRefused);
    }
}
