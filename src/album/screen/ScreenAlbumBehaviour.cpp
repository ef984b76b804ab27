#include "album/screen/ScreenAlbumBehaviour.h"

#include <algorithm>

#include "characters/NpcCollection.h"
#include "foundation/Game.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"

namespace Corvana::Casual {

namespace {

PlayerNpcMatches& AlbumMatches() { return *Game::Instance().PlayerNpcMatches(); }
VoiceoversManager& AlbumVoices() { return *Game::Instance().VoiceoversManager(); }
PlayerPuzzleCgs& AlbumPuzzles() { return *Game::Instance().PlayerPuzzleCgs(); }

}  // namespace

COMPONENT(ScreenAlbumBehaviour)

void ScreenAlbumBehaviour::Describe(Binder& b) {
  using Screen = ScreenAlbumBehaviour;
  FIELDS(Screen, animator, overviewTabs, contentOverview, contentPuzzleCg, npcTabs, contentAnimCg, voiceovers,
         animCgDetails, animCgHeader, npcAvatarAndName, contentDetails, avatarImage, textName, vipOutline);
  OPERATIONS(Screen, OnClickButtonBack);
}

void ScreenAlbumBehaviour::Created() {
  AlbumMatches().Attach(*this);
  AlbumPuzzles().Attach(*this);
  overviewTabs->onSelected.Add(this, [this](CollectionType tab) { ShowOverviewTab(tab); });
  npcTabs->onSelected.Add(this, [this](CollectionType tab) { ShowNpcTab(tab); });
}

// --- The tab

void ScreenAlbumBehaviour::ShowTab(bool) {
  Owner().SetActive(true);
  Game::Instance().AndroidHelper()->Attach(*this);
  matchDataSelected = nullptr;
  animator->Play("Overview");
  overviewTabs->EnableTab(CollectionType::Voiceovers, AlbumVoices().AreVoiceoversActive());
  overviewTabs->SelectAnew(CollectionType::Album);
}

void ScreenAlbumBehaviour::HideTab(bool) {
  Silence();
  Game::Instance().AndroidHelper()->Detach(*this);
  Owner().SetActive(false);
}

// --- The overview

void ScreenAlbumBehaviour::ShowOverviewTab(CollectionType tab) {
  const bool showsPeople = tab == CollectionType::Album || tab == CollectionType::Voiceovers;
  contentOverview->Owner().SetActive(showsPeople);
  contentPuzzleCg->Owner().SetActive(tab == CollectionType::Puzzle);
  contentAnimCg->Owner().SetActive(tab == CollectionType::LivePhoto);
  if (showsPeople) ConfigureAlbumOverview();
  if (tab == CollectionType::LivePhoto) DrawAnimCgs();
  if (tab != CollectionType::Puzzle) return;
  AlbumPuzzles().MarkAsSeen();
  DrawPuzzleCgs();
}

// As many places as there are characters.
void ScreenAlbumBehaviour::ConfigureAlbumOverview() {
  matches.clear();
  for (const auto& match : AlbumMatches().Matches()) matches.emplace_back(match.get());
  std::ranges::stable_sort(matches, {}, [](const auto& match) { return match->matchDateTime; });
  const int places = std::max(Game::Instance().NpcCollection()->Count() - AlbumMatches().Count(), 0);
  if (ShowsVoices()) std::erase_if(matches, [](const auto& match) { return !AlbumVoices().NpcHasVo(match->npcId); });
  contentOverview->SetTotalCount(static_cast<int>(matches.size()) + places);
  contentOverview->RefillCells();
}

PlayerNpcMatch* ScreenAlbumBehaviour::MatchAt(int position) const {
  return position < static_cast<int>(matches.size()) ? matches[position].Get() : nullptr;
}

void ScreenAlbumBehaviour::OnMatchRemoved() {
  ConfigureAlbumOverview();
  if (!matchDataSelected) ShowAlbumOverview();
}

// Opened at its end, where the newest ones are.
void ScreenAlbumBehaviour::DrawPuzzleCgs() {
  const int count = AlbumPuzzles().PuzzleCgCount();
  contentPuzzleCg->SetTotalCount(count);
  contentPuzzleCg->RefillCells(count - 1);
}

void ScreenAlbumBehaviour::DrawAnimCgs() {
  const int count = Game::Instance().AnimatedCgManager()->GetAnimCgCount();
  contentAnimCg->SetTotalCount(count);
  contentAnimCg->RefillCells(count - 1);
}

void ScreenAlbumBehaviour::ShowAlbumOverview() {
  Silence();
  matchDataSelected = nullptr;
  if (animator->CurrentState() == "SlideToDetails") animator->Play("SlideToOverview");
}

// --- A character

void ScreenAlbumBehaviour::OpenFromChat(PlayerNpcMatch& match) {
  Game::Instance().Menu()->mainUIBehaviour->OnClickButtonAlbum();
  ShowAlbumDetails(match, true);
}

void ScreenAlbumBehaviour::ShowAlbumDetails(PlayerNpcMatch& match, bool isFromChat) {
  matchDataSelected = &match;
  cameFromChat = isFromChat;
  textName->text = match.Npc().Name();
  avatarImage->ShowPicture(match.Npc().GetProfileAvatarTexture());
  vipOutline->SetActive(match.Npc().IsVip());
  ShowDetails(false);
  animCgHeader->SetActive(false);
  const bool speaks = AlbumVoices().AreVOEnabledForNpc(match.npcId);
  const bool cameForVoices = ShowsVoices() && !isFromChat;
  npcTabs->Owner().SetActive(true);
  npcTabs->EnableTab(CollectionType::Voiceovers, speaks);
  npcTabs->SelectAnew(speaks && cameForVoices ? CollectionType::Voiceovers : CollectionType::Album);
  animator->Play("SlideToDetails");
}

void ScreenAlbumBehaviour::ShowNpcTab(CollectionType tab) {
  if (!matchDataSelected) return;
  const bool showsVoices = tab == CollectionType::Voiceovers;
  contentDetails->Owner().SetActive(!showsVoices);
  voiceovers->Owner().SetActive(showsVoices);
  if (showsVoices) return voiceovers->Show(matchDataSelected->npcId);
  AlbumVoices().StopVoiceover();
  DrawNpcAlbum();
}

void ScreenAlbumBehaviour::ShowAnimatedPicture(int cgId) {
  matchDataSelected = nullptr;
  cameFromChat = false;
  ShowDetails(true);
  animCgHeader->SetActive(Game::Instance().AnimatedCgManager()->IsMonthlyCg(cgId));
  npcTabs->Owner().SetActive(false);
  for (Node* list : {&contentDetails->Owner(), &voiceovers->Owner()}) list->SetActive(false);
  animCgDetails->Setup(*Game::Instance().AnimatedCgManager()->GetAnimCg(cgId));
  animator->Play("SlideToDetails");
}

void ScreenAlbumBehaviour::ShowDetails(bool isPicture) {
  npcAvatarAndName->SetActive(!isPicture);
  animCgDetails->Owner().SetActive(isPicture);
}

void ScreenAlbumBehaviour::Silence() {
  AlbumVoices().StopVoiceover();
  if (animCgDetails->Owner().IsActive()) animCgDetails->ResetVideo();
}

void ScreenAlbumBehaviour::DrawNpcAlbum() {
  contentDetails->SetTotalCount(matchDataSelected->Npc().MaxCGs());
  contentDetails->RefillCells();
  matchDataSelected->newPictures = 0;
  AlbumMatches().Save();
  AlbumMatches().RaiseOnMatchUpdated(*matchDataSelected);
}

void ScreenAlbumBehaviour::OnClickButtonBack() {
  if (std::exchange(cameFromChat, false)) return Game::Instance().Menu()->mainUIBehaviour->OnClickButtonHome();
  ShowAlbumOverview();
}

void ScreenAlbumBehaviour::OnBackButtonPressed() {
  Game& game = Game::Instance();
  if (animator->CurrentState() != "SlideToDetails" || game.ModalIsVisible() || !game.AndroidHelper()->Capture()) return;
  game.AudioEngine()->PlaySoundAndForget("sfx-button");
  OnClickButtonBack();
}

// --- The badge

COMPONENT(TabAlbumsBadgeBehaviour)

void TabAlbumsBadgeBehaviour::Describe(Binder& b) { FIELDS(TabAlbumsBadgeBehaviour, badge, textAmount, countsMatches); }

void TabAlbumsBadgeBehaviour::Created() {
  AlbumMatches().Attach(*this);
  AlbumPuzzles().Attach(*this);
}

void TabAlbumsBadgeBehaviour::UpdateBadge() {
  int newPictures = AlbumPuzzles().UnSeenPiecesCount();
  const Npc* nextMonths = Game::Instance().NpcCollection()->GetVipNpcNextMonth();
  for (const auto& match : AlbumMatches().Matches()) {
    if (countsMatches && &match->Npc() != nextMonths) newPictures += match->newPictures;
  }
  textAmount->text = std::to_string(newPictures);
  badge->SetActive(newPictures > 0);
}

}  // namespace Corvana::Casual
