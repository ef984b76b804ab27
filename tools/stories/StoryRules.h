// What the game relies on in a whole story. docs/stories.md tells the writers.
#pragma once

#include "Person.h"
#include "Story.h"

namespace Corvana::Stories {

void CheckStory(const Story& story, const Person& person, Errors& errors);

// No line of more than five words stands in two stories, whatever its letter case and punctuation.
void CheckRepeatedLines(const std::vector<Story>& stories, Errors& errors);

}  // namespace Corvana::Stories
