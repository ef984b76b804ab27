#include "Picture.h"

#include <librsvg/rsvg.h>

#include <cmath>

#include "engine/base/Errors.h"

namespace Corvana::Pack {
namespace {

struct Release {
  void operator()(RsvgHandle* handle) const { g_object_unref(handle); }
  void operator()(cairo_t* context) const { cairo_destroy(context); }
};

[[noreturn]] void Fail(GError* error) {
  const std::string what = error ? error->message : "it can't be drawn";
  g_clear_error(&error);
  throw Engine::FormatError(what);
}

}  // namespace

Picture Render(const Drawing& drawing, float scale) {
  GError* error = nullptr;
  const std::unique_ptr<RsvgHandle, Release> handle(rsvg_handle_new_from_data(
      reinterpret_cast<const guint8*>(drawing.svg.data()), drawing.svg.size(), &error));
  if (!handle) Fail(error);
  const float width = drawing.width * scale, height = drawing.height * scale;
  Picture picture(cairo_image_surface_create(CAIRO_FORMAT_ARGB32, std::max(1, static_cast<int>(std::ceil(width))),
                                             std::max(1, static_cast<int>(std::ceil(height)))));
  const std::unique_ptr<cairo_t, Release> context(cairo_create(picture.get()));
  const RsvgRectangle viewport{0, 0, width, height};
  if (!rsvg_handle_render_document(handle.get(), context.get(), &viewport, &error)) Fail(error);
  cairo_surface_flush(picture.get());
  return picture;
}

void SavePng(const Picture& picture, const std::string& file) {
  const cairo_status_t status = cairo_surface_write_to_png(picture.get(), file.c_str());
  if (status != CAIRO_STATUS_SUCCESS) {
    throw Engine::GameError("can't write " + file + ": " + cairo_status_to_string(status));
  }
}

}  // namespace Corvana::Pack
