// Typing and choosing.
#include <algorithm>
#include <map>

#include "engine/input/Input.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Dropdown.h"
#include "engine/ui/TextField.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

// type "TEXT": into the field that was pressed
void TypeText(Run& run, const Line& line) {
  if (!Input::KeyboardFocus()) throw Difference("no field has the keyboard");
  Input::FeedText(line.words.at(1));
  run.Frames(1);
}

// expect typed FIELD "TEXT"
void ExpectTyped(Run&, const Line& line) {
  const Node* node = FindVisible(line.words.at(2));
  const TextField* field = node ? node->Get<TextField>() : nullptr;
  if (!field) throw Difference("there is no text field " + line.words[2] + " to be seen");
  if (field->Text() != line.words.at(3)) throw Difference(line.words[2] + " holds \"" + field->Text() + "\"");
}

// key NAME...
void PressKeys(Run& run, const Line& line) {
  const std::map<std::string, Key> keys = {{"backspace", Key::Backspace}, {"delete", Key::Delete}, {"left", Key::Left},
                                           {"right", Key::Right},         {"home", Key::Home},     {"end", Key::End},
                                           {"enter", Key::Enter}};
  for (size_t i = 1; i < line.words.size(); ++i) {
    if (!keys.contains(line.words[i])) throw FormatError("no such key: " + line.words[i]);
    Input::FeedKey(keys.at(line.words[i]));
  }
  run.Frames(1);
}

// choose DROPDOWN "OPTION": by real taps, with its list scrolled to the option
void ChooseOption(Run& run, const Line& line) {
  const Node* node = FindVisible(line.words.at(1));
  const Dropdown* dropdown = node ? node->Get<Dropdown>() : nullptr;
  if (!dropdown) throw Difference("there is no dropdown " + line.words[1] + " to be seen");
  if (!dropdown->IsOpen()) run.Tap(Canvas::PixelsOf(*node));
  run.Seconds(0.3);
  Node* wanted = nullptr;
  const auto look = [&](DropdownOption& row) {
    if (row.dropdown == dropdown && TextsOf(row.Owner()) == line.words.at(2)) wanted = &row.Owner();
  };
  node->GetAbove<Canvas>()->Owner().Each<DropdownOption>(look, true);
  if (!wanted) throw Difference(line.words[1] + " doesn't offer " + line.words.at(2));
  wanted->GetAbove<ScrollView>()->ScrollTo(*wanted);
  run.Frames(1);
  run.Tap(Canvas::PixelsOf(*wanted));
}

const bool kControlCommands[] = {
    Register("type", TypeText),
    Register("expect typed", ExpectTyped),
    Register("key", PressKeys),
    Register("choose", ChooseOption),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
