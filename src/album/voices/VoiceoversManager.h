// The lines of a story that are also spoken: who has them, what they cost, which the player has unlocked, and their
// playing. The first line of each character is free, the others cost gems or rewarded videos, and all that are left can
// be had together for less.
#pragma once

#include <map>
#include <optional>
#include <string>
#include <vector>

#include "album/voices/VoiceoverDatabase.h"
#include "config/RemoteConfigAlbum.h"
#include "engine/base/Event.h"
#include "foundation/StagioBase.h"
#include "online/cache/StoredRecord.h"

namespace Corvana::Casual {

enum class VoiceoverItemType { None, Unlocked, PackOffer, Locked };

// A row in the list of a character's lines.
struct VoiceoverUIData {
  int npcId = 0;
  std::string key;  // the line's; empty for the pack
  VoiceoverItemType type = VoiceoverItemType::None;
};

struct VoiceoverSaveData {
  int rvCount = 0;  // videos seen for it
  bool isUnlocked = false;

  static void Describe(Binder& b);
};

struct PlayerVoiceoverData {
  std::map<std::string, VoiceoverSaveData> voiceoversDiscovered;  // "5-npc5_game1_3_npc"

  static void Describe(Binder& b);
};

class VoiceoversManager : public StagioBase {
 public:
  static constexpr const char* kPack = "pack";  // in place of a line's key

  void Init();  // at each load of the menu: the configuration is read afresh
  void Load();
  bool IsDataReady() const { return record.IsLoaded(); }

  // --- Who speaks, and what
  bool AreVoiceoversActive() { return Config().AreVoiceoversActive(); }
  bool NpcHasVo(int npcId) { return Config().NpcHasVoiceovers(npcId); }
  bool AreVOEnabledForNpc(int npcId);  // she has lines, and is matched
  bool CheckIfIsVo(int npcId, const std::string& key);
  std::vector<VoiceoverUIData> GetAllVoicelinesForNpc(int npcId);  // the unlocked first, then the pack, then the others
  std::string GetBioVoiceover(int npcId);                          // the key of her biography; empty without one
  int WaveOf(int npcId, const std::string& key);  // which wave stands for the line, from 0; -1 for none

  // --- Buying. The views learn of every change by the events.
  struct LinePrice {
    std::string type;  // "hc", "rv"
    int amount = 0;    // gems, or videos that are still to be seen
  };
  bool WasVOAlreadyBought(int npcId, const std::string& key) const;
  bool HasUnlockedLine(int npcId) const;
  std::optional<LinePrice> PriceOf(int npcId, const std::string& key);  // none if nothing can be bought of her
  int GetPackPrice(int npcId);
  int GetPackDiscount(int npcId);                                               // percent
  void Purchase(int npcId, const std::string& key, const std::string& source);  // as for PlayVoiceover
  void PurchasePack(int npcId);
  Event<int, const std::string&> onPurchaseCompleted;  // the character, and the line's key or kPack
  Event<int, const std::string&> onRVRewarded;         // a video counts for the line, and more are needed
  Event<> onIsReady;  // after every read, since another device may have taken the free line

  // --- Playing. False when the player's sounds are off, or there is no recording.
  bool PlayVoiceover(int npcId, const std::string& key, const std::string& source);
  void StopVoiceover();
  std::optional<float> PlayedShare(int npcId, const std::string& key) const;  // 0 to 1, while that line plays

  Ref<Node> noteEndpoint;  // where the note flies when a line is bought in the chat

 private:
  RemoteConfigVoiceovers& Config();
  const VoiceoverDatabase& Database();
  const std::vector<std::string>& KeysOf(int npcId);
  std::vector<std::string> LockedKeysOf(int npcId);
  const VoiceoverSaveData* Find(int npcId, const std::string& key) const;
  void PurchaseWithHC(int npcId, const std::string& key, int gems);
  void TryShowRv(int npcId, const std::string& key, const std::string& source);
  void CountVideo(int npcId, const std::string& key, int videosPerLine);
  void Unlock(int npcId, const std::vector<std::string>& keys);
  void Complete(int npcId, const std::string& key, int value, const char* currency);

  std::optional<RemoteConfigVoiceovers> config;
  std::optional<VoiceoverDatabase> database;
  std::map<int, std::vector<std::string>> keys;  // of each character's voiced messages
  StoredRecord<PlayerVoiceoverData> record{"player", "playerVoiceoverData"};
};

}  // namespace Corvana::Casual
