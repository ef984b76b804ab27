// One arena on the home side: a planet, and round it a wheel with a lantern for each of its levels. A tap on the planet
// opens the list of all arenas.
//
// A level has three numbers. Its position counts through all arenas, from 1. Its index counts within the arena, from 0.
// Its button counts the lanterns, from 0: the two lessons of the first arena have none.
#pragma once

#include <vector>

#include "duels/arenas/LevelNamePanelBehaviour.h"
#include "engine/motion/Tween.h"
#include "engine/ui/Image.h"
#include "level/duel/Arena.h"

namespace Corvana::Casual {

class ArenaBehaviour : public StagioBaseComponent {
 public:
  const Arena& TheArena() const;

  void Draw();  // the lanterns as the player has won them
  void Show() { Draw(); }
  void Hidden() { animator->Play("Hidden"); }
  void StarsOnly() { animator->Play("StarsOnly"); }

  // Turns the wheel until the level is at the top. A level without a button leaves it as it is.
  void RotateToLevelButtonIndex(int levelButtonIndex, float seconds = 1);
  void RotateToLevelIndex(int levelIndex) { RotateToLevelPosition(GetLevelPositionFromIndex(levelIndex)); }
  void RotateToLevelPosition(int levelPosition) {
    RotateToLevelButtonIndex(GetLevelButtonIndexFromPosition(levelPosition));
  }
  int GetLevelButtonIndexFromPosition(int levelPosition) const;
  int GetLevelPositionFromIndex(int levelIndex) const { return levelIndex + TheArena().FromLevel(); }

  void ShowLevelName(int levelPosition);
  void HideLevelName(int levelPosition);

  void Created();
  void Enabled() { Draw(); }
  void Update();
  void Destroyed();
  static void Describe(Binder& b);

 private:
  void Turn(float degrees);
  Steplet ShowNameInNextFrame(int levelPosition);

  Ref<Animator> animator;
  Ref<Node> levelContainer;  // the wheel
  Ref<Image> planet;
  int arenaId = 1;
  Ref<LevelNamePanelBehaviour> levelNamePanel;
  std::vector<Ref<Node>> levelContainers;  // the lanterns, by their button's number
  Tween turning;
  double touchStartTimeStamp = 0;
};

}  // namespace Corvana::Casual
