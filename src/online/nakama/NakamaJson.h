// How the game server writes its JSON: zero, false, empty texts and empty lists are left out, 64-bit numbers come as
// texts, and times are UTC. Every reader throws FormatError for a member of the wrong kind.
#pragma once

#include <string>
#include <string_view>

#include "engine/base/Data.h"
#include "engine/base/Dates.h"

namespace Corvana::Casual::NakamaJson {

const Engine::Data& Member(const Engine::Data& record, std::string_view name);  // nothing when it is left out
std::string Text(const Engine::Data& record, std::string_view name);
int64_t Whole(const Engine::Data& record, std::string_view name);
const Engine::Data::List& List(const Engine::Data& record, std::string_view name);
Engine::UtcTime Time(const Engine::Data& record, std::string_view name);  // whole seconds; not set when left out

std::string TimeText(Engine::UtcTime time);  // 2024-03-01T10:20:30Z

}  // namespace Corvana::Casual::NakamaJson
