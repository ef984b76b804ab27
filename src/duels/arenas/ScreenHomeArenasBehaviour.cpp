#include "duels/arenas/ScreenHomeArenasBehaviour.h"

#include "data/player/GameSparksPlayer.h"
#include "duels/home/HomeWorldCameraBehaviour.h"
#include "duels/home/ScreenHomeBehaviour.h"
#include "engine/draw/SeenBy.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"
#include "menus/start/AppStart.h"

namespace Corvana::Casual {

COMPONENT(ScreenHomeArenasBehaviour)

namespace {

TemplateRef OfHome(std::string_view name) { return AssetBundleManager::LoadAsset<Template>("home", name); }

template <class Screen>
Ref<Screen> MakeHomeScreen(std::string_view name) {
  return CanvasUtil::InstantiateSceneNode(OfHome(name), 0, true).Get<Screen>();
}

template <class Screen>
void DestroyScreen(const Ref<Screen>& screen) {
  if (screen) screen->Owner().Destroy();
}

// The main interface is away as long as this stands. Whatever ends a sequence brings it back, also the end of the
// screen that plays it.
class WithoutMainInterface {
 public:
  WithoutMainInterface(ScreenHomeArenasBehaviour& screen, PopUp& lock) : screen(&screen), lock(lock) {
    lock.Show();
    if (mainUI) mainUI->Owner().SetActive(false);
  }
  ~WithoutMainInterface() {
    if (screen) lock.Leave();
    if (!mainUI) return;
    mainUI->Owner().SetActive(true);
    mainUI->Show();
  }
  WithoutMainInterface(const WithoutMainInterface&) = delete;

 private:
  Ref<ScreenHomeArenasBehaviour> screen;
  PopUp& lock;  // of the screen
  Ref<MainUIBehaviour> mainUI = Game::Instance().Menu()->mainUIBehaviour;
};

}  // namespace

void ScreenHomeArenasBehaviour::Describe(Binder& b) { FIELDS(ScreenHomeArenasBehaviour, arenas); }

void ScreenHomeArenasBehaviour::Created() {
  logEnabled = false;
  Game& game = Game::Instance();
  game.disablePlusOneMove = game.disablePieceSprites = false;
  Owner().Get<SeenBy>()->camera = game.CameraUtil().PerspectiveCamera();
  screenArenasBehaviour = MakeHomeScreen<ScreenArenasBehaviour>("screenArenas");
  const GameSparksPlayer& player = *game.LocalPlayer();
  if (player.JustUnlockedArenaId() != 0)
    screenArenaUnlocks = MakeHomeScreen<ScreenArenaUnlocksBehaviour>("screenArenaUnlocks");
  if (player.JustUnlockedLevelIndex() != 0)
    screenLevelUnlocks = MakeHomeScreen<ScreenLevelUnlocksBehaviour>("screenlevelUnlocks");
  if (auto* session = game.NakamaManager()) session->Attach(*this);
}

void ScreenHomeArenasBehaviour::Destroyed() {
  if (!Game::Exists()) return;
  GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  player.SetJustUnlockedArenaId(0);
  player.SetJustDemotedToArenaId(0);
  player.SetJustUnlockedLevelIndex(0);
  DestroyScreen(screenArenaUnlocks);
  DestroyScreen(screenLevelUnlocks);
  DestroyScreen(screenArenasBehaviour);
}

// --- The arena

void ScreenHomeArenasBehaviour::Show() {
  Owner().SetActive(true);
  if (!std::exchange(initialShowCompleted, true)) LoadArena();
  isArenaInSight = true;
  if (arenaBehaviour) arenaBehaviour->Show();
  if (!news.IsRunning()) news = StartSteplet(ShowWhatIsNew());
}

void ScreenHomeArenasBehaviour::Hide() {
  isArenaInSight = false;
  if (arenaBehaviour) arenaBehaviour->StarsOnly();
}

void ScreenHomeArenasBehaviour::ShowSky(const Arena& arena) {
  Owner().SetActive(true);
  initialShowCompleted = true;
  soughtArenaId = arena.Id();
  if (!arenaBehaviour || arenaBehaviour->TheArena().Id() != arena.Id()) LoadArena(arena.Id());
  Hide();
}

void ScreenHomeArenasBehaviour::ShowScreenArenas(int arenaId) {
  Game::Instance().Menu()->mainUIBehaviour->Hide();
  screenArenasBehaviour->Show(arenaId);
  Hide();
}

void ScreenHomeArenasBehaviour::LoadArena() {
  const GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  for (const int id :
       {soughtArenaId, player.JustUnlockedArenaId(), player.JustDemotedToArenaId(), player.JustPlayedArenaId(), 1}) {
    if (id > 0) return LoadArena(id);
  }
}

void ScreenHomeArenasBehaviour::LoadArena(int arenaId) {
  if (loadedArena) loadedArena->Destroy();
  arenaBehaviour = nullptr;  // and stays so if the new one can't be made
  loadedArena = &MakeArena(arenaId);
  arenaBehaviour = loadedArena->Get<ArenaBehaviour>();
}

Node& ScreenHomeArenasBehaviour::MakeArena(int arenaId) const {
  const int id = Game::Instance().ArenaCollection()->GetArenaById(arenaId).Id();
  const TemplateRef blueprint = OfHome("arena" + std::to_string(id));
  if (!blueprint) throw MissingError("there is no arena " + std::to_string(id));
  Node& made = blueprint->Make();
  made.SetParent(arenas.Get(), Keep::LocalPlace);
  return made;
}

void ScreenHomeArenasBehaviour::AfterConnected() {
  if (!initialShowCompleted) return;
  reloadIsDue = true;
  if (!news.IsRunning()) Reload();
}

void ScreenHomeArenasBehaviour::Reload() {
  if (!std::exchange(reloadIsDue, false)) return;
  LoadArena();
  isArenaInSight ? arenaBehaviour->Show() : arenaBehaviour->Hidden();
}

// --- What a duel has unlocked: one thing after the other

Steplet ScreenHomeArenasBehaviour::ShowWhatIsNew() {
  co_await Until([] { return AppStart::HasHappened() && !Game::Instance().ModalIsVisible(); });
  const GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  if (player.JustUnlockedArenaId() > 0 || player.JustDemotedToArenaId() > 0) co_await ShowNewArena();
  if (player.JustUnlockedLevelIndex() > 0) co_await ShowNewLevel();
  Reload();
}

Steplet ScreenHomeArenasBehaviour::ShowNewArena() {
  Game& game = Game::Instance();
  const Menu& menu = *game.Menu();
  GameSparksPlayer& player = *game.LocalPlayer();
  const int unlocked = player.JustUnlockedArenaId(), demotedTo = player.JustDemotedToArenaId();
  co_await EndOfFrame();
  if (menu.screenHomeBehaviour) menu.screenHomeBehaviour->HideInstantly();
  co_await EndOfFrame();
  {
    const WithoutMainInterface away(*this, lock);
    arenaBehaviour->Hidden();
    const Ref<Node> previous = &MakeArena(demotedTo > 0 ? demotedTo + 1 : unlocked - 1);
    previous->Get<ArenaBehaviour>()->Show();
    co_await Seconds(0.5);
    if (menu.homeWorldCamera) menu.homeWorldCamera->Warp();
    co_await Seconds(1.35);
    arenaBehaviour->Show();
    if (menu.screenHomeBehaviour) menu.screenHomeBehaviour->ShowNewScenery();
    if (previous) previous->Destroy();
    co_await Seconds(1);
    if (unlocked > 0 && screenArenaUnlocks) {
      screenArenaUnlocks->Show();
      game.AudioEngine()->PlaySoundAndForget("sfx-level-unlocked");
      co_await Seconds(2.2);
      co_await Until([this] { return !screenArenaUnlocks || !screenArenaUnlocks->IsVisible(); });
    }
    player.SetJustUnlockedArenaId(0);
    player.SetJustDemotedToArenaId(0);
    player.Save();
  }
  co_await EndOfFrame();
  if (!menu.screenHomeBehaviour) co_return;
  menu.screenHomeBehaviour->Show();
  if (unlocked > 0) menu.screenHomeBehaviour->StartDelayedRewardStars();
}

Steplet ScreenHomeArenasBehaviour::ShowNewLevel() {
  Game& game = Game::Instance();
  const Menu& menu = *game.Menu();
  GameSparksPlayer& player = *game.LocalPlayer();
  co_await EndOfFrame();
  if (menu.screenHomeBehaviour) menu.screenHomeBehaviour->HideInstantly();
  co_await EndOfFrame();
  {
    const WithoutMainInterface away(*this, lock);
    co_await Seconds(0.5);
    arenaBehaviour->RotateToLevelIndex(player.ArenaLevelIndex());
    co_await Seconds(1.35);
    const int position = arenaBehaviour->GetLevelPositionFromIndex(player.ArenaLevelIndex());
    arenaBehaviour->ShowLevelName(position);
    co_await Seconds(1);
    if (screenLevelUnlocks) screenLevelUnlocks->Show();
    game.AudioEngine()->PlaySoundAndForget("sfx-level-unlocked");
    co_await Seconds(2.2);
    arenaBehaviour->HideLevelName(position);
    co_await Seconds(0.6);
    player.SetJustUnlockedLevelIndex(0);
    player.Save();
  }
  co_await EndOfFrame();
  if (!menu.screenHomeBehaviour) co_return;
  menu.screenHomeBehaviour->Show();
  menu.screenHomeBehaviour->StartDelayedRewardStars();
}

}  // namespace Corvana::Casual
