// A person who plays every day: takes what is free, talks to whoever is there, meets whom the levels unlock, renovates,
// and plays levels until the lives are gone. All of it by taps on what can be seen.
#pragma once

#include <string>

#include "tests/scenario/Script.h"
#include "tools/levels/FairPlayer.h"

namespace Corvana::Casual {
class PlayerNpcMatch;
}

namespace Corvana::Casual::Scenario {

struct Habits {
  int levels = 100;         // in one sitting, at the most
  bool isInAHurry = false;  // each level is won at once
  bool tapsTwice = false;   // 0.1 to 0.3 seconds apart
  int clips = 2;            // that are watched in a sitting
  bool tells = false;       // what the player does, and a line on what came of it
};

struct Diary {
  int won = 0, lost = 0, answers = 0, claims = 0, clips = 0, tasks = 0;
};

// The button of a card that is answered and not closed, if one is open.
const char* AnswerInReach();

// Into the room that waits for it, if one does.
void PlaceGift(Run& run);

class DailyPlayer {
 public:
  DailyPlayer(Run& run, Habits habits);
  void Play();  // one sitting, from wherever the game is; it ends at home
  const Diary& Today() const { return diary; }

 private:
  // --- What can be pressed
  void Tap(Vec2 pixels);
  bool Press(const std::string& path);  // false if it isn't there, or something lies over it
  bool CloseCard();
  void FailOnErrors() const;
  bool TakeWhatIsFree();
  void Attend();  // until nothing is open any more
  bool IsAtHome() const;
  void Note(const std::string& action);
  [[noreturn]] void GiveUp(const std::string& problem) const;

  // --- A sitting
  void LookAround();
  void ClaimPass();
  void ClaimBothCalendars();
  void WatchClips();
  bool Talk();
  bool TalkTo(PlayerNpcMatch& match);
  bool Meet();
  bool MeetOnCards();
  bool Renovate();
  bool BuyForCoins();
  bool BuyTimeForCoins();  // in which no lives are needed
  bool BuyInShop(const std::string& path);
  bool PlayLevel();
  void ArmSpecials();
  void PlayBoard();
  void LeaveLevel();
  bool MakeMove();

  Run& run;
  const Habits habits;
  Diary diary;
  FairPlayer fairPlayer;
  std::vector<std::string> lastActions;
};

}  // namespace Corvana::Casual::Scenario
