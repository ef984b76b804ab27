#pragma once

#include "characters/Npc.h"
#include "engine/motion/Tween.h"
#include "engine/text/Label.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "engine/ui/ScrollView.h"
#include "foundation/PopUp.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A character's profile, on a card that scrolls. Its lower edge fades while more lies below.
class ModalNpcBioBehaviour : public StagioBaseComponent {
 public:
  void Show(const Npc* npc);  // nothing opens without one
  void Hide();

  void Created();
  static void Describe(Binder& b);

 private:
  void WriteTexts(const Npc& npc);
  void OnValueChanged(Vec2 position);
  void SetFade(bool hide);

  Ref<Label> npcNameText, tagText, eyeColorText, hairColorText, ageText, cupText, likesText, dislikesText,
      descriptionText;
  Ref<class VoiceoverPlayer> voiceover;  // in place of her tag line, if she speaks
  Ref<Image> npcAvatar;
  Ref<ScrollView> scroller;
  Ref<CanvasGroup> scrollerBottom;
  bool isFadeHidden = false;
  Tween fade;
  PopUp popUp{*this, {.isAnnounced = false}};
};

}  // namespace Corvana::Casual
