#include "online/RESTWrapper.h"

#include "engine/base/AES.h"
#include "engine/base/Base64.h"
#include "engine/base/Dates.h"
#include "engine/base/Files.h"
#include "foundation/AppSettings.h"

namespace Corvana::Casual {

COMPONENT(RESTWrapper)

namespace {

constexpr std::string_view kSuccessStart = "{err:false,data:";

}  // namespace

void RESTWrapper::GET(const std::string& url, Callback callback) { Send(WebRequest::Get(url), std::move(callback)); }

std::shared_ptr<WebRequest> RESTWrapper::POST(const std::string& url, const WebRequest::Form& post, Callback callback) {
  const std::shared_ptr<WebRequest> request = WebRequest::Post(url, post);
  Send(request, std::move(callback));
  return request;
}

void RESTWrapper::GETTexture(const std::string& url, Download<Texture> callback) {
  Fetch<Texture>(url, Texture::FromImage, std::move(callback));
}

void RESTWrapper::Send(std::shared_ptr<WebRequest> request, Callback callback) {
  StartSteplet(Await(std::move(request), [callback](const WebRequest& done) {
    if (!callback) return;
    callback(done.Error().empty() ? std::string(kSuccessStart) + done.Answer() + "}" : Failure(done.Error()));
  }));
}

Steplet RESTWrapper::Await(std::shared_ptr<WebRequest> request, std::function<void(const WebRequest&)> onDone) {
  co_await Until([&] { return request->IsDone(); });
  onDone(*request);
}

std::string RESTWrapper::Failure(const std::string& error) { return "{err:\"" + error + "\",data:false}"; }

std::optional<std::string> RESTWrapper::DataOf(std::string_view envelope) {
  if (!envelope.starts_with(kSuccessStart) || !envelope.ends_with('}')) return std::nullopt;
  return std::string(envelope.substr(kSuccessStart.size(), envelope.size() - kSuccessStart.size() - 1));
}

// Bundles are read from files. The next download takes this one's place.
void RESTWrapper::WithBundle(const std::string& bytes, const std::function<void(Bundle&)>& use) {
  const std::string path = Files::PlayerPath("downloaded-bundle");
  Files::Write(path, bytes);
  use(*Bundle::Read(path));
}

// With the salt and the initial vector that the services know, not with this installation's own.
std::string RESTAuthentication::CreateToken(const std::string& userID, int timeOutInMinutes,
                                            std::string_view password) {
  const UtcTime timeOut = DeviceClock::UtcNow() + std::chrono::minutes(timeOutInMinutes);
  const InstalledSettings& settings = AppSettings::Installed();
  return Base64::Encode(AES::Encrypt(userID + ";;" + std::to_string(timeOut.FileTime()), password, settings.serviceSalt,
                                     settings.serviceInitialVector));
}

}  // namespace Corvana::Casual
