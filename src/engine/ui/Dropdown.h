// A choice among texts. A tap opens their list above everything else on the canvas; a choice, a tap beside it or the
// back key closes it. The partial <dropdown> is one in the game's style.
#pragma once

#include <string>
#include <vector>

#include "engine/scene/Call.h"
#include "engine/text/Label.h"
#include "engine/ui/Pointers.h"
#include "engine/ui/ScrollView.h"

namespace Corvana::Engine {

class DropdownList;

class Dropdown : public Component, public PressHandler {
 public:
  Call changed;  // with the new index, when the player chose another option
  std::string sound = "sfx-button";

  // The setters call no handler. Options are shown as they stand, but "@key" is the text of that key.
  const std::vector<std::string>& Options() const { return options; }
  void SetOptions(std::vector<std::string> newOptions, int newValue = 0);
  int Value() const { return value; }
  void SetValue(int newValue);  // the nearest that there is
  std::string Chosen() const;   // empty without options

  bool IsOpen() const { return static_cast<bool>(openList); }
  void Open();
  void Close();
  void Choose(int index);  // as if the player had

  void Created() { SetValue(value); }
  void Disabled() { Close(); }
  void Update();
  void OnPointerClick(const Pointer&) override { Open(); }
  static void Describe(Binder& b);

 private:
  Ref<Label> caption;
  Ref<DropdownList> list;  // inactive: each opening shows a copy
  Ref<DropdownList> openList;
  std::vector<std::string> options;
  int value = 0;
};

// One row of the list.
class DropdownOption : public Component, public PressHandler {
 public:
  Ref<Label> label;
  Ref<Node> whenChosen;
  Ref<Dropdown> dropdown;
  int index = 0;

  void OnPointerClick(const Pointer&) override;
  static void Describe(Binder& b);
};

// The open list. Its node covers the canvas, and takes the taps beside the panel.
class DropdownList : public Component, public PressHandler {
 public:
  void Show(Dropdown& newDropdown);
  void OnPointerClick(const Pointer&) override;
  static void Describe(Binder& b);

 private:
  Node& AddOptions();  // gives the first one to be in sight, so that the chosen one is in the middle
  void PlacePanel();

  Ref<Node> panel;
  Ref<ScrollView> scrollView;  // in the panel
  Ref<DropdownOption> option;  // in the scroll view's content, inactive
  float mostRows = 5.5f;       // half a row shows that there is more
  Ref<Dropdown> dropdown;
};

}  // namespace Corvana::Engine
