// Remote configuration. It lies in folders of readable files, at any depth: KEY.json holds a key's value, and
// NAME.schedule makes keys whose dates move on (Schedule.h).
#pragma once

#include <map>
#include <string>
#include <vector>

#include "services/Backend.h"
#include "services/http/Routes.h"

namespace Corvana::Services {

// Every key with its text; of two folders the later one wins. Texts are handed on as they are, since judging them is
// the game's affair. A schedule that can't be read is logged and left out.
std::map<std::string, std::string> ReadConfiguration(const std::vector<std::string>& folders, UtcTime now);

// GET /config  {"KEY": "its text", ...}, read anew for each request: the shipped folder, then "config" in the services'
// own, where a developer can try values out. "?without=KEY,KEY" leaves some out: the game takes their defaults.
void AddConfiguration(Routes& routes, Backend& backend, const std::string& shippedFolder);

}  // namespace Corvana::Services
