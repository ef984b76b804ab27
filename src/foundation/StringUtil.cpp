#include "foundation/StringUtil.h"

#include "engine/base/Errors.h"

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

std::vector<uint8_t> StringUtil::DeScramble(std::span<const uint8_t> bytes) {
  if (bytes.size() % 2 != 0) throw Engine::ArgumentError("scrambled bytes come in pairs");
  std::vector<uint8_t> plain;
  for (size_t i = 0; i < bytes.size(); i += 2) {
    if (bytes[i] + kScrambleOffset > UINT8_MAX) throw Engine::ArgumentError("a scrambled byte is too large");
    plain.push_back(static_cast<uint8_t>(bytes[i] + kScrambleOffset));
  }
  return plain;
}

std::string StringUtil::GetString(std::span<const uint8_t> bytes) {
  const std::vector<uint8_t> plain = DeScramble(bytes);
  return {plain.begin(), plain.end()};
}

std::string_view StringUtil::Trim(std::string_view text) {
  constexpr std::string_view kWhiteSpace = " \t\r\n\f\v";
  text.remove_prefix(std::min(text.find_first_not_of(kWhiteSpace), text.size()));
  return text.substr(0, text.find_last_not_of(kWhiteSpace) + 1);
}

}  // namespace Corvana::Casual
