// How a movement spends its time: easings by name, and curves drawn by hand.
#pragma once

#include <string_view>
#include <vector>

#include "engine/base/Describe.h"

namespace Corvana::Engine {

enum class Ease {
  Linear,
  InSine,
  OutSine,
  InOutSine,
  InQuad,
  OutQuad,
  InOutQuad,
  InCubic,
  OutCubic,
  InOutCubic,
  InQuart,
  OutQuart,
  InOutQuart,
  InQuint,
  OutQuint,
  InOutQuint,
  InCirc,
  OutCirc,
  InOutCirc,
  InBack,
  OutBack,
  InOutBack,
  OutElastic,
  OutBounce,
  Shake,  // swings about the start with growing calm, and ends there
};
ENUM_TEXTS(Ease, {Ease::Linear, "linear"}, {Ease::InSine, "in-sine"}, {Ease::OutSine, "out-sine"},
           {Ease::InOutSine, "in-out-sine"}, {Ease::InQuad, "in-quad"}, {Ease::OutQuad, "out-quad"},
           {Ease::InOutQuad, "in-out-quad"}, {Ease::InCubic, "in-cubic"}, {Ease::OutCubic, "out-cubic"},
           {Ease::InOutCubic, "in-out-cubic"}, {Ease::InQuart, "in-quart"}, {Ease::OutQuart, "out-quart"},
           {Ease::InOutQuart, "in-out-quart"}, {Ease::InQuint, "in-quint"}, {Ease::OutQuint, "out-quint"},
           {Ease::InOutQuint, "in-out-quint"}, {Ease::InCirc, "in-circ"}, {Ease::OutCirc, "out-circ"},
           {Ease::InOutCirc, "in-out-circ"}, {Ease::InBack, "in-back"}, {Ease::OutBack, "out-back"},
           {Ease::InOutBack, "in-out-back"}, {Ease::OutElastic, "out-elastic"}, {Ease::OutBounce, "out-bounce"},
           {Ease::Shake, "shake"})

float Eased(Ease ease, float time);  // time from 0 to 1; the result is 0 at the start and (but for Shake) 1 at the end

// A curve through points in time. Between two points it goes by the ease of the later one. Before the first and after
// the last it keeps their values. In templates: "0:0 0.3:1.2:out-quad 1:1".
struct Curve {
  struct Key {
    float time = 0;
    float value = 0;
    Ease ease = Ease::Linear;
  };
  std::vector<Key> keys;

  float At(float time) const;
  float Length() const { return keys.empty() ? 0 : keys.back().time; }
  static Curve Parse(std::string_view text);  // throws FormatError
};

template <>
struct ValueOf<Curve> {
  static void Read(Curve& value, const Data& data, const Names*) { value = Curve::Parse(data.Text()); }
};

}  // namespace Corvana::Engine
