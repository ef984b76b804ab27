#include "level/loading/LevelLoader.h"

#include "board/GameWorldMaskBehavior.h"
#include "board/PieceSharedBehavior.h"
#include "data/database/DataAdapter.h"
#include "data/levels/FactoryTags.h"
#include "data/levels/LevelCheck.h"
#include "engine/assets/SpritePages.h"
#include "engine/base/Errors.h"
#include "engine/base/Heap.h"
#include "engine/base/Log.h"
#include "engine/scene/Time.h"
#include "engine/sound/Sounds.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "foundation/Loading.h"
#include "level/banners/BannerObjectiveBehaviour.h"
#include "level/banners/BannerYouLostBehaviour.h"
#include "level/banners/BannerYouWonBehaviour.h"
#include "level/boosters/BuildLevelBoosters.h"
#include "level/duel/Duel.h"
#include "level/duel/Header2Behaviour.h"
#include "level/duel/MessageTieBraekBehaviour.h"
#include "level/duel/ScreenLevelFinishBehaviour.h"
#include "level/effects/Hand.h"
#include "level/footer/IngameFooterBehaviour.h"
#include "level/header/IngameHeaderBehaviour.h"
#include "level/loading/BuildBoard.h"
#include "level/loading/StateLevelSetup.h"
#include "level/play/LevelPlay.h"
#include "level/screens/ModalConnectionProblemsBehaviour.h"
#include "level/screens/ScreenLevelFailedBehaviour.h"
#include "level/screens/ScreenOutOfMovesBehaviour.h"
#include "level/screens/ScreenPostLevelBehaviour.h"
#include "menus/Menu.h"
#include "menus/start/StateSyncData.h"
#include "online/InternetConnectionCheckerBehavior.h"
#include "online/cache/NKCache.h"
#include "pieces/PieceFactory.h"

namespace Corvana::Casual {

namespace {

constexpr std::string_view kBundle = "ingame";

Node& MakeContainer(const char* name, Node* canvas) {
  Node& container = Node::Make(name, canvas);
  Box whole;
  whole.anchorMin = {0, 0};
  whole.anchorMax = {1, 1};
  whole.extra = {};
  container.SetBox(whole);
  return container;
}

Node& Get(const Ref<Node>& container) {
  if (!container) throw MissingError("no level is loaded");
  return *container;
}

void SetLevelIsRunning(bool isRunning) {
  if (NKCache* cache = Game::Instance().NakamaCache()) cache->SetLevelIsRunning(isRunning);
}

}  // namespace

LevelLoader::LevelLoader(LevelPlay& level) : level(level) {
  AddStep(LevelLoadStage::Interface, [this] { BuildInterface(); });
  AddStep(LevelLoadStage::Board, [&level] { BuildBoard(level); });
  AddStep(LevelLoadStage::Board, [this] { DrawTransporterPad(); });
  AddStep(LevelLoadStage::Board, [this] { BuildMask(); });
  AddStep(LevelLoadStage::Board, [this] { LoadTutorialHand(); });
  AddStep(LevelLoadStage::Audio, [this] { BuildAudio(); });
  AddStep(LevelLoadStage::Background, [this] { BuildBackground(); });
  AddStep(LevelLoadStage::Screens, [this] { BuildScreens(); });
}

void LevelLoader::AddStep(LevelLoadStage stage, std::function<void()> step) {
  stages.at(static_cast<size_t>(stage)).push_back(std::move(step));
}

double LevelLoader::SecondsSinceLoadStarted() const { return Time::Fixed() - loadStartedTimeStamp; }

Node& LevelLoader::ContainerWorld() const { return Get(containerWorld); }
Node& LevelLoader::ContainerUI0() const { return Get(containerUI0); }
Node& LevelLoader::ContainerUI1() const { return Get(containerUI1); }
Node& LevelLoader::ContainerUI2() const { return Get(containerUI2); }

void LevelLoader::Load(const GameSparksChallenge& challenge) {
  levelVersionGUID = challenge.levelVersionGUID;
  levelPosition = challenge.levelPosition;
  Cover([this] { BeginLoading(); });
}

void LevelLoader::Unload() {
  level.EndGame();
  if (level.Duel()) level.Duel()->Leave();
  Cover([this] { BeginUnloading(); });
}

void LevelLoader::Cover(std::function<void()> work) {
  Sounds::Silence(kSounds);  // of the last level: some go on until they are stopped
  Game& game = Game::Instance();
  if (game.Loading() && !game.Loading()->IsHidden()) return work();
  const auto loading = std::make_shared<Loading>();
  game.Loading.Install(loading);
  loading->EnableSpinner();
  loading->Show(std::move(work), true);
}

void LevelLoader::BeginLoading() {
  isLoading = true;
  SetLevelIsRunning(true);
  stagesDone = 0;
  loadStartedTimeStamp = Time::Fixed();
  failure.clear();
  Game::Instance().Menu()->Reset();
  if (containerWorld) TakeAway();  // who starts another level need not unload the last one
  containerWorld = &Node::Make("levelPlayWorld");
  containerUI0 = &MakeContainer("levelPlayUI", CanvasUtil::GetSafeArea(0));
  containerUI1 = &MakeContainer("levelPlayUI1", CanvasUtil::GetSafeArea(1));
  containerUI2 = &MakeContainer("levelPlayUI2", CanvasUtil::GetSafeArea(2));
  Game::Instance().ResetVisibleModalCount();
  AssetBundleManager::LoadAssetBundleAsync(kBundle);
  LoadLevelVersion();  // before the sync: the level is played as it was chosen, even if the sync changes or deletes it
  Game::Instance().StateMachine().ChangeState(std::make_shared<StateSyncData>(std::make_shared<StateLevelSetup>()));
}

void LevelLoader::BeginUnloading() {
  isLoading = isTakenAway = false;
  SetLevelIsRunning(false);
  failure.clear();
  Game::Instance().ResetVisibleModalCount();
  level.Raise(&ILevelPlayObserver::OnUnloadGame);
  Game::Instance().StateMachine().ChangeState(std::make_shared<StateLevelSetup>());
}

void LevelLoader::LoadLevelVersion() {
  isVersionUnreadable = true;
  Try([this] {
    if (levelVersionGUID.empty())
      throw MissingError("the play list has no playable level " + std::to_string(levelPosition));
    auto version = Game::Instance().DataAdapter()->LevelVersionStore().Load(Guid::Parse(levelVersionGUID));
    if (!version) throw MissingError("the database has no level " + levelVersionGUID);
    LevelCheck::ThrowIfAny(LevelCheck::WhyNotPlayable(*version));
    version->SetPosition(levelPosition);
    version->SetBonusNumber(level.Challenge().bonusNumber);
    level.SetLevelVersion(std::move(version));
    isVersionUnreadable = false;
  });
}

void LevelLoader::Try(const std::function<void()>& step) {
  try {
    step();
  } catch (const GameError& error) {
    Log::Error(error.what());
    failure = error.what();
  }
}

float LevelLoader::Update() {
  if (!isLoading) {
    if (!isTakenAway) TakeAway();
    return 1;
  }
  const float prepared = Prepare();
  if (prepared == 1 && failure.empty() && stagesDone < stages.size()) {
    Try([this] {
      for (const auto& step : stages[stagesDone]) step();
    });
    ++stagesDone;
  }
  return failure.empty() ? (prepared + static_cast<float>(stagesDone)) / static_cast<float>(1 + stages.size()) : 0;
}

// A bundle that can't be read is offered to the player again, and is waited for all the while.
float LevelLoader::Prepare() {
  if (AssetBundleManager::IsReady(kBundle)) return 1;
  return AssetBundleManager::AssetBundleDownloadProgress(kBundle) * 0.99f;
}

void LevelLoader::BuildInterface() {
  BuildLevelBoosters(level);  // first: the footer's charge button shows the level's booster
  level.Duel() ? BuildDuelInterface() : BuildSinglePlayerInterface();
  if (!Game::Instance().disablePlusOneMove) {
    AssetBundleManager::LoadAsset<Template>(kBundle, "plusOneMove")->Make().SetParent(&ContainerWorld());
  }
}

void LevelLoader::BuildDuelInterface() {
  DuelScreens& screens = level.Duel()->screens;
  screens.header = &MakeScreen<Header2Behaviour>("header2", containerUI0);
  screens.header->Initialize(level);
  MakeScreen<MessageTieBraekBehaviour>("messageTieBreak", containerUI1, "global");
  screens.reconnecting = &MakeScreen<ScreenReconnectingBehaviour>("screenReconnecting", containerUI2);
  screens.connectionProblems = &MakeScreen<ModalConnectionProblemsBehaviour>("modalConnectionProblems", containerUI2);
  screens.levelFinish = &MakeScreen<ScreenLevelFinishBehaviour>("screenYouWonAndLost", containerUI0);
}

void LevelLoader::BuildSinglePlayerInterface() {
  const bool hasFriend = level.LevelVersion()->IsFriendLevel();
  level.SetHeaderSinglePlayer(
      MakeScreen<IngameHeaderBehaviour>(hasFriend ? "IngameHeaderFriend" : "IngameHeader", containerUI0));
  level.SetFooterSinglePlayer(
      MakeScreen<IngameFooterBehaviour>(hasFriend ? "IngameFooterFriend" : "IngameFooter", containerUI0));
}

// Where teddies leave the board.
void LevelLoader::DrawTransporterPad() {
  constexpr int kRow = 1;
  transporterPads.clear();
  const bool hasTeddy = std::ranges::any_of(level.LevelVersion()->Pieces(), [](const PlacedTag& piece) {
    return FactoryTags::CountsFor("teddy", piece.tag) || FactoryTags::CountsFor("largeTeddy", piece.tag);
  });
  if (!hasTeddy) return;
  const WhorlBoardView& view = level.BoardView();
  for (int column = 0; column < level.Board().Columns(); ++column) {
    const SquareWhorl* square = level.Board().GetSquare({kRow, column});
    if (!square || square->Tag() == "hole") continue;
    Node& pad = AssetBundleManager::LoadAsset<Template>(kBundle, "transporterPad")->Make();
    pad.SetParent(&view.BoardContainer());
    pad.SetWorldPosition(view.GetDefaultPiecePosition({kRow, column}) + Vec3(view.initialDrawAdjustmentX, 0));
    transporterPads.emplace_back(pad.Get<TransporterPadBehavior>());
    if (!SquareWhorl::IsHole(level.Board().GetSquare({kRow - 1, column}))) transporterPads.back()->FitBetweenRows();
  }
}

void LevelLoader::BuildMask() {
  level.maskWorld =
      AssetBundleManager::LoadAsset<Template>(kBundle, "gameWorldMask")->Make().Get<GameWorldMaskBehavior>();
  level.maskWorld->Initialize();
}

// One that has to point at the footer comes from above.
void LevelLoader::LoadTutorialHand() {
  const bool pointsAtFooter = level.CurrentTutorial() && level.CurrentTutorial()->BoosterID() > 0;
  Node& node = AssetBundleManager::LoadAsset<Template>("global", pointsAtFooter ? "handBottomScreen" : "hand")->Make();
  node.SetParent(&ContainerWorld());
  node.SetName("hand");
  level.hand = std::make_unique<Hand>(node);
}

void LevelLoader::BuildAudio() {
  if (IAudioEngine* audio = Game::Instance().AudioEngine()) audio->LoadAudioClips(kSounds, kBundle);
}

void LevelLoader::BuildBackground() {
  Heap::GiveBack();  // what home has left, before the largest picture of all is read
  const auto background =
      AssetBundleManager::LoadAsset<Template>(kBundle, level.Duel() ? "IngameBackground" : "ingameBackground");
  background->Make().SetParent(&ContainerWorld());
}

void LevelLoader::BuildScreens() {
  if (level.Duel()) return;
  level.screens.bannerObjective = &MakeScreen<BannerObjectiveBehaviour>("bannerObjective", containerUI0);
  level.screens.bannerYouWon = &MakeScreen<BannerYouWonBehaviour>("bannerYouWon", containerUI0);
  level.screens.bannerYouLost = &MakeScreen<BannerYouLostBehaviour>("bannerYouLost", containerUI0);
  level.screens.outOfMoves = &MakeScreen<ScreenOutOfMovesBehaviour>("screenOutOfMoves", containerUI0);
  level.screens.outOfMovesNew = &MakeScreen<ScreenOutOfMovesBehaviour>("screenOutOfMoves_New", containerUI0);
  level.screens.levelFailed = &MakeScreen<ScreenLevelFailedBehaviour>("screenLevelFailed", containerUI0);
  level.screens.postLevel = &MakeScreen<ScreenPostLevelBehaviour>("screenPostLevel-3", containerUI1);
  for (const Node* first : {containerWorld.Get(), containerUI0.Get(), &level.screens.bannerObjective->Owner()}) {
    SpritePages::Preload(*first);  // what the loading screen uncovers
  }
}

template <class Screen>
Screen& LevelLoader::MakeScreen(std::string_view name, const Ref<Node>& container, std::string_view bundle) {
  Node& node = AssetBundleManager::LoadAsset<Template>(bundle, name)->Make();
  node.SetParent(container.Get(), Keep::LocalPlace);
  CanvasUtil::FixName(node);
  return *node.Get<Screen>();
}

// --- The end --------------------------------------------------------------------------------------------------------

void LevelLoader::TakeAway() {
  isTakenAway = true;
  PieceFactory::Instance().TakeBackAll();
  level.Raise([](ILevelPlayObserver&) {});  // they leave the list now; queued, that would undo their next attachment
  for (const Ref<Node>& container : {containerWorld, containerUI0, containerUI1, containerUI2}) {
    if (container) container->Destroy();
  }
  if (!isLoading) Game::Instance().InternetConnectionCheckerBehavior()->CheckInternetConnection();
}

}  // namespace Corvana::Casual
