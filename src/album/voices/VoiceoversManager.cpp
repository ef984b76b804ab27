#include "album/voices/VoiceoversManager.h"

#include <algorithm>

#include "album/SoloSound.h"
#include "characters/NpcCollection.h"
#include "characters/PlayerNpcMatches.h"
#include "characters/messages/NpcMessages.h"
#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/FirebaseHelper.h"
#include "wallet/Wallet.h"
#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"

namespace Corvana::Casual {

namespace {

const Npc* FindSpeaker(int npcId) { return Game::Instance().NpcCollection()->GetNpc(npcId); }
std::string GirlName(int npcId) { return "npc" + std::to_string(npcId); }
std::string LineKey(int npcId, const std::string& key) { return std::to_string(npcId) + "-" + key; }

}  // namespace

void VoiceoverSaveData::Describe(Binder& b) {
  b.ignoresNull = true;
  FIELDS(VoiceoverSaveData, rvCount, isUnlocked);
}

void PlayerVoiceoverData::Describe(Binder& b) { FIELDS(PlayerVoiceoverData, voiceoversDiscovered); }

void VoiceoversManager::Init() { config.emplace(); }

void VoiceoversManager::Load() {
  record.Load([this](bool) { onIsReady.Raise(); });
}

RemoteConfigVoiceovers& VoiceoversManager::Config() {
  if (!config) Init();
  return *config;
}

const VoiceoverDatabase& VoiceoversManager::Database() {
  if (!database) database = VoiceoverDatabase::Load();
  return *database;
}

// --- Who speaks, and what

bool VoiceoversManager::AreVOEnabledForNpc(int npcId) {
  const Npc* npc = FindSpeaker(npcId);
  return npc && NpcHasVo(npcId) && Game::Instance().PlayerNpcMatches()->ContainsNpc(npc);
}

const std::vector<std::string>& VoiceoversManager::KeysOf(int npcId) {
  const auto [found, isNew] = keys.try_emplace(npcId);
  if (const Npc* npc = isNew ? FindSpeaker(npcId) : nullptr) {
    found->second = NpcMessages(*npc).Voiceovers();
    std::erase_if(found->second, [&](const auto& key) { return !Database().GetVoiceover(npcId, key); });
  }
  return found->second;
}

bool VoiceoversManager::CheckIfIsVo(int npcId, const std::string& key) {
  return NpcHasVo(npcId) && std::ranges::count(KeysOf(npcId), key) > 0;
}

std::vector<std::string> VoiceoversManager::LockedKeysOf(int npcId) {
  std::vector<std::string> locked = KeysOf(npcId);
  std::erase_if(locked, [&](const auto& key) { return WasVOAlreadyBought(npcId, key); });
  return locked;
}

std::vector<VoiceoverUIData> VoiceoversManager::GetAllVoicelinesForNpc(int npcId) {
  using enum VoiceoverItemType;
  std::vector<VoiceoverUIData> rows;
  if (!IsDataReady() || !AreVOEnabledForNpc(npcId)) return rows;
  for (const std::string& key : KeysOf(npcId))
    rows.push_back({npcId, key, WasVOAlreadyBought(npcId, key) ? Unlocked : Locked});
  if (!LockedKeysOf(npcId).empty()) rows.push_back({npcId, "", PackOffer});
  std::ranges::stable_sort(rows, {}, &VoiceoverUIData::type);
  return rows;
}

std::string VoiceoversManager::GetBioVoiceover(int npcId) {
  if (npcId < 0 || !NpcHasVo(npcId)) return "";
  const std::string key = Game::Instance().LocalizationEngine()->Find(FormatIndexed("npc{0}_VO_bio", npcId));
  return Database().GetVoiceover(npcId, key) ? key : "";
}

int VoiceoversManager::WaveOf(int npcId, const std::string& key) { return Database().PositionOf(npcId, key); }

// --- Buying

const VoiceoverSaveData* VoiceoversManager::Find(int npcId, const std::string& key) const {
  const auto found = record->voiceoversDiscovered.find(LineKey(npcId, key));
  return found == record->voiceoversDiscovered.end() ? nullptr : &found->second;
}

bool VoiceoversManager::WasVOAlreadyBought(int npcId, const std::string& key) const {
  const VoiceoverSaveData* line = Find(npcId, key);
  return line && line->isUnlocked;
}

bool VoiceoversManager::HasUnlockedLine(int npcId) const {
  return std::ranges::any_of(record->voiceoversDiscovered, [&](const auto& entry) {
    return entry.second.isUnlocked && entry.first.starts_with(LineKey(npcId, ""));
  });
}

std::optional<VoiceoversManager::LinePrice> VoiceoversManager::PriceOf(int npcId, const std::string& key) {
  const VoiceoverPricing* pricing = Config().GetNpcPricing(npcId);
  if (!pricing) return std::nullopt;
  if (!HasUnlockedLine(npcId)) return LinePrice{"hc", 0};
  const VoiceoverSaveData* line = Find(npcId, key);
  const int videosSeen = pricing->price.type == "rv" && line ? line->rvCount : 0;
  return LinePrice{pricing->price.type, pricing->price.value - videosSeen};
}

int VoiceoversManager::GetPackDiscount(int npcId) {
  const VoiceoverPricing* pricing = Config().GetNpcPricing(npcId);
  return pricing ? pricing->pricePackPercatgaeSale : 0;
}

int VoiceoversManager::GetPackPrice(int npcId) {
  const VoiceoverPricing* pricing = Config().GetNpcPricing(npcId);
  if (!pricing) return 0;
  const int each = pricing->price.type == "rv" ? pricing->fallbackCostHC : pricing->price.value;
  const int full = static_cast<int>(LockedKeysOf(npcId).size()) * each;
  return full - full * pricing->pricePackPercatgaeSale / 100;
}

void VoiceoversManager::Purchase(int npcId, const std::string& key, const std::string& source) {
  const auto price = PriceOf(npcId, key);
  if (!price || WasVOAlreadyBought(npcId, key) || !CheckIfIsVo(npcId, key)) return;
  if (price->type == "rv") return TryShowRv(npcId, key, source);
  if (price->type == "hc") PurchaseWithHC(npcId, key, price->amount);
}

void VoiceoversManager::PurchasePack(int npcId) { PurchaseWithHC(npcId, kPack, GetPackPrice(npcId)); }

// Much may have been bought meanwhile in the shop of gems: what isn't for sale any more, at that price, isn't sold.
void VoiceoversManager::PurchaseWithHC(int npcId, const std::string& key, int gems) {
  const auto pay = [this, npcId, key, gems] {
    const std::vector<std::string> locked = LockedKeysOf(npcId);
    const bool isPack = key == kPack, isFree = !isPack && !HasUnlockedLine(npcId);
    const int price = isPack ? GetPackPrice(npcId) : PriceOf(npcId, key).value_or(LinePrice()).amount;
    const bool isLocked = isPack ? !locked.empty() : std::ranges::count(locked, key) > 0;
    if (!isLocked || price != gems || !IsDataReady()) return;
    const auto unlock = [&] { Unlock(npcId, isPack ? locked : std::vector{key}); };
    if (Game::Instance().Wallet()->Buy(Price::Gems(gems), {}, unlock))
      Complete(npcId, key, gems, isFree ? "free" : "hc");
  };
  ScreenBuyMoreCoinsBehaviour::WhenAffordable(gems, "buy_gems_album", WhileAlive(this, pay));
}

void VoiceoversManager::TryShowRv(int npcId, const std::string& key, const std::string& source) {
  AdManager& ads = *Game::Instance().AdManager();
  if (!ads.RewardedVideoIsAvailable()) return;
  const auto logFailure = [source] {  // reports know the album's videos by the other order
    source == "chat" ? FirebaseHelper::LogAdWatchEvent("reward", false, "voiceline")
                     : FirebaseHelper::LogAdWatchEvent("voiceline", false, "reward");
  };
  const int videosPerLine = Config().GetNpcPricing(npcId)->price.value;
  ads.WatchVideo(this, {.onRewarded = [=, this] { CountVideo(npcId, key, videosPerLine); }, .onFailed = logFailure});
}

void VoiceoversManager::CountVideo(int npcId, const std::string& key, int videosPerLine) {
  VoiceoverSaveData& line = record->voiceoversDiscovered[LineKey(npcId, key)];
  if (line.isUnlocked) return;
  if (++line.rvCount >= videosPerLine) {
    Unlock(npcId, {key});
    return Complete(npcId, key, videosPerLine, "rv");
  }
  record.Save();
  onRVRewarded.Raise(npcId, key);
}

void VoiceoversManager::Unlock(int npcId, const std::vector<std::string>& unlocked) {
  for (const std::string& key : unlocked) record->voiceoversDiscovered[LineKey(npcId, key)].isUnlocked = true;
  record.Save();
}

void VoiceoversManager::Complete(int npcId, const std::string& key, int value, const char* currency) {
  onPurchaseCompleted.Raise(npcId, key);
  const int unlocked = static_cast<int>(KeysOf(npcId).size() - LockedKeysOf(npcId).size());
  FirebaseHelper::LogSpendVirtualCurrencyEvent(value, key == kPack ? "Voiceover_pack" : "Voiceover", currency,
                                               {.girl = GirlName(npcId), .voiceoverUnlocked = unlocked});
}

// --- Playing

bool VoiceoversManager::PlayVoiceover(int npcId, const std::string& key, const std::string& source) {
  const Voiceover* line = Database().GetVoiceover(npcId, key);
  const std::string clip = line ? line->GetCurrentLanguageClipName() : "";
  SoloSound& sound = SoloSound::Instance();
  if (clip.empty() ||
      !sound.LoadAudio("audio/voiceovers/" + GirlName(npcId), Database().GetAllVoiceoversForNpc(npcId)) ||
      !sound.Play(clip))
    return false;
  FirebaseHelper::LogVoiceoverInteraction(source, GirlName(npcId), clip);
  return true;
}

void VoiceoversManager::StopVoiceover() { SoloSound::Instance().Stop(); }

std::optional<float> VoiceoversManager::PlayedShare(int npcId, const std::string& key) const {
  const SoloSound& sound = SoloSound::Instance();
  const Voiceover* line = database ? database->GetVoiceover(npcId, key) : nullptr;
  if (!line || std::ranges::count(line->clipNames, sound.Playing()) == 0) return std::nullopt;
  return sound.PlayedShare();
}

}  // namespace Corvana::Casual
