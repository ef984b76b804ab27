#include "board/ILevel.h"

#include "engine/base/Errors.h"

namespace Corvana::Casual {

namespace {
ILevel* current = nullptr;
}

ILevel& ILevel::Current() {
  if (!current) throw MissingError("no level is running");
  return *current;
}

void ILevel::SetCurrent(ILevel* level) { current = level; }

ILevel::~ILevel() {
  if (current == this) current = nullptr;
}

}  // namespace Corvana::Casual
