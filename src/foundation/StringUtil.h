#pragma once

#include <cstdint>
#include <span>
#include <string>
#include <string_view>
#include <vector>

namespace Corvana::Casual::StringUtil {

// The fields of a piece's tag: "choco-2-4" is choco, 2 and 4. Quotes around the whole tag don't count; empty fields do.
std::vector<std::string> ReadFactoryTagSettings(std::string_view factoryTag);

// Texts that shall not stand in the program as they are. Every second byte counts, raised by kScrambleOffset. Both
// throw ArgumentError for an odd length, or for a byte that leaves no room for the offset.
constexpr int kScrambleOffset = 3;
std::vector<uint8_t> DeScramble(std::span<const uint8_t> bytes);
std::string GetString(std::span<const uint8_t> bytes);

std::string_view Trim(std::string_view text);  // without the white space around it

}  // namespace Corvana::Casual::StringUtil
