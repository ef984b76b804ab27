// One description for each class. A component or a record lists its fields, and the operations that templates may call,
// once:
//
//   struct Price { int coins = 5; std::string product;  static void Describe(Binder& b); };
//   void Price::Describe(Binder& b) {
//     b.Field("coins", &Price::coins);
//     b.Field("product", &Price::product);
//   }
//
// Templates, clips, JSON records and copies of nodes all go by that list. A class derived from a described one calls
// its base's Describe first.
#pragma once

#include <concepts>
#include <functional>
#include <memory>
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
class Node;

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

  template <class Owner, class T>
  void Field(std::string name, T Owner::*field);
  // An operation that takes nothing, or one constant (a bool, a number or a text).
  template <class Owner, class Result, class... Args>
  void Operation(std::string name, Result (Owner::*operation)(Args...));

  const FieldInfo* FindField(std::string_view name) const;
  const OperationInfo* FindOperation(std::string_view name) const;

  template <class T>
  static const Binder& Of();  // made on first use
};

template <class T>
concept Described = requires(Binder& b) {
  T::Describe(b);
};

// Reads the members that `data` has; the others keep their values. Names go without letter case. Throws FormatError.
template <Described T>
void ReadRecord(T& record, const Data& data, const Names* names = nullptr);
template <Described T>
Data WriteRecord(const T& record);  // the fields in the order of their description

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
  if constexpr (requires(const T& value) { ValueOf<T>::Write(value); }) {
    info.write = [field](const void* owner) {
      return ValueOf<T>::Write(Details::As<Owner>(const_cast<void*>(owner))->*field);
    };
  }
  info.copy = [field](void* to, const void* from, const CloneMap* clones) {
    const T& original = Details::As<Owner>(const_cast<void*>(from))->*field;
    if constexpr (requires(T & value) { ValueOf<T>::Copy(value, original, clones); }) {
      ValueOf<T>::Copy(Details::As<Owner>(to)->*field, original, clones);
    } else {
      Details::As<Owner>(to)->*field = original;
    }
  };
  info.address = [field](void* owner) -> void* { return &(Details::As<Owner>(owner)->*field); };
  info.type = &typeid(T);
  fields.push_back(std::move(info));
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

template <NamedEnum E>
struct ValueOf<E> {
  static void Read(E& value, const Data& data, const Names*) {
    if (data.IsWhole()) {
      value = static_cast<E>(data.Whole());
    } else if (const auto named = ParseEnum<E>(data.Text())) {
      value = *named;
    } else {
      throw FormatError("unknown name: " + data.ToJson());
    }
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
};

std::vector<Data> SplitList(const std::string& text);  // "a, b, c"

// An array: what is read replaces it whole. Templates write short ones as "a, b, c".
template <class T>
struct ValueOf<std::vector<T>> {
  static void Read(std::vector<T>& value, const Data& data, const Names* names) {
    std::vector<T> fresh;
    const auto add = [&](const Data& item) {
      T one{};
      ValueOf<T>::Read(one, item, names);
      fresh.push_back(std::move(one));
    };
    if (data.IsText()) {
      for (const Data& item : SplitList(data.Text())) add(item);
    } else if (names && data.IsRecord()) {  // a template's list of one entry looks like the entry
      add(data);
    } else if (!data.IsNothing()) {
      for (const Data& item : data.Items()) add(item);
    }
    value = std::move(fresh);
  }
  static Data Write(const std::vector<T>& value) requires requires(const T& one) { ValueOf<T>::Write(one); }
  {
    Data data = Data::List{};
    for (const T& one : value) data.Add(ValueOf<T>::Write(one));
    return data;
  }
  static void Copy(std::vector<T>& to, const std::vector<T>& from, const CloneMap* clones) {
    to.resize(from.size());
    for (size_t i = 0; i < from.size(); ++i) {
      if constexpr (requires { ValueOf<T>::Copy(to[i], from[i], clones); }) {
        ValueOf<T>::Copy(to[i], from[i], clones);
      } else {
        to[i] = from[i];
      }
    }
  }
};

}  // namespace Corvana::Engine
