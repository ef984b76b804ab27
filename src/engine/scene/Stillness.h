// Nodes that stand still: what moves by itself on them or below them keeps its moment, and goes on from there. That is
// steplets, tweens, clips and particles; code that moves a node in its Update isn't held up.
#pragma once

namespace Corvana::Engine {

class Node;

class Stillness {
 public:
  static void Set(Node& node, bool isStill);    // again is fine
  static void Except(Node& node, bool isFree);  // it and what is below it moves on, whatever stands still above it
  static bool Holds(const Node& node);
  static void Clear();
};

}  // namespace Corvana::Engine
