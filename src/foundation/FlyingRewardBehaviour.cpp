#include "foundation/FlyingRewardBehaviour.h"

#include <algorithm>

#include "engine/scene/Names.h"
#include "engine/scene/Time.h"

namespace Corvana::Casual {

COMPONENT(FlyingRewardBehaviour)

namespace {

constexpr double kFirstArrives = 0.65, kLastArrives = 1.05, kEnds = 2;  // seconds; the particles live as long
constexpr float kHovers = 0.22f;                                        // before it heads for the target

}  // namespace

void FlyingRewardBehaviour::Describe(Binder& b) {
  b.Field("animator", &FlyingRewardBehaviour::animator);
  b.Field("textAmount", &FlyingRewardBehaviour::textAmount);
  b.Field("particles", &FlyingRewardBehaviour::particles);
  b.Field("count", &FlyingRewardBehaviour::count);
}

void FlyingRewardBehaviour::Show(Flight newFlight) {
  if (isPlaying) Deliver(flight.amount);
  flight = std::move(newFlight);
  isPlaying = true;
  startTime = Time::Now();
  totalReceivedAmount = 0;
  firstRewardArrived = false;
  Owner().SetWorldPosition(flight.position);
  textAmount->text = flight.showAmount ? "+" + std::to_string(flight.amount) : "";
  particles->life = {static_cast<float>(kFirstArrives), static_cast<float>(kLastArrives)};
  particles->Burst(count);
  animator->PlayFromStart("Appear");
}

void FlyingRewardBehaviour::Update() {
  if (!isPlaying) return;
  const double seconds = Time::Now() - startTime;
  if (seconds >= kFirstArrives) {
    const double arrived = std::min(1.0, (seconds - kFirstArrives) / (kLastArrives - kFirstArrives));
    Deliver(static_cast<int>(arrived * flight.amount));
  }
  Steer();
  if (seconds < kEnds) return;
  isPlaying = false;
  if (flight.onCompleted) flight.onCompleted();
}

void FlyingRewardBehaviour::Deliver(int upTo) {
  if (totalReceivedAmount >= flight.amount) return;
  if (!std::exchange(firstRewardArrived, true) && flight.onFirstRewardArrives) flight.onFirstRewardArrives();
  const int part = upTo - std::exchange(totalReceivedAmount, upTo);
  if (flight.onUpdate) flight.onUpdate(part);
}

// Each particle speeds up towards the target so that it gets there at the end of its life.
void FlyingRewardBehaviour::Steer() {
  const float delta = Time::Delta();
  if (delta <= 0) return;
  const Vec3 target = particles->Owner().ToLocal(flight.targetPosition);
  for (Particle& particle : particles->Particles()) {
    const float way = particle.life - kHovers;
    const float ratio = (particle.age - kHovers) / way;
    if (ratio <= 0) continue;
    const float share = ratio < 1 ? 2 * ratio / ((1 - ratio * ratio) * way) : 1 / delta;  // of what is left, a second
    particle.velocity = (target - particle.place) * std::min(share, 1 / delta);
  }
}

}  // namespace Corvana::Casual
