// The commands about the quests' screens.
#include <cmath>

#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"
#include "quests/QuestEventManager.h"
#include "quests/ui/QuestEventBanners.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

void OpenFirstQuestEvent(Run& run, const Line&) {
  OpenQuestEvent(Game::Instance().QuestEventManager()->GetActiveEvent());
  run.Seconds(0.6);
}

// "advance quest 2 5" or "... silently": the second quest gains five, as if its monitor had counted them.
void AdvanceQuest(Run&, const Line& line) {
  QuestEventManager& manager = *Game::Instance().QuestEventManager();
  PlayerQuestEvent* event = manager.GetActiveEvent();
  // Scenarios count quests from 1, so 2 means index 1. A 0 becomes a huge index in the cast, and
  // at() throws for it as for a number past the end.
  PlayerQuest& quest = *event->playerQuests.at(static_cast<size_t>(ToInt(Word(line, 2)) - 1));
  quest.SetProgress(quest.Progress() + ToInt(Word(line, 3)));
  // Any fifth word makes it silent. Then the earlier progress is set level with the new one and no
  // change is raised; otherwise the change is raised with the quest and its event.
  if (line.words.size() > 4) {
    quest.progressBeforeLastMatch = quest.Progress();
  } else {
    manager.RaiseOnProgressChanged(quest, event, 0.2);
  }
  // Saved in both cases, after progressBeforeLastMatch is set.
  manager.Save();
}

void ExpectHandAtFirstClaim(Run&, const Line&) {
  const Vec3 hand = Visible("handUI2(Clone)").WorldPosition(), claim = Visible("quests[1]/claim").WorldPosition();
  // Only x and y count, so a difference in depth between hand and button doesn't matter. The hand
  // may be up to 1.3 world units from the button's position.
  if (std::hypot(claim.x - hand.x, claim.y - hand.y) > 1.3f) throw Difference("the hand points elsewhere");
}

// The home side has a place for it, which another event takes.
void ShowQuestTile(Run& run, const Line&) {
  Game& game = Game::Instance();
  Node& tile = AssetBundleManager::LoadAsset<Template>("home", "questEventTile")->Make();
  tile.SetParent(&*game.Menu()->mainUIBehaviour->eventTilePlace, Keep::LocalPlace);
  CanvasUtil::FixName(tile);
  game.Menu()->mainUIBehaviour->ShowQuestEventTile();
  // The callback hides the tile. It refers to the node itself, so the node has to exist for as
  // long as the callback may be called.
  tile.Get<EventTileBehavior>()->Show(*game.QuestEventManager()->GetActiveEvent(), [&tile] { tile.SetActive(false); });
  run.Seconds(0.5);
}

const bool kQuestScreenCommands[] = {
    Register("show quest tile", ShowQuestTile),
    Register("open quest event", OpenFirstQuestEvent),
    Register("advance quest", AdvanceQuest),
    Register("expect hand at first claim", ExpectHandAtFirstClaim),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
