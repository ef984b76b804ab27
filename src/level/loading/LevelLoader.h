// Builds a level and takes it away again, both behind a loading screen and over several frames: StateLevelSetup calls
// Update until it answers 1. First come the bundle and the level's data, then, with a frame for each
//
//   header   the interface around the board
//   board    squares and pieces, targets, what may drop in, the specials that the player has armed
//   sounds
//   background
//   screens  banners, and what follows a lost level
#pragma once

#include <functional>
#include <memory>
#include <string>

#include "board/Hit.h"
#include "data/levels/LevelVersion.h"
#include "foundation/StagioBase.h"
#include "level/play/GameSparksChallenge.h"

namespace Corvana::Casual {

class LevelPlay;

class LevelLoader : public StagioBase {
 public:
  explicit LevelLoader(LevelPlay& level) : level(level) {}

  void Load(const GameSparksChallenge& challenge);
  // Whoever unloads says first what follows: the level again, another one, or the menu.
  void Unload();
  bool isReloading = false;
  std::shared_ptr<GameSparksChallenge> isReloadingChallenge;  // none: the same level once more
  std::function<void()> goToMenu;                             // set by the app

  float Update();  // how much of it is done, from 0 to 1
  bool IsLoading() const { return isLoading; }
  const std::string& Failure() const { return failure; }  // why the level can't be played; empty while it can

  // Everything of the level hangs below these. Throws MissingError without a level.
  Node& ContainerWorld() const;
  Node& ContainerUI0() const;

  // Some cube that no tutorial speaks of becomes this special; false when there is none.
  bool SetSpecialToRandomPosition(CubeSymbol symbol);

 private:
  void Cover(std::function<void()> work);  // with a loading screen, unless there is one
  void BeginLoading();
  void BeginUnloading();
  void Try(const std::function<void()>& step);  // a step that fails ends the loading
  void LoadLevelVersion();
  float Prepare();
  void Build(int step);
  void BuildHeader();
  void BuildBoard();
  void BuildAudio();
  void BuildBackground();
  void BuildScreens();
  template <class Screen>
  Screen& MakeScreen(std::string_view name, const Ref<Node>& container);
  void TakeAway();

  void ConfigureSpecials() const;
  void FillBoard(class WhorlBoard& board) const;
  void SetLevelPlaySpecials();
  float BoardOffset() const;

  LevelPlay& level;
  std::string levelVersionGUID;
  int levelPosition = 0;
  bool isLoading = false;
  int buildSteps = 0;  // done
  bool isTakenAway = false;
  std::string failure;
  Ref<Node> containerWorld, containerUI0, containerUI1;
};

}  // namespace Corvana::Casual
