// The commands for boosters in a level.
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "level/boosters/BuildLevelBoosters.h"
#include "level/boosters/buy/ScreenBuySpecialsBehaviour.h"
#include "level/boosters/charge/BoosterAppearEffectsBehaviour.h"
#include "level/boosters/charge/BoosterFactory.h"
#include "level/boosters/charge/ChargeBoosters.h"
#include "level/play/LevelPlay.h"
#include "rewards/stock/PlayerSpecialsManager.h"
#include "rewards/stock/SimpleBoosterCollection.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

void GiveBooster(Run&, const Line& line) {
  SimpleBoosterCollection& stock = *Game::Instance().SimpleBoosterCollection();
  stock.AddBooster(ToInt(Word(line, 2)), ToInt(Word(line, 3)));
  stock.Save();
}

void ExpectBooster(Run& run, const Line& line) {
  const SimpleBoosterCollection& stock = *Game::Instance().SimpleBoosterCollection();
  run.FramesUntil([&] { return stock.IsReady(); });
  const int available = stock.GetBoosterType(ToInt(Word(line, 2)))->available;
  if (available != ToInt(Word(line, 3))) throw Difference("the player has " + std::to_string(available));
}

void SellSpecials(Run&, const Line& line) {
  const std::string& kind = Word(line, 2);
  ScreenBuySpecialsBehaviour::Open(kind == "rocket" ? SpecialType::Rocket
                                   : kind == "bomb" ? SpecialType::Bomb
                                                    : SpecialType::Cloud,
                                   nullptr);
}

void ExpectBombs(Run& run, const Line& line) {
  PlayerSpecialsManager& stock = *Game::Instance().PlayerSpecialsManager();
  run.FramesUntil([&] { return stock.IsReady(); });
  const int bombs = stock.PlayerSpecials().Bomb.Inventory;
  if (bombs != ToInt(Word(line, 2))) throw Difference("the player has " + std::to_string(bombs));
}

void LoadBoosterBundle(Run& run, const std::string& bundle) {
  AssetBundleManager::LoadAssetBundleAsync(bundle);
  if (!run.FramesUntil([&] { return AssetBundleManager::IsReady(bundle); })) throw Difference("no bundle " + bundle);
}

// The row blaster hero never plays his own view, so it is put together here.
void FireRowBlaster(Run& run, BoardPosition target) {
  LoadBoosterBundle(run, "boosters/boosterrowblaster");
  BoosterRowBlasterHero hero;
  hero.Execute(target);
  hero.DelayedExecuteCallback();
  MakeInLevelWorld("boosterRowBlasterHero", "boosters/boosterrowblaster")
      .Get<BoosterViewBehaviour>()
      ->FinishExecute(target);
}

void Fire(Run& run, const Line& line) {
  LevelBoosters& boosters = Game::Instance().LevelPlay()->boosters;
  const std::string& kind = Word(line, 1);
  const auto target = line.words.size() > 3 ? std::optional(BoardPosition::FromKey(line.words[3])) : std::nullopt;
  if (!boosters.boosterAppearEffects) {
    boosters.boosterAppearEffects = MakeInLevelWorld("boosterAppearEffects").Get<BoosterAppearEffectsBehaviour>();
  }
  if (kind == "row-blaster") return FireRowBlaster(run, target.value());
  if (kind == "meteors") LoadBoosterBundle(run, "boosters/boostermeteors");
  boosters.booster = kind == "hammer" ? std::make_shared<BoosterSmallHammer>()
                                      : BoosterFactory::GetBooster(kind == "laser"     ? 1
                                                                   : kind == "meteors" ? 3
                                                                                       : 0);
  if (!boosters.booster) throw Difference("there is no charge booster " + kind);
  target ? boosters.booster->Execute(*target) : void(boosters.booster->Execute());
}

const bool kBoosterCommands[] = {
    Register("give booster", GiveBooster),
    Register("expect booster", ExpectBooster),
    Register("sell specials", SellSpecials),
    Register("expect bombs", ExpectBombs),
    Register("fire", Fire),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
