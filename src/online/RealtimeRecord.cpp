#include "online/RealtimeRecord.h"

#include "engine/base/Files.h"
#include "engine/base/Log.h"
#include "engine/scene/Guard.h"

namespace Corvana::Casual {

using namespace Engine;

void Details::KeepDamagedRecordAside(const std::string& name, const std::string& json, const GameError& error) {
  Guard(nullptr, [&] { Files::WritePrivate(Files::PlayerPath("damaged/" + name + ".json"), json); });
  Log::Error("The record " + name + " is damaged and is kept aside: " + error.what());
}

}  // namespace Corvana::Casual
