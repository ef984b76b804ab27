#pragma once

#include <string>
#include <vector>

namespace Corvana::Casual {

// Builds every reader of remote configuration once. Of the keys that come in families (npc3, dlc_...) it reads those
// that are given. A feature with a reader of its own adds it here.
void BuildAllReaders(const std::vector<std::string>& keys);

}  // namespace Corvana::Casual
