// Holds every include line of src/ against the two tables of ARCHITECTURE.md.
#include <fnmatch.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <map>
#include <set>
#include <sstream>

namespace {

const std::filesystem::path kSourceFolder = HOUSE_SOURCES;

struct SourceModule {
  int row = 0;
  bool isFeature = false;
  std::set<std::string> uses;
};
using SourceModules = std::map<std::string, SourceModule>;

// The rows of the tables that are headed "floor" and "feature".
SourceModules ReadSourceModules() {
  SourceModules modules;
  std::ifstream file(kSourceFolder / "../ARCHITECTURE.md");
  std::string heading;
  for (std::string line; std::getline(file, line);) {
    if (!line.starts_with("|")) heading.clear();
    if (line.starts_with("| floor |") || line.starts_with("| feature |")) heading = line;
    if (heading.empty() || !line.starts_with("| `")) continue;
    SourceModule module{static_cast<int>(modules.size()), heading.starts_with("| feature"), {}};
    if (module.isFeature) {
      std::replace(line.begin(), line.end(), ',', ' ');
      std::istringstream lastCell(line.substr(line.rfind('|', line.size() - 2) + 1));
      for (std::string name; lastCell >> name && name != "|";) module.uses.insert(name);
    }
    modules[line.substr(3, line.find('/') - 3)] = module;
  }
  return modules;
}

// Each line of a feature's public.txt begins with a header's path, in which "*" stands for any text.
bool IsPublicHeader(const std::string& feature, const std::string& header) {
  std::ifstream file(kSourceFolder / feature / "public.txt");
  for (std::string line; std::getline(file, line);) {
    const std::string pattern = feature + "/" + line.substr(0, line.find(' '));
    if (fnmatch(pattern.c_str(), header.c_str(), 0) == 0) return true;
  }
  return false;
}

// Empty when the include is allowed.
std::string BrokenRule(const SourceModules& modules, const std::string& from, bool isHeader,
                       const std::string& header) {
  const std::string to = header.substr(0, header.find('/'));
  if (from == to || from == "app" || from == "main.cpp") return "";
  if (!modules.contains(from) || !modules.contains(to)) return "both folders need a row in ARCHITECTURE.md";
  const SourceModule &user = modules.at(from), &used = modules.at(to);
  const bool pointsDown = used.row < user.row;
  if (!user.isFeature || !used.isFeature) return pointsDown ? "" : "a floor includes only from the floors before it";
  if (!user.uses.contains(to)) return "ARCHITECTURE.md doesn't say that it uses " + to;
  if (!IsPublicHeader(to, header)) return "it is not in " + to + "/public.txt";
  return pointsDown || !isHeader ? "" : "a header includes only from the features before its own";
}

TEST(ArchitectureTest, EveryIncludeKeepsToTheTables) {
  const SourceModules modules = ReadSourceModules();
  std::map<std::string, std::set<std::string>> included;
  for (const auto& entry : std::filesystem::recursive_directory_iterator(kSourceFolder)) {
    const std::string ending = entry.path().extension().string();
    if (ending != ".h" && ending != ".cpp") continue;
    const std::string folder = entry.path().lexically_relative(kSourceFolder).begin()->string();
    std::ifstream file(entry.path());
    for (std::string line; std::getline(file, line);) {
      constexpr std::string_view kInclude = "#include \"";
      if (!line.starts_with(kInclude)) continue;
      const std::string header = line.substr(kInclude.size(), line.find('"', kInclude.size()) - kInclude.size());
      EXPECT_EQ(BrokenRule(modules, folder, ending == ".h", header), "") << entry.path() << ": " << line;
      included[folder].insert(header.substr(0, header.find('/')));
    }
  }
  for (const auto& [name, module] : modules) {
    for (const std::string& used : module.uses)
      EXPECT_TRUE(included[name].contains(used)) << name << " uses no " << used;
  }
}

TEST(ArchitectureTest, TheRulesRefuseWhatTheyShould) {
  const SourceModules modules{{"board", {0, false, {}}}, {"wallet", {1, true, {"level"}}}, {"level", {2, true, {}}}};
  EXPECT_EQ(BrokenRule(modules, "wallet", false, "level/play/LevelPlay.h"), "");
  EXPECT_NE(BrokenRule(modules, "wallet", true, "level/play/LevelPlay.h"), "") << "a header, upwards";
  EXPECT_NE(BrokenRule(modules, "wallet", false, "level/play/LevelMetrics.h"), "") << "not public";
  EXPECT_NE(BrokenRule(modules, "level", false, "wallet/Installation.h"), "") << "not listed";
  EXPECT_NE(BrokenRule(modules, "board", false, "level/play/LevelPlay.h"), "") << "a floor, upwards";
}

}  // namespace
