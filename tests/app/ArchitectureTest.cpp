// Holds every include line of src/ against the table of ARCHITECTURE.md.
#include <fnmatch.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <string>
#include <vector>

namespace {

// The build must define HOUSE_SOURCES as the path of src/. ARCHITECTURE.md is looked for one
// folder above it.
const std::filesystem::path kSourceFolder = HOUSE_SOURCES;

// The folders of the table that is headed "folder", from the top.
std::vector<std::string> ReadHouseOrder() {
  std::vector<std::string> folders;
  std::ifstream file(kSourceFolder / "../ARCHITECTURE.md");
  bool isTable = false;
  for (std::string line; std::getline(file, line);) {
    // The table begins at its heading and ends at the first line without a leading bar, so other
    // tables in the document are passed over.
    isTable = line.starts_with("| folder |") || (isTable && line.starts_with("|"));
    // Takes what stands between the backtick and the first slash: "| `board/` |" gives "board".
    // The heading and the ruling below it have no backtick and drop out.
    if (isTable && line.starts_with("| `")) folders.push_back(line.substr(3, line.find('/') - 3));
  }
  return folders;
}

// Each line of a feature's public.txt begins with a header's path, in which "*" stands for any text. Without that file
// all headers are public.
bool IsPublicHeader(const std::string& feature, const std::string& header) {
  std::ifstream file(kSourceFolder / feature / "public.txt");
  if (!file) return true;
  for (std::string line; std::getline(file, line);) {
    const std::string pattern = feature + "/" + line.substr(0, line.find(' '));
    // Without flags "*" matches slashes too, so one pattern can cover subfolders.
    if (fnmatch(pattern.c_str(), header.c_str(), 0) == 0) return true;
  }
  return false;
}

// Empty when the include is allowed.
std::string BrokenRule(const std::vector<std::string>& order, const std::string& from, const std::string& header) {
  const std::string to = header.substr(0, header.find('/'));
  if (from == to || from == "app" || from == "main.cpp") return "";
  const auto user = std::ranges::find(order, from), used = std::ranges::find(order, to);
  if (user == order.end() || used == order.end()) return "both folders need a row in ARCHITECTURE.md";
  // A folder may use only those in rows above its own. With board, wallet, level, "level" at 2 may
  // use "wallet" at 1, but not the other way round.
  if (used > user) return to + " stands below " + from + " in ARCHITECTURE.md";
  return IsPublicHeader(to, header) ? "" : "it is not in " + to + "/public.txt";
}

TEST(ArchitectureTest, EveryIncludeKeepsToTheOrder) {
  const std::vector<std::string> order = ReadHouseOrder();
  for (const auto& entry : std::filesystem::recursive_directory_iterator(kSourceFolder)) {
    const std::string ending = entry.path().extension().string();
    if (ending != ".h" && ending != ".cpp") continue;
    const std::filesystem::path path = entry.path().lexically_relative(kSourceFolder);
    std::ifstream file(entry.path());
    for (std::string line; std::getline(file, line);) {
      constexpr std::string_view kInclude = "#include \"";
      if (!line.starts_with(kInclude)) continue;
      // The opening text has 10 characters. In #include "a/B.h" the closing quote is at 15, which
      // leaves 5 for the path.
      const std::string header = line.substr(kInclude.size(), line.find('"', kInclude.size()) - kInclude.size());
      // If the table could not be read, the order is empty and includes between two features are
      // refused, so the test cannot pass for want of rules.
      EXPECT_EQ(BrokenRule(order, path.begin()->string(), header), "") << path << ": " << line;
    }
  }
}

TEST(ArchitectureTest, TheRulesRefuseWhatTheyShould) {
  // The order is made up, but what is public comes from the real public.txt of wallet.
  const std::vector<std::string> order{"board", "wallet", "level"};
  EXPECT_EQ(BrokenRule(order, "level", "wallet/Wallet.h"), "");
  EXPECT_NE(BrokenRule(order, "wallet", "level/play/LevelPlay.h"), "") << "pointing down";
  EXPECT_NE(BrokenRule(order, "level", "wallet/Installation.h"), "") << "not public";
  EXPECT_NE(BrokenRule(order, "level", "nowhere/Wallet.h"), "") << "not in the table";
}

}  // namespace
