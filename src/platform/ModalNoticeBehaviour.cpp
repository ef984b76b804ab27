#include "platform/ModalNoticeBehaviour.h"

#include "foundation/AssetBundleManager.h"

namespace Corvana::Casual {

COMPONENT(ModalNoticeBehaviour)

void ModalNoticeBehaviour::Describe(Binder& b) {
  b.Field("title", &ModalNoticeBehaviour::title);
  b.Field("text", &ModalNoticeBehaviour::text);
  b.Field("detail", &ModalNoticeBehaviour::detail);
  b.Field("buttonText", &ModalNoticeBehaviour::buttonText);
  b.Operation("OnClickButton", &ModalNoticeBehaviour::OnClickButton);
  b.Operation("OnClickButtonClose", &ModalNoticeBehaviour::OnClickButtonClose);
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
  if (popUp.Hide() && whenClosed) whenClosed(isAccepted);
}

}  // namespace Corvana::Casual
