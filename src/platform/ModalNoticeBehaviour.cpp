/*
 * Fills a dialog from a Notice and shows it; the button, the cross and the callback given to Show
 * end in Close, which passes the answer on.
 */
#include "platform/ModalNoticeBehaviour.h"

#include "foundation/AssetBundleManager.h"

namespace Corvana::Casual {

COMPONENT(ModalNoticeBehaviour)

void ModalNoticeBehaviour::Describe(Binder& b) {
  FIELDS(ModalNoticeBehaviour, title, text, detail, buttonText);
  OPERATIONS(ModalNoticeBehaviour, OnClickButton, OnClickButtonClose);
}

bool ModalNoticeBehaviour::Open(Notice notice) {
  const auto blueprint =
      AssetBundleManager::LoadAsset<Template>("global", notice.isLong ? "modalNoticeLong" : "modalNotice");
  auto* modal = PopUp::Make<ModalNoticeBehaviour>(blueprint, 2);
  if (!modal) return false;
  modal->title->Say(notice.titleKey);
  modal->text->Say(notice.textKey);
  modal->buttonText->Say(notice.buttonKey);
  modal->detail->text = EscapeMarkup(notice.detail);
  modal->whenClosed = std::move(notice.whenClosed);
  return modal->popUp.Show([modal] { modal->OnClickButtonClose(); });
}

void ModalNoticeBehaviour::Close(bool isAccepted) {
  // Calls back only if Hide returns true, with true for the button and false for the cross.
  if (popUp.Hide() && whenClosed) whenClosed(isAccepted);
}

}  // namespace Corvana::Casual
