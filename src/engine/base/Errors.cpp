#include "engine/base/Errors.h"

#include <cxxabi.h>

#include <cstdio>
#include <cstdlib>
#include <memory>

namespace Corvana::Engine {

// Not through the log: classes register themselves before main, when the log may not be there yet.
void Fatal(const std::string& message) {
  std::fprintf(stderr, "fatal: %s\n", message.c_str());
  std::abort();
}

std::string TypeName(const std::type_info& type) {
  const std::unique_ptr<char, decltype(&std::free)> whole(abi::__cxa_demangle(type.name(), nullptr, nullptr, nullptr),
                                                          std::free);
  const std::string name = whole ? whole.get() : type.name();
  return name.substr(name.rfind(':') + 1);
}

}  // namespace Corvana::Engine
