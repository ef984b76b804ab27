/*
 * Builds pieces from tags and reuses those that have left the board. Read resolves a tag to its
 * entry and kind; Spawn then takes a waiting piece or makes one, sets it up and binds its view.
 * Recycle resets a piece and parks it in the pool of its kind. The pieces list owns the pieces,
 * while pools and callers hold plain pointers, so a waiting piece may be freed only together with
 * its pool entry. The isRecycled flag tells a waiting piece from one in use.
 */
#include "pieces/PieceFactory.h"

#include <algorithm>

#include "board/PieceResources.h"
#include "board/PieceSharedBehavior.h"
#include "board/Placeholders.h"
#include "engine/base/Errors.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "foundation/StagioGame.h"
#include "foundation/StringUtil.h"
#include "pieces/PieceBlocker.h"
#include "pieces/PieceCube.h"
#include "pieces/SquareCovers.h"

namespace Corvana::Casual {

namespace {

const PieceKind& kEmpty =
    PieceKind::Register({.tag = "pieceEmpty", .make = [](const PieceKind&, bool) -> std::unique_ptr<PieceWhorl> {
                           return std::make_unique<PieceEmpty>();
                         }});

std::string WithoutQuotes(std::string_view tag) {
  std::string bare(tag);
  std::erase(bare, '"');
  return bare;
}

struct Order {
  const PieceTag* tag = nullptr;
  const PieceKind* kind = nullptr;
};
Order Read(std::string_view factoryTag) {
  const PieceTag* tag = FactoryTags::FindPiece(factoryTag);
  return {tag, tag ? PieceKind::Find(tag->kind) : nullptr};
}

// By the tag that it was made from: a cube changes its own while it carries a special.
const std::string& PoolOf(const PieceWhorl& piece) {
  const Order order = Read(piece.CloneTag());
  return order.kind ? order.kind->tag : piece.Tag();
}

// The clone tag must be stored, because PoolOf reads it back on Recycle to find the pool.
void SetUp(PieceWhorl& piece, const Order& order, const std::string& factoryTag) {
  piece.SetCloneTag(factoryTag);
  if (order.kind->setUp) order.kind->setUp(piece, *order.tag);
}

}  // namespace

PieceFactory& PieceFactory::Instance() { return Game::Instance().Owned<PieceFactory>(); }

// --- Pieces ---------------------------------------------------------------------------------------------------------

PieceWhorl* PieceFactory::Spawn(std::string_view factoryTag) {
  const std::string tag = WithoutQuotes(factoryTag);
  const Order order = Read(tag);
  if (!order.kind) return nullptr;
  if (order.kind->tag == "cubePiece" && !order.tag->content.empty() && AppSettings::Current().onlyUnCubedSpecials) {
    PieceWhorl* special = Spawn(order.tag->content);  // cubes don't carry any: it comes out at once
    if (special) special->SetPieceColor(order.tag->colour);
    return special;
  }
  PieceWhorl* piece = TakeFromPool(*order.kind);
  if (!piece) piece = &Make(*order.kind, true);
  SetUp(*piece, order, tag);
  // Binding comes after the set-up and also clears what the last use left: a hit-counting view
  // sets its hitIndex to 0 in SetPiece.
  if (PieceSharedBehavior* view = piece->SharedBehavior()) {
    view->SetPiece(*piece);
    view->Default();
  }
  return piece;
}

PieceWhorl& PieceFactory::SpawnPiece(int pieceColor) { return SpawnCube(pieceColor, true); }

// Makes a new piece each time and never draws from a pool. Unless it is recycled, TakeBackAll
// frees it, and the pointer ends there.
PieceWhorl* PieceFactory::GetPiece(std::string_view factoryTag) {
  const std::string tag = WithoutQuotes(factoryTag);
  const Order order = Read(tag);
  if (!order.kind) return nullptr;
  PieceWhorl& piece = Make(*order.kind, false);
  SetUp(piece, order, tag);
  return &piece;
}

PieceWhorl& PieceFactory::SpawnCube(int color, bool loadSceneNode) {
  // Colour 3 gives the tag "3"; 0 or less gives "cubePiece".
  const std::string tag = color > 0 ? std::to_string(color) : "cubePiece";
  PieceWhorl* cube = loadSceneNode ? Spawn(tag) : GetPiece(tag);
  if (!cube) throw ArgumentError("no cube has the colour " + tag);
  return *cube;
}

PieceWhorl& PieceFactory::GetAbstractPiece(int pieceColor) {
  return *pieces.emplace_back(std::make_unique<PieceAbstract>(pieceColor));
}

PieceWhorl& PieceFactory::Make(const PieceKind& kind, bool loadSceneNode) {
  return *pieces.emplace_back(kind.make(kind, loadSceneNode));
}

// --- Pools ----------------------------------------------------------------------------------------------------------

PieceWhorl* PieceFactory::TakeFromPool(const PieceKind& kind) {
  const auto found = pieceCollection.find(kind.tag);
  if (found == pieceCollection.end()) return nullptr;
  auto& waiting = found->second.pieces;
  // Entries whose node is gone are dropped until a usable one turns up. Kinds without a sceneNode
  // are expected to have none, and they pass.
  while (!waiting.empty()) {
    PieceWhorl& piece = *waiting.front();
    waiting.pop_front();
    Node* node = piece.SceneNode();
    if (!node && !kind.sceneNode.empty()) continue;  // the scene took it away
    if (node) {
      node->SetActive(true);
      node->SetWorldPosition({});
      node->SetWorldRotation({});
      node->SetScale(1);
    }
    // With isRecycled left set, the next Recycle would return early and the piece would never
    // reach its pool again.
    piece.isRecycled = piece.isWaitingToBeRecycled = false;
    piece.SetID(0);
    return &piece;
  }
  return nullptr;
}

void PieceFactory::Recycle(PieceWhorl& piece) {
  // A second entry in the pool would let two Spawn calls hand out the same piece.
  if (piece.isRecycled) return;
  piece.ResetState();
  Park(piece, PoolOf(piece));
}

void PieceFactory::Park(PieceWhorl& piece, const std::string& tag) {
  piece.isRecycled = true;
  if (Node* node = piece.SceneNode()) {
    node->SetActive(false);  // stops its steplets
    node->StopTweens();
    node->SetParent(&PoolContainer(tag));
  }
  pieceCollection[tag].pieces.push_back(&piece);
}

// Makes the shared root and the container of the kind when first needed, so a pool costs no node
// until a piece with a node is parked in it.
Node& PieceFactory::PoolContainer(const std::string& tag) {
  if (!poolContainer) poolContainer = &Node::Make("Pieces", &StagioGame::Cache());
  Ref<Node>& container = pieceCollection[tag].container;
  if (!container) container = &Node::Make(tag, poolContainer.Get());
  return *container;
}

// Tops up only: with 3 waiting and a size of 10 it makes 7, with 12 waiting none.
void PieceFactory::CreatePool(const PieceKind& kind, int size) {
  while (PoolSize(kind.tag) < size) Park(Make(kind, true), kind.tag);
}

// Pieces of this kind that are still in play stay. The owned pieces go before the pool entry,
// since its list tells which of them to free.
void PieceFactory::ClearPool(std::string_view tag) {
  const auto found = pieceCollection.find(tag);
  if (found == pieceCollection.end()) return;
  const Pool& pool = found->second;
  if (pool.container) pool.container->Destroy();
  std::erase_if(pieces, [&](const auto& piece) { return std::ranges::count(pool.pieces, piece.get()) > 0; });
  pieceCollection.erase(found);
}

int PieceFactory::PoolSize(std::string_view tag) const {
  const auto found = pieceCollection.find(tag);
  return found == pieceCollection.end() ? 0 : static_cast<int>(found->second.pieces.size());
}

void PieceFactory::CacheRequiredResources() {
  for (const PieceKind* kind : PieceKind::All()) {
    if (kind->sceneNode.empty()) continue;
    // At least one must wait, as front() below is undefined on an empty queue.
    CreatePool(*kind, std::max(kind->poolSize, 1));
    for (const std::string& effect : kind->effects) PieceResources::FillPool(effect, kind->effectPoolSize);
    const PieceWhorl& piece = *pieceCollection[kind->tag].pieces.front();
    if (const auto* blocker = dynamic_cast<PieceBlockerBehaviour*>(piece.SharedBehavior())) blocker->FillEffectPools();
  }
  SquareCovers::CacheRequiredResources();
}

// Recycle moves pieces between states but leaves the pieces list alone, so the loop may call it.
// Then all that isn't waiting is freed, such as the templates from GetPiece that have no scene
// node. Recycled pieces must survive, because the pools still point to them.
void PieceFactory::TakeBackAll() {
  for (const auto& piece : pieces) {
    if (piece->SceneNode()) Recycle(*piece);
  }
  std::erase_if(pieces, [](const auto& piece) { return !piece->isRecycled; });
}

// --- The state of a piece -------------------------------------------------------------------------------------------

PieceWhorl* PieceFactory::GetPieceFromFactoryTag(std::string_view stateTag) {
  const std::vector<std::string> fields = StringUtil::ReadFactoryTagSettings(stateTag);
  std::string tag = ConvertToRegularNameTag(fields.at(0));
  // A name that isn't in the table comes back as cubePiece, so a kind found by its short name has
  // to overrule it; cho3 would end as a cube otherwise.
  const PieceKind* kind = PieceKind::FindByShortName(fields[0]);
  if (tag == "cubePiece" && kind) tag = kind->tag;  // walls, pies and others write states that no duel sends
  PieceWhorl* piece = Spawn(tag);
  if (!piece) return nullptr;
  if (!tag.starts_with("iceCube")) {
    piece->LoadFromFactoryTag(stateTag);
  } else if (fields.size() > 1) {
    piece->SetPosition(BoardPosition::FromKey(fields[1]));  // the name says all else
  }
  const auto* cube = dynamic_cast<PieceCube*>(piece);
  if (!cube || cube->SpecialTag().empty() || !AppSettings::Current().onlyUnCubedSpecials) return piece;
  // The special is known only once the state is loaded, so Spawn couldn't make this swap itself.
  // Colour and position are copied before Recycle resets the cube.
  PieceWhorl* special = Spawn(cube->SpecialTag());
  special->SetPieceColor(piece->PieceColor());
  special->SetPosition(piece->Position());
  Recycle(*piece);
  return special;
}

std::string PieceFactory::ConvertToRegularNameTag(std::string_view shortName) {
  constexpr std::pair<std::string_view, std::string_view> kNames[] = {
      {"sb", "starBlocker"},  {"ab", "alienBlocker"}, {"pb1", "plantBlocker1"}, {"pb2", "plantBlocker2"},
      {"ub1", "ufoBlocker1"}, {"ub2", "ufoBlocker2"}, {"ic1", "iceCube1"},      {"ic2", "iceCube2"},
      {"ic3", "iceCube3"},    {"ic4", "iceCube4"},    {"ic5", "iceCube5"},      {"crb", "crateBlocker"}};
  for (const auto& [name, tag] : kNames) {
    if (name == shortName) return std::string(tag);
  }
  return "cubePiece";
}

// --- Squares --------------------------------------------------------------------------------------------------------

std::unique_ptr<SquareWhorl> PieceFactory::GetSquare(std::string_view factoryTag) {
  // Squares aren't pooled: each call makes a new one that the caller owns. Quotes are stripped
  // first, so a quoted "gift" matches as well.
  const std::string tag = WithoutQuotes(factoryTag);
  if (tag == "bubble") return std::make_unique<SquareBubble>(1);
  if (tag == "bubble2") return std::make_unique<SquareBubble>(2);
  if (tag == "cloud") return std::make_unique<SquareCloud>();
  if (tag == "gift") return std::make_unique<SquareGift>();
  if (tag == "thunderCloud") return std::make_unique<SquareThunderCloud>();
  if (tag == "hole" || tag == "h") return std::make_unique<SquareHole>();
  return std::make_unique<SquareDefault>();
}

std::unique_ptr<SquareWhorl> PieceFactory::GetSquareFromFactoryTag(std::string_view stateTag) {
  std::unique_ptr<SquareWhorl> square = GetSquare(StringUtil::ReadFactoryTagSettings(stateTag).at(0));
  square->LoadFromFactoryTag(stateTag);
  return square;
}

}  // namespace Corvana::Casual
