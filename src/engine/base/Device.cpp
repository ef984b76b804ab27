/*
 * Answers what the game asks about the phone: its language, its way of writing dates and times,
 * and a lasting id for the installation. Language and region both start from FirstWish, where a
 * language set by SetLanguage hides the phone's own. The region then picks a row from a format
 * table, which is filled in with the numbers. The id takes no part in this and lives in its own
 * file.
 */
#include "engine/base/Device.h"

#include <SDL.h>

#include <map>
#include <memory>
#include <span>
#include <utility>

#include "engine/base/Errors.h"
#include "engine/base/Files.h"
#include "engine/base/Guid.h"
#include "engine/base/Log.h"
#include "engine/base/Text.h"

namespace Corvana::Engine::Device {
namespace {

std::string toldLanguage;

struct Wish {
  std::string language, region;  // "en", "GB"; either may be empty
};

Wish FirstWish() {
  if (!toldLanguage.empty()) {
    const size_t dash = toldLanguage.find('-');
    // "en-GB" gives "en" and "GB"; "es" has no dash, so the whole text is the language and the
    // region stays empty.
    return {toldLanguage.substr(0, dash), dash == std::string::npos ? "" : toldLanguage.substr(dash + 1)};
  }
  // SDL hands over a list that the caller must free. Only its first entry counts, and its texts
  // are copied before the list goes.
  const std::unique_ptr<SDL_Locale, decltype(&SDL_free)> wished(SDL_GetPreferredLocales(), SDL_free);
  const auto text = [](const char* part) { return part ? part : ""; };
  return wished ? Wish{text(wished->language), text(wished->country)} : Wish();
}

// The largest country of its language stands for a region that the phone doesn't tell.
std::string Region() {
  const auto [language, region] = FirstWish();
  return !region.empty() ? region : language == "en" ? "US" : language == "es" ? "ES" : "";
}

struct RegionalFormat {
  std::string_view format, regions;

  // The first whose regions hold this one; the last holds all others.
  static std::string_view Of(const std::string& region, std::span<const RegionalFormat> formats) {
    for (const auto& [format, regions] : formats) {
      // An empty region would be found in any text and take the first row, hence the test of the
      // length.
      if (region.size() == 2 && regions.find(region) != regions.npos) return format;
    }
    return formats.back().format;
  }
};

// The arguments are {0} day, {1} month and {2} year. The last row is the fallback, so new rows go
// before it.
constexpr RegionalFormat kDates[] = {
    {"{1}/{0}/{2}", "US PH PR GU"},
    {"{0}/{1}/{2}", "ES AR CO PE VE EC UY PY BO CR CU GT HN NI SV DO"},
    {"{0:D2}.{1:D2}.{2}", "DE AT CH LI PL RU UA BY KZ CZ SK FI NO DK IS EE LV TR RO BG HR RS BA SI MK AM AZ GE IL"},
    {"{0:D2}-{1:D2}-{2}", "NL IN CL"},
    {"{2}-{1:D2}-{0:D2}", "CA SE LT"},
    {"{2}/{1:D2}/{0:D2}", "JP CN TW ZA IR"},
    {"{2}. {1:D2}. {0:D2}.", "HU KR"},
    {"{0:D2}/{1:D2}/{2}", ""},
};
constexpr RegionalFormat kTimes[] = {
    {"{0}:{1:D2} {2}", "US PH PR GU CA AU NZ IN PK BD MY EG SA AE CO"},
    {"{3}:{1:D2}", "ES CZ JP GR"},
    {"{3:D2}:{1:D2}", ""},
};

}  // namespace

std::string ShortDate(int day, int month, int year) {
  return FormatIndexed(RegionalFormat::Of(Region(), kDates), day, month, year);
}

std::string ShortTime(int hour, int minute) {
  const auto format = RegionalFormat::Of(Region(), kTimes);
  // Hours 0 and 12 both become 12, and 15 becomes 26 % 12 + 1 = 3.
  return FormatIndexed(format, (hour + 11) % 12 + 1, minute, hour < 12 ? "AM" : "PM", hour);
}

std::string Language() {
  const std::string code = FirstWish().language;
  return code == "en" ? "English" : code == "es" ? "Spanish" : code;
}

void SetLanguage(std::string code) { toldLanguage = std::move(code); }

std::string UniqueId() {
  const std::string path = Files::PlayerPath("device-id");
  std::string id = Files::Read(path).value_or("");
  std::erase_if(id, [](unsigned char c) { return c <= ' '; });
  if (id.size() >= 10 && id.size() <= 128) return id;  // what the game server takes

  static std::map<std::string, std::string> unsaved;  // by path: the id holds for this run where the disk refuses
  // An id whose writing failed is found here again, so later calls return the same one and retry
  // the file.
  id = unsaved.try_emplace(path, Guid::New().ToText()).first->second;
  try {
    Files::WritePrivate(path, id);
    unsaved.erase(path);
  } catch (const GameError& error) {
    Log::Error(std::string("the device's id can't be kept: ") + error.what());
  }
  return id;
}

}  // namespace Corvana::Engine::Device
