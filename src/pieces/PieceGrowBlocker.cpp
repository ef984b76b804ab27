// Ivy. It holds its cell, and cubes that clear beside it or a strike take it away. After each move in which none was
// taken, one more grows beside it, over a cube or into a gap.
#include "board/BoardProcessor.h"
#include "board/MoveFinder.h"
#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

enum class GrowDirection { Up, Right, Down, Left };  // from the ivy that is there

// One for a level that has ivy. It lies on the level's container, so that nothing of it reaches the next level.
class GrowManager : public StagioBaseComponent, public ILevelPlayObserver {
 public:
  static GrowManager& Instance();
  void OnPieceGrowDestroyed() { moveDestroyedGrowBlocker = true; }

  void OnMove(const Hit&) override { isProcessingMove = true; }
  void OnBooster(int) override { isProcessingMove = true; }
  void OnUpdate() override;
  void OnGameFinished(bool) override { ILevel::Current().Detach(*this); }
  void OnUnloadGame() override { ILevel::Current().Detach(*this); }

 private:
  void GrowAnotherPiece();
  static bool IsValidGrowthPosition(BoardPosition position);
  Steplet SearchMovesLater();

  bool moveDestroyedGrowBlocker = false;
  bool isProcessingMove = false;
  FastRandom random;  // not the level's: ivy grows differently each time
};
COMPONENT(GrowManager)

class PieceGrowBlocker : public PieceBlocker {
 public:
  PieceGrowBlocker(std::string look, Node* sceneNode) : PieceBlocker(std::move(look), sceneNode) {
    SetShortTag("grow");
    SetType("growBlocker");
    holdsItsCell = true;
  }
  int Points() const override { return 900; }
  void OnGameStarted() override {
    PieceBlocker::OnGameStarted();
    GrowManager::Instance();
  }
};

class PieceGrowBlockerBehaviour : public PieceBlockerBehaviour {
 public:
  static constexpr float kGrowSeconds = 0.75f;
  void Grow(GrowDirection direction, BoardPosition targetPosition);

 private:
  void Break() override {
    GrowManager::Instance().OnPieceGrowDestroyed();
    PieceBlockerBehaviour::Break();
  }
};
COMPONENT(PieceGrowBlockerBehaviour)

void PieceGrowBlockerBehaviour::Grow(GrowDirection direction, BoardPosition targetPosition) {
  constexpr std::string_view kStates[] = {"AppearFromBottom", "AppearFromLeft", "AppearFromTop", "AppearFromRight"};
  ILevel& level = ILevel::Current();
  if (PieceWhorl* cube = level.Board().GetPiece(targetPosition)) {
    // It is seen until it is overgrown, and earns nothing.
    level.BoardProcessor().CompleteSinglePieceMove(*cube);
    cube->SetIsOnBoard(false);
    cube->SharedBehavior()->MoveToOrderInLayer(-1);
    cube->SharedBehavior()->StartDelayedDestroyPiece(kGrowSeconds);
  }
  level.Board().ReplacePiece(Blocker(), targetPosition);
  level.BoardView().AddPiece(Blocker());
  Blocker().HoldCell(true);
  PlayState(kStates[static_cast<int>(direction)]);
  level.PlaySound("sfx-ingame-mech-growing-leaves");
  if (ILevelTarget* target = FindTarget()) target->Decrease();
}

// --- Growing ---------------------------------------------------------------------------------------------------------

constexpr const char* kIvyLooks[] = {"growBlockerBase", "growBlockerVariant1", "growBlockerVariant2",
                                     "growBlockerVariant3"};

GrowManager& GrowManager::Instance() {
  ILevel& level = ILevel::Current();
  if (GrowManager* manager = level.ContainerWorld().Get<GrowManager>()) return *manager;
  GrowManager& manager = level.ContainerWorld().Add<GrowManager>();
  level.Attach(manager);
  return manager;
}

// A lightning's combo frees the board before the specials that it has made go off, but holds the taps until then.
void GrowManager::OnUpdate() {
  if (!isProcessingMove || ILevel::Current().Board().IsLocked() || ILevel::Current().ModalIsVisible()) return;
  if (!moveDestroyedGrowBlocker) GrowAnotherPiece();
  moveDestroyedGrowBlocker = isProcessingMove = false;
}

// A cell with more ivy around it is listed more often, and so it is overgrown sooner.
void GrowManager::GrowAnotherPiece() {
  const WhorlBoard& board = ILevel::Current().Board();
  std::vector<std::pair<GrowDirection, BoardPosition>> candidates;
  for (int row = 0; row < board.Rows(); ++row) {
    for (int column = 0; column < board.Columns(); ++column) {
      const BoardPosition p{row, column};
      if (!board.GetPiece(p) || !board.GetPiece(p)->TagStartsWith("growBlocker")) continue;
      using enum GrowDirection;
      for (const auto& side : {std::pair(Up, p.Above()), {Right, p.Right()}, {Down, p.Below()}, {Left, p.Left()}}) {
        if (IsValidGrowthPosition(side.second)) candidates.push_back(side);
      }
    }
  }
  if (candidates.empty()) return;
  const auto [direction, position] = candidates[random.Next(static_cast<int>(candidates.size()))];
  const PieceWhorl& ivy = *ILevel::Current().PieceFactory().Spawn(kIvyLooks[random.Next(4)]);
  static_cast<PieceGrowBlockerBehaviour*>(ivy.SharedBehavior())->Grow(direction, position);
  StartSteplet(SearchMovesLater());
}

bool GrowManager::IsValidGrowthPosition(BoardPosition position) {
  const WhorlBoard& board = ILevel::Current().Board();
  const SquareWhorl* square = board.GetSquare(position);
  if (!square || square->IsLocked() || !square->CanContainPiece() || !square->CanCollectPiece()) return false;
  const PieceWhorl* piece = board.GetPiece(position);
  return !piece || (piece->Tag() == "cubePiece" && !piece->IsLocked());
}

// The overgrown cube may have been part of the last group.
Steplet GrowManager::SearchMovesLater() {
  co_await Seconds(PieceGrowBlockerBehaviour::kGrowSeconds);
  ILevel& level = ILevel::Current();
  if (level.IsShuffling()) co_return;
  level.MoveFinder().SearchAgain();
  level.BoardProcessor().SetCubeSymbols();
}

const PieceKind& kIvy =
    PieceKind::AddEach<PieceGrowBlocker>({kIvyLooks[0], kIvyLooks[1], kIvyLooks[2], kIvyLooks[3]},
                                         {.restoreError = "PieceGrowBlocker.LoadFromFactoryTag is not implemented.",
                                          .effects = {"growBlockerExplosionFX"},
                                          .effectPoolSize = 10});

}  // namespace Corvana::Casual
