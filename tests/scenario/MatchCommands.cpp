// The commands about meeting people: cards, matches, and what other features will ask of them.
#include <filesystem>

#include "characters/CarouselMenuManager.h"
#include "characters/NpcCollection.h"
#include "characters/PlayerNpcMatches.h"
#include "data/player/GameSparksPlayer.h"
#include "dating/cards/ScreenPremiumGirlPromoBehaviour.h"
#include "dating/cards/ScreenSwipeUIBehaviour.h"
#include "dating/cards/ScreenSwipeUIMatchBehaviour.h"
#include "dating/cards/ScreenSwipeUINotices.h"
#include "engine/base/Files.h"
#include "engine/base/Preferences.h"
#include "engine/input/Input.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "services/web/Configuration.h"
#include "tests/scenario/Script.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual::Scenario {
namespace {

// Prepares a new player's menu, moves a finger, checks matches, cards and payments, and opens
// screens as other features would. KeepTheMenuFree is registered to run before a new player and
// gives settings only where the scenario has none, so the scenario's own have to be said earlier.
// Settings pass through Configure to the "config" command, and run.world.values holds the marks of
// what was asked for. The checks read the running Game and throw Difference; NpcOf and its
// neighbours are their short ways into it.
const Npc& NpcOf(const std::string& word) { return *Ref(Game::Instance().NpcCollection()->GetNpc(ToInt(word))); }
PlayerNpcMatches& PlayersMatches() { return *Game::Instance().PlayerNpcMatches(); }
Menu& PlayersMenu() { return *Game::Instance().Menu(); }

// --- Before the start

void Configure(Run& run, const std::string& key, const std::string& json) {
  // Builds the line that a scenario would write and plays it, so that a setting made here takes
  // the same way as one written there.
  Line line;
  line.words = {"config", key, json};
  Play(run, line);
}

// Most scenarios are about rules, and don't change when the shipped pace and prices are tuned anew.
constexpr std::pair<const char*, const char*> kUntuned[] = {
    {"sizzlepassLevelUnlock", "3"}, {"flashEventsMain", R"({"featureEnabled": true, "unlockLevel": 11})"},
    {"coinsRewardBaseValue", "{}"}, {"starUnlock", "{}"},
    {"timeGateAll", "{}"},          {"unaskedWindows", "[]"}};

// What covers the menu, or takes its tabs away, comes only in the scenarios that ask for it.
void KeepTheMenuFree(Run& run) {
  // Only the key counts, not its value: "first visit" leaves an empty entry, and that is enough.
  const auto isGiven = [&](const std::string& key) { return run.world.values.contains(key); };
  if (!isGiven("config premiumGirls")) Configure(run, "premiumGirls", R"({"showPopup": 0})");
  if (!isGiven("config sizzleCalendarDailyMain")) Configure(run, "sizzleCalendarDailyMain", R"({"isEnabled": false})");
  if (!isGiven("config questEventSlots")) Configure(run, "questEventSlots", "[]");
  if (!isGiven("config competitionMainSettings"))
    Configure(run, "competitionMainSettings", R"({"featureEnabled": false})");
  if (!isGiven("config rating_android")) Configure(run, "rating_android", R"({"state": 0})");
  if (!isGiven("config discordPopup")) Configure(run, "discordPopup", R"({"enabled": false})");
  if (!isGiven("config surveyPopup")) Configure(run, "surveyPopup", "{}");
  for (const auto& [key, json] : kUntuned) {
    // These defaults also give way to a file of that name among the run's services, such as
    // config/starUnlock.json.
    const bool isServed = Files::Read(run.ServicesFolder() + "/config/" + key + ".json").has_value();
    if (!isServed && !isGiven(std::string("config ") + key)) Configure(run, key, json);
  }
  // A scenario about the first visit keeps the carousel as it is and gets no completed level.
  if (isGiven("first visit")) return;
  if (!isGiven("config carouselMenu")) Configure(run, "carouselMenu", R"({"enabled": false, "unlockOrder": []})");
  Preferences::Forget();
  // All other scenarios start with one level completed. It is flushed before the second Forget, so
  // that it has been written by then.
  Preferences::SetInt("levelCompleted", 1);
  Preferences::Flush();
  Preferences::Forget();
}

// shipped config [FEATURE], or shipped variant NAME
void UseShippedConfig(Run& run, const Line& line) {
  // Both commands come here, and word 1 tells them apart. Only "shipped config" can be narrowed to
  // the folder of one feature; a variant starts from all that is shipped.
  const bool isVariant = line.words[1] == "variant", isFeature = !isVariant && line.words.size() > 2;
  // Collected first and configured afterwards, so that a variant can change the values before the
  // game gets any of them.
  std::map<std::string, std::string> values;
  for (const auto& file :
       std::filesystem::recursive_directory_iterator(isFeature ? "config/" + line.words[2] : "config")) {
    if (file.path().extension() != ".json") continue;  // the services alone know what to make of a schedule
    // The file's name without its folder is the key: config/shop/prices.json would set "prices".
    // Of two files with the same name in different folders, the one read last stays.
    values[file.path().stem().string()] = *Files::Read(file.path().string());
  }
  if (isVariant) Corvana::Services::ApplyVariant(values, "config", Word(line, 2));
  for (const auto& [key, json] : values) Configure(run, key, json);
}

// --- A finger that stays down

Vec2 FingerPoint(const Line& line) {
  // The point follows the two words of the command, as in "finger down 360 640". "finger up" needs
  // one, too.
  return {static_cast<float>(ToNumber(Word(line, 2))), static_cast<float>(ToNumber(Word(line, 3)))};
}

// One handler for down, move and up; the Input function to call is fixed at compile time, which
// gives Register a plain function each time. The finger is always number 0, and nothing lifts it
// until the scenario says "finger up".
template <void (*Feed)(Vec2, int)>
void FeedFinger(Run& run, const Line& line) {
  Feed(FingerPoint(line), 0);
  // Lets the game go on before the next line moves the finger again.
  run.Frames(2);
}

// --- What the player has

// expect matches ID ...: the newest first
void ExpectMatches(Run&, const Line& line) {
  std::string expected, there;
  for (size_t i = 2; i < line.words.size(); ++i) expected += " " + line.words[i];
  // Compared in the order in which the matches are kept, so the same IDs in another order are a
  // difference.
  for (const auto& match : PlayersMatches().Matches()) there += " " + std::to_string(match->npcId);
  if (there != expected) throw Difference("the matches are" + (there.empty() ? " none" : there));
}

void ExpectCurrentMatch(Run&, const Line& line) {
  const PlayerNpcMatch* match = PlayersMatches().CurrentMatch();
  // "none" can be expected like an ID, for a player without a current match.
  const std::string there = match ? std::to_string(match->npcId) : "none";
  if (there != Word(line, 3)) throw Difference("the current match is " + there);
}

// expect top card ID
void ExpectTopCard(Run&, const Line& line) {
  const Npc& npc = NpcOf(Word(line, 3));
  // The stack is found from the cards' node upwards, and its top card is the one compared,
  // whatever other cards lie below.
  const Node& card = Visible("screenSwipeUI/cards").GetAbove<SwipeStackBehaviour>()->Top().Owner();
  const std::string picture = card.FindBelow("imageProfile")->Get<Image>()->PictureName();
  // The picture has to be the very one, while the name may stand anywhere among the card's texts.
  if (picture != npc.GetSwipeTexture() || TextsOf(card).find(npc.Name()) == std::string::npos) {
    throw Difference("it shows " + picture + " and says " + TextsOf(card));
  }
}

// expect all or none ID gems BEFORE AFTER [energy]
void ExpectAllOrNone(Run&, const Line& line) {
  // For "expect all or none 5 gems 100 40 energy", word 4 is the ID, 6 the gems before and 7 those
  // after. If 5 is matched there must be 40 gems and unlimited energy; if not, 100 gems and none.
  // Anything between the two is a purchase done by halves.
  const Npc& npc = NpcOf(Word(line, 4));
  const GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  const bool isWon = PlayersMatches().ContainsNpc(&npc), paysEnergy = line.words.back() == "energy";
  const std::string has = isWon ? "she is matched, and " : "she isn't matched, and ";
  // Someone matched must have left her deck, and someone unmatched must still be in it, so equal
  // answers are the error.
  if (PlayerNpcDeck::Of(npc).ContainsNpc(npc) == isWon) throw Difference(has + "her deck says otherwise");
  if (Game::Instance().Wallet()->Gems() != ToInt(Word(line, isWon ? 7 : 6)))
    throw Difference(has + "gems are " + std::to_string(Game::Instance().Wallet()->Gems()));
  // Without the word "energy" there must be no unlimited energy either way, so a player who had
  // some before fails here.
  if (player.HasUnlimitedEnergy() != (isWon && paysEnergy)) throw Difference(has + "the energy says otherwise");
}

// --- What other features do

void PresentBundle(Run&, const Line& line) {
  ScreenSwipeUIMatchBehaviour::Present(NpcBundle{"winter", ToInt(Word(line, 2)), ToInt(Word(line, 3)), 60, 100});
}

// An overlay that does nothing: that the menu has one at all is what the scenario needs.
struct PremiumTabNews : Trackable, IPremiumTabOverlay {
  Vec3 RewardPosition() const override { return {}; }
  void Hide() override {}
};

void AnnouncePremiumTab(Run&, const Line&) {
  // The menu keeps only the address, so the object is made through the Game and not as a local,
  // which would be gone on return.
  PlayersMenu().screenSwipeUIBehaviour->premiumTabOverlay = &Game::Instance().Owned<PremiumTabNews>();
}

// add icons SECONDS: all that have an end end then; a tap logs "icon_opened"
void AddCarouselIcons(Run&, const Line& line) {
  using enum ECarouselIconType;
  CarouselMenuManager& carousel = *Game::Instance().CarouselMenuManager();
  const DateTime end = DateTime(DeviceClock::UtcNow()) + std::chrono::seconds(ToInt(Word(line, 2)));
  // Goes through the icon types by number, from 0 up to FlashEvent. A type added behind FlashEvent
  // gets no icon here until this bound is changed.
  for (int number = 0; number <= static_cast<int>(FlashEvent); ++number) {
    const auto type = static_cast<ECarouselIconType>(number);
    // The types that come after SizzlePass in the enum ask for attention, so the enum's order
    // matters here, too.
    CarouselIconState state{.wantsAttention = type > SizzlePass, .npcId = 8};
    if (type != AccessRoom && type != Events) state.end = end;
    const auto open = [type] {
      Game::Instance().FirebaseEngine()->LogEvent("icon_opened", {{"type", EnumName(type)}});
    };
    // Both callbacks hold copies, because they are kept after this turn of the loop has ended.
    carousel.AddIcon(type, {[state] { return state; }, open});
  }
  carousel.RefreshIconBehaviours();
}

// Flags such as "first visit" are set by merely naming the key, which creates an empty entry.
// KeepTheMenuFree is no command: it is hooked in here to run by itself.
const bool kMatchCommands[] = {
    Register("first visit", [](Run& run, const Line&) { run.world.values["first visit"]; }),
    Register("shipped config", UseShippedConfig),
    Register("shipped variant", UseShippedConfig),
    Register("finger down", FeedFinger<Input::FeedDown>),
    Register("finger to", FeedFinger<Input::FeedMove>),
    Register("finger up", FeedFinger<Input::FeedUp>),
    Register("expect matches", ExpectMatches),
    Register("expect current match", ExpectCurrentMatch),
    Register("expect top card", ExpectTopCard),
    Register("expect all or none", ExpectAllOrNone),
    Register("present", [](Run&, const Line& line) { ScreenSwipeUIMatchBehaviour::Present(NpcOf(Word(line, 1))); }),
    Register("present bundle", PresentBundle),
    Register("promote",
             [](Run&, const Line& line) { PlayersMenu().screenPremiumGirlPromoBehaviour->Show(NpcOf(Word(line, 1))); }),
    Register("announce premium tab", AnnouncePremiumTab),
    Register("open no match", [](Run&, const Line&) { ScreenSwipeUINoMatchBehaviour::Open("Mara", 9, "npc5-swipe"); }),
    Register("open no slots", [](Run&, const Line&) { ScreenSwipeUiNoSlotsAvailableBehaviour::Open(); }),
    Register("add icons", AddCarouselIcons),
    BeforeNewPlayer(KeepTheMenuFree),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
