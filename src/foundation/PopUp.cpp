#include "foundation/PopUp.h"

#include "engine/scene/Guard.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

PopUp::~PopUp() {
  if (!Game::Exists()) return;
  Guard(nullptr, [&] { Hide(); });
  backButtonChange.Stop();
  if (auto* helper = Game::Instance().AndroidHelper()) helper->Detach(*this);
}

void PopUp::Show(std::function<void()> newOnBackButton) {
  onBackButton = std::move(newOnBackButton);
  if (isVisible) return;
  isVisible = true;
  if (auto* helper = Game::Instance().AndroidHelper(); helper && onBackButton) {
    backButtonChange.Stop();
    backButtonChange = helper->AttachAtEndOfFrame(*this);
  }
  Game::Instance().Open(*this);
}

void PopUp::Hide() {
  if (!isVisible) return;
  isVisible = false;
  stopOnHide.Stop();
  if (auto* helper = Game::Instance().AndroidHelper()) {
    backButtonChange.Stop();
    backButtonChange = helper->DetachAtEndOfFrame(*this);
  }
  Game::Instance().Close(*this);
}

void PopUp::OnBackButtonPressed() {
  if (!owner || !Game::Instance().AndroidHelper()->Capture()) return;
  // A press in the frame in which the pop-up hid is still meant for it.
  if (const auto act = onBackButton; act && isVisible) act();
}

}  // namespace Corvana::Casual
