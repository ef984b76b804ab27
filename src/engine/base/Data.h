// A value of a data file: JSON records, level data and templates are all read through it. Members keep their order,
// and a name may come twice (level data count on both).
#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <utility>
#include <variant>
#include <vector>

#include "engine/base/Decimal.h"

namespace Corvana::Engine {

class Data {
 public:
  using List = std::vector<Data>;
  using Member = std::pair<std::string, Data>;
  using Members = std::vector<Member>;

  Data() = default;  // nothing, JSON's null
  Data(bool value) : value(value) {}
  Data(int value) : value(int64_t{value}) {}
  Data(int64_t value) : value(value) {}
  Data(double value) : value(value) {}
  Data(float value) : value(value) {}
  Data(Decimal value) : value(value) {}
  Data(std::string value) : value(std::move(value)) {}
  Data(std::string_view value) : value(std::string(value)) {}
  Data(const char* value) : value(std::string(value)) {}
  Data(List value) : value(std::move(value)) {}
  Data(Members value) : value(std::move(value)) {}

  static Data FromJson(std::string_view json);  // throws FormatError, with line and column
  std::string ToJson() const;                   // compact; whole numbers without a point, a real zero as 0.0

  bool IsNothing() const { return Is<std::monostate>(); }
  bool IsText() const { return Is<std::string>(); }
  bool IsNumber() const { return Is<int64_t>() || Is<double>() || Is<Decimal>(); }
  bool IsWhole() const { return Is<int64_t>(); }
  bool IsDecimal() const { return Is<Decimal>(); }
  bool IsList() const { return Is<List>(); }
  bool IsRecord() const { return Is<Members>(); }

  // Each throws FormatError when the value can't be taken that way. A text that spells a number or a bool counts as
  // one, since templates write everything as text; a fraction is never a whole number, and nothing is no number.
  bool GetBool() const;
  int64_t Whole() const;
  double Number() const;
  Decimal ExactNumber() const;  // as it was written, to the last digit
  std::string Text() const;
  const List& Items() const;
  const Members& Fields() const;

  const Data* Find(std::string_view name) const;         // the first member of that name; none in anything else
  const Data* FindAnyCase(std::string_view name) const;  // the same, with letter case not significant
  void Add(std::string name, Data member);               // makes a record of a value that is nothing
  void Add(Data item);                                   // makes a list of a value that is nothing
  bool operator==(const Data&) const = default;

 private:
  template <class T>
  bool Is() const {
    return std::holds_alternative<T>(value);
  }
  std::variant<std::monostate, bool, int64_t, double, Decimal, std::string, List, Members> value;
};

bool EqualAnyCase(std::string_view a, std::string_view b);  // ASCII letters only

}  // namespace Corvana::Engine
