// The scene holds all nodes and calls their components. What stands under a node that survives scene changes stays when
// the next scene is loaded; everything else goes.
#pragma once

#include <functional>
#include <string_view>

#include "engine/scene/Node.h"

namespace Corvana::Engine {

class Scene {
 public:
  static Node* Find(std::string_view name);  // the first active node of that name, anywhere
  static Node& Root();                       // holds the nodes that have no parent
  static Node& Inactive();                   // what stands here is never active: the originals of templates
  static void KeepAcrossScenes(Node& node);
  static void Change();  // destroys every node that doesn't survive scene changes

  // For the frame loop, in the order of a frame.
  static void FixedUpdate();
  static void Update();  // first Started of those that are new
  static void LateUpdate();
  static void SetPaused(bool paused);
  static void SetFocused(bool focused);
  static void FlushDestroyed();  // ends what was destroyed during the frame

  static void Clear();  // the end of everything, also of what survives scene changes
  static int NodeCount();

 private:
  friend class Node;
  static void AddToUpdateLists(Component& component);
  static void RemoveFromUpdateLists(Component& component);
  static void QueueDestruction(Node& node);
};

}  // namespace Corvana::Engine
