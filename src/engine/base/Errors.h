// What goes wrong. Every failure that game code may throw derives from GameError; the frame loop catches what a
// callback throws, logs it with the node's name, and goes on with the next one.
#pragma once

#include <stdexcept>
#include <string>

namespace Corvana::Engine {

struct GameError : std::runtime_error {
  using std::runtime_error::runtime_error;
};

// A text, file or record that can't be read. The message names the file and the line where there is one.
struct FormatError : GameError {
  using GameError::GameError;
};

// A file, node, template or class that isn't there, or is of another kind than the one asked for.
struct MissingError : GameError {
  using GameError::GameError;
};

// A value that an operation doesn't take.
struct ArgumentError : GameError {
  using GameError::GameError;
};

}  // namespace Corvana::Engine
