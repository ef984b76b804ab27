#include "duels/arenas/ArenaBehaviour.h"

#include <algorithm>
#include <cmath>

#include "data/player/GameSparksPlayer.h"
#include "duels/arenas/ScreenHomeArenasBehaviour.h"
#include "engine/assets/Bundle.h"
#include "engine/assets/Library.h"
#include "engine/input/Collider.h"
#include "engine/scene/Time.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "foundation/PlayerInput.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"

namespace Corvana::Casual {

COMPONENT(ArenaBehaviour)

namespace {

constexpr int kPlanetLayer = 10;
constexpr float kLargerNextLevel = 1.22f;

}  // namespace

void ArenaBehaviour::Describe(Binder& b) { FIELDS(ArenaBehaviour, animator, levelContainer, planet, arenaId); }

const Arena& ArenaBehaviour::TheArena() const { return Game::Instance().ArenaCollection()->GetArenaById(arenaId); }

void ArenaBehaviour::Created() {
  planet->SetSprite(Library::Find<Sprite>("arena-" + std::to_string(arenaId) + "-planet"));
  const auto panel = AssetBundleManager::LoadAsset<Template>("home", "levelNamePanel");
  levelNamePanel = CanvasUtil::InstantiateSceneNode(panel, 1, true).Get<LevelNamePanelBehaviour>();
  for (int button = 0; button < TheArena().VisibleLevelCount(); ++button) {
    levelContainers.emplace_back(levelContainer->FindBelow("level" + std::to_string(button), true));
  }
  const GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  const int shown = player.ArenaLevelIndex() - (player.JustUnlockedLevelIndex() > 0);  // the new one is turned to later
  RotateToLevelButtonIndex(GetLevelButtonIndexFromPosition(GetLevelPositionFromIndex(shown)), 0);
}

void ArenaBehaviour::Destroyed() {
  if (levelNamePanel) levelNamePanel->Owner().Destroy();
}

void ArenaBehaviour::Draw() {
  if (animator->CurrentState() != "Idle") animator->Play("Visible");  // it is in sight already
  const int index = Game::Instance().LocalPlayer()->ArenaLevelIndex();
  const int next = std::max(GetLevelButtonIndexFromPosition(GetLevelPositionFromIndex(index)), 0);
  for (int button = 0; const Ref<Node>& level : levelContainers) {
    const char* look = button < next ? "arena-level-won" : button == next ? "arena-level-next" : "arena-level-locked";
    if (level) {
      level->Get<Image>()->SetSprite(Library::Find<Sprite>(look));
      level->SetScale(button == next ? kLargerNextLevel : 1);
    }
    ++button;
  }
}

// --- The wheel

int ArenaBehaviour::GetLevelButtonIndexFromPosition(int levelPosition) const {
  const Arena& arena = TheArena();
  return levelPosition - arena.FromLevel() - (arena.LevelCount() - arena.VisibleLevelCount());
}

void ArenaBehaviour::RotateToLevelButtonIndex(int levelButtonIndex, float seconds) {
  const auto button = static_cast<size_t>(levelButtonIndex);
  if (levelButtonIndex < 0 || button >= levelContainers.size() || !levelContainers[button]) return;
  const auto direction = [](const Node& level) {
    return std::atan2(level.Position().y, level.Position().x) / kDegrees;
  };
  const float now = levelContainer->Rotation().InDegrees().z;
  const float target = direction(*levelContainers.front()) - direction(*levelContainers[button]);
  turning.Cancel();
  if (seconds == 0) return Turn(target);
  turning = Tween::Value(Owner(), now, now + std::remainder(target - now, 360.0f), seconds,
                         [this](float degrees) { Turn(degrees); });
  turning.By(Ease::InOutCubic);
}

// The lanterns hang upright all the while.
void ArenaBehaviour::Turn(float degrees) {
  levelContainer->SetRotation(Quaternion::Degrees(degrees));
  for (const Ref<Node>& level : levelContainers) {
    if (level) level->SetRotation(Quaternion::Degrees(-degrees));
  }
}

// --- The name of a level

void ArenaBehaviour::ShowLevelName(int levelPosition) { StartSteplet(ShowNameInNextFrame(levelPosition)); }

Steplet ArenaBehaviour::ShowNameInNextFrame(int levelPosition) {
  co_await Seconds(0);
  Game& game = Game::Instance();
  game.AudioEngine()->PlaySoundAndForget("sfx-select-level-title");
  levelNamePanel->Show(game.LocalizationEngine()->Get("level" + std::to_string(levelPosition)));
}

void ArenaBehaviour::HideLevelName(int /*levelPosition*/) { levelNamePanel->Hide(); }

// --- The tap on the planet

void ArenaBehaviour::Update() {
  constexpr double kLongestTap = 0.21;
  Game& game = Game::Instance();
  if (game.ModalIsVisible() || PlayerInput::TouchCount() != 1) return;
  if (PlayerInput::Phase() == TouchPhase::Began) touchStartTimeStamp = Time::Fixed();
  if (PlayerInput::Phase() != TouchPhase::Ended || Time::Fixed() - touchStartTimeStamp >= kLongestTap) return;
  const Node* touched = Collider::Under(PlayerInput::Position(), kPlanetLayer, game.CameraUtil().PerspectiveCamera());
  if (!touched || touched->Name() != "planetMesh") return;
  game.AudioEngine()->PlaySoundAndForget("sfx-button");
  game.Menu()->screenHomeArenasBehaviour->ShowScreenArenas(arenaId);
}

}  // namespace Corvana::Casual
