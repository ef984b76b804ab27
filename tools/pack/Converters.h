// What a content file becomes in its bundle, by its ending. A file without a converter goes in as it is.
#pragma once

#include <string>
#include <string_view>

namespace Corvana::Pack {

struct Converter {
  std::string_view ending;                      // of the source
  std::string_view becomes;                     // the ending in the bundle
  std::string_view version;                     // another one whenever the result changes: earlier results are kept
  std::string (*convert)(std::string content);  // throws FormatError as "line: what"
};

const Converter* FindConverter(std::string_view ending);  // none for what goes in as it is

}  // namespace Corvana::Pack
