/*
 * Looks up the canvases at each call and puts copies of templates or nodes on them. The three ways
 * in share their steps: Place finds the parent or throws, then PutOn attaches the fresh copy and
 * tidies its name. Nothing is remembered between calls.
 */
#include "foundation/CanvasUtil.h"

#include "engine/assets/Resources.h"
#include "engine/ui/Canvas.h"

namespace Corvana::Casual {

namespace {

Node& Place(int canvasIndex, bool inSafeArea) {
  Node* place = inSafeArea ? CanvasUtil::GetSafeArea(canvasIndex) : CanvasUtil::GetCanvas(canvasIndex);
  if (!place) throw MissingError("Can not position Canvas Blueprint. Canvas SceneNode is not loaded in the scene.");
  return *place;
}

Node& PutOn(Node& place, Node& copy) {
  copy.SetParent(&place, Keep::LocalPlace);
  CanvasUtil::FixName(copy);
  return copy;
}

}  // namespace

CanvasUtil::Canvases CanvasUtil::RefreshCanvas() { return {GetCanvas(0), GetCanvas(1), GetCanvas(2)}; }
CanvasUtil::Canvases CanvasUtil::GetSafAreas() { return {GetSafeArea(0), GetSafeArea(1), GetSafeArea(2)}; }

Node* CanvasUtil::GetCanvas(int canvasIndex) {
  const Canvas* canvas = Canvas::Find(canvasIndex);
  return canvas ? &canvas->Owner() : nullptr;
}

// Null for a missing canvas as well as for one without a "SafeArea" below it; Place throws the
// same error for both.
Node* CanvasUtil::GetSafeArea(int canvasIndex) {
  const Node* canvas = GetCanvas(canvasIndex);
  return canvas ? canvas->FindBelow("SafeArea") : nullptr;
}

Node& CanvasUtil::InstantiateBlueprint(std::string_view blueprintPath, int canvasIndex, bool inSafeArea) {
  // Looked up before the template, so a missing canvas is the error that is reported when both are
  // missing.
  Node& place = Place(canvasIndex, inSafeArea);
  const TemplateRef blueprint = Resources::Load<Template>(blueprintPath);
  if (!blueprint) throw MissingError("no built-in template " + std::string(blueprintPath));
  return PutOn(place, blueprint->Make());
}

Node& CanvasUtil::InstantiateSceneNode(const TemplateRef& sceneNode, int canvasIndex, bool inSafeArea) {
  if (!sceneNode) throw MissingError("no template to put on the canvas");
  Node& place = Place(canvasIndex, inSafeArea);
  return PutOn(place, sceneNode->Make());
}

Node& CanvasUtil::InstantiateSceneNode(const Node& sceneNode, int canvasIndex, bool inSafeArea) {
  Node& place = Place(canvasIndex, inSafeArea);
  return PutOn(place, sceneNode.Copy());
}

void CanvasUtil::FixName(Node& sceneNode) {
  constexpr std::string_view kSuffix = "(Clone)";
  std::string name = sceneNode.Name();
  // Repeats until none is left, as a copy of a copy can carry several: "Shop(Clone)(Clone)"
  // becomes "Shop".
  for (size_t at; (at = name.find(kSuffix)) != std::string::npos;) name.erase(at, kSuffix.size());
  sceneNode.SetName(std::move(name));
}

}  // namespace Corvana::Casual
