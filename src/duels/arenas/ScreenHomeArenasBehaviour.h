// The arenas on the home side: a world of its own behind the interface, with one planet in it. When the player comes
// back from a duel that has unlocked something, it is shown here first.
#pragma once

#include "duels/arenas/ArenaBehaviour.h"
#include "duels/arenas/ScreenArenasBehaviour.h"
#include "duels/arenas/UnlockScreens.h"
#include "foundation/PopUp.h"
#include "online/NakamaManagerBehaviour.h"

namespace Corvana::Casual {

class ScreenHomeArenasBehaviour : public StagioBaseComponent, private INakamaManagerObserver {
 public:
  Ref<Node> arenas;                    // the planets lie below it
  Ref<ArenaBehaviour> arenaBehaviour;  // the one that is shown

  void Show();  // the arena that was played last, or a new one
  void Hide();
  void ShowSky(const Arena& arena);    // that arena, of which nothing else is seen yet
  void ShowScreenArenas(int arenaId);  // the list of all, in place of the interface
  void LoadArena();

  void Created();
  void Destroyed();
  static void Describe(Binder& b);

 private:
  void AfterConnected() override;
  void LoadArena(int arenaId);
  void Reload();
  Node& MakeArena(int arenaId) const;

  Steplet ShowWhatIsNew();
  Steplet ShowNewArena();
  Steplet ShowNewLevel();

  bool initialShowCompleted = false;
  int soughtArenaId = 0;  // of the last search, which may connect only once the planet is shown; 0 before
  Ref<Node> loadedArena;
  Ref<ScreenArenasBehaviour> screenArenasBehaviour;
  Ref<ScreenArenaUnlocksBehaviour> screenArenaUnlocks;
  Ref<ScreenLevelUnlocksBehaviour> screenLevelUnlocks;
  StepletHandle news;
  bool isArenaInSight = false, reloadIsDue = false;
  PopUp lock{*this, PopUpStyle::Lock()};
};

}  // namespace Corvana::Casual
