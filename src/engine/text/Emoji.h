// Emoji in colour, from a typeface of their own. They stand in a line as pictures.
#pragma once

#include "engine/draw/Sprite.h"

namespace Corvana::Engine {

SpriteRef EmojiSprite(char32_t codePoint);  // none for one that the typeface lacks

}  // namespace Corvana::Engine
