#include "level/screens/RewardCounterBehaviour.h"

#include "engine/scene/Names.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

COMPONENT(RewardCounterBehaviour)

void RewardCounterBehaviour::Describe(Binder& b) {
  b.Field("animator", &RewardCounterBehaviour::animator);
  b.Field("text", &RewardCounterBehaviour::text);
  b.Field("icon", &RewardCounterBehaviour::icon);
  b.Field("flySound", &RewardCounterBehaviour::flySound);
  b.Field("enterSound", &RewardCounterBehaviour::enterSound);
}

void RewardCounterBehaviour::Show(int64_t newBalance) {
  balance = newBalance;
  text->text = std::to_string(balance);
}

void RewardCounterBehaviour::Receive(FlyingRewardBehaviour& flight, Vec3 from, int amount) {
  IAudioEngine* audio = Game::Instance().AudioEngine();
  if (audio) audio->PlaySoundAndForget(flySound);
  const auto answer = [this, audio] {
    if (audio) audio->PlaySoundAndForget(enterSound);
    animator->PlayFromStart("Increase");
  };
  flight.Show({.position = from,
               .targetPosition = icon->WorldPosition(),
               .amount = amount,
               .showAmount = false,
               .onFirstRewardArrives = answer,
               .onUpdate = [this](int part) { Show(balance + part); },
               .onCompleted = nullptr});
}

}  // namespace Corvana::Casual
