// What one player of a duel sends the other: a code that tells its kind, and its payload.
#pragma once

#include <cstdint>
#include <string>

namespace Corvana::Casual {

class IMatchMessage {
 public:
  virtual ~IMatchMessage() = default;
  virtual int64_t OpCode() const = 0;
  virtual std::string Data() const = 0;
};

}  // namespace Corvana::Casual
