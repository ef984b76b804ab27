#include "foundation/Game.h"

#include <algorithm>

#include "engine/assets/Resources.h"
#include "engine/base/Preferences.h"
#include "engine/scene/Guard.h"
#include "foundation/AppSettings.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

namespace {

std::unique_ptr<Game> instance;
bool isBeingMade = false;

}  // namespace

Game& Game::Instance() {
  if (instance) return *instance;
  if (isBeingMade) throw GameError("the game's root was asked for while it is being made");
  const During during(isBeingMade);
  instance.reset(new Game);
  return *instance;
}

bool Game::Exists() { return instance != nullptr; }

void Game::Reset() {
  AnyInstalled::EndAll();  // while the root still stands: managers detach from each other through it
  if (instance) instance->EndOwned();
  instance = nullptr;
}

Game::Game()
    : cameraUtil(AppSettings::kScreenTargetWidthWorldUnits, AppSettings::kScreenTargetHeightWorldUnits, true,
                 CanvasUtil::RefreshCanvas()) {
  Guard(nullptr, [this] {
    const auto file = Resources::Load<TextAsset>("settings");
    if (file) Owned<InstalledSettings>() = FromJson<InstalledSettings>(file->text);
  });
  cameraUtil.ConfigureCamera();
  constexpr const char* kKey = "showChatMessagesInLevel";
  if (Preferences::HasKey(kKey)) showChatMessagesInLevel = Preferences::GetInt(kKey) != 0;
}

Game::~Game() = default;

size_t Game::NewOwnedIndex() {
  static size_t count = 0;
  return count++;
}

void Game::Own(size_t index, std::shared_ptr<void> state) {
  owned.resize(std::max(owned.size(), index + 1));
  owned[index] = std::move(state);
  ownedInOrder.push_back(index);
}

// The newest first, since it may use the older ones to the last.
void Game::EndOwned() {
  while (!ownedInOrder.empty()) {
    const std::shared_ptr<void> newest = std::move(owned[ownedInOrder.back()]);
    ownedInOrder.pop_back();
  }
}

AssetSelecter& Game::AssetSelecter() { return assetSelecter; }

CameraUtil& Game::CameraUtil() { return cameraUtil; }

void Game::Update() {
  if (GoogleMobileAdsEngine()) GoogleMobileAdsEngine.Update();
  IronSourceEngine.Update();
  IAPEngine.Update();
  FlashEventManager.Update();
  QuestEventManager.Update();
  NakamaCache.Update();
  // The player and the level are there from the first frame, whoever asks for them.
  if (LocalPlayer()) LocalPlayer.Update();
  Wallet.Update();
  SizzlePassManager.Update();
  if (LevelPlay()) LevelPlay.Update();
  stateMachine.Update();
}

void Game::FixedUpdate() { LevelPlay.FixedUpdate(); }

void Game::Open(const PopUp& popUp) {
  popUps.push_back(&popUp);
  if (popUp.style.isPresented) onWindowOpened.Raise(popUp.Name());
  if (popUp.style.isAnnounced) observers.Raise(&IGameObserver::OnModalShow);
}

void Game::Close(const PopUp& popUp) {
  std::erase(popUps, &popUp);
  if (popUp.style.isAnnounced) observers.Raise(&IGameObserver::OnModalHide);
}

Ref<const Lifetime> Game::FrontWindow() const {
  const auto front = std::find_if(popUps.rbegin(), popUps.rend(), [](const PopUp* popUp) { return popUp->IsWindow(); });
  return front == popUps.rend() ? nullptr : (*front)->Showing();
}

bool Game::ModalIsVisible() const {
  return std::any_of(popUps.begin(), popUps.end(), [](const PopUp* popUp) { return popUp->TakesTouches(); });
}

int Game::VisibleModalCount() const {
  return static_cast<int>(
      std::count_if(popUps.begin(), popUps.end(), [](const PopUp* popUp) { return popUp->IsCounted(); }));
}

void Game::ResetVisibleModalCount() {
  std::erase_if(popUps, [](const PopUp* popUp) { return popUp->style.isAnnounced; });
}

}  // namespace Corvana::Casual
