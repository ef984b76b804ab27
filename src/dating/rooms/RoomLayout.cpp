#include "dating/rooms/RoomLayout.h"

#include <algorithm>
#include <map>
#include <optional>

#include "engine/base/Files.h"
#include "engine/base/Log.h"
#include "foundation/Game.h"

namespace Corvana::Casual {
namespace {

using RoomLayouts = std::map<int, std::optional<RoomLayout>>;

std::optional<RoomLayout> ReadLayout(int npcID) {
  const std::string file = "rooms/room" + std::to_string(npcID) + ".json";
  try {
    if (const auto text = Files::Read(Files::AssetPath(file))) return FromJson<RoomLayout>(*text);
    Log::Error("There is no " + file);
  } catch (const GameError& error) {
    Log::Error(file + " is damaged: " + error.what());
  }
  return std::nullopt;
}

}  // namespace

void RoomPiece::Describe(Binder& b) {
  FIELDS(RoomPiece, picture, state, task, left, top, width, height, goesOn, shape);
}

Rect RoomPiece::Area() const {
  return {left - RoomLayout::kSize.x / 2, RoomLayout::kSize.y / 2 - top - height, width, height};
}

bool RoomPiece::Covers(Vec2 point) const {
  const Rect area = Area();
  if (!IsSolid() || !area.Contains(point)) return false;
  const auto cell = [](float share, size_t count) {
    return std::min(count - 1, static_cast<size_t>(share * static_cast<float>(count)));
  };
  const std::string& row = shape[cell((area.y + area.height - point.y) / area.height, shape.size())];
  return !row.empty() && row[cell((point.x - area.x) / area.width, row.size())] == '#';
}

Vec2 RoomPiece::Middle() const {
  const Rect area = Area();
  const Vec2 centre = area.Centre();
  std::optional<Vec2> nearest;
  for (size_t row = 0; row < shape.size(); ++row) {
    const Vec2 cell{area.width / static_cast<float>(shape[row].size()), area.height / static_cast<float>(shape.size())};
    for (size_t column = 0; column < shape[row].size(); ++column) {
      const Vec2 place{area.x + cell.x * (static_cast<float>(column) + 0.5f),
                       area.y + area.height - cell.y * (static_cast<float>(row) + 0.5f)};
      const bool isNearer = !nearest || (place - centre).Length() < (*nearest - centre).Length();
      if (shape[row][column] == '#' && isNearer) nearest = place;
    }
  }
  return Covers(centre) ? centre : nearest.value_or(centre);
}

void RoomLayout::Describe(Binder& b) { FIELDS(RoomLayout, pieces); }

const RoomLayout* RoomLayout::Find(int npcID) {
  RoomLayouts& layouts = Game::Instance().Owned<RoomLayouts>();
  if (!layouts.contains(npcID)) layouts[npcID] = ReadLayout(npcID);
  const auto& layout = layouts[npcID];
  return layout ? &*layout : nullptr;
}

bool RoomLayout::HasTasks(int renovations, int decorations) const {
  const auto has = [this](RoomPieceState state, int task) {
    return std::ranges::any_of(
        pieces, [&](const RoomPiece& piece) { return piece.IsSolid() && piece.state == state && piece.task == task; });
  };
  for (int task = 0; task < renovations; ++task) {
    if (!has(RoomPieceState::After, task)) return false;
  }
  for (int task = 0; task < decorations; ++task) {
    if (!has(RoomPieceState::Decoration, task)) return false;
  }
  return true;
}

}  // namespace Corvana::Casual
