/*
 * Keeps the opened sources in a list and asks them in the order of opening until one has the
 * asset.
 */
#include "engine/assets/Library.h"

#include <vector>

#include "engine/base/Log.h"

namespace Corvana::Engine {
namespace {

std::vector<std::shared_ptr<AssetSource>> sources;

}  // namespace

void Library::Open(std::shared_ptr<AssetSource> source) { sources.push_back(std::move(source)); }

void Library::Close(const AssetSource& source) {
  // Compared by address, so the very object that was opened must be given.
  std::erase_if(sources, [&](const auto& open) { return open.get() == &source; });
}

void Library::ReportMissing(std::string_view name) { Log::ErrorOnce("no asset " + std::string(name)); }

void Library::Clear() { sources.clear(); }

std::shared_ptr<const void> Library::Find(const std::type_info& kind, std::string_view name) {
  // An index still holds if a Load adds another source to the list.
  for (size_t i = 0; i < sources.size(); ++i) {
    if (auto found = sources[i]->Load(kind, name)) return found;
  }
  return nullptr;
}

}  // namespace Corvana::Engine
