#include "support/SupportActionMessage.h"

#include <algorithm>

namespace Corvana::Casual {

void SupportAction::Describe(Engine::Binder& b) {
  b.ignoresNull = true;
  FIELDS(SupportAction, Type, Id, Amount, Units, npcId, cgId, partId);
}

void SupportActionMessage::Describe(Engine::Binder& b) {
  b.ignoresNull = true;
  FIELDS(SupportActionMessage, Actions, CreatedBy, CreatedDate, Message);
}

bool SupportActionMessage::AsksForReset() const {
  return std::ranges::count(Actions, "playerprogress", &SupportAction::Type) > 0;
}

}  // namespace Corvana::Casual
