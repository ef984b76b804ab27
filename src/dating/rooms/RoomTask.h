// Performing a task of a room: its price, its mark, its hearts and, with the last one of a stage, the stage's gems are
// one save. Whatever the screen shows afterwards is paid already.
#pragma once

#include <optional>

#include "characters/Npc.h"

namespace Corvana::Casual {

struct DoneRoomTask {
  int hearts = 0;  // credited, and still to fly
  int gems = 0;    // the stage's reward
};

// None, and nothing has happened, if the task can't be performed (any more), or a record that it needs isn't read.
std::optional<DoneRoomTask> PerformRoomTask(const Npc& npc, int taskIndex);

}  // namespace Corvana::Casual
