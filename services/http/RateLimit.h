// What one address may use up: so much at once, and from then on so much a second.
#pragma once

#include <map>
#include <string>

#include "engine/base/Dates.h"

namespace Corvana::Services {

class RateLimit {
 public:
  RateLimit(double atOnce, double perSecond) : atOnce(atOnce), perSecond(perSecond) {}

  // False when the address has too little left; then nothing is taken.
  bool Take(const std::string& client, Engine::UtcTime now, double amount = 1);

 private:
  struct Share {
    double left;
    Engine::UtcTime time;
  };
  double LeftOf(const Share& share, Engine::UtcTime now) const;

  const double atOnce, perSecond;
  std::map<std::string, Share> shares;  // of who has lately used something up
  Engine::UtcTime lastCleared;
};

}  // namespace Corvana::Services
