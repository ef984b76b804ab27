#pragma once

#include <cstdint>
#include <string>

#include "engine/base/Dates.h"

namespace Corvana::Casual::TimeUtil {

int64_t UnixTimeNow();                                          // whole seconds, by the device's clock
int64_t UnixTime(Engine::UtcTime dateTime);                     // whole seconds
Engine::UtcTime UnixTimeStampToDateTime(double unixTimeStamp);  // in seconds, or in milliseconds if too big for them
std::string ShortFormatTime(int64_t seconds);                   // 0:05, 12:30; full hours aren't shown

}  // namespace Corvana::Casual::TimeUtil
