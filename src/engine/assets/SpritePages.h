// The texture pages of bundles. A page's pixels are read when something on it is first drawn, which holds that frame
// up, though several workers read what it needs. Those of a screen that will open in a moment can be preloaded: one
// worker reads them, and each frame hands a part of one to the graphics card. One that is drawn earlier is never
// late.
#pragma once

#include <functional>
#include <memory>
#include <span>
#include <string>

#include "engine/assets/BundleFile.h"
#include "engine/draw/Texture.h"
#include "engine/scene/Steplet.h"

namespace Corvana::Engine {
class Node;
}

namespace Corvana::Engine::SpritePages {

std::shared_ptr<Texture> Make(std::shared_ptr<const BundleFile> file, const BundleIndex::Page& page);

// Any other whose pixels are read or unpacked, on whatever thread. It may use the memory that it is handed.
using Reader = std::function<std::string(std::string place)>;
std::shared_ptr<Texture> Make(int width, int height, Reader read);

void BringForDrawing(std::span<Texture* const> textures);  // all that a frame draws, those of no bundle included

void Preload(const Node& screen);  // all that it shows once it is active; hidden parts of it are left out
Wait UntilPreloaded(std::shared_ptr<Texture> page);  // for what nobody sees yet

// Scripts play frames faster than any worker: each frame then waits for its page, as if a frame's time had gone by.
void SetWaiting(bool waits);

// For the frame loop.
void Advance();
void Clear();

}  // namespace Corvana::Engine::SpritePages
