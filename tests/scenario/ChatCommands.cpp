// The commands about conversations: docs/scenarios.md has them under "The chat".
#include <algorithm>
#include <cmath>

#include "dating/chat/AffectionMeterBehaviour.h"
#include "dating/chat/ChatHelper.h"
#include "dating/chat/HeartsBehaviour.h"
#include "dating/chat/ScreenDateFinishedBehaviour.h"
#include "dating/chat/ScreenHomeChatUIBehaviour.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Canvas.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "menus/Menu.h"
#include "tests/dating/TestStory.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

ScreenHomeChatUIBehaviour& Chat() { return *Ref(ChatHelper::ChatScreen()); }
PlayerNpcMatch& MatchOf(const Line& line, size_t word) { return TestStory::MatchWith(ToInt(Word(line, word))); }

void OpenChat(Run& run, const Line& line) {
  Chat().OnLoadChatDetails(MatchOf(line, 2));
  run.Seconds(0.35);
}

void StoryUntil(Run&, const Line& line) { TestStory::StoreUntil(MatchOf(line, 1), Word(line, 3)); }

// --- Talking

bool SheHasLeft() { return FindVisible("chatHeader/isOffline") && !Chat().NewestBubble()->IsPlaying(); }

Node* OpenPicture() { return FindVisible("screenLargeImageCarousel/closeButton"); }

// False when she has gone offline instead. Pictures that she sends are closed.
bool WaitForAnswers(Run& run) {
  const auto areOffered = [] { return Chat().playerChoices->IsWaitingForPlayerChoice(); };
  if (!run.FramesUntil([&] { return areOffered() || OpenPicture() || SheHasLeft(); }, 60)) {
    throw Difference("the chat stands still");
  }
  if (OpenPicture()) {
    run.Tap(Canvas::PixelsOf(*OpenPicture()));
    run.Seconds(0.4);
    return WaitForAnswers(run);
  }
  if (!areOffered()) return false;
  if (!Chat().playerChoices->IsVisible()) run.Tap(Canvas::PixelsOf(Visible("chatInput")));
  run.Seconds(0.4);
  return areOffered() || WaitForAnswers(run);  // a sync takes them away, and offers them anew
}

void TapAnswer(Run& run, int number) {
  const std::string name = "answer" + std::to_string(number);
  ReadBeforePressing(run, name);
  run.Tap(Canvas::PixelsOf(Visible(name)));
}

void Answer(Run& run, const Line& line) {
  if (!WaitForAnswers(run)) throw Difference("she is offline");
  TapAnswer(run, ToInt(Word(line, 1)));
}

void TalkOn(Run& run, const Line& line) {
  const int most = line.words.size() > 2 ? ToInt(line.words[2]) : 100;
  for (int answered = 0; answered < most && WaitForAnswers(run); ++answered) {
    const auto isOffered = [](const auto& choice) { return choice->Message() != nullptr; };
    const auto offered = std::ranges::count_if(Chat().playerChoices->Choices(), isOffered);
    TapAnswer(run, 1 + (answered + 2) % static_cast<int>(offered));
  }
}

void ExpectHistory(Run&, const Line& line) {
  PlayerNpcMatch& match = MatchOf(line, 2);
  PlayerNpcMatch walk(match.Npc());
  const PlayerNpcMessages history(match.Npc());
  for (const NpcMessagePtr& stored : history.Messages()) {
    if (std::ranges::count(walk.GetNextMessage(), stored->Key(), &NpcMessage::Key) == 0) {
      throw Difference(stored->SK() + " follows " + (walk.lastMessage ? walk.lastMessage->SK() : "nothing"));
    }
    walk.lastMessage = stored;
  }
  const bool hasBoth = walk.lastMessage && match.lastMessage;
  if (!hasBoth || walk.lastMessage->Key() != match.lastMessage->Key()) throw Difference("it ends elsewhere");
  if (line.words.size() > 3 && !walk.GetNextMessage().empty()) throw Difference("it ends at " + walk.lastMessage->SK());

  if (!Chat().IsOpenOn(match)) return;
  const std::vector<Node*> rows = RowsOf(Visible("conversation"));
  const auto keyOfRow = [](const Node* row) { return row->Get<ChatMsgBehaviour>()->Message()->Key(); };
  const auto newest = std::span(history.Messages()).last(std::min<size_t>(rows.size(), history.Count()));
  if (!std::ranges::equal(rows, newest, {}, keyOfRow, &NpcMessage::Key)) throw Difference("other bubbles are shown");
}

// A jump would be as long at every rate; a movement takes smaller steps at a higher one.
void ExpectSmoothList(Run& run, const Line& line) {
  constexpr double kFastest = 40;  // world units a second
  const double rate = ToNumber(Word(line, 3));
  const Ref<Node> row = RowsOf(Visible("conversation")).back();
  const float start = row->WorldPosition().y;
  for (int frame = 0; frame < rate * ToNumber(Word(line, 4)); ++frame) {
    const float before = row->WorldPosition().y;
    run.Game().SkipFrame(1 / rate);
    const double speed = std::abs(row->WorldPosition().y - before) * rate;
    if (speed > kFastest) throw Difference(FormatIndexed("it moves at {0} in frame {1}", speed, frame));
  }
  if (row->WorldPosition().y == start) throw Difference("it stands still");
}

// --- What nothing in the game opens

HeartsBehaviour& HeartsWidget() {
  Menu& menu = *Game::Instance().Menu();
  return *Ref(menu.MakeIfAbsent(menu.heartsBehaviour, {"home", "heartsWidget", 2}));
}

void FinishDate(Run&, const Line&) {
  HeartsWidget();
  const TemplateRef screen = AssetBundleManager::LoadAsset<Template>("home", "screenDateFinished");
  CanvasUtil::InstantiateSceneNode(screen, 1).Get<ScreenDateFinishedBehaviour>()->Show();
}

void UnpackPresent(Run&, const Line& line) { Chat().UnpackPresent(ToInt(Word(line, 2))); }

void FlyStars(Run&, const Line& line) {
  Game::Instance().LevelPlay()->SetStarsWon(ToInt(Word(line, 2)));
  HeartsBehaviour& hearts = HeartsWidget();
  Word(line, 4) == "answers" ? hearts.CompleteTransferToPlayerChoices(*Chat().playerChoices)
                             : Chat().TransferHeartsToChatUI(*Chat().NewestBubble());
}

AffectionMeterBehaviour& AffectionMeter() { return *Ref(Scene::Root().GetBelow<AffectionMeterBehaviour>(true)); }

void Affection(Run&, const Line& line) {
  AffectionMeterBehaviour& meter = AffectionMeter();
  meter.Draw(ChatHelper::Matches().CurrentMatch());
  if (Word(line, 1) == "reset") return meter.ResetCrate();
  const int stars = ToInt(Word(line, 2));
  if (Word(line, 1) == "lose") return meter.LoseStars(stars);
  for (int i = 0; i < stars; ++i) meter.ReceiveStar();
}

void ExpectPresent(Run&, const Line& line) {
  const int number = AffectionMeter().TriggerPendingPresentUnpack();
  if (number != ToInt(Word(line, 2))) throw Difference("it is " + std::to_string(number));
}

const bool kChatCommands[] = {
    Register("open chat", OpenChat),
    Register("story", StoryUntil),
    Register("answer", Answer),
    Register("talk on", TalkOn),
    Register("expect history", ExpectHistory),
    Register("expect smooth list", ExpectSmoothList),
    Register("finish date", FinishDate),
    Register("unpack present", UnpackPresent),
    Register("fly stars", FlyStars),
    Register("affection", Affection),
    Register("expect present", ExpectPresent),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
