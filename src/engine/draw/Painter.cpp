#include "engine/draw/Painter.h"

#include <GLES2/gl2.h>

#include <algorithm>
#include <cstddef>
#include <string>

#include "engine/assets/SpritePages.h"
#include "engine/base/Errors.h"
#include "engine/draw/Window.h"

namespace Corvana::Engine {
namespace {

constexpr size_t kMostCorners = 65536;  // that 16-bit indices can name

uint8_t ToByte(float value, float one = 255) {
  return static_cast<uint8_t>(std::clamp(value * one + 0.5f, 0.0f, 255.0f));
}

constexpr char kVertexShader[] = R"(
uniform mat4 view;
uniform mat4 toMask;  // from the world to the mask's own square
attribute vec3 position;
attribute vec2 texturePoint;
attribute vec4 tint;
attribute vec4 effects;
varying vec2 texturePointHere;
varying vec2 maskPointHere;
varying vec4 tintHere;
varying vec4 effectsHere;
void main() {
  gl_Position = view * vec4(position, 1.0);
  texturePointHere = texturePoint;
  maskPointHere = (toMask * vec4(position, 1.0)).xy;
  tintHere = vec4(tint.rgb * tint.a, tint.a);
  effectsHere = vec4(effects.xy * (255.0 / 127.0), effects.zw);
}
)";

constexpr char kPixelShader[] = R"(
#ifdef GL_FRAGMENT_PRECISION_HIGH
precision highp float;
#else
precision mediump float;
#endif
uniform sampler2D picture;
uniform sampler2D mask;
uniform vec4 maskArea;  // of its texture: left, top, width, height
uniform bool isMasked;
varying vec2 texturePointHere;
varying vec2 maskPointHere;
varying vec4 tintHere;
varying vec4 effectsHere;
void main() {
  vec4 colour = mix(vec4(1.0), texture2D(picture, texturePointHere), effectsHere.w) * tintHere;
  float grey = dot(colour.rgb, vec3(0.299, 0.587, 0.114));
  colour.rgb = clamp(mix(vec3(grey), colour.rgb, effectsHere.x) * effectsHere.y, 0.0, colour.a);
  if (isMasked) {
    vec2 inside = step(vec2(0.0), maskPointHere) * step(maskPointHere, vec2(1.0));
    vec2 at = clamp(maskPointHere, 0.0, 1.0);
    colour *= inside.x * inside.y * texture2D(mask, maskArea.xy + vec2(at.x, 1.0 - at.y) * maskArea.zw).a;
  }
  gl_FragColor = vec4(colour.rgb, colour.a * (1.0 - effectsHere.z));
}
)";

GLuint Compile(GLenum kind, const char* text) {
  const GLuint shader = glCreateShader(kind);
  glShaderSource(shader, 1, &text, nullptr);
  glCompileShader(shader);
  GLint works = 0;
  glGetShaderiv(shader, GL_COMPILE_STATUS, &works);
  if (!works) {
    std::string reason(2000, '\0');
    GLsizei length = 0;
    glGetShaderInfoLog(shader, static_cast<GLsizei>(reason.size()), &length, reason.data());
    throw GameError("a shader doesn't compile: " + reason.substr(0, length));
  }
  return shader;
}

// The world as a mask sees it: its box is the square from (0, 0) to (1, 1). A flattened mask hides everything.
std::array<float, 16> ToMask(const Mask& mask) {
  Placement box = mask.placement;
  box.origin = box.Point({mask.box.x, mask.box.y});
  box.right = box.right * mask.box.width;
  box.up = box.up * mask.box.height;
  if (box.Undo(box.Point({1, 0})) == Vec3{}) return {0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, -1, -1, 0, 1};
  const Vec3 start = box.Undo({});
  std::array<float, 16> matrix{};
  int at = 0;
  for (const Vec3 axis : {Vec3{1, 0, 0}, Vec3{0, 1, 0}, Vec3{0, 0, 1}}) {
    const Vec3 along = box.Undo(box.origin + axis);
    matrix[at] = along.x;
    matrix[at + 1] = along.y;
    at += 4;
  }
  matrix[12] = start.x;
  matrix[13] = start.y;
  matrix[15] = 1;
  return matrix;
}

// `seen` is a part of the screen, whose sides go from 0 to 1.
bool LiesOutside(Rect seen, const View& view, const Placement& placement, Rect box) {
  Vec2 low{1e9f, 1e9f}, high{-1e9f, -1e9f};
  for (const Vec2 corner : {Vec2{0, 0}, {1, 0}, {0, 1}, {1, 1}}) {
    const Vec3 point = placement.Point({box.x + corner.x * box.width, box.y + corner.y * box.height});
    if (view.isPerspective && view.eye.Undo(point).z <= 0) return false;  // the graphics card knows better
    const Vec2 at = view.ToScreen(point);
    low = {std::min(low.x, at.x), std::min(low.y, at.y)};
    high = {std::max(high.x, at.x), std::max(high.y, at.y)};
  }
  return high.x < seen.x || high.y < seen.y || low.x > seen.x + seen.width || low.y > seen.y + seen.height;
}

const void* Offset(size_t bytes) { return reinterpret_cast<const void*>(bytes); }

}  // namespace

struct Painter::GpuState {
  enum Attribute { kPosition, kTexturePoint, kTint, kEffects };

  unsigned graphicsContext = Window::GraphicsContext();
  GLuint program = glCreateProgram();
  GLuint buffers[2];  // corners, indices
  GLint view, toMask, maskArea, isMasked;

  GpuState() {
    const GLuint shaders[] = {Compile(GL_VERTEX_SHADER, kVertexShader), Compile(GL_FRAGMENT_SHADER, kPixelShader)};
    for (const GLuint shader : shaders) glAttachShader(program, shader);
    glBindAttribLocation(program, kPosition, "position");
    glBindAttribLocation(program, kTexturePoint, "texturePoint");
    glBindAttribLocation(program, kTint, "tint");
    glBindAttribLocation(program, kEffects, "effects");
    glLinkProgram(program);
    for (const GLuint shader : shaders) glDeleteShader(shader);  // the program keeps them
    GLint works = 0;
    glGetProgramiv(program, GL_LINK_STATUS, &works);
    if (!works) throw GameError("the shaders don't fit each other");
    view = glGetUniformLocation(program, "view");
    toMask = glGetUniformLocation(program, "toMask");
    maskArea = glGetUniformLocation(program, "maskArea");
    isMasked = glGetUniformLocation(program, "isMasked");
    glUseProgram(program);
    glUniform1i(glGetUniformLocation(program, "picture"), 0);
    glUniform1i(glGetUniformLocation(program, "mask"), 1);
    glGenBuffers(2, buffers);
  }
  ~GpuState() {
    if (graphicsContext != Window::GraphicsContext()) return;  // gone with its window
    glDeleteProgram(program);
    glDeleteBuffers(2, buffers);
  }

  void Upload(const std::vector<Corner>& corners, const std::vector<uint16_t>& indices) {
    glUseProgram(program);
    glBindBuffer(GL_ARRAY_BUFFER, buffers[0]);
    glBufferData(GL_ARRAY_BUFFER, static_cast<GLsizeiptr>(corners.size() * sizeof(Corner)), corners.data(),
                 GL_STREAM_DRAW);
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, buffers[1]);
    glBufferData(GL_ELEMENT_ARRAY_BUFFER, static_cast<GLsizeiptr>(indices.size() * sizeof(uint16_t)), indices.data(),
                 GL_STREAM_DRAW);
    const auto attribute = [](Attribute which, GLint count, GLenum type, size_t offset) {
      glEnableVertexAttribArray(which);
      glVertexAttribPointer(which, count, type, type == GL_UNSIGNED_BYTE, sizeof(Corner), Offset(offset));
    };
    attribute(kPosition, 3, GL_FLOAT, offsetof(Corner, position));
    attribute(kTexturePoint, 2, GL_FLOAT, offsetof(Corner, texture));
    attribute(kTint, 4, GL_UNSIGNED_BYTE, offsetof(Corner, ink) + offsetof(Ink, tint));
    attribute(kEffects, 4, GL_UNSIGNED_BYTE, offsetof(Corner, ink) + offsetof(Ink, effects));
  }

  void SetMask(const std::optional<Mask>& mask) {
    const bool hasPicture = mask && mask->sprite && mask->sprite->texture;
    glUniform1i(isMasked, hasPicture);
    if (!hasPicture) return;
    const Rect area = mask->sprite->area;
    glUniformMatrix4fv(toMask, 1, GL_FALSE, ToMask(*mask).data());
    glUniform4f(maskArea, area.x, area.y, area.width, area.height);
    glActiveTexture(GL_TEXTURE1);
    glBindTexture(GL_TEXTURE_2D, mask->sprite->texture->Handle());
    glActiveTexture(GL_TEXTURE0);
  }
};

Ink::Ink(Colour colour, const Material* material) {
  if (material) {
    colour = colour * material->colour;
    // Greying out what was made paler is the same as making it paler still.
    effects[0] = ToByte(material->saturation * (1 - std::clamp(material->effectAmount, 0.0f, 1.0f)), 127);
    effects[1] = ToByte(material->value, 127);
    effects[2] = material->isAdditive ? 255 : 0;
  }
  tint = {ToByte(colour.r), ToByte(colour.g), ToByte(colour.b), ToByte(colour.a)};
}

Painter::Painter() = default;
Painter::~Painter() = default;

void Painter::Begin(int newWidth, int newHeight, Colour background) {
  width = newWidth;
  height = newHeight;
  callsNow = 0;
  corners.clear();
  indices.clear();
  batches.clear();
  views.resize(1);
  clips = {std::nullopt};
  masks = {std::nullopt};
  if (!Window::GraphicsContext()) return;
  glViewport(0, 0, width, height);
  glDisable(GL_SCISSOR_TEST);
  glClearColor(background.r, background.g, background.b, 1);
  glClear(GL_COLOR_BUFFER_BIT);
}

// Only now, when all of them are known: several can be read at once.
void Painter::BringTextures() {
  std::vector<Texture*> textures;
  const auto add = [&](const std::shared_ptr<Texture>& texture) {
    if (texture && std::ranges::find(textures, texture.get()) == textures.end()) textures.push_back(texture.get());
  };
  for (const Batch& batch : batches) {
    add(batch.texture);
    const auto& mask = masks[batch.mask];
    if (mask && mask->sprite) add(mask->sprite->texture);
  }
  SpritePages::BringForDrawing(textures);
}

void Painter::End() {
  Flush();
  calls = callsNow;
}

// The last of the values holds for what comes next. One that nothing was drawn with makes room, so that a setting that
// is changed and changed back costs no call.
template <class T>
void Painter::Change(std::vector<T>& values, size_t Batch::*used, const T& value) {
  const bool isUsed = !batches.empty() && batches.back().*used == values.size() - 1;
  if (values.size() > 1 && !isUsed) values.pop_back();
  if (value != values.back()) values.push_back(value);
}

void Painter::SetView(const View& view) { Change(views, &Batch::view, view); }
void Painter::SetClip(std::optional<Rect> pixels) { Change(clips, &Batch::clip, pixels); }
void Painter::SetMask(const std::optional<Mask>& mask) { Change(masks, &Batch::mask, mask); }

Rect Painter::PixelsOf(Rect world, float depth) const {
  const Vec2 screen{static_cast<float>(width), static_cast<float>(height)};
  const Vec2 low = CurrentView().ToScreen({world.x, world.y, depth}) * screen;
  const Vec2 high = CurrentView().ToScreen({world.x + world.width, world.y + world.height, depth}) * screen;
  return {low.x, low.y, high.x - low.x, high.y - low.y};
}

bool Painter::IsInSight(const Placement& placement, Rect box) const {
  const auto w = static_cast<float>(width), h = static_cast<float>(height);
  const Rect clip = clips.back().value_or(Rect{0, 0, w, h});
  return !LiesOutside({clip.x / w, clip.y / h, clip.width / w, clip.height / h}, CurrentView(), placement, box);
}

void Painter::Quad(const std::shared_ptr<Texture>& texture, const Placement& placement, Rect box, Rect area, Ink ink) {
  if (!ink.IsVisible()) return;
  const bool isNext = texture && (batches.empty() || batches.back().texture != texture);
  if (isNext && !IsInSight(placement, box)) return;  // don't bring it for what nobody sees
  Batch& batch = BatchFor(texture, 4);
  if (!texture) ink.effects[3] = 0;
  const Vec3 corner = placement.Point({box.x, box.y});
  const Vec3 right = placement.right * box.width, up = placement.up * box.height;
  const float left = area.x, top = area.y, far = area.x + area.width, bottom = area.y + area.height;
  const Corner four[] = {{corner, {left, bottom}, ink},
                         {corner + right, {far, bottom}, ink},
                         {corner + up, {left, top}, ink},
                         {corner + right + up, {far, top}, ink}};
  const auto i = static_cast<uint16_t>(corners.size());
  const uint16_t six[] = {i, uint16_t(i + 1), uint16_t(i + 2), uint16_t(i + 2), uint16_t(i + 1), uint16_t(i + 3)};
  corners.insert(corners.end(), std::begin(four), std::end(four));
  indices.insert(indices.end(), std::begin(six), std::end(six));
  batch.end = indices.size();
}

void Painter::Triangles(const std::shared_ptr<Texture>& texture, std::span<const Corner> newCorners,
                        std::span<const uint16_t> newIndices) {
  if (newIndices.empty()) return;
  Batch& batch = BatchFor(texture, newCorners.size());
  const size_t first = corners.size();
  corners.insert(corners.end(), newCorners.begin(), newCorners.end());
  if (!texture) {
    for (size_t i = first; i < corners.size(); ++i) corners[i].ink.effects[3] = 0;
  }
  for (const uint16_t index : newIndices) indices.push_back(static_cast<uint16_t>(first + index));
  batch.end = indices.size();
}

Painter::Batch& Painter::BatchFor(const std::shared_ptr<Texture>& texture, size_t newCorners) {
  if (newCorners > kMostCorners) throw ArgumentError("a shape with more corners than a call can take");
  if (corners.size() + newCorners > kMostCorners) Flush();
  const size_t view = views.size() - 1, clip = clips.size() - 1, mask = masks.size() - 1;
  if (!batches.empty()) {
    Batch& last = batches.back();
    if (last.view == view && last.clip == clip && last.mask == mask) {
      if (!texture || last.texture == texture) return last;
      if (!last.texture) {  // plain colour goes with any texture
        last.texture = texture;
        return last;
      }
    }
  }
  return batches.emplace_back(Batch{texture, view, clip, mask, indices.size(), indices.size()});
}

void Painter::Flush() {
  BringTextures();
  callsNow += static_cast<int>(batches.size());
  if (Window::GraphicsContext() && !batches.empty()) {
    if (!gpu || gpu->graphicsContext != Window::GraphicsContext()) gpu = std::make_unique<GpuState>();
    gpu->Upload(corners, indices);
    glEnable(GL_BLEND);
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);  // colours come multiplied by alpha
    const Batch* before = nullptr;
    for (const Batch& batch : batches) {
      if (!before || batch.view != before->view) {
        glUniformMatrix4fv(gpu->view, 1, GL_FALSE, views[batch.view].Matrix().data());
      }
      if (!before || batch.mask != before->mask) gpu->SetMask(masks[batch.mask]);
      if (!before || batch.clip != before->clip) {
        if (const auto& clip = clips[batch.clip]) {
          const auto left = static_cast<GLint>(std::lround(clip->x)), low = static_cast<GLint>(std::lround(clip->y));
          const auto right = static_cast<GLint>(std::lround(clip->x + clip->width));
          const auto high = static_cast<GLint>(std::lround(clip->y + clip->height));
          glEnable(GL_SCISSOR_TEST);
          glScissor(left, low, std::max(0, right - left), std::max(0, high - low));
        } else {
          glDisable(GL_SCISSOR_TEST);
        }
      }
      glBindTexture(GL_TEXTURE_2D, batch.texture ? batch.texture->Handle() : 0);
      glDrawElements(GL_TRIANGLES, static_cast<GLsizei>(batch.end - batch.begin), GL_UNSIGNED_SHORT,
                     Offset(batch.begin * sizeof(uint16_t)));
      before = &batch;
    }
  }
  corners.clear();
  indices.clear();
  batches.clear();
}

}  // namespace Corvana::Engine
