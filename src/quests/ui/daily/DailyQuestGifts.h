// The three daily gifts of the daily quests' pop-up.
#pragma once

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"
#include "quests/daily/QuestManager.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {

// Gems that fly to their counter, or with boosters a crate of both. `mark` notes the claim, which is saved with it.
// False if it can't be paid now.
bool PayDailyReward(int gems, int boosters, Vec3 from, double flightDelay, const Wallet::Mark& mark);

class ButtonGiftBehaviour : public StagioBaseComponent, public IQuestManagerObserver {
 public:
  void Configure(int newGiftIndex, int newGems, int newBoosters);
  void OnClickButton();
  static std::string FormatTimeSpanString(DateTime::Span timeSpan, bool shortFormatting);

  void Created();
  void Update();
  static void Describe(Binder& b);

 private:
  void Draw();
  void OnCollectableCountChanged(int) override { Draw(); }

  Ref<Animator> animator;
  Ref<Label> textTimeRemaining;
  Ref<Image> image;
  int giftIndex = 0, gems = 0, boosters = 0;
  bool isWaiting = false;
};

}  // namespace Corvana::Casual
