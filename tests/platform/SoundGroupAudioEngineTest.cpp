#include <chrono>
#include <filesystem>
#include <thread>

#include "engine/assets/BundleFile.h"
#include "engine/assets/BundleManifest.h"
#include "engine/base/Files.h"
#include "engine/sound/SoundFile.h"
#include "foundation/AssetBundleManager.h"
#include "platform/SoundGroupAudioEngine.h"
#include "tests/engine/TestErrors.h"
#include "tests/foundation/FoundationTest.h"

namespace Corvana::Casual {
namespace {

// A tenth of a second of silence, one byte for each sample.
std::string Wave() {
  std::string wave("RIFF\x44\x03\0\0WAVEfmt \x10\0\0\0\x01\0\x01\0\x40\x1f\0\0\x40\x1f\0\0\x01\0\x08\0data\x20\x03\0\0",
                   44);
  return wave.append(800, '\x80');
}

class SoundGroupAudioEngineTest : public FoundationTest {
 protected:
  SoundGroupAudioEngineTest()
      : folder(std::filesystem::temp_directory_path() / ("sounds-" + std::to_string(getpid()))) {
    BundleManifest manifest;
    manifest.bundles = {{"ingame", {}, "1"}};
    Write("Android", "AssetBundleManifest", "json", WriteRecord(manifest).ToJson());
    Write("ingame", "sfx-pop", "sound", SoundFile{{}, {Wave()}}.Write());
    AssetBundleManager::SetBaseDownloadingURL(folder.string() + "/");
    AssetBundleManager::Initialize("Android");
    Await(AssetBundleManager::IsInitialized);
  }
  ~SoundGroupAudioEngineTest() override { std::filesystem::remove_all(folder); }

  void Write(const std::string& bundle, const std::string& name, const std::string& ending,
             const std::string& content) {
    BundleIndex index;
    const std::string part = CompressPart(content, 1);
    index.assets.push_back({name, ending, {0, static_cast<int64_t>(part.size())}});
    Files::Write((folder / bundle).string(), WriteBundle(index, {part}));
  }
  template <class Condition>
  static void Await(Condition condition) {
    for (int i = 0; i < 2000 && !condition(); ++i) {
      std::this_thread::sleep_for(std::chrono::milliseconds(1));
      Frames(1);
    }
    ASSERT_TRUE(condition());
  }

  std::filesystem::path folder;
};

TEST_F(SoundGroupAudioEngineTest, ASetCanBePlayedUntilItIsRemoved) {
  ExpectError("no sound sfx-pop");
  SoundGroupAudioEngine engine;
  IAudioEngine& audio = engine;
  int ended = 0;
  const auto play = [&] { audio.PlaySound("sfx-pop", [&] { ++ended; }); };
  play();
  EXPECT_EQ(ended, 1);  // nothing to play yet: nobody waits

  EXPECT_FALSE(audio.LoadAudioClips("audio/ingame", "ingame"));
  AssetBundleManager::LoadAssetBundleAsync("ingame");
  Await([&] { return audio.LoadAudioClips("audio/ingame", "ingame", true); });
  EXPECT_TRUE(audio.ContainsAudioClips("audio/ingame"));
  EXPECT_EQ(AssetBundleManager::GetLoadedAssetBundle("ingame"), nullptr);
  EXPECT_TRUE(audio.LoadAudioClips("audio/ingame", "ingame"));  // there already, though its bundle is gone

  play();
  EXPECT_TRUE(audio.IsSoundGroupPlaying("sfx-pop"));
  Frames(3);
  EXPECT_NEAR(audio.GetPlayedPercentage("pop"), 0.6, 0.01);
  Frames(3);
  EXPECT_EQ(ended, 2);

  audio.PlaySoundAndForget("sfx-pop", 1, {}, 0, "", Time::Real() + 10);
  Frames(30);
  EXPECT_TRUE(audio.IsSoundGroupPlaying("sfx-pop")) << "it waits for its time";
  audio.StopAllOfSound("sfx-pop");

  play();
  audio.RemoveAudioClips("audio/ingame");
  EXPECT_FALSE(audio.IsSoundGroupPlaying("sfx-pop"));
  EXPECT_FALSE(audio.ContainsAudioClips("audio/ingame"));
  Frames(1);
  EXPECT_EQ(ended, 3);
}

}  // namespace
}  // namespace Corvana::Casual
