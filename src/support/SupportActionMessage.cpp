#include "support/SupportActionMessage.h"

#include <algorithm>

namespace Corvana::Casual {

void SupportAction::Describe(Engine::Binder& b) {
  b.ignoresNull = true;
  b.Field("Type", &SupportAction::Type);
  b.Field("Id", &SupportAction::Id);
  b.Field("Amount", &SupportAction::Amount);
  b.Field("Units", &SupportAction::Units);
  b.Field("npcId", &SupportAction::npcId);
  b.Field("cgId", &SupportAction::cgId);
  b.Field("partId", &SupportAction::partId);
}

void SupportActionMessage::Describe(Engine::Binder& b) {
  b.ignoresNull = true;
  b.Field("Actions", &SupportActionMessage::Actions);
  b.Field("CreatedBy", &SupportActionMessage::CreatedBy);
  b.Field("CreatedDate", &SupportActionMessage::CreatedDate);
  b.Field("Message", &SupportActionMessage::Message);
}

bool SupportActionMessage::AsksForReset() const {
  return std::ranges::count(Actions, "playerprogress", &SupportAction::Type) > 0;
}

}  // namespace Corvana::Casual
