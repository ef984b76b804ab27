/*
 * Keeps the one table of all kinds of pieces, by tag. Register fills it while the kinds' global
 * constants are set up, and the lookups then hand out pointers into it, which stay valid because a
 * map doesn't move its entries.
 */
#include "pieces/PieceKind.h"

#include <map>

#include "board/PieceResources.h"

namespace Corvana::Casual {

namespace {

// Built at the first call, since kinds register from globals of several files, whose order of
// set-up isn't fixed. std::less<> lets Find search with a string_view.
std::map<std::string, PieceKind, std::less<>>& Kinds() {
  static std::map<std::string, PieceKind, std::less<>> kinds;
  return kinds;
}

}  // namespace

const PieceKind& PieceKind::Register(PieceKind kind) {
  // A copy, because `kind` is moved from in the next line and the error message still needs the
  // tag.
  const std::string tag = kind.tag;
  const auto [place, isNew] = Kinds().emplace(tag, std::move(kind));
  if (!isNew) Fatal("two kinds of pieces have the tag " + tag);
  return place->second;
}

Node* PieceKind::MakeSceneNode(bool loadSceneNode) const {
  return loadSceneNode ? &PieceResources::GetTemplate(sceneNode)->Make() : nullptr;
}

const PieceKind* PieceKind::Find(std::string_view tag) {
  const auto found = Kinds().find(tag);
  return found == Kinds().end() ? nullptr : &found->second;
}

const PieceKind* PieceKind::FindByShortName(std::string_view shortName) {
  // Cuts the digits at the end: "cho3" becomes "cho". A name of digits alone becomes empty and
  // must match nothing, or it would find a kind that has no short name.
  const std::string_view name = shortName.substr(0, shortName.find_last_not_of("0123456789") + 1);
  for (const auto& [tag, kind] : Kinds()) {
    if (!name.empty() && kind.shortName == name) return &kind;
  }
  return nullptr;
}

std::vector<const PieceKind*> PieceKind::All() {
  std::vector<const PieceKind*> all;
  for (const auto& [tag, kind] : Kinds()) all.push_back(&kind);
  return all;
}

}  // namespace Corvana::Casual
