// A chameleon falls and is shuffled with the cubes. It takes the colour of the first cubes that clear beside it, and
// the next ones of that colour catch it. Strikes pass it by.
#include "engine/base/Log.h"
#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

class PieceChameleonBlocker : public PieceBlocker {
 public:
  explicit PieceChameleonBlocker(Node* sceneNode) : PieceBlocker("chameleonBlocker", sceneNode) {
    SetShortTag("chameleon");
    SetCanBeShuffled(true);
  }
  int Points() const override { return 1200; }  // but catching it brings none
};

class PieceChameleonBlockerBehaviour : public PieceBlockerBehaviour {
 public:
  void SetPiece(PieceWhorl& newPiece) override;
  void OnHit(const Hit&, float) override {}
  void OnAdjacentHit(const Hit& hit, float) override;
  static void Describe(Binder& b);

 private:
  void TakeColor(int color);
  void Break() override;

  Ref<Node> eye;  // over the closed lid
  StepletHandle blinking;
};
COMPONENT(PieceChameleonBlockerBehaviour)

void PieceChameleonBlockerBehaviour::Describe(Binder& b) {
  PieceBlockerBehaviour::Describe(b);
  FIELDS(PieceChameleonBlockerBehaviour, eye);
}

void PieceChameleonBlockerBehaviour::SetPiece(PieceWhorl& newPiece) {
  PieceBlockerBehaviour::SetPiece(newPiece);
  blinking.Stop();
  blinking = StartSteplet(EyeblinkingSteplet(eye, false));
}

void PieceChameleonBlockerBehaviour::OnAdjacentHit(const Hit& hit, float) {
  if (!YieldsTo(hit)) return;
  if (Blocker().Color() == 0) return TakeColor(hit.PieceColor());
  MoveToNextState();
}

void PieceChameleonBlockerBehaviour::TakeColor(int color) {
  ILevel::Current().PlaySound("sfx-chameleon-ColorCopy");
  PlayState("ChameleonOpenMouth");
  Blocker().SetColor(color);
  Draw();
}

void PieceChameleonBlockerBehaviour::Break() {
  ILevelTarget* target = FindTarget();
  LeaveBoard();
  if (!target) {
    Log::Error("Bunny level must contain chameleon as a level target, this level needs to be fixed!");
    return FinishCollection();
  }
  ILevel::Current().PlaySound("sfx-chameleon-ColorCollect");
  LockBoardUntilCollected();
  PlayState("ChameleonOpenMouth");
  MovePieceToHeader(target, 0);
}

const PieceKind& kChameleon = PieceKind::Add<PieceChameleonBlocker>(
    {.tag = "chameleonBlocker", .sceneNode = "chameleonBlocker", .shortName = "cham"});

}  // namespace Corvana::Casual
