#include "services/http/RateLimit.h"

#include <algorithm>

namespace Corvana::Services {

using namespace Engine;

double RateLimit::LeftOf(const Share& share, UtcTime now) const {
  const double seconds = std::chrono::duration<double>(now - share.time).count();
  return std::min(atOnce, share.left + std::max(seconds, 0.0) * perSecond);
}

bool RateLimit::Take(const std::string& client, UtcTime now, double amount) {
  if (now - lastCleared > std::chrono::minutes(1)) {
    std::erase_if(shares, [&](const auto& one) { return LeftOf(one.second, now) >= atOnce; });
    lastCleared = now;
  }
  const auto [share, isNew] = shares.try_emplace(client, Share{atOnce, now});
  share->second = {LeftOf(share->second, now), now};
  if (share->second.left < amount) return false;
  share->second.left -= amount;
  return true;
}

}  // namespace Corvana::Services
