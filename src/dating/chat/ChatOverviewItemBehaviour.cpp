#include "dating/chat/ChatOverviewItemBehaviour.h"

#include "characters/CrossPromoManager.h"
#include "characters/NpcCollection.h"
#include "dating/chat/ChatHelper.h"
#include "dating/chat/ChatPrices.h"
#include "engine/base/Device.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "foundation/SceneNodeFactory.h"
#include "online/SecureTime.h"

namespace Corvana::Casual {
namespace {

constexpr Colour kTextColorGray{0.81f, 0.81f, 0.81f, 1}, kTextColorBlue{0, 0.61f, 1, 1};

const char* RowPool(bool isVip) { return isVip ? "chatOverviewItemVIP" : "chatOverviewItem"; }

std::string PreviewOf(const NpcMessagePtr& message) {
  if (!message) return "...";
  return message->IsCG() ? Game::Instance().LocalizationEngine()->Get("chatUI_OverviewImageMessage")
                         : message->LocalizedText();
}

// What doesn't fit in the label's box is left out, word by word.
void WriteShortened(Label& label, std::string text) {
  const Vec2 room = label.Owner().Size();
  label.text = text;
  while (label.SizeWithin(room.x).y > room.y && text.find(' ') != text.npos) {
    text.erase(text.rfind(' '));
    text.erase(text.find_last_not_of('.') + 1);
    label.text = text + "...";
  }
}

}  // namespace

COMPONENT(ChatOverviewItemBehaviour)
COMPONENT(TabChatBadgeBehaviour)

void ChatOverviewItemBehaviour::Describe(Binder& b) {
  using Item = ChatOverviewItemBehaviour;
  FIELDS(Item, animator, button, avatarImage, textName, textDateTime, textMessage, textNewMessagesAmount, labelNew,
         indicatorOnline, indicatorOffline, indicatorNewMessages, teaserCountdown, isVip);
  b.Operation("DelayedPlayAnim", &Item::PlayAnim);
  OPERATIONS(Item, OnClickButton, OnGirlRvRewarded, OnGirlRvFailed);
}

void ChatOverviewItemBehaviour::Created() {
  Game::Instance().LocalizationEngine()->OnLanguageChanged.Add(this, [this] {
    if (match) UpdateMessage();
  });
}

void ChatOverviewItemBehaviour::CacheRequiredResources() {
  for (const char* pool : {RowPool(false), RowPool(true)}) {
    SceneNodeFactory::CreatePool(AssetBundleManager::LoadAsset<Template>("home", pool), pool, 50);
  }
}

ChatOverviewItemBehaviour& ChatOverviewItemBehaviour::Instantiate(bool isVip) {
  return *SceneNodeFactory::Spawn(RowPool(isVip)).Get<ChatOverviewItemBehaviour>();
}

void ChatOverviewItemBehaviour::Recycle() {
  avatarImage->ShowPicture("");
  match = nullptr;
  SceneNodeFactory::Recycle(Owner(), RowPool(isVip));
}

void ChatOverviewItemBehaviour::Configure(class PlayerNpcMatch& newMatch, Node& content, OnOpen newOnLoadChatDetails) {
  match = &newMatch;
  onLoadChatDetails = std::move(newOnLoadChatDetails);
  const std::string& name = match->Npc().Name();
  textName->text = CrossPromoManager::IsNpcFromCrossPromo(match->npcId) ? "🍒🔥💋" + name + "💋🔥🍑" : name;
  Owner().SetParent(&content, Keep::LocalPlace);  // the list is as wide as the screen, and the preview as the list
  Owner().SetPlace({});
  UpdateMessage();
  UpdateOnlineStatus();
  PlayCorrectStateAnimation();
}

void ChatOverviewItemBehaviour::Enabled() {
  UpdateTime();
  PlayCorrectStateAnimation();
}

void ChatOverviewItemBehaviour::UpdateTime() {
  const bool hasTime = match && match->lastMessage && match->lastMessageDateTime.IsSet();
  textDateTime->text = hasTime ? FormatMessageTime(match->lastMessageDateTime, match->GetAdjustedNow()) : "";
}

void ChatOverviewItemBehaviour::UpdateMessage() {
  const bool isUnread = match->unreadMessages > 0;
  UpdateTime();
  textDateTime->colour = isUnread ? kTextColorBlue : kTextColorGray;
  WriteShortened(*textMessage, PreviewOf(match->lastMessage));
  indicatorNewMessages->SetActive(isUnread);
  textNewMessagesAmount->text = std::to_string(match->unreadMessages);
}

void ChatOverviewItemBehaviour::UpdateOnlineStatus() {
  indicatorOnline->SetActive(match->IsOnline());
  indicatorOffline->SetActive(!indicatorOnline->IsActive());
}

void ChatOverviewItemBehaviour::PlayCorrectStateAnimation() {
  if (!match) return;
  const Npc& npc = match->Npc();
  const bool isTeaser =
      npc.IsVip() && !match->isPurchased && &npc == Game::Instance().NpcCollection()->GetVipNpcNextMonth();
  button->SetInteractable(!isTeaser);
  avatarImage->ShowPicture(isTeaser ? npc.GetProfileAvatarBlurredTexture() : npc.GetProfileAvatarTexture());
  labelNew->SetActive(match->IsNew() && !isTeaser);
  animator->Play(isTeaser ? "Teaser" : "Default");
  if (!isTeaser) return;
  const DateTime nextMonth = DateTime(SecureTime::UtcNow()).AddMonths(1);
  teaserCountdown->Configure(
      DateTime(nextMonth.Year(), nextMonth.Month(), 1), [this] { OnTeaserCountdownExpired(); }, false);
}

void ChatOverviewItemBehaviour::OnTeaserCountdownExpired() {
  if (!match) return;
  button->SetInteractable(true);
  avatarImage->ShowPicture(match->Npc().GetProfileAvatarTexture());
  animator->Play("Unlock");
  labelNew->SetActive(true);
}

void ChatOverviewItemBehaviour::OnClickButton() {
  if (match) OnOpen{onLoadChatDetails}(*match);  // a copy: the row may be used anew meanwhile
}

Steplet ChatOverviewItemBehaviour::DelayedPlayAnim(std::string animName) {
  co_await EndOfFrame();
  co_await EndOfFrame();
  animator->Play(animName);
}

bool ChatOverviewItemBehaviour::IsHerVideo() const {
  return IsEnabled() && match && ChatPrices::IsVideoOf(match->Npc());
}

void ChatOverviewItemBehaviour::OnGirlRvRewarded() {
  if (IsHerVideo() && ChatPrices::CountVideo(match->Npc(), GirlRvInteractionType::Start, "npcRv")) OnClickButton();
}

void ChatOverviewItemBehaviour::OnGirlRvFailed() {
  if (IsHerVideo()) ChatPrices::LogFailedVideo("npcRv");
}

bool ChatOverviewItemBehaviour::DatesAreInTheSameWeek(const DateTime& date1, const DateTime& date2) {
  const auto sundayOf = [](const DateTime& date) {
    return date.Date().AddDays(-static_cast<int>(date.DayOfWeek().c_encoding())).Ticks();
  };
  return sundayOf(date1) == sundayOf(date2);
}

std::string ChatOverviewItemBehaviour::FormatMessageTime(const DateTime& time, const DateTime& now) {
  if (!DatesAreInTheSameWeek(time, now)) return Device::ShortDate(time.Day(), time.Month(), time.Year());
  if (time.Day() != now.Day()) {
    return Game::Instance().LocalizationEngine()->Get(FormatIndexed("chatUI_day{0}", time.DayOfWeek().c_encoding()));
  }
  const auto minutes = static_cast<int>(std::chrono::floor<std::chrono::minutes>(time.TimeOfDay()).count());
  return Device::ShortTime(minutes / 60, minutes % 60);
}

// --- The badge

void TabChatBadgeBehaviour::Describe(Binder& b) { FIELDS(TabChatBadgeBehaviour, badge, textAmount); }

void TabChatBadgeBehaviour::Created() {
  ChatHelper::Matches().Attach(*this);
  UpdateBadge();
}

void TabChatBadgeBehaviour::UpdateBadge() {
  int newMessages = 0;
  for (const auto& match : ChatHelper::Matches().Matches()) newMessages += match->unreadMessages;
  textAmount->text = std::to_string(newMessages);
  badge->SetActive(newMessages > 0);
}

}  // namespace Corvana::Casual
