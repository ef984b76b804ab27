// An oyster falls with the others. With two layers it is closed; cubes of its colour that clear beside it, or a strike,
// open it, and the next such hit takes its pearl. But it doesn't wait: a move that misses it closes it again.
#include <utility>

#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

class PieceOysterBlockerBehaviour : public PieceBlockerBehaviour {
 public:
  void SetPiece(PieceWhorl& newPiece) override;
  void Draw() override;
  void OnMove(const Hit& hit);  // after its hits
  void OnBeforeTurnEnded();

 private:
  bool IsOpen() const { return Blocker().Layers() == 1 && !Blocker().isWaitingToBeRecycled; }
  void ShowLayerLost() override { PlayState("Open"); }
  void CloseOyster();
  void Break() override;

  bool waitingOnSpecialMoveResult = false;  // it closes if that special doesn't take its pearl
};
COMPONENT(PieceOysterBlockerBehaviour)

class PieceOysterBlocker : public PieceBlocker {
 public:
  explicit PieceOysterBlocker(Node* sceneNode) : PieceBlocker("oysterBlocker", sceneNode) { SetShortTag("oyster"); }
  int Points() const override { return Layers() == 1 ? 900 : 1200; }
  void OnMove(const Hit& hit) override { View().OnMove(hit); }
  void OnBeforeTurnEnded() override { View().OnBeforeTurnEnded(); }

 private:
  PieceOysterBlockerBehaviour& View() const { return static_cast<PieceOysterBlockerBehaviour&>(*SharedBehavior()); }
};

void PieceOysterBlockerBehaviour::SetPiece(PieceWhorl& newPiece) {
  PieceBlockerBehaviour::SetPiece(newPiece);
  waitingOnSpecialMoveResult = false;
}

void PieceOysterBlockerBehaviour::Draw() {
  PieceBlockerBehaviour::Draw();
  PlayState(Blocker().Layers() == 2 ? "CloseInstant" : "OpenInstant");
}

void PieceOysterBlockerBehaviour::OnMove(const Hit& hit) {
  if (!IsOpen()) return;
  const bool isItsColor = Blocker().Color() == 0 || Blocker().Color() == hit.PieceColor();
  if (hit.IsCube() && !(isItsColor && hit.IsNeighbor(Blocker().Position()))) CloseOyster();
  if (hit.IsSpecial()) waitingOnSpecialMoveResult = true;
}

void PieceOysterBlockerBehaviour::OnBeforeTurnEnded() {
  if (std::exchange(waitingOnSpecialMoveResult, false) && IsOpen()) CloseOyster();
}

void PieceOysterBlockerBehaviour::CloseOyster() {
  ILevel::Current().PlaySound("sfx-oyster-closes");
  PlayState("Close");
  Blocker().SetLayers(2);
}

void PieceOysterBlockerBehaviour::Break() {
  LeaveBoard();
  Score();
  SendToTarget("oysterBlockerPearl", FindTarget(), Owner().WorldPosition());
  Vanish();
}

const PieceKind& kOyster = PieceKind::Add<PieceOysterBlocker>(
    {.tag = "oysterBlocker", .sceneNode = "oysterBlocker", .restoreError = "Not implemented."});
const PieceKind& kPearl =
    PieceKind::Add<PieceBlocker>({.tag = "oysterBlockerPearl", .sceneNode = "oysterBlockerPearl"});

}  // namespace Corvana::Casual
