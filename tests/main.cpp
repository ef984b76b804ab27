// Starts the tests of every floor.
#include <gtest/gtest.h>

#include <cstdlib>
#include <filesystem>

#include "tests/engine/TestErrors.h"
#include "tests/engine/TestProgram.h"

namespace {

class FailOnLoggedErrors : public testing::EmptyTestEventListener {
  void OnTestStart(const testing::TestInfo&) override { Corvana::Engine::LoggedErrors::Watch(); }
  void OnTestEnd(const testing::TestInfo& test) override {
    using namespace Corvana::Engine::LoggedErrors;
    const std::string problems = TakeUnexpected() + (test.result()->Skipped() ? "" : Missed());
    if (!problems.empty()) ADD_FAILURE_AT(test.file(), test.line()) << problems << "(see tests/engine/TestErrors.h)";
  }
};

}  // namespace

int main(int count, char** arguments) {
  Corvana::Engine::StartUnattended();
  // Tests run side by side: each process has a temporary folder of its own.
  std::string folder = (std::filesystem::temp_directory_path() / "heartline-test-XXXXXX").string();
  if (!mkdtemp(folder.data())) return 1;
  setenv("TMPDIR", folder.c_str(), 1);

  testing::InitGoogleTest(&count, arguments);
  testing::UnitTest::GetInstance()->listeners().Append(new FailOnLoggedErrors);
  const int result = RUN_ALL_TESTS();
  std::filesystem::remove_all(folder);
  return result;
}
