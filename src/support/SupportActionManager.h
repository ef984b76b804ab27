// Grants of the customer support (SupportActionMessage.h). They are read after the game has connected, and paid when
// the home side opens: all in one save, which also notes the record that held them. Only then is the record deleted,
// and the player told. One whose deletion failed comes again at the next start, and is recognised.
#pragma once

#include <memory>
#include <optional>

#include "foundation/StagioBase.h"
#include "online/NakamaManagerBehaviour.h"
#include "online/cache/StoredRecord.h"
#include "support/SupportActionMessage.h"

namespace Corvana::Casual {

class SupportActionManager : public StagioBase, public INakamaManagerObserver, public INKCacheObserver {
 public:
  void Init();

  void ShowActions();           // at each opening of the home side; an answer that comes later still finds it open
  void RemoveSupportActions();  // the record, on the server
  void PerformCleanup();        // the player has seen what there was

 private:
  struct Received {
    std::string record;  // the last one that was paid
    static void Describe(Binder& b);
  };

  void AfterConnected() override { LoadActions(); }
  void AfterDisconnected() override;
  void OnSyncCompleted() override;
  void LoadActions();
  void OnRead(const std::vector<NKStorageRecord>& records);
  void ShowIfPossible();
  void OfferReset();
  bool PerformActions();
  void Forget();

  StoredRecord<Received> received{"supportReceived", "player"};
  std::shared_ptr<const void> connection;  // held from the reading until the player has seen everything
  std::optional<SupportActionMessage> message;
  std::string recordOfMessage;
  bool isReading = false, isLoaded = false;
  bool isAwaited = false;  // the home side has opened, and nothing was shown yet
  bool isShown = false;
};

}  // namespace Corvana::Casual
