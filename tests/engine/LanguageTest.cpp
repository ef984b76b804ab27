#include "engine/scene/Template.h"
#include "engine/text/Label.h"
#include "engine/text/Language.h"
#include "tests/engine/EngineTest.h"

namespace Corvana::Engine {
namespace {

std::shared_ptr<const Language> Speaking(const std::vector<std::string>& keysAndTexts) {
  std::string content;
  for (const std::string& part : keysAndTexts) content += part + '\0';
  return Language::Read(content);
}

class LanguageTest : public EngineTest {
 protected:
  const std::shared_ptr<const Language> english =
      Speaking({"play", "Play", "left", "[X] left, only [X]", "cubes", "cubes", "odd", ""});
  const std::shared_ptr<const Language> spanish = Speaking({"play", "Jugar", "left", "Quedan [X]", "cubes", "cubos"});
};

TEST_F(LanguageTest, FindsTextsByKey) {
  EXPECT_EQ(english->Find("play"), "Play");
  EXPECT_EQ(english->Find("odd"), "");
  EXPECT_EQ(english->Find("Play"), "");
  EXPECT_EQ(Language::Current().Find("play"), "") << "nothing is spoken yet";
  EXPECT_EQ(Language::Read("torn")->Find("torn"), "");
}

TEST_F(LanguageTest, LabelsFollowTheLanguage) {
  const auto screen = Template::Read(
      "screen",
      R"(<node><Label text="@play"/><node name="sleeping" active="false"><Label text="@play"/></node></node>)");
  Node& early = screen->Make();
  Label& label = *early.Get<Label>();
  EXPECT_EQ(label.text, "");
  Language::SetCurrent(english);
  EXPECT_EQ(label.text, "Play");
  Language::SetCurrent(spanish);
  EXPECT_EQ(label.text, "Jugar");
  EXPECT_EQ(early.At("sleeping")->Get<Label>()->text, "Jugar");

  Label& late = *screen->Make().Get<Label>();
  EXPECT_EQ(late.text, "Jugar") << "made from a template that was read in another language";
  late.text = "@mara";  // a player's name, say
  Language::SetCurrent(english);
  EXPECT_EQ(late.text, "@mara");
  EXPECT_EQ(label.text, "Play");
}

TEST_F(LanguageTest, AParameterIsTranslatedIfItIsAKey) {
  Language::SetCurrent(english);
  Label& label = Node::Make("label").Add<Label>();
  label.SetParameter("5");
  EXPECT_EQ(label.text, "") << "it shows no key";
  label.Say("left", "5");
  EXPECT_EQ(label.text, "5 left, only 5");
  label.SetParameter("cubes");
  Language::SetCurrent(spanish);
  EXPECT_EQ(label.text, "Quedan cubos");
}

}  // namespace
}  // namespace Corvana::Engine
