// Enumerations to and from text. An enumeration that is read or written names its values once, beside its declaration:
//   enum class Kind { Star, Planet };
//   ENUM_NAMES(Kind, {Kind::Star, "Star"}, {Kind::Planet, "Planet"})
#pragma once

#include <optional>
#include <span>
#include <string_view>
#include <utility>

namespace Corvana::Engine {

#define ENUM_NAMES(E, ...)                                                    \
  inline std::span<const std::pair<E, std::string_view>> NamesOf(E) {         \
    static constexpr std::pair<E, std::string_view> kNames[] = {__VA_ARGS__}; \
    return kNames;                                                            \
  }

template <class E>
concept NamedEnum = requires(E e) {
  NamesOf(e);
};

template <NamedEnum E>
std::string_view EnumName(E value) {  // empty for a value without a name
  for (const auto& [named, name] : NamesOf(value)) {
    if (named == value) return name;
  }
  return {};
}

template <NamedEnum E>
std::optional<E> ParseEnum(std::string_view text) {  // the exact spelling only
  for (const auto& [named, name] : NamesOf(E{})) {
    if (name == text) return named;
  }
  return std::nullopt;
}

}  // namespace Corvana::Engine
