#include "level/duel/DuelMessages.h"

#include <algorithm>
#include <charconv>
#include <climits>
#include <cmath>

#include "board/WhorlBoard.h"
#include "engine/base/Errors.h"
#include "engine/base/Guid.h"
#include "engine/scene/Time.h"
#include "level/boosters/duel/DuelFooters.h"
#include "level/duel/Duel.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {
namespace {

std::string FlagText(bool flag) { return flag ? "True" : "False"; }

std::string SecondsText(double seconds) {
  char digits[32];
  return {digits, std::to_chars(digits, std::end(digits), static_cast<float>(seconds)).ptr};
}

std::string Joined(const std::vector<std::string>& parts, char separator) {
  std::string text;
  for (const std::string& part : parts) (text += text.empty() ? "" : std::string(1, separator)) += part;
  return text;
}

// Takes the fields of a payload one by one. Numbers must be spelled as the game spells them.
class PayloadFields {
 public:
  explicit PayloadFields(std::string_view payload) : rest(payload) {}

  bool HasMore() const { return !rest.empty(); }
  void End() const {
    if (HasMore()) throw FormatError("a duel message has too many fields");
  }
  std::string Text(char separator = ':') {
    const size_t end = std::min(rest.find(separator), rest.size());
    if (end == 0) throw FormatError("a duel message lacks a field");
    const std::string text(rest.substr(0, end));
    rest.remove_prefix(std::min(end + 1, rest.size()));
    return text;
  }
  int Whole(int least = 0) {
    const std::string text = Text();
    int number = 0;
    std::from_chars(text.data(), text.data() + text.size(), number);
    return Accept(number, number >= least && std::to_string(number) == text);
  }
  bool Flag() {
    std::string text = Text();
    std::ranges::transform(text, text.begin(), [](unsigned char c) { return static_cast<char>(std::tolower(c)); });
    return Accept(text == "true", text == "true" || text == "false");
  }
  double Seconds() {  // devices that write a comma are understood, too
    std::string text = Text();
    std::ranges::replace(text, ',', '.');
    double seconds = -1;
    const auto read = std::from_chars(text.data(), text.data() + text.size(), seconds);
    const bool isWhole = read.ec == std::errc() && read.ptr == text.data() + text.size();
    return Accept(seconds, isWhole && std::isfinite(seconds) && seconds >= 0);
  }
  BoardPosition Position() {
    const std::string text = Text();
    const BoardPosition position = BoardPosition::FromKey(text);
    return Accept(position, position.row >= 0 && position.column >= 0 && position.Key() == text);
  }
  GameSparksChallengeBooster Booster() {
    const std::string text = Text();
    const auto booster = GameSparksChallengeBooster::FromFactoryTag(text);
    return Accept(booster, booster.boosterID >= 0 && booster.charge >= 0 && booster.FactoryTag() == text);
  }
  std::string LevelVersion() { return Guid::Parse(Text()).ToText(); }

 private:
  template <class Value>
  static Value Accept(Value value, bool isValid) {
    if (!isValid) throw FormatError("a duel message has a field that can't be read");
    return value;
  }
  std::string_view rest;
};

}  // namespace

template <int64_t Code>
DuelMessage<Code>::DuelMessage(const NKMatchData& received)
    : receivedTimeStamp(Time::Fixed()), fromPlayer(received.fromPlayer), id(received.id) {
  if (received.opCode != Code) throw FormatError("a duel message of another kind");
}

template <int64_t Code>
DuelSignal<Code>::DuelSignal(const NKMatchData& received) : DuelMessage<Code>(received) {
  if (received.data != Data()) throw FormatError("a duel's signal holds something else");
}

template class DuelSignal<kOpCodeMatchIsReady>;
template class DuelSignal<kOpCodeTurnStart>;
template class DuelSignal<kOpCodeTurnTimeOut>;
template class DuelSignal<kOpCodeRequestMatchState>;
template class DuelSignal<kOpCodeCalledOff>;

// --- Before the level

MatchSetupMessage::MatchSetupMessage(const GameSparksChallenge& challenge)
    : levelVersionGuid(challenge.levelVersionGUID),
      isRanked(challenge.isRanked),
      seed(challenge.seed),
      turns(challenge.turns),
      moves(challenge.moves),
      firstMovePlayerId(challenge.firstMovePlayerId),
      challengerArenaLevelIndex(challenge.challengerArenaLevelIndex),
      challengerBooster(challenge.challengerBooster.value_or(GameSparksChallengeBooster())) {}

MatchSetupMessage::MatchSetupMessage(const NKMatchData& received) : DuelMessage(received) {
  PayloadFields fields(received.data);
  levelVersionGuid = fields.LevelVersion();
  isRanked = fields.Flag();
  seed = fields.Whole(INT_MIN);
  turns = fields.Whole(1);
  moves = fields.Whole(1);
  firstMovePlayerId = fields.Text();
  challengerArenaLevelIndex = fields.Whole();
  challengerBooster = fields.Booster();
  fields.End();
}

std::string MatchSetupMessage::Data() const {
  return Joined(
      {levelVersionGuid, FlagText(isRanked), std::to_string(seed), std::to_string(turns), std::to_string(moves),
       firstMovePlayerId, std::to_string(challengerArenaLevelIndex), challengerBooster.FactoryTag()},
      ':');
}

MatchChallengedBoosterMessage::MatchChallengedBoosterMessage(GameSparksChallengeBooster booster, int arenaLevelIndex,
                                                             std::string levelVersionGuid)
    : challengedBooster(booster),
      challengedArenaLevelIndex(arenaLevelIndex),
      challengedLevelVersionGuid(std::move(levelVersionGuid)) {}

MatchChallengedBoosterMessage::MatchChallengedBoosterMessage(const NKMatchData& received) : DuelMessage(received) {
  PayloadFields fields(received.data);
  challengedArenaLevelIndex = fields.Whole();
  challengedLevelVersionGuid = fields.LevelVersion();
  challengedBooster = fields.Booster();
  fields.End();
}

std::string MatchChallengedBoosterMessage::Data() const {
  return Joined({std::to_string(challengedArenaLevelIndex), challengedLevelVersionGuid, challengedBooster.FactoryTag()},
                ':');
}

// --- In the level

DuelMoveMessage::DuelMoveMessage(int moveNumber, const Hit& hit, double secondsSinceLastMove, bool isBooster)
    : moveNumber(moveNumber),
      secondsSinceLastMove(secondsSinceLastMove),
      isBooster(isBooster),
      tapPosition(hit.TapPosition()) {
  for (const Hit::Struck& struck : hit.Pieces()) hitPositions.push_back(struck.position);
}

DuelMoveMessage::DuelMoveMessage(const NKMatchData& received) : DuelMessage(received) {
  PayloadFields fields(received.data);
  moveNumber = fields.Whole();
  secondsSinceLastMove = fields.Seconds();
  isBooster = fields.Flag();
  tapPosition = fields.Position();
  do hitPositions.push_back(fields.Position());
  while (fields.HasMore());
}

std::string DuelMoveMessage::Data() const {
  std::vector<std::string> fields{std::to_string(moveNumber), SecondsText(secondsSinceLastMove), FlagText(isBooster),
                                  tapPosition.Key()};
  for (const BoardPosition position : hitPositions) fields.push_back(position.Key());
  return Joined(fields, ':');
}

std::optional<Hit> DuelMoveMessage::FindHit(const WhorlBoard& board) const {
  std::optional<Hit> hit;
  if (isBooster) {
    if (PieceWhorl* target = board.GetPiece(tapPosition)) hit.emplace(*target);
  } else {
    hit = board.FindTapCubesHit(tapPosition);
    if (hit && !hit->IsGroupOfCubes() && !hit->IsSpecial()) return std::nullopt;
  }
  if (!hit || !std::ranges::equal(hit->Pieces(), hitPositions, {}, &Hit::Struck::position)) return std::nullopt;
  hit->SetTapPosition(tapPosition);
  return hit;
}

MatchStateMessage::MatchStateMessage(LevelPlay& level)
    : moveNumber(level.TotalMoveCount()),
      turnsRemainingLocal(level.LocalPlayer().TurnsRemaining()),
      turnsRemainingRemote(level.RemotePlayer().TurnsRemaining()),
      currentTurnTimeRemaining(level.Duel()->TimeRemainingSeconds()),
      currentTurnMovesRemaining(level.MovesRemainingInTurn()),
      currentTurnPlayerId(level.ActivePlayerId()),
      gaugeCharge(level.StarGauge() ? level.StarGauge()->currentCharge : 0),
      localPlayerScore(level.LocalPlayer().Score()),
      remotePlayerScore(level.RemotePlayer().Score()) {
  if (const auto& footer = level.boosters.footerChargeBooster) {
    boosterChargeLocal = footer->Button(true).CurrentCharge();
    boosterChargeRemote = footer->Button(false).CurrentCharge();
  }
  const WhorlBoard& board = level.Board();
  for (int column = 0; column < board.Columns(); ++column) {
    for (int row = 0; row < board.Rows(); ++row) {
      if (const PieceWhorl* piece = board.GetPiece({row, column})) factoryPieces.push_back(piece->FactoryTag());
    }
  }
}

MatchStateMessage::MatchStateMessage(const NKMatchData& received) : DuelMessage(received) {
  PayloadFields fields(received.data);
  moveNumber = fields.Whole();
  turnsRemainingRemote = fields.Whole();
  turnsRemainingLocal = fields.Whole();
  currentTurnTimeRemaining = fields.Seconds();
  currentTurnMovesRemaining = fields.Whole();
  currentTurnPlayerId = fields.Text();
  boosterChargeRemote = fields.Whole();
  boosterChargeLocal = fields.Whole();
  gaugeCharge = fields.Whole();
  remotePlayerScore = fields.Whole();
  localPlayerScore = fields.Whole();
  const std::string tagList = fields.Text();
  fields.End();
  PayloadFields tags(tagList);
  do factoryPieces.push_back(tags.Text(','));
  while (tags.HasMore());
}

std::string MatchStateMessage::Data() const {
  return Joined({std::to_string(moveNumber), std::to_string(turnsRemainingLocal), std::to_string(turnsRemainingRemote),
                 SecondsText(std::max(0.0, currentTurnTimeRemaining)), std::to_string(currentTurnMovesRemaining),
                 currentTurnPlayerId, std::to_string(boosterChargeLocal), std::to_string(boosterChargeRemote),
                 std::to_string(gaugeCharge), std::to_string(localPlayerScore), std::to_string(remotePlayerScore),
                 Joined(factoryPieces, ',')},
                ':');
}

}  // namespace Corvana::Casual
