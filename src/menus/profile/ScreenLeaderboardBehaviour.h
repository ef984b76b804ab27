#pragma once

#include <vector>

#include "engine/text/Label.h"
#include "engine/ui/ScrollView.h"
#include "foundation/PopUp.h"
#include "online/NKRecords.h"
#include "online/NakamaManagerBehaviour.h"
#include "online/social/ProfilePictureBehaviour.h"

namespace Corvana::Casual {

class LeaderboardItemBehaviour : public StagioBaseComponent {
 public:
  void Configure(const NKLeaderboardRecord& record);
  static void Describe(Binder& b);

 private:
  Ref<Label> positionText, nameText, rankText;
  Ref<ProfilePictureBehaviour> avatar;
};

// The players with the highest ranks. The list comes anew with each connection to the game server. Who is on it sees
// their own row at the bottom, too.
class ScreenLeaderboardBehaviour : public StagioBaseComponent, public INakamaManagerObserver {
 public:
  void Show();
  void Hide() { popUp.Hide(); }
  void AfterConnected() override;

  void Created();
  static void Describe(Binder& b);

 private:
  void OnLeaderboardRead(const std::vector<NKLeaderboardRecord>& records);
  void OnLeaderboardReadFailed();
  Steplet DelayedLoadLeaderboard();
  LeaderboardItemBehaviour& Row(size_t index);
  Steplet ScrollToEnd();

  Ref<ScrollView> scrollRect;
  Ref<Label> notice;                                 // as long as nobody is there
  Ref<Label> rankOfMe;                               // for whom the list is too short
  std::vector<Ref<LeaderboardItemBehaviour>> items;  // of the first three places, and the hidden template of the others
  Ref<LeaderboardItemBehaviour> itemMe;
  std::vector<Ref<LeaderboardItemBehaviour>> copies;
  Ref<Node> scrollToSceneNode;  // the player's row
  int retryCount = 0;
  PopUp popUp{*this, {.showSound = ""}};
};

}  // namespace Corvana::Casual
