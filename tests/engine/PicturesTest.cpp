/*
 * Writes small picture files into a folder of its own and checks when they are decoded, in which
 * size, how long they are kept and what is shown meanwhile. Show puts an Image on a canvas,
 * DrawFrames runs frames and paints the scene in each, and the bytes in use or pixels near the
 * middle of the window tell the result. Decoding is synchronous unless a test turns that off, so
 * one frame is enough to bring a picture.
 */
#include <unistd.h>

#include <filesystem>
#include <thread>

#include "engine/assets/Pictures.h"
#include "engine/base/Files.h"
#include "engine/base/Log.h"
#include "engine/draw/DrawList.h"
#include "engine/draw/Window.h"
#include "tests/engine/InterfaceTest.h"
#include "tests/engine/TestErrors.h"
#include "tests/engine/TestPictures.h"

namespace Corvana::Engine {
namespace {

constexpr size_t kThumbnailBytes = 96 * 128 * 4;

// The pictures "p0" to "p5" are 384 x 512: red above, blue below.
class PicturesTest : public InterfaceTest {
 protected:
  PicturesTest() {
    Files::SetFolders(folder.string(), folder.string());
    const std::string file = TwoColourWebP(384, 512);
    for (int i = 0; i < 6; ++i) Files::Write(PathOf("p" + std::to_string(i)), file);
    Files::Write(PathOf("cut"), file.substr(0, file.size() / 2));
    Pictures::SetSynchronous(true);
  }
  ~PicturesTest() override { std::filesystem::remove_all(folder); }
  static std::string PathOf(const std::string& name) { return Files::AssetPath("pictures/" + name + ".webp"); }

  Image& Show(const std::string& name, Vec2 size, Vec2 at = {}) {
    Image& image = Place(name, *canvases[0], at, size).Add<Image>();
    image.ShowPicture(name);
    return image;
  }
  void DrawFrames(int count) {
    for (int i = 0; i < count; ++i) {
      Frame::Run(0.02, [this] {
        painter.Begin(720, 1280, {0, 0, 0, 1});
        DrawScene(painter, list);
        painter.End();
      });
    }
  }
  char ColourInTheMiddle(const Window& window, int above = 0) {
    DrawFrames(1);
    const Bitmap screen = window.Picture();
    const uint8_t* pixel = screen.At(360, 640 - above);
    return pixel[0] > 200 ? 'r' : pixel[1] > 200 ? 'g' : pixel[2] > 200 ? 'b' : '-';
  }

  // The process id keeps runs at the same time apart, which matters because the destructor removes
  // the whole folder.
  const std::filesystem::path folder =
      std::filesystem::temp_directory_path() / ("heartline-loose-pictures-" + std::to_string(getpid()));
  Painter painter;
  DrawList list;
};

TEST_F(PicturesTest, OnlyWhatIsNearTheScreenIsDecodedAndInTheSizeShown) {
  Image& thumbnail = Show("p0", {96, 128});
  Show("p0", {90, 120});
  Show("p1", {384, 512}, {0, -3000});
  DrawFrames(1);
  EXPECT_EQ(Pictures::BytesInUse(), kThumbnailBytes);
  thumbnail.Owner().SetScale(8);  // never larger than its file
  DrawFrames(1);
  // Eight times 96 would be 768 wide, but the file has only 384 x 512. The thumbnail stays, since
  // the second image still shows it.
  EXPECT_EQ(Pictures::BytesInUse(), kThumbnailBytes + 384 * 512 * 4);
}

TEST_F(PicturesTest, TheBudgetDropsWhatWasSeenLongestAgoButNothingOnTheScreen) {
  Pictures::SetBudget(3 * kThumbnailBytes);
  // Weak pointers keep nothing alive, so expired tells what the budget dropped. p0 is asked for
  // again before p3 comes, which leaves p1 as the one unseen for longest.
  std::map<std::string, std::weak_ptr<Texture>> textures;
  for (const char* name : {"p0", "p1", "p2", "p0", "p3"}) {
    textures[name] = Pictures::Request(name, 96);
    Frames(3);
  }
  for (const auto& [name, texture] : textures) EXPECT_EQ(texture.expired(), name == "p1") << name;

  for (int i = 0; i < 6; ++i) Show("p" + std::to_string(i), {96, 128});
  DrawFrames(5);
  EXPECT_EQ(Pictures::BytesInUse(), 6 * kThumbnailBytes);
  canvases[0]->SetActive(false);
  DrawFrames(3);
  EXPECT_EQ(Pictures::BytesInUse(), 3 * kThumbnailBytes);
}

TEST_F(PicturesTest, APictureComesFromTheWorkerAndAgainAfterALostContext) {
  const Window window("pictures", 720, 1280);
  Pictures::SetSynchronous(false);
  Image& image = Show("p0", {384, 512});
  const auto comes = [&] {
    // The worker gets at least 2000 * 5 ms, ten seconds, before the test gives up.
    for (int i = 0; i < 2000 && Pictures::BytesInUse() == 0; ++i) {
      std::this_thread::sleep_for(std::chrono::milliseconds(5));
      DrawFrames(1);
    }
    DrawFrames(8);
    return ColourInTheMiddle(window, 100) == 'r' && ColourInTheMiddle(window, -100) == 'b';
  };
  EXPECT_EQ(ColourInTheMiddle(window, 100), '-');
  EXPECT_TRUE(comes());
  Window::LoseGraphicsContext();
  DrawFrames(1);
  EXPECT_TRUE(comes());

  image.Owner().SetSize({384, 100});  // a strip of it, around the focus
  image.pictureFocus = {0.5f, 1};
  // A focus at the top makes the whole strip red. Taken from the picture's middle, it would be
  // blue here.
  EXPECT_EQ(ColourInTheMiddle(window, -40), 'r');
  image.ShowPicture("p1");
  EXPECT_EQ(ColourInTheMiddle(window), '-') << "the last picture must not stand for the next";
}

TEST_F(PicturesTest, AMissingOrDamagedPictureShowsThePlaceholderAndIsLoggedOnce) {
  ExpectError("is missing or damaged");
  const Window window("pictures", 720, 1280);
  int errors = 0;
  Log::SetListener([&](Log::Level level, std::string_view) { errors += level == Log::Level::Error; });
  Image& image = Show("p0", {384, 512});
  const uint8_t green[] = {0, 255, 0, 255};
  image.SetTexture(Texture::Make(1, 1, green));
  // The third name leads to a file that exists, and is refused all the same. Each name is drawn
  // for three frames, so an error per frame would give more than 3.
  for (const char* name : {"none", "cut", "../pictures/p0", ""}) {
    image.ShowPicture(name);
    DrawFrames(2);
    EXPECT_EQ(ColourInTheMiddle(window, 100), 'g') << name;
    EXPECT_FALSE(Pictures::Exists(name));
  }
  EXPECT_EQ(errors, 3);
  // The listener refers to a local variable and must not outlive it.
  Log::SetListener(nullptr);
}

}  // namespace
}  // namespace Corvana::Engine
