#include "pass/PassRows.h"

#include "foundation/Game.h"
#include "menus/Menu.h"
#include "pass/PassModals.h"
#include "pass/PassRewards.h"
#include "pass/ScreenSizzlePassBehaviour.h"
#include "wallet/RewardFlights.h"
#include "wallet/RewardIcons.h"
#include "wallet/ScreenGiftOpenBehaviour.h"

namespace Corvana::Casual {

namespace {

std::string AmountOnPassCell(const SizzlePassReward& reward) {
  const RewardType kind = reward.Type();
  if (kind == RewardType::Energy) return std::to_string(reward.energy / 60) + "m";
  return IsTime(kind) ? RewardTypeBehavior::FormatRewardTime(reward.AmountOf(kind))
                      : RewardTypeBehavior::FormatAmount(reward);
}

std::string ProgressOnPassRow(const SizzlePassLevel& level) {
  return FormatIndexed("{0}/{1}", level.Progress, level.Config.size);
}

}  // namespace

// --- A reward

COMPONENT(SizzlePassRewardButtonBehaviour)

void SizzlePassRewardButtonBehaviour::Describe(Binder& b) {
  using Cell = SizzlePassRewardButtonBehaviour;
  FIELDS(Cell, isSizzlePass, animator, icon, amount, lockedMark);
  OPERATIONS(Cell, OnClickButton);
}

void SizzlePassRewardButtonBehaviour::Configure(SizzlePassSeasonPlayer& season, int newLevel) {
  const bool isSameLevel = std::exchange(level, newLevel) == newLevel;
  const SizzlePassLevel& shown = season.LevelAt(level);
  const SizzlePassReward* reward = shown.RewardOf(Track());
  Owner().SetActive(reward);
  if (!reward) return;
  DrawReward(*reward);
  lockedMark->SetActive(!season.Owns(Track()));
  if (!shown.IsCompleted() || !season.Owns(Track())) return animator->Play("Locked");
  if (!shown.IsCollected(Track())) return animator->Play("Attention");
  if (!isSameLevel || animator->CurrentState() != "TransitionToClaimedAnim") animator->Play("Claimed");
}

void SizzlePassRewardButtonBehaviour::DrawReward(const SizzlePassReward& reward) {
  icon->SetSprite(RewardIcons::Of(reward.Type()));
  amount->text = AmountOnPassCell(reward);
}

void SizzlePassRewardButtonBehaviour::OnClickButton() {
  const auto reward = ThePass().ClaimReward(level, Track());
  if (!reward) return;
  ShowClaimed(*reward);
  animator->PlayFromStart("TransitionToClaimedAnim");
  Game::Instance().AudioEngine()->PlaySoundAndForget("sfx-claim-reward-checkmark", 1, {}, 1);
}

void SizzlePassRewardButtonBehaviour::ShowClaimed(const SizzlePassReward& reward) {
  using enum RewardType;
  const RewardType kind = reward.Type();
  if (kind == Present || kind == PuzzleCg)
    return Game::Instance().Menu()->screenGiftOpenGift->ShowGift(PassRewards::GiftOf(reward));
  if (kind == AnimCg) return;  // the picture opens by itself
  RewardFlights::Fly({kind, reward.AmountOf(kind)}, {.from = Owner().WorldPosition(), .showAmount = false});
}

// --- The main reward

COMPONENT(SizzlePassSeasonMainRewardButtonBehaviour)

void SizzlePassSeasonMainRewardButtonBehaviour::Describe(Binder& b) {
  using MainReward = SizzlePassSeasonMainRewardButtonBehaviour;
  FIELDS(MainReward, stateNeedToUnlockSizzlePass, stateNeedToPassLastLevel, stateClaimable, stateClaimed);
  OPERATIONS(MainReward, OnButtonClaimRewardPressed);
}

void SizzlePassSeasonMainRewardButtonBehaviour::Configure(const SizzlePassSeasonPlayer& season) {
  const bool isBought = season.Owns(PassTrack::Sizzle);
  stateNeedToUnlockSizzlePass->SetActive(!isBought);
  stateNeedToPassLastLevel->SetActive(isBought && !season->SeasonFinished);
  stateClaimable->SetActive(season.MainRewardIsClaimable());
  stateClaimed->SetActive(isBought && season->SeasonFinished && season->MainRewardClaimed);
}

void SizzlePassSeasonMainRewardButtonBehaviour::OnButtonClaimRewardPressed() {
  if (const auto gift = ThePass().ClaimMainReward()) Game::Instance().Menu()->screenGiftOpenGift->ShowGift(*gift);
}

// --- Skipping

COMPONENT(SizzlePassSkipLevelBehaviour)

void SizzlePassSkipLevelBehaviour::Describe(Binder& b) {
  FIELDS(SizzlePassSkipLevelBehaviour, coinVisual, gemVisual, price);
  OPERATIONS(SizzlePassSkipLevelBehaviour, OnButtonClicked);
}

void SizzlePassSkipLevelBehaviour::Configure(int newLevel, bool isBeingFilled) {
  const SizzlePassSkipLevel& skip = ThePass().Config().skipLevel;
  level = newLevel;
  Owner().SetActive(isBeingFilled && skip.active);
  coinVisual->SetActive(!skip.CostsGems());
  gemVisual->SetActive(skip.CostsGems());
  price->text = std::to_string(skip.price);
}

void SizzlePassSkipLevelBehaviour::OnButtonClicked() { ModalSizzlePassSkipLevelConfirmation::Show(level); }

// --- A row

COMPONENT(SizzlePassSectionBehaviour)

void SizzlePassSectionBehaviour::LevelRow::Describe(Binder& b) {
  FIELDS(LevelRow, skipLevelButton, freeRewardButton, sizzleRewardButton, separator, rankBarBottom, rankPassed,
         rankNotPassed, rankNotPassedText, progressText, darkFree, darkSizzle, fillContentTop, fillContentBottom);
}

void SizzlePassSectionBehaviour::Describe(Binder& b) {
  using Section = SizzlePassSectionBehaviour;
  FIELDS(Section, topHeadersHierarchy, levelHierarchy, mainRewardHierarchy, bottomEmptySpaceHierarchy,
         topHeadersDarkSizzle, mainRewardDark, mainRewardButton, levelRow);
  OPERATIONS(Section, OnButtonActivateSizzlePassPressed);
}

void SizzlePassSectionBehaviour::ScrollCellIndex(int newIndex) {
  index = newIndex;
  ConfigureSection();
}

void SizzlePassSectionBehaviour::Update() {
  if (ThePass().HasReadySeason() && levelRow.separator->IsActiveInHierarchy())
    levelRow.progressText->text = ProgressOnPassRow(ThePass().CurrentSeasonPlayer()->CurrentLevel());
}

void SizzlePassSectionBehaviour::ConfigureSection() {
  if (!ThePass().HasReadySeason() || !Owner().IsActiveInHierarchy()) return;
  SizzlePassSeasonPlayer& season = *ThePass().CurrentSeasonPlayer();
  const int level = index - 1;
  topHeadersHierarchy->SetActive(level < 0);
  levelHierarchy->SetActive(level >= 0 && level < season->LevelsCount);
  mainRewardHierarchy->SetActive(level == season->LevelsCount);
  bottomEmptySpaceHierarchy->SetActive(level > season->LevelsCount);

  topHeadersDarkSizzle->SetActive(!season.Owns(PassTrack::Sizzle));
  mainRewardDark->SetActive(!season->SeasonFinished || !season.Owns(PassTrack::Sizzle));
  if (mainRewardHierarchy->IsActive()) mainRewardButton->Configure(season);
  if (levelHierarchy->IsActive()) ConfigureLevel(season, season.LevelAt(level));
}

void SizzlePassSectionBehaviour::ConfigureLevel(SizzlePassSeasonPlayer& season, const SizzlePassLevel& level) {
  const bool isFull = level.IsCompleted();
  const bool isBeingFilled = level.Level == season->CurrentLevel && !season->SeasonFinished;
  levelRow.skipLevelButton->Configure(level.Level, isBeingFilled);
  levelRow.separator->SetActive(isBeingFilled);
  levelRow.progressText->text = ProgressOnPassRow(level);
  levelRow.rankBarBottom->SetActive(level.Level != season.LastLevel());
  levelRow.fillContentTop->SetActive(isFull);
  levelRow.fillContentBottom->SetActive(isFull);
  levelRow.rankPassed->SetActive(isFull);
  levelRow.rankNotPassed->SetActive(!isFull);
  levelRow.rankNotPassedText->text = std::to_string(level.Level + 1);
  levelRow.darkFree->SetActive(!isFull);
  levelRow.darkSizzle->SetActive(!isFull || !season.Owns(PassTrack::Sizzle));
  levelRow.freeRewardButton->Configure(season, level.Level);
  levelRow.sizzleRewardButton->Configure(season, level.Level);
}

void SizzlePassSectionBehaviour::OnButtonActivateSizzlePassPressed() { ScreenSizzlePassPromoBehaviour::Open(); }

}  // namespace Corvana::Casual
