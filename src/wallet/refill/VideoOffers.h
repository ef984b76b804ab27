// The things that a video pays for, in the shop and on the pop-ups.
#pragma once

#include <functional>
#include <optional>
#include <string>

#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "foundation/StagioBaseComponent.h"
#include "online/CountDownBehaviour.h"

namespace Corvana::Casual {

// What they share: a button that is ready, counts down to the next chance, or waits for a video to load.
class VideoOffer : public StagioBaseComponent {
 public:
  bool IsAvailable() const;
  void Hide() { Owner().SetActive(false); }

  void Update();
  static void Describe(Binder& b);

 protected:
  void Present(std::string amountText, std::function<void()> callbackWhenRewarded);
  bool CallBack() const;  // false without a callback

 private:
  virtual bool IsSwitchedOn() const { return true; }
  virtual std::optional<DateTime> NextChance() const = 0;  // none: now
  virtual void Watch() = 0;
  void OnClickButtonWatchAd();

  Ref<Label> amount;
  Ref<Button> button;
  Ref<Node> ready, waiting, loading;
  Ref<CountDownBehaviour> countdown;
  std::function<void()> onRewarded;
};

// Coins, every half hour.
class OfferSoftCurrencyRVBehaviour : public VideoOffer {
 public:
  void Show(std::function<void()> callbackWhenRewarded = nullptr);

 private:
  bool IsSwitchedOn() const override;
  std::optional<DateTime> NextChance() const override;
  void Watch() override;

  int rvAmount = 0, rvIntervalSeconds = 0;
};

// Unlimited lives for some minutes.
class OfferEnergyRVBehaviour : public VideoOffer {
 public:
  void Show(int minutes, std::function<void()> callbackWhenRewarded = nullptr);

 private:
  bool IsSwitchedOn() const override;
  std::optional<DateTime> NextChance() const override;
  void Watch() override;

  int rvDurationInMinutes = 0;
};

// Gems, once a day. A gift screen shows them, unless there is a callback.
class OfferCoinsRVBehaviour : public VideoOffer {
 public:
  void Show(std::function<void()> callbackWhenRewarded = nullptr);

 private:
  std::optional<DateTime> NextChance() const override;
  void Watch() override;

  int freeAmount = 0, freeEachSeconds = 0;
};

}  // namespace Corvana::Casual
