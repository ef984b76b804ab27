#include <gtest/gtest.h>

#include <filesystem>

#include "engine/base/Errors.h"
#include "engine/base/Files.h"
#include "engine/video/FilmReader.h"
#include "engine/video/WebM.h"

namespace Corvana::Engine {
namespace {

constexpr const char* kFilm = "assets/videoCg/animCg1.webm";

class FilmTest : public testing::Test {
 protected:
  FilmTest() { FilmReader::SetWaiting(true); }
  ~FilmTest() override { FilmReader::SetWaiting(false); }
};

TEST_F(FilmTest, ItMovesAndBeginsAgain) {
  const std::string file = Files::Read(kFilm).value();
  const double seconds = WebM::Read(file).seconds;
  FilmReader film(kFilm);
  ASSERT_TRUE(film.IsReady());
  Bitmap first, later, again;
  EXPECT_TRUE(film.Take(0, first));
  EXPECT_FALSE(film.Take(0, again)) << "nothing new is due";
  EXPECT_TRUE(film.Take(seconds / 2, later));
  EXPECT_TRUE(film.Take(seconds, again));
  EXPECT_EQ(first.pixels.size(), static_cast<size_t>(first.width) * first.height * 4);
  EXPECT_NE(first.pixels, later.pixels);
  EXPECT_EQ(first.pixels, again.pixels);
}

TEST_F(FilmTest, ADamagedFileIsAnErrorAndNothingWorse) {
  const std::string file = Files::Read(kFilm).value();
  std::string scratched = file;
  for (size_t at = 5000; at < scratched.size(); at += 997) scratched[at] = static_cast<char>(scratched[at] ^ 0x5a);
  for (const std::string& damaged : {std::string(), std::string("no film at all"), file.substr(0, 40),
                                     file.substr(0, 4000), file.substr(0, file.size() / 2), std::string(200, '\x1a'),
                                     std::string("\x1a\x45\xdf\xa3\x01\xff\xff\xff\xff\xff\xff\xff", 12)})
    EXPECT_THROW(WebM::Read(damaged), FormatError) << damaged.size();

  const std::string path = (std::filesystem::temp_directory_path() / "scratched.webm").string();
  Files::Write(path, scratched);
  FilmReader film(path);
  Bitmap picture;
  for (double at = 0; at < 20 && film.Error().empty(); at += 0.5) film.Take(at, picture);  // whatever it still shows
  FilmReader missing("assets/videoCg/none.webm");
  EXPECT_FALSE(missing.IsReady());
  EXPECT_NE(missing.Error(), "");
  std::filesystem::remove(path);
}

}  // namespace
}  // namespace Corvana::Engine
