// One description for each class. A component or a record lists its fields, and the operations that templates may call,
// once:
//
//   struct Price { int coins = 5; std::string product;  static void Describe(Binder& b); };
//   void Price::Describe(Binder& b) { FIELDS(Price, coins, product); }
//
// A member that has another name in texts says so: b.Field("Cost", &Price::coins).
// Templates, clips, JSON records and copies of nodes all go by that list. A class derived from a described one calls
// its base's Describe first.
//
// A record's fields may be of these types, nested at will:
//   bool, numbers, std::string, Guid, Data (any JSON), other described records, std::vector, std::set
//   Decimal                          a JSON number, to the last digit
//   DateTime, UtcTime                ISO 8601 text
//   enumerations                     written as numbers; read by their ENUM_NAMES, too
//   std::map                         a JSON object; keys are texts, whole numbers or enumerations
//   std::optional, std::shared_ptr   null when empty. A null text, list or map reads as empty, too.
#pragma once

#include <concepts>
#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <set>
#include <string>
#include <string_view>
#include <typeinfo>
#include <utility>
#include <variant>
#include <vector>

#include "engine/base/Data.h"
#include "engine/base/Enum.h"
#include "engine/base/Errors.h"
#include "engine/base/Maths.h"

namespace Corvana::Engine {

class Binder;
class Component;
class DateTime;
class Guid;
class Node;
class UtcTime;

// Who finds what a template's text names: nodes by path, sprites and sounds by name. JSON records have none.
class Names;
// Which node of a copy stands for which node of its original.
class CloneMap;

// How values of type T are read, written and copied. Described records, lists and enumerations have one already;
// the kinds that only templates know (references, sprites, clips) bring theirs beside their type.
template <class T>
struct ValueOf;

// A field or operation of a class, whatever its type.
struct FieldInfo {
  std::string name;
  std::function<void(void* owner, const Data&, const Names*)> read;
  std::function<Data(const void* owner)> write;  // none for what no record holds
  std::function<void(void* to, const void* from, const CloneMap*)> copy;
  std::function<void*(void* owner)> address;  // for clips, which animate some types of fields
  const std::type_info* type = nullptr;
  // The name of a reference in it that must be set and isn't, else empty. None where no such reference can be.
  std::function<std::string(const void* owner)> findUnset;
};
using Argument = std::variant<std::monostate, bool, double, std::string>;
struct OperationInfo {
  std::string name;
  std::function<void(void* owner, const Argument&)> call;
};

class Binder {
 public:
  std::vector<FieldInfo> fields;
  std::vector<OperationInfo> operations;
  bool ignoresNull = false;  // a record may set it: its members that are null count as left out

  // A template that leaves a Ref field unset is reported, unless the field is optional: the code then tests it.
  template <class Owner, class T>
  void Field(std::string name, T Owner::*field);
  template <class Owner, class T>
  void OptionalField(std::string name, T Owner::*field);
  // A member of a record that is computed. Without a setter it is written, and never read.
  template <class Owner, class T>
  void Property(std::string name, T (Owner::*get)() const);
  template <class Owner, class T, class Value>
  void Property(std::string name, T (Owner::*get)() const, void (Owner::*set)(Value));
  // An operation that takes nothing, or one constant (a bool, a number or a text).
  template <class Owner, class Result, class... Args>
  void Operation(std::string name, Result (Owner::*operation)(Args...));

  const FieldInfo* FindField(std::string_view name) const;
  const OperationInfo* FindOperation(std::string_view name) const;

  template <class T>
  static const Binder& Of();  // made on first use
};

// Members whose texts are their own names, in a function that has a Binder& b.
#define FIELDS(Owner, ...) FOR_EACH_MEMBER(Field, Owner, __VA_ARGS__)
#define OPTIONAL_FIELDS(Owner, ...) FOR_EACH_MEMBER(OptionalField, Owner, __VA_ARGS__)
#define OPERATIONS(Owner, ...) FOR_EACH_MEMBER(Operation, Owner, __VA_ARGS__)

// A macro may not call itself; each reading of the text anew carries the list on by one member, for 256 at most.
#define FOR_EACH_MEMBER(Add, Owner, ...) READ_256(NEXT_MEMBER(Add, Owner, __VA_ARGS__))
#define NEXT_MEMBER(Add, Owner, name, ...) \
  b.Add(#name, &Owner::name);              \
  __VA_OPT__(NEXT_MEMBER_LATER NO_ARGUMENTS(Add, Owner, __VA_ARGS__))
#define NEXT_MEMBER_LATER() NEXT_MEMBER
#define NO_ARGUMENTS ()
#define READ_256(...) READ_64(READ_64(READ_64(READ_64(__VA_ARGS__))))
#define READ_64(...) READ_16(READ_16(READ_16(READ_16(__VA_ARGS__))))
#define READ_16(...) READ_4(READ_4(READ_4(READ_4(__VA_ARGS__))))
#define READ_4(...) READ_1(READ_1(READ_1(READ_1(__VA_ARGS__))))
#define READ_1(...) __VA_ARGS__

template <class T>
concept Described = requires(Binder& b) {
  T::Describe(b);
};

// Reads the members that `data` has; the others keep their values. Names go without letter case. Throws FormatError.
template <Described T>
void ReadRecord(T& record, const Data& data, const Names* names = nullptr);
template <Described T>
Data WriteRecord(const T& record);  // the fields in the order of their description

// The same for a whole value of any of the types above. Reading begins with its defaults, and throws FormatError.
//   const auto quests = FromJson<std::vector<Quest>>(text);
template <class T>
T FromData(const Data& data, const Names* names = nullptr);
template <class T>
Data ToData(const T& value) {
  return ValueOf<T>::Write(value);
}
template <class T>
T FromJson(std::string_view json) {
  return FromData<T>(Data::FromJson(json));
}
template <class T>
std::string ToJson(const T& value) {
  return ToData(value).ToJson();
}

// --- How it works ---------------------------------------------------------------------------------------------------

namespace Details {

// Components are known by their Component part, whatever else they derive from; records by themselves.
template <class Owner>
Owner* As(void* owner) {
  if constexpr (std::derived_from<Owner, Component>) {
    return static_cast<Owner*>(static_cast<Component*>(owner));
  } else {
    return static_cast<Owner*>(owner);
  }
}

void Explain(const std::string& field, const GameError& error);  // throws the error again, with the field's name
Data KeyOf(const std::string& name, bool isEnumeration);         // a map's key from its member's name

template <class T>
concept Writable = requires(const T& value) {
  ValueOf<T>::Write(value);
};
template <class T>
concept MayHoldRefs = requires(const T& value) {
  ValueOf<T>::FindUnset(value, "");
};

template <class T>
void CopyValue(T& to, const T& from, const CloneMap* clones) {
  if constexpr (requires { ValueOf<T>::Copy(to, from, clones); }) {
    ValueOf<T>::Copy(to, from, clones);
  } else {
    to = from;
  }
}

template <class T>
T ArgumentAs(const Argument& argument) {
  if constexpr (std::same_as<T, bool>) {
    if (const bool* truth = std::get_if<bool>(&argument)) return *truth;
    if (const auto* text = std::get_if<std::string>(&argument)) return Data(*text).GetBool();
  } else if constexpr (std::is_arithmetic_v<T>) {
    if (const double* number = std::get_if<double>(&argument)) return static_cast<T>(*number);
    if (const auto* text = std::get_if<std::string>(&argument)) return static_cast<T>(Data(*text).Number());
  } else {
    if (const auto* text = std::get_if<std::string>(&argument)) return T(*text);
  }
  throw ArgumentError("an operation was called with a constant of the wrong kind");
}

}  // namespace Details

template <class Owner, class T>
void Binder::Field(std::string name, T Owner::*field) {
  FieldInfo info;
  info.name = name;
  info.read = [field, name](void* owner, const Data& data, const Names* names) {
    try {
      ValueOf<T>::Read(Details::As<Owner>(owner)->*field, data, names);
    } catch (const GameError& error) {
      Details::Explain(name, error);
    }
  };
  if constexpr (Details::Writable<T>) {
    info.write = [field](const void* owner) {
      return ValueOf<T>::Write(Details::As<Owner>(const_cast<void*>(owner))->*field);
    };
  }
  info.copy = [field](void* to, const void* from, const CloneMap* clones) {
    const T& original = Details::As<Owner>(const_cast<void*>(from))->*field;
    Details::CopyValue(Details::As<Owner>(to)->*field, original, clones);
  };
  info.address = [field](void* owner) -> void* { return &(Details::As<Owner>(owner)->*field); };
  info.type = &typeid(T);
  if constexpr (Details::MayHoldRefs<T>) {
    info.findUnset = [field, name](const void* owner) {
      return ValueOf<T>::FindUnset(Details::As<Owner>(const_cast<void*>(owner))->*field, name);
    };
  }
  fields.push_back(std::move(info));
}

template <class Owner, class T>
void Binder::OptionalField(std::string name, T Owner::*field) {
  Field(std::move(name), field);
  fields.back().findUnset = nullptr;
}

template <class Owner, class T>
void Binder::Property(std::string name, T (Owner::*get)() const) {
  FieldInfo& info = fields.emplace_back();
  info.name = std::move(name);
  info.read = [](void*, const Data&, const Names*) {};
  info.write = [get](const void* owner) { return ToData((Details::As<Owner>(const_cast<void*>(owner))->*get)()); };
  info.copy = [](void*, const void*, const CloneMap*) {};
}

template <class Owner, class T, class Value>
void Binder::Property(std::string name, T (Owner::*get)() const, void (Owner::*set)(Value)) {
  Property(name, get);
  FieldInfo& info = fields.back();
  info.read = [set, name](void* owner, const Data& data, const Names* names) {
    try {
      (Details::As<Owner>(owner)->*set)(FromData<std::remove_cvref_t<Value>>(data, names));
    } catch (const GameError& error) {
      Details::Explain(name, error);
    }
  };
  info.copy = [get, set](void* to, const void* from, const CloneMap*) {
    (Details::As<Owner>(to)->*set)((Details::As<Owner>(const_cast<void*>(from))->*get)());
  };
}

template <class Owner, class Result, class... Args>
void Binder::Operation(std::string name, Result (Owner::*operation)(Args...)) {
  static_assert(sizeof...(Args) <= 1, "a template can hand over one constant at the most");
  operations.push_back({std::move(name), [operation](void* owner, const Argument& argument) {
                          (Details::As<Owner>(owner)->*operation)(
                              Details::ArgumentAs<std::remove_cvref_t<Args>>(argument)...);
                        }});
}

template <class T>
const Binder& Binder::Of() {
  static const Binder binder = [] {
    Binder made;
    T::Describe(made);
    return made;
  }();
  return binder;
}

template <Described T>
void ReadRecord(T& record, const Data& data, const Names* names) {
  for (const auto& [name, member] : data.Fields()) {
    if (member.IsNothing() && Binder::Of<T>().ignoresNull) continue;
    for (const FieldInfo& field : Binder::Of<T>().fields) {
      if (EqualAnyCase(field.name, name)) field.read(&record, member, names);
    }
  }
}

template <Described T>
Data WriteRecord(const T& record) {
  Data data = Data::Members{};
  for (const FieldInfo& field : Binder::Of<T>().fields) {
    if (field.write) data.Add(field.name, field.write(&record));
  }
  return data;
}

template <class T>
T FromData(const Data& data, const Names* names) {
  T value{};
  ValueOf<T>::Read(value, data, names);
  return value;
}

template <>
struct ValueOf<bool> {
  static void Read(bool& value, const Data& data, const Names*) { value = data.GetBool(); }
  static Data Write(bool value) { return value; }
};

template <std::integral T>
struct ValueOf<T> {
  static void Read(T& value, const Data& data, const Names*) {
    const int64_t whole = data.Whole();
    if (!std::in_range<T>(whole)) throw FormatError("out of range: " + data.ToJson());
    value = static_cast<T>(whole);
  }
  static Data Write(T value) { return static_cast<int64_t>(value); }
};

template <std::floating_point T>
struct ValueOf<T> {
  static void Read(T& value, const Data& data, const Names*) { value = static_cast<T>(data.Number()); }
  static Data Write(T value) { return value; }
};

template <>
struct ValueOf<std::string> {
  static void Read(std::string& value, const Data& data, const Names*) { value = data.Text(); }
  static Data Write(const std::string& value) { return value; }
};

template <>
struct ValueOf<Data> {
  static void Read(Data& value, const Data& data, const Names*) { value = data; }
  static Data Write(const Data& value) { return value; }
};

template <>
struct ValueOf<Decimal> {
  static void Read(Decimal& value, const Data& data, const Names*) { value = data.ExactNumber(); }
  static Data Write(Decimal value) { return value; }
};

template <>
struct ValueOf<Guid> {
  static void Read(Guid& value, const Data& data, const Names*);
  static Data Write(const Guid& value);
};

template <>
struct ValueOf<DateTime> {
  static void Read(DateTime& value, const Data& data, const Names*);
  static Data Write(const DateTime& value);
};

// A text without a zone is taken for UTC.
template <>
struct ValueOf<UtcTime> {
  static void Read(UtcTime& value, const Data& data, const Names*);
  static Data Write(const UtcTime& value);
};

// In templates "x y", "x y z" and "#rrggbb", "#rrggbbaa" or a palette colour's name.
template <>
struct ValueOf<Vec2> {
  static void Read(Vec2& value, const Data& data, const Names*);
};
template <>
struct ValueOf<Vec3> {
  static void Read(Vec3& value, const Data& data, const Names*);
};
template <>
struct ValueOf<Colour> {
  static void Read(Colour& value, const Data& data, const Names*);
};

template <class E>
requires std::is_enum_v<E>
struct ValueOf<E> {
  static void Read(E& value, const Data& data, const Names*) {
    std::optional<E> read;
    if constexpr (NamedEnum<E>) read = ParseEnum<E>(data.Text());
    if (data.IsWhole()) read = static_cast<E>(data.Whole());
    if (!read) throw FormatError("unknown name: " + data.ToJson());
    value = *read;
  }
  static Data Write(E value) { return static_cast<int64_t>(value); }
};

template <Described T>
struct ValueOf<T> {
  static void Read(T& value, const Data& data, const Names* names) {
    value = T();  // its own defaults first
    ReadRecord(value, data, names);
  }
  static Data Write(const T& value) { return WriteRecord(value); }
  static void Copy(T& to, const T& from, const CloneMap* clones) {
    for (const FieldInfo& field : Binder::Of<T>().fields) field.copy(&to, &from, clones);
  }
  static std::string FindUnset(const T& value, const std::string& name) {
    for (const FieldInfo& field : Binder::Of<T>().fields) {
      if (const std::string unset = field.findUnset ? field.findUnset(&value) : ""; !unset.empty()) {
        return name + "/" + unset;
      }
    }
    return {};
  }
};

std::vector<Data> SplitList(const std::string& text);  // "a, b, c"

// An array: what is read replaces it whole. Templates write short ones as "a, b, c".
template <class T>
struct ValueOf<std::vector<T>> {
  static void Read(std::vector<T>& value, const Data& data, const Names* names) {
    std::vector<T> fresh;
    const auto add = [&](const Data& item) { fresh.push_back(FromData<T>(item, names)); };
    if (data.IsText()) {
      for (const Data& item : SplitList(data.Text())) add(item);
    } else if (names && data.IsRecord()) {  // a template's list of one entry looks like the entry
      add(data);
    } else if (!data.IsNothing()) {
      for (const Data& item : data.Items()) add(item);
    }
    value = std::move(fresh);
  }
  static Data Write(const std::vector<T>& value) requires Details::Writable<T> {
    Data data = Data::List{};
    for (const T& one : value) data.Add(ValueOf<T>::Write(one));
    return data;
  }
  static void Copy(std::vector<T>& to, const std::vector<T>& from,
                   const CloneMap* clones) requires(!std::same_as<T, bool>) {
    to.resize(from.size());
    for (size_t i = 0; i < from.size(); ++i) Details::CopyValue(to[i], from[i], clones);
  }
  static std::string FindUnset(const std::vector<T>& value, const std::string& name) requires Details::MayHoldRefs<T> {
    for (const T& one : value) {
      if (const std::string unset = ValueOf<T>::FindUnset(one, name); !unset.empty()) return unset;
    }
    return {};
  }
};

template <class T, class Less>
struct ValueOf<std::set<T, Less>> {
  static void Read(std::set<T, Less>& value, const Data& data, const Names* names) {
    const auto items = FromData<std::vector<T>>(data, names);
    value = std::set<T, Less>(items.begin(), items.end());
  }
  static Data Write(const std::set<T, Less>& value) { return ToData(std::vector<T>(value.begin(), value.end())); }
};

// What is read replaces it whole. A key that is an enumeration is written by its name, where it has one.
template <class Key, class T, class Less>
struct ValueOf<std::map<Key, T, Less>> {
  static void Read(std::map<Key, T, Less>& value, const Data& data, const Names* names) {
    if (data.IsNothing()) return value.clear();
    std::map<Key, T, Less> fresh;
    for (const auto& [name, member] : data.Fields()) {
      try {
        fresh.insert_or_assign(FromData<Key>(Details::KeyOf(name, std::is_enum_v<Key>)), FromData<T>(member, names));
      } catch (const GameError& error) {
        Details::Explain(name, error);
      }
    }
    value = std::move(fresh);
  }
  static Data Write(const std::map<Key, T, Less>& value) requires Details::Writable<T> {
    Data data = Data::Members{};
    for (const auto& [key, one] : value) {
      std::string name;
      if constexpr (NamedEnum<Key>) name = EnumName(key);
      data.Add(name.empty() ? ToData(key).Text() : name, ToData(one));
    }
    return data;
  }
};

template <class T>
struct ValueOf<std::optional<T>> {
  static void Read(std::optional<T>& value, const Data& data, const Names* names) {
    value = data.IsNothing() ? std::optional<T>() : FromData<T>(data, names);
  }
  static Data Write(const std::optional<T>& value) requires Details::Writable<T> {
    return value ? ToData(*value) : Data();
  }
};

// A record that others hold, too. Reading makes a new one.
template <Described T>
requires(!std::is_const_v<T>) struct ValueOf<std::shared_ptr<T>> {
  static void Read(std::shared_ptr<T>& value, const Data& data, const Names* names) {
    const auto fresh = data.IsNothing() ? nullptr : std::make_shared<T>();
    if (fresh) ReadRecord(*fresh, data, names);
    value = fresh;
  }
  static Data Write(const std::shared_ptr<T>& value) { return value ? WriteRecord(*value) : Data(); }
};

}  // namespace Corvana::Engine
