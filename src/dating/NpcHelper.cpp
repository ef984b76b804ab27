#include "dating/NpcHelper.h"

namespace Corvana::Casual {
namespace {

std::optional<int> lastVisitedNpc;

std::optional<std::string> PictureOfSelectedNpc(const std::string& image) {
  const std::optional<int> npc = NpcHelper::SelectNpc();
  if (!npc) return std::nullopt;
  return "npc" + std::to_string(*npc) + "-" + image;
}

}  // namespace

std::optional<int> NpcHelper::SelectNpc() { return lastVisitedNpc; }
std::optional<std::string> NpcHelper::SelectNpcProfilePicture() { return PictureOfSelectedNpc("profile"); }
std::optional<std::string> NpcHelper::SelectNpcSwipePicture() { return PictureOfSelectedNpc("swipe"); }
void NpcHelper::SetLastVisitedNpc(std::optional<int> npcId) { lastVisitedNpc = npcId; }

}  // namespace Corvana::Casual
