// A light bulb that falls with the others. The first strike, or cubes of its colour that clear beside it, switch it on;
// the second one breaks it.
#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

class PieceLightBulbBlocker : public PieceBlocker {
 public:
  explicit PieceLightBulbBlocker(Node* sceneNode) : PieceBlocker("lightBulb", sceneNode) {}
  int Points() const override { return 1200; }
};

class PieceLightBulbBlockerBehaviour : public PieceBlockerBehaviour {
 public:
  void Draw() override {
    PieceBlockerBehaviour::Draw();
    PlayState(Blocker().Layers() > 1 ? "Off" : "On");
  }

 private:
  void ShowLayerLost() override { PlayState("SwitchingOn"); }
};
COMPONENT(PieceLightBulbBlockerBehaviour)

const PieceKind& kLightBulb =
    PieceKind::Add<PieceLightBulbBlocker>({.tag = "lightBulb", .sceneNode = "lightBulbBlocker"});

}  // namespace Corvana::Casual
