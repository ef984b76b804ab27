#include "engine/draw/Texture.h"

#include <GLES2/gl2.h>

#include <algorithm>
#include <deque>
#include <set>
#include <utility>
#include <vector>

#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/draw/Bitmap.h"
#include "engine/draw/Window.h"
#include "engine/scene/Time.h"

namespace Corvana::Engine {
namespace {

constexpr size_t kBudgetOnDemand = 40 << 20;  // only what is on the screen at once may exceed it

// Never destroyed, since textures that globals hold outlive every other global.
std::set<Texture*>& Restorable() {
  static auto& textures = *new std::set<Texture*>;
  return textures;
}

std::set<Texture*>& ReadOnDemand() {
  static auto& textures = *new std::set<Texture*>;
  return textures;
}

// The places that textures have left on the graphics card. The next one of the same size takes one over: filling it is
// quicker than making another, and memory doesn't fall to pieces.
class SparePlaces {
 public:
  struct Place {
    int width, height;
    size_t bytes;
    GLuint handle = 0;
  };
  void Add(const Place& place) {
    ForgetLostOnes();
    places.push_back(place);
    bytes += place.bytes;
    while (bytes > kMostSpareBytes) {
      glDeleteTextures(1, &places.front().handle);
      bytes -= places.front().bytes;
      places.pop_front();
    }
  }
  GLuint Take(const Place& wanted) {  // 0 if there is none
    ForgetLostOnes();
    const auto fitting = std::ranges::find_if(places, [&](const Place& place) {
      return place.width == wanted.width && place.height == wanted.height && place.bytes == wanted.bytes;
    });
    if (fitting == places.end()) return 0;
    const GLuint handle = fitting->handle;
    bytes -= fitting->bytes;
    places.erase(fitting);
    return handle;
  }

 private:
  static constexpr size_t kMostSpareBytes = 4 << 20;
  void ForgetLostOnes() {
    if (std::exchange(graphicsContext, Window::GraphicsContext()) == Window::GraphicsContext()) return;
    places.clear();
    bytes = 0;
  }

  std::deque<Place> places;
  size_t bytes = 0;
  unsigned graphicsContext = 0;  // that the handles belong to
};

SparePlaces& TheSparePlaces() {
  static auto& places = *new SparePlaces;
  return places;
}

bool IsPowerOfTwo(int side) { return side > 0 && (side & (side - 1)) == 0; }

// To the texture that is bound.
void SetEdges(bool repeating) {
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, repeating ? GL_REPEAT : GL_CLAMP_TO_EDGE);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, repeating ? GL_REPEAT : GL_CLAMP_TO_EDGE);
}

}  // namespace

size_t Texture::BytesOf(int areaWidth, int areaHeight) const {
  return static_cast<size_t>(areaWidth) * static_cast<size_t>(areaHeight) * (isCover ? 2 : 4);
}

void Texture::CheckPixels(int areaWidth, int areaHeight, std::span<const uint8_t> pixels) const {
  if (pixels.size() != BytesOf(areaWidth, areaHeight)) throw ArgumentError("a texture's pixels don't fit it");
}

std::shared_ptr<Texture> Texture::MakeOf(bool isCover, int width, int height, std::span<const uint8_t> pixels) {
  if (width <= 0 || height <= 0) throw ArgumentError("a texture needs a width and a height");
  const std::shared_ptr<Texture> texture(new Texture);
  texture->width = width;
  texture->height = height;
  texture->isCover = isCover;
  const std::vector<uint8_t> nothing(pixels.empty() ? texture->Bytes() : 0);
  if (pixels.empty()) pixels = nothing;
  texture->CheckPixels(width, height, pixels);
  if (Window::GraphicsContext()) texture->Fill(pixels);
  return texture;
}

std::shared_ptr<Texture> Texture::Make(int width, int height, std::span<const uint8_t> pixels) {
  return MakeOf(false, width, height, pixels);
}

std::shared_ptr<Texture> Texture::MakeCover(int width, int height) { return MakeOf(true, width, height, {}); }

std::shared_ptr<Texture> Texture::MakeInParts(int width, int height, std::vector<uint8_t> pixels) {
  const std::shared_ptr<Texture> texture(new Texture);
  texture->width = width;
  texture->height = height;
  texture->CheckPixels(width, height, pixels);
  const auto owner = std::make_shared<const std::vector<uint8_t>>(std::move(pixels));
  texture->arriving = {*owner, owner};
  return texture;
}

std::shared_ptr<Texture> Texture::FromImage(std::string_view file) {
  const std::shared_ptr<Texture> texture(new Texture);
  texture->LoadImage(file);
  return texture;
}

std::shared_ptr<Texture> Texture::OnDemand(int width, int height, std::function<std::string()> read) {
  const std::shared_ptr<Texture> texture(new Texture);
  texture->width = width;
  texture->height = height;
  texture->read = std::move(read);
  ReadOnDemand().insert(texture.get());
  return texture;
}

Texture::~Texture() {
  if (restore) Restorable().erase(this);
  if (read) ReadOnDemand().erase(this);
  GiveBack();
}

void Texture::GiveBack() {
  if (const GLuint live = Handle()) TheSparePlaces().Add({width, height, Bytes(), live});
  handle = 0;
  arriving = {};
}

void Texture::BringForDrawing() { BringPart(SIZE_MAX); }

bool Texture::BringPart(size_t mostBytes) {
  lastDrawn = Time::Frame();
  if (!Window::GraphicsContext()) arriving = {};
  if (IsWhole() || !Window::GraphicsContext()) return true;
  if (!Handle()) {
    if (read) ReadPixels();
    if (arriving.pixels.empty()) return true;
    arriving.rows = 0;
    Fill({});
  }
  const size_t row = BytesOf(width, 1);
  const auto rows =
      static_cast<int>(std::clamp<size_t>(mostBytes / row, 1, static_cast<size_t>(height - arriving.rows)));
  Bind();
  glTexSubImage2D(GL_TEXTURE_2D, 0, 0, arriving.rows, width, rows, Format(), GL_UNSIGNED_BYTE,
                  &arriving.pixels[row * static_cast<size_t>(arriving.rows)]);
  arriving.rows += rows;
  if (arriving.rows < height) return false;
  arriving = {};
  return true;
}

void Texture::ReadPixels() {
  MakeRoomFor(*this);
  const auto content = std::make_shared<std::string>();
  try {
    *content = read();
  } catch (const GameError& error) {  // the file was whole when its bundle was opened
    Log::Error(std::string("A texture can't be read: ") + error.what());
  }
  content->resize(Bytes());
  arriving = {{reinterpret_cast<const uint8_t*>(content->data()), content->size()}, content};
}

void Texture::MakeRoomFor(const Texture& next) {
  std::vector<Texture*> there;
  size_t bytes = next.Bytes();
  for (Texture* texture : ReadOnDemand()) {
    if (!texture->Handle()) continue;
    there.push_back(texture);
    bytes += texture->Bytes();
  }
  std::ranges::sort(there, {}, &Texture::lastDrawn);
  for (Texture* texture : there) {
    const bool isOnScreen = texture->lastDrawn + 1 >= Time::Frame();
    if (bytes <= kBudgetOnDemand || isOnScreen) return;
    bytes -= texture->Bytes();
    texture->GiveBack();
  }
}

unsigned Texture::Handle() const { return graphicsContext == Window::GraphicsContext() ? handle : 0; }

unsigned Texture::Format() const { return isCover ? GL_LUMINANCE_ALPHA : GL_RGBA; }

void Texture::Bind() {
  glBindTexture(GL_TEXTURE_2D, handle);
  glPixelStorei(GL_UNPACK_ALIGNMENT, isCover ? 2 : 4);
}

// While it has no handle: at first, after it gave its place back, and after a phone has lost its graphics context.
void Texture::Fill(std::span<const uint8_t> pixels) {
  handle = TheSparePlaces().Take({width, height, Bytes()});
  graphicsContext = Window::GraphicsContext();
  const bool isNew = !handle;
  if (isNew) glGenTextures(1, &handle);
  Bind();
  SetEdges(isRepeating);
  if (!isNew) {
    if (pixels.empty()) return;
    glTexSubImage2D(GL_TEXTURE_2D, 0, 0, 0, width, height, Format(), GL_UNSIGNED_BYTE, pixels.data());
    return;
  }
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
  glTexImage2D(GL_TEXTURE_2D, 0, static_cast<GLint>(Format()), width, height, 0, Format(), GL_UNSIGNED_BYTE,
               pixels.data());
}

void Texture::Update(int x, int y, int areaWidth, int areaHeight, std::span<const uint8_t> pixels) {
  CheckPixels(areaWidth, areaHeight, pixels);
  if (x < 0 || y < 0 || x + areaWidth > width || y + areaHeight > height) {
    throw ArgumentError("an area outside its texture");
  }
  if (!Window::GraphicsContext()) return;
  if (!Handle()) {
    if (areaWidth == width && areaHeight == height) return Fill(pixels);
    Fill(std::vector<uint8_t>(Bytes()));
  }
  Bind();
  glTexSubImage2D(GL_TEXTURE_2D, 0, x, y, areaWidth, areaHeight, Format(), GL_UNSIGNED_BYTE, pixels.data());
}

void Texture::LoadImage(std::string_view file) {
  const ImageReader picture(file);
  if (isRepeating && !(IsPowerOfTwo(picture.Width()) && IsPowerOfTwo(picture.Height()))) {
    throw ArgumentError("the sides of a repeating texture must be powers of two");
  }
  RestoreFrom(file);
  isOpaque = picture.IsOpaque();
  if (picture.Width() != width || picture.Height() != height) GiveBack();
  width = picture.Width();
  height = picture.Height();
  TakeFrom(picture);
}

void Texture::TakeFrom(const ImageReader& picture) {
  if (!Window::GraphicsContext()) return;
  if (!Handle()) Fill({});
  constexpr int kAtOnce = 64;
  for (int row = 0; row < height; row += kAtOnce) {
    const Bitmap rows = picture.Rows(row, std::min(kAtOnce, height - row));
    Update(0, row, width, rows.height, rows.pixels);
  }
}

void Texture::SetRestore(std::function<void(Texture&)> fillAgain) {
  restore = std::move(fillAgain);
  Restorable().insert(this);
}

// The file takes a small part of the memory that its pixels would.
void Texture::RestoreFrom(std::string_view file) {
  SetRestore([bytes = std::string(file)](Texture& texture) { texture.TakeFrom(ImageReader(bytes)); });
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
