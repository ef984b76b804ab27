#include "engine/Frame.h"

#include "engine/assets/Library.h"
#include "engine/assets/Pictures.h"
#include "engine/assets/SpritePages.h"
#include "engine/base/Chance.h"
#include "engine/base/Log.h"
#include "engine/base/RetriedSave.h"
#include "engine/input/Input.h"
#include "engine/motion/Movers.h"
#include "engine/motion/Tween.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Steplet.h"
#include "engine/scene/Stillness.h"
#include "engine/scene/Time.h"
#include "engine/sound/Sounds.h"
#include "engine/sound/Speaker.h"
#include "engine/text/Language.h"
#include "engine/ui/Layout.h"
#include "engine/ui/Pointers.h"

namespace Corvana::Engine {

void Frame::Run(double seconds, const std::function<void()>& draw) {
  int fixedSteps = Time::Advance(seconds);
  Pictures::Advance();
  SpritePages::Advance();
  Input::Advance();
  Speaker::Hush(Input::IsPaused());
  RetriedSave::RetryFailed(seconds);
  for (; fixedSteps > 0; --fixedSteps) {
    Time::AdvanceFixed();
    Scene::FixedUpdate();
  }
  Pointers::Advance();
  Scene::Update();
  Steplets::RunDue();
  Sounds::Advance();
  Tween::Advance(Time::Delta());
  Movers::Advance(Time::Delta());
  Scene::LateUpdate();
  Layout::Now();
  if (draw) draw();
  Steplets::RunEndOfFrame();
  Scene::FlushDestroyed();
}

void Frame::Clear() {
  Scene::Clear();
  Stillness::Clear();
  Pointers::Clear();
  Input::Clear();
  Library::Clear();
  Pictures::Clear();
  SpritePages::Clear();
  Language::Clear();
  Log::ForgetErrors();
  Sounds::Clear();
  Chance::Seed(1);
  Time::Restart();
}

}  // namespace Corvana::Engine
