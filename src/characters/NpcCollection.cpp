#include "characters/NpcCollection.h"

#include <algorithm>

#include "online/SecureTime.h"

namespace Corvana::Casual {
namespace {

constexpr int kRegular = 0, kAlwaysNewest = 999912;

struct RosterRow {
  int id, order, age, pictures;
  int premiumSince;  // year and month
};

// clang-format off
constexpr RosterRow kRoster[] = {
    {98,  0,  36, 6, kRegular},      { 0,  0,  36, 7, kRegular},      { 3,  3,  36, 6, kRegular},
    { 2,  2,  29, 7, kRegular},      { 4,  4,  24, 7, kRegular},      { 5,  5,  23, 7, kRegular},
    { 1,  1,  19, 7, kRegular},      { 6,  6,  30, 7, kRegular},      { 7,  7,  32, 6, 202101},
    { 8,  8,  24, 6, 202102},        { 9,  9,  20, 6, 202012},        {10, 10,  25, 6, 202104},
    {12, 12,  24, 6, 202103},        {11, 13,  29, 6, 202105},        {19, 14,  20, 6, 202106},
    {13, 15,  25, 6, 202107},        {22, 16,  21, 6, 202108},        {14, 17,  49, 6, 202109},
    {17, 18,  23, 6, 202110},        {15, 19,  23, 6, kAlwaysNewest}, {26, 20,  23, 7, kRegular},
    {23, 21,  34, 6, 202111},        {18, 22,  31, 6, 202112},        {21, 23,  22, 6, 202201},
    {16, 25,  26, 6, 202202},        {20, 26,  28, 6, 202203},        {27, 27,  22, 6, 202204},
    {24, 28,  24, 6, 202205},        {35, 29,  24, 6, 202206},        {29, 30,  36, 6, 202207},
    {36, 31,  65, 7, kRegular},      {37, 32,  25, 6, 202208},        {25, 33,  28, 6, 202209},
    {38, 34,  21, 6, 202210},        {39, 35, 256, 6, 202211},        {41, 36,  22, 6, 202212},
    {40, 37,  30, 6, 202301},        {42, 38,  26, 6, 202302},        {28, 39,  31, 6, 202303},
    {43, 40,  28, 6, 202304},        {44, 41,  19, 6, 202305},        {45, 42,  26, 6, 202306},
    {46, 43,  28, 6, 202307},        {47, 44,  37, 6, 202308},        {48, 45,  23, 6, 202309},
    {49, 46,  33, 6, 202310},        {50, 47,  35, 6, 202311},        {51, 48,  45, 6, 202312},
    {52, 49,  30, 6, 202401},        {97, 40,  28, 2, kRegular},
};

constexpr int kLoopingVipIds[] = {50, 51, 52,  9,  7,  8, 12, 10, 11, 19, 13, 22, 14, 17, 23, 18, 21, 16, 20,
                                  27, 24, 35, 29, 37, 25, 38, 39, 41, 40, 42, 28, 43, 44, 45, 46, 47, 48, 49};
// clang-format on
constexpr int kLoopStartYear = 2023, kLoopStartMonth = 11;

DateTime FirstActiveMonth(int yearAndMonth) {
  if (yearAndMonth == kRegular) return {};
  return yearAndMonth == kAlwaysNewest ? DateTime::Max() : DateTime(yearAndMonth / 100, yearAndMonth % 100, 1);
}

}  // namespace

NpcCollection::NpcCollection() {
  for (const RosterRow& row : kRoster) {
    const RemoteConfigNpc own(row.id, false);
    npcs.emplace_back(NpcFacts{.id = row.id,
                               .orderId = row.order,
                               .age = row.age,
                               .isVip = own.remoteConfigFound ? own.isVip : row.premiumSince != kRegular,
                               .activeStartDate = FirstActiveMonth(row.premiumSince),
                               .maxCgs = row.pictures});
  }
}

Npc* NpcCollection::GetNpc(int npcId) {
  const auto found = std::ranges::find(npcs, npcId, &Npc::Id);
  return found == npcs.end() ? nullptr : &*found;
}

std::vector<Npc*> NpcCollection::GetUnlockedNps(int arenaId, bool isVIP) {
  const RemoteConfigDerodi leftOut;
  std::vector<Npc*> offered;
  for (Npc& npc : npcs) {
    if (npc.ArenaMinimum() > arenaId) break;
    if (npc.ArenaMinimum() == arenaId && npc.IsVip() == isVIP && !leftOut.Names(npc.Id())) offered.push_back(&npc);
  }
  return offered;
}

Npc* NpcCollection::GetVipNpcThisMonth() { return VipNpcOf(SecureTime::UtcNow()); }
Npc* NpcCollection::GetVipNpcNextMonth() { return VipNpcOf(DateTime(SecureTime::UtcNow()).AddMonths(1)); }

Npc* NpcCollection::VipNpcOf(const DateTime& date) {
  const int months = (date.Year() - kLoopStartYear) * 12 + date.Month() - kLoopStartMonth;
  return GetNpc(kLoopingVipIds[std::max(months, 0) % std::size(kLoopingVipIds)]);
}

}  // namespace Corvana::Casual
