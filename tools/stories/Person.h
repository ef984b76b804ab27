// What the texts need of a cast file (docs/cast.md). Her looks and pictures are the business of tools/people.
#pragma once

#include <map>

#include "Source.h"

namespace Corvana::Stories {

struct Person {
  std::string where;
  int id = 0;
  int pictures = 0;  // her portrait counts as the first
  std::string name;
  std::string speaks;                           // a voice of tools/voices; empty for most
  std::map<std::string, Translated> biography;  // by the ending of the key: "name", "tag", "likes" ...
};

Person ReadPerson(const std::filesystem::path& file, Errors& errors);

}  // namespace Corvana::Stories
