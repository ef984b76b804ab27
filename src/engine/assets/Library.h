// Every asset that can be had right now, by kind and name. Opened bundles offer theirs here; where two have the same
// name, the one opened first wins.
#pragma once

#include <memory>
#include <string_view>
#include <typeinfo>

namespace Corvana::Engine {

class AssetSource {
 public:
  virtual ~AssetSource() = default;
  // None if it has no such asset. Makes it on the first call and hands out the same one while somebody holds it.
  virtual std::shared_ptr<const void> Load(const std::type_info& kind, std::string_view name) = 0;
};

class Library {
 public:
  static void Open(std::shared_ptr<AssetSource> source);
  static void Close(const AssetSource& source);  // assets already taken stay
  static void Clear();

  static std::shared_ptr<const void> Find(const std::type_info& kind, std::string_view name);
  template <class T>
  static std::shared_ptr<const T> Find(std::string_view name) {
    return std::static_pointer_cast<const T>(Find(typeid(T), name));
  }
  // For what must be there: none, and an error in the log, if it isn't.
  template <class T>
  static std::shared_ptr<const T> Require(std::string_view name) {
    auto found = Find<T>(name);
    if (!found) ReportMissing(name);
    return found;
  }

 private:
  static void ReportMissing(std::string_view name);
};

}  // namespace Corvana::Engine
