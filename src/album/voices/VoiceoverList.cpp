/*
 * Fills the album's list with one character's voice lines and keeps it in step with purchases and
 * the language. Show fetches the rows afresh, while ShowWhatIsBought changes them in place. Cells
 * keep no copy of a row: ScrollCellIndex reads it from the list above through RowAt, so the rows
 * must be current before a cell is drawn.
 */
#include "album/voices/VoiceoverList.h"

#include <algorithm>

#include "characters/NpcCollection.h"
#include "engine/base/Text.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

namespace {

VoiceoversManager& AlbumVoices() { return *Game::Instance().VoiceoversManager(); }

}  // namespace

COMPONENT(VoiceoverList)
COMPONENT(VoiceoverItem)

void VoiceoverList::Describe(Binder& b) { FIELDS(VoiceoverList, list, title); }

// Until the first Show, npcId is -1, and the guards keep early events from filling the list for
// nobody. A new language needs a full Show, since the title is translated as well.
void VoiceoverList::Created() {
  AlbumVoices().onPurchaseCompleted.Add(this, [this](int changedNpc, const std::string&) {
    if (changedNpc == npcId) ShowWhatIsBought();
  });
  AlbumVoices().onIsReady.Add(this, [this] {
    if (npcId >= 0) ShowWhatIsBought();
  });
  Game::Instance().LocalizationEngine()->OnLanguageChanged.Add(this, [this] {
    if (npcId >= 0) Show(npcId);
  });
}

void VoiceoverList::Show(int newNpcId) {
  npcId = newNpcId;
  Game& game = Game::Instance();
  const Npc* npc = game.NpcCollection()->GetNpc(npcId);
  title->text = FillNamed(game.LocalizationEngine()->Get("vo_pack"), "[npc-name]", npc ? npc->Name() : "");
  // The rows are replaced before the list is told to refill, because its cells ask RowAt for them.
  rows = AlbumVoices().GetAllVoicelinesForNpc(npcId);
  list->SetTotalCount(static_cast<int>(rows.size()));
  list->RefillCells();
}

// Every row stays where it is until the list opens again: the next tap must not buy what has moved under the finger.
void VoiceoverList::ShowWhatIsBought() {
  if (AlbumVoices().GetPackPrice(npcId) == 0) return Show(npcId);  // nothing is for sale any more
  for (int index = 0; index < list->TotalCount(); ++index) {
    VoiceoverUIData& row = rows[static_cast<size_t>(index)];
    // The new type is stored in the row even if it has no cell now, so it is drawn unlocked once
    // it scrolls into view.
    if (AlbumVoices().WasVOAlreadyBought(npcId, row.key)) row.type = VoiceoverItemType::Unlocked;
    if (Node* cell = list->CellAt(index)) cell->Get<VoiceoverItem>()->ScrollCellIndex(index);
  }
}

void VoiceoverItem::Describe(Binder& b) {
  FIELDS(VoiceoverItem, line, player, buyPackContainer, packButtonText, saleText, text);
  OPERATIONS(VoiceoverItem, OnPackPurchaseButtonClick);
}

void VoiceoverItem::ScrollCellIndex(int index) {
  const VoiceoverUIData& row = Owner().GetAbove<VoiceoverList>()->RowAt(index);
  npcId = row.npcId;
  const bool isPack = row.type == VoiceoverItemType::PackOffer;
  // Both parts are set each time, because a reused cell may have shown the other kind of row
  // before.
  buyPackContainer->SetActive(isPack);
  line->SetActive(!isPack);
  if (!isPack) {
    const bool isUnlocked = row.type == VoiceoverItemType::Unlocked;  // else it may be still to come in her story
    text->text = Game::Instance().LocalizationEngine()->Get(isUnlocked ? row.key : "voiceUnheard");
    // The player gets the real key for a locked line too, since it needs it to find the price.
    return player->Show(npcId, row.key, "album");
  }
  packButtonText->text = std::to_string(AlbumVoices().GetPackPrice(npcId));
  saleText->text = "-" + std::to_string(AlbumVoices().GetPackDiscount(npcId)) + "%";
}

void VoiceoverItem::OnPackPurchaseButtonClick() { AlbumVoices().PurchasePack(npcId); }

}  // namespace Corvana::Casual
