/*
 * Holds what blockers have in common: a model with layers and a colour, and a view that shows them
 * and takes the hits. A hit that the blocker yields to goes to MoveToNextState, which takes off
 * one layer or, at the last, calls Break. Break takes the piece off the board, scores it and
 * either sends it to the level's target or lets it vanish. The coroutines are other ways to
 * collect a piece, with a delay, and the fragile blocker adds what a simulated hit does.
 */
#include "pieces/PieceBlocker.h"

#include <algorithm>

#include "board/BoardProcessor.h"
#include "board/PieceCollectManager.h"
#include "board/PieceResources.h"
#include "board/WhorlBoard.h"
#include "engine/base/Chance.h"
#include "engine/base/Errors.h"
#include "foundation/StringUtil.h"
#include "hits/Strikes.h"
#include "pieces/PieceEffectBehavior.h"
#include "pieces/PieceSpriteBehavior.h"

namespace Corvana::Casual {

COMPONENT(PieceBlockerBehaviour)
COMPONENT(PieceFragileBlockerBehaviour)

// --- The model ------------------------------------------------------------------------------------------------------

PieceBlocker::PieceBlocker(std::string tag, Node* sceneNode) : PieceWhorl(tag, sceneNode) {
  SetShortTag(tag);
  // The tag is moved away here, so this must stay the last use of it.
  SetTag(std::move(tag));
  SetCanBeShuffled(false);
  mustListenToLevelPlay = true;  // each move makes it forget what has struck it
}

void PieceBlocker::SetUp(const PieceTag& tag) {
  layers = tag.layers;
  color = tag.colour;
  content = tag.content;
}

PieceWhorl* PieceBlocker::Clone() {
  PieceWhorl* clone = ILevel::Current().PieceFactory().Spawn(CloneTag());
  auto* blocker = static_cast<PieceBlocker*>(clone);
  // A spawned piece has the layers and colour of its tag. It is changed and drawn again only when
  // this one differs from that, for example after losing a layer.
  if (blocker && (blocker->layers != layers || blocker->color != color)) {
    blocker->layers = layers;
    blocker->color = color;
    if (auto* view = dynamic_cast<PieceBlockerBehaviour*>(blocker->SharedBehavior())) view->Draw();
  }
  return clone;
}

// An egg with the short name "eb" and two layers gives "eb2-" and the key of its position. A piece
// without a kind or a short name gives an empty text.
std::string PieceBlocker::FactoryTag() const {
  const PieceKind* kind = PieceKind::Find(Tag());
  if (!kind || kind->shortName.empty()) return {};
  return kind->shortName + (kind->mostLayers > 0 ? std::to_string(layers) : "") + "-" + Position().Key();
}

void PieceBlocker::LoadFromFactoryTag(std::string_view factoryTag) {
  const PieceKind* kind = PieceKind::Find(Tag());
  if (kind && !kind->restoreError.empty()) throw GameError(kind->restoreError);
  const std::vector<std::string> fields = StringUtil::ReadFactoryTagSettings(factoryTag);
  if (fields.size() < 2) throw FormatError("not the state of a piece: " + std::string(factoryTag));
  const BoardPosition position = BoardPosition::FromKey(fields[1]);
  if (kind && kind->mostLayers > 0) {
    // Only the last character is read, so a layer count must stay a single digit. A first field of
    // "eb2" gives 2; "eb" gives 'b' - '0' = 50, which is out of range, and the piece then gets its
    // full layers.
    const int written = fields[0].empty() ? 0 : fields[0].back() - '0';
    layers = written >= 1 && written <= kind->mostLayers ? written : kind->mostLayers;
  }
  // What can fail in reading the text comes earlier, so a malformed one throws before the position
  // or the layers change.
  SetPosition(position);
  if (auto* view = static_cast<PieceBlockerBehaviour*>(SharedBehavior())) view->Draw();
}

void PieceBlocker::OnMoveCompleted() {
  ListenToLevelPlay();
  HoldCell(true);
  PieceWhorl::OnMoveCompleted();
}

// Works on the cell at the present position, so a hold must be lifted before the piece leaves it.
// Blockers that don't hold their cell skip this.
void PieceBlocker::HoldCell(bool holds) {
  if (holdsItsCell) ILevel::Current().Board().GetSquare(Position())->SetCanMovePiece(!holds);
}

// --- The view -------------------------------------------------------------------------------------------------------

void PieceBlockerBehaviour::Layer::Describe(Binder& b) { FIELDS(Layer, shows, effect, sound); }

void PieceBlockerBehaviour::Describe(Binder& b) {
  PieceBodyBehavior::Describe(b);
  FIELDS(PieceBlockerBehaviour, layer, points, secondsToVanish, fliesToTarget);
  // The animator may be missing, but PlayState uses it unchecked, so a blocker with
  // `secondsToVanish` above 0 needs one.
  OPTIONAL_FIELDS(PieceBlockerBehaviour, animator);
}

void PieceBlockerBehaviour::FillEffectPools() const {
  constexpr int kPoolSize = 5;
  for (const Layer& each : layer) {
    if (!each.effect.empty()) PieceResources::FillPool(each.effect, kPoolSize);
  }
}

void PieceBlockerBehaviour::SetPiece(PieceWhorl& newPiece) {
  PieceBodyBehavior::SetPiece(newPiece);
  newPiece.Attach(*this);
  // Drawing asks the piece for its colour and layers, so it has to follow the base call that sets
  // the piece.
  Draw();
}

// The first entry is the innermost layer. With two entries, a blocker of three layers shows the
// second, and so does one of two; a single layer shows the first. Without layers or entries there
// is none.
const PieceBlockerBehaviour::Layer* PieceBlockerBehaviour::OutermostLayer() const {
  const int count = std::min(Blocker().Layers(), static_cast<int>(layer.size()));
  return count > 0 ? &layer[count - 1] : nullptr;
}

void PieceBlockerBehaviour::Draw() {
  Owner().Each<PieceSpriteBehavior>([this](PieceSpriteBehavior& sprite) { sprite.Show(Blocker().Color()); });
  // All nodes are hidden before the outermost layer's are shown, since one node may belong to
  // several layers.
  for (const Layer& each : layer) {
    for (const Ref<Node>& node : each.shows) node->SetActive(false);
  }
  if (const Layer* outermost = OutermostLayer()) {
    for (const Ref<Node>& node : outermost->shows) node->SetActive(true);
  }
}

// --- Taking hits -----------------------------------------------------------------------------------------------------

bool PieceBlockerBehaviour::YieldsTo(const Hit& adjacentHit) const {
  // Only cubes count, and a special that this blocker has already processed doesn't count again.
  // Colour 0 yields to cubes of any colour, other colours only to their own.
  if (!adjacentHit.IsCube() || Blocker().HasProcessedSpecial(adjacentHit.SpecialSourceID())) return false;
  return Blocker().Color() == 0 || Blocker().Color() == adjacentHit.PieceColor();
}

void PieceBlockerBehaviour::OnAdjacentHit(const Hit& hit, float) {
  if (YieldsTo(hit)) MoveToNextState();
}

void PieceBlockerBehaviour::MoveToNextState() {
  PieceBlocker& blocker = Blocker();
  // A blocker that is already breaking ignores further hits, so it can't score or leave the board
  // twice.
  if (blocker.isWaitingToBeRecycled) return;
  // Comes before the count goes down, because the effect and sound are those of the layer being
  // lost.
  ShowLayerBreaking();
  if (blocker.Layers() > 1) {
    blocker.SetLayers(blocker.Layers() - 1);
    ShowLayerLost();
  } else {
    blocker.isWaitingToBeRecycled = true;
    Break();
  }
}

void PieceBlockerBehaviour::ShowLayerBreaking() {
  const Layer* outermost = OutermostLayer();
  if (!outermost) return;
  PieceEffectBehavior::Explode(outermost->effect, Owner().WorldPosition(), Blocker().Color());
  if (!outermost->sound.empty()) ILevel::Current().PlaySound(outermost->sound);
}

void PieceBlockerBehaviour::ShowLayerLost() {
  Draw();
  Shake();
}

void PieceBlockerBehaviour::PlayState(std::string_view state) { animator->PlayFromStart(state); }

// --- Its end ---------------------------------------------------------------------------------------------------------

void PieceBlockerBehaviour::Break() {
  LeaveBoard();
  Score();
  ILevelTarget* target = FindTarget();
  // A piece that flies is handed to the header, and the target isn't increased here; one that
  // vanishes on the spot is counted at once.
  if (target && fliesToTarget) return MovePieceToHeader(target, 0);
  if (target) target->Increase();
  Vanish();
}

void PieceBlockerBehaviour::LeaveBoard() {
  Blocker().HoldCell(false);
  ILevel::Current().BoardProcessor().TakeOffBoard(Blocker());
}

void PieceBlockerBehaviour::Score() {
  PieceBlocker& blocker = Blocker();
  const Hit itself(blocker);
  // The multiplier has to be set before Points is read. With a result of 0 neither points nor a
  // message appear.
  blocker.SetMultiplier(points);
  if (blocker.Points() == 0) return;
  ILevel::Current().DeliverPoints(blocker);
  ILevel::Current().ShowScoreMessage(itself, blocker.Points());
}

ILevelTarget* PieceBlockerBehaviour::FindTarget() const {
  // The short tag goes first: an egg looks for "alienEgg" and then for "alienEggBlocker". None
  // means that the level doesn't ask for it.
  ILevelTarget* target = GetLevelTarget(Blocker().ShortTag(), true);
  return target ? target : GetLevelTarget(Blocker().Tag(), true);
}

void PieceBlockerBehaviour::Vanish() {
  if (secondsToVanish > 0) {
    PlayState("Destroy");
    MoveToOrderInLayer(1);  // before what falls into its cell
    StartDelayedDestroyPiece(secondsToVanish);
  } else {
    HideBody();
    StartSteplet(DelayedDestroyPiece());
  }
}

// Not at once: whoever struck it still looks at it.
Steplet PieceBlockerBehaviour::DelayedDestroyPiece() {
  co_await EndOfFrame();
  DestroyPiece();
}

Steplet PieceBlockerBehaviour::CollectAtEndOfFrame() {
  ILevel& level = ILevel::Current();
  Seize(Blocker());
  // The cell is kept in a reference, so that the same one is unlocked after the piece has left the
  // board.
  SquareWhorl& square = *level.Board().GetSquare(Blocker().Position());
  square.AddLock();
  co_await EndOfFrame();
  Score();
  // Listeners are told while the piece is still on the board.
  level.RaiseOnPieceCollected(Blocker());
  LeaveBoard();
  Blocker().SetIsLocked(false);
  square.RemoveLock();
  level.BoardProcessor().ResumeBoardProcessing();
}

Steplet PieceBlockerBehaviour::DelayedFlyToTarget(double seconds, std::string targetTag) {
  ILevel& level = ILevel::Current();
  co_await Seconds(seconds);
  // The level may have stopped playing during the wait, so the piece stays on the board until play
  // goes on.
  co_await Until([&level] { return level.IsPlaying(); });
  LeaveBoard();
  Score();
  level.PieceCollectManager().Reset();
  MovePieceToHeader(GetLevelTarget(targetTag, true), 0);
}

Steplet PieceBlockerBehaviour::EyeblinkingSteplet(Ref<Node> eyeOrLid, bool isLid) {
  eyeOrLid->SetActive(!isLid);
  co_await Seconds(Chance::Between(1, 4));
  while (true) {
    eyeOrLid->SetActive(isLid);
    co_await Seconds(Chance::Between(0.1f, 0.25f));
    eyeOrLid->SetActive(!isLid);
    co_await Seconds(Chance::Between(0.5f, 2.5f));
  }
}

// The prize is only a piece for show: it gets this blocker's position but isn't put on the board
// here. Without a target nothing is spawned.
void PieceBlockerBehaviour::SendToTarget(std::string_view factoryTag, ILevelTarget* target, Vec3 worldPosition) {
  if (!target) return;
  PieceWhorl& prize = *ILevel::Current().PieceFactory().Spawn(factoryTag);
  prize.SetPosition(Blocker().Position());
  prize.SceneNode()->SetParent(&ILevel::Current().ContainerWorld());
  prize.SceneNode()->SetWorldPosition(worldPosition);
  prize.SharedBehavior()->MovePieceToHeader(target, 0);
}

// --- What the computer player thinks ---------------------------------------------------------------------------------

std::optional<HiddenHitResult> PieceFragileBlockerBehaviour::OnHiddenHit(const Hit&) {
  // In the simulation one hit removes the whole blocker, however many layers it has, and its cell
  // is freed so that pieces can move there.
  Blocker().HoldCell(false);
  return HiddenHitResult{.removeFromBoard = true, .points = points};
}

std::optional<HiddenHitResult> PieceFragileBlockerBehaviour::OnHiddenAdjacentHit(const Hit& hit) {
  return YieldsTo(hit) ? OnHiddenHit(hit) : std::nullopt;
}

void PieceFragileBlockerBehaviour::OnRollbackHiddenAdjacentHit(const Hit& hit) {
  // Uses the same test as the simulated hit, so that only a hit that had an effect is undone.
  if (YieldsTo(hit)) OnRollbackHiddenHit(hit);
}

}  // namespace Corvana::Casual
