// The recorded voice lines, as the build leaves them: who speaks which messages of her story, and the recordings in
// each language. Every line of a character has a wave of its own, which stands for its sound.
#pragma once

#include <string>
#include <vector>

#include "engine/base/Describe.h"

namespace Corvana::Casual {

struct Voiceover {
  std::string key;                     // of the message
  std::vector<std::string> clipNames;  // each ends with its language: "npc5_game1_3_npc_English"

  std::string GetCurrentLanguageClipName() const;  // empty without one
  static void Describe(Engine::Binder& b);
};

struct NpcVoiceoverData {
  int npcID = 0;
  std::vector<Voiceover> voiceoversData;

  static void Describe(Engine::Binder& b);
};

class VoiceoverDatabase {
 public:
  static VoiceoverDatabase Load();
  const NpcVoiceoverData* FindNpc(int npcID) const;
  const Voiceover* GetVoiceover(int npcID, const std::string& key) const;  // or none
  int PositionOf(int npcID, const std::string& key) const;                 // among her lines; -1 for none
  std::vector<std::string> GetAllVoiceoversForNpc(int npcID) const;        // all recordings, in every language

  static void Describe(Engine::Binder& b);

 private:
  std::vector<NpcVoiceoverData> npcVoiceovers;
};

}  // namespace Corvana::Casual
