/*
 * Builds a character's room from the pieces of its layout, shows each task's old or new pieces,
 * marks them with a coloured mask, and plays tool strokes that uncover a renovation. Build has to
 * come first, because drawing, masking and hit tests search the list of pieces it fills, by task
 * index. The strokes are temporary pictures laid over the room and switch no piece themselves, so
 * the caller has to show the new pieces before the strokes are removed. The manager keeps one
 * built room, replaces it when another character is asked for, and fits its scale to its own box.
 */
#include "dating/rooms/RoomsSystemRoomVisualizer.h"

#include <algorithm>

#include "dating/chat/ChatHelper.h"
#include "dating/rooms/RoomsSystemManager.h"
#include "engine/assets/Pictures.h"
#include "engine/draw/Screen.h"
#include "engine/scene/Time.h"
#include "engine/ui/Canvas.h"
#include "foundation/Game.h"

namespace Corvana::Casual {
namespace {

// Both the number of bands that are painted and the total time are derived from this, so the two
// stay in step.
constexpr int kStrokes = 3;
// Seconds for which the strokes stay in place after the last one has ended.
constexpr float kAfterTheLastStroke = 0.4f;

RoomsSystemManager& Rooms() { return *Game::Instance().RoomsSystemManager(); }

// Wide screens show what lies beyond the room's edges.
void ShowPicture(Node& node, const RoomPiece& piece, const std::string& picture) {
  node.Get<Image>()->ShowPicture(picture);
  if (!piece.goesOn) return;
  const auto show = [&](const char* side, float offset) {
    Node& beyond = *node.At("edges")->At(side);
    beyond.SetActive(true);
    beyond.SetPlace({offset, 0});
    beyond.Get<Image>()->ShowPicture(picture);
  };
  // The copy's centre lies as far outside the edge as the piece's own centre lies inside it. With
  // left -10 and width 100 the centre is at 40, the offset is -80, and the copy's centre lands at
  // -40. A piece that spans the whole room gets a copy on both sides.
  if (piece.left <= 0) show("left", -piece.width - 2 * piece.left);
  if (piece.left + piece.width >= RoomLayout::kSize.x)
    show("right", 2 * (RoomLayout::kSize.x - piece.left) - piece.width);
}

// Gives the smallest rectangle that contains both, so that a task's pieces can be folded into one
// area.
Rect Around(Rect a, Rect b) {
  const Vec2 low{std::min(a.x, b.x), std::min(a.y, b.y)};
  const Vec2 high{std::max(a.x + a.width, b.x + b.width), std::max(a.y + a.height, b.y + b.height)};
  return {low.x, low.y, high.x - low.x, high.y - low.y};
}

}  // namespace

// --- A stroke

COMPONENT(RoomsSystemPaintingAnimation)

void RoomsSystemPaintingAnimation::Describe(Binder& b) {
  FIELDS(RoomsSystemPaintingAnimation, paintTrail, paintBrush, ratioOverTime, oneWayDuration);
}

// The width is read once here and serves both ways of the stroke, so the node must have its final
// size before it is made active.
void RoomsSystemPaintingAnimation::Enabled() {
  width = Owner().Size().x;
  paintBrush->Owner().SetActive(true);
  StartSteplet(Paint());
}

Steplet RoomsSystemPaintingAnimation::Paint() {
  // Only the way out opens the window; on the way back the brush passes over a picture that is
  // already uncovered.
  co_await Stroke(true);
  co_await Stroke(false);
  paintBrush->Owner().SetActive(false);
}

Steplet RoomsSystemPaintingAnimation::Stroke(bool isForward) {
  const double start = Time::Now();
  for (double now = start; now < start + oneWayDuration; now = Time::Now()) {
    const float ratio = ratioOverTime.At(static_cast<float>(now - start) / oneWayDuration);
    if (isForward) paintTrail->SetSize({width * ratio, Owner().Size().y});
    // The clamp keeps the brush within the node even if the curve overshoots. Positions count from
    // the middle: at a width of 200, a ratio of 0.25 puts the brush at -50 on the way out and at
    // 50 on the way back.
    const float along = std::clamp(isForward ? ratio : 1 - ratio, 0.0f, 1.0f);
    paintBrush->Owner().SetPosition({(along - 0.5f) * width, 0, 0});
    co_await NextFrame();
  }
  // The loop ends before its time ratio reaches 1, so its last frame may leave the window short.
  // With a duration of zero the loop does not run at all, and this line alone opens the window.
  paintTrail->SetSize({width, Owner().Size().y});
}

// --- A room

COMPONENT(RoomsSystemRoomVisualizer)

void RoomsSystemRoomVisualizer::Work::Describe(Binder& b) { FIELDS(Work, tool, sound); }

void RoomsSystemRoomVisualizer::Describe(Binder& b) {
  using Room = RoomsSystemRoomVisualizer;
  b.Field("piece", &Room::pieceTemplate);
  b.Field("stroke", &Room::strokeTemplate);
  FIELDS(Room, strokes, works, marginsForRaycast);
}

// The room keeps pointers to the layout's pieces, so the layout must outlive it and its list must
// not change. The two task counts are stored first because IndexOf needs them to number the
// pieces.
void RoomsSystemRoomVisualizer::Build(int newNpcID, const RoomLayout& newLayout) {
  npcID = newNpcID;
  renovationTasks = Rooms().RenovationTasksCount();
  decorationTasks = Rooms().DecorationTasksCount();
  // Nodes are added in the layout's order, and the strokes are later slotted in among them by
  // sibling index.
  for (const RoomPiece& piece : newLayout.pieces) {
    Node& node = pieceTemplate->Copy();
    node.SetParent(&Owner(), Keep::LocalPlace);
    node.SetName(piece.picture);
    Place(node, piece);
    ShowPicture(node, piece, piece.picture);
    Node& mask = *node.At("mask");
    // Only solid pieces have a mask picture, named after their own: "sofa" would need "sofa-mask".
    // SetTask therefore leaves the mask of other pieces off.
    if (piece.IsSolid()) ShowPicture(mask, piece, piece.picture + "-mask");
    pieces.push_back({&piece, &node, &mask});
  }
}

void RoomsSystemRoomVisualizer::Place(Node& node, const RoomPiece& piece, Vec2 origin) {
  node.SetSize({piece.width, piece.height});
  node.SetPlace(piece.Area().Centre() - origin);
}

// Turns a piece's number within its stage into the task index used everywhere else. With 5
// renovations, decoration 2 becomes task 7, while an old or new renovation piece keeps its number.
int RoomsSystemRoomVisualizer::IndexOf(const RoomPiece& piece) const {
  return piece.task + (piece.state == RoomPieceState::Decoration ? renovationTasks : 0);
}

// --- What it shows

void RoomsSystemRoomVisualizer::SetTask(int taskIndex, bool isDone, bool isMasked) {
  for (const Piece& piece : pieces) {
    if (IndexOf(*piece.drawn) != taskIndex) continue;
    // Old pieces show while the task is open and the others once it is done. A decoration has no
    // old pieces, since IndexOf counts those as renovations, so an open decoration shows nothing.
    piece.node->SetActive((piece.drawn->state == RoomPieceState::Before) != isDone);
    piece.mask->SetActive(isMasked && piece.drawn->IsSolid());
  }
}

// Also switches off each mask, so it ends a marking begun with EnableTaskMask.
void RoomsSystemRoomVisualizer::DrawCurrentStateImmediately() {
  const RoomsSystemNpcPlayerData& progress = Rooms().GetNpcPlayerData(npcID);
  for (int task = 0; task < renovationTasks + decorationTasks; ++task) SetTask(task, progress.IsCompleted(task), false);
}

// Both arguments count from the start of their stage. With 5 renovations, Draw(5, 0) marks tasks 0
// to 4 as done and leaves every task from 5 on open.
void RoomsSystemRoomVisualizer::Draw(int renovationsDone, int decorationsDone) {
  for (int task = 0; task < renovationTasks + decorationTasks; ++task) {
    SetTask(task, task < renovationTasks ? task < renovationsDone : task - renovationTasks < decorationsDone, false);
  }
}

void RoomsSystemRoomVisualizer::DrawStateBeforeAnyRenovation() { Draw(0, 0); }
void RoomsSystemRoomVisualizer::DrawStateAfterAllRenovations() { Draw(renovationTasks, 0); }
void RoomsSystemRoomVisualizer::DrawStateAfterAllDecorations() { Draw(renovationTasks, decorationTasks); }

void RoomsSystemRoomVisualizer::EnableTaskMask(int taskIndex, bool beforeRenovation) {
  // A decoration has no old piece to mark, so its new piece is shown and masked even before it is
  // placed. A renovation shows its old pieces or its new ones, as the flag says.
  SetTask(taskIndex, taskIndex >= renovationTasks || !beforeRenovation, true);
}

void RoomsSystemRoomVisualizer::SetTaskMaskColor(int taskIndex, Colour colour) {
  // Colours old and new pieces alike, hidden or not, so the colour is right whichever of them is
  // shown. The copies beyond the room's edges have images of their own and need the colour too.
  for (const Piece& piece : pieces) {
    if (IndexOf(*piece.drawn) != taskIndex) continue;
    piece.mask->Get<Image>()->colour = colour;
    for (Node* beyond : piece.mask->At("edges")->Children()) beyond->Get<Image>()->colour = colour;
  }
}

// --- A task's place

std::vector<const RoomsSystemRoomVisualizer::Piece*> RoomsSystemRoomVisualizer::SolidPieces(int taskIndex,
                                                                                            bool isDone) const {
  // The pointers lead into the pieces list and stay valid because only Build adds to it. They keep
  // the layout's order, so the last one found is the one furthest to the front.
  std::vector<const Piece*> found;
  for (const Piece& piece : pieces) {
    const bool isOfState = (piece.drawn->state == RoomPieceState::Before) != isDone;
    if (IndexOf(*piece.drawn) == taskIndex && isOfState && piece.drawn->IsSolid()) found.push_back(&piece);
  }
  return found;
}

// Prefers an old piece, which marks the spot before the work is done, and falls back to a new one
// where nothing old stands, as with decorations. A task with no solid piece at all makes at()
// throw.
const RoomPiece& RoomsSystemRoomVisualizer::ReferencePiece(int taskIndex) const {
  const auto old = SolidPieces(taskIndex, false);
  return *(old.empty() ? SolidPieces(taskIndex, true) : old).at(0)->drawn;
}

std::string RoomsSystemRoomVisualizer::GetTaskGiftSprite(int taskIndex) const {
  // For character 3 and task 7 the name is "room3-gift7". The caller takes an empty result to mean
  // that there is nothing to unpack.
  const std::string picture = "room" + std::to_string(npcID) + "-gift" + std::to_string(taskIndex);
  return Pictures::Exists(picture) ? picture : "";
}

Vec3 RoomsSystemRoomVisualizer::GetTaskWorldPosition(int taskIndex) const {
  return Owner().ToWorld(Vec3(ReferencePiece(taskIndex).Middle()));
}

Vec2 RoomsSystemRoomVisualizer::GetTaskScreenPosition(int taskIndex) const {
  // The view's result is multiplied by the screen's size to give pixels, the unit that the drop
  // test and the helping hand work in.
  return Canvas::ViewOf(Owner()).ToScreen(GetTaskWorldPosition(taskIndex)) * Screen::Size();
}

// A renovation goes where something old is, in its very shape; a decoration anywhere near its place.
bool RoomsSystemRoomVisualizer::IsConsideredOverTaskItemForPlacingPurposes(int taskIndex, Vec2 pixels) const {
  // The pieces are measured in the room's own coordinates, so the pixel position is converted once
  // before any test.
  const Vec2 point = Canvas::LocalPoint(Owner(), pixels);
  if (taskIndex < renovationTasks) {
    const auto old = SolidPieces(taskIndex, false);
    return std::ranges::any_of(old.empty() ? SolidPieces(taskIndex, true) : old,
                               [&](const Piece* piece) { return piece->drawn->Covers(point); });
  }
  return std::ranges::any_of(SolidPieces(taskIndex, true), [&](const Piece* piece) {
    const Rect area = piece->drawn->Area();
    const Vec2 margin = marginsForRaycast;
    // The margin is added on both sides, hence twice in the size. With a margin of 20, an area
    // from 100 to 200 accepts points from 80 to 220.
    return Rect{area.x - margin.x, area.y - margin.y, area.width + 2 * margin.x, area.height + 2 * margin.y}.Contains(
        point);
  });
}

// --- The work on a renovation

bool RoomsSystemRoomVisualizer::TryPlayRenovationAnimation(int taskIndex) {
  // Works cover renovations only, so a decoration's index lies past the end and the caller goes on
  // without strokes. For the rest, the task must have at least one solid new piece.
  if (taskIndex >= static_cast<int>(works.size())) return false;
  const auto painted = SolidPieces(taskIndex, true);
  // Moving the strokes to the end first keeps them from being counted in the piece's index. With
  // the strokes at 2 and the piece at 5, the piece drops to 4 and the strokes then go to 5,
  // directly after it.
  strokes->ToFront();
  strokes->SetSiblingIndex(painted.back()->node->SiblingIndex() + 1);  // behind all that stands before it
  Rect whole = painted.at(0)->drawn->Area();
  for (const Piece* piece : painted) whole = Around(whole, piece->drawn->Area());
  whole = WithWhatGoesOn(whole);
  const float height = whole.height / kStrokes;
  float delay = 0;
  // The bands start one after another. At 0.45 seconds each way the delays are 0, 0.9 and 1.8
  // seconds.
  for (int stroke = kStrokes - 1; stroke >= 0; --stroke) {  // from the top
    AddStroke({whole.x, whole.y + height * static_cast<float>(stroke), whole.width, height}, painted, works[taskIndex],
              delay);
    delay += strokeTemplate->Get<RoomsSystemPaintingAnimation>()->Duration();
  }
  return true;
}

// On a wide screen a wall goes on beyond the room's edges, and is painted there, too.
Rect RoomsSystemRoomVisualizer::WithWhatGoesOn(Rect area) const {
  // Areas count from the room's middle, so its edges lie at plus and minus half its width. The
  // parent's width is divided by the room's scale to get room units: 1600 at a scale of 1.25 shows
  // 640 to each side. Only a side that reaches the edge is extended.
  const float edge = RoomLayout::kSize.x / 2;
  const float seen = std::max(edge, Owner().Parent()->Size().x / Owner().Scale().x / 2);
  const float left = area.x <= -edge ? -seen : area.x;
  const float right = area.x + area.width >= edge ? seen : area.x + area.width;
  return {left, area.y, right - left, area.height};
}

// The time is the same for each task. At 0.45 seconds each way it is 3 * 0.9 + 0.4 = 3.1 seconds.
float RoomsSystemRoomVisualizer::TotalRenovationAnimationsTime(int) const {
  return kStrokes * strokeTemplate->Get<RoomsSystemPaintingAnimation>()->Duration() + kAfterTheLastStroke;
}

void RoomsSystemRoomVisualizer::AddStroke(Rect band, const std::vector<const Piece*>& painted, const Work& work,
                                          float delay) {
  Node& node = strokeTemplate->Copy();
  node.SetParent(strokes.Get(), Keep::LocalPlace);
  node.SetSize(band.Size());
  node.SetPlace(band.Centre());
  auto& painting = *node.Get<RoomsSystemPaintingAnimation>();
  painting.paintBrush->SetSprite(work.tool);
  for (const Piece* piece : painted) {
    Node& picture = pieceTemplate->Copy();
    picture.SetParent(painting.paintTrail.Get(), Keep::LocalPlace);
    // This is needed for the size; the place it sets is replaced just below.
    Place(picture, *piece->drawn);
    // It stands still while its window opens, so it hangs on the window's left edge.
    Box box = *picture.GetBox();
    box.anchorMin = box.anchorMax = {0, 0.5f};
    // Measured from the middle of the band's left edge. With the band starting at -300 and the
    // piece centred at -50, the picture hangs 250 to the right, wherever the window's right edge
    // has got to.
    box.place = piece->drawn->Area().Centre() - Vec2{band.x, band.Centre().y};
    picture.SetBox(box);
    ShowPicture(picture, *piece->drawn, piece->drawn->picture);
    picture.SetActive(true);
  }
  // The delay is taken off the duration, so all strokes vanish together at the total time and none
  // uncovers the old picture early.
  StartSteplet(PlayStroke(&node, work.sound, delay, TotalRenovationAnimationsTime(0) - delay));
}

// The node and the sound are taken by value because the steplet goes on after its caller has
// returned. Activating the node is what starts the painting.
Steplet RoomsSystemRoomVisualizer::PlayStroke(Ref<Node> stroke, std::string sound, float delay, float duration) {
  co_await Seconds(delay);
  stroke->SetActive(true);
  ChatHelper::PlaySound(sound);
  co_await Seconds(duration);
  stroke->Destroy();
}

// --- The one room at a time

COMPONENT(RoomsSystemVisualizerManager)

void RoomsSystemVisualizerManager::Describe(Binder& b) { b.Field("room", &RoomsSystemVisualizerManager::roomTemplate); }

// Asking for another character destroys the room returned before, so callers should fetch the room
// anew and not keep the reference. A character without a layout throws, and by then the former
// room is already destroyed.
RoomsSystemRoomVisualizer& RoomsSystemVisualizerManager::Get(int npcID) {
  if (cachedVisualizer && cachedVisualizer->NPCID() == npcID) return *cachedVisualizer;
  if (cachedVisualizer) cachedVisualizer->Owner().Destroy();
  const RoomLayout* layout = RoomLayout::Find(npcID);
  if (!layout) throw MissingError("character " + std::to_string(npcID) + " has no room");
  Node& room = roomTemplate->Copy();
  room.SetParent(&Owner(), Keep::LocalPlace);
  room.SetName("room" + std::to_string(npcID));
  room.SetActive(true);
  cachedVisualizer = room.Get<RoomsSystemRoomVisualizer>();
  cachedVisualizer->Build(npcID, *layout);
  Cover();
  return *cachedVisualizer;
}

void RoomsSystemVisualizerManager::Cover() {
  if (!cachedVisualizer) return;
  constexpr float kFurnishedHeight = 1280;  // above and below it there is only wall and floor
  const Vec2 size = Owner().Size();
  // The room at least fills the box's height. Beyond that it grows to fill the width, but only as
  // long as the furnished part still fits: in a box 1920 high the limit is 1920 / 1280 = 1.5. Any
  // width left over is filled by the copies beyond the edges.
  cachedVisualizer->Owner().SetScale(
      std::max(size.y / RoomLayout::kSize.y, std::min(size.x / RoomLayout::kSize.x, size.y / kFurnishedHeight)));
}

}  // namespace Corvana::Casual
