/*
 * Lets a developer in: seven quick taps on the hidden door load the developers' bundle and open
 * the tools, or the login if no author is saved yet. The login asks the authentication service,
 * and a good answer saves the user as author and goes on to the tools. A refusal shows a notice
 * and leaves the login open.
 */
#include "devtools/settings/DevLoginBehaviour.h"

#include "config/DevSettings.h"
#include "data/database/DataAdapter.h"
#include "devtools/modal/DevModalBehaviour.h"
#include "engine/base/Guid.h"
#include "engine/net/Url.h"
#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "online/RESTWrapper.h"
#include "platform/ModalNoticeBehaviour.h"

namespace Corvana::Casual {

COMPONENT(DevLoginBehaviour)
COMPONENT(DevDoorBehaviour)

void DevLoginBehaviour::Describe(Binder& b) {
  FIELDS(DevLoginBehaviour, userName, password);
  OPERATIONS(DevLoginBehaviour, OnClickLogin, OnClickClose);
}

void DevLoginBehaviour::Open() {
  auto* login =
      PopUp::Make<DevLoginBehaviour>(AssetBundleManager::LoadAsset<Template>("developer", "DevLogin"), 2, true);
  // Without the template there is no login and nothing is shown.
  if (login) login->popUp.Show([login] { login->OnClickClose(); });
}

// The password travels in the address: no log may show it, and it only goes over TLS or to this machine (WebRequest).
void DevLoginBehaviour::OnClickLogin() {
  constexpr int kTokenMinutes = 60;
  const InstalledSettings& settings = AppSettings::Installed();
  const Url::Fields query = {
      {"action", "login"},
      {"token", RESTAuthentication::CreateToken("devsettings", kTokenMinutes, settings.servicePassword)},
      {"emailaddress", userName->Text()},
      {"password", password->Text()}};
  // An answer that comes after the pop-up was closed is dropped, so it can't log anyone in.
  Game::Instance().RESTWrapper()->GET(settings.levelManagerAuthenticationServiceURL + "?" + Url::EncodeFields(query),
                                      popUp.WhileVisible([this](const std::string& envelope) { OnAnswer(envelope); }));
}

// What isn't an answer changes nothing.
void DevLoginBehaviour::OnAnswer(const std::string& envelope) {
  Data answer;
  try {
    // An envelope without data becomes an empty object, which ends at the missing loginFailed
    // below.
    answer = Data::FromJson(RESTWrapper::DataOf(envelope).value_or("{}"));
  } catch (const FormatError&) {
    return;
  }
  const Data* loginFailed = answer.Find("loginFailed");
  if (!loginFailed) return;
  if (loginFailed->GetBool()) {
    const Data* message = answer.Find("errorMessage");
    ModalNoticeBehaviour::Open(
        {.titleKey = "devLogin", .textKey = "devLoginFailed", .detail = message ? message->Text() : ""});
    return;
  }
  const Data* user = answer.Find("userGUID");
  if (!user) return;
  DevSettings settings;
  const Guid guid = Guid::Parse(user->Text());
  settings.author = Game::Instance().DataAdapter()->UserStore().Load(guid);
  if (!settings.author) settings.author.emplace().userGUID = guid;  // the next table sync may bring the rest
  Developer::Save(settings);
  // A developer's play isn't measured. Logging out in the modal hands this back to the consent.
  AppSettings::Current().metricsEngineEnabled = false;
  popUp.Hide();
  DevModalBehaviour::Open();
}

// --- The way in

void DevDoorBehaviour::Describe(Binder& b) { OPERATIONS(DevDoorBehaviour, OnClick); }

void DevDoorBehaviour::OnClick() {
  constexpr int kTapsToEnter = 7;
  constexpr double kMostSecondsBetween = 1;
  // A tap more than a second after the last one counts as the first of a new row: after five quick
  // taps and a pause of two seconds, taps is 1.
  taps = Time::Real() - lastTap > kMostSecondsBetween ? 1 : taps + 1;
  lastTap = Time::Real();
  if (taps < kTapsToEnter) return;
  // The next row starts from nothing, so an eighth tap doesn't enter again.
  taps = 0;
  StartSteplet(Enter());
}

Steplet DevDoorBehaviour::Enter() {
  // The bundle is kept for later entries. Both pop-ups take their templates from it, so it must be
  // loaded before either opens.
  if (!bundle) bundle.emplace("developer");
  co_await bundle->UntilLoaded();
  Developer::Settings().author ? DevModalBehaviour::Open() : DevLoginBehaviour::Open();
}

}  // namespace Corvana::Casual
