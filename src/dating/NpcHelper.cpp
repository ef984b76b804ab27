#include "dating/NpcHelper.h"

#include "foundation/Game.h"

namespace Corvana::Casual {
namespace {

struct LastVisitedNpc {
  std::optional<int> id;
};

std::optional<std::string> PictureOfSelectedNpc(const std::string& image) {
  const std::optional<int> npc = NpcHelper::SelectNpc();
  if (!npc) return std::nullopt;
  return "npc" + std::to_string(*npc) + "-" + image;
}

}  // namespace

std::optional<int> NpcHelper::SelectNpc() { return Game::Instance().Owned<LastVisitedNpc>().id; }
std::optional<std::string> NpcHelper::SelectNpcProfilePicture() { return PictureOfSelectedNpc("profile"); }
std::optional<std::string> NpcHelper::SelectNpcSwipePicture() { return PictureOfSelectedNpc("swipe"); }
void NpcHelper::SetLastVisitedNpc(std::optional<int> npcId) { Game::Instance().Owned<LastVisitedNpc>().id = npcId; }

}  // namespace Corvana::Casual
