#include <algorithm>
#include <cmath>

#include "engine/draw/Bitmap.h"
#include "platform/social/StandInPeople.h"
#include "services/web/WebServices.h"

namespace Corvana::Services {
namespace {

using Casual::kStandInPeople;

constexpr int kSide = 160;

struct Ellipse {
  uint32_t colour;
  float x, y, width, height;  // the middle, from the upper left corner, and half the size
  float turn = 0;             // clockwise, in radians
};

// Each person shows an animal: they differ in their ears and colours.
struct Animal {
  uint32_t ground, fur, innerEar;
  Ellipse ear;  // the left one
};
constexpr std::array<Animal, kStandInPeople.size()> kAnimals{{
    {0xe6ccff, 0xff9c5a, 0xffd3ae, {0, 44, 50, 17, 32, -0.5f}},
    {0xc9f7bd, 0xa8693f, 0xe6b58c, {0, 40, 52, 20, 20}},
    {0xffd3ae, 0x8d93a8, 0xffb3bf, {0, 32, 64, 26, 24, -0.3f}},
    {0xc0e8ff, 0xfffaf3, 0xffb3bf, {0, 58, 36, 13, 34, -0.12f}},
}};

void Paint(Bitmap& picture, const Ellipse& shape) {
  const float cosine = std::cos(shape.turn), sine = std::sin(shape.turn);
  for (int i = 0; i < kSide * kSide; ++i) {
    const float x = static_cast<float>(i % kSide) + 0.5f - shape.x, y = static_cast<float>(i / kSide) + 0.5f - shape.y;
    const float along = (x * cosine + y * sine) / shape.width, across = (y * cosine - x * sine) / shape.height;
    const float outside = (std::hypot(along, across) - 1) * std::min(shape.width, shape.height);
    const float covered = std::clamp(0.5f - outside, 0.0f, 1.0f);
    for (int channel = 0; channel < 3; ++channel) {
      uint8_t& value = picture.pixels[static_cast<size_t>(i) * 4 + channel];
      const float wanted = static_cast<float>(shape.colour >> (16 - 8 * channel) & 255);
      value = static_cast<uint8_t>(std::lround(static_cast<float>(value) * (1 - covered) + wanted * covered));
    }
  }
}

void PaintPair(Bitmap& picture, Ellipse shape) {
  Paint(picture, shape);
  shape.x = kSide - shape.x;
  shape.turn = -shape.turn;
  Paint(picture, shape);
}

std::string DrawPicture(const Animal& animal) {
  Bitmap picture{kSide, kSide, std::vector<uint8_t>(size_t{kSide} * kSide * 4, 255)};
  Paint(picture, {animal.ground, 80, 80, 200, 200});
  Ellipse ear = animal.ear;
  ear.colour = animal.fur;
  PaintPair(picture, ear);
  ear.colour = animal.innerEar;
  ear.width *= 0.55f;
  ear.height *= 0.6f;
  PaintPair(picture, ear);
  Paint(picture, {animal.fur, 80, 92, 52, 46});
  Paint(picture, {0xfff0e0, 80, 108, 26, 19});
  PaintPair(picture, {0xffb3bf, 44, 104, 9, 6});
  PaintPair(picture, {0x2a1250, 60, 86, 7, 9});
  PaintPair(picture, {0xffffff, 58, 82.5f, 2.5f, 3});
  Paint(picture, {0x5b2148, 80, 101, 7, 5});
  Paint(picture, {0x9d1238, 80, 115, 7, 4});
  return WritePng(picture);
}

Response Answer(const Request& request) {
  const std::string id = request.rest.substr(0, request.rest.find('/'));
  const auto person = std::ranges::find(kStandInPeople, id, &Casual::StandInPerson::id);
  if (person == kStandInPeople.end()) throw HttpError(404, "There is nobody of that id.");
  if (request.rest == id) return Response::Json(Data::Members{{"first_name", person->firstName}});
  const auto index = static_cast<size_t>(person - kStandInPeople.begin());
  return {.body = DrawPicture(kAnimals.at(index)), .contentType = "image/png"};
}

}  // namespace

void AddSocialNetwork(Routes& routes) { routes.Add("GET", "/social/*", Answer); }

}  // namespace Corvana::Services
