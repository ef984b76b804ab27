/*
 * Finds described fields and operations by name, and turns the texts of templates and records into
 * lists, map keys, vectors and colours. The readers for vectors share one number parser. All three
 * readers assign their value only after the text has passed, so a FormatError leaves the old value
 * in place.
 */
#include "engine/base/Describe.h"

#include <algorithm>
#include <charconv>

#include "engine/base/Palette.h"

namespace Corvana::Engine {

const FieldInfo* Binder::FindField(std::string_view name) const {
  for (const FieldInfo& field : fields) {
    if (field.name == name) return &field;
  }
  return nullptr;
}

const OperationInfo* Binder::FindOperation(std::string_view name) const {
  for (const OperationInfo& operation : operations) {
    if (operation.name == name) return &operation;
  }
  return nullptr;
}

namespace Details {

// Runs in the catch blocks of nested readers, so each level puts its name in front: "shop: price:
// out of range: 300".
void Explain(const std::string& field, const GameError& error) { throw FormatError(field + ": " + error.what()); }

// Enumeration values without a name are written as numbers, so the key "12" becomes the whole
// number 12 again, while "Star" stays text.
Data KeyOf(const std::string& name, bool isEnumeration) {
  const bool isNumber = !name.empty() && name.find_first_not_of("-0123456789") == name.npos;
  return isEnumeration && isNumber ? Data(Data(name).Whole()) : Data(name);
}

}  // namespace Details

namespace {

// The numbers of "1 -2.5 0", as many as `most`; returns how many there were.
size_t ReadNumbers(const Data& data, float* numbers, size_t most) {
  const std::string text = data.Text();
  const char* at = text.data();
  const char* const end = at + text.size();
  size_t count = 0;
  while (at != end) {
    if (*at == ' ') {
      ++at;
      continue;
    }
    float number = 0;
    const auto read = std::from_chars(at, end, number);
    // With `most` at 2, "1 2 3" throws at the third number, before it is stored past the caller's
    // array.
    if (read.ec != std::errc() || count == most) throw FormatError("not " + std::to_string(most) + " numbers: " + text);
    numbers[count++] = number;
    at = read.ptr;
  }
  return count;
}

}  // namespace

std::vector<Data> SplitList(const std::string& text) {
  std::vector<Data> items;
  for (size_t at = 0; at < text.size();) {
    const size_t end = std::min(text.find(',', at), text.size());
    const size_t first = std::min(text.find_first_not_of(' ', at), end);
    const size_t last = text.find_last_not_of(' ', end - 1) + 1;
    // For the blank item in "a,  ,b", first is 4 and last is 2; the test keeps the length from
    // wrapping around and adds an empty item.
    items.emplace_back(text.substr(first, last > first ? last - first : 0));
    at = end + 1;
  }
  return items;
}

void ValueOf<Vec2>::Read(Vec2& value, const Data& data, const Names*) {
  float numbers[2];
  if (ReadNumbers(data, numbers, 2) != 2) throw FormatError("not two numbers: " + data.Text());
  value = {numbers[0], numbers[1]};
}

void ValueOf<Vec3>::Read(Vec3& value, const Data& data, const Names*) {
  // The zeros stand for a z that is left out: "1 2" reads as 1, 2, 0.
  float numbers[3] = {0, 0, 0};
  if (ReadNumbers(data, numbers, 3) < 2) throw FormatError("not two or three numbers: " + data.Text());
  value = {numbers[0], numbers[1], numbers[2]};
}

void ValueOf<Colour>::Read(Colour& value, const Data& data, const Names*) {
  const auto colour = ParseColour(data.Text());
  if (!colour) throw FormatError("not a colour: " + data.Text());
  value = *colour;
}

}  // namespace Corvana::Engine
