#include "tests/scenario/Script.h"

#include <filesystem>
#include <map>
#include <sstream>

#include "engine/base/Data.h"
#include "engine/draw/Renderer.h"
#include "engine/input/Input.h"
#include "engine/motion/Animator.h"
#include "engine/scene/Scene.h"
#include "engine/text/Label.h"
#include "engine/ui/CanvasGroup.h"

namespace Corvana::Casual::Scenario {
namespace {

constexpr double kFrame = 1.0 / 60;

std::map<std::string, Command>& Commands() {
  static std::map<std::string, Command> commands;
  return commands;
}

std::vector<std::string> SplitWords(const std::string& line) {
  std::vector<std::string> words;
  for (size_t at = line.find_first_not_of(' '); at < line.size() && line[at] != '#';) {
    const bool quoted = line[at] == '"';
    const size_t end = std::min(line.find(quoted ? '"' : ' ', at + quoted), line.size());
    words.push_back(line.substr(at + quoted, end - at - quoted));
    at = line.find_first_not_of(' ', end + quoted);
  }
  return words;
}

}  // namespace

std::vector<Line> ReadLines(const std::string& text) {
  std::vector<Line> lines;
  std::istringstream stream(text);
  std::string raw;
  size_t indent = 0;
  for (int number = 1; std::getline(stream, raw); ++number) {
    const size_t start = raw.find_first_not_of(' ');
    if (start == raw.npos) continue;
    if (start > 0 && !lines.empty()) {
      Line& owner = lines.back();
      if (owner.block.empty()) {
        indent = start;
        owner.blockNumber = number;
      }
      owner.block += raw.substr(std::min(indent, start)) + "\n";
    } else if (auto words = SplitWords(raw); !words.empty()) {
      lines.push_back({number, std::move(words), "", 0});
    }
  }
  return lines;
}

bool Register(const std::string& firstWords, Command command) {
  if (!Commands().emplace(firstWords, command).second) Fatal("two commands of scenarios begin with " + firstWords);
  return true;
}

App& Run::Game() {
  if (!app) throw ArgumentError("the game isn't running: say \"start\" first");
  return *app;
}

void Run::Start(int width, int height, int seed, const std::string& language) {
  app.reset();
  const std::string player = "player/scenario-" + name;
  std::filesystem::remove_all(player);
  options = {.assetFolder = "assets",
             .playerFolder = player,
             .width = width,
             .height = height,
             .seed = seed,
             .language = language};
  app = std::make_unique<App>(options);
}

void Run::Restart() {
  app.reset();
  app = std::make_unique<App>(options);
}

void Run::Frames(int count) {
  // Only the last one is drawn: nobody sees the others.
  for (int i = 0; i < count; ++i) i + 1 == count ? Game().RunFrame(kFrame) : Game().SkipFrame(kFrame);
}

void Run::Seconds(double seconds) { Frames(static_cast<int>(seconds / kFrame + 0.5)); }

bool Run::FramesUntil(const std::function<bool()>& condition, double mostSeconds) {
  for (double waited = 0; !condition(); waited += kFrame) {
    if (waited > mostSeconds) return false;
    Game().SkipFrame(kFrame);
  }
  return true;
}

void Run::Tap(Vec2 pixels) {
  Input::FeedDown(pixels);
  Frames(2);
  Input::FeedUp(pixels);
  Frames(2);
}

static bool IsHidden(const Node& node) {
  const auto* group = node.Get<CanvasGroup>();
  const auto* animator = node.Get<Animator>();
  return (group && group->alpha <= 0) || (animator && animator->IsHiding());
}

Node* FindVisible(const std::string& name) {
  const auto search = [&](const Node& node, auto& self) -> Node* {
    for (Node* child : node.Children()) {
      if (!child->IsActiveInHierarchy() || IsHidden(*child)) continue;
      if (child->Name() == name) return child;
      if (Node* found = self(*child, self)) return found;
    }
    return nullptr;
  };
  return search(Scene::Root(), search);
}

std::string TextsOf(const Node& node) {
  std::string texts;
  node.Each<Label>([&](const Label& label) { texts += (texts.empty() ? "" : " | ") + label.text; }, true);
  return texts;
}

void Play(const std::string& name, const std::string& text) {
  Run run(name);
  Play(run, text);
}

void Play(Run& run, const std::string& text, int firstNumber) {
  for (const Line& line : ReadLines(text)) {
    std::string key, longest;
    for (const std::string& word : line.words) {
      key += (key.empty() ? "" : " ") + word;
      if (Commands().contains(key)) longest = key;
    }
    try {
      if (longest.empty()) throw FormatError("unknown command " + line.words[0]);
      Commands().at(longest)(run, line);
    } catch (const GameError& error) {
      throw GameError(std::to_string(line.number + firstNumber - 1) + ": " + error.what());
    }
  }
}

int ToInt(const std::string& word) { return static_cast<int>(Data(word).Whole()); }
double ToNumber(const std::string& word) { return Data(word).Number(); }

}  // namespace Corvana::Casual::Scenario
