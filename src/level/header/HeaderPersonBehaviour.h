// The person in the header, and on the screens after the level, is the one whom the player last talked to. She follows
// the player's moves, laughs at the great ones and worries when few moves are left. It stands on a <person>.
#pragma once

#include <string>

#include "board/ILevelPlayObserver.h"
#include "foundation/PersonBehaviour.h"

namespace Corvana::Casual {

class HeaderPersonBehaviour : public StagioBaseComponent, public ILevelPlayObserver {
 public:
  void Feel(const std::string& mood, float seconds);  // and then as the game stands
  void LookAt(Vec3 worldPoint) { person->LookAt(worldPoint); }

  void OnMove(const Hit& hit) override;
  void OnSpecialCreated(PieceWhorl&) override { Feel("winking", 1.2f); }
  void OnSpecialExecuted(PieceWhorl&) override { Feel("laughing", 1.6f); }
  void OnInvalidMove(const Hit&) override { Feel("surprised", 0.6f); }
  void OnGameFinished(bool isWon) override { Feel(isWon ? "laughing" : "sad", 60); }

  void Created();
  void Enabled();
  void Update();
  void Destroyed();
  static void Describe(Binder& b);

 private:
  Ref<PersonBehaviour> person;
  Ref<Image> place;  // behind her; may be none
  double moodEnds = 0;
};

}  // namespace Corvana::Casual
