// One of the three stars on the screens after a level. Its place is there first; then it turns out full or empty. After
// a win the first star that is missing is for sale, for gems or a video, until its countdown has run out.
// In templates: <post-level-star name="star2" starNumber="2"/>.
#pragma once

#include <functional>
#include <optional>

#include "config/RemoteConfigRewards.h"
#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class ScreenPostLevelStarBehavior : public StagioBaseComponent {
 public:
  static constexpr float kLandsAfter = 0.24f;  // seconds from AppearFull until the star hits its place

  void AppearFull();
  void AppearEmpty();
  void FadeOutEmptyStar();  // while the others are collected
  void Hide();              // its coins fly

  // --- The offer. Buying pays the star's coins and saves them; `onBought` is called once, and only shows them.
  struct Offer {
    RemoteConfigStarUnlock terms;
    int coins = 0;
    std::function<void()> onBought;
  };
  static bool MustShowRV(int starNumber, const RemoteConfigStarUnlock& terms);  // else it costs gems
  void AppearCountdown(Offer newOffer);                                         // the countdown doesn't run yet
  void SetCoins(int coins);                                                     // a bonus has raised them
  void StartCountdown();
  void ResumeCountdown();  // after the pause that a press makes, also one from before the start
  bool CountdownIsRunning() const { return offer && countdownStartTimeStamp && !countdownIsPaused; }
  void OnClickButton();

  void Update();
  static void Describe(Binder& b);

 private:
  std::string ItemName() const;
  bool Purchase();     // false for a player who can't afford it, or once it is no longer for sale
  void ForgetPress();  // it came to nothing: it only holds a countdown that runs already
  void WatchVideo();
  void OnVideoRewarded();
  void HandOver(int purchasesSinceVideo);
  void EndOffer();

  int starNumber = 1;
  Ref<Animator> animator;
  Ref<Button> button;
  Ref<Node> fillTransform, hcContainer, rvContainer;
  Ref<Label> textHCSceneNode, textRVSceneNode, textCoins;

  std::optional<Offer> offer;  // while it is for sale
  bool countdownIsPaused = false;
  std::optional<double> countdownStartTimeStamp;
  double countdownPauseTimeStamp = 0, lastUpdate = 0;
};

}  // namespace Corvana::Casual
