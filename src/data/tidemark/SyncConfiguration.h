// Which tables and columns take part in the table sync, as an XML file says it:
//
//   <sync batchlimit="200" push="false" pull="true">
//     <sync-table name="level" table="tblLevel">
//       <sync-field name="levelGUID" column="levelGUID" id="true"/>      the key columns stand first
//       <sync-field name="moves" column="moveLimit" type="long"/>
#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace Corvana::Casual {

enum class SyncFieldType { Bool, String, Long, Double, Blob, DateTime };

struct SyncColumn {
  std::string name;    // on the wire
  std::string column;  // in the local table
  SyncFieldType type = SyncFieldType::String;
  bool id = false;  // it is part of the row's key

  static SyncFieldType GetFieldType(std::string_view text);  // String for any text that names no other
};

struct SyncTable {
  std::string name;   // on the wire
  std::string table;  // in the local database
  std::vector<SyncColumn> columns;

  std::vector<SyncColumn> KeyColumns() const;
};

struct SyncConfiguration {
  // A full path, or the name of a shipped file. That is copied to the player's folder, and the copy holds until it is
  // removed. Throws GameError.
  explicit SyncConfiguration(const std::string& fileName);

  const SyncTable* Item(std::string_view name) const;  // the first of that name on the wire, or none

  std::vector<SyncTable> tables;  // in the order in which they are pushed
  int batchLimit = 0;             // the most records of a push
  bool push = false, pull = false;
  std::string path;

 private:
  void Read();
};

}  // namespace Corvana::Casual
