/*
 * Renders SVG text to a cairo surface and turns surfaces into image files. A rendered surface has
 * its colours multiplied by alpha, and EncodeImage divides them again before it hands them to the
 * image writer. What goes wrong in the SVG and image libraries arrives as a GError, which is freed
 * and thrown on as a FormatError.
 */
#include "Picture.h"

#include <librsvg/rsvg.h>

#include <algorithm>
#include <cmath>
#include <vector>

#include "engine/base/Errors.h"

namespace Corvana::Pack {
namespace {

struct Release {
  void operator()(RsvgHandle* handle) const { g_object_unref(handle); }
  void operator()(GdkPixbuf* pixels) const { g_object_unref(pixels); }
  void operator()(cairo_t* context) const { cairo_destroy(context); }
};

[[noreturn]] void Fail(GError* error) {
  // Copied, because g_clear_error frees the message.
  const std::string what = error ? error->message : "it can't be drawn";
  g_clear_error(&error);
  throw Engine::FormatError(what);
}

// As cairo does it, so that a picture comes back as it was drawn.
uint8_t Undivided(int channel, int alpha) {
  // A channel of 64 at alpha 128 gives (16320 + 64) / 128 = 128. Adding half of alpha rounds to
  // the nearest number.
  return static_cast<uint8_t>(alpha == 0 ? 0 : (channel * 255 + alpha / 2) / alpha);
}

}  // namespace

// Halves round away from zero: 30 units at 0.75 are 22.5 and give 23 pixels.
int PixelsOf(float units, float scale) { return std::max(1, static_cast<int>(std::lround(units * scale))); }

Picture Render(const Drawing& drawing, float scale) {
  GError* error = nullptr;
  const std::unique_ptr<RsvgHandle, Release> handle(
      rsvg_handle_new_from_data(reinterpret_cast<const guint8*>(drawing.svg.data()), drawing.svg.size(), &error));
  if (!handle) Fail(error);
  const int width = PixelsOf(drawing.width, scale), height = PixelsOf(drawing.height, scale);
  Picture picture(cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width, height));
  const std::unique_ptr<cairo_t, Release> context(cairo_create(picture.get()));
  const RsvgRectangle viewport{0, 0, static_cast<double>(width), static_cast<double>(height)};
  if (!rsvg_handle_render_document(handle.get(), context.get(), &viewport, &error)) Fail(error);
  // EncodeImage and the packer read the surface's bytes directly, and cairo asks for a flush
  // before that.
  cairo_surface_flush(picture.get());
  return picture;
}

std::string EncodeImage(const Picture& picture) {
  const int width = cairo_image_surface_get_width(picture.get());
  const int height = cairo_image_surface_get_height(picture.get());
  const int stride = cairo_image_surface_get_stride(picture.get());
  const uint8_t* pixels = cairo_image_surface_get_data(picture.get());
  // One pixel with alpha below 255 is enough to rule out JPEG, which has no alpha.
  bool isOpaque = true;
  for (int y = 0; y < height && isOpaque; ++y) {
    for (int x = 0; x < width; ++x) isOpaque &= pixels[y * stride + x * 4 + 3] == 255;
  }
  std::vector<uint8_t> colours;  // red, green, blue, and alpha where it shows something
  for (int y = 0; y < height; ++y) {
    for (const uint8_t* pixel = pixels + y * stride; pixel < pixels + y * stride + width * 4; pixel += 4) {
      // On a little-endian machine a pixel lies in memory as blue, green, red, alpha, so this
      // order puts red first.
      for (const int channel : {2, 1, 0}) colours.push_back(Undivided(pixel[channel], pixel[3]));
      if (!isOpaque) colours.push_back(pixel[3]);
    }
  }
  // The pixbuf doesn't copy the colours, so the vector has to outlive it. Rows have no padding,
  // hence the width times 3 or 4 bytes.
  const std::unique_ptr<GdkPixbuf, Release> copy(gdk_pixbuf_new_from_data(
      colours.data(), GDK_COLORSPACE_RGB, !isOpaque, 8, width, height, width * (isOpaque ? 3 : 4), nullptr, nullptr));
  gchar* bytes = nullptr;
  gsize size = 0;
  GError* error = nullptr;
  const bool isSaved =
      isOpaque ? gdk_pixbuf_save_to_buffer(copy.get(), &bytes, &size, "jpeg", &error, "quality", "92", nullptr)
               // Its bundle packs it, too, and that is unpacked ten times as fast.
               : gdk_pixbuf_save_to_buffer(copy.get(), &bytes, &size, "png", &error, "compression", "0", nullptr);
  if (!isSaved) Fail(error);
  std::string file(bytes, size);
  g_free(bytes);
  return file;
}

void SavePng(const Picture& picture, const std::string& file) {
  const cairo_status_t status = cairo_surface_write_to_png(picture.get(), file.c_str());
  if (status != CAIRO_STATUS_SUCCESS) {
    throw Engine::GameError("can't write " + file + ": " + cairo_status_to_string(status));
  }
}

}  // namespace Corvana::Pack
