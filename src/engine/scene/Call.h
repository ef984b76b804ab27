// An operation that a template names and a control or a clip calls: "OnClickPlay", with a constant "OnClickChoice(2)",
// on another node "panel/list:Next". Without a node it is looked for on the node itself, then on its ancestors.
#pragma once

#include <string>

#include "engine/scene/Names.h"

namespace Corvana::Engine {

class Call {
 public:
  Call() = default;
  Call(Component& target, std::string_view operation, Argument constant = {});  // throws MissingError

  explicit operator bool() const { return static_cast<bool>(target); }
  void operator()() const;  // with its constant
  void operator()(
      const Argument& argument) const;  // a toggle's state, a clip's number; the constant wins if there is one

 private:
  friend struct ValueOf<Call>;
  Ref<Component> target;
  const OperationInfo* operation = nullptr;
  Argument constant;
};

template <>
struct ValueOf<Call> {
  static void Read(Call& value, const Data& data, const Names* names);
  static void Copy(Call& to, const Call& from, const CloneMap* clones);
};

}  // namespace Corvana::Engine
