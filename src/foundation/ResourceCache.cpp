#include "foundation/ResourceCache.h"

#include <map>
#include <set>

#include "foundation/Game.h"

namespace Corvana::Casual {

namespace {

struct CachedResources {
  std::map<std::string, std::any, std::less<>> resources;
  std::set<std::string, std::less<>> groups;
};
CachedResources& Cached() { return Game::Instance().Owned<CachedResources>(); }

}  // namespace

void ResourceCache::Add(std::string_view name, std::any resource, std::string_view group) {
  if (Cached().resources.emplace(name, std::move(resource)).second) Cached().groups.emplace(group);
}

const std::any* ResourceCache::Find(std::string_view name) {
  const auto found = Cached().resources.find(name);
  return found == Cached().resources.end() ? nullptr : &found->second;
}

void ResourceCache::RefuseKind(std::string_view name) {
  throw MissingError("the resource " + std::string(name) + " is of another kind");
}

bool ResourceCache::GroupExists(std::string_view group) { return Cached().groups.contains(group); }

}  // namespace Corvana::Casual
