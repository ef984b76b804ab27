#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "engine/base/Describe.h"

namespace Corvana::Casual {

namespace Details {
void KeepDamagedRecordAside(const std::string& name, const std::string& json, const Engine::GameError& error);
}

// Reads a text of the realtime database. One that can't be understood, or lacks the member, is kept aside in the
// player's folder "damaged".
template <class Record>
std::optional<Record> ReadRealtimeRecord(const std::string& name, const std::string& json,
                                         std::string_view requiredMember = "") {
  try {
    const Engine::Data data = Engine::Data::FromJson(json);
    if (!requiredMember.empty() && !data.FindAnyCase(requiredMember))
      throw Engine::FormatError("it lacks " + std::string(requiredMember));
    return Engine::FromData<Record>(data);
  } catch (const Engine::GameError& error) {
    Details::KeepDamagedRecordAside(name, json, error);
    return std::nullopt;
  }
}

}  // namespace Corvana::Casual
