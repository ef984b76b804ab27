// The commands that any screen understands.
#include <filesystem>

#include "engine/input/Input.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

Node& Visible(const std::string& name) {
  if (Node* node = FindVisible(name)) return *node;
  throw Difference("there is no " + name + " to be seen");
}

const std::string& Word(const Line& line, size_t index) {
  if (index >= line.words.size()) throw FormatError("something is missing after " + line.words.back());
  return line.words[index];
}

// start [WIDTH HEIGHT] [seed N] [language CODE]
void Start(Run& run, const Line& line) {
  int width = 720, height = 1280, seed = 1;
  std::string language = "en";
  for (size_t i = 1; i < line.words.size(); i += 2) {
    if (line.words[i] == "seed") {
      seed = ToInt(Word(line, i + 1));
    } else if (line.words[i] == "language") {
      language = Word(line, i + 1);
    } else {
      width = ToInt(line.words[i]);
      height = ToInt(Word(line, i + 1));
    }
  }
  run.Start(width, height, seed, language);
  run.Frames(1);
}

void Restart(Run& run, const Line&) {
  run.Restart();
  run.Frames(1);
}

// wait for NAME
void WaitFor(Run& run, const Line& line) {
  const std::string& name = Word(line, 2);
  const bool came = run.FramesUntil([&] {
    const Node* node = FindVisible(name);
    const Button* button = node ? node->Get<Button>() : nullptr;
    return node && (!button || button->IsInteractable());
  });
  if (!came) throw Difference(name + " didn't come");
  run.Seconds(0.5);  // what appears settles
}

// wait until gone NAME
void WaitUntilGone(Run& run, const Line& line) {
  if (!run.FramesUntil([&] { return !FindVisible(Word(line, 3)); })) throw Difference(line.words[3] + " didn't go");
}

void Wait(Run& run, const Line& line) { run.Seconds(ToNumber(Word(line, 1))); }
void StepFrames(Run& run, const Line& line) { run.Frames(ToInt(Word(line, 1))); }

// press NAME: a real tap on its middle, which anything in front of it takes instead
void Press(Run& run, const Line& line) { run.Tap(Canvas::PixelsOf(Visible(Word(line, 1)))); }

// tap at X Y: in pixels from the lower left corner
void TapAt(Run& run, const Line& line) {
  run.Tap({static_cast<float>(ToNumber(Word(line, 2))), static_cast<float>(ToNumber(Word(line, 3)))});
}

void PressBack(Run& run, const Line&) {
  Input::FeedBack();
  run.Frames(2);
}

void SavePicture(Run& run, const Line& line) {
  std::filesystem::create_directories("pictures");
  run.Frames(1);
  run.Game().SavePicture("pictures/" + Word(line, 1));
}

void ExpectVisible(Run&, const Line& line) { Visible(Word(line, 2)); }

void ExpectGone(Run&, const Line& line) {
  if (FindVisible(Word(line, 2))) throw Difference(line.words[2] + " is still there");
}

// expect text NAME "TEXT"
void ExpectText(Run&, const Line& line) {
  const std::string there = TextsOf(Visible(Word(line, 2)));
  if (there != Word(line, 3)) throw Difference(line.words[2] + " says \"" + there + "\"");
}

// repeat N, and its block
void Repeat(Run& run, const Line& line) {
  for (int left = ToInt(Word(line, 1)); left > 0; --left) Play(run, line.block, line.blockNumber);
}

// print: all that can be seen by name, for who writes a scenario
void Print(Run&, const Line&) {
  const auto print = [](const Node& node, int depth, auto& self) -> void {
    if (!node.IsActiveInHierarchy()) return;
    printf("%*s%s\n", depth * 2, "", node.Name().c_str());
    for (const Node* child : node.Children()) self(*child, depth + 1, self);
  };
  print(Scene::Root(), 0, print);
}

const bool kRegistered[] = {
    Register("start", Start),
    Register("restart", Restart),
    Register("wait", Wait),
    Register("wait for", WaitFor),
    Register("wait until gone", WaitUntilGone),
    Register("frames", StepFrames),
    Register("press", Press),
    Register("press back", PressBack),
    Register("tap at", TapAt),
    Register("picture", SavePicture),
    Register("repeat", Repeat),
    Register("print", Print),
    Register("expect visible", ExpectVisible),
    Register("expect gone", ExpectGone),
    Register("expect text", ExpectText),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
