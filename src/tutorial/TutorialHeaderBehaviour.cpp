#include "tutorial/TutorialHeaderBehaviour.h"

#include "config/RemoteConfigTutorial.h"
#include "data/levels/LevelList.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(TutorialHeaderBehaviour)

namespace {

struct LessonArt {
  int RemoteConfigTutorial::*position;
  const char* firstStep;
  const char* laterSteps = firstStep;
};

// Of two lessons at one position the upper one is shown.
using At = RemoteConfigTutorial;
constexpr LessonArt kLessonArts[] = {
    {&At::mechanic, "mechanic"},
    {&At::wall, "plantBlocker"},
    {&At::oyster, "oyster1", "oyster2"},
    {&At::teddy, "transporter"},
    {&At::rocket, "rocket1", "rocket2"},
    {&At::bomb, "bomb1", "bomb2"},
    {&At::teddyBig, "largeDonnie"},
    {&At::booster1, "boosterGem1"},
    {&At::booster2, "boosterGem2"},
    {&At::booster3, "boosterGem3"},
    {&At::iceCube, "iceCube"},
    {&At::cloud, "lightning1", "lightning2"},
    {&At::bigFlower, "bigPlantBlocker"},
    {&At::speaker, "spaceShipGenerator"},
    {&At::safe, "safe"},
    {&At::wallColored, "wallColored"},
    {&At::bubble, "bubble"},
    {&At::oysterColored, "oysterColored1", "oysterColored2"},
    {&At::ivy, "ivy"},
    {&At::fiveBalloons, "fiveBalloons"},
    {&At::bombPlusRocket, "bombPlusRocket"},
    {&At::lightningPlusLightning, "lightningPlusLightning"},
    {&At::rocketPlusRocket, "rocketPlusRocket"},
    {&At::singleBalloon, "singleBalloon"},
    {&At::lightBulb, "lightBulb1", "lightBulb2"},
    {&At::bunny, "bunny1", "bunny2"},
    {&At::chocolateBox, "chocolateBox1", "chocolateBox2"},
    {&At::chocolateEater, "chocolateEater1", "chocolateEater2"},
    {&At::batteryBunny, "batteryBunny"},
    {&At::chameleon, "chameleon1", "chameleon2"},
    {&At::gift, "gift"},
    {&At::coloredLightBulb, "coloredLightbulb1", "coloredLightbulb2"},
    {&At::thundercloud, "thundercloud"},
    {&At::targetGallery, "targetGallery"},
    {&At::applePie, "applePie"},
    {&At::breakableHeart, "breakableHeart1", "breakableHeart2"},
    {&At::bigSafe, "bigSafe"},
};

const char* ArtOfSpecialPieceStep() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  const PieceWhorl& special = *level.Board().GetPiece(level.Tutorials().front().Positions().front().position);
  if (special.TagStartsWith("specialBlast")) return "rocket2";
  return special.Tag() == "specialBomb" ? "bomb2" : "lightning2";
}

}  // namespace

void TutorialHeaderBehaviour::Describe(Binder& b) {
  FIELDS(TutorialHeaderBehaviour, animator, tutorialParentObject);
  b.Field("BackgroundObject", &TutorialHeaderBehaviour::backgroundObject);
  b.Field("textMechanicSceneNode", &TutorialHeaderBehaviour::textMechanic);
}

void TutorialHeaderBehaviour::Show(int levelPosition, int tutorialID) {
  HideAll();
  if (tutorialID == Tutorial::kSpecialPieceID) {
    ShowArt(ArtOfSpecialPieceStep());
  } else {
    ShowLive(levelPosition, tutorialID);
  }
  animator->Play("Appear");
}

void TutorialHeaderBehaviour::ShowLive(int levelPosition, int tutorialID) {
  backgroundObject->SetActive(true);
  Game& game = Game::Instance();
  const auto lessons = RemoteConfigTutorial(game.GetCurrentLevelList()->Name());
  const auto art =
      std::ranges::find(kLessonArts, levelPosition, [&](const LessonArt& a) { return lessons.*a.position; });
  if (art == std::end(kLessonArts)) return;
  if (art->position == &At::mechanic) {
    const auto& targets = game.LevelPlay()->LevelVersion()->LevelTarget()->Targets();
    textMechanic->text = targets.empty() ? "" : std::to_string(targets.front().remaining);
  }
  ShowArt(tutorialID == 1 ? art->firstStep : art->laterSteps);
}

void TutorialHeaderBehaviour::ShowArt(const std::string& name) {
  Node* art = tutorialParentObject->At(name);
  if (!art) throw MissingError("the lessons' header has no picture " + name);
  art->SetActive(true);
}

void TutorialHeaderBehaviour::Hide() { animator->Play("Disappear"); }

void TutorialHeaderBehaviour::HideAll() {
  for (Node* art : tutorialParentObject->Children()) art->SetActive(false);
}

}  // namespace Corvana::Casual
