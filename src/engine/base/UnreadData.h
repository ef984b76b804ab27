// Readers pass over what they don't know, since a later version may have written it. In a text that people write, that
// is a typing error:
//
//   UnreadData watch;
//   const Data data = Data::FromJson(text);
//   const auto message = FromData<Message>(data);
//   for (const std::string& fault : watch.In(data)) ...
#pragma once

#include <string>
#include <vector>

#include "engine/base/Data.h"

namespace Corvana::Engine {

// Of all that one thread reads; only one may live.
class UnreadData {
 public:
  UnreadData();
  ~UnreadData();
  UnreadData(const UnreadData&) = delete;

  void Forget();  // what was read so far: to be called before another text is parsed
  // Each member that was never looked at, and each that stands twice in its record.
  std::vector<std::string> In(const Data& data) const;
};

}  // namespace Corvana::Engine
