// Builds a level and takes it away again, both behind a loading screen and over several frames: StateLevelSetup calls
// Update until it answers 1. First come the bundle and the level's data, then the stages, each in a frame of its own.
// A feature adds what it needs in a level when it is installed:
//
//   game.LevelPlay()->Loader().AddStep(LevelLoadStage::Interface, MakeTimer);
#pragma once

#include <array>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "board/Hit.h"
#include "data/levels/LevelVersion.h"
#include "foundation/StagioBase.h"
#include "online/GameSparksChallenge.h"
#include "pieces/TransporterPadBehavior.h"

namespace Corvana::Casual {

class LevelPlay;

enum class LevelLoadStage {
  Interface,  // what stands around the board
  Board,      // squares and pieces, targets, what may drop in, the specials that the player has armed
  Audio,
  Background,
  Screens,  // banners, and what follows a level
  Count
};

class LevelLoader : public StagioBase {
 public:
  static constexpr std::string_view kSounds = "ingame";  // the set of what is heard in a level
  explicit LevelLoader(LevelPlay& level);

  // Runs for every level, after the steps that the stage has already. What it makes goes below one of the containers
  // and ends with them. A step that throws GameError fails the loading.
  void AddStep(LevelLoadStage stage, std::function<void()> step);

  void Load(const GameSparksChallenge& challenge);
  // Whoever unloads says first what follows: the level again, another one, or the menu.
  void Unload();
  bool isReloading = false;
  std::shared_ptr<GameSparksChallenge> isReloadingChallenge;  // none: the same level once more
  std::function<void()> goToMenu;                             // once the level is gone

  float Update();  // how much of it is done, from 0 to 1
  bool IsLoading() const { return isLoading; }
  double SecondsSinceLoadStarted() const;
  const std::string& Failure() const { return failure; }            // why the level can't be played; empty while it can
  bool IsVersionUnreadable() const { return isVersionUnreadable; }  // the fault lies in the data of this level alone

  // Everything of the level hangs below these. Throws MissingError without a level.
  Node& ContainerWorld() const;
  Node& ContainerUI0() const;  // in the safe area of the canvas of that number
  Node& ContainerUI1() const;
  Node& ContainerUI2() const;

  const std::vector<Ref<TransporterPadBehavior>>& TransporterPads() const { return transporterPads; }

 private:
  void Cover(std::function<void()> work);  // with a loading screen, unless there is one
  void BeginLoading();
  void BeginUnloading();
  void Try(const std::function<void()>& step);  // a step that fails ends the loading
  void LoadLevelVersion();
  float Prepare();
  void BuildInterface();
  void BuildSinglePlayerInterface();
  void BuildDuelInterface();
  void DrawTransporterPad();
  void BuildMask();
  void LoadTutorialHand();
  void BuildAudio();
  void BuildBackground();
  void BuildScreens();
  template <class Screen>
  Screen& MakeScreen(std::string_view name, const Ref<Node>& container, std::string_view bundle = "ingame");
  void TakeAway();

  LevelPlay& level;
  std::string levelVersionGUID;
  int levelPosition = 0;
  bool isLoading = false;
  double loadStartedTimeStamp = 0;
  std::array<std::vector<std::function<void()>>, static_cast<size_t>(LevelLoadStage::Count)> stages;
  size_t stagesDone = 0;
  bool isTakenAway = false;
  std::string failure;
  bool isVersionUnreadable = false;
  std::vector<Ref<TransporterPadBehavior>> transporterPads;
  Ref<Node> containerWorld, containerUI0, containerUI1, containerUI2;
};

}  // namespace Corvana::Casual
