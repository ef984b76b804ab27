// The three canvases that the interface lies on, and how screens come onto them.
#pragma once

#include <array>
#include <string_view>

#include "foundation/ResourceCache.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual::CanvasUtil {

constexpr int kCanvases = 3;
using Canvases = std::array<Ref<Node>, kCanvases>;  // from the back to the front

// Both look into the scene as it is now, so that nobody holds the canvases of an earlier one.
Canvases RefreshCanvas();
Canvases GetSafAreas();

// None while the scene has no such canvas.
Node* GetCanvas(int canvasIndex);
Node* GetSafeArea(int canvasIndex);  // the part of it that no cut-out of the screen touches

// A copy of a template, of a built-in one by its path or of a living node, on a canvas or in its safe area. Throws
// MissingError, before it copies anything, when the canvas isn't there.
Node& InstantiateBlueprint(std::string_view blueprintPath, int canvasIndex = 0, bool inSafeArea = false);
Node& InstantiateSceneNode(const TemplateRef& sceneNode, int canvasIndex = 0, bool inSafeArea = false);
Node& InstantiateSceneNode(const Node& sceneNode, int canvasIndex = 0, bool inSafeArea = false);

void FixName(Node& sceneNode);  // without the "(Clone)" of a copy

}  // namespace Corvana::Casual::CanvasUtil
