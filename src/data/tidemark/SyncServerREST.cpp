#include "data/tidemark/SyncServerREST.h"

#include "data/tidemark/SyncAuthentication.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/net/WebRequest.h"
#include "engine/scene/Time.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

Steplet AwaitSyncAnswer(std::string method, std::unique_ptr<WebRequest> request, double timeOutSeconds,
                        std::function<void(const std::string&)> onAnswer, ISyncServer::OnFailed onFailed) {
  const double deadline = Time::Now() + timeOutSeconds;
  do co_await NextFrame();
  while (!request->IsDone() && Time::Now() <= deadline);
  if (!request->IsDone()) {
    onFailed(method + " request timeout occured.");
  } else if (!request->Error().empty()) {
    onFailed("www.error: " + request->Error());
  } else {
    onAnswer(request->Answer());
  }
}

}  // namespace

SyncServerREST::SyncServerREST(std::string serviceURL, std::string userID, std::string encryptionPassword,
                               std::string serverConfigurationFile)
    : serviceURL(std::move(serviceURL)),
      userID(std::move(userID)),
      encryptionPassword(std::move(encryptionPassword)),
      serverConfigurationFile(std::move(serverConfigurationFile)) {}

void SyncServerREST::Close() {
  if (node) node->Destroy();
  node = nullptr;
}

void SyncServerREST::SaveChangedRecords(const SyncRecords& records, int64_t syncStartTimeStamp, OnPushed onPushed,
                                        OnFailed onFailed) {
  POST("SaveChangedRecords", records, syncStartTimeStamp, onPushed, onFailed);
}

void SyncServerREST::RemoveDeletedRecords(const SyncRecords& records, int64_t syncStartTimeStamp, OnPushed onPushed,
                                          OnFailed onFailed) {
  POST("RemoveDeletedRecords", records, syncStartTimeStamp, onPushed, onFailed);
}

void SyncServerREST::GetBatchedChangedRecordsAsync(int64_t fromTimeStamp, const std::string& table, int64_t fromSyncID,
                                                   OnPulled onPulled, OnFailed onFailed) {
  GET("GetBatchedChangedRecords", fromTimeStamp, table, fromSyncID, onPulled, onFailed);
}

void SyncServerREST::GetBatchedDeletedRecordsAsync(int64_t fromTimeStamp, const std::string& table, int64_t fromSyncID,
                                                   OnPulled onPulled, OnFailed onFailed) {
  GET("GetBatchedDeletedRecords", fromTimeStamp, table, fromSyncID, onPulled, onFailed);
}

const std::string& SyncServerREST::GetToken() {
  const UtcTime now = DeviceClock::UtcNow();
  if (token.empty() || now > timeOut + SyncAuthentication::kTokenGrace) {
    timeOut = now + SyncAuthentication::kTokenLife;
    token = SyncAuthentication::CreateSyncUserToken(userID, timeOut, encryptionPassword, serverConfigurationFile);
  }
  return token;
}

void SyncServerREST::POST(const std::string& action, const SyncRecords& records, int64_t syncStartTimeStamp,
                          OnPushed onPushed, OnFailed onFailed) {
  const std::string query = "&action=" + action + "&syncStartTimeStamp=" + std::to_string(syncStartTimeStamp);
  auto request = WebRequest::Post(Address("POST", query), {{"records", SyncRecordCollection::ToJSON(records)}});
  const auto onAnswer = [onPushed](const std::string&) { onPushed(); };
  Run(AwaitSyncAnswer("POST", std::move(request), timeOutSeconds, onAnswer, onFailed));
}

void SyncServerREST::GET(const std::string& action, int64_t fromTimeStamp, const std::string& table, int64_t fromSyncID,
                         OnPulled onPulled, OnFailed onFailed) {
  const std::string query = "&action=" + action + "&fromTimeStamp=" + std::to_string(fromTimeStamp) +
                            "&fromSyncID=" + std::to_string(fromSyncID) + "&table=" + table;
  const auto onAnswer = [onPulled, onFailed](const std::string& json) {
    SyncRecords records;
    try {
      records = SyncRecordCollection::FromJSON(json);
    } catch (const FormatError& error) {
      return onFailed(error.what());
    }
    onPulled(records);
  };
  Run(AwaitSyncAnswer("GET", WebRequest::Get(Address("GET", query)), timeOutSeconds, onAnswer, onFailed));
}

std::string SyncServerREST::Address(const std::string& method, const std::string& query) {
  const std::string address = serviceURL + "?token=" + GetToken() + query;
  Log::Info(method + ": " + serviceURL + "?token=" + query);
  return address;
}

void SyncServerREST::Run(Steplet steplet) {
  if (!node) node = &Node::Make("SyncServerREST");
  Steplets::Start(*node, std::move(steplet));
}

}  // namespace Corvana::Casual
