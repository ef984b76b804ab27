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

void Npc::ClearImagesFromMemory() { Pictures::Clear(); }

}  // namespace Corvana::Casual
