// The colours that the whole game shares. Art, templates and code name them: "red", "red-light", "plum". A family's
// name alone is its full tone; "-lightest", "-light" and "-deep" are the others.
#pragma once

#include <optional>
#include <span>
#include <string_view>
#include <utility>

#include "engine/base/Maths.h"

namespace Corvana::Engine {

std::span<const std::pair<std::string_view, std::string_view>> Palette();  // name and "#rrggbb"
std::optional<Colour> ParseColour(std::string_view text);                  // "#rrggbb", "#rrggbbaa" or a palette name
Colour PaletteColour(std::string_view name);                               // throws MissingError

}  // namespace Corvana::Engine
