// Drawings as pixels.
#pragma once

#include <cairo.h>

#include <memory>
#include <string>

#include "Drawings.h"

namespace Corvana::Pack {

struct DestroySurface {
  void operator()(cairo_surface_t* surface) const { cairo_surface_destroy(surface); }
};
using Picture = std::unique_ptr<cairo_surface_t, DestroySurface>;  // 32 bits a pixel, colours multiplied by alpha

// How many pixels a length of so many interface units gets: whole ones, one at least.
int PixelsOf(float units, float scale);
// At so many pixels for each interface unit. Throws FormatError with what went wrong.
Picture Render(const Drawing& drawing, float scale);
std::string EncodeImage(const Picture& picture);  // a JPEG file where nothing shows through, else a PNG file
void SavePng(const Picture& picture, const std::string& file);  // throws GameError

}  // namespace Corvana::Pack
