// The list of a character's voice lines in the album.
#pragma once

#include "album/voices/VoiceoverPlayer.h"
#include "album/voices/VoiceoversManager.h"
#include "engine/ui/RecyclingList.h"

namespace Corvana::Casual {

// It follows what is bought.
class VoiceoverList : public StagioBaseComponent {
 public:
  void Show(int newNpcId);
  const VoiceoverUIData& RowAt(int index) const { return rows.at(static_cast<size_t>(index)); }

  void Created();
  static void Describe(Binder& b);

 private:
  void ShowWhatIsBought();

  Ref<RecyclingList> list;
  Ref<Label> title;
  int npcId = -1;
  std::vector<VoiceoverUIData> rows;
};

// A row: a line, or the offer of all that are still locked.
class VoiceoverItem : public StagioBaseComponent, public IScrollCell {
 public:
  void ScrollCellIndex(int index) override;
  void OnPackPurchaseButtonClick();
  static void Describe(Binder& b);

 private:
  Ref<VoiceoverPlayer> player;
  Ref<Node> line, buyPackContainer;
  Ref<Label> packButtonText, saleText, text;
  int npcId = -1;
};

}  // namespace Corvana::Casual
