// The game's texts in one language, by their keys, and which language is the current one. A label shows the text of a
// key, and follows when the language changes:
//   <title text="@play"/>     in a template
//   label.Say("play")         in code
#pragma once

#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <unordered_map>

namespace Corvana::Engine {

class Language {
 public:
  Language() = default;
  Language(const Language&) = delete;

  // What the packer writes: keys and texts in turn, each ended by a zero byte.
  static std::shared_ptr<const Language> Read(std::string content);
  std::shared_ptr<const Language> With(const std::map<std::string, std::string>& newerTexts) const;

  std::string_view Find(std::string_view key) const;     // empty when there is none
  std::string_view Require(std::string_view key) const;  // for a text that is shown: none is an error in the log

  static const Language& Current();  // without texts until one is chosen
  static void SetCurrent(std::shared_ptr<const Language> language);
  static void Clear();

 private:
  std::string content;
  std::unordered_map<std::string_view, std::string_view> texts;  // parts of the content
};

}  // namespace Corvana::Engine
