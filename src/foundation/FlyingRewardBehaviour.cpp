/*
 * Flies a reward's particles to a target and pays out its amount on the way. Show starts a flight;
 * Update then pays by the clock, steers the particles and ends the flight after kEnds seconds.
 * Deliver keeps the running total, so the parts that onUpdate gets add up to the amount.
 */
#include "foundation/FlyingRewardBehaviour.h"

#include <algorithm>

#include "engine/scene/Names.h"
#include "engine/scene/Time.h"

namespace Corvana::Casual {

COMPONENT(FlyingRewardBehaviour)

namespace {

constexpr double kFirstArrives = 0.65, kLastArrives = 1.05, kEnds = 2;  // seconds

}  // namespace

void FlyingRewardBehaviour::Describe(Binder& b) {
  FIELDS(FlyingRewardBehaviour, animator, textAmount, particles, speed);
}

void FlyingRewardBehaviour::Show(Flight newFlight) {
  // Pays the rest of an interrupted flight while its callbacks are still held; its onCompleted
  // isn't called.
  if (isPlaying) Deliver(flight.amount);
  flight = std::move(newFlight);
  isPlaying = true;
  startTime = Time::Fixed();
  totalReceivedAmount = 0;
  firstRewardArrived = false;
  Owner().SetWorldPosition(flight.position);
  textAmount->text = flight.showAmount ? "+" + std::to_string(flight.amount) : "";
  particles->Owner().SetActive(false);
  particles->Owner().SetActive(flight.amount > 0);  // which begins them anew
  animator->PlayFromStart("Appear");
}

void FlyingRewardBehaviour::Update() {
  if (!isPlaying) return;
  const double seconds = Time::Fixed() - startTime;
  if (seconds >= kFirstArrives) {
    // After 0.75 seconds a quarter has arrived, which is 2 of 10. The cap makes the last payment
    // exact, even after a long frame.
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
  // A total that rises from 2 to 5 hands on 3. The part is 0 when no whole unit was added.
  const int part = upTo - std::exchange(totalReceivedAmount, upTo);
  if (flight.onUpdate) flight.onUpdate(part);
}

void FlyingRewardBehaviour::Steer() {
  const Node& emitter = particles->Owner();
  const float step = speed * Time::Delta();
  for (Particle& particle : particles->Particles()) {
    const Vec3 at = emitter.ToWorld(particle.place), way = flight.targetPosition - at;
    const float distance = way.Length();
    // A particle within one step lands on the target, which prevents overshooting and a division
    // by a distance of 0.
    particle.place = emitter.ToLocal(distance <= step ? flight.targetPosition : at + way * (step / distance));
  }
}

}  // namespace Corvana::Casual
