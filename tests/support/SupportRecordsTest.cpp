/*
 * Follows a support message from the command that writes it, through the storage of the backend,
 * to the player who reads and deletes it. The fixture connects first, because the commands need
 * the id of a player known to the database. Run speaks to the backend directly, while Server()
 * makes the player's own requests. Play comes after those requests and before their outcome is
 * checked.
 */
#include <gtest/gtest.h>

#include "services/game/Api.h"
#include "services/game/SupportRecords.h"
#include "support/SupportActionMessage.h"
#include "tests/engine/TestErrors.h"
#include "tests/online/OnlineTest.h"

namespace Corvana::Casual {
namespace {

class SupportRecordsTest : public OnlineTest {
 protected:
  SupportRecordsTest() {
    Play();
    Server().ConnectAutoSelect();
    Play(0.5);
    // Has to come after connecting: with no user in the table, at(0) would throw.
    playerId = services.local.backend.db.ExecuteQuery("SELECT id FROM users").rows.at(0)["id"].Text();
  }
  std::string Run(const std::vector<std::string>& words) {
    return Services::RunSupportCommand(services.local.backend, words);
  }
  std::string playerId;
};

TEST_F(SupportRecordsTest, ThePlayerReadsAndDeletesThemAndNeverWritesOne) {
  const std::string file = folder + "/message.json";
  Files::Write(file, R"({"Actions": [{"Type": "hc", "Amount": 5}], "Message": "Hello"})");
  EXPECT_EQ(Run({"list"}), "");
  Run({"write", playerId, file});
  EXPECT_NE(Run({"list"}).find("Hello"), std::string::npos);

  // Aims at the same record as the command but with 5000 instead of 5, so the amount read later
  // tells whose message stood.
  const NKStorageRecord record{.collection = "support",
                               .record = "actions",
                               .recordValue = R"({"Actions": [{"Type": "hc", "Amount": 5000}]})",
                               .userId = playerId,
                               .updatedAt = UtcTime::FromUnix(4'000'000'000)};
  // Announced before the requests, which try both ways to write: the storage call and the remote
  // procedure.
  ExpectError("permission denied");
  Server().StorageWrite({record}, nullptr, nullptr);
  Server().RuntimeRpc("write_storage_user_record", StorageRecordToJson(record), nullptr, nullptr);
  Play();
  std::string read;
  Server().StorageRead(
      {record}, [&](const auto& found) { read = found.at(0).recordValue; }, nullptr);
  Play();
  EXPECT_EQ(FromJson<SupportActionMessage>(read).Actions.at(0).Amount, 5);
  Server().StorageDelete({record});
  Play();
  EXPECT_EQ(Run({"list"}), "");
}

TEST_F(SupportRecordsTest, WhatTheGameWouldNotUnderstandIsRefused) {
  const std::string file = folder + "/message.json";
  // Among these are a missing list, an unknown type, broken JSON, a misspelt key, an amount of
  // zero and an unknown id. Each is written over the same file, and the trace names the one that
  // got through.
  for (const char* json :
       {"{}", R"({"Actions": [{"Type": "gems", "Amount": 5}]})", "[", R"({"Actions": 5})",
        R"({"Actions": [{"Type": "level"}]})", R"({"Actions": [{"Type": "hc", "Ammount": 5}]})",
        R"({"Actions": [{"Type": "sizzlepass", "Amount": 0}]})", R"({"Actions": [{"Type": "booster", "Amount": 1}]})",
        R"({"Actions": [{"Type": "npc", "Id": 777, "Amount": 1}]})"}) {
    Files::Write(file, json);
    EXPECT_THROW(Run({"write", playerId, file}), GameError) << json;
  }
  // This message is valid, so only the unknown player can be the reason for the refusal.
  Files::Write(file, R"({"Actions": [{"Type": "hc", "Amount": 5}]})");
  EXPECT_THROW(Run({"write", "nobody", file}), GameError);
}

}  // namespace
}  // namespace Corvana::Casual
