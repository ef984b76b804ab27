#pragma once

#include <cstdint>
#include <string>

namespace Corvana::Casual::MathUtil {

// 7 in 3 digits is "007"; a longer number stays whole.
inline std::string ToNumberOfDigits(int64_t number, int numberOfDigits) {
  std::string text = std::to_string(number);
  const auto wanted = static_cast<size_t>(numberOfDigits < 0 ? 0 : numberOfDigits);
  if (text.size() < wanted) text.insert(0, wanted - text.size(), '0');
  return text;
}

}  // namespace Corvana::Casual::MathUtil
