// The game's texts. A feature writes its own beside what shows them, in files that end in .texts, each language below
// the other:
//
//   # The splash screen
//   play
//     en  Play
//     es  Jugar
//
// "\n" breaks the line. "{0}" and "[npc-name]" are places that the game fills; each language has the same ones.
// Templates show a text by its key: text="@play". Lessons have keys of their own: data/levels/LessonTextKey.h.
//
// The biographies (.person) and the stories (.story) are texts, too: see docs/cast.md and docs/stories.md.
#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <vector>

namespace Corvana::Pack {

struct TextLanguage {
  const char* code;  // in the .texts files
  const char* name;  // in the game
};
constexpr TextLanguage kTextLanguages[] = {{"en", "English"}, {"es", "Spanish"}};

class Texts {
 public:
  // Mistakes are added to the errors as "file:line: what". So is every text that a language lacks.
  void Read(const std::vector<std::filesystem::path>& files, std::vector<std::string>& errors);
  void CheckTemplates(const std::vector<std::filesystem::path>& files, std::vector<std::string>& errors) const;
  std::string In(const TextLanguage& language) const;  // as the game reads it

 private:
  struct Entry {
    std::string where;                        // "file:line"
    std::map<std::string, std::string> said;  // by the language's code
  };
  void ReadFile(const std::filesystem::path& file, std::vector<std::string>& errors);
  void AddStories(const std::vector<std::filesystem::path>& files, std::vector<std::string>& errors);
  static void Check(const std::string& key, const Entry& entry, std::vector<std::string>& errors);

  std::map<std::string, Entry> entries;  // by key
};

}  // namespace Corvana::Pack
