/*
 * Loads the voice lines from a JSON asset and finds them by character and message key, searching
 * in file order, so the first match wins. If the file cannot be read, the database is empty and
 * lookups find nothing. The pointers handed out lead into its own vectors and must not outlive it.
 */
#include "album/voices/VoiceoverDatabase.h"

#include <algorithm>

#include "engine/base/Files.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

void Voiceover::Describe(Binder& b) { FIELDS(Voiceover, key, clipNames); }

void NpcVoiceoverData::Describe(Binder& b) { FIELDS(NpcVoiceoverData, npcID, voiceoversData); }

void VoiceoverDatabase::Describe(Binder& b) { FIELDS(VoiceoverDatabase, npcVoiceovers); }

// The language is recognised by the end of the name: "English" picks "npc5_game1_3_npc_English".
std::string Voiceover::GetCurrentLanguageClipName() const {
  const std::string language = Game::Instance().LocalizationEngine()->CurrentLanguage();
  const auto found = std::ranges::find_if(clipNames, [&](const auto& name) { return name.ends_with(language); });
  return found == clipNames.end() ? "" : *found;
}

VoiceoverDatabase VoiceoverDatabase::Load() {
  const auto text = Files::Read(Files::AssetPath("audio/voiceovers/voiceovers.json"));
  return text ? FromJson<VoiceoverDatabase>(*text) : VoiceoverDatabase();
}

const NpcVoiceoverData* VoiceoverDatabase::FindNpc(int npcID) const {
  const auto found = std::ranges::find(npcVoiceovers, npcID, &NpcVoiceoverData::npcID);
  return found == npcVoiceovers.end() ? nullptr : &*found;
}

// An unknown character and an unknown key both give -1. The position follows the order in the
// file, so reordering the lines there changes it.
int VoiceoverDatabase::PositionOf(int npcID, const std::string& key) const {
  const NpcVoiceoverData* npc = FindNpc(npcID);
  if (!npc) return -1;
  const auto found = std::ranges::find(npc->voiceoversData, key, &Voiceover::key);
  return found == npc->voiceoversData.end() ? -1 : static_cast<int>(found - npc->voiceoversData.begin());
}

const Voiceover* VoiceoverDatabase::GetVoiceover(int npcID, const std::string& key) const {
  const int position = PositionOf(npcID, key);
  // FindNpc cannot return null here, because a position of 0 or more means the character was
  // found.
  return position < 0 ? nullptr : &FindNpc(npcID)->voiceoversData[static_cast<size_t>(position)];
}

std::vector<std::string> VoiceoverDatabase::GetAllVoiceoversForNpc(int npcID) const {
  std::vector<std::string> names;
  if (const NpcVoiceoverData* npc = FindNpc(npcID)) {
    for (const Voiceover& line : npc->voiceoversData)
      names.insert(names.end(), line.clipNames.begin(), line.clipNames.end());
  }
  return names;
}

}  // namespace Corvana::Casual
