#include "level/header/LevelTargetBehaviour.h"

#include <algorithm>
#include <optional>
#include <set>

#include "data/levels/FactoryTags.h"
#include "engine/assets/Library.h"
#include "engine/scene/Names.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

COMPONENT(LevelTargetBehaviour)

namespace {

// How a target is shown. What counts for it is told in data/levels/FactoryTags.cpp.
struct TargetKind {
  std::string_view longTag;  // also that of "singleBalloon-3", for "singleBalloon"
  std::string_view nameKey, icon;
  float scale = 1;
};

constexpr TargetKind kKinds[] = {
    {"alienEggBlocker", "targetAlienEgg", "target-alien-egg-3"},
    {"alienEgg", "targetAlienEgg", "target-alien-egg-3"},
    {"applePieBlocker", "targetApplePie", "target-apple_pie_full"},
    {"batteryBunny", "targetBatteryBunny", "target-battery-bunny"},
    {"breakableHeart", "targetBreakableHeart", "target-breakableHeart"},
    {"bubble", "targetBubble", "target-bubble"},
    {"bunny", "targetBunny", "target-bunny"},
    {"chameleon", "targetChameleonBlocker", "target-chameleon"},
    {"chameleonBlocker", "targetChameleonBlocker", "target-chameleon"},
    {"chocolate", "targetChocolate", "target-brickwall-neutral"},
    {"chocolateBlocker", "targetChocolate", "target-brickwall-neutral"},
    {"chocolateEater", "targetChocolateEater", "target-chocolate-eater", 0.9f},
    {"chocolateGenerator", "targetChocolateBox", "target-chocolate"},
    {"cloud", "targetCloud", "target-cloud"},
    {"fiveBalloons", "targetfiveBalloons", "target-fiveBalloons"},
    {"generator", "targetGenerator", "target-music-note"},
    {"gift", "targetGift", "target-gift", 0.85f},
    {"grow", "targetGrow", "target-grow-blocker"},
    {"growBlockerBase", "targetGrow", "target-grow-blocker"},
    {"ice", "targetIce", "target-blocker-ice"},
    {"iceCube", "targetIce", "target-blocker-ice"},
    {"largePlant", "targetLargePlant", "target-large-plant"},
    {"largeSafe", "targetLargeSafe", "target-diamond-large"},
    {"largeSafeBlocker", "targetLargeSafe", "target-diamond-large"},
    {"largeTeddy", "targetLargeTeddy", "target-teddy-bear-large"},
    {"largeUfo", "targetLargeUfo", "target-LargeUfo"},
    {"lightBulb", "targetLightBulb", "target-light-bulb"},
    {"oyster", "targetOyster", "target-oyster"},
    {"oysterBlocker", "targetOyster", "target-oyster"},
    {"plant", "targetPlant", "target-plant-blocker-2"},
    {"plantBlocker", "targetPlant", "target-plant-blocker-2"},
    {"safe", "targetSafe", "target-diamond"},
    {"safeBlocker", "targetSafe", "target-diamond"},
    {"singleBalloon", "targetSingleBalloon", "target-balloon-0"},
    {"star", "targetStar", "target-Star"},
    {"starBlocker", "targetStar", "target-Star"},
    {"targetGallery", "targetTargetGallery", "target-target-gallery"},
    {"teddy", "targetTeddy", "target-teddy-bear"},
    {"thunderCloud", "targetThunderCloud", "target-thundercloud"},
};

bool IsColour(std::string_view tag) { return tag.size() == 1 && tag[0] >= '1' && tag[0] <= '5'; }

const TargetKind* FindKind(std::string_view longTag) {
  const std::string_view kind = longTag.substr(0, longTag.find('-'));
  const auto* found =
      std::find_if(std::begin(kKinds), std::end(kKinds), [&](const TargetKind& each) { return each.longTag == kind; });
  return found == std::end(kKinds) ? nullptr : found;
}

// The long tag is that of one of the level's pieces, and not every look of a piece has a row.
const TargetKind* FindKind(const Target& target) {
  const TargetKind* kind = FindKind(target.longTag);
  return kind ? kind : FindKind(target.tag);
}

template <class Condition>
bool HasPiece(const LevelVersion& version, std::string_view kind, Condition condition) {
  return std::ranges::any_of(version.Pieces(), [&](const PlacedTag& placed) {
    const FactoryTags::PieceTag* piece = FactoryTags::FindUnchained(placed.tag);
    return piece && piece->kind == kind && condition(*piece);
  });
}

// The colour of all the level's pieces of the kind, 0 for none; nothing if they differ.
std::optional<int> SharedColour(const LevelVersion& version, std::string_view kind) {
  std::set<int> colours;
  HasPiece(version, kind, [&](const auto& piece) {
    colours.insert(piece.colour);
    return colours.size() > 1;
  });
  if (colours.size() > 1) return std::nullopt;
  return colours.empty() ? 0 : *colours.begin();
}

std::string GetTargetChocolateName(const LevelVersion& version) {
  const std::optional<int> colour = SharedColour(version, "chocolateBlocker");
  if (!colour) return "target-brickwall-colored";
  return "target-brickwall-" + (*colour == 0 ? "neutral" : std::to_string(*colour));
}

std::string GetTargetBalloonName(const LevelVersion& version) {
  return "target-balloon-" + std::to_string(SharedColour(version, "singleBalloon").value_or(0));
}

// With a flower when all of them have one.
std::string_view GetTargetPlantSpriteName(const LevelVersion& version) {
  const bool isBare = HasPiece(version, "plantBlocker", [](const auto& plant) { return plant.layers == 1; });
  return isBare ? "target-plant-blocker-1" : "target-plant-blocker-2";
}

}  // namespace

void LevelTargetBehaviour::Describe(Binder& b) {
  FIELDS(LevelTargetBehaviour, animator, targetText);
  OPTIONAL_FIELDS(LevelTargetBehaviour, targetImage);
}

std::string LevelTargetBehaviour::GetTargetNameKey(const Target& target) {
  if (IsColour(target.longTag)) return "targetCube";
  const TargetKind* kind = FindKind(target);
  return kind ? std::string(kind->nameKey) : "";
}

std::string LevelTargetBehaviour::GetTargetName(const Target& target) {
  const std::string key = GetTargetNameKey(target);
  return key.empty() ? key : Game::Instance().LocalizationEngine()->Get(key);
}

SpriteRef LevelTargetBehaviour::GetTargetSprite(const Target& target, const LevelVersion& version) {
  if (IsColour(target.longTag)) return Library::Require<Sprite>("target-cube-" + target.longTag);
  const TargetKind* kind = FindKind(target);
  if (!kind) return nullptr;
  if (kind->nameKey == "targetChocolate") return Library::Require<Sprite>(GetTargetChocolateName(version));
  if (kind->nameKey == "targetPlant") return Library::Require<Sprite>(GetTargetPlantSpriteName(version));
  if (kind->nameKey == "targetSingleBalloon") return Library::Require<Sprite>(GetTargetBalloonName(version));
  return Library::Require<Sprite>(kind->icon);
}

bool LevelTargetBehaviour::Shows(std::string_view longTag) const {
  if (!target) return false;
  if (target->longTag == longTag) return true;
  const TargetKind *shown = FindKind(*target), *asked = FindKind(longTag);
  return shown && asked && shown->nameKey == asked->nameKey;
}

void LevelTargetBehaviour::Initialize(Target& newTarget, const LevelVersion& version) {
  targets = version.LevelTarget();
  target = &newTarget;
  const TargetKind* kind = FindKind(*target);
  const int countsEach = kind ? FactoryTags::CountsEach(kind->longTag) : 0;
  if (countsEach > 0) target->remaining = countsEach * version.NumberOnBoard(target->tag);
  target->total = target->remaining;
  targetImage->SetSprite(GetTargetSprite(*target, version));
  if (kind) targetImage->Owner().SetScale(kind->scale);
  ShowCount();
}

void LevelTargetBehaviour::Increase() {
  if (target->remaining > 0) {
    --target->remaining;
    constexpr double kSecondsBetweenSounds = 0.4;
    if (target->remaining == 0) {
      animator->PlayFromStart("Complete");
      ILevel::Current().PlaySound("sfx-level-target-complete");
    } else {
      animator->PlayFromStart("Increase");
      if (pointsSfxStartedTimeStamp < 0 || Time::FixedIsPast(pointsSfxStartedTimeStamp + kSecondsBetweenSounds)) {
        ILevel::Current().PlaySound("sfx-ingame-points-pling");
        pointsSfxStartedTimeStamp = Time::Fixed();
      }
    }
  }
  ShowCount();
}

void LevelTargetBehaviour::Decrease() {
  ++target->remaining;
  animator->PlayFromStart("Increase");
  ShowCount();
}

void LevelTargetBehaviour::AddPositionElementsGroup(const std::vector<const Piece*>& elementPiecesList) {
  std::vector<int>& group = targetElementGroups.emplace_back();
  for (const Piece* piece : elementPiecesList) group.push_back(piece->ID());
}

bool LevelTargetBehaviour::RemoveTargetPositionFromElementsGroup(const Piece& pieceToRemove) {
  for (std::vector<int>& group : targetElementGroups) {
    if (std::erase(group, pieceToRemove.ID()) > 0) return group.empty();
  }
  return false;
}

void LevelTargetBehaviour::ShowCount() { targetText->text = std::to_string(target->remaining); }

}  // namespace Corvana::Casual
