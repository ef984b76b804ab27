// Enumerations to and from text. An enumeration that is read or written names its values once, beside its declaration:
//   enum class Kind { Star, Planet };
//   ENUM_NAMES(Kind, Star, Planet)                                    the texts are "Star" and "Planet"
//   ENUM_TEXTS(Kind, {Kind::Star, "star"}, {Kind::Planet, "planet"})  other texts than the names
#pragma once

#include <algorithm>
#include <array>
#include <optional>
#include <span>
#include <string_view>
#include <utility>

namespace Corvana::Engine {

template <class E, size_t N>
consteval std::array<std::pair<E, std::string_view>, N> NamedAsWritten(const E (&values)[N], std::string_view names) {
  std::array<std::pair<E, std::string_view>, N> named;
  for (size_t i = 0; i < N; ++i) {
    const size_t end = std::min(names.find(", "), names.size());
    named[i] = {values[i], names.substr(0, end)};
    names.remove_prefix(std::min(end + 2, names.size()));
  }
  return named;
}

#define ENUM_NAMES(E, ...)                                                                          \
  inline std::span<const std::pair<E, std::string_view>> NamesOf(E) {                               \
    using enum E;                                                                                   \
    static constexpr auto kNames = Corvana::Engine::NamedAsWritten<E>({__VA_ARGS__}, #__VA_ARGS__); \
    return kNames;                                                                                  \
  }

#define ENUM_TEXTS(E, ...)                                                    \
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
