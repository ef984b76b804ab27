#include "dating/chat/ModalNpcBioBehaviour.h"

#include "album/voices/VoiceoverPlayer.h"
#include "album/voices/VoiceoversManager.h"
#include "dating/chat/ChatHelper.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

COMPONENT(ModalNpcBioBehaviour)

void ModalNpcBioBehaviour::Describe(Binder& b) {
  using Bio = ModalNpcBioBehaviour;
  FIELDS(Bio, npcNameText, tagText, eyeColorText, hairColorText, ageText, cupText, likesText, dislikesText,
         descriptionText, voiceover, npcAvatar, scroller, scrollerBottom);
  b.Operation("OnCloseButtonClick", &Bio::Hide);
}

void ModalNpcBioBehaviour::Created() {
  scroller->moved.Add(this, [this](Vec2 position) { OnValueChanged(position); });
}

void ModalNpcBioBehaviour::Show(const Npc* npc) {
  if (!npc || !popUp.Show([this] { Hide(); })) return;
  WriteTexts(*npc);
  const std::string spoken = Game::Instance().VoiceoversManager()->GetBioVoiceover(npc->Id());
  tagText->Owner().SetActive(spoken.empty());
  voiceover->Owner().SetActive(!spoken.empty());
  if (!spoken.empty()) voiceover->Show(npc->Id(), spoken, "bio");
  npcAvatar->ShowPicture(npc->GetProfileAvatarTexture());
  scroller->SetVerticalPosition(1);
  fade.Cancel();
  isFadeHidden = scroller->content->Size().y <= scroller->Owner().Size().y;
  scrollerBottom->alpha = isFadeHidden ? 0 : 1;
}

void ModalNpcBioBehaviour::Hide() {
  if (popUp.Hide()) ChatHelper::StopVoiceLine();
}

void ModalNpcBioBehaviour::WriteTexts(const Npc& npc) {
  const auto write = [](Label& label, const char* key, const std::string& value) {
    label.text = "<b><color=pink>" + Game::Instance().LocalizationEngine()->Get(key) + "</color></b> " + value;
  };
  npcNameText->text = npc.Name();
  tagText->text = npc.Tag();
  write(*eyeColorText, "bio_eyeColor", npc.EyeColor());
  write(*hairColorText, "bio_hairColor", npc.HairColor());
  write(*ageText, "bio_age", std::to_string(npc.Age()));
  write(*cupText, "bio_cupSize", npc.CupSize());
  write(*likesText, "bio_likes", npc.Likes());
  write(*dislikesText, "bio_dislikes", npc.Dislikes());
  descriptionText->text = npc.Description();
}

void ModalNpcBioBehaviour::OnValueChanged(Vec2 position) {
  if (scroller->content->Size().y <= scroller->Owner().Size().y) return;
  if (position.y <= 0) SetFade(true);
  if (position.y >= 1) SetFade(false);
}

void ModalNpcBioBehaviour::SetFade(bool hide) {
  if (std::exchange(isFadeHidden, hide) == hide) return;
  fade.Cancel();
  fade = Tween::Value(Owner(), scrollerBottom->alpha, hide ? 0.0f : 1.0f, 0.5f,
                      [this](float alpha) { scrollerBottom->alpha = alpha; });
}

}  // namespace Corvana::Casual
