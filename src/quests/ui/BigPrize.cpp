#include "quests/ui/BigPrize.h"

#include "album/PicturePrizes.h"
#include "album/puzzle/PlayerPuzzleCgs.h"
#include "engine/motion/Tween.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "foundation/SceneNodeFactory.h"
#include "foundation/TimeUtil.h"
#include "menus/Menu.h"
#include "platform/analytics/FirebaseHelper.h"
#include "quests/QuestEventManager.h"
#include "quests/ui/ModalQuestEventBehavior.h"
#include "wallet/RewardFlights.h"
#include "wallet/RewardIcons.h"
#include "wallet/ScreenGiftOpenBehaviour.h"

namespace Corvana::Casual {

namespace {

// In the order in which they are shown: pictures first, and the multiplier behind the coins.
std::vector<RewardType> KindsOfPrize(const SizzlePassReward& prize) {
  using enum RewardType;
  std::vector<RewardType> kinds;
  if (prize.animCgId > 0) kinds.push_back(AnimCg);
  if (prize.cgId > 0) kinds.push_back(PuzzleCg);
  for (const auto& [kind, amount] : prize.GetDefinedRewards()) kinds.push_back(kind);
  const auto comesBefore = [](RewardType kind) {
    return std::ranges::count(std::array{AnimCg, PuzzleCg, Gems, Coins}, kind) > 0;
  };
  if (prize.scMultiplier > 0) kinds.insert(std::ranges::find_if_not(kinds, comesBefore), WinMultiplier);
  return kinds;
}

SizzlePassReward PrizeOf(const PlayerQuestEvent& event) {
  const SizzlePassReward prize = event.questEvent.reward.value_or(SizzlePassReward(RewardAmounts()));
  return event.collectedTimeStamp == 0 ? AsPaid(prize) : prize;
}

// The values of each kind go to different events: that is how the reports read them.
void LogBigPrize(const PlayerQuestEvent& event, const SizzlePassReward& prize, bool isAutoClaim) {
  const std::string& id = event.questEvent.id;
  const auto earned = [&](const char* currency, int amount) {
    FirebaseHelper::LogEarnVirtualCurrencyEvent(amount, "liveOpsReward", currency, {.eventSource = id});
  };
  const auto claimed = [&](const char* name, int amount, int progressSeconds = 0) {
    FirebaseHelper::LogEventProgressEvent(event.firstUnlockTimeStamp.ToUtc(), name, progressSeconds,
                                          progressSeconds > 0 ? 0 : amount, id, 0);
    FirebaseHelper::LogRewardClaimedEvent(name, amount, id, event.CompletedCount() + 1, isAutoClaim, event.IsExpired(),
                                          "complete_all_tasks", 0);
  };
  FirebaseHelper::LogPlayerWalletEvent("liveOpsReward", {.eventSource = id});
  earned("hc", prize.hc);
  if (prize.sc > 0) earned("sc", prize.sc), claimed("sc", prize.sc);
  if (prize.energy > 0) earned("energy", prize.energy / 60), claimed("energy", prize.energy / 60, prize.energy);
  claimed("hc", prize.hc);
  if (prize.booster1 > 0) claimed("booster1", prize.booster1);
  if (prize.booster2 > 0) claimed("booster2", prize.booster2);
  if (prize.booster3 > 0) claimed("booster3", prize.booster3);
  if (const auto part = prize.Puzzle()) {
    const PuzzleCg* picture = Game::Instance().PlayerPuzzleCgs()->GetPuzzleCg(part->cgId);
    FirebaseHelper::LogPuzzleCgEvent(part->part, part->cgId, 2, picture ? picture->UnlockedParts() : 1, id, "event");
  }
}

}  // namespace

COMPONENT(PuzzlePrizeView)

void PuzzlePrizeView::Describe(Binder& b) { FIELDS(PuzzlePrizeView, whole, topPuzzlePiece, bottomPuzzlePiece); }

void PuzzlePrizeView::Show(std::optional<PuzzlePart> part) {
  Owner().SetActive(part.has_value());
  if (!part) return;
  whole->ShowPicture(PuzzleCg{part->cgId, {}}.GetTextureThumbnail());
  for (const auto& piece : {topPuzzlePiece, bottomPuzzlePiece}) piece->Hide();
  Piece(*part).Show(*part);
}

// --- The button

COMPONENT(ButtonBigQuestEventReward)

void ButtonBigQuestEventReward::Describe(Binder& b) {
  using Prize = ButtonBigQuestEventReward;
  FIELDS(Prize, animator, progressFill, progressText, chest, animCgPiece, puzzle);
  OPERATIONS(Prize, OnClickButton);
}

void ButtonBigQuestEventReward::Show(PlayerQuestEvent& event, Ref<Animator> newPictureButton) {
  if (playerQuestEvent != &event || event.collectedTimeStamp == 0) prize = PrizeOf(event);
  playerQuestEvent = &event;
  pictureButton = newPictureButton;
  isAutoClaim = false;
  Owner().SetActive(true);
  Draw();
}

void ButtonBigQuestEventReward::Draw() {
  const PlayerQuestEvent& event = *playerQuestEvent;
  puzzle->Show(prize.Puzzle());
  animCgPiece->SetActive(prize.cgId < 1 && prize.animCgId > 0);
  chest->SetActive(prize.cgId < 1 && prize.animCgId < 1);
  progressFill->fillAmount = event.PercentageCompleted();
  progressText->text = FormatIndexed("{0}/{1}", event.CompletedCount(), event.playerQuests.size());
  animator->Play(!event.CompletedAllQuests() ? "Default"
                 : event.BigPrizeIsWaiting() ? "CompletedUnclaimed"
                                             : "CompletedClaimed");
}

void ButtonBigQuestEventReward::ClaimAutomatically() {
  isAutoClaim = true;
  OnClickButton();
}

bool ButtonBigQuestEventReward::PartWasBought() const { return prize.Puzzle() && !PrizeOf(*playerQuestEvent).Puzzle(); }

void ButtonBigQuestEventReward::OnClickButton() {
  if (!playerQuestEvent) return;
  if (!playerQuestEvent->CompletedAllQuests()) {
    return ModalQuestEventBigPrizeDescription::Open(
        prize, "modalQuestEventBigPrizeDescription_title",
        playerQuestEvent->IsExpired() ? "questBigPrizeMissed" : "questBigPrizeHow");
  }
  if (playerQuestEvent->BigPrizeIsWaiting()) Claim();
}

void ButtonBigQuestEventReward::Claim() {
  Game& game = Game::Instance();
  QuestEventManager& manager = *game.QuestEventManager();
  PlayerQuestEvent& event = *playerQuestEvent;
  prize = PrizeOf(event);  // another device may have won the picture since this was drawn
  const bool isPaid = game.Wallet()->Grant(Crate::Of(prize, event.questEvent.id), [&] {
    event.collectedTimeStamp = TimeUtil::UnixTimeNow();
    manager.Save();
  });
  if (!isPaid) return;
  LogBigPrize(event, prize, isAutoClaim);
  game.AudioEngine()->PlaySound("sfx-button");
  manager.RaiseOnCollectableCountChanged(&event);
  Draw();
  if (prize.cgId > 0 || prize.animCgId > 0) game.AudioEngine()->PlaySound("sfx-puzzle-claim");
  if (const auto part = prize.Puzzle()) return FlyPuzzlePiece(*part);
  manager.RaiseOnCollectRewardStarted(false, false);
  ShowGift(prize);  // closes the pop-up for an animated picture; the summary must not open in front of it
  manager.RaiseOnCollectRewardCompleted(false, false);
}

void ButtonBigQuestEventReward::FlyPuzzlePiece(PuzzlePart part) {
  const auto stage = Game::Instance().QuestEventManager()->HoldTheStage();  // the gift comes before any other window
  const bool isTop = part.part == 1;
  SimplePuzzlePieceBehavior& own = puzzle->Piece(part);
  own.MakeTransparent();
  Game::Instance().QuestEventManager()->RaiseOnCollectRewardStarted(false, true);
  const std::string flight = isTop ? "flyingPuzzlePiece_topPiece_2_piece" : "flyingPuzzlePiece_bottomPiece_2_piece";
  SceneNodeFactory::CreatePool(AssetBundleManager::LoadAsset<Template>("home", flight), flight, 1);
  Node& piece = RewardFlights::SpawnInFront(flight);
  piece.GetBelow<SimplePuzzlePieceBehavior>()->Show(part);
  const Vec3 roomToRecoil{2, 0};  // or it would leave the screen
  piece.Get<FlyingSimpleRewardBehaviour>()->Show(own.Owner().WorldPosition() + roomToRecoil,
                                                 pictureButton->Owner().WorldPosition(), flight,
                                                 WhileAlive(this, [this, prize = prize, stage] {
                                                   pictureButton->PlayFromStart("Bump");
                                                   StartSteplet(ShowGiftLater(prize));
                                                 }));
}

Steplet ButtonBigQuestEventReward::ShowGiftLater(SizzlePassReward prize) {
  const auto stage = Game::Instance().QuestEventManager()->HoldTheStage();
  co_await Seconds(0.5);
  Game::Instance().QuestEventManager()->RaiseOnCollectRewardCompleted(false, true);
  ShowGift(prize);
}

void ButtonBigQuestEventReward::ShowGift(const SizzlePassReward& prize) {
  const Crate gift = Crate::Of(prize);
  const Menu& menu = *Game::Instance().Menu();
  const auto showPictures = [&menu] {
    if (menu.modalQuestEventBehavior) menu.modalQuestEventBehavior->Hide();
  };
  const bool hasAnimatedPicture = prize.animCgId > 0;
  if (!gift.Amounts().empty()) {
    menu.screenGiftOpenGift->ShowGift(gift, hasAnimatedPicture ? showPictures : std::function<void()>());
  } else if (hasAnimatedPicture) {
    showPictures();
  }
}

// --- What is in it

COMPONENT(QuestEventBigPrizeItemDescriptionBehaviour)

void QuestEventBigPrizeItemDescriptionBehaviour::Describe(Binder& b) {
  FIELDS(QuestEventBigPrizeItemDescriptionBehaviour, slot, icon, amount, puzzle);
}

void QuestEventBigPrizeItemDescriptionBehaviour::Show(RewardType kind, const SizzlePassReward& prize) {
  const bool isPuzzle = kind == RewardType::PuzzleCg;
  Owner().SetActive(true);
  puzzle->Show(isPuzzle ? prize.Puzzle() : std::nullopt);
  slot->SetActive(!isPuzzle);
  if (!isPuzzle) icon->SetSprite(RewardIcons::Of(kind));
  SizzlePassReward only(RewardAmounts::Of({{kind, prize.AmountOf(kind)}}));
  if (kind == RewardType::WinMultiplier) only.scMultiplier = prize.scMultiplier;
  amount->text = isPuzzle || kind == RewardType::AnimCg ? "" : RewardTypeBehavior::FormatAmount(only);
}

COMPONENT(ModalQuestEventBigPrizeDescription)

void ModalQuestEventBigPrizeDescription::Describe(Binder& b) {
  FIELDS(ModalQuestEventBigPrizeDescription, rewardItems, titleText, howText, prizes, chest);
  OPERATIONS(ModalQuestEventBigPrizeDescription, Hide);
}

void ModalQuestEventBigPrizeDescription::Open(const SizzlePassReward& prize, const std::string& title,
                                              const std::string& how) {
  Menu& menu = *Game::Instance().Menu();
  auto* modal =
      menu.MakeIfAbsent(menu.modalQuestEventBigPrizeDescription, {"global", "modalQuestEventBigPrizeDescription", 1});
  if (modal) modal->Show(prize, title, how);
}

bool ModalQuestEventBigPrizeDescription::IsOpen() {
  const auto modal = Game::Instance().Menu()->modalQuestEventBigPrizeDescription;
  return modal && modal->popUp.IsVisible();
}

void ModalQuestEventBigPrizeDescription::Show(const SizzlePassReward& prize, const std::string& title,
                                              const std::string& how) {
  if (!popUp.Show([this] { Hide(); })) return;
  titleText->Say(title);
  howText->Say(how);
  for (const auto& item : rewardItems) item->Hide();
  size_t row = 0;
  for (const RewardType kind : KindsOfPrize(prize)) {
    if (row < rewardItems.size()) rewardItems[row++]->Show(kind, prize);
  }
  constexpr Vec2 kCell{180, 148};
  const size_t columns = row == 4 ? 2 : std::min<size_t>(row, 3), rows = (row + 2) / 3;
  prizes->SetSize({static_cast<float>(columns) * kCell.x, static_cast<float>(row == 4 ? 2 : rows) * kCell.y});
  prizes->SetScale(columns < 2 ? 2 : columns == 2 ? 1.4f : 1);
  chest->SetActive(row == 3);
}

// --- Its puzzle part for sale

COMPONENT(QuestEventBuyPuzzleCGButton)

void QuestEventBuyPuzzleCGButton::Describe(Binder& b) {
  FIELDS(QuestEventBuyPuzzleCGButton, puzzle, puzzlePiecePriceText);
  OPERATIONS(QuestEventBuyPuzzleCGButton, OnClickButton);
}

void QuestEventBuyPuzzleCGButton::Show(const PlayerQuestEvent& event) {
  part = PrizeOf(event).Puzzle().value_or(PuzzlePart());
  Owner().SetActive(true);
  puzzle->Show(part);
  puzzlePiecePriceText->text = std::to_string(Game::Instance().PlayerPuzzleCgs()->PriceOf({part}));
}

void QuestEventBuyPuzzleCGButton::OnClickButton() { Game::Instance().PlayerPuzzleCgs()->BuyParts({part}); }

}  // namespace Corvana::Casual
