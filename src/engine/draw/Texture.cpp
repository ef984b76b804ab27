#include "engine/draw/Texture.h"

#include <GLES2/gl2.h>

#include <set>

#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/draw/Bitmap.h"
#include "engine/draw/Window.h"

namespace Corvana::Engine {
namespace {

// Never destroyed, since textures that globals hold outlive every other global.
std::set<Texture*>& Restorable() {
  static auto& textures = *new std::set<Texture*>;
  return textures;
}

bool IsPowerOfTwo(int side) { return side > 0 && (side & (side - 1)) == 0; }

void CheckPixels(int width, int height, std::span<const uint8_t> pixels) {
  if (pixels.size() != static_cast<size_t>(width) * height * 4) throw ArgumentError("a texture's pixels don't fit it");
}

// To the texture that is bound.
void SetEdges(bool repeating) {
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, repeating ? GL_REPEAT : GL_CLAMP_TO_EDGE);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, repeating ? GL_REPEAT : GL_CLAMP_TO_EDGE);
}

}  // namespace

std::shared_ptr<Texture> Texture::Make(int width, int height, std::span<const uint8_t> pixels) {
  if (width <= 0 || height <= 0) throw ArgumentError("a texture needs a width and a height");
  const std::vector<uint8_t> nothing(pixels.empty() ? static_cast<size_t>(width) * height * 4 : 0);
  if (pixels.empty()) pixels = nothing;
  CheckPixels(width, height, pixels);
  const std::shared_ptr<Texture> texture(new Texture);
  texture->width = width;
  texture->height = height;
  if (Window::GraphicsContext()) {
    texture->Bind();
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, pixels.data());
  }
  return texture;
}

std::shared_ptr<Texture> Texture::FromImage(std::string_view file) {
  const Bitmap picture = ReadImage(file);
  const std::shared_ptr<Texture> texture = Make(picture.width, picture.height, picture.pixels);
  texture->RestoreFrom(file);
  return texture;
}

Texture::~Texture() {
  if (restore) Restorable().erase(this);
  if (const GLuint live = Handle()) glDeleteTextures(1, &live);
}

unsigned Texture::Handle() const { return graphicsContext == Window::GraphicsContext() ? handle : 0; }

// Phones may lose their graphics context. The texture then gets a new
// handle here as soon as it is filled again; whoever holds its source does that.
void Texture::Bind() {
  if (!Handle()) {
    glGenTextures(1, &handle);
    graphicsContext = Window::GraphicsContext();
    glBindTexture(GL_TEXTURE_2D, handle);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
    SetEdges(isRepeating);
  }
  glBindTexture(GL_TEXTURE_2D, handle);
  glPixelStorei(GL_UNPACK_ALIGNMENT, 4);
}

void Texture::Update(int x, int y, int areaWidth, int areaHeight, std::span<const uint8_t> pixels) {
  CheckPixels(areaWidth, areaHeight, pixels);
  if (x < 0 || y < 0 || x + areaWidth > width || y + areaHeight > height) {
    throw ArgumentError("an area outside its texture");
  }
  if (!Window::GraphicsContext()) return;
  const bool isLost = !Handle();
  Bind();
  if (isLost) {
    const std::vector<uint8_t> nothing(static_cast<size_t>(width) * height * 4);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, nothing.data());
  }
  glTexSubImage2D(GL_TEXTURE_2D, 0, x, y, areaWidth, areaHeight, GL_RGBA, GL_UNSIGNED_BYTE, pixels.data());
}

void Texture::LoadImage(std::string_view file) {
  const Bitmap picture = ReadImage(file);
  if (isRepeating && !(IsPowerOfTwo(picture.width) && IsPowerOfTwo(picture.height))) {
    throw ArgumentError("the sides of a repeating texture must be powers of two");
  }
  RestoreFrom(file);
  if (picture.width == width && picture.height == height) return Update(0, 0, width, height, picture.pixels);
  width = picture.width;
  height = picture.height;
  if (!Window::GraphicsContext()) return;
  Bind();
  glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, picture.pixels.data());
}

void Texture::SetRestore(std::function<void(Texture&)> fillAgain) {
  restore = std::move(fillAgain);
  Restorable().insert(this);
}

// The file takes a small part of the memory that its pixels would.
void Texture::RestoreFrom(std::string_view file) {
  SetRestore([bytes = std::string(file)](Texture& texture) {
    texture.Update(0, 0, texture.width, texture.height, ReadImage(bytes).pixels);
  });
}

void Texture::RestoreAll() {
  for (Texture* texture : Restorable()) {
    try {
      texture->restore(*texture);
    } catch (const GameError& error) {
      Log::Error(std::string("A texture can't be restored: ") + error.what());
    }
  }
}

void Texture::SetRepeating(bool repeating) {
  if (repeating && !(IsPowerOfTwo(width) && IsPowerOfTwo(height))) {
    throw ArgumentError("the sides of a repeating texture must be powers of two");
  }
  isRepeating = repeating;
  if (!Handle()) return;
  Bind();
  SetEdges(isRepeating);
}

}  // namespace Corvana::Engine
