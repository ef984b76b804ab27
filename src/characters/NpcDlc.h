// A continuation: a chapter that was added after a character's story had ended. It begins behind a message for which
// there is a remote record, and opens when another character's story has come far enough, or for a price.
#pragma once

#include "characters/messages/NpcMessage.h"
#include "config/RemoteConfigChat.h"

namespace Corvana::Casual {

class NpcDlc : public StagioBase {
 public:
  explicit NpcDlc(const NpcMessage& npcMessage);  // made for one question, and not kept

  bool IsValid() const { return remoteConfigDlc.IsValid(); }  // there is one at this message
  bool IsUnlocked() const;
  void LogUnlock() const;

  int CostHc() const { return remoteConfigDlc.costHc; }
  int CostSc() const { return remoteConfigDlc.costSc; }
  int RequiredNpcGameIndex() const { return remoteConfigDlc.requiredNpcGameIndex; }
  const Npc* DlcNpc() const { return dlcNpc; }
  const Npc* RequiredNpc() const { return requiredNpc; }  // may be none

 private:
  RemoteConfigDLC remoteConfigDlc;
  const Npc* requiredNpc = nullptr;
  const Npc* dlcNpc;
};

}  // namespace Corvana::Casual
