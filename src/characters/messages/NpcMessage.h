// One message of a story. The history, the match and a bubble may all hold the same one.
#pragma once

#include <memory>
#include <string>
#include <vector>

#include "characters/messages/StoryPosition.h"
#include "engine/base/Dates.h"
#include "engine/base/Describe.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class Npc;

class NpcMessage : public StagioBase {
 public:
  explicit NpcMessage(const StoryPosition& position) : position(position), key(position.Key()) {}
  explicit NpcMessage(std::string_view shortKey) : NpcMessage(StoryPosition::FromShortKey(shortKey)) {}

  // --- Its position
  const std::string& Key() const { return key; }
  std::string SK() const { return position.ShortKey(); }
  MessageType Type() const { return position.type; }
  int LevelId() const { return position.levelId; }
  int Id() const { return position.messageId; }
  int Star() const { return position.star; }
  int BranchMessageId() const { return position.branchMessageId; }
  bool IsFromNPC() const { return position.isFromNpc; }
  const class Npc* Npc() const;  // none when the roster doesn't know her
  int NpcId() const;             // 0 then

  // --- What it says, in the language of the moment
  std::string LocalizedText() const;
  std::string ButtonLabel() const;  // of an offered answer, without an ending such as "[+3]"; otherwise empty
  bool IsVo() const;

  // --- A picture is a message whose text is a tag of its own character: "[girl5-cg3]"
  bool IsCG() const { return CGNumber() > 0; }
  int CGNumber() const;
  std::string ImageTexture() const;  // the picture's name; empty for other messages
  std::string ImageTextureThumbnail() const;

  // --- Not stored: a message that is rebuilt from its short key has none of these
  std::string buttonLabelKey;
  int rewardHearts = 0;
  int costHC = 0, costSC = 0;  // set where the answer is offered
  UtcTime timeGateUnlocks;     // set when the message starts a time gate

 private:
  StoryPosition position;
  std::string key;
};

using NpcMessagePtr = std::shared_ptr<NpcMessage>;
using NpcMessageList = std::vector<NpcMessagePtr>;

}  // namespace Corvana::Casual

// In records a message is {"SK":"5_g3_14_p"}.
template <>
struct Corvana::Engine::ValueOf<Corvana::Casual::NpcMessagePtr> {
  static void Read(Casual::NpcMessagePtr& message, const Data& data, const Names*);
  static Data Write(const Casual::NpcMessagePtr& message);
};
