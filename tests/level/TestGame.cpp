#include "tests/level/TestGame.h"

#include <unistd.h>

#include <filesystem>

#include "app/Installation.h"
#include "data/database/DataAdapter.h"
#include "data/levels/LevelText.h"
#include "engine/Frame.h"
#include "engine/assets/BundleRequest.h"
#include "engine/assets/Resources.h"
#include "engine/base/Files.h"
#include "engine/base/Preferences.h"
#include "engine/base/Secrets.h"
#include "engine/draw/Camera.h"
#include "engine/draw/Screen.h"
#include "engine/input/Input.h"
#include "engine/scene/Template.h"
#include "foundation/Game.h"
#include "hits/Strikes.h"
#include "level/boosters/simple/ButtonSimpleBoosterBehaviour.h"
#include "level/footer/IngameFooterBehaviour.h"
#include "platform/consent/Consent.h"
#include "tests/board/TestLevel.h"

namespace Corvana::Casual {

namespace {

template <class Condition>
void Await(const char* what, Condition condition) {
  for (int i = 0; i < 2000; ++i) {
    if (condition()) return;
    Frame::Run(0.02);
  }
  throw GameError(std::string("never: ") + what);
}

}  // namespace

TestGame::TestGame()
    : folder((std::filesystem::temp_directory_path() / ("level-" + std::to_string(getpid()))).string()) {
  BundleRequest::SetWaiting(true);
  std::filesystem::remove_all(folder);
  std::filesystem::create_directories(folder);
  Files::SetFolders("assets", folder);
  Frame::Clear();
  Screen::SetSize({720, 1280});
  InstallGame();
  Preferences::SetInt(Consent::kPersonalizedAdsKey, 0);  // or the consent pop-up would cover the level
  Resources::Load<Template>("home")->Make();
  Await("the splash screen", [] { return StagioBase::FindSceneNode(nullptr, "screenSplash", false); });
  StagioBase::FindSceneNode(nullptr, "screenSplash", false)->Destroy();
  Frames(60);  // the loading screen goes
}

TestGame::~TestGame() {
  Frame::Clear();
  Game::Reset();
  Preferences::Forget();
  Secrets::Forget();
  BundleRequest::SetWaiting(false);
  std::filesystem::remove_all(folder);
}

LevelPlay& TestGame::Level() const { return *Game::Instance().LevelPlay(); }

void TestGame::Play(std::string_view levelText, int32_t seed) {
  auto challenge = RunningLevel::Store(levelText);
  if (challenge->seed == 0) challenge->seed = seed;
  Level().Initialize(challenge);
  Await("the level begins", [this] {
    if (!Level().Loader().Failure().empty()) throw GameError(Level().Loader().Failure());
    return Level().TakesTaps();
  });
}

void TestGame::Frames(int count) {
  for (int i = 0; i < count; ++i) Frame::Run(0.02);
}

void TestGame::Tap(BoardPosition position) { TapAt(RunningLevel::PixelsOf(position)); }

void TestGame::TapAt(Vec2 pixels) {
  Input::FeedDown(pixels);
  Frames(1);
  Input::FeedUp(pixels);
  Frames(1);
}

void TestGame::Aim(int boosterId) {
  Game::Instance().SimpleBoosterCollection()->AddBooster(boosterId, 1);
  Level().FooterSinglePlayer()->ButtonOf(boosterId)->OnClickButton();
}

void TestGame::Settle() {
  for (int i = 0; i < 3000; ++i) {
    if (RunningLevel::IsSettled()) return;
    Frames(1);
  }
  throw GameError("the board never settles:\n" + Board() + Problems());
}

std::string TestGame::Board() const { return RunningLevel::Board(); }
std::string TestGame::Problems() const { return RunningLevel::Problems(); }

// --- Any running level ----------------------------------------------------------------------------------------------

namespace RunningLevel {

namespace {
LevelPlay& Current() { return *Game::Instance().LevelPlay(); }
}  // namespace

std::shared_ptr<GameSparksChallenge> Store(std::string_view levelText) {
  LevelText text = ReadLevelText(levelText);
  std::string faults;
  for (const LevelFault& fault : text.faults) faults += std::to_string(fault.line) + ": " + fault.what + "\n";
  if (!faults.empty()) throw FormatError(faults);
  const Guid guid = Guid::New();
  text.version.SetLevelVersionGUID(guid);
  DataAdapter& data = *Game::Instance().DataAdapter();
  const Level anyLevel = data.LevelStore().Load().at(0);  // every version is one of a level, and has an author
  text.version.SetLevel(anyLevel);
  text.version.SetAuthor(anyLevel.authors.at(0));
  data.LevelVersionStore().Save(text.version);
  auto challenge =
      GameSparksChallenge::ForSinglePlayer(guid.ToText(), text.version.Position(), text.version.MoveLimit());
  challenge->seed = static_cast<int32_t>(text.seed.value_or(0));
  return challenge;
}

Vec2 PixelsOf(BoardPosition position) {
  return Camera::Main()->ToScreen(Current().BoardView().GetDefaultPiecePosition(position));
}

bool IsSettled() {
  LevelPlay& level = Current();
  return level.BoardProcessor().ProcessingIsCompleted() && !level.IsLocked() && !level.Board().IsLocked() &&
         !level.IsShuffling();
}

std::string Board() {
  const WhorlBoard& board = Current().Board();
  std::string text;
  for (int row = board.Rows() - 1; row >= 0; --row) {
    for (int column = 0; column < board.Columns(); ++column) {
      const PieceWhorl* piece = board.GetPiece({row, column});
      const bool isCube = piece && piece->Tag() == "cubePiece";
      text += !piece ? "." : isCube ? std::to_string(piece->PieceColor()) : piece->CloneTag();
      text += column + 1 < board.Columns() ? ' ' : '\n';
    }
  }
  return text;
}

std::string Problems() { return BoardProblems(Current()); }

void Strike(BoardPosition position) {
  static int lastSourceId = 100000;
  PieceWhorl* piece = Current().Board().GetPiece(position);
  if (!piece) throw GameError("no piece stands on " + position.Key());
  Casual::Strike(*piece, ++lastSourceId);
  Current().BoardProcessor().ResumeBoardProcessing();
}

}  // namespace RunningLevel
}  // namespace Corvana::Casual
