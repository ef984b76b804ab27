#pragma once

#include <string>

#include "dating/cards/NpcWin.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// Why the match screen opens.
struct MatchOccasion {
  bool forceReloadSwipeDeck = false;  // the swipe screen begins with its first card again
  bool isRedirectedFromDlc = false;   // another character's continuation asked for her
};

// Two characters who are sold together, with one reward for both.
struct NpcBundle {
  std::string id;
  int npc1 = -1, npc2 = -1;
  int energyMinutes = 0, hc = 0;
};

// "She likes you too": it shows a character who was just won, lets her reward fly, and leads into her conversation by
// itself. Only the cross-promotion character waits for one of two buttons. The menu holds a regular and a premium one.
//
//   ScreenSwipeUIMatchBehaviour::Present(npc);         // a gift: wins her, with her reward, and shows it
class ScreenSwipeUIMatchBehaviour : public StagioBaseComponent {
 public:
  static void Celebrate(const NpcWin& win, const std::string& picture, const MatchOccasion& occasion = {});
  static void Present(const Npc& npc, const MatchOccasion& occasion = {});
  // Wins both, and shows those who were not yet matched in turn. It ends in the overview of the chats.
  static void Present(const NpcBundle& bundle);

  void OnCloseButtonClick();
  void OnMatchButtonClick();
  static void Describe(Binder& b);

 private:
  static ScreenSwipeUIMatchBehaviour* Instance(bool isPremium);
  void Show(const NpcWin& win, const std::string& picture, const MatchOccasion& newOccasion);
  Steplet ShowMatch(NpcWin win);
  Steplet DelayedDisappear(NpcWin win);
  Steplet ShowBundle(std::vector<NpcWin> wins);
  Steplet DelayChatEntry();
  void HideWhatLiesBelow() const;
  void FlyEnergy(NpcWin& win) const;
  void FlyGems(NpcWin& win) const;
  Steplet SpawnBooster(RewardType type, int numberToSpawn);

  Ref<Label> textMatch;
  Ref<Image> imageProfile;
  Ref<class NpcRewardMarksBehaviour> rewardMarks;
  Ref<Node> energyTabObject, gemsTabObject;  // where the reward lands; shown only with one
  Ref<Node> buttons;

  PopUp popUp{*this, {.isAnnounced = false, .appearDelay = 0.3, .showSound = "", .hideSound = ""}};
  PopUp chatEntry{*this, PopUpStyle::Lock()};  // until her story begins
  MatchOccasion occasion;
  Ref<PlayerNpcMatch> lastMatch;
};

}  // namespace Corvana::Casual
