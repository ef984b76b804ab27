/*
 * Keeps two lists of nodes, still ones and exempted ones, and answers from them whether a node is
 * held up. Each change to a list also drops the refs that have become empty.
 */
#include "engine/scene/Stillness.h"

#include <algorithm>
#include <vector>

#include "engine/scene/Node.h"

namespace Corvana::Engine {
namespace {

using Nodes = std::vector<Ref<Node>>;
Nodes stillNodes, freeNodes;  // hardly ever more than one, and a few

void List(Nodes& nodes, Node& node, bool isListed) {
  // Taking the node out first keeps it from being listed twice.
  std::erase_if(nodes, [&](const Ref<Node>& one) { return !one || one.Get() == &node; });
  if (isListed) nodes.emplace_back(&node);
}

bool IsBelowOneOf(const Nodes& nodes, const Node& node) {
  return std::ranges::any_of(nodes, [&](const Ref<Node>& one) { return one && node.IsBelow(*one); });
}

}  // namespace

void Stillness::Set(Node& node, bool isStill) { List(stillNodes, node, isStill); }
void Stillness::Except(Node& node, bool isFree) { List(freeNodes, node, isFree); }
// An exempted node wins even over a still one below it.
bool Stillness::Holds(const Node& node) { return IsBelowOneOf(stillNodes, node) && !IsBelowOneOf(freeNodes, node); }

void Stillness::Clear() {
  stillNodes.clear();
  freeNodes.clear();
}

}  // namespace Corvana::Engine
