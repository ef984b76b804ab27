#include "support/ModalSurveyBehaviour.h"

#include "data/player/GameSparksPlayer.h"
#include "engine/base/Preferences.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "platform/analytics/FirebaseHelper.h"
#include "wallet/RewardFlights.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {

namespace {

constexpr const char* kShowSurveyOffers = "showSurveyOffers";
constexpr const char* kLastSurveyCompletedId = "lastSurveyCompletedID";
constexpr const char* kLastSurveySeenId = "lastSurveySeenID";
constexpr const char* kLastLevelSurveySeen = "lastLevelSurveySeen";
constexpr const char* kRemainingShowPattern = "remainingShowPattern";  // the gaps in levels that are still to come
constexpr const char* kSurveyPopupShownCount = "surveyPopupShownCount";

}  // namespace

COMPONENT(ModalSurveyBehaviour)

void ModalSurveyBehaviour::Answer::Describe(Binder& b) { FIELDS(Answer, row, whenChosen, text); }

void ModalSurveyBehaviour::Describe(Binder& b) {
  using T = ModalSurveyBehaviour;
  FIELDS(T, entryPage, questionPage, showMeOffersLikeThis, shortQuestionsText, claimAmountText, questionTitle,
         questionText, nextButton, claimButton);
  b.Field("answer", &T::answers);
  OPERATIONS(T, OnStartSurveyButtonPressed, OnAnswerSelected, OnNextQuestionButtonPressed, OnClaimButtonPressed,
             OnCloseButtonPressed);
}

// --- When it comes

bool ModalSurveyBehaviour::TakeShowing(const RemoteConfigSurvey& survey) {
  const int level = Game::Instance().LocalPlayer()->Level();
  if (!survey.available || survey.questionAnswers.empty() || level < survey.levelStart) return false;
  if (Preferences::GetInt(kShowSurveyOffers, 1) != 1) return false;
  if (Preferences::GetInt(kLastSurveyCompletedId, -1) == survey.surveyID) return false;

  std::vector<int> gaps = survey.repeatPattern;
  if (Preferences::GetInt(kLastSurveySeenId, -1) == survey.surveyID) {
    gaps = FromJson<std::vector<int>>(Preferences::GetText(kRemainingShowPattern, "[]"));
    if (gaps.empty() || level < Preferences::GetInt(kLastLevelSurveySeen, -1) + gaps.front()) return false;
    gaps.erase(gaps.begin());
  }
  Preferences::SetInt(kLastSurveySeenId, survey.surveyID);
  Preferences::SetInt(kLastLevelSurveySeen, level);
  Preferences::SetText(kRemainingShowPattern, ToJson(gaps));
  Preferences::SetInt(kSurveyPopupShownCount, Preferences::GetInt(kSurveyPopupShownCount) + 1);
  Preferences::Flush();
  return true;
}

void ModalSurveyBehaviour::ShowIfNecessary() {
  if (!TakeShowing(RemoteConfigSurvey())) return;
  Menu& menu = *Game::Instance().Menu();
  if (auto* modal = menu.MakeIfAbsent(menu.modalSurveyBehaviour, {"home", "modalSurvey", 1})) modal->Show();
}

// --- The pages

void ModalSurveyBehaviour::Show() {
  if (popUp.Show([this] { OnCloseButtonPressed(); })) ShowEntryPage();
}

void ModalSurveyBehaviour::ShowEntryPage() {
  entryPage->SetActive(true);
  questionPage->SetActive(false);
  selectedAnswers.clear();
  shortQuestionsText->SetParameter(std::to_string(survey.questionAnswers.size()));
  claimAmountText->text = std::to_string(survey.reward);
  showMeOffersLikeThis->SetValue(true);
}

void ModalSurveyBehaviour::ShowQuestionIndex(int questionIndex) {
  const size_t index = static_cast<size_t>(questionIndex), count = survey.questionAnswers.size();
  const QuestionAnswers& question = survey.questionAnswers.at(index);
  currentQuestion = questionIndex;
  selectedAnswer = -1;
  entryPage->SetActive(false);
  questionPage->SetActive(true);
  questionTitle->SetParameter(std::to_string(index + 1) + "/" + std::to_string(count));
  questionText->Say(question.question);
  for (size_t i = 0; i < answers.size(); ++i) {
    const bool exists = i < question.answers.size();
    answers[i].row->SetActive(exists);
    answers[i].whenChosen->SetActive(false);
    if (exists) answers[i].text->Say(question.answers[i]);
  }
  const bool isLast = index + 1 == count;
  claimButton->Owner().SetActive(isLast);
  nextButton->Owner().SetActive(!isLast);
  claimButton->SetInteractable(false);
  nextButton->SetInteractable(false);
}

void ModalSurveyBehaviour::OnAnswerSelected(int answer) {
  selectedAnswer = answer;
  for (size_t i = 0; i < answers.size(); ++i) answers[i].whenChosen->SetActive(static_cast<int>(i) == answer);
  claimButton->SetInteractable(true);
  nextButton->SetInteractable(true);
}

void ModalSurveyBehaviour::OnNextQuestionButtonPressed() {
  selectedAnswers.push_back(selectedAnswer);
  ShowQuestionIndex(currentQuestion + 1);
}

// --- The ways out

void ModalSurveyBehaviour::StoreOfferSwitch() {
  Preferences::SetInt(kShowSurveyOffers, showMeOffersLikeThis->Value() ? 1 : 0);
}

void ModalSurveyBehaviour::OnClaimButtonPressed() {
  const Vec3 from = claimButton->Owner().WorldPosition();
  if (!popUp.Hide()) return;
  selectedAnswers.push_back(selectedAnswer);
  const Crate reward{.hardCurrency = survey.reward};
  const bool isPaid = Game::Instance().Wallet()->Grant(reward, [this] {
    StoreOfferSwitch();
    Preferences::SetInt(kLastSurveyCompletedId, survey.surveyID);
  });
  if (!isPaid) return;
  RewardFlights::Fly(reward, from);
  FirebaseHelper::LogSurveyPopupResult(survey.surveyID, Preferences::GetInt(kSurveyPopupShownCount), true,
                                       selectedAnswers);
  FirebaseHelper::LogPlayerWalletEvent("surveyReward");
  FirebaseHelper::LogEarnVirtualCurrencyEvent(survey.reward, "surveyReward", "hc");
}

void ModalSurveyBehaviour::OnCloseButtonPressed() {
  if (!popUp.Hide()) return;
  StoreOfferSwitch();
  Preferences::Flush();
  FirebaseHelper::LogSurveyPopupResult(survey.surveyID, Preferences::GetInt(kSurveyPopupShownCount), false, {});
}

}  // namespace Corvana::Casual
