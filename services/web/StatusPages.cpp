#include "services/web/WebServices.h"

namespace Corvana::Services {

void AddStatusPages(Routes& routes, Backend& backend) {
  routes.Add("GET", "/time/Default.aspx",
             [&](const Request&) { return Response{.body = std::to_string(backend.Now().Unix())}; });
  routes.Add("GET", "/version/Switch.aspx",
             [&](const Request&) { return Response{.body = backend.settings.versionSwitch}; });
  routes.Add("GET", "/probe", [](const Request&) { return Response{.body = "Heartline's services are here.\n"}; });
  routes.Add("GET", "/country", [&](const Request&) {
    return Response::Json(Data::Members{{"country_code", backend.settings.countryCode}});
  });
}

}  // namespace Corvana::Services
