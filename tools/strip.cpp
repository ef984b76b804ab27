// Draws the moments of an animation side by side into one PNG, to see how it moves without a screen:
//
//   SDL_VIDEODRIVER=offscreen build/strip try.xml moments.png --play Appear --seconds 0.4 --frames 10
//
// try.xml is any template: a movement, or a whole screen with --width 360 --height 640. Partials, clips and animators
// come from the content folders as they lie there, the rest from the packed content.
#include <algorithm>
#include <array>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <map>
#include <string>
#include <vector>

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

// The defaults in brackets are repeated where each option is read, so change both together.
constexpr const char* kUse =
    "strip TEMPLATE.xml OUT.png\n"
    "  --play STATE      begin a state of the first animator (else whatever begins by itself)\n"
    "  --seconds S       how long (1)       --from S      begin so much later (0)\n"
    "  --frames N        how many (10)      --width W     of each, in pixels (240)      --height H (240)\n"
    "  --zoom Z          pixels for an interface unit (0.5)                             --colour C (night)\n"
    "  --language NAME   of the texts (English)\n"
    "  --content FOLDER  where the features' content lies (src)\n"
    "  --assets FOLDER   more packed content, beside build/assets; may come several times\n";

// The text files of the content folders, by name.
class Loose : public AssetSource {
 public:
  // Without the folder the index stays empty, and every Load answers null. Only the bare file name
  // is the key, so names have to be unique across the features: of two equal ones, the one walked
  // later stays.
  explicit Loose(const fs::path& source) {
    if (!fs::exists(source)) return;
    for (const fs::directory_entry& entry : fs::recursive_directory_iterator(source)) {
      const fs::path& file = entry.path();
      if (file.string().find("/content/") != std::string::npos) files[file.filename().string()] = file.string();
    }
  }
  // The kind decides the ending: a Clip called Appear is looked for as Appear.clip. Other kinds
  // get null.
  std::shared_ptr<const void> Load(const std::type_info& kind, std::string_view wanted) override {
    const std::string name(wanted);
    if (kind == typeid(Clip)) return Make(name, ".clip", Clip::Read);
    if (kind == typeid(AnimatorSet)) return Make(name, ".animator", AnimatorSet::Read);
    if (kind == typeid(Partial)) {
      // Whole templates end in .xml too, so a file without a partial tag counts as not found.
      return Make(name, ".xml", [](const std::string&, const std::string& xml) {
        return xml.find("<partial") == xml.npos ? nullptr : std::make_shared<const Partial>(Partial{xml});
      });
    }
    return nullptr;
  }

 private:
  // The readers return pointers to different types, which all convert to a pointer to const void.
  // The type that was asked for is then known only to the caller.
  template <class Read>
  std::shared_ptr<const void> Make(const std::string& name, const std::string& ending, Read read) {
    const auto file = files.find(name + ending);
    return file == files.end() ? nullptr : read(name, *Files::Read(file->second));
  }
  // Holds paths, not contents; a file is read when it is loaded.
  std::map<std::string, std::string> files;
};

// All bundles, with the largest sprites.
void OpenBundles(const fs::path& assets) {
  for (const fs::path& folder : {assets / "AssetBundles" / "Android", assets / "Resources"}) {
    if (!fs::exists(folder)) continue;
    for (const fs::directory_entry& entry : fs::recursive_directory_iterator(folder)) {
      const std::string path = entry.path().string();
      // Looks at the whole path, so a folder with one of these names leaves out all that lies
      // below it.
      const bool isSmaller = std::ranges::any_of(std::array{"sprites.md", "sprites.sm", "sprites-md", "sprites-sm"},
                                                 [&](const char* part) { return path.find(part) != path.npos; });
      if (entry.is_regular_file() && !isSmaller && path != folder / "Android") Library::Open(Bundle::Read(path));
    }
  }
}

// Goes row by row because the strip's rows are longer than the picture's. At four bytes a pixel,
// the second picture (left 240) in a strip 2400 wide starts its row 1 at byte (2400 + 240) * 4 =
// 10560. The strip must be at least as high as the picture, and have room for its width from
// `left` on.
void Copy(const Bitmap& from, Bitmap& to, int left) {
  for (int y = 0; y < from.height; ++y) {
    std::copy_n(from.At(0, y), from.width * 4, &to.pixels[(static_cast<size_t>(y) * to.width + left) * 4]);
  }
}

// The words after the two files: a name and its value, in pairs.
class Options {
 public:
  Options(int count, char** words) {
    // Word 0 is the program, and 1 and 2 are the files. A last name without a value is ignored.
    for (int i = 3; i + 1 < count; i += 2) options.emplace(words[i], words[i + 1]);
  }
  std::string Text(const char* name, const char* otherwise) const {
    const auto found = options.find(name);
    return found == options.end() ? otherwise : found->second;
  }
  // The default is text as well, so that it is read in the same way as a word from the command
  // line.
  double Number(const char* name, const char* otherwise) const { return Data(Text(name, otherwise)).Number(); }
  std::vector<std::string> AssetFolders() const {
    std::vector<std::string> folders;
    // equal_range keeps the order of the command line for equal names. The built assets always
    // come last, so the list is never empty, and its front is the first extra folder if there is
    // one.
    for (auto [folder, end] = options.equal_range("--assets"); folder != end; ++folder)
      folders.push_back(folder->second);
    folders.push_back("build/assets");
    return folders;
  }

 private:
  std::multimap<std::string, std::string> options;
};

void OpenContent(const Options& options) {
  Library::Open(std::make_shared<Loose>(options.Text("--content", "src")));
  const std::vector<std::string> folders = options.AssetFolders();
  Files::SetFolders(folders.front(), "");
  for (const std::string& folder : folders) OpenBundles(folder);
  // Loose has no languages to offer, so this waits until the bundles are open.
  Language::SetCurrent(Library::Find<Language>(options.Text("--language", "English")));
}

// The template in the middle of the picture, at the moment where the strip begins.
void Stage(const Template& shown, const Options& options, int height) {
  const double zoom = options.Number("--zoom", "0.5");
  Camera& camera = Node::Make("camera").Add<Camera>();
  camera.Owner().SetPosition({0, 0, -10});
  // Half of the visible height, in scene units of 100 interface units. At height 240 and zoom 0.5,
  // 120 pixels are 240 interface units, which makes 2.4.
  camera.orthographicSize = static_cast<float>(height / 2 / zoom / 100);
  Node &node = shown.Make(), *top = &node;
  if (node.GetBox() && !node.Get<Canvas>()) {  // a screen, or a part of one
    top = &Node::Make("canvas");
    top->Add<Canvas>();
    node.SetParent(top, Keep::LocalPlace);
  }
  // Gives canvases the camera's scale: at zoom 0.5, 100 interface units take 50 pixels, as one
  // scene unit does. `top` is the added canvas, or the template itself if it brings its own.
  top->Each<Canvas>([&](Canvas& canvas) { canvas.SetScaleFactor(static_cast<float>(zoom)); });
  // Runs in steps of a sixtieth, and a shorter last one for the rest. This comes before the state
  // is played, so --from moves along what begins by itself, while a state from --play still begins
  // with the first picture.
  for (double wait = options.Number("--from", "0"); wait > 0; wait -= 1.0 / 60) Frame::Run(std::min(wait, 1.0 / 60));
  const std::string state = options.Text("--play", "");
  if (state.empty()) return;
  Animator* animator = node.GetBelow<Animator>();
  if (!animator) throw MissingError("the template has no animator");
  animator->PlayFromStart(state);
}

Bitmap DrawStrip(Window& window, const Options& options, int width, int height) {
  const int frames = static_cast<int>(options.Number("--frames", "10"));
  // Ten pictures have nine gaps between them, so the last one shows the moment at --seconds
  // exactly. With a single picture, max avoids a division by zero.
  const double step = options.Number("--seconds", "1") / std::max(frames - 1, 1);
  // The cast stands first so that the whole product is computed as size_t, not as int.
  Bitmap strip{width * frames, height, std::vector<uint8_t>(static_cast<size_t>(width) * frames * height * 4)};
  Painter painter;
  DrawList list;
  for (int i = 0; i < frames; ++i) {
    // Ten pictures over one second are 1/9 s apart; that is 6.67 sixtieths, so 7 parts of 1/63 s.
    // A very short step still gets one part. The first picture gets a single frame of no length,
    // and so shows the beginning.
    const int parts = i == 0 ? 1 : std::max(1, static_cast<int>(std::lround(step * 60)));  // as smooth as in the game
    for (int part = 0; part < parts; ++part) Frame::Run(i == 0 ? 0 : step / parts);
    painter.Begin(width, height, PaletteColour(options.Text("--colour", "night")));
    DrawScene(painter, list);
    painter.End();
    // Has to happen in each round, between End and the next Begin, as the same window draws all
    // the pictures.
    Copy(window.Picture(), strip, i * width);
  }
  return strip;
}

int Draw(const std::string& file, const std::string& picture, const Options& options) {
  const int width = static_cast<int>(options.Number("--width", "240"));
  const int height = static_cast<int>(options.Number("--height", "240"));
  Window window("strip", width, height);
  Screen::SetSize({static_cast<float>(width), static_cast<float>(height)});
  OpenContent(options);
  const auto xml = Files::Read(file);
  if (!xml) throw MissingError("no file " + file);
  const auto shown = Template::Read("shown", *xml);
  Stage(*shown, options, height);
  Files::Write(fs::absolute(picture).string(), WritePng(DrawStrip(window, options, width, height)));
  // Runs while the window still exists, since that is destroyed only on return.
  Frame::Clear();
  // Problems in the template don't keep the picture from being written; only the exit code tells
  // of them.
  return shown->Problems().empty() ? 0 : 1;
}

}  // namespace

int main(int count, char** words) {
  // The program's name and both files make three. Too few words give 2, which tells a wrong call
  // from a failed drawing.
  if (count < 3) {
    std::fputs(kUse, stderr);
    return 2;
  }
  try {
    return Draw(words[1], words[2], Options(count, words));
  } catch (const std::exception& error) {
    std::fprintf(stderr, "%s\n", error.what());
    return 1;
  }
}
