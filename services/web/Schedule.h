// Dates that never run out. Seasons, events and offers have fixed dates, so the services make them from a schedule:
// time is cut into windows from an anchor day on, and the templates take the windows in turn. A file NAME.schedule:
//
//   {"anchor": "2024-01-01", "length": "7 days",                  or "1 month", "3 months", "half month"
//    "templates": [{"id": "harbour-{number}", "start": "{start}", "end": "{end}"}, ...],
//    "keys": {"eventList": ["event{number0}", "event{number1}"], "event{number0}": "{window0}", ...}}
//
// "inTurn": {"prize": ["gems", "coins"]} lists other values that the windows take in turn, here as {prize}. What
// belongs to a season stands in "ofYear": {"title": [...]}, with a value for each week of the year, 53 in all; a window
// takes that of the week in which it starts. There "template" says which template it takes, the first being 0. In a
// template {number} counts the windows from 0, and {start} and {end} are its midnights ("2024-01-08T00:00:00"); each
// window ends where the next starts, or earlier: with "lasts": "7 days", say, after one week of each month. The keys
// are what the game gets. There 0 is the current window, or between two the next one, for who leaves the game open; 1
// and 2 follow it. {window0} is its filled template, and {number0}, {start0} and {end0} are as above. A text that is
// nothing but a placeholder becomes its value, be that a number or a record.
//
// Dates that count on the player's own clock need "graceHours": 12. A window then stays the current one so much longer,
// until it is over in the west, too.
#pragma once

#include <map>
#include <string>

#include "engine/base/Data.h"
#include "engine/base/Dates.h"

namespace Corvana::Services {

// The keys with their JSON: the same texts during a whole window. Throws FormatError.
std::map<std::string, std::string> KeysOfSchedule(const Engine::Data& schedule, Engine::UtcTime now);

}  // namespace Corvana::Services
