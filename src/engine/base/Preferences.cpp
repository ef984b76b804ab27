/*
 * Holds the preferences in a map that the first access fills from the file; reads and changes then
 * work on the map alone. A change marks the save as due, and Flush, or one of the rounds that
 * RetriedSave makes over all saves, writes the whole map out.
 */
#include "engine/base/Preferences.h"

#include <map>
#include <optional>

#include "engine/base/BackedUpFile.h"
#include "engine/base/RetriedSave.h"

namespace Corvana::Engine::Preferences {
namespace {

using Values = std::map<std::string, Data, std::less<>>;
std::optional<Values> values;
BackedUpFile file("preferences.json");
// Reads `values` when it runs, so it may only be due while the map is loaded.
RetriedSave save("The preferences", [] { file.Write({values->begin(), values->end()}); });

Values& All() {
  if (values) return *values;
  const Data::Members record = file.Read();
  values.emplace(record.begin(), record.end());
  // Only after the map is filled, since the save writes from it.
  if (file.NeedsRepair()) save.SaveNow();
  return *values;
}

const Data* Find(std::string_view key) {
  const auto found = All().find(key);
  return found == All().end() ? nullptr : &found->second;
}

void Set(std::string_view key, Data value) {
  Data& stored = All()[std::string(key)];
  // Setting the value that a key already has costs no write.
  if (stored == value) return;
  stored = std::move(value);
  save.MarkDue();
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
    save.MarkDue();
  }
}

void DeleteAll() {
  All().clear();
  save.MarkDue();
}

void Flush() { save.SaveIfDue(); }

void Forget() {
  file.WaitForBackup();
  values.reset();
  // A save left due would write from a map that is gone.
  save.Cancel();
}

}  // namespace Corvana::Engine::Preferences
