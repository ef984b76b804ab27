#pragma once

#include <vector>

#include "album/animated/AnimCgDetails.h"
#include "album/puzzle/PlayerPuzzleCgs.h"
#include "album/screen/AlbumTabs.h"
#include "album/voices/VoiceoverList.h"
#include "characters/PlayerNpcMatches.h"
#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "engine/ui/RecyclingList.h"
#include "foundation/AndroidHelperBehaviour.h"
#include "foundation/ITabScreen.h"

namespace Corvana::Casual {

// The album's tab: the overview with the characters and the puzzle pictures, and the pictures of one character.
class ScreenAlbumBehaviour : public StagioBaseComponent,
                             public ITabScreen,
                             public IPlayerNpcMatchesObserver,
                             public IPlayerPuzzleCgsObserver,
                             public IAndroidHelperObserver {
 public:
  void ShowTab(bool) override;
  void HideTab(bool) override;
  void OpenFromChat(PlayerNpcMatch& match);  // her pictures; the way back leads to the chat
  void ShowAlbumDetails(PlayerNpcMatch& match, bool isFromChat);
  void ShowAnimatedPicture(int cgId);
  void ShowAlbumOverview();
  void OnClickButtonBack();

  // --- For the cells
  PlayerNpcMatch* MatchAt(int position) const;  // the oldest first; none for a place that is still free
  PlayerNpcMatch* ShownMatch() const { return matchDataSelected.Get(); }
  bool ShowsVoices() const { return overviewTabs->CurrentTab() == CollectionType::Voiceovers; }  // in the overview

  void Created();
  static void Describe(Binder& b);

 private:
  void ShowOverviewTab(CollectionType tab);
  void ConfigureAlbumOverview();
  void DrawPuzzleCgs();
  void DrawNpcAlbum();  // her new pictures count as seen then
  void DrawAnimCgs();
  void ShowNpcTab(CollectionType tab);
  void ShowDetails(bool isPicture);  // else of a character
  void Silence();

  void OnMatchesAreReady() override { ConfigureAlbumOverview(); }
  void OnNewMatch(PlayerNpcMatch*) override { ConfigureAlbumOverview(); }
  void OnMatchRemoved() override;
  void OnIsReady() override { DrawPuzzleCgs(); }
  void OnBackButtonPressed() override;

  Ref<Animator> animator;
  Ref<AlbumTabs> overviewTabs, npcTabs;
  Ref<RecyclingList> contentOverview, contentPuzzleCg, contentAnimCg, contentDetails;
  Ref<VoiceoverList> voiceovers;
  Ref<AnimCgDetails> animCgDetails;
  Ref<Image> avatarImage;
  Ref<Label> textName;
  Ref<Node> npcAvatarAndName, vipOutline;
  Ref<Node> animCgHeader;  // over a picture of this month

  std::vector<Ref<PlayerNpcMatch>> matches;  // the oldest first
  Ref<PlayerNpcMatch> matchDataSelected;     // whose details are shown; none in the overview
  bool cameFromChat = false;
};

// On the album's tab: the new pictures, and the parts that were won.
class TabAlbumsBadgeBehaviour : public StagioBaseComponent,
                                public IPlayerNpcMatchesObserver,
                                public IPlayerPuzzleCgsObserver {
 public:
  void UpdateBadge();

  void Created();
  void Enabled() { UpdateBadge(); }
  static void Describe(Binder& b);

 private:
  void OnMatchesAreReady() override { UpdateBadge(); }
  void OnMatchRemoved() override { UpdateBadge(); }
  void OnMatchUpdated(PlayerNpcMatch*) override { UpdateBadge(); }
  void OnUnlockedPuzzlePart(PuzzlePart) override { UpdateBadge(); }
  void OnPartsSeen() override { UpdateBadge(); }

  Ref<Node> badge;
  Ref<Label> textAmount;
  bool countsMatches = true;  // else only the parts
};

}  // namespace Corvana::Casual
