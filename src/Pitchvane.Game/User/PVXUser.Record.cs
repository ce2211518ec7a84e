namespace Pitchvane.Game;

/// <summary>The user's file: one record without a head, which only this list of fields explains.</summary>
public sealed partial class PVXUser : IRecord
{
    public const string userBinary = "UserBinary.pvx";

    private const string DateForm = "M/d/yyyy";

    /// <summary>Reads a whole file; a damaged one ends in an <see cref="InvalidDataException"/>.</summary>
    public static PVXUser Read(byte[] file, int saveVersion = DataManager.SAVE_VERSION)
    {
        var user = new PVXUser();
        var left = file.Length - user.Deserialize(file, saveVersion: saveVersion);
        return left == 0 ? user : throw new InvalidDataException($"{userBinary} holds {left} bytes too many");
    }

    /// <summary>What the record holds already is not lost: money adds up, and the better qualification counts.</summary>
    public void PassFields(RecordPass pass)
    {
        var (coins, points, managerial, business) = (_coins, _directorsPoints, managerialRating, businessRating);
        if (!pass.IsReading)
        {
            (_gameDate, _nextStep) = (Write(DateManager.gameDate), GameController.Instance?.NextStep ?? "");
            (unpaidRewards, vacancies, news) = ([.. RewardsList.Unpaid], JobManager.Keep(), SocialMediaNews.Keep());
            (aftermath, caretakersTactics, moodsAtPosts) = (Aftermath.Keep(), CaretakersTactics.Keep(), MoodAtPost.Keep());
        }
        PassPerson(pass);
        PassClubs(pass);
        PassContract(pass);
        PassSeason(pass);
        PassLoans(pass);
        PassMoney(pass);
        PassTactics(pass);
        if (pass.Version >= 2) pass.Text(ref _nextStep);
        if (pass.Version >= 3) pass.Items(unpaidRewards, (pass, ref reward) => pass.Code(ref reward, sizeof(int)));
        PassBadges(pass);
        if (pass.Version >= 7) pass.Items(wordings.Said, (pass, ref key) => pass.Text(ref key!));
        if (pass.Version >= 10) PassVacancies(pass);
        if (pass.Version >= 14) pass.Table(worriesHeard, (pass, ref day) => pass.Int32(ref day));
        if (pass.Version >= 15) pass.Bool(ref areSeasonAwardsPending);
        if (pass.Version >= 16) pass.Int32(ref administratorsReserve);
        if (pass.Version >= 16) pass.Records(news);
        if (pass.Version >= 16) pass.Bool(ref isRestForOneMatch);
        else isRestForOneMatch = worriesHeard.Remove("SideIsRested"); // where it was kept before
        if (pass.Version >= 17) PassWhatFoundNoRoom(pass);
        if (pass.Version >= 18) pass.Records(caretakersTactics);
        if (pass.Version >= 19) PassTalkOfTraining(pass);
        if (pass.Version >= 19) pass.Records(moodsAtPosts);
        if (!pass.IsReading) return;
        _coins += coins;
        _directorsPoints += points;
        managerialRating = Math.Max(managerialRating, managerial);
        businessRating = Math.Max(businessRating, business);
        if (PreferredPlaystyle == 0) PreferredPlaystyle = (sbyte)PlayStyle.Counter;
    }

    private static string Write(DateTime date) => date.ToString(DateForm, DataManager.DateCulture);

    internal static bool TryReadDate(string date, out DateTime read) => DateTime.TryParse(date, DataManager.DateCulture, out read);

    private void PassVacancies(RecordPass pass)
    {
        pass.Date(ref userMessageData.LastRoomMade);
        pass.Items(vacancies, (pass, ref job) =>
        {
            pass.Int32(ref job.Club);
            pass.Int32(ref job.DaysOpen);
        });
    }

    private void PassTalkOfTraining(RecordPass pass)
    {
        ref var told = ref userMessageData.LastTalkOfTraining;
        pass.Int32(ref told.Coach);
        pass.Int32(ref told.Intensity);
        pass.Int32(ref told.Focus);
    }

    /// <summary>Records keep the form that they have always had; what they can't hold stands here.</summary>
    private void PassWhatFoundNoRoom(RecordPass pass)
    {
        pass.RestOfSum(ref playerSales);
        pass.RestOfSum(ref playerPurchases);
        foreach (var spell in (ClubRecord[])[_currentManagerRecords!, _currentClubRecords!, .. _playerClubRecords])
        {
            pass.RestOfSum(ref spell.transfersInValue);
            pass.RestOfSum(ref spell.transfersOutValue);
        }
        pass.Int32(ref userMessageData.ShowNewSigningPlayerID);
        pass.Records(aftermath);
    }

    private void PassPerson(RecordPass pass)
    {
        pass.Text(ref _firstName);
        pass.Text(ref _lastName);
        pass.Text(ref _nationality);
        pass.Text(ref _gameDate);
        pass.Code(ref _prefCountry, sizeof(short));
        pass.Int32(ref _avatar);
        pass.Int32(ref _coins);
        pass.Int32(ref _directorsPoints);
        pass.Int32(ref _club);
        pass.Int32(ref _clubBadge);
        pass.Int32(ref _wage);
        pass.Int32(ref contractExpiry);
        pass.Int32(ref coachingLevel);
        pass.Int32(ref experience);
        pass.Int32(ref managerialRating);
        pass.Int32(ref businessRating);
        pass.Sum(ref playerSales);
        pass.Sum(ref playerPurchases);
        pass.Float(ref dirChairReputation);
        pass.Float(ref managerReputation);
        pass.Float(ref jobStartReputation);
        pass.Int32(ref userXP);
        pass.Int32(ref repBoosts);
        var price = GatePrice;
        pass.Int32(ref price);
        GatePrice = price;
        pass.SByte(ref PreferredPlaystyle);
        pass.Float(ref hittingTargetBonus);
        pass.Int32(ref ForceManagerToMatchYourPlayStyle);
        pass.Int32(ref ForceCoachToMatchYourPlayStyle);
        pass.Int32(ref CustomClub);
        pass.Bool(ref HitTargets);
        pass.Bool(ref FinanceSuitableForJobOffers);
        pass.Bool(ref DailyBonusStarted);
        pass.Text(ref lastSaveDate);
        pass.Int32(ref TrainingFocus);
        pass.Bool(ref RelegatedLastSeason);
        pass.Int32(ref ConsecutiveDaysPlayed);
    }

    private void PassClubs(RecordPass pass)
    {
        pass.Records(constructionJobs, sizeof(byte));
        (_currentManagerRecords ??= new ClubRecord()).PassFields(pass);
        (_currentClubRecords ??= new ClubRecord()).PassFields(pass);
        pass.Records(_playerClubRecords);
        targets.PassFields(pass);
        pass.Int32(ref champsWinner);
        pass.Int32(ref uefaWinner);
        pass.Int32(ref copaWinner);
        pass.Table(domCupWinners, (pass, ref club) => pass.Int32(ref club));
    }

    private void PassContract(RecordPass pass)
    {
        pass.Int32(ref currentAgent);
        pass.Int32(ref LastPromotionYear);
        pass.Int32(ref PlayersSigned);
        foreach (ref var given in achievementAwardGiven.AsSpan()) pass.Bool(ref given);
        foreach (ref var name in competitionNames.AsSpan()) pass.Text(ref name);
        pass.Int32(ref TeamMeddlingCostToDate);
        pass.Int32(ref agentContractExpireYear);
        pass.Int32(ref monthlyWage);
        pass.Int32(ref winBonus);
        pass.Int32(ref hitTargetBonus);
        pass.Int32(ref signingOnBonus);
        pass.Bool(ref playingAnyClubMode);
        pass.Int32(ref trainingIntensity);
        pass.Records(_retrainingTimers, sizeof(byte));
        pass.Int32(ref U23OpponentClubID);
        pass.Records(trophiesWon, sizeof(byte));
    }

    private void PassSeason(RecordPass pass)
    {
        pass.Bool(ref AnyClubModePurchased);
        foreach (ref var begun in upgradesThisSeason.AsSpan()) pass.Bool(ref begun);
        pass.Code(ref userRole, sizeof(int));
        pass.Int32(ref LastSeasonTargetRankDiff);
        pass.Items(IntTournamentQualifiers, (pass, ref country) => pass.Code(ref country, sizeof(int)), sizeof(int));
        campaignController.PassFields(pass);
        competitionHistoryManager.PassFields(pass);
        pass.Bool(ref leaveAddBoardsToStaff);
        pass.Bool(ref leaveLoaningOutPlayersToStaff);
        pass.Code(ref matchSpeed, sizeof(int));
        pass.Code(ref highlightMode, sizeof(int));
        pass.Int32(ref reviewScoreOneYearAgo);
        pass.Int32(ref reviewScoreTwoYearsAgo);
        userMessageData.PassFields(pass);
        userMoraleData.PassFields(pass);
    }

    private void PassLoans(RecordPass pass)
    {
        pass.Records(loanedPlayerData, sizeof(int));
        pass.Records(loanOffers, sizeof(int));
        pass.Records(monthlyLeagueAwards, sizeof(int));
        foreach (ref var progress in achievementProgress.AsSpan())
            (progress ??= new PVXAchievement()).PassFields(pass);
        diary.PassFields(pass);
    }

    private void PassMoney(RecordPass pass)
    {
        pass.Int32(ref coinsEarnedTodayViaAds);
        pass.Int32(ref priceFansAreUsedTo);
        pass.Int32(ref lastDividend);
        var salary = DirectorSalary;
        pass.Int32(ref salary);
        DirectorSalary = salary;
        pass.Int32(ref _overdraftLimit);
        var expiry = Write(overdraftExpiryDate);
        pass.Text(ref expiry);
        if (expiry.Length > 0) TryReadDate(expiry, out overdraftExpiryDate);
        pass.Int32(ref _bankLoanOutstanding);
        pass.Int32(ref _bankLoanMonthlyPayment);
        pass.Int32(ref _bankLoanInterestRate);
        pass.Int32(ref _adminFundsRecieved);
    }

    private void PassTactics(RecordPass pass)
    {
        pass.Code(ref _managerHireConditions);
        pass.Bool(ref recievePlayerRecommendations);
        pass.Bool(ref handleTransferListings);
        pass.Code(ref youthGenerationFormation);
        pass.Bool(ref watchU23Matches);
        pass.Float(ref transferOfferCutOffVal);
        pass.SByte(ref sportingDirectorStyle);
        pass.Int32(ref managerModeWages);
        pass.Code(ref userFormation);
        pass.Code(ref userShootingTactic);
        pass.Code(ref userFinal3rdTactic);
        pass.Code(ref userExploitTactic);
        pass.Code(ref userMentality);
        pass.Code(ref userDefTactic);
        pass.SByte(ref lastMatchPlaystyle);
        pass.Code(ref lastMatchFormation);
        pass.Code(ref lastMatchShootingTactic);
        pass.Code(ref lastMatchFinal3rdTactic);
        pass.Code(ref lastMatchExploitTactic);
        pass.Code(ref lastMatchMentality);
        pass.Code(ref lastMatchDefTactic);
    }
}
