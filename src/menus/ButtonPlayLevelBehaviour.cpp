#include "menus/ButtonPlayLevelBehaviour.h"

#include "data/database/DataAdapter.h"
#include "foundation/Game.h"
#include "level/play/LevelAnalytics.h"
#include "level/play/LevelPlay.h"
#include "level/screens/ScreenPreLevelBehaviour.h"
#include "menus/ScreenLastLevelReachedBehaviour.h"
#include "platform/analytics/SingularHelper.h"
#include "wallet/ScreenOutOfLivesBehaviour.h"

namespace Corvana::Casual {

COMPONENT(ButtonPlayLevelBehaviour)

namespace {

std::shared_ptr<LevelVersion> NextLevelVersion() {
  const auto next = GameSparksChallenge::ForNextLevel();
  if (next->levelVersionGUID.empty()) return nullptr;
  auto version = Game::Instance().DataAdapter()->LevelVersionStore().Load(Guid::Parse(next->levelVersionGUID));
  if (version) version->SetPosition(next->levelPosition);
  return version;
}

}  // namespace

void ButtonPlayLevelBehaviour::Describe(Binder& b) {
  b.OptionalField("rankText", &ButtonPlayLevelBehaviour::rankText);
  b.Operation("OnClickButton", &ButtonPlayLevelBehaviour::OnClickButton);
}

void ButtonPlayLevelBehaviour::Created() { Game::Instance().LocalPlayer()->Attach(*this); }

void ButtonPlayLevelBehaviour::UpdateRankLabel() {
  if (!rankText) return;
  Game& game = Game::Instance();
  const int rank = game.LocalPlayer()->Level(), cap = game.GetCurrentLevelList()->GetLevelCapForCurrentVersion();
  rankText->SetParameter(std::to_string(cap < 1 || cap > rank ? rank + 1 : cap));
}

// A level that can't be read is left out on the way; only when none follows it has the player come to the end.
bool ButtonPlayLevelBehaviour::AllLevelsAreWon() {
  const Challenge next = GameSparksChallenge::ForNextLevel();
  const int won = Game::Instance().LocalPlayer()->Level();
  return next->levelPosition <= won || (next->levelVersionGUID.empty() && !GameSparksChallenge::ForLevelAfter(won));
}

void ButtonPlayLevelBehaviour::OnClickButton() {
  Game& game = Game::Instance();
  game.AudioEngine()->PlaySound("sfx-button");
  if (game.ModalIsVisible()) return;
  if (!ScreenOutOfLivesBehaviour::MayPlay()) return ScreenOutOfLivesBehaviour::Open(nullptr);
  if (AllLevelsAreWon()) return void(ScreenLastLevelReachedBehaviour::Open("screenLastLevelReached"));
  const auto version = game.LocalPlayer()->Level() > 0 ? NextLevelVersion() : nullptr;
  if (!version) return LoadLevel();  // the very first level; or one that can't be read, which the loader will tell
  ScreenPreLevelBehaviour::Open(*version, WhileAlive(this, &ButtonPlayLevelBehaviour::LoadLevel));
}

void ButtonPlayLevelBehaviour::LoadLevel() {
  Game& game = Game::Instance();
  if (game.LocalPlayer()->Level() == 0) game.FirebaseEngine()->LogEvent("tutorial_playLevel");
  const Challenge challenge = GameSparksChallenge::ForNextLevel();
  LogStart(challenge->levelPosition);
  onClickCallback ? onClickCallback(challenge) : game.LevelPlay()->Initialize(challenge);
}

void ButtonPlayLevelBehaviour::LogStart(int position) {
  constexpr int kTutorialLevels = 3;
  Game& game = Game::Instance();
  if (position <= kTutorialLevels && !game.DataAdapter()->PlayerStore().CompletedTutorial(position)) {
    game.FirebaseEngine()->LogEvent("tutorial_level" + std::to_string(position) + "Started");
    if (position == 1) SingularHelper::LogTutorialStarted();
  }
  LevelAnalytics::LogStart(position);
}

}  // namespace Corvana::Casual
