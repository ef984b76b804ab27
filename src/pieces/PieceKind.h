// What the factory knows of a kind of piece. Each kind says it once, at the end of its own file:
//
//   const PieceKind& kCrate = PieceKind::Add<PieceCrateBlocker>(
//       {.tag = "crateBlocker", .sceneNode = "blockerCrate", .shortName = "crb", .poolSize = 5});
//
// A kind is one class, one template and one pool. A blocker that has several (looks, directions, a main piece and its
// parts) adds one kind for each: `AddEach<PieceGrowBlocker>({"growBlockerBase", "growBlockerVariant1"}, {...})`.
// Which words of a level stand for which kind is told in data/levels/FactoryTags.cpp. PieceBlocker.h tells how a kind
// is written.
#pragma once

#include <concepts>
#include <initializer_list>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "board/PieceWhorl.h"
#include "data/levels/FactoryTags.h"

namespace Corvana::Casual {

using FactoryTags::PieceTag;

struct PieceKind {
  std::string tag = {};           // of its pieces, and of their pool
  std::string sceneNode = {};     // the template of its view; none for what is never seen
  std::string shortName = {};     // begins the tag of a piece's state: "crb-3.5"
  int mostLayers = 0;             // where their number follows it, "cho3-3.5"; any other number is read as this one
  std::string restoreError = {};  // what a kind without a short name says when it is asked to read one
  int poolSize = 5;               // pieces that wait when a level begins
  std::vector<std::string> effects = {};  // templates of short-lived nodes, beside those of a blocker's layers
  int effectPoolSize = 5;                 // of each of them

  std::unique_ptr<PieceWhorl> (*make)(const PieceKind& kind, bool loadSceneNode) = nullptr;
  // Called for new and for pooled pieces: sets all that can differ between two of the kind.
  void (*setUp)(PieceWhorl& piece, const PieceTag& tag) = nullptr;

  // `Piece` is made from its node, which may be none, or from the kind's tag and its node. It may have an operation
  // SetUp(const PieceTag&).
  template <class Piece>
  static const PieceKind& Add(PieceKind kind);
  template <class Piece>
  static const PieceKind& AddEach(std::initializer_list<const char*> tags,
                                  PieceKind kind);   // templates named as the tags
  static const PieceKind& Register(PieceKind kind);  // with operations of its own
  static const PieceKind* Find(std::string_view tag);
  static const PieceKind* FindByShortName(std::string_view shortName);  // layers behind the name don't count: "cho3"
  static std::vector<const PieceKind*> All();

 private:
  Node* MakeSceneNode(bool loadSceneNode) const;
};

// --- How it works ---------------------------------------------------------------------------------------------------

template <class Piece>
const PieceKind& PieceKind::Add(PieceKind kind) {
  kind.make = [](const PieceKind& kind, bool loadSceneNode) -> std::unique_ptr<PieceWhorl> {
    if constexpr (std::constructible_from<Piece, std::string, Node*>) {
      return std::make_unique<Piece>(kind.tag, kind.MakeSceneNode(loadSceneNode));
    } else {
      return std::make_unique<Piece>(kind.MakeSceneNode(loadSceneNode));
    }
  };
  if constexpr (requires(Piece & piece, const PieceTag& tag) { piece.SetUp(tag); }) {
    kind.setUp = [](PieceWhorl& piece, const PieceTag& tag) { static_cast<Piece&>(piece).SetUp(tag); };
  }
  return Register(std::move(kind));
}

template <class Piece>
const PieceKind& PieceKind::AddEach(std::initializer_list<const char*> tags, PieceKind kind) {
  for (const char* tag : tags) {
    kind.tag = kind.sceneNode = tag;
    Add<Piece>(kind);
  }
  return *Find(*tags.begin());
}

}  // namespace Corvana::Casual
