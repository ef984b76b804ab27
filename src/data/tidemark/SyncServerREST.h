// The table-sync service over HTTP, for one run.
#pragma once

#include "data/tidemark/SyncClient.h"
#include "engine/base/Dates.h"
#include "engine/scene/Node.h"

namespace Corvana::Casual {

class SyncServerREST : public ISyncServer {
 public:
  SyncServerREST(std::string serviceURL, std::string userID, std::string encryptionPassword,
                 std::string serverConfigurationFile);
  ~SyncServerREST() override { SyncServerREST::Close(); }

  void Close() override;  // aborts what is under way
  void SaveChangedRecords(const SyncRecords& records, int64_t syncStartTimeStamp, OnPushed, OnFailed) override;
  void RemoveDeletedRecords(const SyncRecords& records, int64_t syncStartTimeStamp, OnPushed, OnFailed) override;
  void GetBatchedChangedRecordsAsync(int64_t fromTimeStamp, const std::string& table, int64_t fromSyncID, OnPulled,
                                     OnFailed) override;
  void GetBatchedDeletedRecordsAsync(int64_t fromTimeStamp, const std::string& table, int64_t fromSyncID, OnPulled,
                                     OnFailed) override;

  const std::string& GetToken();

  double timeOutSeconds = 10;  // of each request, in game time

 private:
  void POST(const std::string& action, const SyncRecords& records, int64_t syncStartTimeStamp, OnPushed, OnFailed);
  void GET(const std::string& action, int64_t fromTimeStamp, const std::string& table, int64_t fromSyncID, OnPulled,
           OnFailed);
  std::string Address(const std::string& method, const std::string& query);  // and logs it, without the token
  void Run(Engine::Steplet steplet);

  std::string serviceURL, userID, encryptionPassword, serverConfigurationFile;
  std::string token;
  Engine::UtcTime timeOut;
  Engine::Ref<Engine::Node> node;  // runs the requests' steplets
};

}  // namespace Corvana::Casual
