/*
 * Lets the player choose one of several texts from a list that exists only while it is open. Open
 * copies the inactive template onto the canvas, and the copy's Show places the panel, fills in the
 * rows and then switches itself on. A tapped row gives its index to Choose, which closes the list
 * and reports a change. An open dropdown holds the keyboard focus, and Update closes it once the
 * focus is elsewhere.
 */
#include "engine/ui/Dropdown.h"

#include <algorithm>

#include "engine/input/Input.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"

namespace Corvana::Engine {

COMPONENT(Dropdown)
COMPONENT(DropdownOption)
COMPONENT(DropdownList)

namespace {

void ShowOption(Label& label, const std::string& option) {
  if (option.starts_with('@')) return label.Say(option.substr(1));
  label.text = EscapeMarkup(option);
}

}  // namespace

void Dropdown::Describe(Binder& b) { FIELDS(Dropdown, changed, sound, options, value, caption, list); }

void Dropdown::SetOptions(std::vector<std::string> newOptions, int newValue) {
  // The rows of an open list carry indexes into the old options, so it goes first.
  Close();
  options = std::move(newOptions);
  SetValue(newValue);
}

void Dropdown::SetValue(int newValue) {
  // With three options, 7 becomes 2. Without options the upper limit is -1, and the outer max
  // makes that 0, so the value is never negative.
  value = std::max(0, std::min(newValue, static_cast<int>(options.size()) - 1));
  ShowOption(*caption, Chosen());
}

std::string Dropdown::Chosen() const { return value < std::ssize(options) ? options[value] : ""; }

void Dropdown::Open() {
  const Canvas* canvas = Owner().GetAbove<Canvas>();
  if (IsOpen() || options.empty() || !canvas || !IsEnabled()) return;
  Button::PlaySound(sound);
  Node& copy = list->Owner().Copy();
  // The copy leaves the template's parent for the canvas itself, so that its node can cover the
  // canvas and catch taps beside the panel.
  copy.SetParent(&canvas->Owner(), Keep::LocalPlace);
  copy.SetBox(*list->Owner().GetBox());
  openList = copy.Get<DropdownList>();
  openList->Show(*this);
  Input::SetKeyboardFocus(this);
}

void Dropdown::Close() {
  if (!IsOpen()) return;
  openList->Owner().Destroy();
  // If another control has taken the focus meanwhile, it keeps it.
  if (Input::KeyboardFocus() == this) Input::SetKeyboardFocus(nullptr);
}

void Dropdown::Choose(int index) {
  const int before = value;
  Button::PlaySound(sound);
  Close();
  SetValue(index);
  // Compared after SetValue has limited the index. Choosing the present option again plays the
  // sound and closes the list, but calls no handler.
  if (value != before) changed(static_cast<double>(value));
}

void Dropdown::Update() {
  if (!IsOpen()) return;
  const auto isBack = [](const KeyEvent& event) { return event.key == Key::Back; };
  if (Input::KeyboardFocus() != this || std::ranges::any_of(Input::Keys(), isBack)) Close();
}

void DropdownOption::Describe(Binder& b) { FIELDS(DropdownOption, label, whenChosen); }

void DropdownOption::OnPointerClick(const Pointer&) {
  if (dropdown) dropdown->Choose(index);
}

void DropdownList::Describe(Binder& b) { FIELDS(DropdownList, panel, scrollView, option, mostRows); }

void DropdownList::Show(Dropdown& newDropdown) {
  dropdown = &newDropdown;
  PlacePanel();
  const Node& firstInSight = AddOptions();
  Owner().SetActive(true);
  scrollView->ScrollTo(firstInSight);
}

Node& DropdownList::AddOptions() {
  Ref<Node> firstInSight;
  for (int index = 0; const std::string& text : dropdown->Options()) {
    Node& node = option->Owner().Copy();
    node.SetParent(scrollView->content.Get(), Keep::LocalPlace);
    node.SetBox(*option->Owner().GetBox());
    node.SetActive(true);
    DropdownOption& row = *node.Get<DropdownOption>();
    ShowOption(*row.label, text);
    row.whenChosen->SetActive(index == dropdown->Value());
    // The last row to pass this test wins. With mostRows 5.5 half is 2, so for value 6 the list
    // starts at row 4 and the chosen one is third in sight. Row 0 always passes, which gives the
    // result a node as long as there are options; Open sees to that.
    if (index == 0 || index + static_cast<int>(mostRows / 2) <= dropdown->Value()) firstInSight = &node;
    row.dropdown = dropdown;
    row.index = index++;
  }
  return *firstInSight;
}

// As wide as the dropdown; below it, or above it where there is more room and it doesn't fit below.
void DropdownList::PlacePanel() {
  const Node& field = dropdown->Owner();
  const Rect area = field.GetBox()->Area(), screen = Owner().GetBox()->Area();
  const Vec2 low = Owner().ToLocal(field.ToWorld({area.x, area.y})).Flat();
  const Vec2 high = Owner().ToLocal(field.ToWorld({area.x + area.width, area.y + area.height})).Flat();
  const float roomBelow = low.y - screen.y, roomAbove = screen.y + screen.height - high.y;
  const float rows = std::min(mostRows, static_cast<float>(dropdown->Options().size()));
  // The height of the rows in sight, plus what the panel has around its scroll view.
  const float wanted = rows * option->Owner().Size().y + panel->Size().y - scrollView->Owner().Size().y;
  const bool isBelow = wanted <= roomBelow || roomBelow >= roomAbove;
  Box box;
  box.pivot = {0.5f, isBelow ? 1.0f : 0.0f};
  box.place = {(low.x + high.x) / 2, isBelow ? low.y : high.y};
  // Where neither side has room enough, the panel shrinks to the larger one and the rest is
  // scrolled to.
  box.extra = {high.x - low.x, std::min(wanted, isBelow ? roomBelow : roomAbove)};
  panel->SetBox(box);
}

void DropdownList::OnPointerClick(const Pointer&) {
  if (dropdown) dropdown->Close();
}

}  // namespace Corvana::Engine
