// The services of the second port.
#pragma once

#include "data/tidemark/SyncRecord.h"
#include "services/Backend.h"
#include "services/http/Routes.h"

namespace Corvana::Services {

// GET /time/Default.aspx    whole seconds since 1970
// GET /version/Switch.aspx  the setting versionSwitch
// GET /probe                a page that says that there is a connection
// GET /country              {"country_code": ...}
void AddStatusPages(Routes& routes, Backend& backend);

// One tree of JSON for each device. As at the game server, who knows a device's id is that device.
// GET, PUT or DELETE /realtime/users/DEVICE/any/path, each name percent-encoded. Where there is nothing, GET says null.
void AddRealtimeDatabase(Routes& routes, Backend& backend);

// GET /social/ID?fields=first_name    {"first_name": ...}
// GET /social/ID/picture              a PNG file
// The people are those of platform/social/StandInPeople.h.
void AddSocialNetwork(Routes& routes);

// GET and POST /tidemark/TidemarkService.aspx, as data/tidemark/SyncServerREST.cpp asks. It begins with the levels
// among the game's files, and isn't there without them. Only the listed level editors may push.
void AddTableSync(Routes& routes, Backend& backend, const std::string& assetFolder);
void ChangeLevelData(Backend& backend, const Casual::SyncRecord& record);  // a row whose first column is its key

// GET /developers?action=login    {"loginFailed": false, "userGUID": ...} for those who are listed (Developers.h)
void AddDevelopers(Routes& routes, Backend& backend);

}  // namespace Corvana::Services
