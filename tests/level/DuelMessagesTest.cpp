/*
 * Checks the text form of the messages that two devices exchange in a duel. Messages are written
 * with Data, wrapped by Arrived as if they had come over the network, and read again by the
 * constructor that takes NKMatchData. Reading either succeeds or throws FormatError, which IsRead
 * turns into a bool for the tests with malformed payloads. The last test goes one step further and
 * looks up a move that was read on a real board, where it must fit the pieces.
 */
#include <gtest/gtest.h>

#include "board/WhorlBoard.h"
#include "engine/base/Errors.h"
#include "engine/base/Guid.h"
#include "foundation/FastRandom.h"
#include "level/duel/DuelMessages.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

const std::string kLevel = Guid::Of("a level").ToText();

NKMatchData Arrived(const IMatchMessage& message) { return {"match", message.Data(), message.OpCode(), nullptr}; }

// Whether the class that the code names takes the payload.
bool IsRead(int64_t opCode, const std::string& payload) try {
  const NKMatchData data{"match", payload, opCode, nullptr};
  // Constructing the message is the whole test, since the constructor parses the payload. A code
  // that matches none of these lines counts as read. Exceptions other than FormatError pass
  // through and fail the test.
  if (opCode == kOpCodeMatchSetup) MatchSetupMessage{data};
  if (opCode == kOpCodeMove) DuelMoveMessage{data};
  if (opCode == kOpCodeMatchChallengedBooster) MatchChallengedBoosterMessage{data};
  if (opCode == kOpCodeMatchState) MatchStateMessage{data};
  if (opCode == kOpCodeMatchIsReady) MatchIsReadyMessage{data};
  return true;
} catch (const FormatError&) {
  return false;
}

TEST(DuelMessagesTest, PayloadsAreWrittenAndReadAsOtherDevicesDo) {
  GameSparksChallenge challenge;
  challenge.levelVersionGUID = kLevel;
  challenge.isRanked = true;
  challenge.seed = -812;
  challenge.turns = challenge.moves = 4;
  challenge.firstMovePlayerId = "u1";
  challenge.challengerArenaLevelIndex = 2;
  challenge.challengerBooster = {3, 0};
  const MatchSetupMessage setup(Arrived(MatchSetupMessage(challenge)));
  EXPECT_EQ(setup.Data(), kLevel + ":True:-812:4:4:u1:2:3.0");
  EXPECT_EQ(setup.id, "match");

  const MatchChallengedBoosterMessage answer(Arrived(MatchChallengedBoosterMessage({2, 0}, 1, kLevel)));
  EXPECT_EQ(answer.Data(), "1:" + kLevel + ":2.0");
  EXPECT_EQ(TurnStartMessage(Arrived(TurnStartMessage())).Data(), "\x01");

  // A decimal comma and capitals are accepted on reading, but both payloads are written back in
  // the one form with a point and "False".
  for (const char* payload : {"12:1.5:False:3.4:3.4:3.5:4.4", "12:1,5:FALSE:3.4:3.4:3.5:4.4"}) {
    const DuelMoveMessage move(NKMatchData{"match", payload, kOpCodeMove, nullptr});
    EXPECT_EQ(move.Data(), "12:1.5:False:3.4:3.4:3.5:4.4");
  }

  MatchStateMessage state;
  state.moveNumber = 9;
  state.turnsRemainingLocal = 2;
  state.turnsRemainingRemote = 3;
  state.currentTurnTimeRemaining = 7.25;
  state.currentTurnPlayerId = "u1";
  state.boosterChargeRemote = 5;
  state.localPlayerScore = 100;
  state.factoryPieces = {"c-1", "c-2"};
  EXPECT_EQ(state.Data(), "9:2:3:7.25:0:u1:0:5:0:100:0:c-1,c-2");
  // The reader sees the match from the other side, so local and remote change places: turns 2 and
  // 3 become 3 and 2, charges 0 and 5 become 5 and 0, and scores 100 and 0 become 0 and 100. Move
  // number, time and player stay.
  EXPECT_EQ(MatchStateMessage(Arrived(state)).Data(), "9:3:2:7.25:0:u1:5:0:0:0:100:c-1,c-2") << "the other's view";
}

TEST(DuelMessagesTest, WhatNoGameSendsIsRefused) {
  for (const char* payload : {"", ":", "12", "12:1.5:False:3.4", "12:1.5:False::3.4", "x:1.5:False:3.4:3.4",
                              "-1:1.5:False:3.4:3.4", "99999999999:1.5:False:3.4:3.4", "12:nan:False:3.4:3.4",
                              "12:inf:False:3.4:3.4", "12:-1:False:3.4:3.4", "12:1.5:0:3.4:3.4", "12:1.5:False:3.4:3",
                              "12:1.5:False:3.4:3.4.5", "12:1.5:False:-1.-1:3.4", "12:1.5:False:\"3.4\":3.4"}) {
    EXPECT_FALSE(IsRead(kOpCodeMove, payload)) << payload;
  }
  // The last of these has a seed of 2147483648, one more than a signed 32-bit integer can hold.
  for (const char* rest : {":True:1:4:4:u1:2", ":True:1:4:4:u1:2:3", ":True:1:4:4:u1:2:3.0:x", ":True:1:0:4:u1:2:3.0",
                           ":True:1:4:-4:u1:2:3.0", ":True:2147483648:4:4:u1:2:3.0"}) {
    EXPECT_FALSE(IsRead(kOpCodeMatchSetup, kLevel + rest)) << rest;
  }
  EXPECT_FALSE(IsRead(kOpCodeMatchSetup, "level:True:1:4:4:u1:2:3.0"));
  EXPECT_FALSE(IsRead(kOpCodeMatchState, "9:2:3:7.25:0:u1:0:5:0:100:0:"));
  EXPECT_FALSE(IsRead(kOpCodeMatchIsReady, "\x02"));

  FastRandom random(1);
  const std::string letters = "0123456789.:,-TrueFals\x01\xff";
  for (int i = 0; i < 10'000; ++i) {  // nothing else may be thrown
    std::string payload = i % 2 ? "12:1.5:False:3.4:3.4:3.5:4.4" : "9:2:3:7.25:0:u1:0:5:0:100:0:c-1,c-2";
    // Counts down to 0 inclusive, so between one and six characters are overwritten. The damaged
    // text is then read under all ten codes, whichever message it came from.
    for (int change = random.Next(6); change >= 0; --change) {
      payload[random.Next(static_cast<int>(payload.size()))] = letters[random.Next(static_cast<int>(letters.size()))];
    }
    for (int64_t opCode = 0; opCode < 10; ++opCode) IsRead(opCode, payload);
  }
}

TEST(DuelMessagesTest, AMoveCountsOnlyWhereTheBoardHasTheSameGroup) {
  TestGame game;
  game.Play(R"(
    moves 20
    refill 4
    stars 1000 2000 3000
    board
      1 1 2
      2 1 3
  )");
  WhorlBoard& board = game.Level().Board();
  // The three 1s that touch are {1, 0}, {1, 1} and {0, 1}, with row 0 at the bottom.
  Hit tapped = board.FindTapCubesHit({1, 0}).value();
  tapped.SetTapPosition({1, 0});
  const DuelMoveMessage move(Arrived(DuelMoveMessage(1, tapped, 0, false)));
  const auto found = move.FindHit(board);
  ASSERT_TRUE(found);
  EXPECT_EQ(found->Count(), 3);
  EXPECT_EQ(found->TapPosition(), (BoardPosition{1, 0}));

  const auto isFound = [&](const std::string& payload) {
    return DuelMoveMessage({"", payload, kOpCodeMove, nullptr}).FindHit(board).has_value();
  };
  EXPECT_TRUE(isFound("1:0:True:0.2:0.2")) << "a booster aims at any piece";
  // The first payload leaves out 0.1, which belongs to the group of 1s. The second names a single
  // 3, which is no group to tap, though a booster may aim at it. Two lie off the board, and the
  // last lists a cell other than the one tapped.
  for (const char* payload : {"1:0:False:1.0:1.0:1.1", "1:0:False:0.2:0.2", "1:0:False:50.50:50.50",
                              "1:0:True:50.50:50.50", "1:0:True:0.2:0.1"}) {
    EXPECT_FALSE(isFound(payload)) << payload;
  }
}

}  // namespace
}  // namespace Corvana::Casual
