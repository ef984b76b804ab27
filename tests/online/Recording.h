// exchanges.jsonl: what a real game server (Nakama 3.40.0) was asked and what it answered, one exchange or socket
// message a line. Both our client and our own server are held against it.
#pragma once

#include <regex>
#include <sstream>

#include "engine/base/Files.h"
#include "online/nakama/NakamaJson.h"

namespace Corvana::Casual {

// The lines of the cases whose names match. "<129 x>" becomes that many letters.
inline std::vector<Engine::Data> Recorded(const std::string& cases) {
  std::istringstream file(Engine::Files::Read(GAME_SERVER_RECORDING).value());
  const std::regex wanted(cases), letters("<(\\d+) x>");
  std::vector<Engine::Data> lines;
  for (std::string line; std::getline(file, line);) {
    if (!std::regex_match(NakamaJson::Text(Engine::Data::FromJson(line), "case"), wanted)) continue;
    if (std::smatch found; std::regex_search(line, found, letters)) {
      line = found.prefix().str() + std::string(std::stoul(found[1]), 'x') + found.suffix().str();
    }
    lines.push_back(Engine::Data::FromJson(line));
  }
  return lines;
}

// Who played in it.
inline const std::string kRecordedUserA = "edc6dc32-c9b1-4cc5-90a6-a29e8332fecc";
inline const std::string kRecordedUserB = "adfdb251-ae7c-45d9-8515-2c672144c2e5";
inline const std::string kRecordedUserC = "9673bee7-4a53-4917-95a6-c1a99fe63355";

}  // namespace Corvana::Casual
