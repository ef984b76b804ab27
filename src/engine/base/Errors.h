// What goes wrong. Every failure that game code may throw derives from GameError; the frame loop catches what a
// callback throws, logs it with the node's name, and goes on with the next one.
#pragma once

#include <stdexcept>
#include <string>
#include <typeinfo>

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

// Stops the program. For a fault in the code itself that shows at every start, such as a name that is registered twice.
[[noreturn]] void Fatal(const std::string& message);

std::string TypeName(const std::type_info& type);  // for messages: without its namespaces

}  // namespace Corvana::Engine
