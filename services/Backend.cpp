#include "services/Backend.h"

#include <openssl/crypto.h>

#include "engine/base/Files.h"
#include "engine/base/Log.h"
#include "engine/base/Secrets.h"
#include "engine/base/UnreadData.h"

namespace Corvana::Services {
namespace {

// With new keys beside the old data, every game that is out there would be refused.
Settings LoadSettings(const std::string& path, const std::string& database) {
  Settings settings;
  const auto text = Files::Read(path);
  if (!text && Files::Exists(database))
    throw MissingError(path + " is missing, with the keys of all games: restore it");
  if (text) {
    UnreadData watch;
    const Data data = Data::FromJson(*text);
    ReadRecord(settings, data);
    for (const std::string& fault : watch.In(data)) Log::Error(path + ": " + fault);
  }
  const std::string before = WriteRecord(settings).ToJson();
  const auto make = [](std::string& key, size_t length) {
    if (key.empty()) key = Secrets::Random(length);
  };
  make(settings.serverKey, 12);
  make(settings.servicePassword, 15);
  make(settings.serviceSalt, 16);
  make(settings.serviceInitialVector, 16);
  make(settings.sessionKey, 43);
  make(settings.refreshKey, 43);
  if (const std::string now = WriteRecord(settings).ToJson(); now != before) Files::WritePrivate(path, now + "\n");
  return settings;
}

std::string ExistingFile(const std::string& path) {
  if (!Files::Exists(path)) Files::WritePrivate(path, "");
  return path;
}

}  // namespace

void Settings::Describe(Binder& b) {
  FIELDS(Settings, serverKey, servicePassword, serviceSalt, serviceInitialVector, leaderboardId, sessionKey, refreshKey,
         tokenSeconds, refreshTokenSeconds, administrators, levelEditors, versionSwitch, countryCode,
         relayMilliseconds);
}

Backend::Backend(std::string folderPath, std::function<UtcTime()> clock)
    : folder(std::move(folderPath)),
      clock(std::move(clock)),
      settings(LoadSettings(Path("settings.json"), Path("services.db"))),
      db(ExistingFile(Path("services.db"))) {
  // The disk gets back what is deleted. An older database is made anew for that, once.
  if (db.ExecuteQuery("PRAGMA auto_vacuum").rows.at(0)["auto_vacuum"].Whole() == 0) {
    db.ExecuteQuery("PRAGMA auto_vacuum = FULL");
    db.ExecuteQuery("VACUUM");
  }
  // No request waits for the disk, and a kill loses nothing that was answered.
  db.ExecuteQuery("PRAGMA journal_mode = WAL");
  db.ExecuteQuery("PRAGMA synchronous = NORMAL");
}

bool EqualSecrets(std::string_view a, std::string_view b) {
  return a.size() == b.size() && CRYPTO_memcmp(a.data(), b.data(), a.size()) == 0;
}

}  // namespace Corvana::Services
