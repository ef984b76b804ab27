#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace Corvana::Casual::StringUtil {

// The fields of a piece's tag: "choco-2-4" is choco, 2 and 4. Quotes around the whole tag don't count; empty fields do.
std::vector<std::string> ReadFactoryTagSettings(std::string_view factoryTag);

}  // namespace Corvana::Casual::StringUtil
