// The ways to draw a sprite. `box` is where it lies under the placement, in whatever units the placement takes;
// `unit` says how long one interface unit is there (0.01 in the world, 1 on a canvas), for borders and tiles.
#pragma once

#include "engine/base/Enum.h"
#include "engine/draw/Painter.h"

namespace Corvana::Engine {

constexpr float kWorldUnit = 0.01f;  // an interface unit in the world

Rect NaturalBox(const Sprite& sprite, float unit);  // its own size, with its pivot on the origin

// The material, where there is one, also moves and repeats the picture.
void DrawSprite(Painter& painter, const Sprite& sprite, const Placement& placement, Rect box, Colour tint,
                const Material* material = nullptr);

// In nine areas: corners keep their size, sides stretch along one way, the middle both ways. Borders that don't fit
// the box shrink together.
void DrawStretched(Painter& painter, const Sprite& sprite, const Placement& placement, Rect box, float unit,
                   Colour tint, const Material* material = nullptr);

// Repeated in its own size from the lower left corner on; the last row and column are cut.
void DrawTiled(Painter& painter, const Sprite& sprite, const Placement& placement, Rect box, float unit, Colour tint,
               const Material* material = nullptr);

enum class FillWay { Right, Left, Up, Down, Clockwise, Counterclockwise };  // the round ones begin at the top
ENUM_TEXTS(FillWay, {FillWay::Right, "right"}, {FillWay::Left, "left"}, {FillWay::Up, "up"}, {FillWay::Down, "down"},
           {FillWay::Clockwise, "clockwise"}, {FillWay::Counterclockwise, "counterclockwise"})

// Only a part of the picture, from 0 to 1: gauges and timers.
void DrawFilled(Painter& painter, const Sprite& sprite, const Placement& placement, Rect box, FillWay way, float amount,
                Colour tint, const Material* material = nullptr);

}  // namespace Corvana::Engine
