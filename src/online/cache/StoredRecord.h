// The one way to keep a feature's record: on the device at once, and on the game server from the next sync.
//
//   class CalendarManager : public StagioBase {
//     StoredRecord<PlayerCalendar> calendar{"calendar", "player"};
//
//   void CalendarManager::Start() { calendar.Load([this](bool isNew) { ShowDays(); }); }
//   void CalendarManager::Claim() { ++calendar->day; calendar.Save(); }
//
// It is read when the storage cache is ready, and again, into the same object, when a sync has brought a newer one;
// `onLoaded` follows each time. A record that could not be read is never written over: Save does nothing until a later
// read succeeds. A text that doesn't parse is kept aside in the player's folder "damaged", and the record begins anew.
// Save never throws; what the disk refuses is tried again.
#pragma once

#include <functional>
#include <string>

#include "data/player/NKStorageRecord.h"
#include "engine/base/Describe.h"
#include "engine/base/RetriedSave.h"
#include "online/cache/INKCacheObserver.h"

namespace Corvana::Casual {

class AnyStoredRecord : public INKCacheObserver {
 public:
  using OnLoaded = std::function<void(bool isNew)>;  // new: there was none, and it holds its defaults

  AnyStoredRecord(std::string collection, std::string key);
  void Load(OnLoaded whenLoaded = nullptr);
  bool IsLoaded() const { return isLoaded; }
  void ReadIfNotLoaded();  // happens by itself when the cache becomes ready, and after each sync
  void Save();
  void Create();  // saves a new one so that the copy of another device still replaces it

 private:
  virtual std::string Text() const = 0;
  virtual void SetText(const std::string& json) = 0;  // throws, and then changes nothing

  void OnIsReady(bool) override { ReadIfNotLoaded(); }
  void OnSyncCompleted() override { ReadIfNotLoaded(); }
  void OnAdopted(const Adopted& adopted) override;
  bool IsOutdated() const;  // a sync has replaced what was read
  bool Parse(const NKStorageRecord& stored);
  void Write();
  NKStorageRecord ToStore() const;

  NKStorageRecord request;
  OnLoaded onLoaded;
  bool isLoaded = false;
  int timesAdoptedAtRead = 0;
  Engine::RetriedSave save;
};

template <class T>
class StoredRecord : public AnyStoredRecord {
 public:
  using AnyStoredRecord::AnyStoredRecord;
  T& operator*() { return value; }
  T* operator->() { return &value; }
  const T& operator*() const { return value; }
  const T* operator->() const { return &value; }

 private:
  std::string Text() const override { return Engine::ToJson(value); }
  void SetText(const std::string& json) override { value = Engine::FromJson<T>(json); }

  T value;
};

}  // namespace Corvana::Casual
