// Plain requests to the game's own back end, as Game::Instance().RESTWrapper(). Each is answered once, on the main
// thread, with an envelope that is no strict JSON:   {err:false,data:BODY}   or   {err:"ERROR",data:false}
// There is no time limit.
#pragma once

#include <optional>

#include "engine/assets/Bundle.h"
#include "engine/net/WebRequest.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class RESTWrapper : public StagioBaseComponent {
 public:
  using Callback = std::function<void(const std::string& envelope)>;  // may be none
  void GET(const std::string& url, Callback callback);
  std::shared_ptr<WebRequest> POST(const std::string& url, const WebRequest::Form& post, Callback callback);
  static std::optional<std::string> DataOf(std::string_view envelope);  // the body; none for a failure

  // These get what was downloaded, or else none and the envelope of the failure.
  template <class T>
  using Download = std::function<void(std::shared_ptr<T>, const std::string& failure)>;
  void GETTexture(const std::string& url, Download<Texture> callback);
  template <class T>  // out of a bundle; without a name its first asset of the kind
  void GETAsset(const std::string& url, const std::string& assetName, Download<const T> callback);

 private:
  template <class T>
  void Fetch(const std::string& url, std::function<std::shared_ptr<T>(const std::string&)> make, Download<T> callback);
  void Send(std::shared_ptr<WebRequest> request, Callback callback);
  static Steplet Await(std::shared_ptr<WebRequest> request, std::function<void(const WebRequest&)> onDone);
  static std::string Failure(const std::string& error);
  static void WithBundle(const std::string& bytes, const std::function<void(Bundle&)>& use);
};

// Tokens for the back end's services, which can read them until they run out.
namespace RESTAuthentication {

std::string CreateToken(const std::string& userID, int timeOutInMinutes, std::string_view password);

}

// --- How it works ---------------------------------------------------------------------------------------------------

template <class T>
void RESTWrapper::Fetch(const std::string& url, std::function<std::shared_ptr<T>(const std::string&)> make,
                        Download<T> callback) {
  StartSteplet(Await(WebRequest::Get(url), [make, callback](const WebRequest& request) {
    std::shared_ptr<T> made;
    std::string error = request.Error();
    try {
      if (error.empty()) made = make(request.Answer());
    } catch (const GameError& thrown) {
      error = thrown.what();
    }
    if (callback) callback(made, made ? "" : Failure(error));
  }));
}

template <class T>
void RESTWrapper::GETAsset(const std::string& url, const std::string& assetName, Download<const T> callback) {
  const auto take = [assetName](const std::string& bytes) {
    std::vector<std::shared_ptr<const T>> assets;
    WithBundle(bytes, [&](Bundle& bundle) {
      assets = assetName.empty() ? bundle.LoadAll<T>() : std::vector{bundle.Load<T>(assetName)};
    });
    if (assets.empty() || !assets.front()) throw MissingError("the bundle has no asset " + assetName);
    return assets.front();
  };
  Fetch<const T>(url, take, std::move(callback));
}

}  // namespace Corvana::Casual
