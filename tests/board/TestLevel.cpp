/*
 * Builds a level from text and plays it without the rest of the game. The constructor makes itself
 * the current level, lays squares and pieces, then connects view, move finder and processor. Tap
 * turns a cell into a hit and passes it to observers and processor; Step runs frames, in which a
 * clock component drives the processor and the finder. Hit pieces go back to the factory's pools,
 * from which later spawns are served. Text and BoardProblems then tell how the board stands and
 * what is wrong with it.
 */
#include "tests/board/TestLevel.h"

#include <sstream>

#include "board/PieceSharedBehavior.h"
#include "board/Placeholders.h"
#include "engine/Frame.h"
#include "engine/base/Errors.h"
#include "foundation/AppSettings.h"

namespace Corvana::Casual {

namespace {

// Gives the level its steps and frames, as the game does.
class TestLevelClock : public Component {
 public:
  // The clock finds its level through ILevel::Current(), so only one TestLevel should live at a
  // time: the clock of an older one would drive the newer level as well.
  void FixedUpdate() { ILevel::Current().BoardProcessor().FixedUpdate(); }
  // The finder goes first, so what the processor's Update does in this frame counts for the finder
  // from the next one.
  void Update() {
    ILevel::Current().MoveFinder().Update();
    ILevel::Current().BoardProcessor().Update();
  }
};
COMPONENT(TestLevelClock)

class TestPiece : public PieceWhorl {
 public:
  using PieceWhorl::PieceWhorl;
  // The same for every piece, so 270 points mean three pieces delivered.
  int Points() const override { return 90; }
};

std::vector<std::vector<std::string>> Words(std::string_view text) {  // by rows, the top one first
  std::vector<std::vector<std::string>> rows;
  std::string line;
  std::string all(text);
  for (char& c : all) c = c == ',' ? '\n' : c;
  std::istringstream lines(all);
  while (std::getline(lines, line)) {
    std::istringstream words(line);
    std::vector<std::string> row;
    for (std::string word; words >> word;) row.push_back(word);
    // A raw string begins with a line end. That empty line must not become a row, as the number of
    // rows sets the height of the board.
    if (!row.empty()) rows.push_back(row);
  }
  return rows;
}

}  // namespace

std::string Lines(std::string_view text) {
  std::string result;
  for (const auto& row : Words(text)) {
    for (const std::string& word : row) result += word + " ";
    // Replaces the space after the last word. Words gives no empty rows, so there is one.
    result.back() = '\n';
  }
  return result;
}

// --- The plain parts ------------------------------------------------------------------------------------------------

PieceWhorl* TestPieceFactory::Spawn(std::string_view factoryTag) {
  // Lets a test see how a caller copes without a piece: the queue passes it over, and Lay throws.
  if (factoryTag == "unknown") return nullptr;
  const std::string tag(factoryTag);
  // "3" is a cube of colour 3, while "7" and "12" are pieces with just that tag.
  const bool isCube = tag.size() == 1 && tag[0] >= '1' && tag[0] <= '6';
  const std::string kind = isCube ? "cubePiece" : tag;

  PieceWhorl* piece;
  // Cubes of all colours share one pool, so a reused piece may come back with another colour; that
  // is why colour and type are set below for old and new pieces alike.
  if (auto& pool = pools[kind]; !pool.empty()) {
    piece = pool.back();
    pool.pop_back();
    piece->isRecycled = false;
    piece->SetID(0);
    if (piece->SceneNode()) piece->SceneNode()->SetActive(true);
  } else {
    Node* node = nullptr;
    if (withViews) {
      node = &Node::Make(kind);
      node->Add<PieceSharedBehavior>();
    }
    // The factory owns its pieces until its own end, and the pools hold plain pointers to them.
    // Growth of the vector moves the owners, not the pieces.
    piece = pieces.emplace_back(std::make_unique<TestPiece>(kind, node)).get();
    piece->SetTag(kind);
  }
  if (isCube) piece->SetPieceColor(tag[0] - '0');
  // "3" becomes cubePiece3, specialBomb becomes special, and bear stays bear. The tag keeps the
  // full name, which the pools and Text need.
  piece->SetType(isCube ? "cubePiece" + tag : tag.starts_with("special") ? "special" : tag);
  if (PieceSharedBehavior* view = piece->SharedBehavior()) view->SetPiece(*piece);
  return piece;
}

// A number never spells "unknown", so there is always a piece to dereference.
PieceWhorl& TestPieceFactory::SpawnPiece(int pieceColor) { return *Spawn(std::to_string(pieceColor)); }

void TestPieceFactory::Recycle(PieceWhorl& piece) {
  // Twice in the pool, the same piece would later be handed out for two cells.
  if (piece.isRecycled) throw GameError("a piece is recycled twice");
  piece.isRecycled = true;
  if (piece.SceneNode()) piece.SceneNode()->SetActive(false);
  // The tag must still be the one that Spawn gave, or the piece lands in a pool of another kind.
  pools[piece.Tag()].push_back(&piece);
}

// Points are delivered first, while the piece is still whole. A piece with a view is left to its
// DestroyPiece; without one, it is taken off the board and reset before it enters the pool, from
// where the next Spawn may take it.
void TestHitAnimator::ProcessHit() {
  ILevel& level = ILevel::Current();
  for (const auto& [position, piece] : hit.Pieces()) {
    level.DeliverPoints(*piece);
    if (piece->SharedBehavior()) {
      piece->SharedBehavior()->DestroyPiece();
    } else {
      level.Board().RemovePiece(position);
      piece->ResetState();
      level.PieceFactory().Recycle(*piece);
    }
  }
}

// --- The level ------------------------------------------------------------------------------------------------------

TestLevel::TestLevel(std::string_view text, TestParts parts)
    : ownFactory(std::make_unique<TestPieceFactory>(parts.withViews)),
      factory(parts.factory ? parts.factory : ownFactory.get()),
      container(&Node::Make("levelPlayWorld")),
      random(parts.seed),
      processor(parts.makeHitAnimator) {
  // Comes first, so that whatever is made below finds this level as the current one.
  ILevel::SetCurrent(this);
  // The settings are shared by all levels. They are set here and cleared in the destructor, so a
  // test that wants other values must set them after making its level.
  AppSettings::Current().groupMinimumBlast = AppSettings::kGroupMinimumBlastDefault;
  AppSettings::Current().groupMinimumBomb = AppSettings::kGroupMinimumBombDefault;
  AppSettings::Current().groupMinimumLightning = AppSettings::kGroupMinimumLightningDefault;
  const auto rows = Words(text);
  // The top row decides the width. Other rows need at least as many words, or at() throws in Lay;
  // words beyond it are ignored.
  board = std::make_unique<WhorlBoard>(rows.size(), rows.at(0).size());
  boardView = std::make_unique<WhorlBoardView>(*board, *container);
  boardView->squareSize = AppSettings::kSquareSize;
  boardView->initialDrawAdjustmentX = 0;
  pieceQueue.Initialize({.moveLimit = 30});
  // The board draws from these types when it is filled, the queue when pieces drop in. Equal
  // weights make each listed colour equally likely, and prototypes keeps the objects as long as
  // the level.
  for (const int color : parts.refill) {
    PieceWhorl& prototype = *prototypes.emplace_back(std::make_unique<PieceAbstract>(color));
    board->AddPieceType(prototype, 1);
    pieceQueue.AddPieceType(prototype, 1);
  }
  // Finder and processor are initialized with a board that is already laid. ShowPieces has to wait
  // for the processor, whose SetCubeSymbols it calls.
  Lay(text, parts);
  moveFinder.Initialize(*board);
  processor.Initialize(*board, *boardView);
  ShowPieces();
  container->Add<TestLevelClock>();
}

// Destroy is called while board and view still exist, as members go only after this body. The
// container may have been destroyed before, hence the check.
TestLevel::~TestLevel() {
  if (container) container->Destroy();
  AppSettings::Current() = {};
}

void TestLevel::Lay(std::string_view text, const TestParts& parts) {
  const auto pieceRows = Words(text);
  const auto squareRows = Words(parts.squares);
  for (int row = 0; row < board->Rows(); ++row) {
    for (int column = 0; column < board->Columns(); ++column) {
      // The text starts at the top but row 0 is the bottom: of two lines, row 0 reads the second.
      const std::string word = pieceRows[board->Rows() - 1 - row].at(column);
      const std::string ground = squareRows.empty() ? "." : squareRows[board->Rows() - 1 - row].at(column);
      std::unique_ptr<SquareWhorl> square;
      // A hole wins over the word in squares. Any ground other than "." needs makeSquare to be
      // set, as an empty std::function throws when called.
      if (word == "#") {
        square = std::make_unique<SquareHole>();
      } else if (ground != ".") {
        square = parts.makeSquare(ground);
      } else {
        square = std::make_unique<SquareDefault>();
      }
      board->ReplaceSquare(std::move(square), {row, column});
      if (word == "#" || word == ".") continue;
      PieceWhorl* piece = factory->Spawn(word);
      if (!piece) throw MissingError("no piece " + word);
      board->SetPiece(*piece, {row, column});
    }
  }
}

// Runs again after Fill and Shuffle over the whole board, so AddPiece also gets pieces that it has
// had before.
void TestLevel::ShowPieces() {
  for (int row = 0; row < board->Rows(); ++row) {
    for (int column = 0; column < board->Columns(); ++column) {
      if (PieceWhorl* piece = board->GetPiece({row, column})) boardView->AddPiece(*piece);
    }
  }
  processor.SetCubeSymbols();
}

void TestLevel::Fill() {
  board->SetupBoard();
  ShowPieces();
}

bool TestLevel::Shuffle() {
  const bool hasHelped = board->Shuffle();
  ShowPieces();
  // The moves found earlier belong to the old order. If there is still none, Search asks for
  // StartShuffle, which only counts here, so nothing recurses.
  moveFinder.ResetSearch();
  moveFinder.Search();
  return hasHelped;
}

bool TestLevel::Tap(BoardPosition position) {
  if (board->IsLocked()) return false;
  std::optional<Hit> hit = board->FindTapCubesHit(position);
  // A lone cube is no move: on "1 1 2" a tap on {0, 2} gives false and changes nothing, while {0,
  // 0} has a group of two.
  if (!hit || !(hit->IsSpecial() || (hit->IsCube() && hit->Count() > 1))) return false;
  hit->SetTapPosition(position);
  // Counted before anyone is told, so that observers and processor already see the new number of
  // moves.
  ++moves;
  board->RaiseOnHit(*hit, !hit->IsSpecial());
  observers.Raise(&ILevelPlayObserver::OnMove, *hit);
  // Must stay last, since it moves the hit away.
  processor.OnMove(*std::move(hit));
  return true;
}

void TestLevel::Step(int count) {
  for (int i = 0; i < count; ++i) Frame::Run(frameSeconds);
}

void TestLevel::Settle() {
  // At the default 0.02 seconds a frame, this is a minute of play.
  constexpr int kLongest = 3000;
  for (int i = 0; i < kLongest; ++i) {
    if (processor.ProcessingIsCompleted()) return;
    Step();
  }
  throw GameError("the board never settles:\n" + Text() + Problems());
}

// A target with nothing remaining is withheld only if the caller asks for that. Without findTarget
// there are no targets at all.
ILevelTarget* TestLevel::GetLevelTarget(std::string_view tag, bool ignoreIfCompleted) {
  ILevelTarget* target = findTarget ? findTarget(tag) : nullptr;
  return target && ignoreIfCompleted && target->Remaining() < 1 ? nullptr : target;
}

std::string TestLevel::Text() const {
  std::string text;
  for (int row = board->Rows() - 1; row >= 0; --row) {
    for (int column = 0; column < board->Columns(); ++column) {
      const PieceWhorl* piece = board->GetPiece({row, column});
      const bool isCube = piece && piece->Tag() == "cubePiece";
      const bool isHole = board->GetSquare({row, column})->Tag() == "hole";
      // The piece is asked before the square, so one standing on a hole would show up instead of
      // "#".
      text += isCube ? std::to_string(piece->PieceColor()) : piece ? piece->Tag() : isHole ? "#" : ".";
      text += column + 1 < board->Columns() ? ' ' : '\n';
    }
  }
  return text;
}

std::string TestLevel::Problems() const {
  // The cast is needed because the accessors of ILevel are not const; BoardProblems only reads.
  const std::string ofBoard = BoardProblems(const_cast<TestLevel&>(*this));
  // IsLocked asks for more than zero, so a negative count would pass there unnoticed.
  return locks < 0 ? ofBoard + "a lock of the level was freed twice\n" : ofBoard;
}

// --- What must not be on a settled board -----------------------------------------------------------------------------

namespace {

// Looks upwards from the gap for something that could drop into it. Holes and invisible squares
// above are passed through, a square that can't hold or move a piece blocks, and the first piece
// met decides. With a hole and then a 3 above the gap the answer is true. Reaching the top also
// gives true, since new pieces come from there.
bool CanBeFilled(const WhorlBoard& board, BoardPosition gap) {
  for (BoardPosition cell = gap; board.IsValidPosition(cell); cell = cell.Above()) {
    const SquareWhorl& square = *board.GetSquare(cell);
    if (cell != gap && (square.Tag() == "hole" || square.IsInvisible())) continue;
    if (!square.CanContainPiece() || !square.CanMovePiece()) return false;
    if (const PieceWhorl* piece = board.GetPiece(cell))
      return !piece->IsComposedPiece() || piece->CanMoveComposedPiece(gap);
  }
  return true;
}

}  // namespace

// Gathers every problem, one to a line, so a failing test shows them together; an empty string
// means a settled board.
std::string BoardProblems(ILevel& level) {
  const WhorlBoard& board = level.Board();
  std::string problems;
  const auto complain = [&](const std::string& what) { problems += what + "\n"; };
  if (level.IsLocked()) complain("the level is locked");
  if (board.IsLocked()) complain("the board is locked");
  if (level.BoardProcessor().IsLocked()) complain("the processor is locked");
  for (int row = 0; row < board.Rows(); ++row) {
    for (int column = 0; column < board.Columns(); ++column) {
      const BoardPosition position{row, column};
      const std::string cell = position.Key();
      const SquareWhorl& square = *board.GetSquare(position);
      if (square.IsLocked() || square.WaitingForPiece()) complain(cell + " is busy");
      const PieceWhorl* piece = board.GetPiece(position);
      if (!piece) {
        if (CanBeFilled(board, position)) complain(cell + " is empty");
        if (square.Tag() == "default" && !square.CanMovePiece()) complain(cell + " is held by nothing");
        continue;
      }
      // Board and piece each keep the position, and the two must agree after every fall.
      if (piece->Position() != position) complain(cell + " holds the piece of " + piece->Position().Key());
      if (piece->IsMoving() || piece->IsLocked()) complain("the piece on " + cell + " is busy");
      if (piece->isRecycled || !piece->IsOnBoard()) complain("the piece on " + cell + " is in its pool");
      for (const PieceWhorl* part : piece->GetPieceComposition()) {
        // Parts of one composed piece must name the same main position, or a fall has moved some
        // of them without the others.
        if (part->PositionComposedMain() != piece->PositionComposedMain())
          complain("the piece on " + cell + " is torn");
      }
      const Vec3 place = level.BoardView().GetDefaultPiecePosition(position);
      const Node* node = piece->SceneNode();
      // Pieces without views have no node and are not checked. The tolerance allows for rounding
      // at the end of a fall.
      if (node && (node->WorldPosition() - place).Length() > 0.001f) complain(cell + " is not drawn in its place");
    }
  }
  return problems;
}

}  // namespace Corvana::Casual
