#pragma once

#include <functional>

#include "dating/chat/EarnedHearts.h"
#include "engine/motion/Animator.h"
#include "engine/motion/Tween.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// One bubble of a conversation: hers on the left, the player's on the right. It plays its message as a messenger does
// (typing, the content, its hearts, time to read), and its reports pace the story. Its node is a row of the list, which
// grows softly to the height that the content was measured to need.
class ChatMsgBehaviour : public StagioBaseComponent {
 public:
  struct Playback {
    NpcMessagePtr nextMessage;  // may be none
    EarnedHearts hearts;
    float extraWaitTime = 0;  // is added to the typing
    bool skipTyping = false;
    bool hideAfterTimeout = false;
    std::function<void(float waitTime)> onMessageContentSet;  // only for hers
    std::function<void()> onMessageIsPreRendered;             // before and after the time to read; not for pictures
    std::function<void()> onMessageIsRendered;
  };

  static void CacheRequiredResources();
  static ChatMsgBehaviour& GetChatMsg(bool isFromNPC);
  void Recycle();

  void DisplayMessage(NpcMessagePtr newMessage, Playback newPlayback);
  void DirectDisplayMessage(NpcMessagePtr newMessage);
  void FinishDisplayMessage();  // the content at once; nothing is reported any more
  void DisplayRewardMessage();  // the same show again, without hearts and reports

  bool IsRendering() const { return isRendering; }  // its content isn't there yet
  bool IsPlaying() const { return sequence.IsRunning(); }
  const NpcMessagePtr& Message() const { return message; }
  Vec3 BalloonPosition() const;  // its middle, in the world
  void OnClickButtonImage();

  void Created();
  void Disabled() { SettleHearts(); }
  static void Describe(Binder& b);

 private:
  Steplet Display();
  Steplet Type(float typingTime, float waitTime);
  Steplet ShowScore(EarnedHearts hearts);
  Steplet DelayedDeliverHeartsToAffectionMeter(EarnedHearts hearts);
  void DeliverHeartToAffectionMeter(const Node& meterHeart, int worth, Vec3 startPositionOffSet);
  void SettleHearts();
  Steplet RevealLargeCG();

  void ResetState(NpcMessagePtr newMessage);
  void ShowContent(bool isAnimated);
  bool ShowVoiceLine();  // under the text, if it is spoken, too
  void SetHasVoiceLine(bool hasOne);
  void Resize(Vec2 balloonSize, bool isAnimated);
  void SetRowHeight(float height) { Owner().SetSize({Owner().Size().x, height}); }

  Ref<Animator> avatarAnimator, balloonAnimator, typingAnimator, affectionScoreAnimator;
  Ref<Image> avatarImage, messageImage;
  Ref<Node> vipOutline, image, heartPositive, heartNegative;
  Ref<Label> messageText, heartText, heart2Text;
  Ref<class VoiceoverPlayer> voiceover;
  float deliverStarAnimationTime = 0.17f, deliverNextStarWaitTime = 0.1f;

  NpcMessagePtr message;
  Playback playback;
  bool isRendering = false, pictureIsOpen = false;
  int heartsToFly = 0;  // credited, and not yet on their way
  StepletHandle sequence, heartDelivery;
  Tween growth;
};

}  // namespace Corvana::Casual
