#include "platform/analytics/FirebaseOfferPopupHelper.h"

#include <algorithm>

#include "engine/base/Text.h"

namespace Corvana::Casual {
namespace {

PopupHelperRecord& FindPopup(PopupHelperStorageRecord& records, std::string_view source) {
  const auto found = std::ranges::find(records.Popups, source, &PopupHelperRecord::Source);
  if (found != records.Popups.end()) return *found;
  records.Popups.emplace_back().Source = source;
  return records.Popups.back();
}

// That offer counts its purchases by itself, and tells their sum.
void AddBought(PopupHelperRecord& record, int instances) {
  const bool isSum = record.Source.find("lose streak offer") != std::string::npos;
  record.BoughtInstances = isSum ? instances : record.BoughtInstances + instances;
}

}  // namespace

void PopupHelperRecord::Describe(Binder& b) {
  FIELDS(PopupHelperRecord, Source, OfferShown, OfferSeen, VipGirl, BoughtInstances, LastLevelFinished);
}

std::string PopupHelperRecord::ToString() const {
  return "source:" + Source + ", offerShown:" + OfferShown.value_or("") + ", offerSeen:" + std::to_string(OfferSeen) +
         ", vipGirl:" + VipGirl.value_or("") + ", BoughtInstances:" + std::to_string(BoughtInstances) +
         ", LastLevelPlayed:" + std::to_string(LastLevelFinished);
}

void PopupHelperStorageRecord::Describe(Binder& b) { FIELDS(PopupHelperStorageRecord, Popups); }

PopupHelperRecord& FirebaseOfferPopupHelper::Update(const Offer& offer) {
  PopupHelperRecord& record = FindPopup(IsReady() ? *stored : early, offer.source);
  record.OfferShown = offer.offerShown;
  record.VipGirl = offer.vipGirl;
  record.LastLevelFinished = offer.lastLevelFinished;
  return record;
}

PopupHelperRecord FirebaseOfferPopupHelper::CountShowing(const Offer& offer) {
  PopupHelperRecord& record = Update(offer);
  ++record.OfferSeen;
  stored.Save();
  return record;
}

PopupHelperRecord FirebaseOfferPopupHelper::CountClosing(const Offer& offer, int justBoughtInstances) {
  PopupHelperRecord& record = Update(offer);
  AddBought(record, justBoughtInstances);
  stored.Save();
  return record;
}

void FirebaseOfferPopupHelper::Load() {
  stored.Load([this](bool) { AddEarlyCounts(); });
}

void FirebaseOfferPopupHelper::AddEarlyCounts() {
  if (early.Popups.empty()) return;
  for (const PopupHelperRecord& counted : std::exchange(early.Popups, {})) {
    PopupHelperRecord& record =
        Update({counted.Source, counted.OfferShown.value(), counted.VipGirl.value(), counted.LastLevelFinished});
    record.OfferSeen += counted.OfferSeen;
    if (counted.BoughtInstances > 0) AddBought(record, counted.BoughtInstances);
  }
  stored.Save();
}

}  // namespace Corvana::Casual
