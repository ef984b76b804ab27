/*
 * Keeps a cube's colour, count and carried special, and draws them. What it carries is recorded in
 * the piece's tag alone: ConvertToTag writes it, ConvertToPlain wipes it, and FindCarried reads it
 * through one table for the model and the view alike. To make a special, the view first marks the
 * cube and then, if specials may not stay inside cubes, puts a separate piece in its place. A
 * cleared cube bursts and flies to the target of its colour, or is destroyed at once if there is
 * none.
 */
#include "pieces/PieceCube.h"

#include <algorithm>

#include "board/PieceResources.h"
#include "board/WhorlBoard.h"
#include "engine/base/Errors.h"
#include "engine/motion/Tween.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "foundation/StringUtil.h"
#include "hits/ISpecial.h"
#include "pieces/PieceEffectBehavior.h"

namespace Corvana::Casual {

COMPONENT(PieceCubeBehavior)

namespace {

constexpr int kCubeWithoutLightning = 6;  // a colour; it gets a bomb

// What a cube can carry, in all its names.
struct Carried {
  std::string_view tag, shortTag, special, symbolSprite;
};
constexpr Carried kCarried[] = {
    {"cubeSpecialBomb", "sbo", "specialBomb", "special-bomb-cubed"},
    {"cubeSpecialBlastHorizontal", "sbh", "specialBlastHorizontal", "special-blast-horizontal-cubed"},
    {"cubeSpecialBlastVertical", "sbv", "specialBlastVertical", "special-blast-vertical-cubed"},
    {"cubeSpecialLightning", "sli", "specialLightning", "special-lightning-cubed"},  // and the colour
};
// The full and short tags must match exactly, while a special matches by its beginning, so that
// "specialLightning3" finds the lightning row. A plain "cubePiece" matches no row and gives null.
const Carried* FindCarried(std::string_view name) {
  const auto found = std::find_if(std::begin(kCarried), std::end(kCarried), [&](const Carried& each) {
    return name == each.tag || name == each.shortTag || name.starts_with(each.special);
  });
  return found == std::end(kCarried) ? nullptr : found;
}

}  // namespace

// --- The model ------------------------------------------------------------------------------------------------------

PieceCube::PieceCube(Node* sceneNode) : PieceWhorl("cube", sceneNode) { ConvertToPlain(); }

void PieceCube::SetUp(const PieceTag& tag) {
  SetPieceColor(tag.colour);
  SetType("cubePiece" + std::to_string(tag.colour));
  // Must come before ConvertToTag, which leaves the tag alone when the content names no special; a
  // reused cube would otherwise keep what it carried before.
  ConvertToPlain();
  ConvertToTag(tag.content);
}

// What it carries comes along, and as the special itself where cubes carry none.
PieceWhorl* PieceCube::Clone() {
  IPieceFactory& factory = ILevel::Current().PieceFactory();
  const std::string special = SpecialTag();
  const bool comesOut = !special.empty() && AppSettings::Current().onlyUnCubedSpecials;
  PieceWhorl* clone = comesOut ? factory.Spawn(special) : &factory.SpawnPiece(PieceColor());
  // Only the branch that spawns by tag can give null; callers of Clone must expect it.
  if (!clone) return nullptr;
  clone->SetPieceColor(PieceColor());
  clone->SetPosition(Position());
  // The clone may be a special rather than a cube, hence the checked cast. For a plain cube the
  // call changes nothing.
  if (auto* cube = dynamic_cast<PieceCube*>(clone)) cube->ConvertToTag(Tag());
  return clone;
}

std::string PieceCube::SpecialTag() const {
  const Carried* carried = FindCarried(Tag());
  if (!carried) return {};
  if (carried->special != "specialLightning") return std::string(carried->special);
  // Lightning carries its colour in the tag: colour 3 gives "specialLightning3", but colour 6
  // gives "specialBomb".
  return PieceColor() == kCubeWithoutLightning ? "specialBomb" : "specialLightning" + std::to_string(PieceColor());
}

void PieceCube::ConvertToTag(std::string_view specialTag) {
  if (const Carried* carried = FindCarried(specialTag)) SetTag(std::string(carried->tag));
}

std::string PieceCube::GetShortSpecialTag() const {
  const Carried* carried = FindCarried(Tag());
  return carried ? std::string(carried->shortTag) : "cb";
}

// The exchange is made on writing only. LoadFromFactoryTag takes the colour as it stands, so a red
// cube written and read back comes out blue.
int PieceCube::GetRemotePlayerPieceColor() const {
  if (PieceColor() == AppSettings::kPieceColorRed) return AppSettings::kPieceColorBlue;
  if (PieceColor() == AppSettings::kPieceColorBlue) return AppSettings::kPieceColorRed;
  return PieceColor();
}

std::string PieceCube::FactoryTag() const {
  return "cb-" + Position().Key() + "-" + GetShortSpecialTag() + "-" + std::to_string(Multiplier()) + "-" +
         std::to_string(GetRemotePlayerPieceColor());
}

void PieceCube::LoadFromFactoryTag(std::string_view factoryTag) {
  const std::vector<std::string> fields = StringUtil::ReadFactoryTagSettings(factoryTag);
  // For "cb-3.5-sbo-1-4", field 3 is the count "1" and field 4 the colour "4". The sizes are
  // tested first, so that the characters looked at afterwards exist.
  const bool isSound = fields.size() == 5 && fields[3].size() == 1 && fields[4].size() == 1 && fields[3][0] >= '1' &&
                       fields[3][0] <= '9' && fields[4][0] >= '1' && fields[4][0] <= '6';
  // Thrown before anything is set, so a malformed state leaves the cube as it was.
  if (!isSound) throw FormatError("not the state of a cube: " + std::string(factoryTag));
  SetPosition(BoardPosition::FromKey(fields[1]));
  SetPieceColor(fields[4][0] - '0');
  ConvertToPlain();
  ConvertToTag(fields[2]);
  // Any other digit counts as double: "7" gives 2 just as "2" does.
  if (fields[3] != "1") SetMultiplier(2);
  if (PieceSharedBehavior* view = SharedBehavior()) {
    view->SetPiece(*this);
    view->Default();
  }
}

// --- What is seen ---------------------------------------------------------------------------------------------------

void PieceCubeBehavior::Describe(Binder& b) {
  PieceBodyBehavior::Describe(b);
  b.Field("front", &PieceCubeBehavior::spriteRendererFront);
  b.Field("top", &PieceCubeBehavior::spriteRendererTop);
  b.Field("symbol", &PieceCubeBehavior::spriteRendererSymbol);
  b.Field("plus", &PieceCubeBehavior::plusModifier);
}

void PieceCubeBehavior::SetPiece(PieceWhorl& newPiece) {
  PieceBodyBehavior::SetPiece(newPiece);
  plusModifier->SetActive(newPiece.Multiplier() > 1);
  for (const auto& part : {spriteRendererFront, spriteRendererTop, spriteRendererSymbol}) {
    part->SetOn(!Game::Instance().disablePieceSprites);
  }
  // Without a colour there are no sprites to name, so the front, top and symbol stay as they were
  // until SetPiece is called again.
  if (newPiece.PieceColor() == 0) return;  // its colour comes later
  const std::string color = std::to_string(newPiece.PieceColor());
  newPiece.SetType("cubePiece" + color);
  spriteRendererFront->sprite = PieceResources::GetSprite("cube-" + color + "-front");
  spriteRendererTop->sprite = PieceResources::GetSprite("cube-" + color + "-top");
  SetSymbol(CubeSymbol::Default);
}

void PieceCubeBehavior::Default() {
  // A view may be reset while it has no piece, and Cube() would then dereference null.
  if (GetPiece() && Cube().PieceColor() > 0) SetSymbol(CubeSymbol::Default);
  PieceBodyBehavior::Default();
}

void PieceCubeBehavior::SetSymbol(CubeSymbol symbol) {
  // What the cube carries outranks the symbol asked for: a cube with a bomb keeps its bomb picture
  // even for CubeSymbol::Default. ShowCarried relies on this.
  if (const Carried* carried = FindCarried(Cube().Tag())) {
    spriteRendererSymbol->sprite = PieceResources::GetSprite(carried->symbolSprite);
    return;
  }
  switch (symbol) {
    case CubeSymbol::Default:
      spriteRendererSymbol->sprite = nullptr;  // its face has the colour's shape
      break;
    case CubeSymbol::Bomb:
      spriteRendererSymbol->sprite = PieceResources::GetSprite("cube-symbol-bomb");
      break;
    case CubeSymbol::Blast:
      spriteRendererSymbol->sprite = PieceResources::GetSprite("cube-symbol-blast");
      break;
    case CubeSymbol::Lightning:
      spriteRendererSymbol->sprite = PieceResources::GetSprite("cube-symbol-lightning");
      break;
  }
}

void PieceCubeBehavior::ConvertToMultiPoint() {
  Cube().SetMultiplier(2);
  plusModifier->SetActive(true);
}

// --- Becoming a special ---------------------------------------------------------------------------------------------

PieceWhorl& PieceCubeBehavior::ConvertToSpecial(CubeSymbol symbol) {
  // Exchanged before the cube is marked, so that its tag says bomb from the start and agrees with
  // what SpecialTag would make of it.
  if (symbol == CubeSymbol::Lightning && Cube().PieceColor() == kCubeWithoutLightning) symbol = CubeSymbol::Bomb;
  ConvertToCubedSpecial(symbol, false);
  // The piece returned may be a new one, with the cube already given up. Callers must go on with
  // the result and not with this cube.
  return AppSettings::Current().onlyUnCubedSpecials ? UnCubeSpecial() : *GetPiece();
}

void PieceCubeBehavior::ConvertToCubedSpecial(CubeSymbol symbol, bool invisible) {
  PieceCube& cube = Cube();
  if (symbol == CubeSymbol::Bomb) cube.ConvertToTag("cubeSpecialBomb");
  if (symbol == CubeSymbol::Lightning) cube.ConvertToTag("cubeSpecialLightning");
  if (symbol == CubeSymbol::Blast) {
    constexpr int kRocketLesson = 7;  // the level that explains rockets, and its tutorial, which expects a vertical one
    ILevel& level = ILevel::Current();
    const bool isLesson = level.LevelPosition() == kRocketLesson && !level.CompletedTutorial(kRocketLesson);
    // The order of the tests matters: an invisible conversion is horizontal and a lesson vertical
    // before NextBool is reached, so neither uses up a random number and later draws stay the
    // same.
    const bool isHorizontal = invisible || (!isLesson && level.Random().NextBool());
    cube.ConvertToTag(isHorizontal ? "cubeSpecialBlastHorizontal" : "cubeSpecialBlastVertical");
  }
  // A special counts once, even if the cube counted double. After an invisible conversion
  // ConvertRegularCube has to bring the old count back.
  cube.SetMultiplier(1);
  if (!invisible) ShowCarried();
}

void PieceCubeBehavior::ConvertRegularCube() {
  // An invisible conversion leaves the plus switched on, although the count has become 1. The plus
  // is thus the sign that there is an earlier count to restore; a cube without it already counted
  // once.
  if (plusModifier->IsActive()) Cube().SetMultiplier(Cube().PreviousMultiplier());
  Cube().ConvertToPlain();
}

void PieceCubeBehavior::ShowCarried() {
  plusModifier->SetActive(false);
  SetSymbol(CubeSymbol::Default);
}

PieceWhorl& PieceCubeBehavior::UnCubeSpecial() {
  PieceCube& cube = Cube();
  // Announced while the cube still has its place and its tag, before the new piece takes over.
  ILevel::Current().RaiseOnPieceCollected(cube);
  const std::string tag = cube.SpecialTag();
  PieceWhorl* special = ILevel::Current().PieceFactory().Spawn(tag);
  if (!special) throw MissingError("a cube can't become " + (tag.empty() ? "a special: it carries none" : tag));
  special->SetPieceColor(cube.PieceColor());
  // The new piece takes the cube's place before the cube is destroyed. Its colour is handed over
  // separately, since a tag such as "specialBomb" doesn't contain it.
  GiveWayTo(*special);
  if (auto* view = dynamic_cast<ISpecial*>(special->SharedBehavior())) view->UnCube();
  cube.isWaitingToBeRecycled = true;
  DestroyPiece();
  return *special;
}

// It leans back for a moment, as if to gather strength.
void PieceCubeBehavior::ConsolidateTo(Vec3 worldPosition) {
  constexpr float kLeanBack = 0.25f;
  constexpr float kLeanSeconds = 0.13f;
  constexpr float kGlideSeconds = 0.155f;
  const Vec3 place = Owner().WorldPosition();
  const Vec3 away = place - worldPosition;
  // The lower bound avoids a division by zero when the cube is already at its goal; away is then
  // zero as well, and it doesn't lean at all.
  const float distance = std::max(away.Length(), 0.001f);
  // The lean is 0.25 long whatever the distance: at a distance of 2 the factor is 0.125, and 2 *
  // 0.125 is 0.25. The glide starts when the lean ends, so the whole takes 0.13 + 0.155 = 0.285
  // seconds.
  Tween::Move(Owner(), place + away * (kLeanBack / distance), kLeanSeconds).By(Ease::InOutQuad);
  Tween::Move(Owner(), worldPosition, kGlideSeconds).By(Ease::InQuad).After(kLeanSeconds);
}

void PieceCubeBehavior::ShowReturnPieceFX() {
  PieceEffectBehavior::Explode("cubeReturnPieceFX", Owner().WorldPosition());
}

// --- Being cleared --------------------------------------------------------------------------------------------------

ILevelTarget* PieceCubeBehavior::FindTarget() const {
  // Targets for cubes are named by the bare colour number, such as "4". The callers take null to
  // mean that the level has no such target.
  return GetLevelTarget(std::to_string(Cube().PieceColor()), true);
}

// With true the cube is announced and dissolved, and DissolvePiece sees to the target. With false
// the target is merely counted up; the cube is neither announced nor removed here.
void PieceCubeBehavior::CollectPiece(bool moveToHeader) {
  if (moveToHeader) {
    ILevel::Current().RaiseOnPieceCollected(Cube());
    DissolvePiece();
  } else if (ILevelTarget* target = FindTarget()) {
    target->Increase();
  }
}

void PieceCubeBehavior::DissolvePiece() {
  ShowCubeExplosion();
  // Drops the hint at a possible special, so that the cube doesn't fly off with it.
  SetSymbol(CubeSymbol::Default);
  if (ILevelTarget* target = FindTarget()) {
    MovePieceToHeader(target, 0);
  } else {
    DestroyPiece();
  }
}

void PieceCubeBehavior::ShowCubeExplosion() {
  PieceEffectBehavior::Explode("cubePieceExplodeFX", Owner().WorldPosition(), Cube().PieceColor());
}

const PieceKind& kCube = PieceKind::Add<PieceCube>({.tag = "cubePiece",
                                                    .sceneNode = "cubePiece",
                                                    .shortName = "cb",
                                                    .poolSize = 100,
                                                    .effects = {"cubePieceExplodeFX", "cubeReturnPieceFX"},
                                                    .effectPoolSize = 32});

}  // namespace Corvana::Casual
