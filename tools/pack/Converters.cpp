/*
 * Finds by a file's ending the function that turns its content into what the bundle holds. Some
 * only parse the content to check it and return it unchanged; those for sound and music make
 * something new from it.
 */
#include "Converters.h"

#include <algorithm>
#include <pugixml.hpp>

#include "../sound/Recipe.h"
#include "engine/base/Data.h"
#include "engine/base/Errors.h"

namespace Corvana::Pack {
namespace {

// Texts stay as they are, but a broken one is reported now and not on the player's phone.
std::string CheckJson(std::string content) {
  try {
    Engine::Data::FromJson(content);
  } catch (const Engine::FormatError& error) {
    const std::string what = error.what();
    throw Engine::FormatError(what.starts_with("line ") ? what.substr(5) : "1: " + what);
  }
  return content;
}

std::string CheckXml(std::string content) {
  pugi::xml_document document;
  const auto parsed = document.load_buffer(content.data(), content.size());
  if (!parsed) {
    // The parser reports a byte offset; the line is one more than the line breaks before it.
    const auto line = 1 + std::count(content.begin(), content.begin() + parsed.offset, '\n');
    throw Engine::FormatError(std::to_string(line) + ": " + parsed.description());
  }
  return content;
}

constexpr Converter kConverters[] = {
    {"json", "json", "1", CheckJson},
    {"xml", "xml", "1", CheckXml},
    {"sound", "sound", "1", Studio::SoundFromRecipe},
    {"music", "sound", "1", Studio::SoundFromScore},
    {"clip", "clip", "1", CheckXml},
    {"animator", "animator", "1", CheckXml},
};

}  // namespace

const Converter* FindConverter(std::string_view ending) {
  const auto found = std::find_if(std::begin(kConverters), std::end(kConverters),
                                  [&](const Converter& converter) { return converter.ending == ending; });
  // Points into the constant table, so it stays valid for the whole run.
  return found == std::end(kConverters) ? nullptr : found;
}

}  // namespace Corvana::Pack
