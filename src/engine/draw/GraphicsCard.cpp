/*
 * Draws a planned frame with OpenGL ES 2. The constructor builds a program for each
 * FramePlan::Shader, all from the same two texts; Draw uploads the corners and indices once and
 * then makes one GL call for each call of the plan. A program remembers which view and mask it was
 * given last, by their addresses in the frame, so this holds only within one Draw. The programs
 * and buffers belong to the graphics context that was there at the start, and IsLost tells when it
 * has been replaced.
 */
#include "engine/draw/GraphicsCard.h"

#include <GLES2/gl2.h>

#include <algorithm>
#include <cmath>
#include <cstddef>
#include <string>

#include "engine/base/Errors.h"
#include "engine/draw/Window.h"

namespace Corvana::Engine {
namespace {

using Shader = FramePlan::Shader;

// Each program is these two texts behind the names of what it needs: PICTURE, MASK, MATERIAL.
constexpr char kVertexShader[] = R"(
uniform mat4 view;
attribute vec3 position;
attribute vec2 texturePoint;
attribute vec4 tint;
attribute vec4 effects;
varying vec2 texturePointHere;
varying vec4 tintHere;
#ifdef MASK
uniform mat4 toMask;  // from the world to the mask's own square
varying vec2 maskPointHere;
#endif
#ifdef MATERIAL
varying vec4 effectsHere;
#endif
void main() {
  gl_Position = view * vec4(position, 1.0);
  texturePointHere = texturePoint;
  tintHere = vec4(tint.rgb * tint.a, tint.a);
#ifdef MASK
  maskPointHere = (toMask * vec4(position, 1.0)).xy;
#endif
#ifdef MATERIAL
  effectsHere = vec4(effects.xy * (255.0 / 127.0), effects.zw);
#else
  tintHere.a *= 1.0 - effects.z;  // light hides nothing
#endif
}
)";

// Colours arrive multiplied by alpha. With MATERIAL, the first two effects are scaled so that byte
// 127 means 1: one goes from grey to the full colour, the other makes it brighter or darker, up to
// alpha. The third takes alpha away, so that the colour adds to what is behind; the fourth says
// how far the picture counts. Without MATERIAL the vertex shader has already dealt with the third.
constexpr char kPixelShader[] = R"(
#ifdef GL_FRAGMENT_PRECISION_HIGH
precision highp float;
#else
precision mediump float;
#endif
varying vec2 texturePointHere;
varying vec4 tintHere;
#ifdef PICTURE
uniform sampler2D picture;
#endif
#ifdef MASK
uniform sampler2D mask;
uniform vec4 maskArea;  // of its texture: left, top, width, height
uniform bool isMasked;
varying vec2 maskPointHere;
#endif
#ifdef MATERIAL
varying vec4 effectsHere;
#endif
void main() {
  vec4 colour = tintHere;
#ifdef MATERIAL
  colour *= mix(vec4(1.0), texture2D(picture, texturePointHere), effectsHere.w);
  float grey = dot(colour.rgb, vec3(0.299, 0.587, 0.114));
  colour.rgb = clamp(mix(vec3(grey), colour.rgb, effectsHere.x) * effectsHere.y, 0.0, colour.a);
  colour.a *= 1.0 - effectsHere.z;
#elif defined(PICTURE)
  colour *= texture2D(picture, texturePointHere);
#endif
#ifdef MASK
  if (isMasked) {
    // A pixel whose centre lies on the mask's edge shows, however its shape was cut and its point was rounded.
    vec2 inside = step(vec2(-0.0001), maskPointHere) * step(maskPointHere, vec2(1.0001));
    vec2 at = clamp(maskPointHere, 0.0, 1.0);
    colour *= inside.x * inside.y * texture2D(mask, maskArea.xy + vec2(at.x, 1.0 - at.y) * maskArea.zw).a;
  }
#endif
  gl_FragColor = colour;
}
)";

const char* NeedsOf(Shader shader) {
  switch (shader) {
    case Shader::Colour:
      return "";
    case Shader::Picture:
      return "#define PICTURE\n";
    case Shader::MaskedPicture:
      return "#define PICTURE\n#define MASK\n";
    case Shader::Everything:
      break;
  }
  return "#define PICTURE\n#define MASK\n#define MATERIAL\n";
}

// The names go in as a text of their own in front of the shader's, so that its #ifdefs see them.
// Throws a GameError with GL's log, of which at most 2000 characters are read.
GLuint Compile(GLenum kind, const char* needs, const char* text) {
  const GLuint shader = glCreateShader(kind);
  const char* const texts[] = {needs, text};
  glShaderSource(shader, 2, texts, nullptr);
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
  // Its sides become those of the mask's box, so that Undo gives shares of the box.
  Placement box = mask.placement;
  box.origin = box.Point({mask.box.x, mask.box.y});
  box.right = box.right * mask.box.width;
  box.up = box.up * mask.box.height;
  // With a flat box Undo finds no way back. This matrix sends every point to (-1, -1), outside the
  // square, where the pixel shader lets nothing through.
  if (box.Undo(box.Point({1, 0})) == Vec3{}) return {0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, -1, -1, 0, 1};
  const Vec3 start = box.Undo({});
  std::array<float, 16> matrix{};
  int at = 0;
  for (const Vec3 axis : {Vec3{1, 0, 0}, Vec3{0, 1, 0}, Vec3{0, 0, 1}}) {
    // Measured from the box's origin, so that only the axis's direction goes into the column; the
    // shift follows in places 12 and 13.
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

enum Attribute { kPosition, kTexturePoint, kTint, kEffects };

// While a buffer is bound, GL takes these pointers as distances in bytes from its start.
const void* Offset(size_t bytes) { return reinterpret_cast<const void*>(bytes); }

void SetClip(const std::optional<Rect>& clip) {
  if (!clip) return glDisable(GL_SCISSOR_TEST);
  // The edges are rounded, not the size: 10.4 with a width of 10.4 goes from 10 to 21.
  // FramePlan::LimitsOf rounds alike, so both must change together.
  const auto left = static_cast<GLint>(std::lround(clip->x)), low = static_cast<GLint>(std::lround(clip->y));
  const auto right = static_cast<GLint>(std::lround(clip->x + clip->width));
  const auto high = static_cast<GLint>(std::lround(clip->y + clip->height));
  glEnable(GL_SCISSOR_TEST);
  // GL refuses negative sizes.
  glScissor(left, low, std::max(0, right - left), std::max(0, high - low));
}

}  // namespace

GraphicsCard::GraphicsCard() : graphicsContext(Window::GraphicsContext()) {
  // Draw finds a program by its shader's number, so they stand in the enum's order.
  for (size_t i = 0; i < programs.size(); ++i) programs[i] = Make(static_cast<Shader>(i));
  glGenBuffers(2, buffers);
}

GraphicsCard::~GraphicsCard() {
  if (IsLost()) return;  // gone with its window
  for (const Program& program : programs) glDeleteProgram(program.id);
  glDeleteBuffers(2, buffers);
}

void GraphicsCard::ClearScreen(int width, int height, Colour background) {
  glViewport(0, 0, width, height);
  // glClear heeds the clip, and one may be left from the last Draw.
  glDisable(GL_SCISSOR_TEST);
  glClearColor(background.r, background.g, background.b, 1);
  glClear(GL_COLOR_BUFFER_BIT);
}

bool GraphicsCard::IsLost() const { return graphicsContext != Window::GraphicsContext(); }

GraphicsCard::Program GraphicsCard::Make(Shader shader) {
  const char* needs = NeedsOf(shader);
  const GLuint id = glCreateProgram();
  const GLuint shaders[] = {Compile(GL_VERTEX_SHADER, needs, kVertexShader),
                            Compile(GL_FRAGMENT_SHADER, needs, kPixelShader)};
  for (const GLuint each : shaders) glAttachShader(id, each);
  // Places of attributes only take effect when the program is linked afterwards. Being the same
  // everywhere, they let Upload set the attributes once for all programs.
  glBindAttribLocation(id, kPosition, "position");
  glBindAttribLocation(id, kTexturePoint, "texturePoint");
  glBindAttribLocation(id, kTint, "tint");
  glBindAttribLocation(id, kEffects, "effects");
  glLinkProgram(id);
  for (const GLuint each : shaders) glDeleteShader(each);  // the program keeps them
  GLint works = 0;
  glGetProgramiv(id, GL_LINK_STATUS, &works);
  if (!works) throw GameError("the shaders don't fit each other");
  const auto find = [&](const char* name) { return glGetUniformLocation(id, name); };  // -1, which GL ignores, for none
  // glUniform speaks to the program in use. Draw binds pictures to unit 0 and masks to unit 1.
  glUseProgram(id);
  glUniform1i(find("picture"), 0);
  glUniform1i(find("mask"), 1);
  return {id, find("view"), find("toMask"), find("maskArea"), find("isMasked"), nullptr, nullptr};
}

void GraphicsCard::Upload(const std::vector<Corner>& corners, const std::vector<uint16_t>& indices) {
  glBindBuffer(GL_ARRAY_BUFFER, buffers[0]);
  glBufferData(GL_ARRAY_BUFFER, static_cast<GLsizeiptr>(corners.size() * sizeof(Corner)), corners.data(),
               GL_STREAM_DRAW);
  glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, buffers[1]);
  glBufferData(GL_ELEMENT_ARRAY_BUFFER, static_cast<GLsizeiptr>(indices.size() * sizeof(uint16_t)), indices.data(),
               GL_STREAM_DRAW);
  const auto attribute = [](Attribute which, GLint count, GLenum type, size_t offset) {
    glEnableVertexAttribArray(which);
    // Bytes come out as 0 to 1, so 255 is 1. The pointers refer to the array buffer bound at this
    // moment.
    glVertexAttribPointer(which, count, type, type == GL_UNSIGNED_BYTE, sizeof(Corner), Offset(offset));
  };
  attribute(kPosition, 3, GL_FLOAT, offsetof(Corner, position));
  attribute(kTexturePoint, 2, GL_FLOAT, offsetof(Corner, texture));
  attribute(kTint, 4, GL_UNSIGNED_BYTE, offsetof(Corner, ink) + offsetof(Ink, tint));
  attribute(kEffects, 4, GL_UNSIGNED_BYTE, offsetof(Corner, ink) + offsetof(Ink, effects));
}

void GraphicsCard::SetView(Program& program, const View& view) {
  // Uniforms stay with their program, so the same view needn't be sent again.
  if (program.viewNow == &view) return;
  program.viewNow = &view;
  glUniformMatrix4fv(program.view, 1, GL_FALSE, view.Matrix().data());
}

void GraphicsCard::SetMask(Program& program, const std::optional<Mask>& mask) {
  const bool hasPicture = mask && mask->HasPicture();
  // Set each time, as Everything also draws shapes without a mask. The matrix and area of the last
  // mask stay in the program, so `maskNow` is kept for them.
  glUniform1i(program.isMasked, hasPicture);
  if (!hasPicture || program.maskNow == &*mask) return;
  program.maskNow = &*mask;
  const Rect area = mask->sprite->area;
  glUniformMatrix4fv(program.toMask, 1, GL_FALSE, ToMask(*mask).data());
  glUniform4f(program.maskArea, area.x, area.y, area.width, area.height);
}

void GraphicsCard::Draw(const CollectedFrame& frame, const FramePlan& plan) {
  if (plan.Background()) ClearScreen(frame.width, frame.height, *plan.Background());
  // FramePlan::Make must have run on this same frame, as the indices may name corners that it
  // added.
  Upload(frame.corners, plan.Indices());
  // A new frame may have other views and masks at the same addresses.
  for (Program& program : programs) program.viewNow = nullptr, program.maskNow = nullptr;
  glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);  // colours come multiplied by alpha
  for (const FramePlan::Call& call : plan.Calls()) {
    const FramePlan::Brush& brush = call.brush;
    Program& program = programs[static_cast<size_t>(brush.shader)];
    glUseProgram(program.id);
    SetView(program, frame.views[brush.view]);
    if (program.isMasked >= 0) {
      const auto& mask = frame.masks[brush.mask];
      SetMask(program, mask);
      glActiveTexture(GL_TEXTURE1);
      glBindTexture(GL_TEXTURE_2D, mask && mask->HasPicture() ? mask->sprite->texture->Handle() : 0);
      // The picture's glBindTexture below needs unit 0 again.
      glActiveTexture(GL_TEXTURE0);
    }
    SetClip(frame.clips[brush.clip]);
    brush.blends ? glEnable(GL_BLEND) : glDisable(GL_BLEND);
    glBindTexture(GL_TEXTURE_2D, brush.texture ? brush.texture->Handle() : 0);
    glDrawElements(GL_TRIANGLES, static_cast<GLsizei>(call.end - call.begin), GL_UNSIGNED_SHORT,
                   Offset(call.begin * sizeof(uint16_t)));
  }
}

}  // namespace Corvana::Engine
