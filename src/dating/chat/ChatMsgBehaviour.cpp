#include "dating/chat/ChatMsgBehaviour.h"

#include <cmath>

#include "album/viewer/ScreenLargeImageBehaviourCarousel.h"
#include "album/voices/VoiceoverPlayer.h"
#include "album/voices/VoiceoversManager.h"
#include "dating/chat/ChatHelper.h"
#include "dating/chat/ChatPacing.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "foundation/SceneNodeFactory.h"
#include "menus/Menu.h"
#include "pass/HeartMeter.h"
#include "pass/ScreenSizzlePassBehaviour.h"
#include "pass/SmallHeartBehaviour.h"

namespace Corvana::Casual {
namespace {

constexpr Vec2 kTypingBalloon{148, 88}, kPictureBalloon{318, 398};
constexpr float kWidestText = 440, kRowGap = 6, kGrowSeconds = 0.24f;
constexpr Vec2 kVoiceLine{430, 80};  // what it needs of a balloon

const char* BubblePool(bool isFromNPC) { return isFromNPC ? "chatMsgLeft" : "chatMsgRight"; }

ScreenLargeImageBehaviourCarousel& LargePictures() {
  return *Game::Instance().Menu()->screenLargeImageBehaviourCarousel;
}

// By value: the story may answer with a new playback for this very bubble.
template <class... Args>
void Report(std::function<void(Args...)> callback, Args... args) {
  if (callback) callback(args...);
}

}  // namespace

COMPONENT(ChatMsgBehaviour)

void ChatMsgBehaviour::Describe(Binder& b) {
  using Bubble = ChatMsgBehaviour;
  FIELDS(Bubble, balloonAnimator, messageText, deliverStarAnimationTime, deliverNextStarWaitTime);
  // What only her side has
  OPTIONAL_FIELDS(Bubble, avatarAnimator, avatarImage, vipOutline, typingAnimator, image, messageImage, voiceover,
                  affectionScoreAnimator, heartPositive, heartNegative, heartText, heart2Text);
  OPERATIONS(Bubble, OnClickButtonImage);
}

void ChatMsgBehaviour::Created() {
  Game::Instance().LocalizationEngine()->OnLanguageChanged.Add(this, [this] {
    if (message && !isRendering) ShowContent(false);
  });
}

// --- The pools

void ChatMsgBehaviour::CacheRequiredResources() {
  for (const char* pool : {BubblePool(true), BubblePool(false)}) {
    SceneNodeFactory::CreatePool(AssetBundleManager::LoadAsset<Template>("global", pool), pool, 2);
  }
}

ChatMsgBehaviour& ChatMsgBehaviour::GetChatMsg(bool isFromNPC) {
  return *SceneNodeFactory::Spawn(BubblePool(isFromNPC)).Get<ChatMsgBehaviour>();
}

void ChatMsgBehaviour::Recycle() {
  if (messageImage) messageImage->ShowPicture("");
  playback = {};
  SceneNodeFactory::Recycle(Owner(), BubblePool(std::exchange(message, nullptr)->IsFromNPC()));
}

// --- What it shows

void ChatMsgBehaviour::ResetState(NpcMessagePtr newMessage) {
  sequence.Stop();
  SettleHearts();
  message = std::move(newMessage);
  balloonAnimator->Owner().SetActive(true);
  messageText->Owner().SetActive(false);
  if (voiceover) SetHasVoiceLine(false);
  if (!message->IsFromNPC()) return;
  image->SetActive(false);
  avatarAnimator->Owner().SetActive(true);
  const Npc* npc = message->Npc();
  avatarImage->ShowPicture(npc ? npc->GetProfileAvatarTexture() : "");
  if (vipOutline) vipOutline->SetActive(npc && npc->IsVip());
}

void ChatMsgBehaviour::ShowContent(bool isAnimated) {
  isRendering = false;
  if (typingAnimator) typingAnimator->Owner().SetActive(false);
  if (image && message->IsCG()) {
    messageImage->ShowPicture(message->ImageTexture());
    image->SetActive(true);
    return Resize(kPictureBalloon, isAnimated);
  }
  messageText->text = message->LocalizedText();
  messageText->Owner().SetActive(true);
  const Vec2 voiceLine = ShowVoiceLine() ? kVoiceLine : Vec2();
  const Vec2 text = messageText->SizeWithin(kWidestText), margins = Vec2{} - messageText->Owner().GetBox()->extra;
  Resize({std::max(std::ceil(text.x) + 1 + margins.x, voiceLine.x),
          std::max(kTypingBalloon.y, std::ceil(text.y) + margins.y)},
         isAnimated);
}

bool ChatMsgBehaviour::ShowVoiceLine() {
  if (!voiceover) return false;
  VoiceoversManager* voices = Game::Instance().VoiceoversManager();
  const bool isSpoken = voices && voices->CheckIfIsVo(message->NpcId(), message->Key());
  SetHasVoiceLine(isSpoken);
  if (isSpoken) voiceover->Show(message->NpcId(), message->Key(), "chat");
  return isSpoken;
}

// The text makes room for it, or takes it back.
void ChatMsgBehaviour::SetHasVoiceLine(bool hasOne) {
  if (voiceover->Owner().IsActive() == hasOne) return;
  voiceover->Owner().SetActive(hasOne);
  Box box = *messageText->Owner().GetBox();
  const float room = hasOne ? kVoiceLine.y : -kVoiceLine.y;
  box.extra.y -= room;
  box.place.y += room / 2;
  messageText->Owner().SetBox(box);
}

void ChatMsgBehaviour::Resize(Vec2 balloonSize, bool isAnimated) {
  growth.Cancel();
  balloonAnimator->Owner().SetSize(balloonSize);
  const float height = balloonSize.y + kRowGap;
  if (!isAnimated) return SetRowHeight(height);
  growth = Tween::Value(Owner(), Owner().Size().y, height, kGrowSeconds, [this](float now) { SetRowHeight(now); });
  growth.By(Ease::InOutSine);
}

Vec3 ChatMsgBehaviour::BalloonPosition() const {
  const Node& balloon = balloonAnimator->Owner();
  const Rect area = balloon.GetBox()->Area();
  return balloon.ToWorld({area.x + area.width / 2, area.y + area.height / 2});
}

void ChatMsgBehaviour::DirectDisplayMessage(NpcMessagePtr newMessage) {
  ResetState(std::move(newMessage));
  ShowContent(false);
}

void ChatMsgBehaviour::FinishDisplayMessage() {
  sequence.Stop();
  SettleHearts();
  if (affectionScoreAnimator) affectionScoreAnimator->Play("Hidden");
  if (isRendering) ShowContent(true);
}

// --- Playing

void ChatMsgBehaviour::DisplayMessage(NpcMessagePtr newMessage, Playback newPlayback) {
  ResetState(std::move(newMessage));
  playback = std::move(newPlayback);
  heartsToFly = playback.hearts.Total();
  isRendering = true;
  SetRowHeight(0);
  sequence = StartSteplet(Display());
}

void ChatMsgBehaviour::DisplayRewardMessage() {
  if (!message || IsPlaying()) return;  // the story waits for the reports of one that plays
  ResetState(message);
  playback = {};
  isRendering = true;
  sequence = StartSteplet(Display());
}

Steplet ChatMsgBehaviour::Display() {
  FastRandom random;
  const float waitTime = ChatPacing::GetWaitBeforeNextMessageTime(*message, playback.nextMessage.get(), random);
  balloonAnimator->PlayFromStart("Appear");
  if (message->IsFromNPC()) {
    co_await Type(ChatPacing::GetTypingTime(*message, playback.extraWaitTime, random), waitTime);
  } else {
    ChatHelper::PlaySound("sfx-chat-typing-send");
    ShowContent(true);
    co_await Seconds(0.1);
  }
  co_await EndOfFrame();
  if (playback.hearts.count != 0) co_await ShowScore(playback.hearts);

  if (!message->IsCG()) Report(playback.onMessageIsPreRendered);
  co_await Seconds(waitTime);
  if (message->IsCG()) {
    co_await RevealLargeCG();
  } else {
    Report(playback.onMessageIsPreRendered);
  }
  if (playback.hideAfterTimeout) {
    balloonAnimator->Owner().SetActive(false);
    if (avatarAnimator) avatarAnimator->Owner().SetActive(false);
  }
  Report(playback.onMessageIsRendered);
}

Steplet ChatMsgBehaviour::Type(float typingTime, float waitTime) {
  avatarAnimator->PlayFromStart("Appear");
  typingAnimator->Owner().SetActive(true);
  typingAnimator->Play("Typing");
  Resize(kTypingBalloon, true);
  co_await EndOfFrame();
  if (!playback.skipTyping) co_await Seconds(typingTime);
  ShowContent(true);
  balloonAnimator->PlayFromStart("Receive");
  ChatHelper::PlaySound("sfx-chat-receive-message");
  Report(playback.onMessageContentSet, waitTime + 0.5f);
}

// The picture waits for what the player has opened meanwhile, and the story until the player has closed the picture.
Steplet ChatMsgBehaviour::RevealLargeCG() {
  co_await Until([] { return !Game::Instance().ModalIsVisible() && !ScreenSizzlePassBehaviour::IsOpen(); });
  balloonAnimator->PlayFromStart("BigReward");
  ChatHelper::PlaySound("sfx-chat-receive-image");
  pictureIsOpen = true;
  LargePictures().ShowAsReward(*ChatHelper::Matches().FindMatch(message->Npc()), message->CGNumber(),
                               WhileAlive(this, [this] { pictureIsOpen = false; }));
  co_await Until([this] { return !pictureIsOpen; });
}

void ChatMsgBehaviour::OnClickButtonImage() {
  PlayerNpcMatch* match = ChatHelper::Matches().FindMatch(message->Npc());
  if (match && message->IsCG()) LargePictures().ShowTexture(*match, message->CGNumber(), true);
}

// --- Hearts

Steplet ChatMsgBehaviour::ShowScore(EarnedHearts hearts) {
  const bool isGain = hearts.count > 0, isMultiplied = hearts.multiplier > 0;
  heartPositive->SetActive(isGain);
  heartNegative->SetActive(!isGain);
  heartText->text = heart2Text->text = (isGain ? "+" : "") + std::to_string(hearts.count);
  ChatHelper::PlaySound(isGain ? "sfx-chat-affection-points" : "sfx-chat-affection-points-lose");
  affectionScoreAnimator->Play("Appear");
  co_await Seconds(0.3);
  if (isGain && isMultiplied) {
    affectionScoreAnimator->Play("Multiply_Appear");
    co_await Seconds(0.7);
  }
  if (isGain) heartDelivery = StartSteplet(DelayedDeliverHeartsToAffectionMeter(hearts));
  co_await Seconds(isGain ? deliverStarAnimationTime + deliverNextStarWaitTime * hearts.count + 0.35 : 2.5);
  affectionScoreAnimator->Play(isGain && isMultiplied ? "Multiply_Disappear" : "Disappear");
  co_await Seconds(0.4);
}

// During a holiday two fly for each heart, and share what it is worth.
Steplet ChatMsgBehaviour::DelayedDeliverHeartsToAffectionMeter(EarnedHearts hearts) {
  const Ref<Node> meterHeart = HeartMeter::Show();
  const int worth = hearts.Total() / hearts.count;
  for (int i = 0; i < hearts.count && meterHeart; ++i) {
    affectionScoreAnimator->PlayFromStart(hearts.multiplier > 0 ? "Multiply_Emit" : "Emit");
    ChatHelper::PlaySound("sfx-chat-affection-point-hearts-fly");
    DeliverHeartToAffectionMeter(*meterHeart, worth - worth / 2, {});
    if (hearts.multiplier > 0) DeliverHeartToAffectionMeter(*meterHeart, worth / 2, {-2, 0});
    co_await Seconds(deliverNextStarWaitTime);
  }
  HeartMeter::Arrive(std::exchange(heartsToFly, 0));
}

void ChatMsgBehaviour::DeliverHeartToAffectionMeter(const Node& meterHeart, int worth, Vec3 startPositionOffSet) {
  heartsToFly -= worth;
  const auto arrive = [worth] { HeartMeter::Arrive(worth); };
  SmallHeartBehaviour::Fly(affectionScoreAnimator->Owner().WorldPosition(), meterHeart, arrive, startPositionOffSet);
}

void ChatMsgBehaviour::SettleHearts() {
  heartDelivery.Stop();
  HeartMeter::Arrive(std::exchange(heartsToFly, 0));
}

}  // namespace Corvana::Casual
