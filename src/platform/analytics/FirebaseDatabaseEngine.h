// The realtime database, with a copy in the player's folder. It is ready once the service has answered its one read,
// or has failed to. What the service has holds then, unless it was changed here since it was last sent.
#pragma once

#include <map>
#include <set>

#include "engine/base/BackedUpFile.h"
#include "engine/base/RetriedSave.h"
#include "engine/net/WebRequest.h"
#include "foundation/StagioBase.h"
#include "foundation/adapters/IFirebaseDatabase.h"

namespace Corvana::Casual {

class FirebaseDatabaseEngine : public StagioBase, public IFirebaseDatabase {
 public:
  explicit FirebaseDatabaseEngine(const std::string& serviceURL);  // empty for none
  ~FirebaseDatabaseEngine() override;

  void SubscribeOnReady(std::function<void()> onReady) override;
  void DeletePlayerData() override;
  void Close() override { isClosed = true; }
  bool DeletionIsUnderWay() const override { return copy.isDeletionUnsent && !treeURL.empty(); }
  void SaveSizzlePassPlayerInfo(const std::string& jsonValue, int seasonId) override;
  Json LoadSizzlePassPlayerInfo(int seasonId) const override;
  void SaveSizzlePassLevelInfo(const std::string& jsonValue, int seasonId, int level) override;
  Json LoadSizzlePassLevelInfo(int seasonId, int level) const override;
  void SaveBasketSystemPlayerInfo(const std::string& jsonValue) override;
  Json LoadBasketSystemPlayerInfo() const override;

 private:
  struct LocalCopy {
    std::map<std::string, std::string> values;  // by their paths below the device's tree
    std::set<std::string> unsent;               // paths
    bool isDeletionUnsent = false;              // it goes before them

    static void Describe(Binder& b);
  };

  void Save(const std::string& path, const std::string& jsonValue);
  Json Load(const std::string& path) const;
  void SaveCopySoon();
  Steplet SaveCopyAtEndOfFrame();

  Steplet Synchronize();
  Steplet ReadSnapshot();
  void Adopt(const Data& snapshot);
  void BecomeReady();
  Steplet SendNext();

  std::string treeURL;
  BackedUpFile file{"realtime-database.json"};
  LocalCopy copy;
  bool isClosed = false;
  RetriedSave save{"The realtime database", [this] { file.Write(WriteRecord(copy).Fields()); }};

  bool isInitialized = false;
  std::vector<std::function<void()>> subscribers;
  Ref<Node> node;  // runs the steplets
  StepletHandle synchronizing, saving;
};

}  // namespace Corvana::Casual
