/*
 * Ties an operation named in a template to a component, to be called later. Read parses the text
 * and searches the nodes, Copy carries the tie over to cloned components, and a call without a
 * living target does nothing.
 */
#include "engine/scene/Call.h"

#include <utility>

namespace Corvana::Engine {

Call::Call(Component& target, std::string_view name, Argument constant)
    : target(&target), operation(target.Class().binder->FindOperation(name)), constant(std::move(constant)) {
  if (!operation) throw MissingError(std::string(target.Class().name) + " has no operation " + std::string(name));
}

void Call::operator()() const { (*this)(Argument{}); }

void Call::operator()(const Argument& argument) const {
  if (Component* alive = target.Get()) operation->call(alive, constant.index() ? constant : argument);
}

void ValueOf<Call>::Read(Call& value, const Data& data, const Names* names) {
  std::string text = data.Text();
  value = {};
  if (text.empty()) return;
  Argument constant;
  // "panel/list:Next(2)" gives the constant "2", the path "panel/list" and the operation "Next".
  // The constant is cut off first, so a colon inside it doesn't end the path.
  if (const size_t bracket = text.find('('); bracket != text.npos && text.back() == ')') {
    constant = text.substr(bracket + 1, text.size() - bracket - 2);
    text.erase(bracket);
  }
  const size_t colon = text.find(':');
  const std::string path = colon == text.npos ? "." : text.substr(0, colon);
  const std::string operation = colon == text.npos ? text : text.substr(colon + 1);
  // A path only sets where the search starts: it climbs from there too, and the first component
  // with the operation wins.
  for (Node* node = names ? names->FindNode(path) : nullptr; node; node = node->Parent()) {
    for (const auto& component : node->Components()) {
      if (component->Class().binder->FindOperation(operation)) {
        value = Call(*component, operation, constant);
        return;
      }
    }
  }
  throw MissingError("no operation " + operation);
}

void ValueOf<Call>::Copy(Call& to, const Call& from, const CloneMap* clones) {
  to = from;
  // Otherwise the copy would still call the original's component.
  if (clones) to.target = clones->Of(from.target.Get());
}

}  // namespace Corvana::Engine
