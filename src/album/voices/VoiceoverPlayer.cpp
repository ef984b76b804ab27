/*
 * Draws one voice line as a wave with a play or a buy button, and passes taps on to the manager.
 * Show stores which line it is, and Setup derives the whole look from the manager's state, so each
 * event can simply run Setup again. Update only moves the fill.
 */
#include "album/voices/VoiceoverPlayer.h"

#include "album/voices/VoiceoversManager.h"
#include "engine/assets/Library.h"
#include "foundation/Game.h"
#include "foundation/SceneNodeFactory.h"
#include "wallet/RewardFlights.h"
#include "wallet/RewardIcons.h"

namespace Corvana::Casual {

namespace {

constexpr int kWaves = 7;
constexpr const char* kNotePool = "flyingNote";

VoiceoversManager& Voices() { return *Game::Instance().VoiceoversManager(); }

// Waves repeat after seven: 0 gives "voice-wave-1", 6 gives "voice-wave-7" and 7 starts again at
// 1. The wave is expected to be 0 or more.
SpriteRef WaveSprite(int wave, bool isBlurred) {
  return Library::Find<Sprite>("voice-wave-" + std::to_string(wave % kWaves + 1) + (isBlurred ? "-blurred" : ""));
}

SpriteRef PriceIcon(const std::string& type) {
  if (type == "rv") return Library::Find<Sprite>("icon-video");
  return RewardIcons::Of(type == "sc" ? "Coins" : "Gems");
}

}  // namespace

COMPONENT(VoiceoverPlayer)

void VoiceoverPlayer::Describe(Binder& b) {
  FIELDS(VoiceoverPlayer, playButton, barBg, barFill);
  OPTIONAL_FIELDS(VoiceoverPlayer, buyButton, buttonText, singlePurchaseIcon);
  OPERATIONS(VoiceoverPlayer, OnPlayButton, OnPurchaseButtonClick);
}

void VoiceoverPlayer::Created() {
  Voices().onIsReady.Add(this, [this] { Setup(); });
  Voices().onRVRewarded.Add(this, [this](int, const std::string&) { Setup(); });
  Voices().onPurchaseCompleted.Add(this, [this](int changedNpc, const std::string& changedKey) {
    // Another line of the same character still leads to Setup, but the note flies only for this
    // line, in the chat and while it is visible.
    if (changedNpc != npcId) return;
    if (changedKey == key && source == "chat" && Owner().IsActiveInHierarchy()) FlyNote();
    Setup();
  });
}

void VoiceoverPlayer::Show(int newNpcId, const std::string& newKey, const std::string& newSource) {
  npcId = newNpcId;
  key = newKey;
  source = newSource;
  Setup();
}

void VoiceoverPlayer::Setup() {
  // Events can arrive before the first Show, when there is no line to draw yet.
  if (key.empty()) return;
  // A player without a buy button never counts as locked; it shows the sharp wave and the play
  // button.
  const bool isLocked = buyButton && !Voices().WasVOAlreadyBought(npcId, key);
  const int wave = Voices().WaveOf(npcId, key);
  barBg->SetSprite(WaveSprite(wave, isLocked));
  barFill->SetSprite(WaveSprite(wave, false));
  playButton->SetActive(!isLocked);
  if (!buyButton) return;
  const auto price = Voices().PriceOf(npcId, key);
  // A locked line without a price shows neither button. The return below also keeps the missing
  // price from being read.
  buyButton->SetActive(isLocked && price);
  if (!price) return;
  singlePurchaseIcon->SetSprite(PriceIcon(price->type));
  ShowPrice(*buttonText, singlePurchaseIcon->Owner(), price->amount);
}

// The sound itself tells how far it is, whichever language it began in.
void VoiceoverPlayer::Update() { barFill->fillAmount = Voices().PlayedShare(npcId, key).value_or(0); }

void VoiceoverPlayer::OnPlayButton() { Voices().PlayVoiceover(npcId, key, source); }

void VoiceoverPlayer::OnPurchaseButtonClick() { Voices().Purchase(npcId, key, source); }

// Into the album, where all her lines are.
void VoiceoverPlayer::FlyNote() {
  const Ref<Node> target = Voices().noteEndpoint;
  // Without a visible target there is nowhere to fly to, and the purchase is shown by Setup alone.
  if (!target || !target->IsActiveInHierarchy()) return;
  // The pool must exist before SpawnInFront takes a note from it by the same name.
  SceneNodeFactory::CreatePool(Library::Find<Template>(kNotePool), kNotePool, 2);
  Node& note = RewardFlights::SpawnInFront(kNotePool);
  note.Get<FlyingSimpleRewardBehaviour>()->Show(buyButton->WorldPosition(), target->WorldPosition(), kNotePool,
                                                nullptr);
}

}  // namespace Corvana::Casual
