// Loose picture files: portraits and story pictures, far too many and too large for sprite pages. Each is a WebP file
// among the game's assets: "npc3-cg1" is pictures/npc3-cg1.webp. Screens show one with Image::ShowPicture, and need
// nothing of this file.
//
// A picture is decoded on a worker thread, in about the size at which it is drawn. Its texture belongs to the loader,
// which keeps to a budget by dropping what was seen longest ago: whoever draws asks again in each frame. What was
// dropped, or lost with the graphics context, comes back by being asked for.
#pragma once

#include <cstddef>
#include <memory>
#include <optional>
#include <string>

#include "engine/base/Maths.h"
#include "engine/draw/Texture.h"

namespace Corvana::Engine {
struct Coverage;
}

namespace Corvana::Engine::Pictures {

constexpr size_t kDefaultBudget = 28 << 20;  // nine pictures that fill a screen, or 140 thumbnails

std::optional<Vec2> SizeOf(const std::string& name);  // the file's pixels; none if it is missing or damaged
inline bool Exists(const std::string& name) { return SizeOf(name).has_value(); }

// The best texture that there is now for drawing the whole picture `width` pixels wide; a better one is ordered if need
// be. None until the first one has come. A picture that is missing or damaged is logged, once.
std::shared_ptr<Texture> Request(const std::string& name, float width);
// What that texture's pixels cover: of all that this gave.
const Coverage& CoverageOf(const std::string& name, const Texture& texture);
void Preload(const std::string& name, float width);  // for what will be on the screen in a moment

void SetBudget(size_t bytes);  // of all textures; only what is on the screen at once may exceed it
size_t BytesInUse();

// Scripts play frames faster than any worker: each request then decodes at once, so that every run looks the same.
void SetSynchronous(bool synchronous);

// For the frame loop.
void Advance();  // hands what was decoded to the graphics card, a few megabytes in a frame
void Clear();

}  // namespace Corvana::Engine::Pictures
