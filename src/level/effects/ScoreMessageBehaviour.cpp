#include "level/effects/ScoreMessageBehaviour.h"

#include <algorithm>
#include <cmath>

#include "board/ILevel.h"
#include "board/WhorlBoardView.h"
#include "engine/assets/Library.h"
#include "engine/scene/Names.h"
#include "foundation/AppSettings.h"
#include "foundation/SceneNodeFactory.h"

namespace Corvana::Casual {

COMPONENT(ScoreMessageBehaviour)

namespace {

constexpr std::string_view kScorePool = "scoreMessage";
constexpr float kHeight = 0.7f;         // above the cell
constexpr float kFarthestAside = 2.8f;  // so that all of it is on the screen
constexpr float kHighest = 1.35f;       // and below the header
constexpr double kSeconds = 1.2;

std::shared_ptr<const TextLook> LookOf(const Hit& hit) {
  constexpr std::string_view kLooks[] = {"title-red", "title-yellow", "title-green", "title-blue", "title-purple"};
  const bool hasColour = hit.IsCube() && hit.PieceColor() >= 1 && hit.PieceColor() <= 5;
  return Library::Require<TextLook>(hasColour ? kLooks[hit.PieceColor() - 1] : kLooks[2]);
}

// In a win's bonus, and when a lightning has made many specials: then the board is what is to be seen.
bool ShotsFollowQuickly() {
  const ILevel& level = ILevel::Current();
  return level.IsRunningPostLevelCompleteSequence() || level.ModalIsVisible();
}

}  // namespace

void BoardMessageBehaviour::Describe(Binder& b) { FIELDS(BoardMessageBehaviour, animator, textMessage); }

void ScoreMessageBehaviour::CacheRequiredResources() {
  SceneNodeFactory::CreatePool(Library::Find<Template>(kScorePool), kScorePool, 5);
}

void ScoreMessageBehaviour::Spawn(const Hit& hit, int credited) {
  SceneNodeFactory::Spawn(kScorePool).Get<ScoreMessageBehaviour>()->ShowHide(hit, credited);
}

void ScoreMessageBehaviour::ShowHide(const Hit& hit, int credited) {
  constexpr float kAmongMany = 0.6f;
  textMessage->look = LookOf(hit);
  Owner().SetScale(ShotsFollowQuickly() ? kAmongMany : 1);
  ShowText(std::to_string(credited), hit, kScorePool);
}

void BoardMessageBehaviour::ShowText(std::string text, const Hit& hit, std::string_view pool) {
  ILevel& level = ILevel::Current();
  Owner().SetParent(&level.ContainerWorld());
  textMessage->text = std::move(text);
  Vec3 place = level.BoardView().GetDefaultPiecePosition(hit.TapPosition()) + Vec3(0, kHeight);
  place.x = std::clamp(place.x, -kFarthestAside, kFarthestAside);
  place.y = std::min(place.y, kHighest);
  Owner().SetWorldPosition(BesideOthers(place));
  animator->PlayFromStart("AppearDisappear");
  StartSteplet(DelayedDestroy(pool));
}

// Many blockers may break at once, each on the next cell. Their numbers stand in two lines, like bricks, so that all
// can be read.
Vec3 BoardMessageBehaviour::BesideOthers(Vec3 place) const {
  constexpr float kWidth = AppSettings::kSquareSize * 1.95f, kLine = AppSettings::kSquareSize / 2;
  const auto isFree = [&](Vec3 at) {
    return std::ranges::none_of(ILevel::Current().ContainerWorld().Children(), [&](const Node* node) {
      const auto* other = node->IsActive() ? node->Get<BoardMessageBehaviour>() : nullptr;
      if (!other || other == this) return false;
      const Vec3 away = node->WorldPosition() - at;
      return std::abs(away.x) < kWidth && std::abs(away.y) < kLine * 0.8f;
    });
  };
  for (const float line : {0.0f, kLine, -kLine}) {
    if (isFree(place + Vec3(0, line))) return place + Vec3(0, line);
  }
  return place;
}

Steplet BoardMessageBehaviour::DelayedDestroy(std::string_view pool) {
  co_await Seconds(kSeconds);
  SceneNodeFactory::Recycle(Owner(), pool);
}

}  // namespace Corvana::Casual
