#include "engine/ui/TextField.h"

#include <algorithm>
#include <cmath>
#include <vector>

#include "engine/base/Text.h"
#include "engine/scene/Time.h"
#include "engine/ui/Canvas.h"

namespace Corvana::Engine {

COMPONENT(TextField)

namespace {

constexpr double kCaretBlinkSeconds = 1;
constexpr float kCaretRoom = 4;  // at the window's sides

// Where the caret can stand: before each character, and at the end.
std::vector<size_t> CaretPlaces(std::string_view text) {
  std::vector<size_t> places{0};
  for (size_t at = 0; at < text.size(); places.push_back(at)) NextCodePoint(text, at);
  return places;
}

}  // namespace

void TextField::Describe(Binder& b) {
  FIELDS(TextField, changed, ended, content, characterLimit, text, label, caret);
  OPTIONAL_FIELDS(TextField, placeholder, whenEditing);
}

void TextField::SetText(std::string newText) {
  text = std::move(newText);
  caretAt = text.size();
  Show();
}

void TextField::BeginEditing() {
  if (isEditing || !IsEnabled()) return;
  isEditing = true;
  caretAt = text.size();
  Input::SetKeyboardFocus(this, true);
  Show();
}

void TextField::EndEditing() {
  if (!std::exchange(isEditing, false)) return;
  if (Input::KeyboardFocus() == this) Input::SetKeyboardFocus(nullptr);
  Show();
  ended(text);
}

void TextField::Disabled() {
  if (IsAlive()) EndEditing();
}

void TextField::OnPointerClick(const Pointer& pointer) {
  const float x = Canvas::LocalPoint(label->Owner(), pointer.position).x - label->Owner().GetBox()->Area().x;
  BeginEditing();
  caretAt = NearestPlace(x);
  Show();
}

void TextField::Update() {
  if (!isEditing) return;
  if (Input::KeyboardFocus() != this || IsTouchedElsewhere()) return EndEditing();
  for (const KeyEvent& event : Input::Keys()) {
    if (event.key == Key::Enter || event.key == Key::Back) return EndEditing();
    const size_t sizeBefore = text.size();
    event.key == Key::Text ? Insert(event.text) : Press(event.key);
    Show();
    if (text.size() != sizeBefore) changed(text);
    if (!isEditing || !IsAlive()) return;  // by the handler
  }
  caret->SetActive(std::fmod(Time::Real() - lastChange, kCaretBlinkSeconds) < kCaretBlinkSeconds * 0.6);
}

bool TextField::IsTouchedElsewhere() const {
  return std::any_of(Input::Touches().begin(), Input::Touches().end(), [this](const Touch& touch) {
    if (touch.phase != TouchPhase::Began) return false;
    const Node* touched = Pointers::Under(touch.position);
    return !touched || !touched->IsBelow(Owner());
  });
}

bool TextField::Accepts(char32_t codePoint) const {
  if (content == TextContent::Table && (codePoint == '\n' || codePoint == '\t')) return true;
  if (content != TextContent::Integer) return codePoint >= ' ' && codePoint != 0x7f && codePoint != 0xfffd;
  if (caretAt == 0 && text.starts_with('-')) return false;
  return (codePoint >= '0' && codePoint <= '9') || (codePoint == '-' && caretAt == 0);
}

void TextField::Insert(std::string_view typed) {
  int count = static_cast<int>(CaretPlaces(text).size()) - 1;
  for (size_t at = 0; at < typed.size() && (characterLimit == 0 || count < characterLimit);) {
    const size_t begin = at;
    const char32_t codePoint = NextCodePoint(typed, at);
    const bool isBreak = (codePoint == '\n' || codePoint == '\t') && content != TextContent::Table;  // becomes a space
    if (!Accepts(isBreak ? ' ' : codePoint)) continue;
    text.insert(caretAt, isBreak ? " " : typed.substr(begin, at - begin));
    caretAt += at - begin;
    ++count;
  }
}

void TextField::Press(Key key) {
  const std::vector<size_t> places = CaretPlaces(text);
  const auto here = std::lower_bound(places.begin(), places.end() - 1, caretAt);
  const size_t before = here == places.begin() ? 0 : here[-1];
  const size_t after = here + 1 == places.end() ? text.size() : here[1];
  if (key == Key::Backspace) text.erase(before, caretAt - before);
  if (key == Key::Delete) text.erase(caretAt, after - caretAt);
  if (key == Key::Backspace || key == Key::Left) caretAt = before;
  if (key == Key::Right) caretAt = after;
  if (key == Key::Home) caretAt = 0;
  if (key == Key::End) caretAt = text.size();
}

std::string TextField::MarkupUpTo(size_t end) const {
  std::string shown = text.substr(0, end);
  if (content == TextContent::Password) {
    const size_t characters = CaretPlaces(shown).size() - 1;
    shown.clear();
    for (size_t i = 0; i < characters; ++i) shown += "•";
  }
  if (content == TextContent::Table)
    std::ranges::replace_if(
        shown, [](char c) { return c == '\n' || c == '\t'; }, ' ');
  return EscapeMarkup(shown);
}

// It borrows the label for measuring, until Show. A bar at the end makes spaces before it count.
float TextField::WidthUpTo(size_t end) {
  const auto width = [this](std::string markup) {
    label->text = std::move(markup);
    return label->SizeWithin(TextLayout::kUnlimited).x;
  };
  return width(MarkupUpTo(end) + "|") - width("|");
}

size_t TextField::NearestPlace(float x) {
  const std::vector<size_t> places = CaretPlaces(text);
  const auto right =
      std::partition_point(places.begin(), places.end() - 1, [&](size_t at) { return WidthUpTo(at) < x; });
  const bool isLeftNearer = right != places.begin() && x - WidthUpTo(right[-1]) < WidthUpTo(*right) - x;
  return isLeftNearer ? right[-1] : *right;
}

void TextField::Show() {
  const float caretX = isEditing ? WidthUpTo(caretAt) : 0;
  const float room = std::max(0.0f, label->Owner().Parent()->Size().x - 2 * kCaretRoom);
  const float overhang = isEditing ? std::max(0.0f, WidthUpTo(text.size()) - room) : 0;
  scrolled = std::min(std::clamp(scrolled, caretX - room, caretX), overhang);
  label->text = MarkupUpTo(text.size());
  label->Owner().SetPlace({kCaretRoom - scrolled, label->Owner().GetBox()->place.y});
  caret->SetPlace({kCaretRoom + caretX - scrolled, caret->GetBox()->place.y});
  caret->SetActive(isEditing);
  if (placeholder) placeholder->SetActive(text.empty());
  if (whenEditing) whenEditing->SetActive(isEditing);
  lastChange = Time::Real();
}

}  // namespace Corvana::Engine
