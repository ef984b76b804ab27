// Runs a callback of the game. What it throws is logged with the node's name, and the frame goes on.
#pragma once

#include <exception>

namespace Corvana::Engine {

class Node;

void ReportThrown(const Node* node, const std::exception& error);

template <class Callback>
void Guard(const Node* node, Callback&& callback) {
  try {
    callback();
  } catch (const std::exception& error) {
    ReportThrown(node, error);
  }
}

}  // namespace Corvana::Engine
