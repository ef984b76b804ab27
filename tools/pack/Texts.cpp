/*
 * Gathers the game's texts by key and language and checks them. Read comes first: it takes the
 * .texts files, checks their entries and then adds the texts of the stories. After that
 * CheckTemplates can tell whether the keys used in .xml files exist, and In joins one language's
 * texts into a single string. Problems go into the caller's list and the work goes on, so one run
 * can show many of them.
 */
#include "Texts.h"

#include <algorithm>
#include <fstream>
#include <iterator>
#include <regex>
#include <set>

#include "data/levels/LessonTextKey.h"
#include "stories/StoryCompiler.h"

namespace Corvana::Pack {
namespace fs = std::filesystem;
namespace {

// With \r among them, lines with Windows endings read the same.
constexpr const char* kSpaces = " \t\r";

std::string Trimmed(const std::string& line) {
  const size_t begin = line.find_first_not_of(kSpaces);
  return begin == line.npos ? "" : line.substr(begin, line.find_last_not_of(kSpaces) + 1 - begin);
}

std::string WithLineBreaks(std::string text) {
  for (size_t at = text.find("\\n"); at != text.npos; at = text.find("\\n", at + 1)) text.replace(at, 2, "\n");
  return text;
}

std::multiset<std::string> PlacesIn(const std::string& text) {
  // The order of the places is free, but not their number: "{0} of {1}" matches "{1}: {0}", but
  // not "{0}" alone. {0:x} counts as another place than {0}.
  static const std::regex kPlace(R"(\{\d+(:\w+)?\}|\[[\w-]+\])");
  std::multiset<std::string> places;
  for (std::sregex_iterator place(text.begin(), text.end(), kPlace), end; place != end; ++place) {
    places.insert(place->str());
  }
  return places;
}

std::string KeyOf(const std::string& written) {
  static const std::regex kOfLesson(R"(([\w-]+)/(\d\d?)/(select|finish))");
  std::smatch parts;
  // Only a whole match becomes a lesson's key. The number has one or two digits, so a/12/select is
  // translated, while a/123/select stays as written.
  if (!std::regex_match(written, parts, kOfLesson)) return written;
  return Casual::LessonTextKey(Casual::VersionGUIDOf(parts[1]), std::stoi(parts[2]), parts[3].str());
}

bool IsLanguage(const std::string& code) {
  return std::any_of(std::begin(kTextLanguages), std::end(kTextLanguages),
                     [&](const TextLanguage& language) { return code == language.code; });
}

}  // namespace

void Texts::Read(const std::vector<fs::path>& files, std::vector<std::string>& errors) {
  for (const fs::path& file : files) {
    if (file.extension() == ".texts") ReadFile(file, errors);
  }
  // Comes before the stories are added, because their entries have no line in a .texts file that
  // an error could name.
  for (const auto& [key, entry] : entries) Check(key, entry, errors);
  AddStories(files, errors);
}

void Texts::AddStories(const std::vector<fs::path>& files, std::vector<std::string>& errors) {
  for (const auto& [key, text] : Stories::Compile(files, errors).texts) {
    const auto [place, isNew] = entries.try_emplace(key, Entry{"", {{"en", text.english}, {"es", text.spanish}}});
    if (!isNew) errors.push_back(place->second.where + ": " + key + " belongs to a cast file or a story");
  }
}

void Texts::ReadFile(const fs::path& file, std::vector<std::string>& errors) {
  std::ifstream lines(file);
  Entry* entry = nullptr;
  int number = 0;
  for (std::string line; std::getline(lines, line);) {
    const std::string where = file.string() + ":" + std::to_string(++number);
    const std::string content = Trimmed(line);
    if (content.empty() || content[0] == '#') continue;
    // The untrimmed line decides: without an indent it starts a new key, with one it holds a
    // language code and a text for the last key.
    if (line[0] != ' ' && line[0] != '\t') {
      const auto [place, isNew] = entries.try_emplace(KeyOf(content), Entry{where, {}});
      if (!isNew) errors.push_back(where + ": " + content + " already has its texts in " + place->second.where);
      // The texts below a repeated key are skipped, so they can't mix with the first ones, though
      // their language codes are still checked.
      entry = isNew ? &place->second : nullptr;
      continue;
    }
    // A code with nothing behind it gives an empty text, which Check reports as missing.
    const size_t codeEnd = std::min(content.find_first_of(kSpaces), content.size());
    const std::string code = content.substr(0, codeEnd);
    if (!IsLanguage(code)) {
      errors.push_back(where + ": " + code + " is no language of the game");
    } else if (entry && !entry->said.emplace(code, WithLineBreaks(Trimmed(content.substr(codeEnd)))).second) {
      errors.push_back(where + ": a second text in the same language");
    }
  }
}

void Texts::Check(const std::string& key, const Entry& entry, std::vector<std::string>& errors) {
  const std::string* first = nullptr;
  for (const TextLanguage& language : kTextLanguages) {
    const auto said = entry.said.find(language.code);
    if (said == entry.said.end() || said->second.empty()) {
      errors.push_back(entry.where + ": " + key + " has no text in " + language.name);
    } else if (!first) {
      // The first language that has a text is the measure for those after it.
      first = &said->second;
    } else if (PlacesIn(said->second) != PlacesIn(*first)) {
      errors.push_back(entry.where + ": " + key + " has other places to fill in " + language.name);
    }
  }
}

void Texts::CheckTemplates(const std::vector<fs::path>& files, std::vector<std::string>& errors) const {
  // Finds attribute values that begin with @: text="@play" asks for the key play.
  static const std::regex kUse(R"(=\s*["']@([^"']*)["'])");
  for (const fs::path& file : files) {
    if (file.extension() != ".xml") continue;
    std::ifstream lines(file);
    int number = 0;
    for (std::string line; std::getline(lines, line);) {
      ++number;
      for (std::sregex_iterator use(line.begin(), line.end(), kUse), end; use != end; ++use) {
        const std::string key = (*use)[1];
        if (entries.contains(key)) continue;
        errors.push_back(file.string() + ":" + std::to_string(number) + ": there is no text " + key);
      }
    }
  }
}

std::string Texts::In(const TextLanguage& language) const {
  std::string all;
  // Key and text each end with a zero byte. at throws where an entry lacks the language, so this
  // may be called only when Read has found no errors.
  for (const auto& [key, entry] : entries) all += key + '\0' + entry.said.at(language.code) + '\0';
  return all;
}

}  // namespace Corvana::Pack
