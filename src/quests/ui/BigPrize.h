// The big prize of a quest event: the button that shows it and pays it, the pop-up that tells what is in it, and the
// offer of the puzzle part in it.
#pragma once

#include <vector>

#include "album/puzzle/SimplePuzzlePieceBehavior.h"
#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "foundation/PopUp.h"
#include "quests/PlayerQuestEvent.h"

namespace Corvana::Casual {

// The whole picture, with the half that is the prize outlined.
class PuzzlePrizeView : public StagioBaseComponent {
 public:
  void Show(std::optional<PuzzlePart> part);  // none hides it
  SimplePuzzlePieceBehavior& Piece(PuzzlePart part) const {
    return part.part == 1 ? *topPuzzlePiece : *bottomPuzzlePiece;
  }
  static void Describe(Binder& b);

 private:
  Ref<Image> whole;
  Ref<SimplePuzzlePieceBehavior> topPuzzlePiece, bottomPuzzlePiece;
};

class ButtonBigQuestEventReward : public StagioBaseComponent {
 public:
  void Show(PlayerQuestEvent& event, Ref<Animator> newPictureButton);
  void OnClickButton();  // claims the prize, or tells what it is
  void ClaimAutomatically();
  bool PartWasBought() const;  // that of the prize, since it was shown
  static void Describe(Binder& b);

 private:
  void Draw();
  void Claim();
  // Once it is claimed, the event may be over and gone from the player's record.
  void FlyPuzzlePiece(PuzzlePart part);
  Steplet ShowGiftLater(SizzlePassReward prize);
  static void ShowGift(const SizzlePassReward& prize);

  Ref<Animator> animator;
  Ref<Image> progressFill;
  Ref<Label> progressText;
  Ref<Node> chest, animCgPiece;
  Ref<PuzzlePrizeView> puzzle;

  Ref<PlayerQuestEvent> playerQuestEvent;
  SizzlePassReward prize;       // as it is paid, or was
  Ref<Animator> pictureButton;  // where a puzzle part lands
  bool isAutoClaim = false;
};

// One kind of reward in the prize, with its amount.
class QuestEventBigPrizeItemDescriptionBehaviour : public StagioBaseComponent {
 public:
  void Show(RewardType kind, const SizzlePassReward& prize);
  void Hide() { Owner().SetActive(false); }
  static void Describe(Binder& b);

 private:
  Ref<Node> slot;
  Ref<Image> icon;
  Ref<Label> amount;
  Ref<PuzzlePrizeView> puzzle;
};

class ModalQuestEventBigPrizeDescription : public StagioBaseComponent {
 public:
  static void Open(const SizzlePassReward& prize, const std::string& title, const std::string& how);  // texts' names
  static bool IsOpen();
  void Hide() { popUp.Hide(); }
  static void Describe(Binder& b);

 private:
  void Show(const SizzlePassReward& prize, const std::string& title, const std::string& how);

  std::vector<Ref<QuestEventBigPrizeItemDescriptionBehaviour>> rewardItems;
  Ref<Label> titleText, howText;
  Ref<Node> prizes;  // holds them, as large as they find room
  Ref<Node> chest;   // above a single row
  PopUp popUp{*this, {.showSound = "", .hideSound = "sfx-button-cancel"}};
};

// Sells the event's puzzle part to a player who hasn't won it.
class QuestEventBuyPuzzleCGButton : public StagioBaseComponent {
 public:
  void Show(const PlayerQuestEvent& event);
  void Hide() { Owner().SetActive(false); }
  void OnClickButton();
  PuzzlePart PuzzleCgPartToBeBought() const { return part; }
  static void Describe(Binder& b);

 private:
  Ref<PuzzlePrizeView> puzzle;
  Ref<Label> puzzlePiecePriceText;
  PuzzlePart part;
};

}  // namespace Corvana::Casual
