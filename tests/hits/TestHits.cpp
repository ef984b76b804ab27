#include "tests/hits/TestHits.h"

#include <algorithm>

#include "engine/Frame.h"
#include "engine/assets/Bundle.h"
#include "engine/assets/Resources.h"
#include "engine/base/Files.h"
#include "engine/draw/Sprite.h"
#include "foundation/Game.h"
#include "foundation/ResourceCache.h"
#include "foundation/SceneNodeFactory.h"
#include "hits/HitAnimator.h"
#include "pieces/PieceFactory.h"
#include "tests/engine/NamedSprites.h"

namespace Corvana::Casual {

TestContent::TestContent() {
  Frame::Clear();
  Files::SetFolders("assets", "player");
  Library::Open(std::make_shared<NamedSprites>());
  Resources::Open("sm");
  Library::Open(Bundle::Read(Files::AssetPath("AssetBundles/Android/ingame")));
  HitAnimator::CacheRequiredResources();
}

TestContent::~TestContent() {
  Frame::Clear();
  Game::Reset();
}

TestParts HitsLevel::WithHits(TestParts parts) {
  parts.factory = &PieceFactory::Instance();
  parts.makeHitAnimator = HitAnimator::Make;
  parts.makeSquare = PieceFactory::GetSquare;
  return parts;
}

std::string HitsLevel::Struck() const {
  std::string text;
  const WhorlBoard& board = ILevel::Current().Board();
  for (int row = board.Rows() - 1; row >= 0; --row) {
    for (int column = 0; column < board.Columns(); ++column) {
      const bool isStruck = std::find(struck.begin(), struck.end(), BoardPosition{row, column}) != struck.end();
      text += isStruck ? 'x' : '.';
      text += column + 1 < board.Columns() ? ' ' : '\n';
    }
  }
  return text;
}

}  // namespace Corvana::Casual
