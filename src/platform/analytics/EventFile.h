// Stands in for an analytics or attribution service: a file for each run beside the player's data, one event a line
// with its parameters in order. Nothing leaves the machine, and there is no file before the first event.
//
//   2026-03-01T10:20:30 level_start level=12 source="home"
#pragma once

#include <string>

#include "foundation/adapters/IFirebaseEngine.h"

namespace Corvana::Casual {

class EventFile {
 public:
  explicit EventFile(std::string folder) : folder(std::move(folder)) {}

  void Write(std::string_view name, const FirebaseParameters& parameters = {});  // a full disk loses the event

 private:
  std::string folder, path;
};

}  // namespace Corvana::Casual
