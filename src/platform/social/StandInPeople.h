// Who can log in to the stand-in social network: the login's dialog offers them, and the services know their names and
// draw their pictures.
#pragma once

#include <array>
#include <string_view>

namespace Corvana::Casual {

struct StandInPerson {
  std::string_view id, firstName;
};

constexpr std::array<StandInPerson, 4> kStandInPeople{
    {{"1001", "Alex"}, {"1002", "Robin"}, {"1003", "Sam"}, {"1004", "Noa"}}};

}  // namespace Corvana::Casual
