#include "engine/base/Preferences.h"

#include <map>
#include <optional>

#include "engine/base/Data.h"
#include "engine/base/Errors.h"
#include "engine/base/Files.h"
#include "engine/base/Log.h"

namespace Corvana::Engine::Preferences {
namespace {

using Values = std::map<std::string, Data, std::less<>>;
std::optional<Values> values;
bool changed = false;

std::string FileName() { return Files::PlayerPath("preferences.json"); }

Values& All() {
  if (values) return *values;
  values.emplace();
  const auto text = Files::Read(FileName());
  if (!text) return *values;
  try {
    const Data file = Data::FromJson(*text);
    for (const auto& [key, value] : file.Fields()) (*values)[key] = value;
  } catch (const GameError& error) {
    Log::Error(std::string("preferences can't be read and start anew: ") + error.what());
    Files::Copy(FileName(), FileName() + ".broken");
  }
  return *values;
}

const Data* Find(std::string_view key) {
  const auto found = All().find(key);
  return found == All().end() ? nullptr : &found->second;
}

void Set(std::string_view key, Data value) {
  All().insert_or_assign(std::string(key), std::move(value));
  changed = true;
}

}  // namespace

bool HasKey(std::string_view key) { return Find(key) != nullptr; }

int GetInt(std::string_view key, int otherwise) {
  const Data* value = Find(key);
  return value && value->IsWhole() ? static_cast<int>(value->Whole()) : otherwise;
}

std::string GetText(std::string_view key, std::string_view otherwise) {
  const Data* value = Find(key);
  return value && value->IsText() ? value->Text() : std::string(otherwise);
}

void SetInt(std::string_view key, int value) { Set(key, value); }
void SetText(std::string_view key, std::string_view value) { Set(key, value); }

void Delete(std::string_view key) {
  if (const auto found = All().find(key); found != All().end()) {
    All().erase(found);
    changed = true;
  }
}

void DeleteAll() {
  All().clear();
  changed = true;
}

void Flush() {
  if (!changed) return;
  Data file = Data::Members{};
  for (const auto& [key, value] : All()) file.Add(key, value);
  Files::Write(FileName(), file.ToJson());
  changed = false;
}

void Forget() {
  values.reset();
  changed = false;
}

}  // namespace Corvana::Engine::Preferences
