#include "platform/analytics/FirebaseDatabaseEngine.h"

#include "engine/base/Device.h"
#include "engine/base/Log.h"
#include "engine/scene/Guard.h"
#include "engine/scene/Time.h"

namespace Corvana::Casual {
namespace {

constexpr char kBasketPath[] = "/basketSystem/playerInfo";

std::string SeasonPath(int seasonId) { return "/sizzlepass/seasonalSizzlepass" + std::to_string(seasonId); }
std::string PassPath(int seasonId) { return SeasonPath(seasonId) + "/playerInfo"; }
std::string PassLevelPath(int seasonId, int level) {
  return SeasonPath(seasonId) + "/levels/level" + std::to_string(level);
}

void CollectValues(const Data& branch, const std::string& path, std::map<std::string, std::string>& values) {
  if (!branch.IsRecord()) return;
  for (const auto& [name, member] : branch.Fields()) {
    if (name == "playerInfo" || path.ends_with("/levels")) {
      values[path + "/" + name] = member.ToJson();
    } else {
      CollectValues(member, path + "/" + name, values);
    }
  }
}

// One that takes too long ends with an error.
Steplet AwaitDatabase(WebRequest& request) {
  constexpr double kTimeOut = 5;
  const double deadline = Time::Real() + kTimeOut;
  co_await Until([&] { return request.IsDone() || Time::Real() >= deadline; });
  request.Abort();
}

}  // namespace

void FirebaseDatabaseEngine::LocalCopy::Describe(Binder& b) { FIELDS(LocalCopy, values, unsent, isDeletionUnsent); }

FirebaseDatabaseEngine::FirebaseDatabaseEngine(const std::string& serviceURL) : node(&Node::Make("RealtimeDatabase")) {
  Guard(nullptr, [this] { ReadRecord(copy, file.Read()); });
  if (file.NeedsRepair()) save.MarkDue();
  if (serviceURL.empty()) {
    isInitialized = true;
    return;
  }
  treeURL = serviceURL + "/users/" + Url::Escape(Device::UniqueId());
  synchronizing = Steplets::Start(*node, Synchronize());
}

FirebaseDatabaseEngine::~FirebaseDatabaseEngine() {
  synchronizing.Stop();
  saving.Stop();
  if (node) node->Destroy();
}

void FirebaseDatabaseEngine::SubscribeOnReady(std::function<void()> onReady) {
  if (!onReady) return;
  isInitialized ? onReady() : subscribers.push_back(std::move(onReady));
}

// --- The copy -------------------------------------------------------------------------------------------------------

void FirebaseDatabaseEngine::DeletePlayerData() {
  Log::Info("RealtimeDatabase: user data removed");  // not whose: the device's id is its password
  copy = {.values = {}, .unsent = {}, .isDeletionUnsent = true};
  save.SaveNow();
}

void FirebaseDatabaseEngine::SaveSizzlePassPlayerInfo(const std::string& jsonValue, int seasonId) {
  Save(PassPath(seasonId), jsonValue);
}

IFirebaseDatabase::Json FirebaseDatabaseEngine::LoadSizzlePassPlayerInfo(int seasonId) const {
  return Load(PassPath(seasonId));
}

void FirebaseDatabaseEngine::SaveSizzlePassLevelInfo(const std::string& jsonValue, int seasonId, int level) {
  Save(PassLevelPath(seasonId, level), jsonValue);
}

IFirebaseDatabase::Json FirebaseDatabaseEngine::LoadSizzlePassLevelInfo(int seasonId, int level) const {
  return Load(PassLevelPath(seasonId, level));
}

void FirebaseDatabaseEngine::SaveBasketSystemPlayerInfo(const std::string& jsonValue) { Save(kBasketPath, jsonValue); }

IFirebaseDatabase::Json FirebaseDatabaseEngine::LoadBasketSystemPlayerInfo() const { return Load(kBasketPath); }

void FirebaseDatabaseEngine::Save(const std::string& path, const std::string& jsonValue) {
  if (isClosed) return;
  copy.values[path] = jsonValue;
  copy.unsent.insert(path);
  SaveCopySoon();
}

IFirebaseDatabase::Json FirebaseDatabaseEngine::Load(const std::string& path) const {
  const auto found = copy.values.find(path);
  return found == copy.values.end() ? Json() : found->second;
}

// A season saves all its levels in one frame.
void FirebaseDatabaseEngine::SaveCopySoon() {
  save.MarkDue();
  if (node && !saving.IsRunning()) saving = Steplets::Start(*node, SaveCopyAtEndOfFrame());
}

Steplet FirebaseDatabaseEngine::SaveCopyAtEndOfFrame() {
  co_await EndOfFrame();
  save.SaveIfDue();
}

// --- The service ----------------------------------------------------------------------------------------------------

Steplet FirebaseDatabaseEngine::Synchronize() {
  co_await ReadSnapshot();
  BecomeReady();
  const auto isAnyUnsent = [this] { return copy.isDeletionUnsent || !copy.unsent.empty(); };
  while (true) {
    co_await Until(isAnyUnsent);
    co_await SendNext();
    if (!isAnyUnsent()) SaveCopySoon();
  }
}

Steplet FirebaseDatabaseEngine::ReadSnapshot() {
  const auto request = WebRequest::Get(treeURL);
  co_await AwaitDatabase(*request);
  try {
    if (!request->Error().empty()) throw GameError(request->Error());
    Adopt(Data::FromJson(request->Answer()));
  } catch (const GameError& error) {
    Log::Warning(std::string("Firebase database getting init snapshot failed: ") + error.what());
  }
}

// What the service lacks is sent again: a service that lost its data must not cost the player a season pass.
void FirebaseDatabaseEngine::Adopt(const Data& snapshot) {
  if (copy.isDeletionUnsent) return;
  std::map<std::string, std::string> served;
  CollectValues(snapshot, "", served);
  for (const auto& [path, value] : copy.values) {
    if (!served.contains(path)) copy.unsent.insert(path);
  }
  for (const auto& [path, value] : served) {
    if (copy.unsent.contains(path) || Load(path) == value) continue;
    copy.values[path] = value;
    SaveCopySoon();
  }
}

void FirebaseDatabaseEngine::BecomeReady() {
  isInitialized = true;
  for (const auto& onReady : std::exchange(subscribers, {})) Guard(nullptr, onReady);
}

Steplet FirebaseDatabaseEngine::SendNext() {
  constexpr double kRetrySeconds = 30;
  constexpr int kBadRequest = 400, kTooLarge = 413;
  const bool isDeletion = copy.isDeletionUnsent;
  const std::string path = isDeletion ? "" : *copy.unsent.begin();
  const std::string value = Load(path).value_or("");
  const HttpRequest change{.method = isDeletion ? "DELETE" : "PUT", .url = treeURL + path, .body = value};
  const auto request = WebRequest::Send(change);
  co_await AwaitDatabase(*request);

  if (request->Status() == kBadRequest || request->Status() == kTooLarge) {  // it would hold up all the others for ever
    Log::Error("The realtime database refuses " + path + ": " + request->Answer());
  } else if (!request->Error().empty()) {
    co_await Seconds(kRetrySeconds);
    co_return;
  }
  if (isDeletion) {
    copy.isDeletionUnsent = false;
  } else if (Load(path).value_or("") == value) {  // else it has changed meanwhile
    copy.unsent.erase(path);
  }
}

}  // namespace Corvana::Casual
