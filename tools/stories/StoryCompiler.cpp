/*
 * Compiles cast files and stories into one map of texts, along with the list of lines to be
 * spoken. Everything is read before anything is looked up, so the order of the files doesn't
 * decide whether a person or a retold story is found. Each text's key is built from its line's
 * position, by StemOf and KeyOf. Errors are collected and the result is returned regardless, so a
 * caller has to look at them before using it.
 */
#include "StoryCompiler.h"

#include <algorithm>

#include "StoryRules.h"

namespace Corvana::Stories {
namespace {

using std::to_string;
using Texts = std::map<std::string, Translated>;

std::string PrefixOf(int id) { return "npc" + to_string(id) + "_"; }

// For id 7: "npc7_open2_" for the second opening, "npc7_game1_3_" for message 3 of chapter 1, and
// "npc7_game1_3_reward2_1_" for the second answer there.
std::string StemOf(const Line& line, int id) {
  if (line.chapter == 0) return PrefixOf(id) + "open" + to_string(line.message) + "_";
  const std::string stem = PrefixOf(id) + "game" + to_string(line.chapter) + "_" + to_string(line.message) + "_";
  return line.slot == 0 ? stem : stem + "reward" + to_string(line.slot) + "_" + to_string(line.branchMessage) + "_";
}

// What isn't said but tells the story's structure goes into both languages.
Translated InBoth(const std::string& text) { return {text, text}; }

void AddTexts(const Story& story, Texts& texts) {
  const std::string prefix = PrefixOf(story.id);
  int gates = 0, voiced = 0;
  for (const Line& line : story.lines) {
    const std::string key = KeyOf(line, story.id);
    // Takes the id of the story being compiled, so a retold picture line points to the reteller's
    // own picture.
    const std::string pictureTag = "[girl" + to_string(story.id) + "-cg" + to_string(line.picture) + "]";
    texts[key] = line.kind == Line::Kind::Picture ? InBoth(pictureTag) : line.text;
    if (line.kind == Line::Kind::Answer) texts[StemOf(line, story.id) + "label"] = line.label;
    if (line.hearts) texts[StemOf(line, story.id) + "hearts"] = InBoth(to_string(*line.hearts));
    // Gates and voiced lines are numbered from 0 in the order of the lines, and their value is the
    // key of the line, not its text.
    if (line.startsGate) texts[prefix + "gate" + to_string(gates++)] = InBoth(key);
    if (line.isVoiced) texts[prefix + "VO_" + to_string(voiced++)] = InBoth(key);
  }
}

void AddSpokenLines(const Story& story, const Person& person, Compiled& compiled) {
  const std::string description = PrefixOf(person.id) + "description";
  for (const Line& line : story.lines) {
    if (line.isVoiced) compiled.spokenLines.push_back({person.id, person.speaks, KeyOf(line, person.id)});
  }
  // The description is spoken even when the story has no voiced line.
  compiled.spokenLines.push_back({person.id, person.speaks, description});
  compiled.texts[PrefixOf(person.id) + "VO_bio"] = InBoth(description);
}

// Puts copies of the original's lines in front of the story's own. An original that retells
// another is refused, so originals never change and it doesn't matter which story is treated
// first. Call it only when `retells` is set.
void Retell(Story& story, const std::vector<Story>& stories, Errors& errors) {
  const auto original = std::ranges::find(stories, *story.retells, &Story::id);
  if (original == stories.end() || original->retells || original->lines.empty()) {
    return errors.push_back(story.where + ": " + to_string(*story.retells) + " has no story of her own to retell");
  }
  // If the original ends with chapter 5, the new lines must begin with 6 or later. Openings have
  // chapter 0, so a retelling can't bring its own.
  if (!story.lines.empty() && story.lines.front().chapter <= original->lines.back().chapter) {
    errors.push_back(story.lines.front().where + ": a retelling can only add chapters at the end");
  }
  story.lines.insert(story.lines.begin(), original->lines.begin(), original->lines.end());
}

// The first record with an id keeps it; a later one is reported and dropped.
template <class Record>
void AddOnce(Record record, std::vector<Record>& records, Errors& errors) {
  if (record.where.empty()) return;  // it didn't say whose it is, and was refused for that
  const auto other = std::ranges::find(records, record.id, &Record::id);
  if (other != records.end()) return errors.push_back(record.where + ": the id is taken by " + other->where);
  records.push_back(std::move(record));
}

}  // namespace

std::string KeyOf(const Line& line, int id) {
  const bool isHers = line.kind == Line::Kind::Hers || line.kind == Line::Kind::Picture;
  return StemOf(line, id) + (isHers ? "npc" : "player");
}

Compiled Compile(const std::vector<std::filesystem::path>& files, Errors& errors, bool everybodyNeedsAStory) {
  Compiled compiled;
  std::vector<Story>& stories = compiled.stories;
  std::vector<Person> cast;
  for (const std::filesystem::path& file : files) {
    if (file.extension() == ".person") AddOnce(ReadPerson(file, errors), cast, errors);
    if (file.extension() == ".story") AddOnce(ReadStory(file, errors), stories, errors);
  }
  CheckRepeatedLines(stories, errors);  // before any is retold

  for (const Person& person : cast) {
    for (const auto& [ending, text] : person.biography) compiled.texts[PrefixOf(person.id) + ending] = text;
    const bool hasStory = std::ranges::find(stories, person.id, &Story::id) != stories.end();
    if (everybodyNeedsAStory && !hasStory) errors.push_back(person.where + ": " + person.name + " has no story");
  }
  for (Story& story : stories) {
    // Comes first in the loop so that the rules, the spoken lines and the texts below include the
    // copied lines, under this story's id.
    if (story.retells) Retell(story, stories, errors);
    const auto person = std::ranges::find(cast, story.id, &Person::id);
    if (person == cast.end()) {
      errors.push_back(story.where + ": there is no cast file with the id " + to_string(story.id));
    } else {
      CheckStory(story, *person, errors);
      if (!person->speaks.empty()) AddSpokenLines(story, *person, compiled);
    }
    AddTexts(story, compiled.texts);
  }
  return compiled;
}

}  // namespace Corvana::Stories
