#pragma once

#include <functional>

namespace Corvana::Casual {

// The standing of the running competition, on the screen after a won level.
class ICompetitionSection {
 public:
  virtual ~ICompetitionSection() = default;
  virtual bool IsDue() const = 0;
  virtual void Show(std::function<void()> claimCallback) = 0;
};

}  // namespace Corvana::Casual
