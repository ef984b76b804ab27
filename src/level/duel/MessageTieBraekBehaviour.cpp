#include "level/duel/MessageTieBraekBehaviour.h"

#include "board/ILevel.h"

namespace Corvana::Casual {

COMPONENT(MessageTieBraekBehaviour)

void MessageTieBraekBehaviour::Describe(Binder& b) { FIELDS(MessageTieBraekBehaviour, animator); }
void MessageTieBraekBehaviour::Created() { ILevel::Current().Attach(*this); }

}  // namespace Corvana::Casual
