// Where the pieces of a character's room lie, as the build has drawn them (tools/rooms): assets/rooms/roomID.json.
#pragma once

#include <string>
#include <vector>

#include "engine/base/Enum.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

enum class RoomPieceState { Before, After, Decoration };
ENUM_TEXTS(RoomPieceState, {RoomPieceState::Before, "before"}, {RoomPieceState::After, "after"},
           {RoomPieceState::Decoration, "decoration"})

// All lengths in interface units, from the upper left corner of the room.
struct RoomPiece {
  std::string picture;
  RoomPieceState state = RoomPieceState::Before;
  int task = 0;  // within its stage
  float left = 0, top = 0, width = 0, height = 0;
  bool goesOn = false;             // beyond the room's edges, mirrored: wall, floor and light, but no furniture
  std::vector<std::string> shape;  // cells in rows from the top, "#" where there is something

  bool IsSolid() const { return !shape.empty(); }  // else it is only light
  Rect Area() const;                               // in the room's own space, whose origin is its middle
  bool Covers(Vec2 point) const;                   // in that space: something is there
  Vec2 Middle() const;                             // where something is, next to the middle of its area
  static void Describe(Binder& b);
};

struct RoomLayout {
  static constexpr Vec2 kSize{720, 1560};

  std::vector<RoomPiece> pieces;  // in the order of drawing

  static const RoomLayout* Find(int npcID);  // none, and one line in the log, if there is no such room
  bool HasTasks(int renovations, int decorations) const;
  static void Describe(Binder& b);
};

}  // namespace Corvana::Casual
