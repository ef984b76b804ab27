#pragma once

#include <vector>

#include "config/RemoteConfigPopUps.h"
#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "engine/ui/Toggle.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// A few questions about the game, for gems. A survey comes again after some levels, until the player has answered it or
// wants no more of them.
class ModalSurveyBehaviour : public StagioBaseComponent {
 public:
  static void ShowIfNecessary();

  void OnStartSurveyButtonPressed() { ShowQuestionIndex(0); }
  void OnAnswerSelected(int answer);
  void OnNextQuestionButtonPressed();
  void OnClaimButtonPressed();
  void OnCloseButtonPressed();
  static void Describe(Binder& b);

 private:
  struct Answer {
    Ref<Node> row, whenChosen;
    Ref<Label> text;
    static void Describe(Binder& b);
  };
  static bool TakeShowing(const RemoteConfigSurvey& survey);  // whether one is due, which is then used up
  void Show();
  void ShowEntryPage();
  void ShowQuestionIndex(int questionIndex);
  void StoreOfferSwitch();

  Ref<Node> entryPage, questionPage;
  Ref<Toggle> showMeOffersLikeThis;
  Ref<Label> shortQuestionsText, claimAmountText, questionTitle, questionText;
  std::vector<Answer> answers;
  Ref<Button> nextButton, claimButton;

  const RemoteConfigSurvey survey;
  int currentQuestion = 0, selectedAnswer = -1;
  std::vector<int> selectedAnswers;  // of the questions before this one
  PopUp popUp{*this, {.showSound = "sfx-woosh-in", .hideSound = "sfx-woosh-out"}};
};

}  // namespace Corvana::Casual
