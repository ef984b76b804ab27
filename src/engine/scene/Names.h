// What a template's texts stand for: nodes by their path, assets by their name. Fields of these kinds can stand in any
// description; a text that names nothing is an error, an empty one is none.
#pragma once

#include <memory>
#include <string_view>
#include <typeinfo>

#include "engine/base/Describe.h"
#include "engine/scene/Node.h"

namespace Corvana::Engine {

class Names {
 public:
  virtual ~Names() = default;
  virtual Node* FindNode(std::string_view path) const = 0;
  virtual std::shared_ptr<const void> FindAsset(const std::type_info& kind, std::string_view name) const = 0;
};

template <class T>
struct ValueOf<Ref<T>> {
  static void Read(Ref<T>& value, const Data& data, const Names* names) {
    const std::string path = data.Text();
    value = nullptr;
    if (path.empty()) return;
    Node* node = names ? names->FindNode(path) : nullptr;
    if (!node) throw MissingError("no node " + path);
    if constexpr (std::same_as<T, Node>) {
      value = node;
    } else {
      T* component = node->Get<T>();
      if (!component) throw MissingError("the node " + path + " has no component of that class");
      value = component;
    }
  }
  static void Copy(Ref<T>& to, const Ref<T>& from, const CloneMap* clones) {
    if (!clones || !from) {
      to = from;
    } else if constexpr (std::same_as<T, Node>) {
      to = clones->Of(from.Get());
    } else {
      to = dynamic_cast<T*>(clones->Of(dynamic_cast<Component*>(from.Get())));
    }
  }
  static std::string FindUnset(const Ref<T>& value, const std::string& name) { return value ? "" : name; }
};

// An asset: a sprite, a clip, a template. Copies of a node share it.
template <class T>
struct ValueOf<std::shared_ptr<const T>> {
  static void Read(std::shared_ptr<const T>& value, const Data& data, const Names* names) {
    const std::string name = data.Text();
    value = nullptr;
    if (name.empty()) return;
    if (names) value = std::static_pointer_cast<const T>(names->FindAsset(typeid(T), name));
    if (!value) throw MissingError("no asset " + name);
  }
};

}  // namespace Corvana::Engine
