#include "dating/carousel/CarouselIconBehaviour.h"

#include "characters/CarouselMenuManager.h"
#include "characters/NpcCollection.h"
#include "dating/carousel/CarouselMenuBehaviour.h"
#include "foundation/Game.h"
#include "online/CountDownBehaviour.h"
#include "online/InternetConnectionCheckerBehavior.h"
#include "wallet/RewardIcons.h"

namespace Corvana::Casual {
namespace {

constexpr auto kLeastCountDown = std::chrono::seconds(5);

bool CarouselIsConnected() { return Game::Instance().InternetConnectionCheckerBehavior()->ConnectionIsAvailable(); }

}  // namespace

COMPONENT(CarouselIconBehaviour)

void CarouselIconBehaviour::Describe(Binder& b) {
  using Icon = CarouselIconBehaviour;
  b.Field("type", &Icon::iconType);
  FIELDS(Icon, button, iconImage, countdown, text, attentionMark, offlineMark, npcTextureContainer, npcImage);
  OPERATIONS(Icon, ButtonClicked);
}

void CarouselIconBehaviour::Refresh() {
  const CarouselIconSource* source = Game::Instance().CarouselMenuManager()->IconSource(iconType);
  const std::optional<CarouselIconState> state = source ? source->state() : std::nullopt;
  Owner().SetActive(state && ShowCountDown(state->end));
  if (!Owner().IsActive()) return;
  if (state->sprite) iconImage->SetSprite(state->sprite);
  if (iconType == ECarouselIconType::LiveOps) ShowQuestEvent(*state);
  const bool isOpen = iconType != ECarouselIconType::AccessRoom || ShowRoomAccess();
  ShowMarks(state->wantsAttention && isOpen);
}

// False for an offer that is as good as over.
bool CarouselIconBehaviour::ShowCountDown(const std::optional<DateTime>& end) {
  using enum ECarouselIconType;
  countdown->Owner().SetActive(end.has_value());
  if (!end) return true;
  const bool goesByTheDevice = iconType == StarterPack || iconType == SizzlePass || iconType == BasketSystem;
  const bool beginsAgain = iconType == Calendar || iconType == BasketSystem;
  if (goesByTheDevice && *end - DateTime::Now() <= kLeastCountDown) return beginsAgain;
  const auto onCountDownExpired = [this, beginsAgain] { beginsAgain ? Refresh() : Owner().SetActive(false); };
  countdown->Configure(*end, onCountDownExpired, !goesByTheDevice);
  return true;
}

void CarouselIconBehaviour::ShowMarks(bool wantsAttention) {
  lastConnectionStatus = CarouselIsConnected();
  const bool needsConnection = iconType == ECarouselIconType::Calendar || iconType == ECarouselIconType::SizzleTreasure;
  const bool isCutOff = needsConnection && !lastConnectionStatus;
  offlineMark->SetActive(isCutOff);
  attentionMark->SetActive(wantsAttention && !isCutOff);
}

// Her room opens with her chat.
bool CarouselIconBehaviour::ShowRoomAccess() {
  const bool isOpen = Owner().GetAbove<CarouselMenuBehaviour>()->GetCurrentNPCState() == NPCState::AvailableForChat;
  button->SetInteractable(isOpen);
  text->Say(isOpen ? "roomsSystem_enterRoom" : "roomsSystem_roomAvailableAfterUnlock");
  return isOpen;
}

void CarouselIconBehaviour::ShowQuestEvent(const CarouselIconState& state) {
  const IconDatabase& database = IconDatabase::Load("menuEventIconDatabase");
  const SpriteRef own = state.eventId.empty() ? nullptr : database.GetSpriteContaining(state.eventId);
  const Npc* npc = own ? nullptr : Game::Instance().NpcCollection()->GetNpc(state.npcId);
  iconImage->SetSprite(own ? own : database.GetSpriteContaining("live-ops"));
  npcTextureContainer->SetActive(npc);
  if (npc) npcImage->ShowPicture(npc->GetProfileAvatarTexture());
}

void CarouselIconBehaviour::Update() {
  if (lastConnectionStatus != CarouselIsConnected()) Refresh();
}

void CarouselIconBehaviour::ButtonClicked() {
  if (const CarouselIconSource* source = Game::Instance().CarouselMenuManager()->IconSource(iconType)) source->open();
}

}  // namespace Corvana::Casual
