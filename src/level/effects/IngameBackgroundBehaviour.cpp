#include "level/effects/IngameBackgroundBehaviour.h"

#include "board/ILevel.h"
#include "board/WhorlBoardView.h"
#include "engine/base/Files.h"
#include "engine/draw/Camera.h"
#include "engine/scene/Names.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(IngameBackgroundBehaviour)

namespace {

// The daily basket's levels all have the position of the last regular one, so each of them takes a place by its id.
size_t PlaceOfLevel(const GameSparksChallenge& challenge) {
  constexpr int kLevelsInOnePlace = 10;
  if (challenge.bonusNumber > 0) return std::stoul(challenge.levelVersionGUID.substr(0, 8), nullptr, 16);
  return static_cast<size_t>(std::max(challenge.levelPosition - 1, 0) / kLevelsInOnePlace);
}

}  // namespace

void IngameBackgroundBehaviour::Describe(Binder& b) { FIELDS(IngameBackgroundBehaviour, pictures, sky); }

void IngameBackgroundBehaviour::Created() {
  const size_t place = PlaceOfLevel(Game::Instance().LevelPlay()->Challenge());
  const std::string& picture = pictures.at(place % pictures.size());
  const auto file = Files::Read(Files::AssetPath("pictures/" + picture + ".jpg"));
  if (!file) throw MissingError("no picture " + picture);

  auto whole = std::make_shared<Sprite>();
  whole->texture = Texture::FromImage(*file);
  whole->area = {0, 0, 1, 1};
  constexpr float kHeight = 1600;  // of the pictures, in interface units: higher than any phone's screen
  whole->size = {kHeight * static_cast<float>(whole->texture->Width()) / static_cast<float>(whole->texture->Height()),
                 kHeight};
  Owner().Get<SpriteRenderer>()->sprite = whole;
  float scale = 1;
  if (const Camera* camera = Camera::Main()) {  // a window may be larger
    const Vec2 seen = camera->Edges().Size() * 100;
    scale = std::max({1.0f, seen.x / whole->size.x, seen.y / whole->size.y});
  }
  Owner().SetScale(scale);

  constexpr float kTileTop = 0.575f;  // above the middle of its cell, with the white rim
  const BoardPosition topRow{ILevel::Current().Board().Rows() - 1, 0};
  const float boardTop = ILevel::Current().BoardView().GetDefaultSquarePosition(topRow).y + kTileTop;
  const float part = 0.5f - boardTop * 100 / scale / kHeight;
  auto upperPart = std::make_shared<Sprite>(*whole);
  upperPart->area.height = part;
  upperPart->size.y *= part;
  upperPart->pivot.y = 0;
  sky->sprite = upperPart;
  sky->Owner().SetPosition({0, boardTop / scale, 0});
}

}  // namespace Corvana::Casual
