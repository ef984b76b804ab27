// Glyphs that are drawn already. Each is drawn once for each size and rim, into textures that many glyphs share, in
// white: whoever shows it brings the colour.
#pragma once

#include <memory>

#include "engine/base/Maths.h"
#include "engine/draw/Texture.h"
#include "engine/text/Font.h"

namespace Corvana::Engine {

struct Glyph {
  std::shared_ptr<Texture> texture;  // none for a space
  Rect area;                         // of the texture, from 0 to 1, y downwards
  Rect place;                        // in pixels from the glyph's place on the base line, y upwards
};

namespace GlyphStore {

Glyph Get(GlyphId shape, const GlyphStyle& look);

// What was got holds as long as this stays the same. Texts ask again before they are next drawn.
unsigned Context();

// Forgets what was drawn longest ago if it takes more room than it should. For moments when nothing moves on the
// screen.
void MakeRoom();

void Forget();  // everything

}  // namespace GlyphStore

}  // namespace Corvana::Engine
