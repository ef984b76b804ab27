#pragma once

#include <set>
#include <string>

#include "engine/base/Observers.h"

namespace Corvana::Casual {

// What syncs have replaced on the device by the server's newer copies.
struct Adopted {
  bool account = false;
  std::set<std::string> records;  // by their combined keys
};

class INKCacheObserver : public Engine::Observer {
 public:
  virtual void OnIsReady(bool /*syncIsCompleted*/) {}  // once
  virtual void OnSyncCompleted() {}                    // well or not
  virtual void OnAdopted(const Adopted&) {}            // only after OnIsReady, and between levels
};

}  // namespace Corvana::Casual
