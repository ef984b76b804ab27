#include "duels/arenas/ArenaLook.h"

#include <charconv>

#include "engine/assets/Bundle.h"
#include "engine/assets/SpritePages.h"
#include "engine/base/Text.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

COMPONENT(ArenaMaterialBehaviour)
COMPONENT(BackgroundBehaviour)

namespace {

std::shared_ptr<Texture> PictureOf(int arena) {
  const std::string id = std::to_string(arena);
  const auto picture = AssetBundleManager::LoadAsset<Texture>("arenas/arena" + id, "arena-" + id + "-background");
  if (!picture) throw MissingError("arena " + id + " has no background");
  return std::const_pointer_cast<Texture>(picture);
}

}  // namespace

void ArenaMaterialBehaviour::Describe(Binder& b) { FIELDS(ArenaMaterialBehaviour, images, colour); }

void ArenaMaterialBehaviour::Created() {
  logEnabled = false;
  arenaMaterial = std::make_shared<Material>();  // not the template's
  UpdateColor();
  for (const Ref<Image>& image : images) image->material = arenaMaterial;
}

void ArenaMaterialBehaviour::SetColorByValuesString(std::string_view colorValues) {
  float channels[4];
  const char* at = colorValues.data();
  const char* const end = at + colorValues.size();
  for (float& channel : channels) {
    if (&channel != channels && (at == end || *at++ != ':')) return;
    const auto [next, error] = std::from_chars(at, end, channel);
    if (error != std::errc()) return;
    at = next;
  }
  if (at == end) arenaMaterial->colour = {channels[0], channels[1], channels[2], channels[3]};
}

void BackgroundBehaviour::Describe(Binder& b) { FIELDS(BackgroundBehaviour, arenaId); }

void BackgroundBehaviour::Enabled() {
  if (arenaId > 0 && !Owner().Get<SpriteRenderer>()->sprite) StartSteplet(LoadOwnTexture());
}

Steplet BackgroundBehaviour::LoadOwnTexture() {
  bundle.emplace("arenas/arena" + std::to_string(arenaId));
  co_await bundle->UntilLoaded();
  const auto picture = PictureOf(arenaId);
  co_await SpritePages::UntilPreloaded(picture);
  LoadTexture(arenaId);
}

void BackgroundBehaviour::LoadTexture(std::shared_ptr<Texture> texture) {
  auto whole = std::make_shared<Sprite>();
  whole->texture = std::move(texture);
  whole->area = {0, 0, 1, 1};
  whole->size = {100, 100};  // one unit of the world
  Owner().Get<SpriteRenderer>()->sprite = whole;
}

void BackgroundBehaviour::LoadTexture(int ofArena) {
  Owner().SetScale(2 * Game::Instance().CameraUtil().CameraSize());
  LoadTexture(PictureOf(ofArena));
}

}  // namespace Corvana::Casual
