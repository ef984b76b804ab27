#pragma once

#include <string_view>

#include "engine/base/Data.h"

namespace Corvana::Casual {

// What a source of remote configuration may be, too, if it wants to know what the readers make of its texts: the
// build's check is one.
struct IConfigWatch {
  virtual void OnRead(std::string_view key, const Engine::Data& value) = 0;

 protected:
  ~IConfigWatch() = default;
};

}  // namespace Corvana::Casual
