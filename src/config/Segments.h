// Groups of players, as operators define them under the key "segmentation":
//
//   [{"SegmentID": "payers", "SegmentPriority": 10,
//     "Criterias": [{"Name": "IAPsCount", "Operator": "GreaterThan", "Value": 0}]}]
#pragma once

#include <optional>
#include <string>
#include <vector>

#include "config/SegmentationCache.h"

namespace Corvana::Casual {

enum class SegmentationCriteria {
  Unknown,
  ActiveDaysInARow,
  IAPsCount,
  ProfilesCompleted,
  AdsWatchedCount,
  SessionsCount,
  LevelsPassedCount,
  LevelAttemptsCount,
  TotalLevelLosses,
  WinsInARow,
  LossesInARow,
  ENP,
  LastPurchase,
  MaxPurchase7,
  MaxPurchase14,
  MaxPurchase,
  SumPurchase7,
  SumPurchase14,
  SumPurchase,
  Country
};

enum class SegmentationOperator {
  Unknown,
  Equal,
  NotEqual,
  GreaterThan,
  LessThan,
  GreaterThanOrEqual,
  LessThanOrEqual,
  In,
  NotIn
};

struct Criteria {
  SegmentationCriteria name = SegmentationCriteria::Unknown;  // an unknown one always holds
  SegmentationOperator comparison = SegmentationOperator::Unknown;
  Engine::Data value;  // a number, for the country a text; a list of them for In and NotIn

  bool Holds(const SegmentationCache& player) const;  // throws FormatError when the value is of the wrong kind
  static void Describe(Engine::Binder& b);
};

struct Segment {
  std::string segmentID;
  int segmentPriority = 0;                         // larger is better
  std::optional<std::vector<Criteria>> criterias;  // all must hold; an empty list takes everybody

  static void Describe(Engine::Binder& b);
};

// A segment that can't be read or tested is logged once and left out, so that the others still work.
struct SegmentationRemoteConfig {
  std::vector<Segment> segments;

  SegmentationRemoteConfig();
  std::vector<std::string> SegmentsOf(const SegmentationCache& player) const;  // their ids, the best first
};

}  // namespace Corvana::Casual
