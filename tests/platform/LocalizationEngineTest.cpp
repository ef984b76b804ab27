#include <filesystem>

#include "engine/assets/BundleFile.h"
#include "engine/assets/Resources.h"
#include "engine/base/Files.h"
#include "platform/LocalizationEngine.h"
#include "tests/engine/TestErrors.h"
#include "tests/foundation/FoundationTest.h"

namespace Corvana::Casual {
namespace {

class LocalizationEngineTest : public FoundationTest {
 protected:
  LocalizationEngineTest()
      : folder(std::filesystem::temp_directory_path() / ("languages-" + std::to_string(getpid()))) {
    Resources::Forget();  // an earlier test's
    Files::SetFolders(folder.string(), folder.string());
    const std::string english = CompressPart(std::string("coins\0{0:n0} coins\0", 19), 1);
    const std::string spanish = CompressPart(std::string("coins\0{0:n0} monedas\0", 21), 1);
    BundleIndex index;
    index.assets.push_back({"English", "language", {0, static_cast<int64_t>(english.size())}});
    index.assets.push_back(
        {"Spanish", "language", {static_cast<int64_t>(english.size()), static_cast<int64_t>(spanish.size())}});
    Files::Write((folder / "Resources/resources").string(), WriteBundle(index, {english, spanish}));
  }
  ~LocalizationEngineTest() override {
    Resources::Forget();
    std::filesystem::remove_all(folder);
  }

  std::filesystem::path folder;
};

TEST_F(LocalizationEngineTest, SpeaksTheLanguageThatIsSet) {
  ExpectError("no text gems");
  LocalizationEngine texts;
  int changes = 0;
  const Lifetime listening;
  texts.OnLanguageChanged.Add(&listening, [&] { ++changes; });
  EXPECT_EQ(texts.CurrentLanguage(), "English");
  EXPECT_EQ(texts.Get("coins", 1500), "1,500 coins");

  texts.SetCurrentLanguage("Spanish");
  EXPECT_EQ(texts.Get("coins", 1500), "1.500 monedas");
  EXPECT_EQ(texts.Get("gems"), "");
  texts.SetCurrentLanguage("Spanish");
  EXPECT_EQ(changes, 2) << "also when it was spoken already";
  texts.SetCurrentLanguage("Klingon");
  EXPECT_EQ(texts.CurrentLanguage(), "Spanish");
}

}  // namespace
}  // namespace Corvana::Casual
