/*
 * Checks one parsed story against the person who tells it, and all stories against each other.
 * Each fault goes to the caller's list as a text that starts with its place, and the checks after
 * it still run, so that one pass can report several. CheckStory needs only its own story and
 * person. CheckRepeatedLines needs the whole set at once, because it remembers where each longer
 * text first stood.
 */
#include "StoryRules.h"

#include <algorithm>
#include <cctype>

namespace Corvana::Stories {
namespace {

constexpr int kMaxRepeatedWords = 5;
// An exact number, not a least one: a seventh voiced line is as wrong as a missing sixth. It binds
// only a person whose `speaks` is not empty.
constexpr int kLinesOfSpeaker = 6;

// Quests count on so many. Who has more to tell may have more.
int LeastGatesOf(const Person& person) { return person.pictures > 6 ? 6 : 5; }

// The game would end the story at a gap.
void CheckChapters(const Story& story, Errors& errors) {
  // Starting from 0 lets a story begin with the opening or with chapter 1, but not with chapter 2.
  int chapter = 0;
  for (const Line& line : story.lines) {
    // A step from chapter 2 to 4 reports that 3 is missing. Staying in a chapter or going back is
    // no gap.
    if (line.chapter > chapter + 1)
      errors.push_back(line.where + ": chapter " + std::to_string(chapter + 1) + " is missing");
    // Taken over even after a gap, so that a gap is reported once and not again for each line
    // behind it.
    chapter = line.chapter;
  }
}

// After a pause the game delivers one message by itself. It looks for it only in the same chapter or branch, and starts
// no gate with it.
void CheckPause(const Line& line, const Line* next, Errors& errors) {
  const std::string pause = line.where + (line.startsGate ? ": a gate" : ": a continuation");
  // `next` is null on the last line of a story, so it has to be tested first; a pause there counts
  // as not followed.
  const bool isFollowed = next && next->kind == Line::Kind::Hers && next->chapter == line.chapter &&
                          next->slot == line.slot && !next->startsGate;
  // The cases exclude each other, so a pause gets one message at most, the first that fits.
  if (line.kind == Line::Kind::Players || line.kind == Line::Kind::Answer) {
    errors.push_back(pause + " can't stand on the player's line");
  } else if (line.chapter == 0) {
    errors.push_back(pause + " can't stand in the opening");
  } else if (!isFollowed) {
    errors.push_back(pause + " must be followed by a text of hers, without a gate, in the same chapter or branch");
  }
}

void CheckMarks(const Story& story, const Person& person, Errors& errors) {
  for (size_t i = 0; i < story.lines.size(); ++i) {
    const Line& line = story.lines[i];
    const Line* next = i + 1 < story.lines.size() ? &story.lines[i + 1] : nullptr;
    if (line.startsGate || line.holdsContinuation) CheckPause(line, next, errors);
    if (line.isVoiced && line.kind != Line::Kind::Hers) errors.push_back(line.where + ": only her texts are voiced");
  }
  const auto voiced = std::ranges::count_if(story.lines, &Line::isVoiced);
  if (!person.speaks.empty() && voiced != kLinesOfSpeaker) {
    errors.push_back(story.where + ": " + std::to_string(voiced) + " voiced lines, but " + person.name + " speaks " +
                     std::to_string(kLinesOfSpeaker));
  }
  const auto gates = std::ranges::count_if(story.lines, &Line::startsGate);
  // With 6 pictures five gates are enough; with 7 it takes six.
  if (gates < LeastGatesOf(person)) {
    errors.push_back(story.where + ": " + std::to_string(gates) + " gates, but " + person.name + " needs " +
                     std::to_string(LeastGatesOf(person)));
  }
}

void CheckPictures(const Story& story, const Person& person, Errors& errors) {
  const std::string rule = person.name + " sends pictures 1 to " + std::to_string(person.pictures - 1) + ", in order";
  int sent = 0;
  for (const Line& line : story.lines) {
    if (line.kind != Line::Kind::Picture) continue;
    // `sent` becomes the number expected here. For a person with 5 pictures, 1, 2, 3, 4 pass; a
    // fifth fails the second test even if its number is right. The first fault ends the check,
    // since the count would no longer fit the pictures after it.
    if (line.picture != ++sent || sent >= person.pictures) return errors.push_back(line.where + ": " + rule);
  }
  // Reached only if the pictures so far were in order, so there is no line to blame, and the
  // story's place is told.
  if (sent < person.pictures - 1) errors.push_back(story.where + ": " + rule);
}

// Only a space separates words, and a sign within a word just drops out: "Well - don't GO!" gives
// well, dont, go. The list starts with an empty word to write into; a space opens another only
// once that is filled, so double spaces and lone dashes add nothing.
std::vector<std::u32string> WordsOf(const std::string& text) {
  constexpr char32_t kFirstAccented = 0xc0, kLastAccented = 0x17f;
  std::vector<std::u32string> words(1);
  for (const char32_t codePoint : CodePoints(text)) {
    if (codePoint == ' ' && !words.back().empty()) words.emplace_back();
    // The test for ASCII has to come first: isalnum is undefined for values beyond an unsigned
    // char.
    if (codePoint < 0x80 && std::isalnum(codePoint)) words.back().push_back(std::tolower(codePoint));
    // The Spanish ¿ and ¡ lie below this range, so they vanish like other punctuation.
    if (codePoint >= kFirstAccented && codePoint <= kLastAccented) words.back().push_back(codePoint);
  }
  if (words.back().empty()) words.pop_back();
  return words;
}

}  // namespace

void CheckStory(const Story& story, const Person& person, Errors& errors) {
  if (story.name != person.name) errors.push_back(story.where + ": this character's name is " + person.name);
  CheckChapters(story, errors);
  CheckMarks(story, person, errors);
  CheckPictures(story, person, errors);
}

void CheckRepeatedLines(const std::vector<Story>& stories, Errors& errors) {
  // Holds pointers into `stories`, which must stay unchanged while this runs. Both languages share
  // the map.
  std::map<std::vector<std::u32string>, std::pair<const Story*, const Line*>> firstUses;
  for (const Story& story : stories) {
    for (const Line& line : story.lines) {
      for (const std::string& text : {line.text.english, line.text.spanish}) {
        const std::vector<std::u32string> words = WordsOf(text);
        if (words.size() <= kMaxRepeatedWords) continue;
        // try_emplace leaves an existing entry alone, so each later use is compared with the very
        // first one.
        const auto [firstStory, firstLine] = firstUses.try_emplace(words, &story, &line).first->second;
        // A story may repeat itself. If a text stands twice in one story and then in another, only
        // the last is reported.
        if (firstStory != &story)
          errors.push_back(line.where + ": \"" + text + "\" also stands in " + firstLine->where);
      }
    }
  }
}

}  // namespace Corvana::Stories
