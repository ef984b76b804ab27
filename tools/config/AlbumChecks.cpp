/*
 * Finds halves of puzzle pictures that the build contains but that can be neither won nor bought.
 * The prizes are gathered first, from the JSON of all values handed in, and then compared with the
 * pictures and the limit of the sale. A value left out of the first step makes its prizes look
 * unobtainable in the second.
 */
#include "tools/config/AlbumChecks.h"

#include "album/puzzle/PuzzleCg.h"
#include "config/RemoteConfigAlbum.h"
#include "engine/assets/Pictures.h"
#include "engine/base/Log.h"

namespace Corvana::Casual {

using namespace Engine;

namespace {

void AddPuzzlePrizesIn(const Data& data, std::set<PuzzlePart>& prizes) {
  if (data.IsList()) {
    for (const Data& item : data.Items()) AddPuzzlePrizesIn(item, prizes);
  } else if (data.IsRecord()) {
    // Both members are needed to name a half. The search then goes on inside the record, as prizes
    // may be nested.
    if (data.Find("cgId") && data.Find("cgPart"))
      prizes.insert({static_cast<int>(data.Find("cgId")->Whole()), static_cast<int>(data.Find("cgPart")->Whole())});
    for (const auto& [name, member] : data.Fields()) AddPuzzlePrizesIn(member, prizes);
  }
}

}  // namespace

void AddPuzzlePrizes(const std::map<std::string, std::string>& values, std::set<PuzzlePart>& prizes) {
  for (const auto& [key, text] : values) AddPuzzlePrizesIn(Data::FromJson(text), prizes);
}

void CheckPuzzles(const std::set<PuzzlePart>& prizes) {
  const RemoteConfigPuzzleCg sale;
  const PuzzlePart lastForSale{sale.lastPurchasablePuzzleCgId, sale.lastPurchasablePuzzleCgPart};
  // Ids must run from 1 without a gap: the first missing picture ends the loop.
  for (int id = 1; Pictures::Exists(PuzzleCg::Locked(id).GetTextureFull()); ++id) {
    for (const PuzzlePart half : {PuzzlePart{id, 1}, PuzzlePart{id, 2}}) {
      if (half > lastForSale && !prizes.contains(half))
        Log::Error("part " + std::to_string(half.part) + " of puzzle picture " + std::to_string(id) +
                   " can neither be won nor bought");
    }
  }
}

}  // namespace Corvana::Casual
