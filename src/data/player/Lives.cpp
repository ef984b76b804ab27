#include "data/player/Lives.h"

#include <algorithm>
#include <cstdio>

#include "engine/base/Dates.h"

namespace Corvana::Casual {
using namespace Engine;

void Lives::AddLives(int numberOfLives) {
  lives = std::min(lives + std::min(numberOfLives, kMaxLives), kMaxLives);
  if (lives == kMaxLives) regenerateFromTimeStamp = 0;
  RaiseOnLifeAdded();
}

void Lives::RemoveLives(int numberOfLives) {
  lives = std::max(lives - numberOfLives, 0);
  StartRegeneration();
}

void Lives::StartRegeneration() {
  if (regenerateFromTimeStamp <= 0 && lives < kMaxLives) regenerateFromTimeStamp = DeviceClock::UtcNow().Unix();
}

void Lives::Reset() {
  lives = kMaxLives;
  regenerateFromTimeStamp = 0;
}

void Lives::Reload(int newLives, int64_t newRegenerateFromTimeStamp) {
  lives = std::clamp(newLives, 0, kMaxLives);
  regenerateFromTimeStamp = std::clamp<int64_t>(newRegenerateFromTimeStamp, 0, UtcTime::FromTicks(INT64_MAX).Unix());
  StartRegeneration();  // missing lives that were stored without a stamp would never grow back
  RaiseOnLifeAdded();
}

int Lives::Update() {
  if (regenerateFromTimeStamp <= 0) return 0;
  const int64_t now = DeviceClock::UtcNow().Unix();
  if (regenerateFromTimeStamp > now + kLifeRegenerateSeconds) regenerateFromTimeStamp = now;  // the clock was set back
  if (now < GetRegenerateTimeOut()) return 0;
  if (lives == kMaxLives) {
    regenerateFromTimeStamp = 0;
    return 0;
  }
  const int64_t waited = now - regenerateFromTimeStamp;
  const int64_t periods = waited / kLifeRegenerateSeconds;
  lives = static_cast<int>(std::min<int64_t>(lives + periods, kMaxLives));
  regenerateFromTimeStamp = lives < kMaxLives ? now - waited % kLifeRegenerateSeconds : 0;
  RaiseOnLifeAdded();
  return static_cast<int>(std::min<int64_t>(periods, 1'000'000));
}

std::string Lives::RegenerateInTime() const {
  if (regenerateFromTimeStamp <= 0) return "0:00";
  const int64_t left = std::max<int64_t>(GetRegenerateTimeOut() - DeviceClock::UtcNow().Unix(), 0);
  char text[32];
  std::snprintf(text, sizeof text, "%d:%02d", static_cast<int>(left / 60), static_cast<int>(left % 60));
  return text;
}

}  // namespace Corvana::Casual
