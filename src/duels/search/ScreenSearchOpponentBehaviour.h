// Every duel begins here. The player's side stands on the left; on the right, faces go by until an opponent is found.
// The screen chooses the level, has an opponent sought for it (IChallengeNegotiator), shows where the duel takes place,
// and starts it.
#pragma once

#include <memory>
#include <string>

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "foundation/PopUp.h"
#include "level/duel/Arena.h"
#include "level/duel/IChallengeNegotiator.h"
#include "online/social/ProfilePictureBehaviour.h"

namespace Corvana::Casual {

struct BoosterType;

// What the developers' tools may put in place of the search for a person (Game::Owned), unless it answers none.
struct OtherSearch {
  std::function<std::unique_ptr<IChallengeNegotiator>(const DuelWish&)> make;
};

class ScreenSearchOpponentBehaviour : public StagioBaseComponent, private IChallengeNegotiatorObserver {
 public:
  // For a duel in that arena. Without a booster the first one is at stake.
  void Search(const Arena& arena, const BoosterType* boosterType);
  void Search(std::shared_ptr<LevelVersion> levelVersion);  // in that level, and the player begins
  void OnClickButtonBack();
  void LevelVersionLoadCallback(const LevelVersions& result);  // for a LevelVersionStore: the last one is to be played

  // Whether the level at that position may be played now: the two lessons first; then the arena's levels one after the
  // other, and any of them once all are won.
  static bool IsNext(int position, const Arena& arena, int lessonsDone, int arenaLevelIndex);

  // Counts the stakes of both sides down, and starts the level. Every arena is free at present, and nothing shows it.
  Steplet DelayedStakeTransfer();

  static void Describe(Binder& b);

 private:
  void Search(const Arena& arena, std::shared_ptr<LevelVersion> levelVersion, const BoosterType* boosterType);
  void ShowSides();
  bool IsLesson() const { return !tutorialCompleted1 || !tutorialCompleted2; }

  Steplet DelayedStartSearch(std::shared_ptr<LevelVersion> levelVersion);
  void ChooseLevel();
  Steplet HideBackButton(std::string state);

  void OnChallengeIsReady(std::shared_ptr<GameSparksChallenge> challenge) override;
  void OnChallengeNegotiationFailed() override;
  Steplet DelayedFoundOpponent();
  Steplet DelayedDisableScrollingAvatars();
  Steplet DelayedLoadLevel();
  Steplet ShowLevelInArena();
  void StartLevel();
  void EndSearch(std::string_view reason);  // by itself; a text's key
  void GoHome();
  void Hide();

  Steplet DelayedPlayFindOpponentAudio();
  Steplet DelayedPlayOpponentFoundAudio();
  void StopOpponentFindAudio();

  Ref<Animator> remoteRankAnimator, remoteAvatarAnimator, buttonBackAnimator, mapNameAnimator;
  Ref<Button> buttonBack;
  Ref<Node> remoteScrollingAvatars;
  Ref<Image> logoArena;
  Ref<ProfilePictureBehaviour> localAvatar, remoteAvatar;
  Ref<Label> textArena, textMapName, localTextRank, localTextCoins, remoteTextName, remoteTextRank, remoteTextCoins;

  const Arena* arena = nullptr;  // that is searched in; none before the first search
  DuelWish wish;
  std::unique_ptr<IChallengeNegotiator> negotiator;  // while an opponent is sought
  std::shared_ptr<GameSparksChallenge> challenge;    // once there is one
  bool tutorialCompleted1 = false, tutorialCompleted2 = false;
  double searchStartedTimeStamp = 0;
  StepletHandle playSearchOpponentAudioRoutine;
  PopUp popUp{*this, {.showSound = "", .hideSound = ""}};
};

}  // namespace Corvana::Casual
