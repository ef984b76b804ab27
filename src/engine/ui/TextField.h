// One line of text that the player types. A tap gives it the keyboard; Enter, the back key or a tap elsewhere ends the
// editing. Its handlers are called with the text. The partial <text-field> is one in the game's style.
#pragma once

#include <string>

#include "engine/input/Input.h"
#include "engine/scene/Call.h"
#include "engine/text/Label.h"
#include "engine/ui/Pointers.h"

namespace Corvana::Engine {

// A password is shown as dots; a table keeps its tabs and line breaks, and shows them as spaces.
enum class TextContent { Any, Integer, Password, Table };
ENUM_TEXTS(TextContent, {TextContent::Any, "any"}, {TextContent::Integer, "integer"},
           {TextContent::Password, "password"}, {TextContent::Table, "table"})

class TextField : public Component, public PressHandler {
 public:
  Call changed;  // with every change that the player makes
  Call ended;    // the editing is over
  TextContent content = TextContent::Any;
  int characterLimit = 0;  // 0: none

  const std::string& Text() const { return text; }
  void SetText(std::string newText);  // calls no handler
  void BeginEditing();                // with the caret at the end
  void EndEditing();

  void Created() { Show(); }
  void Disabled();
  void Update();
  void OnPointerClick(const Pointer& pointer) override;
  static void Describe(Binder& b);

 private:
  bool IsTouchedElsewhere() const;
  void Insert(std::string_view typed);
  bool Accepts(char32_t codePoint) const;
  void Press(Key key);
  std::string MarkupUpTo(size_t end) const;  // as it is shown
  float WidthUpTo(size_t end);
  size_t NearestPlace(float x);
  void Show();

  Ref<Label> label;  // left-aligned in a window that crops it; it moves so that the caret stays in sight
  Ref<Node> caret;   // beside the label in that window, hanging on its left side
  Ref<Node> placeholder, whenEditing;  // shown while it is empty, and while it is edited

  std::string text;
  size_t caretAt = 0;  // in bytes
  float scrolled = 0;
  double lastChange = 0;  // the caret blinks from then on
  bool isEditing = false;
};

}  // namespace Corvana::Engine
