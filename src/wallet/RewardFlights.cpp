#include "wallet/RewardFlights.h"

#include <algorithm>

#include "engine/motion/Tween.h"
#include "engine/ui/Image.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/FlyingRewardBehaviour.h"
#include "foundation/Game.h"
#include "foundation/SceneNodeFactory.h"
#include "wallet/RewardIcons.h"

namespace Corvana::Casual {

namespace RewardFlights {
namespace {

constexpr int kFlightsInAPool = 2;

struct Stream {
  const char *pool, *sound;
  Ref<Node> LandingPlaces::*place;
  float landsAside;  // of the counter's pivot, in world units
};
const std::map<Currency, Stream> kStreams = {
    {Currency::Gems, {"flyingGems", "sfx-claim-reward-gems", &LandingPlaces::gems, -0.45f}},
    {Currency::Coins, {"flyingCoins", "sfx-claim-reward-coins", &LandingPlaces::coins, -0.45f}},
    {Currency::EnergyMinutes, {"flyingEnergy", "sfx-claim-reward-energy", &LandingPlaces::lives, 0.2f}}};

constexpr const char* kIconFlight = "flyingIcon";

std::optional<Currency> CurrencyOf(RewardType kind) {
  using enum RewardType;
  return kind == Gems     ? std::optional(Currency::Gems)
         : kind == Coins  ? std::optional(Currency::Coins)
         : kind == Energy ? std::optional(Currency::EnergyMinutes)
                          : std::nullopt;
}

LandingPlaces& Places() { return Game::Instance().Owned<LandingPlaces>(); }

// False when there is nowhere to fly to; the flight is then over.
bool FindTarget(Route& route, const Ref<Node>& place, float aside) {
  if (!route.to && place) route.to = place->WorldPosition() + Vec3(aside, 0);
  if (!route.to && route.onCompleted) route.onCompleted();
  return route.to.has_value();
}

}  // namespace

void SetLandingPlaces(LandingPlaces places) { Places() = places; }

void CreatePools() {
  const auto create = [](const char* pool) {
    SceneNodeFactory::CreatePool(AssetBundleManager::LoadAsset<Template>("global", pool), pool, kFlightsInAPool);
  };
  for (const auto& [currency, stream] : kStreams) create(stream.pool);
  create(kIconFlight);
}

Node& SpawnInFront(std::string_view pool) {
  Node& node = SceneNodeFactory::Spawn(pool);
  node.SetParent(CanvasUtil::GetCanvas(2), Keep::LocalPlace);
  node.SetScale(1);
  return node;
}

void Fly(Currency currency, int amount, Route route) {
  const Stream& stream = kStreams.at(currency);
  if (!FindTarget(route, Places().*stream.place, stream.landsAside)) return;
  Game& game = Game::Instance();
  game.AudioEngine()->PlaySound(stream.sound);
  const auto incoming = game.Wallet()->Withhold(currency, amount);
  Node& node = SpawnInFront(stream.pool);
  node.Get<FlyingRewardBehaviour>()->Show(
      {.position = route.from,
       .targetPosition = *route.to,
       .amount = amount,
       .showAmount = route.showAmount,
       .onFirstRewardArrives = [&] { game.AudioEngine()->PlaySound(std::string(stream.sound) + "-hit-header-loop"); },
       .onUpdate = [incoming](int part) { incoming->amount -= part; },
       .onCompleted =
           [&, onCompleted = route.onCompleted] {
             SceneNodeFactory::Recycle(node, stream.pool);
             if (onCompleted) onCompleted();
           }});
}

void Fly(RewardAmount reward, Route route) {
  const RewardType kind = reward.first;
  if (const auto currency = CurrencyOf(kind)) return Fly(*currency, InMinutes(reward), std::move(route));
  if (!FindTarget(route, Places().stock, 0)) return;
  const bool isMultiplier = kind == RewardType::WinMultiplier;
  Game::Instance().AudioEngine()->PlaySound(isMultiplier ? "sfx-claim-reward-multiplier" : "sfx-claim-reward-booster");
  Node& node = SpawnInFront(kIconFlight);
  node.At("icon")->Get<Image>()->SetSprite(RewardIcons::Of(kind));
  node.Get<FlyingSimpleRewardBehaviour>()->Show(route.from, *route.to, kIconFlight, route.onCompleted);
}

void Fly(const Crate& crate, Vec3 from) {
  const auto amounts = crate.Amounts();
  float aside = -0.5f * static_cast<float>(amounts.size() - 1);  // side by side, so that their numbers can be read
  for (const RewardAmount& reward : amounts)
    Fly(reward, {from + Vec3(aside++ * std::min(1.8f, 6.4f / static_cast<float>(amounts.size())), 0)});
}

}  // namespace RewardFlights

// --- One icon

COMPONENT(FlyingSimpleRewardBehaviour)

namespace {

// The nearest place where all of the icon can be seen.
Vec3 OnScreen(const Node& canvas, Vec3 place) {
  constexpr float kHalfIcon = 80;
  const Rect area = canvas.GetBox()->Area();
  const Vec3 local = canvas.ToLocal(place);
  return canvas.ToWorld({std::clamp(local.x, area.x + kHalfIcon, area.x + area.width - kHalfIcon),
                         std::clamp(local.y, area.y + kHalfIcon, area.y + area.height - kHalfIcon)});
}

}  // namespace

void FlyingSimpleRewardBehaviour::Describe(Binder& b) { FIELDS(FlyingSimpleRewardBehaviour, animator); }

void FlyingSimpleRewardBehaviour::Show(Vec3 position, Vec3 targetPosition, std::string recycleBlueprintName,
                                       std::function<void()> completedCallback) {
  Owner().SetWorldPosition(position);
  animator->PlayFromStart("Appear");
  const Vec2 away = (position - targetPosition).Flat();
  const Vec2 recoil = away.Length() > 0 ? away * (1.45f / away.Length()) : Vec2{};
  const Vec3 start = OnScreen(*Owner().Parent(), position.Flat() + recoil);
  const float distance = (targetPosition - start).Length();
  const Bezier curve{start, start + Vec3(distance / 10, 0),
                     Vec3(targetPosition.x + distance / 19, targetPosition.y - distance / 8), targetPosition};
  Tween::Move(Owner(), start, 0.22f).By(Ease::InOutQuad);
  Tween::Along(Owner(), curve, 0.7f).By(Ease::InQuad).After(0.27f).Then([this, recycleBlueprintName] {
    const Ref<Node> stock = RewardFlights::Places().stock;
    if (auto* button = stock ? stock->GetBelow<Animator>(true) : nullptr) button->PlayFromStart("Bump");
    SceneNodeFactory::Recycle(Owner(), recycleBlueprintName);
  });
  StartSteplet(DelayedHide(std::move(completedCallback)));
}

Steplet FlyingSimpleRewardBehaviour::DelayedHide(std::function<void()> completedCallback) {
  co_await Seconds(0.85);
  animator->PlayFromStart("Disappear");
  if (completedCallback) completedCallback();
}

// --- A fan of coins

COMPONENT(FlyingCoinsBehaviour)

void FlyingCoinsBehaviour::Describe(Binder& b) { FIELDS(FlyingCoinsBehaviour, animator, coins, text); }

Steplet FlyingCoinsBehaviour::DeliverCoins(int amount, Vec3 receiveCoinsFromPosition, Ref<Node> coinsIcon) {
  for (Node* coin : coins->Owner().Children()) coin->SetPosition({});
  coins->PlayFromStart("FanOut");
  text->text = std::to_string(amount);
  animator->PlayFromStart("TextAppear");
  Owner().ToFront();
  Owner().SetWorldPosition(receiveCoinsFromPosition);
  co_await Seconds(1);
  coins->SetOn(false);
  for (Node* coin : coins->Owner().Children()) {
    coin->SetActive(true);
    if (coinsIcon) Tween::Move(*coin, coinsIcon->WorldPosition(), 1).By(Ease::InBack);
    Tween::Scale(*coin, 0.7f, 1).By(Ease::InCubic).Then([coin] { coin->SetActive(false); });
    co_await Seconds(0.083);
  }
  co_await Seconds(2.3);
  Owner().Destroy();
}

}  // namespace Corvana::Casual
