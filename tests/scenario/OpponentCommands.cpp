// The footers with boosters that a duel can have, and its first header: nothing in the game shows them.
#include "engine/scene/Template.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "level/boosters/duel/DuelFooters.h"
#include "level/duel/Duel.h"
#include "level/duel/Header2Behaviour.h"
#include "level/duel/HeaderBehaviour.h"
#include "level/play/LevelPlay.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

// duel footer charge, or fixed
void AttachDuelFooter(Run&, const Line& line) {
  Word(line, 2) == "charge" ? void(AttachFooterChargeBooster()) : void(AttachFooterFixedBooster());
}

// duel header: the first one that there was, in place of the usual one
void AttachDuelHeader(Run&, const Line&) {
  LevelPlay& level = *Game::Instance().LevelPlay();
  level.Duel()->screens.header->Owner().SetActive(false);
  Node& node = AssetBundleManager::LoadAsset<Template>("ingame", "header")->Make();
  node.SetParent(&level.Loader().ContainerUI0(), Keep::LocalPlace);
  CanvasUtil::FixName(node);
  node.Get<HeaderBehaviour>()->Initialize(level);
}

// duel clock attention, or the moves that are left in the middle of a turn
void SetDuelClock(Run&, const Line& line) {
  Game::Instance().LevelPlay()->Duel()->screens.header->Owner().Each<HeaderCountDown2Behaviour>([&](auto& clock) {
    Word(line, 2) == "attention" ? clock.StartShortAttention() : clock.Continue(ToInt(line.words[2]));
  });
}

const bool kOpponentCommands[] = {Register("duel clock", SetDuelClock), Register("duel footer", AttachDuelFooter),
                                  Register("duel header", AttachDuelHeader)};

}  // namespace
}  // namespace Corvana::Casual::Scenario
