// The game's own stories, as the build has packed them.
#include <map>

#include "characters/NpcCollection.h"
#include "characters/PlayerNpcMatch.h"
#include "engine/base/Files.h"
#include "platform/LocalizationEngine.h"
#include "stories/Person.h"
#include "stories/StoryCompiler.h"
#include "tests/foundation/FoundationTest.h"

namespace Corvana::Casual {
namespace {
namespace fs = std::filesystem;

using Walked = std::map<std::string, NpcMessagePtr>;  // by key

// Every message that some answers lead to. The cursor goes on from a stored message, as after a restart.
void Walk(const Npc& npc, const NpcMessagePtr& last, Walked& walked) {
  PlayerNpcMatch match(npc);
  if (last) match.lastMessage = std::make_shared<NpcMessage>(last->SK());
  for (const NpcMessagePtr& message : match.GetNextMessage()) {
    if (walked.emplace(message->Key(), message).second) Walk(npc, message, walked);
  }
}

void ExpectAsWritten(const NpcMessage& message, const Stories::Line& line, std::string Stories::Translated::*language) {
  SCOPED_TRACE(line.where);
  EXPECT_EQ(message.CGNumber(), line.picture);
  if (!message.IsCG()) {
    EXPECT_EQ(message.LocalizedText(), line.text.*language);
  }
  EXPECT_EQ(message.ButtonLabel(), line.label.*language);
  EXPECT_EQ(message.rewardHearts > 0, line.hearts.has_value());
  EXPECT_EQ(message.timeGateUnlocks.IsSet(), line.startsGate);
  EXPECT_EQ(message.IsVo(), line.isVoiced);
}

using StoriesTest = FoundationTest;

TEST_F(StoriesTest, TheRosterHasARowForEverybody) {
  NpcCollection roster;
  Stories::Errors errors;
  for (const fs::path& file : fs::directory_iterator(DATING_CONTENT "/cast")) {
    const Stories::Person person = Stories::ReadPerson(file, errors);
    const Npc* npc = roster.GetNpc(person.id);
    ASSERT_TRUE(npc) << person.where << ": no row in NpcCollection.cpp";
    EXPECT_EQ(npc->MaxCGs(), person.pictures) << person.where;
  }
}

TEST_F(StoriesTest, EveryAnswerLeadsToTheEndInBothLanguages) {
  Files::SetFolders(PACKED_ASSETS, testing::TempDir() + "heartline-no-player");
  const auto roster = std::make_shared<NpcCollection>();
  Game::Instance().NpcCollection.Install(roster);
  Game::Instance().LocalizationEngine.Install(std::make_shared<LocalizationEngine>());
  Stories::Errors errors;
  const auto stories = Stories::Compile({fs::recursive_directory_iterator(DATING_CONTENT), {}}, errors).stories;
  ASSERT_FALSE(stories.empty());

  for (const auto& [name, language] :
       {std::pair{"English", &Stories::Translated::english}, {"Spanish", &Stories::Translated::spanish}}) {
    Game::Instance().LocalizationEngine()->SetCurrentLanguage(name);
    for (const Stories::Story& story : stories) {
      Walked walked;
      Walk(*roster->GetNpc(story.id), nullptr, walked);
      ASSERT_EQ(walked.size(), story.lines.size()) << story.where;
      for (const Stories::Line& line : story.lines) ExpectAsWritten(*walked.at(KeyOf(line, story.id)), line, language);
    }
  }
}

}  // namespace
}  // namespace Corvana::Casual
