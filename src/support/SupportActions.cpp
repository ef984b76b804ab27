#include "support/SupportActions.h"

#include <algorithm>
#include <limits>
#include <map>

#include "album/puzzle/PlayerPuzzleCgs.h"
#include "characters/NpcCollection.h"
#include "characters/PlayerNpcDeck.h"
#include "characters/PlayerNpcMatches.h"
#include "characters/messages/PlayerNpcMessages.h"
#include "data/player/GameSparksPlayer.h"
#include "engine/base/Log.h"
#include "engine/base/Text.h"
#include "foundation/Game.h"
#include "pass/SizzlePassManager.h"
#include "platform/analytics/FirebaseHelper.h"
#include "rewards/stock/PlayerSpecialsManager.h"
#include "rewards/stock/SimpleBoosterCollection.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {
namespace {

GameSparksPlayer& Receiver() { return *Game::Instance().LocalPlayer(); }
bool Gives(const SupportAction& action) { return action.Change() > 0; }

int Changed(int stock, int amount) {
  return static_cast<int>(std::clamp<int64_t>(int64_t{stock} + amount, 0, std::numeric_limits<int>::max()));
}

// --- What each does

void PerformBoosterAction(const SupportAction& action) {
  SimpleBoosterCollection& boosters = *Game::Instance().SimpleBoosterCollection();
  const SimpleBoosterType* type = boosters.GetBoosterType(action.Id);
  if (!type) return;
  const int change = Changed(type->available, action.Change()) - type->available;
  Gives(action) ? boosters.AddBooster(action.Id, change) : boosters.RemoveBooster(action.Id, -change);
  boosters.Save();
}

void PerformNpcAction(const SupportAction& action) {
  PlayerNpcMatches& matches = *Game::Instance().PlayerNpcMatches();
  const Npc* npc = Game::Instance().NpcCollection()->GetNpc(action.Id);
  if (!npc) return;
  if (Gives(action)) {
    matches.RestoreNpc(*npc);
  } else {
    PlayerNpcMessages::Delete(*npc);
    matches.RemoveNpc(npc);
    matches.Save();
  }
}

void PerformHcAction(const SupportAction& action) { Game::Instance().Wallet()->AddGems(action.Change()); }

void PerformScAction(const SupportAction& action) { Game::Instance().Wallet()->AddCoins(action.Change()); }

void PerformEnergyAction(const SupportAction& action) {
  GameSparksPlayer& player = Receiver();
  if (Gives(action)) return player.AddUnlimitedEnergyMinutes(action.Change());
  if (!player.HasUnlimitedEnergy()) return;  // and the lives stay as they are
  player.SetUnlimitedEnergyExpirationDateUtc(player.UnlimitedEnergyExpirationDateUtc() +
                                             std::chrono::minutes(action.Change()));
}

void PerformLevelAction(const SupportAction& action) { Receiver().SetLevel(std::max(action.Change(), 1) - 1); }

void PerformPreLevelSpecialAction(const SupportAction& action) {
  if (action.Id < 1 || action.Id > std::ssize(kSpecialTypes)) return;
  PlayerSpecialsManager& specials = *Game::Instance().PlayerSpecialsManager();
  PlayerSpecial& special = specials.PlayerSpecials().Of(kSpecialTypes[action.Id - 1]);
  if (action.Units == "items") {
    special.Add(action.Change());
  } else {
    special.AddExpirationTime(action.Change());
  }
  specials.Save();
}

void PerformCgAction(const SupportAction& action) {
  PlayerNpcMatches& matches = *Game::Instance().PlayerNpcMatches();
  const Npc* npc = Game::Instance().NpcCollection()->GetNpc(action.npcId);
  PlayerNpcMatch* match = matches.FindMatch(npc);
  if (!npc) return Log::Error(FormatIndexed("PerformCgAction: Npc {0} can not be loaded.", action.npcId));
  if (!match) return Log::Error(FormatIndexed("PerformCgAction: player is not matched with npc {0}.", action.npcId));
  const int last = std::min(action.cgId, npc->MaxCGs() - 1);  // her portrait is none of them
  if (match->pictures >= last) {
    return Log::Error(
        FormatIndexed("PerformCgAction: player has already unlocked CG{0} for npc {1}. No changes will be made.",
                      action.cgId, action.npcId));
  }
  match->newPictures += last - match->pictures;
  match->pictures = last;
  matches.Save();
  matches.RaiseOnMatchUpdated(*match);
}

void PerformPuzzleCgAction(const SupportAction& action) {
  PlayerPuzzleCgs& puzzles = *Game::Instance().PlayerPuzzleCgs();
  if (!puzzles.GetPuzzleCg(action.cgId)) {
    return Log::Warning(FormatIndexed(
        "PerformPuzzleCgAction: puzzleCG-{0} is unavailable for player. No changes have been made.", action.cgId));
  }
  const PuzzlePart part{action.cgId, action.partId};
  if (puzzles.GetPart(part) && !puzzles.GetPart(part)->Unlocked) puzzles.Win(part);
}

void PerformNoAdsAction(const SupportAction& action) { Receiver().SetHideAds(Gives(action)); }

void PerformSizzlePassAction(const SupportAction&) { ThePass().GivePass(); }

// --- How each is shown: the names of templates, in which "{0}" is the id

std::string RowOfPuzzlePart(const SupportAction& action) {
  if (!Game::Instance().PlayerPuzzleCgs()->GetPuzzleCg(action.cgId)) return "";
  return action.partId == 1 ? "PuzzlePiece_Top" : "PuzzlePiece_Bottom";
}

std::string RowOfNoAds(const SupportAction& action) { return Gives(action) ? "NoAds" : "NoAds_Disabled"; }

// --- How analytics call it

std::string NameOfSpecial(const SupportAction& action) {
  static const std::map<int, std::string> kNames{
      {1, "preLevel_rockets"}, {2, "preLevel_bombs"}, {3, "preLevel_clouds"}};
  const auto name = kNames.find(action.Id);
  return (name == kNames.end() ? "" : name->second) + (action.Units == "items" ? "" : "_minutes");
}

struct SupportActionKind {
  void (*perform)(const SupportAction&);
  std::string row;
  std::string item;
  std::string (*rowOf)(const SupportAction&) = nullptr;  // in place of `row`
  bool hasAmount = true;                                 // else analytics hear of 1
  bool canBeRemoved = false;                             // else they always hear that it was added
};

const std::map<std::string, SupportActionKind>& Kinds() {
  static const std::map<std::string, SupportActionKind> kKinds{
      {"booster", {PerformBoosterAction, "Booster{0}", "booster{0}", nullptr, true, true}},
      {"npc", {PerformNpcAction, "Girl", "npc{0}", nullptr, false, true}},
      {"hc", {PerformHcAction, "HC", "hc", nullptr, true, true}},
      {"sc", {PerformScAction, "SC", "sc", nullptr, true, true}},
      {"energy", {PerformEnergyAction, "Energy", "energy"}},
      {"level", {PerformLevelAction, "Level", "level"}},
      {"prelevelspecial", {PerformPreLevelSpecialAction, "PreLevelSpecial_{0}", ""}},
      {"cg", {PerformCgAction, "CG", "cg_{1}", nullptr, false}},
      {"puzzlepiece", {PerformPuzzleCgAction, "", "puzzle_cg_{1}_{2}", RowOfPuzzlePart, false}},
      {"noads", {PerformNoAdsAction, "", "noads", RowOfNoAds, true, true}},
      {"sizzlepass", {PerformSizzlePassAction, "SizzlePass", "sizzlepass", nullptr, false, true}},
  };
  return kKinds;
}

const SupportActionKind* KindOf(const SupportAction& action) {
  const auto kind = Kinds().find(action.Type);
  return kind == Kinds().end() ? nullptr : &kind->second;
}

}  // namespace

std::string SupportActions::FaultOf(const SupportAction& action) {
  if (action.Type == "playerprogress") return "";
  if (!KindOf(action)) return "no kind of action: " + action.Type;
  const bool isPicture = action.Type == "cg" || action.Type == "puzzlepiece";
  if (!isPicture && !action.Amount) return "\"" + action.Type + "\" has no \"Amount\", and below 1 it takes away";
  const bool isOneOfThree = action.Type == "booster" || action.Type == "prelevelspecial";
  if (isOneOfThree && (action.Id < 1 || action.Id > 3)) return "no \"" + action.Type + "\" has such an \"Id\"";
  if (action.Type == "npc" && !NpcCollection().GetNpc(action.Id)) return "no character has such an \"Id\"";
  if (action.Type == "sizzlepass" && !Gives(action)) return "a season pass can't be taken away";
  return "";
}

bool SupportActions::RecordsAreRead() {
  Game& game = Game::Instance();
  return game.SimpleBoosterCollection()->IsReady() && game.PlayerSpecialsManager()->IsReady() &&
         game.PlayerNpcMatches()->IsReady() && game.PlayerNpcDeck()->IsReady() && game.PlayerNpcVipDeck()->IsReady() &&
         game.PlayerPuzzleCgs()->IsReady() && game.SizzlePassManager() && ThePass().CanTakePass();
}

void SupportActions::Perform(const SupportAction& action) {
  if (const SupportActionKind* kind = KindOf(action)) kind->perform(action);
}

std::string SupportActions::RowTemplate(const SupportAction& action) {
  const SupportActionKind* kind = KindOf(action);
  if (!kind) return "";
  const std::string row = kind->rowOf ? kind->rowOf(action) : FormatIndexed(kind->row, action.Id);
  return row.empty() ? "" : "supportGiftItem_" + row;
}

void SupportActions::Report(const SupportAction& action) {
  const SupportActionKind* kind = KindOf(action);
  if (!kind) return;
  const std::string item =
      kind->item.empty() ? NameOfSpecial(action) : FormatIndexed(kind->item, action.Id, action.cgId, action.partId);
  std::optional<std::string_view> interstitials;
  if (action.Type == "noads") interstitials = Gives(action) ? "off" : "on";
  FirebaseHelper::LogSupportGifts(item, kind->hasAmount ? action.Change() : 1,
                                  kind->canBeRemoved && !Gives(action) ? "removed" : "added", interstitials);
}

}  // namespace Corvana::Casual
