/*
 * Finds the sync configuration, parses it and checks it. The constructor settles on a path first,
 * copying the shipped file if the player has none, and then reads it. A FormatError from the
 * player's copy leads to one fresh copy and one more reading, whose errors reach the caller. Names
 * go through SqlName as they are read, since the provider builds its SQL from them.
 */
#include "data/tidemark/SyncConfiguration.h"

#include <algorithm>
#include <map>
#include <pugixml.hpp>

#include "data/database/SqliteDatabase.h"
#include "engine/base/Data.h"
#include "engine/base/Files.h"
#include "engine/base/Log.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

void CopyShippedConfiguration(const std::string& fileName) {
  const std::string copy = Files::PlayerPath(fileName);
  if (const auto shipped = Files::Read(Files::AssetPath(fileName))) {
    Files::Write(copy, *shipped);
  } else {
    // Only logged here. Read then takes the absent file for empty text, which doesn't parse, and
    // so throws FormatError.
    Log::Error("ERROR: the file DB named " + fileName +
               " doesn't exist in the StreamingAssets Folder, please copy it there.");
  }
}

std::string LocateConfiguration(const std::string& fileName) {
  if (Files::Exists(fileName)) return fileName;
  const std::string copy = Files::PlayerPath(fileName);
  if (Files::Exists(copy)) return copy;
  Log::Info("Configuration file does not exists. Copy from streaming assets folder to final destination path.");
  CopyShippedConfiguration(fileName);
  return copy;
}

bool ReadSwitch(const pugi::xml_node& element, const char* name) {
  // An absent attribute reads as empty text and is refused, so push and pull must both be written
  // out.
  const std::string_view text = element.attribute(name).value();
  if (EqualAnyCase(text, "true")) return true;
  if (EqualAnyCase(text, "false")) return false;
  throw FormatError(std::string("The attribute ") + name + " must be true or false.");
}

SyncColumn ReadField(const pugi::xml_node& element) {
  const std::string name = element.attribute("name").value(), column = element.attribute("column").value();
  if (name.empty() || column.empty()) throw FormatError("Missing name or column attribute in <sync-field> definition.");
  // The id switch may be left out and then means false, but if present it must be valid. An absent
  // type makes the column a String.
  return {SqlName(name), SqlName(column), SyncColumn::GetFieldType(element.attribute("type").value()),
          element.attribute("id") && ReadSwitch(element, "id")};
}

SyncTable ReadTable(const pugi::xml_node& element) {
  const std::string name = element.attribute("name").value(), local = element.attribute("table").value();
  if (name.empty() || local.empty()) throw FormatError("Missing name or table attribute in <sync-table> definition.");
  SyncTable table{SqlName(name), SqlName(local), {}};
  // The tags of the children aren't compared with anything: each child is read as a field and must
  // have its attributes.
  for (const pugi::xml_node& field : element.children()) table.columns.push_back(ReadField(field));
  return table;
}

}  // namespace

SyncFieldType SyncColumn::GetFieldType(std::string_view text) {
  using enum SyncFieldType;
  static const std::map<std::string_view, SyncFieldType> kTypes{
      {"bool", Bool}, {"long", Long}, {"double", Double}, {"blob", Blob}, {"datetime", DateTime}};
  // Case counts here, unlike in ReadSwitch: "long" gives Long, but "Long" gives String.
  const auto found = kTypes.find(text);
  return found == kTypes.end() ? String : found->second;
}

std::vector<SyncColumn> SyncTable::KeyColumns() const {
  std::vector<SyncColumn> keys;
  // Keeps the order of the columns. The provider binds key values in that same order, so sorting
  // the keys here would mix up composite keys.
  std::ranges::copy_if(columns, std::back_inserter(keys), &SyncColumn::id);
  return keys;
}

// The player's copy may be damaged; then the shipped one takes its place.
SyncConfiguration::SyncConfiguration(const std::string& fileName) : path(LocateConfiguration(fileName)) {
  try {
    Read();
  } catch (const FormatError& error) {
    // A file named by its own path has no shipped counterpart to fall back on.
    if (path == fileName) throw;
    Log::Warning(std::string("The sync configuration is replaced by the shipped one: ") + error.what());
    CopyShippedConfiguration(fileName);
    Read();
  }
}

void SyncConfiguration::Read() {
  pugi::xml_document document;
  const pugi::xml_parse_result parsed = document.load_string(Files::Read(path).value_or("").c_str());
  if (!parsed) throw FormatError(path + ": " + parsed.description());
  const pugi::xml_node root = document.document_element();
  // A missing or unreadable number comes back as 0, and so fails the check below.
  batchLimit = root.attribute("batchlimit").as_int();
  if (batchLimit < 1) throw FormatError("The attribute batchlimit must be a number above 0.");
  push = ReadSwitch(root, "push");
  pull = ReadSwitch(root, "pull");
  // A first reading may have failed halfway and left tables behind; without this the second would
  // add to them.
  tables.clear();
  for (const pugi::xml_node& table : root.children()) tables.push_back(ReadTable(table));
}

const SyncTable* SyncConfiguration::Item(std::string_view name) const {
  const auto found = std::ranges::find(tables, name, &SyncTable::name);
  // The pointer leads into the vector and holds only until the tables change.
  return found == tables.end() ? nullptr : &*found;
}

}  // namespace Corvana::Casual
