// What cast files and stories share: they are read line by line, and "= ..." is the Spanish of the line above.
#pragma once

#include <filesystem>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace Corvana::Stories {

using Errors = std::vector<std::string>;  // each "file:line: what"

struct Translated {
  std::string english, spanish;
};

struct SourceLine {
  std::string where;  // "file:line"
  bool isIndented = false;
  Translated text;  // trimmed; without Spanish when no "=" line follows
};

// Leaves out blank lines and comments.
std::vector<SourceLine> ReadSource(const std::filesystem::path& file, Errors& errors);

std::string Trimmed(std::string_view text);
std::optional<int> WholeNumber(std::string_view text);  // digits only
std::u32string CodePoints(std::string_view text);
// Refuses a text that a language lacks, that is too long, or that the game's typeface can't show.
void CheckText(const Translated& text, size_t maxLength, const std::string& where, Errors& errors);

}  // namespace Corvana::Stories
