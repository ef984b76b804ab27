#include "platform/social/FacebookEngine.h"

#include "engine/base/Data.h"
#include "engine/base/Log.h"
#include "engine/base/Preferences.h"
#include "engine/net/WebRequest.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "platform/social/ModalSocialNetworkBehaviour.h"

namespace Corvana::Casual {
namespace {

constexpr std::string_view kPersonKey = "socialNetworkPerson";

Steplet AskForFirstName(std::string personId, std::function<void(const std::string&)> answer) {
  const auto request =
      WebRequest::Get(AppSettings::Installed().socialNetworkURL + "/" + Url::Escape(personId) + "?fields=first_name");
  co_await Until([&request] { return request->IsDone(); });
  std::string name;
  try {
    if (!request->Error().empty()) throw GameError(request->Error());
    const Data person = Data::FromJson(request->Answer());
    if (const Data* member = person.Find("first_name")) name = member->Text();
  } catch (const GameError& error) {
    Log::Warning(std::string("The social network doesn't tell the player's name: ") + error.what());
  }
  answer(name);
}

}  // namespace

void FacebookEngine::Login(const std::vector<std::string>&, std::function<void()> onAnswered, bool) {
  ModalSocialNetworkBehaviour::Open([onAnswered = std::move(onAnswered)](const std::string& personId) {
    if (!personId.empty()) {
      Preferences::SetText(kPersonKey, personId);
      Preferences::Flush();
    }
    onAnswered();
  });
}

void FacebookEngine::Logout() {
  Preferences::Delete(kPersonKey);
  Preferences::Flush();
}

std::string FacebookEngine::UserId() const { return Preferences::GetText(kPersonKey); }

void FacebookEngine::GetName(std::function<void(const std::string&)> answer) {
  if (!IsLoggedIn() || AppSettings::Installed().socialNetworkURL.empty()) return answer("");
  Game::Instance().StepletExecuter()->StartSteplet(AskForFirstName(UserId(), std::move(answer)));
}

}  // namespace Corvana::Casual
