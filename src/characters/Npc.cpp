#include "characters/Npc.h"

#include "characters/CrossPromoManager.h"
#include "engine/assets/Pictures.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

const RemoteConfigNpc& Npc::RemoteConfigNpc() const {
  if (!remoteConfigNpc) remoteConfigNpc.emplace(Id());
  return *remoteConfigNpc;
}

ActiveTypes Npc::CarouselSaleType() const {
  const bool isFree = carouselUnlockLevel == 0 || CrossPromoManager::IsNpcFromCrossPromo(Id());
  return isFree ? ActiveTypes::none : RemoteConfigNpc().ActiveType();
}

const std::string& Npc::Name() const {
  if (name.empty()) name = Game::Instance().LocalizationEngine()->Find(Prefix() + "_name");
  if (name.empty()) name = "npc-name";
  return name;
}

std::string Npc::Biography(const std::string& part) const {
  const std::string text = Game::Instance().LocalizationEngine()->Find(Prefix() + "_" + part);
  return text.empty() ? "npc-" + part + "-not-found" : text;
}

bool Npc::CheckIfCGTextureExist(int cgId) const { return Pictures::Exists(GetCGTexture(cgId)); }

Vec2 Npc::SizeOf(TextureType type) {
  constexpr Vec2 kSizes[] = {{160, 160}, {64, 64}, {900, 400}, {768, 768}, {192, 256}, {768, 1024}};
  return kSizes[static_cast<int>(type)];
}

void Npc::ClearImagesFromMemory() { Pictures::Clear(); }

}  // namespace Corvana::Casual
