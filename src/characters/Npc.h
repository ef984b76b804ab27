// A character of the story. Her texts and pictures are made from her cast file (docs/cast.md), and found by her id.
// Premium characters are called VIP in the names.
#pragma once

#include <optional>
#include <string>

#include "config/RemoteConfigCharacters.h"
#include "engine/base/DateTime.h"
#include "engine/base/Guid.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

// What the roster says of her.
struct NpcFacts {
  int id = 0;
  int orderId = 0;
  int age = 0;
  bool isVip = false;
  DateTime activeStartDate;  // the first month in which she was offered; not set for regular characters
  int maxCgs = 0;            // story pictures, of which her portrait is the first
  int arenaMinimum = 1;
  int rankMinimum = 0;  // below this level a like is no match
};

class Npc : public StagioBase {
 public:
  explicit Npc(const NpcFacts& facts) : facts(facts) {}

  int Id() const { return facts.id; }
  Engine::Guid Guid() const { return Engine::Guid::Of(Prefix()); }
  int OrderId() const { return facts.orderId; }
  int Age() const { return facts.age; }
  int ArenaMinimum() const { return facts.arenaMinimum; }
  int RankMinimum() const { return facts.rankMinimum; }
  int MaxCGs() const { return facts.maxCgs; }
  const DateTime& ActiveStartDate() const { return facts.activeStartDate; }

  // The roster's word on it is overruled by her own remote record, then by her stored match, then by her stored card.
  bool IsVip() const { return facts.isVip; }
  void SetIsVip(bool isVip) { facts.isVip = isVip; }

  // --- What she costs
  const struct RemoteConfigNpc& RemoteConfigNpc() const;  // read on first use
  int carouselUnlockLevel = -1;                           // until the carousel lists her
  ActiveTypes CarouselSaleType() const;  // none for who is there from the start, and for the cross-promotion

  // --- Her biography, in the language of the moment; only her name stays as it was first read
  const std::string& Name() const;
  std::string Tag() const { return Biography("tag"); }
  std::string EyeColor() const { return Biography("eyeColor"); }
  std::string HairColor() const { return Biography("hairColor"); }
  std::string CupSize() const { return Biography("cupSize"); }
  std::string Likes() const { return Biography("likes"); }
  std::string Dislikes() const { return Biography("dislikes"); }
  std::string Description() const { return Biography("description"); }

  // --- The names of her pictures, for Image::ShowPicture, which shows a silhouette in place of a missing one. Story
  // pictures count from 1.
  std::string Picture(std::string_view image) const { return Prefix() + "-" + std::string(image); }
  std::string GetProfileAvatarTexture() const { return Picture("profile-avatar"); }
  std::string GetProfileAvatarBlurredTexture() const { return Picture("profile-avatar-blurred"); }
  std::string GetProfileTexture() const { return Picture("profile"); }
  std::string GetProfileThumbnailTexture() const { return Picture("profile-thumbnail"); }
  std::string GetSwipeTexture() const { return Picture("swipe"); }
  std::string GetCGTexture(int cgId) const { return Picture("cg" + std::to_string(cgId)); }
  std::string GetCGThumbnailTexture(int cgId) const { return GetCGTexture(cgId) + "-thumbnail"; }
  std::string GetDateTexture() const { return Picture("cg-date-finished"); }
  bool CheckIfCGTextureExist(int cgId) const;

  static void ClearImagesFromMemory();  // what is still shown comes back by itself

 private:
  std::string Prefix() const { return "npc" + std::to_string(facts.id); }
  std::string Biography(const std::string& part) const;

  NpcFacts facts;
  mutable std::string name;
  mutable std::optional<struct RemoteConfigNpc> remoteConfigNpc;
};

}  // namespace Corvana::Casual
