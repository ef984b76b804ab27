// The text of a node, for code that is handed the node and can't be sure that it has one. A component of ours names its
// Label in the template instead.
#pragma once

#include <optional>
#include <string>

#include "engine/text/Label.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class ITextEngine {
 public:
  // None for no node. Of a node without a text, one that changes nothing and reads as empty.
  static std::optional<ITextEngine> GetTextEngine(const Node* textContainer);
  static std::optional<ITextEngine> GetTextEngineInChildren(const Node* textContainer);
  static void TrySetLocalParameter(const Node& textContainer, std::string value);  // [X], on it or below it

  std::string Text() const { return label ? label->text : ""; }
  void SetText(std::string text);
  void SetColor(Colour colour);
  void SetFontSharedMaterial(MaterialRef material);
  std::string FindClickedLink(Vec2 pointerPosition) const;  // in pixels of the screen; empty where there is none

 private:
  Ref<Label> label;
};

}  // namespace Corvana::Casual
