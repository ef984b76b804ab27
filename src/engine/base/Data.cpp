/*
 * Parses JSON into Data values, writes them back and converts between their kinds. FromJson runs
 * rapidjson, whose events Builder gathers on a stack; ToJson walks a value recursively with
 * WriteValue. The typed getters convert where they can and throw where they can't. While an
 * UnreadData lives, they also note each value that they are asked for in a set of the thread's
 * own, from which UnreadData::In tells which members nobody read.
 */
#include "engine/base/Data.h"

#include <rapidjson/error/en.h>
#include <rapidjson/reader.h>

#include <algorithm>
#include <charconv>
#include <cmath>
#include <limits>
#include <unordered_set>
#include <utility>

#include "engine/base/Errors.h"
#include "engine/base/UnreadData.h"

namespace Corvana::Engine {
namespace {

using Values = std::unordered_set<const Data*>;
thread_local Values* valuesRead = nullptr;  // while an UnreadData lives

void Notice(const Data& data) {
  // Values are known by their address, so a copy counts as another value.
  if (valuesRead) valuesRead->insert(&data);
}

template <class Number>
bool Spells(std::string_view text, Number& number) {
  // The number must take up the whole text: 12 passes as a whole number, but 12.0 and "12 " don't.
  const auto result = std::from_chars(text.data(), text.data() + text.size(), number);
  return result.ec == std::errc() && result.ptr == text.data() + text.size();
}

std::string ShortestText(double number) {
  char digits[32];
  return {digits, std::to_chars(digits, std::end(digits), number).ptr};
}

// A whole number, else a double; a Decimal only where the double would lose digits. Nothing if it is too large.
Data ReadJsonNumber(std::string_view text) {
  if (int64_t whole; Spells(text, whole)) return whole;
  double number;
  if (!Spells(text, number)) return {};
  // A double keeps any 15 significant digits, so a text of up to 15 characters can't have lost
  // one.
  if (text.size() <= std::numeric_limits<double>::digits10) return number;
  const auto exact = Decimal::TryParse(text);
  // The double is spelled out again and compared: for 0.1234567890123456789 the last digits are
  // gone, so the Decimal stays. A text that Decimal can't parse falls back to the double.
  return exact && exact != Decimal::TryParse(ShortestText(number)) ? Data(*exact) : Data(number);
}

// Builds a Data from the parser's events; the parser itself holds no more than one value at a time.
struct Builder : rapidjson::BaseReaderHandler<rapidjson::UTF8<>, Builder> {
  struct Open {
    Data value;
    std::string name;  // of the member that is being read
  };
  std::vector<Open> open;
  Data root;

  // A finished value goes into the innermost list or record that is open; with none open it is the
  // whole document.
  bool Put(Data value) {
    if (open.empty()) {
      root = std::move(value);
    } else if (open.back().value.IsRecord()) {
      open.back().value.Add(std::move(open.back().name), std::move(value));
    } else {
      open.back().value.Add(std::move(value));
    }
    return true;
  }
  // Whatever walks a Data calls itself for each level, its destructor too.
  bool Begin(Data empty) {
    constexpr size_t kMaxDepth = 64;
    // The 65th level is refused before it is pushed.
    if (open.size() == kMaxDepth) throw FormatError("nested more than " + std::to_string(kMaxDepth) + " deep");
    open.push_back({std::move(empty), {}});
    return true;
  }
  bool Close() {
    // Off the stack before Put is called, since Put takes the last open one for the container
    // around this value.
    Data done = std::move(open.back().value);
    open.pop_back();
    return Put(std::move(done));
  }

  bool Null() { return Put({}); }
  bool Bool(bool b) { return Put(b); }
  // The parser hands over the digits as text, because of the flag in FromJson. False ends the
  // parsing with an error, as for 1e999, which no double holds.
  bool RawNumber(const char* text, rapidjson::SizeType size, bool) {
    Data number = ReadJsonNumber({text, size});
    return !number.IsNothing() && Put(std::move(number));
  }
  bool String(const char* text, rapidjson::SizeType size, bool) { return Put(std::string_view(text, size)); }
  bool StartObject() { return Begin(Data::Members{}); }
  // The name waits with its own level: in {"a":{"b":1}} the outer level keeps a while the inner
  // one reads b.
  bool Key(const char* text, rapidjson::SizeType size, bool) { return open.back().name.assign(text, size), true; }
  bool EndObject(rapidjson::SizeType) { return Close(); }
  bool StartArray() { return Begin(Data::List{}); }
  bool EndArray(rapidjson::SizeType) { return Close(); }
};

// Bytes from 0x80 up, as in UTF-8, pass unchanged. A control character without a short form is
// written by its two hex digits: byte 0x1f ends in 001f.
void WriteText(std::string& out, std::string_view text) {
  static constexpr char kHex[] = "0123456789abcdef";
  out += '"';
  for (const char c : text) {
    if (c == '"' || c == '\\') {
      (out += '\\') += c;
    } else if (c == '\n') {
      out += "\\n";
    } else if (c == '\r') {
      out += "\\r";
    } else if (c == '\t') {
      out += "\\t";
    } else if (static_cast<unsigned char>(c) < 0x20) {
      ((out += "\\u00") += kHex[c >> 4]) += kHex[c & 15];
    } else {
      out += c;
    }
  }
  out += '"';
}

void WriteNumber(std::string& out, double number) {
  if (!std::isfinite(number)) throw FormatError("a number that JSON can't hold");
  char digits[32];
  // Most numbers come from single-precision fields; the shortest text that gives such a value back reads best.
  const float single = static_cast<float>(number);
  // The single 0.1 held in a double would be written 0.10000000149011612. As a single it is 0.1,
  // which gives the same single when it is read back.
  const auto end = single == number ? std::to_chars(digits, std::end(digits), single)
                                    : std::to_chars(digits, std::end(digits), number);
  const std::string_view text(digits, end.ptr);
  out += text;
  // Keeps the number a double when it is read again: 3 is written 3.0, which ReadJsonNumber
  // doesn't take for whole. 1e+20 needs nothing added.
  if (text.find_first_of(".e") == text.npos) out += ".0";
}

// Reads through the getters, so that writing a value marks it as read for an UnreadData, with all
// that is in it except nulls.
void WriteValue(std::string& out, const Data& data) {
  const auto between = [&out](char first, char last, const auto& items, auto write) {
    out += first;
    for (bool later = false; const auto& item : items) {
      // The exchange gives false for the first item alone, so each later one gets its comma in
      // front.
      if (std::exchange(later, true)) out += ',';
      write(item);
    }
    out += last;
  };
  if (data.IsNothing()) {
    out += "null";
  } else if (data.IsText()) {
    WriteText(out, data.Text());
  } else if (data.IsWhole()) {
    out += std::to_string(data.Whole());
  } else if (data.IsDecimal()) {
    out += data.ExactNumber().ToText() + (data.ExactNumber().IsWhole() ? ".0" : "");
  } else if (data.IsNumber()) {
    WriteNumber(out, data.Number());
  } else if (data.IsList()) {
    between('[', ']', data.Items(), [&](const Data& item) { WriteValue(out, item); });
  } else if (data.IsRecord()) {
    between('{', '}', data.Fields(), [&](const Data::Member& member) {
      WriteText(out, member.first);
      out += ':';
      WriteValue(out, member.second);
    });
  } else {
    out += data.GetBool() ? "true" : "false";
  }
}

}  // namespace

Data Data::FromJson(std::string_view json) {
  // The stream reads up to a zero character, which a string_view need not have at its end; the
  // copy does.
  const std::string text(json);
  Builder builder;
  rapidjson::Reader reader;
  rapidjson::StringStream stream(text.c_str());
  // The iterative parser needs no call of its own for each level, and numbers that come as text
  // still have all their digits for ReadJsonNumber.
  constexpr unsigned kFlags = rapidjson::kParseIterativeFlag | rapidjson::kParseNumbersAsStringsFlag;
  if (const auto result = reader.Parse<kFlags>(stream, builder); result.IsError()) {
    const auto upTo = text.begin() + static_cast<std::ptrdiff_t>(std::min(result.Offset(), text.size()));
    const auto line = 1 + std::count(text.begin(), upTo, '\n');
    throw FormatError("line " + std::to_string(line) + ": " + rapidjson::GetParseError_En(result.Code()));
  }
  return std::move(builder.root);
}

std::string Data::ToJson() const {
  std::string out;
  WriteValue(out, *this);
  return out;
}

bool Data::GetBool() const {
  Notice(*this);
  if (const bool* truth = std::get_if<bool>(&value)) return *truth;
  if (const auto* text = std::get_if<std::string>(&value)) {
    if (EqualAnyCase(*text, "true")) return true;
    if (EqualAnyCase(*text, "false")) return false;
  }
  throw FormatError("neither true nor false: " + ToJson());
}

int64_t Data::Whole() const {
  Notice(*this);
  if (const auto* whole = std::get_if<int64_t>(&value)) return *whole;
  if (const auto* number = std::get_if<double>(&value); number && *number == std::trunc(*number)) {
    // An int64_t ends near 9.22e18, and the cast of a double beyond that is undefined. 5.0 gives
    // 5, while 5.5 has already failed the test above.
    if (std::abs(*number) < 9.2e18) return static_cast<int64_t>(*number);
  }
  int64_t spelled;
  if (IsDecimal() && Spells(ExactNumber().ToText(), spelled)) return spelled;
  if (const auto* text = std::get_if<std::string>(&value); text && Spells(*text, spelled)) return spelled;
  throw FormatError("not a whole number: " + ToJson());
}

double Data::Number() const {
  Notice(*this);
  if (const auto* whole = std::get_if<int64_t>(&value)) return static_cast<double>(*whole);
  if (const auto* number = std::get_if<double>(&value)) return *number;
  if (const auto* exact = std::get_if<Decimal>(&value)) return exact->ToDouble();
  double spelled;
  if (const auto* text = std::get_if<std::string>(&value); text && Spells(*text, spelled)) return spelled;
  throw FormatError("not a number: " + ToJson());
}

Decimal Data::ExactNumber() const {
  Notice(*this);
  if (const auto* exact = std::get_if<Decimal>(&value)) return *exact;
  // Goes by the shortest text, so that 0.1 becomes 0.1 and not the longer binary value that the
  // double really holds.
  if (const auto* number = std::get_if<double>(&value)) return Decimal::Parse(ShortestText(*number));
  // A whole number comes by its text as well. A list or a record throws in Text.
  return Decimal::Parse(Text());
}

std::string Data::Text() const {
  Notice(*this);
  if (const auto* text = std::get_if<std::string>(&value)) return *text;
  if (IsNothing()) return {};
  if (IsList() || IsRecord()) throw FormatError("not a text: " + ToJson());
  // Numbers and truths give their JSON text, so a double of 3 reads as 3.0.
  return ToJson();
}

const Data::List& Data::Items() const {
  Notice(*this);
  if (const auto* list = std::get_if<List>(&value)) return *list;
  throw FormatError("not a list: " + ToJson());
}

const Data::Members& Data::Fields() const {
  Notice(*this);
  if (const auto* members = std::get_if<Members>(&value)) return *members;
  throw FormatError("not a record: " + ToJson());
}

// Finding a member doesn't mark it as read; that takes a getter. Of two members with one name the
// first is found.
const Data* Data::Find(std::string_view name) const {
  if (const auto* members = std::get_if<Members>(&value)) {
    for (const Member& member : *members) {
      if (member.first == name) return &member.second;
    }
  }
  return nullptr;
}

const Data* Data::FindAnyCase(std::string_view name) const {
  if (const auto* members = std::get_if<Members>(&value)) {
    for (const Member& member : *members) {
      if (EqualAnyCase(member.first, name)) return &member.second;
    }
  }
  return nullptr;
}

void Data::Add(std::string name, Data member) {
  // The first member makes a record of an empty value. On a value of another kind std::get throws.
  if (IsNothing()) value = Members{};
  std::get<Members>(value).emplace_back(std::move(name), std::move(member));
}

void Data::Add(Data item) {
  // An empty value becomes a list here, and a record in the overload with a name: the first Add
  // decides.
  if (IsNothing()) value = List{};
  std::get<List>(value).push_back(std::move(item));
}

bool EqualAnyCase(std::string_view a, std::string_view b) {
  // Folds A to Z alone, whatever the locale; other letters must match byte for byte.
  const auto lower = [](char c) { return c >= 'A' && c <= 'Z' ? static_cast<char>(c + 32) : c; };
  return std::equal(a.begin(), a.end(), b.begin(), b.end(), [&](char x, char y) { return lower(x) == lower(y); });
}

// --- What nobody reads

UnreadData::UnreadData() { valuesRead = new Values(); }
// The set belongs to the thread, so an UnreadData must end on the thread that made it.
UnreadData::~UnreadData() { delete std::exchange(valuesRead, nullptr); }

void UnreadData::Forget() { valuesRead->clear(); }

std::vector<std::string> UnreadData::In(const Data& data) const {
  // A copy, since Items and Fields below mark the lists and records that they walk through as
  // read.
  const Values wereRead = *valuesRead;
  std::vector<std::string> faults;
  const auto collect = [&](const Data& value, const auto& again) -> void {
    // Items aren't checked themselves, only the members of records inside them.
    if (value.IsList()) {
      for (const Data& item : value.Items()) again(item, again);
    } else if (value.IsRecord()) {
      for (const auto& [name, member] : value.Fields()) {
        // The search gives the first match, so a member that isn't found by its own name is a
        // repeat: of "Name" and "name" the second is reported.
        if (value.FindAnyCase(name) != &member) faults.push_back("\"" + name + "\" stands there twice");
        // Looks only into what was read: an unread record is reported once, not member by member.
        // A null that nobody read is no fault.
        if (wereRead.contains(&member)) {
          again(member, again);
        } else if (!member.IsNothing()) {
          faults.push_back("nothing reads \"" + name + "\"");
        }
      }
    }
  };
  collect(data, collect);
  return faults;
}

}  // namespace Corvana::Engine
