#include "level/screens/ScreenPostLevelStarBehavior.h"

#include "engine/scene/Names.h"

namespace Corvana::Casual {

COMPONENT(ScreenPostLevelStarBehavior)

void ScreenPostLevelStarBehavior::Describe(Binder& b) { b.Field("animator", &ScreenPostLevelStarBehavior::animator); }

void ScreenPostLevelStarBehavior::AppearFull() { animator->Play("AppearFull"); }
void ScreenPostLevelStarBehavior::AppearEmpty() { animator->Play("AppearEmpty"); }
void ScreenPostLevelStarBehavior::FadeOutEmptyStar() { animator->Play("FadeOutEmptyStar"); }

}  // namespace Corvana::Casual
