// A test with a game's folders of its own: a fresh installation with real files, and a clock that stands still.
#pragma once

#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>
#include <string>

#include "engine/base/Dates.h"
#include "engine/base/Files.h"
#include "engine/base/Preferences.h"
#include "engine/base/Secrets.h"

namespace Corvana::Casual {

class DataTest : public testing::Test {
 protected:
  DataTest() {
    const auto* test = testing::UnitTest::GetInstance()->current_test_info();
    folder = testing::TempDir() + "heartline-" + test->name() + "-" + std::to_string(getpid());
    std::filesystem::remove_all(folder);
    std::filesystem::create_directories(folder + "/assets");
    std::filesystem::create_directories(folder + "/player");
    Engine::Files::SetFolders(folder + "/assets", folder + "/player");
    Engine::DeviceClock::Set([this] { return Engine::UtcTime::FromUnix(now); });
    StartAgain();
  }
  ~DataTest() override {
    Engine::DeviceClock::Set(nullptr);
    StartAgain();
    std::filesystem::remove_all(folder);
  }

  // What a start of the app after a kill finds: only what is on the disk.
  static void StartAgain() {
    Engine::Preferences::Forget();
    Engine::Secrets::Forget();
  }

  std::string folder;
  int64_t now = 1'800'000'000;
};

}  // namespace Corvana::Casual
