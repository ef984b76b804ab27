// A story as its writer wrote it (docs/stories.md): its lines in order, each with its position.
#pragma once

#include "Source.h"

namespace Corvana::Stories {

struct Line {
  enum class Kind { Hers, Picture, Players, Answer };

  std::string where;
  Kind kind = Kind::Hers;
  int chapter = 0;        // 0 for an opening
  int message = 0;        // from 1; the answers of one choice and their branches share one number
  int slot = 0;           // which answer, from 1; 0 outside a branch
  int branchMessage = 0;  // the answer itself is 1
  Translated text;
  Translated label;  // of an answer's button
  std::optional<int> hearts;
  int picture = 0;
  bool startsGate = false;
  bool isVoiced = false;
  bool holdsContinuation = false;  // what follows has to be unlocked
};

struct Story {
  std::string where;
  int id = 0;
  std::string name;
  std::optional<int> retells;  // the character whose story comes before these lines
  std::vector<Line> lines;
};

// Refuses what is wrong with a line by itself. What is wrong with the whole is found in StoryRules.h.
Story ReadStory(const std::filesystem::path& file, Errors& errors);

}  // namespace Corvana::Stories
