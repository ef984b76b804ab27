/*
 * Finds out whether a level in the main list shows something before the lesson that teaches it.
 * WhyMisplaced gathers the tags of all that the level places or spawns, and PositionOfLesson looks
 * each up in kTaughtKinds. The first that comes too early is reported, and an empty text means
 * that the level may stay.
 */
#include "tools/levels/TeachingOrder.h"

#include <algorithm>

#include "config/RemoteConfigTutorial.h"
#include "data/levels/FactoryTags.h"
#include "engine/base/Text.h"

namespace Corvana::Casual {
namespace {

using Lessons = RemoteConfigTutorial;

// The lessons are pointers to members, so the table names a position without copying its number.
// Without a colouredLesson, all colours share one lesson.
struct TaughtKind {
  std::string_view kind;  // of a piece, or the tag of a square, as far as it is written
  int Lessons::*lesson;
  int Lessons::*colouredLesson = nullptr;
};

// Searched from the top, and the first kind that the tag starts with decides. A new kind that
// begins like a shorter one must stand above it.
constexpr TaughtKind kTaughtKinds[] = {
    {"chocolateBlocker", &Lessons::wall, &Lessons::wallColored},
    {"singleBalloon", &Lessons::singleBalloon, &Lessons::teddyBig},  // its last words tell of them
    {"teddyBearBlocker", &Lessons::teddy},
    {"largeTeddy", &Lessons::teddyBig},
    {"lightBulb", &Lessons::lightBulb, &Lessons::coloredLightBulb},
    {"iceCube", &Lessons::iceCube},
    {"largePlant", &Lessons::bigFlower},
    {"generator", &Lessons::speaker},
    {"safe", &Lessons::safe},
    {"bubble", &Lessons::bubble},
    {"grow", &Lessons::ivy},
    {"thunderCloud", &Lessons::thundercloud},
    {"fiveBalloons", &Lessons::fiveBalloons},
    {"targetGallery", &Lessons::targetGallery},
    {"oyster", &Lessons::oyster, &Lessons::oysterColored},
    {"bunny", &Lessons::bunny},
    {"chocolateBox", &Lessons::chocolateBox},
    {"applePie", &Lessons::applePie},
    {"breakableHeart", &Lessons::breakableHeart},
    {"chocolateEater", &Lessons::chocolateEater},
    {"batteryBunny", &Lessons::batteryBunny},
    {"chameleon", &Lessons::chameleon},
    {"largeSafe", &Lessons::bigSafe},
    {"gift", &Lessons::gift},
    {"ufoBlocker", &Lessons::targetGallery},  // its last words tell of them
    // These have no lesson of their own, and wait for that of the kind which they work like.
    {"crateBlocker", &Lessons::wall},
    {"plantBlocker", &Lessons::wall},
    {"chainsBlocker", &Lessons::iceCube},
    {"alienEggBlocker", &Lessons::lightBulb},
    {"starBlocker", &Lessons::lightBulb},
    {"cloud", &Lessons::thundercloud},
};

// 0 for what needs no lesson.
int PositionOfLesson(std::string_view kind, int colour) {
  static const Lessons kLessons;
  for (const TaughtKind& taught : kTaughtKinds) {
    if (!kind.starts_with(taught.kind)) continue;
    return kLessons.*(colour > 0 && taught.colouredLesson ? taught.colouredLesson : taught.lesson);
  }
  return 0;
}

// A piece with content waits for the later of the two lessons: with its own at 20 and that of its
// content at 40, it may come from 40 on. A tag that is no piece is looked up as it stands.
int PositionOfLesson(std::string_view tag) {
  const FactoryTags::PieceTag* piece = FactoryTags::FindPiece(tag);
  if (!piece) return PositionOfLesson(tag, 0);
  const int ofContent = piece->content.empty() ? 0 : PositionOfLesson(piece->content);
  return std::max(PositionOfLesson(piece->kind, piece->colour), ofContent);
}

}  // namespace

std::string WhyMisplaced(const std::string& name, const LevelVersion& level, int position) {
  // At position 7 the only lesson allowed is lesson-007.
  if (name.starts_with("lesson-") && name != Engine::FormatIndexed("lesson-{0:D3}", position)) {
    return "a lesson at position " + std::to_string(position) + ": a new level takes the place of another";
  }
  std::vector<std::string> tags;
  for (const PlacedTag& piece : level.Pieces()) tags.push_back(piece.tag);
  for (const PlacedTag& square : level.Squares()) tags.push_back(square.tag);
  for (const SpawnPiece& piece : level.SpawnPieces()) tags.push_back(piece.tag);
  // A spawn percentage counts as a starBlocker, even if none is placed.
  if (level.GeneratorSpawnPercentage() > 0) tags.emplace_back("starBlocker");
  for (const std::string& tag : tags) {
    const int lesson = PositionOfLesson(tag);
    // The position of the lesson itself is early enough. What needs no lesson has 0 and always
    // passes, as positions start at 1.
    if (lesson > position) {
      return tag + " comes at position " + std::to_string(position) + ", before its lesson at " +
             std::to_string(lesson);
    }
  }
  return "";
}

}  // namespace Corvana::Casual
