#include "foundation/ResourceCache.h"

#include <map>
#include <set>

namespace Corvana::Casual {

namespace {

std::map<std::string, std::any, std::less<>> resources;
std::set<std::string, std::less<>> groups;

}  // namespace

void ResourceCache::Add(std::string_view name, std::any resource, std::string_view group) {
  if (resources.emplace(name, std::move(resource)).second) groups.emplace(group);
}

const std::any* ResourceCache::Find(std::string_view name) {
  const auto found = resources.find(name);
  return found == resources.end() ? nullptr : &found->second;
}

void ResourceCache::RefuseKind(std::string_view name) {
  throw MissingError("the resource " + std::string(name) + " is of another kind");
}

bool ResourceCache::GroupExists(std::string_view group) { return groups.contains(group); }

void ResourceCache::Clear() {
  resources.clear();
  groups.clear();
}

}  // namespace Corvana::Casual
