/*
 * Holds a language as one string with views into it, and the current language that labels show.
 * Read splits the packed content, With puts newer texts before it and reads the whole again, and
 * SetCurrent has the labels follow. An empty language stands in when none is chosen, so Current
 * needs no null check.
 */
#include "engine/text/Language.h"

#include <algorithm>
#include <utility>

#include "engine/assets/Bundle.h"
#include "engine/base/Log.h"
#include "engine/scene/Scene.h"
#include "engine/text/Label.h"

namespace Corvana::Engine {
namespace {

const AssetKind kLanguages =
    AssetKind::Of<Language>({"language"}, [](auto&, auto& content) { return Language::Read(content); });

const std::shared_ptr<const Language> kSilence = std::make_shared<const Language>();
std::shared_ptr<const Language> spoken = kSilence;

}  // namespace

std::string_view Language::Find(std::string_view key) const {
  const auto found = texts.find(key);
  return found == texts.end() ? std::string_view() : found->second;
}

std::string_view Language::Require(std::string_view key) const {
  // Before a language is chosen no text is there, and none is missing.
  if (!key.empty() && !texts.empty() && !texts.contains(key)) Log::ErrorOnce("no text " + std::string(key));
  return Find(key);
}

const Language& Language::Current() { return *spoken; }

void Language::SetCurrent(std::shared_ptr<const Language> language) {
  // Swapped before the labels are visited, as Translate asks Current for the new text. `before`
  // keeps the old language alive for comparing: a label that shows something else is left alone.
  const std::shared_ptr<const Language> before = std::exchange(spoken, language ? std::move(language) : kSilence);
  const auto translate = [&](Label& label) { label.Translate(*before); };
  Scene::Root().Each<Label>(translate);
  Scene::Inactive().Each<Label>(translate);  // what is made from a template later says the same
}

void Language::Clear() { spoken = kSilence; }

std::shared_ptr<const Language> Language::Read(std::string content) {
  const auto language = std::make_shared<Language>();
  // Moved to its final place first, since the views taken below point into it.
  language->content = std::move(content);
  std::string_view rest = language->content;
  language->texts.reserve(static_cast<size_t>(std::ranges::count(rest, '\0')) / 2);
  const auto take = [&] {
    const std::string_view part = rest.substr(0, rest.find('\0'));
    rest.remove_prefix(std::min(part.size() + 1, rest.size()));
    return part;
  };
  while (!rest.empty()) {
    // Taken on a line of its own, because the arguments of one call may be evaluated in either
    // order.
    const std::string_view key = take();
    language->texts.emplace(key, take());
  }
  return language;
}

// Of two texts with one key the first is read.
std::shared_ptr<const Language> Language::With(const std::map<std::string, std::string>& newerTexts) const {
  std::string newer;
  for (const auto& [key, text] : newerTexts) {
    // Copying from c_str stops at the first zero byte, so one inside a text can't shift the pairs
    // after it.
    for (const std::string* part : {&key, &text}) newer.append(part->c_str()).push_back('\0');
  }
  return Read(newer + content);
}

}  // namespace Corvana::Engine
