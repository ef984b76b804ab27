#include "level/boosters/BuildLevelBoosters.h"

#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "level/boosters/charge/BoosterAppearEffectsBehaviour.h"
#include "level/boosters/charge/BoosterFactory.h"
#include "level/boosters/simple/BoosterTargetingUIBehaviour.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

Node& MakeInLevelWorld(std::string_view blueprint, std::string_view bundle) {
  Node& node = AssetBundleManager::LoadAsset<Template>(bundle, blueprint)->Make();
  node.SetParent(&ILevel::Current().ContainerWorld());
  CanvasUtil::FixName(node);
  return node;
}

void BuildLevelBoosters(LevelPlay& level) {
  constexpr int kRowBlasterHero = 2;
  LevelBoosters& boosters = level.boosters;
  Game::Instance().boosterType = kRowBlasterHero;
  if (level.LevelVersion()->IsFriendLevel()) boosters.booster = BoosterFactory::GetBooster(kRowBlasterHero);
  if (level.Challenge().IsMultiplayer()) {
    boosters.boosterAppearEffects = MakeInLevelWorld("boosterAppearEffects").Get<BoosterAppearEffectsBehaviour>();
  }
  boosters.boosterBackground = &MakeInLevelWorld("boosterBackgroundGameWorld");
  boosters.boosterBackground->SetActive(false);
  boosters.boosterTargetCursor = &MakeInLevelWorld("boosterTargetCursor");
  boosters.boosterTargetCursor->SetActive(false);

  Node& overlay = AssetBundleManager::LoadAsset<Template>("ingame", "boosterTargetingUI")->Make();
  overlay.SetParent(&level.Loader().ContainerUI2(), Keep::LocalPlace);
  CanvasUtil::FixName(overlay);
  boosters.boosterTargetingUI = overlay.Get<BoosterTargetingUIBehaviour>();
}

}  // namespace Corvana::Casual
