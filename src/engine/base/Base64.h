// Bytes as text, in the standard alphabet with padding and without line breaks.
#pragma once

#include <string>
#include <string_view>

namespace Corvana::Engine::Base64 {

std::string Encode(std::string_view bytes);
std::string Decode(std::string_view text);  // throws FormatError

}  // namespace Corvana::Engine::Base64
