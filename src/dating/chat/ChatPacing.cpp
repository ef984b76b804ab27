#include "dating/chat/ChatPacing.h"

#include <algorithm>

#include "engine/base/Text.h"

namespace Corvana::Casual {
namespace {

// A text is taken in chunks of a random length, and the last one may reach beyond its end.
float SecondsForText(const NpcMessage& message, int shortestChunk, float secondsPerCharacter, FastRandom& random) {
  const auto length = static_cast<int>(Utf16Length(message.LocalizedText()));
  int covered = 0;
  while (covered < length) covered += random.Next(shortestChunk, 30);
  return static_cast<float>(covered) * secondsPerCharacter;
}

}  // namespace

float ChatPacing::GetTypingTime(const NpcMessage& message, float extraWaitTime, FastRandom& random) {
  return message.IsCG() ? 1.5f : extraWaitTime + SecondsForText(message, 23, 0.33f / 21, random);
}

float ChatPacing::GetWaitBeforeNextMessageTime(const NpcMessage& message, const NpcMessage* nextMessage,
                                               FastRandom& random) {
  const float beforePicture = nextMessage && nextMessage->IsCG() ? 2 : 0;
  if (!WaitToReadMessageFirst(message, nextMessage)) return beforePicture;
  if (message.IsCG()) return 1.3f;
  if (message.IsFromNPC()) return beforePicture;
  return std::min(beforePicture + SecondsForText(message, 24, 0.15f / 20, random), 1.0f);
}

bool ChatPacing::WaitToReadMessageFirst(const NpcMessage& message, const NpcMessage* nextMessage) {
  return nextMessage && nextMessage->IsFromNPC() != message.IsFromNPC();
}

}  // namespace Corvana::Casual
