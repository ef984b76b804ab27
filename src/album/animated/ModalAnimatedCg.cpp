#include "album/animated/ModalAnimatedCg.h"

#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

COMPONENT(ModalAnimatedCg)

void ModalAnimatedCg::Describe(Binder& b) {
  FIELDS(ModalAnimatedCg, animCgDetails, closeButton);
  OPERATIONS(ModalAnimatedCg, OnCloseButtonClick);
}

bool ModalAnimatedCg::Open(const AnimCgPiece& piece) {
  const auto blueprint = AssetBundleManager::LoadAsset<Template>("home", "modalAnimatedCg");
  auto* modal = PopUp::Make<ModalAnimatedCg>(blueprint, 1, true);
  if (modal) modal->Show(piece);
  return modal;
}

void ModalAnimatedCg::Show(const AnimCgPiece& piece) {
  const AnimCg* cg = Game::Instance().AnimatedCgManager()->GetAnimCg(piece.cgId);
  if (!cg || !popUp.Show([] {})) return;
  AnimCg before = *cg;
  if (piece.isNew) std::erase(before.unlockedParts, piece.part);
  animCgDetails->Setup(before);
  closeButton->SetActive(false);
  popUp.Run(Reveal(piece));
}

// Until the piece is there, neither the cross nor the back key closes it.
Steplet ModalAnimatedCg::Reveal(AnimCgPiece piece) {
  co_await Seconds(0.5);
  animCgDetails->ShowPiece(piece);
  co_await Seconds(0.5);
  closeButton->SetActive(true);
  popUp.SetOnBackButton([this] { OnCloseButtonClick(); });
}

void ModalAnimatedCg::OnCloseButtonClick() {
  if (popUp.Hide()) animCgDetails->ResetVideo();
}

}  // namespace Corvana::Casual
