// Draws the moments of an animation side by side into one PNG, to see how it moves without a screen:
//
//   SDL_VIDEODRIVER=offscreen build/strip try.xml moments.png --play Appear --seconds 0.4 --frames 10
//
// try.xml is any template. Partials, clips and animators come from the content folders as they lie there, the rest
// from the packed content.
#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <map>
#include <string>

#include "engine/Frame.h"
#include "engine/assets/Bundle.h"
#include "engine/base/Files.h"
#include "engine/base/Palette.h"
#include "engine/draw/Bitmap.h"
#include "engine/draw/Camera.h"
#include "engine/draw/DrawList.h"
#include "engine/draw/Screen.h"
#include "engine/draw/Window.h"
#include "engine/motion/Animator.h"
#include "engine/scene/Template.h"
#include "engine/text/Language.h"
#include "engine/ui/Canvas.h"

using namespace Corvana::Engine;
namespace fs = std::filesystem;

namespace {

constexpr const char* kUse =
    "strip TEMPLATE.xml OUT.png\n"
    "  --play STATE      begin a state of the first animator (else whatever begins by itself)\n"
    "  --seconds S       how long (1)       --from S      begin so much later (0)\n"
    "  --frames N        how many (10)      --width W     of each, in pixels (240)      --height H (240)\n"
    "  --zoom Z          pixels for an interface unit (0.5)                             --colour C (night)\n"
    "  --language NAME   of the texts (English)\n"
    "  --content FOLDER  where the features' content lies (src)\n"
    "  --assets FOLDER   packed content (build/assets); may come several times\n";

// The text files of the content folders, by name.
class Loose : public AssetSource {
 public:
  explicit Loose(const fs::path& source) {
    if (!fs::exists(source)) return;
    for (const fs::directory_entry& entry : fs::recursive_directory_iterator(source)) {
      const fs::path& file = entry.path();
      if (file.string().find("/content/") != std::string::npos) files[file.filename().string()] = file.string();
    }
  }
  std::shared_ptr<const void> Load(const std::type_info& kind, std::string_view wanted) override {
    const std::string name(wanted);
    if (kind == typeid(Clip)) return Make(name, ".clip", Clip::Read);
    if (kind == typeid(AnimatorSet)) return Make(name, ".animator", AnimatorSet::Read);
    if (kind == typeid(Partial)) {
      return Make(name, ".xml", [](const std::string&, const std::string& xml) {
        return xml.find("<partial") == xml.npos ? nullptr : std::make_shared<const Partial>(Partial{xml});
      });
    }
    return nullptr;
  }

 private:
  template <class Read>
  std::shared_ptr<const void> Make(const std::string& name, const std::string& ending, Read read) {
    const auto file = files.find(name + ending);
    return file == files.end() ? nullptr : read(name, *Files::Read(file->second));
  }
  std::map<std::string, std::string> files;
};

// All bundles, with the largest sprites.
void OpenBundles(const fs::path& folder) {
  if (!fs::exists(folder)) return;
  for (const fs::directory_entry& entry : fs::recursive_directory_iterator(folder)) {
    const std::string path = entry.path().string();
    const auto has = [&](const char* part) { return path.find(part) != path.npos; };
    const bool isManifest = entry.path().filename() == entry.path().parent_path().filename() && has("AssetBundles");
    if (!entry.is_regular_file() || isManifest || has("/fonts/") || has("/data.db") || has("sprites.md") ||
        has("sprites.sm") || has("sprites-md") || has("sprites-sm")) {
      continue;
    }
    Library::Open(Bundle::Read(path));
  }
}

void Copy(const Bitmap& from, Bitmap& to, int left) {
  for (int y = 0; y < from.height; ++y) {
    std::copy_n(from.At(0, y), from.width * 4, &to.pixels[(static_cast<size_t>(y) * to.width + left) * 4]);
  }
}

int Draw(int count, char** words) {
  std::multimap<std::string, std::string> options;
  for (int i = 3; i + 1 < count; i += 2) options.emplace(words[i], words[i + 1]);
  const auto option = [&](const char* name, const char* otherwise) {
    const auto found = options.find(name);
    return found == options.end() ? std::string(otherwise) : found->second;
  };
  const auto number = [&](const char* name, const char* otherwise) { return Data(option(name, otherwise)).Number(); };
  const int frames = static_cast<int>(number("--frames", "10"));
  const int width = static_cast<int>(number("--width", "240")), height = static_cast<int>(number("--height", "240"));

  Window window("strip", width, height);
  Screen::SetSize({static_cast<float>(width), static_cast<float>(height)});
  Library::Open(std::make_shared<Loose>(option("--content", "src")));
  options.emplace("--assets", "build/assets");
  Files::SetFolders(options.find("--assets")->second, "");
  for (auto [folder, end] = options.equal_range("--assets"); folder != end; ++folder) OpenBundles(folder->second);
  Language::SetCurrent(Library::Find<Language>(option("--language", "English")));

  Camera& camera = Node::Make("camera").Add<Camera>();
  camera.Owner().SetPosition({0, 0, -10});
  camera.orthographicSize = static_cast<float>(height / 2 / number("--zoom", "0.5") / 100);
  const auto zoom = static_cast<float>(number("--zoom", "0.5"));
  const auto xml = Files::Read(words[1]);
  if (!xml) throw MissingError(std::string("no file ") + words[1]);
  const auto shown = Template::Read("shown", *xml);
  Node& node = shown->Make();
  node.Each<Canvas>([&](Canvas& canvas) { canvas.SetScaleFactor(zoom); });
  const double step = number("--seconds", "1") / std::max(frames - 1, 1);
  for (double wait = number("--from", "0"); wait > 0; wait -= 1.0 / 60) Frame::Run(std::min(wait, 1.0 / 60));
  if (const std::string state = option("--play", ""); !state.empty()) {
    Animator* animator = node.GetBelow<Animator>();
    if (!animator) throw MissingError("the template has no animator");
    animator->PlayFromStart(state);
  }

  Bitmap strip{width * frames, height, std::vector<uint8_t>(static_cast<size_t>(width) * frames * height * 4)};
  Painter painter;
  DrawList list;
  for (int i = 0; i < frames; ++i) {
    const int parts = i == 0 ? 1 : std::max(1, static_cast<int>(std::lround(step * 60)));  // as smooth as in the game
    for (int part = 0; part < parts; ++part) Frame::Run(i == 0 ? 0 : step / parts);
    painter.Begin(width, height, PaletteColour(option("--colour", "night")));
    DrawScene(painter, list);
    painter.End();
    Copy(window.Picture(), strip, i * width);
  }
  Files::Write(fs::absolute(words[2]).string(), WritePng(strip));
  Frame::Clear();
  return shown->Problems().empty() ? 0 : 1;
}

}  // namespace

int main(int count, char** words) {
  if (count < 3) {
    std::fputs(kUse, stderr);
    return 2;
  }
  try {
    return Draw(count, words);
  } catch (const std::exception& error) {
    std::fprintf(stderr, "%s\n", error.what());
    return 1;
  }
}
