#include "data/player/GameSparksPlayer.h"
#include "engine/draw/Bitmap.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "online/social/FacebookImageCache.h"
#include "tests/data/DataTest.h"

namespace Corvana::Casual {
namespace {

std::string PngOf(int width, int height) {
  return WritePng({width, height, std::vector<uint8_t>(static_cast<size_t>(width) * height * 4, 255)});
}

using ProfilePictures = DataTest;

TEST_F(ProfilePictures, OnlyPlainIdsNameFilesAndOnlySmallPicturesCount) {
  std::string pretendsToBeHuge = PngOf(8, 8);
  pretendsToBeHuge[17] = 1;  // 65544 pixels wide
  const struct {
    std::string id, file;
    bool isShown, isKept;
  } cases[] = {{"1001", PngOf(160, 160), true, true},
               {"../1002", PngOf(160, 160), true, false},
               {"..", PngOf(160, 160), true, false},
               {"a\\b", PngOf(160, 160), true, false},
               {"1003", "no picture", false, false},
               {"1004", PngOf(1025, 1), false, false},
               {"1005", pretendsToBeHuge, false, false},
               {"1006", PngOf(8, 8) + std::string(FacebookImageCache::kMostBytes, ' '), false, false}};
  size_t files = 0;
  for (const auto& one : cases) {
    std::optional<FacebookImageCache> cache(std::in_place);
    cache->AddImage(one.id, one.file);
    bool isShown = false;
    cache->GetImage(one.id, [&](const auto& picture) { isShown = picture != nullptr; });
    EXPECT_EQ(isShown, one.isShown) << one.id;
    cache.reset();  // which waits for its files
    files += one.isKept;
    EXPECT_EQ(Files::List(Files::PlayerPath("FacebookImageCache")).size(), files) << one.id;
  }
  EXPECT_FALSE(Files::Exists(Files::PlayerPath("1002.png")));

  FacebookImageCache nextRun;
  int width = 0;
  nextRun.GetImage("1001", [&](const auto& picture) { width = picture->Width(); });
  EXPECT_EQ(width, 160) << "from its file";
}

TEST(SizeOfImage, ReadsHeadersAlone) {
  EXPECT_EQ(SizeOfImage(PngOf(7, 300).substr(0, 24)), std::pair(7, 300));
  const std::string jpeg("\xff\xd8\xff\xe0\x00\x04\x01\x02\xff\xc0\x00\x11\x08\x01\x02\x00\x03", 17);
  EXPECT_EQ(SizeOfImage(jpeg), std::pair(3, 258));
  for (const std::string& broken :
       {std::string(), jpeg.substr(0, 12), std::string("\xff\xd8\xff\xe0\x00\x00\xff\xff", 8)}) {
    EXPECT_EQ(SizeOfImage(broken), std::pair(0, 0));
  }
}

}  // namespace
}  // namespace Corvana::Casual
