/*
 * Decides which segments a player belongs to. The constructor reads the remote definitions and
 * tries each one out, keeping those that pass. SegmentsOf then asks Criteria::Holds for each
 * criterion of a segment: the country is compared as text, and everything else is turned into a
 * Decimal by NumberOf and compared as a number. The ids of the segments whose criteria all hold
 * come back sorted by priority.
 */
#include "config/Segments.h"

#include <algorithm>

#include "config/RemoteConfig.h"
#include "engine/base/Log.h"

namespace Corvana::Casual {

using namespace Engine;

using Tested = SegmentationCriteria;
ENUM_NAMES(Tested, Unknown, ActiveDaysInARow, IAPsCount, ProfilesCompleted, AdsWatchedCount, SessionsCount,
           LevelsPassedCount, LevelAttemptsCount, TotalLevelLosses, WinsInARow, LossesInARow, ENP, LastPurchase,
           MaxPurchase7, MaxPurchase14, MaxPurchase, SumPurchase7, SumPurchase14, SumPurchase, Country)
using Comparison = SegmentationOperator;
ENUM_NAMES(Comparison, Unknown, Equal, NotEqual, GreaterThan, LessThan, GreaterThanOrEqual, LessThanOrEqual, In, NotIn)

namespace {

// Counts and dollar amounts both become Decimal, so one set of comparisons serves them all.
// Country and Unknown give no number; Holds deals with the country before it asks here, and takes
// a missing number as fulfilled.
std::optional<Decimal> NumberOf(const SegmentationCache& player, Tested name) {
  switch (name) {
    case Tested::ActiveDaysInARow:
      return player.activeDaysInARow;
    case Tested::IAPsCount:
      return player.IAPsCount();
    case Tested::ProfilesCompleted:
      return player.profilesCompleted;
    case Tested::AdsWatchedCount:
      return player.adsWatchedCount;
    case Tested::SessionsCount:
      return player.sessionsCount;
    case Tested::LevelsPassedCount:
      return player.levelsPassedCount;
    case Tested::LevelAttemptsCount:
      return player.levelAttemptsCount;
    case Tested::TotalLevelLosses:
      return player.totalLevelLosses;
    case Tested::WinsInARow:
      return player.winsInARow;
    case Tested::LossesInARow:
      return player.lossesInARow;
    case Tested::ENP:
      return player.ENP();
    case Tested::LastPurchase:
      return player.LastPurchase();
    case Tested::MaxPurchase7:
      return player.MaxPurchase7();
    case Tested::MaxPurchase14:
      return player.MaxPurchase14();
    case Tested::MaxPurchase:
      return player.MaxPurchase();
    case Tested::SumPurchase7:
      return player.SumPurchase7();
    case Tested::SumPurchase14:
      return player.SumPurchase14();
    case Tested::SumPurchase:
      return player.SumPurchase();
    default:
      return std::nullopt;
  }
}

// None for a comparison that asks for more than equality.
template <class T>
std::optional<bool> EvaluateEquality(const T& tested, Comparison comparison, const Data& value) {
  // The list is read only for In and NotIn. Counting goes through all items even after a match, so
  // an item of the wrong kind at the end of the list is still found.
  const auto isListed = [&] {
    return std::ranges::count_if(value.Items(), [&](const Data& item) { return FromData<T>(item) == tested; }) > 0;
  };
  switch (comparison) {
    case Comparison::Equal:
      return tested == FromData<T>(value);
    case Comparison::NotEqual:
      return tested != FromData<T>(value);
    case Comparison::In:
      return isListed();
    case Comparison::NotIn:
      return !isListed();
    default:
      return std::nullopt;
  }
}

// With two purchases, IAPsCount GreaterThan 0 tests 2 > 0 and holds.
bool EvaluateNumericCondition(Decimal tested, Comparison comparison, const Data& value) {
  switch (comparison) {
    case Comparison::GreaterThan:
      return tested > FromData<Decimal>(value);
    case Comparison::LessThan:
      return tested < FromData<Decimal>(value);
    case Comparison::GreaterThanOrEqual:
      return tested >= FromData<Decimal>(value);
    case Comparison::LessThanOrEqual:
      return tested <= FromData<Decimal>(value);
    default:
      // Equal, NotEqual, In and NotIn are answered there. What remains is an Unknown operator,
      // which fails the criterion.
      return EvaluateEquality(tested, comparison, value).value_or(false);
  }
}

// Tries every criterion on a new player, so that a bad value is found whoever plays.
Segment ReadSegment(const Data& data) {
  Segment segment = FromData<Segment>(data);
  // A missing list is an error, while an empty one is valid. SegmentsOf dereferences the list
  // without a check and relies on this.
  if (!segment.criterias) throw FormatError("Criterias is missing");
  // Only the exceptions matter here, not the answers. SegmentsOf stops at the first criterion that
  // fails, so it could pass over a bad value further on.
  for (const Criteria& criteria : *segment.criterias) criteria.Holds({});
  return segment;
}

}  // namespace

void Criteria::Describe(Binder& b) {
  b.Field("Name", &Criteria::name);
  b.Field("Operator", &Criteria::comparison);
  b.Field("Value", &Criteria::value);
}

bool Criteria::Holds(const SegmentationCache& player) const {
  // An operator that asks for more than equality has no meaning for a country, and such a
  // criterion counts as fulfilled.
  if (name == Tested::Country) return EvaluateEquality(player.country, comparison, value).value_or(true);
  const std::optional<Decimal> tested = NumberOf(player, name);
  return !tested || EvaluateNumericCondition(*tested, comparison, value);
}

void Segment::Describe(Binder& b) {
  b.Field("SegmentID", &Segment::segmentID);
  b.Field("SegmentPriority", &Segment::segmentPriority);
  b.Field("Criterias", &Segment::criterias);
}

SegmentationRemoteConfig::SegmentationRemoteConfig() {
  std::vector<Data> entries;
  // The entries are read as raw data first and converted one by one below, so that a bad one
  // doesn't spoil the whole list.
  ReadRemoteConfig("segmentation", entries);
  for (const Data& entry : entries) {
    try {
      segments.push_back(ReadSegment(entry));
    } catch (const GameError& error) {
      // The configuration is read again each time the segments are worked out, so a plain error
      // would repeat itself in the log.
      Log::ErrorOnce("remote configuration \"segmentation\": " + entry.ToJson() + " is left out: " + error.what());
    }
  }
}

std::vector<std::string> SegmentationRemoteConfig::SegmentsOf(const SegmentationCache& player) const {
  std::vector<std::string> ids;
  for (const Segment& segment : segments) {
    const auto holds = [&](const Criteria& criteria) { return criteria.Holds(player); };
    if (std::ranges::all_of(*segment.criterias, holds)) ids.push_back(segment.segmentID);
  }
  const auto priorityOf = [&](const std::string& id) {  // of two segments with one id, the first one's counts
    // The search covers all segments, including those the player isn't in. It always finds one, as
    // every id in the list was taken from there.
    return std::ranges::find(segments, id, &Segment::segmentID)->segmentPriority;
  };
  // Segments of equal priority keep their configured order: a with 10, b with 20 and c with 10
  // become b, a, c.
  std::ranges::stable_sort(ids, std::greater(), priorityOf);
  return ids;
}

}  // namespace Corvana::Casual
