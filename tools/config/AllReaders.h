#pragma once

#include <string>
#include <vector>

namespace Corvana::Casual {

// Builds every reader of remote configuration once. Of the keys that come in families (npc3, dlc_...) it reads those
// that are given. A feature with a reader of its own adds it here.
void BuildAllReaders(const std::vector<std::string>& keys);

// Whether a value leaves some players without a record: a list of records for segments, at any depth, has none for the
// segment "all". A key named "...Segmentized" must have such a list.
bool LacksRecordForAll(const std::string& key, const std::string& json);

}  // namespace Corvana::Casual
