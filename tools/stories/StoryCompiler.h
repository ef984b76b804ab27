// Turns the cast files and the stories into the game's texts. The game knows a story only by the keys of its texts:
// characters/messages/StoryPosition.h tells them.
#pragma once

#include <map>

#include "Story.h"

namespace Corvana::Stories {

// A text that is also recorded.
struct SpokenLine {
  int npc = 0;
  std::string voice, key;
};

struct Compiled {
  std::map<std::string, Translated> texts;  // by key
  std::vector<Story> stories;               // a retelling with the lines that it retells
  std::vector<SpokenLine> spokenLines;      // each speaker's voiced lines in order, and her description
};

// `files` end in .person and .story. Only tests leave a person without a story: her match would wait for ever.
Compiled Compile(const std::vector<std::filesystem::path>& files, Errors& errors, bool everybodyNeedsAStory = true);

std::string KeyOf(const Line& line, int id);  // "npc5_game1_3_npc"

}  // namespace Corvana::Stories
