#include "foundation/StringUtil.h"

namespace Corvana::Casual {

std::vector<std::string> StringUtil::ReadFactoryTagSettings(std::string_view factoryTag) {
  if (factoryTag.starts_with('"')) factoryTag.remove_prefix(1);
  if (factoryTag.ends_with('"')) factoryTag.remove_suffix(1);
  std::vector<std::string> fields;
  for (size_t begin = 0; begin <= factoryTag.size();) {
    const size_t end = std::min(factoryTag.find('-', begin), factoryTag.size());
    fields.emplace_back(factoryTag.substr(begin, end - begin));
    begin = end + 1;
  }
  return fields;
}

}  // namespace Corvana::Casual
