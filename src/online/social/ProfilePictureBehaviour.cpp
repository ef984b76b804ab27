/*
 * Shows a face at once and lays the photo over it when the image cache delivers one. shownId ties
 * the two together: Show sets it, and the late reply is compared with it.
 */
#include "online/social/ProfilePictureBehaviour.h"

#include "data/player/GameSparksPlayer.h"
#include "engine/assets/Library.h"
#include "engine/base/Callback.h"
#include "foundation/Game.h"
#include "foundation/adapters/IFacebookEngine.h"
#include "online/social/FacebookImageCache.h"

namespace Corvana::Casual {

COMPONENT(ProfilePictureBehaviour)

void ProfilePictureBehaviour::Describe(Binder& b) { FIELDS(ProfilePictureBehaviour, face, avatar, photo); }

std::string ProfilePictureBehaviour::OfLocalPlayer() {
  Game& game = Game::Instance();
  return game.FacebookEngine()->IsLoggedIn() ? game.LocalPlayer()->FacebookId() : "";
}

void ProfilePictureBehaviour::Show(const std::string& socialId) {
  if (shownId != socialId) ShowPhoto(nullptr);
  shownId = socialId;
  // Taken once, before an own face can replace it.
  if (!usualFace) usualFace = face->Sprite();
  const auto ownFace = Library::Find<Sprite>("face-" + socialId);
  face->SetSprite(ownFace ? ownFace : usualFace);
  if (ownFace || socialId.empty()) return;
  const auto show = [this, socialId](const std::shared_ptr<Texture>& picture) {
    // After Show("A") and Show("B"), a late picture of A is dropped here.
    if (socialId == shownId) ShowPhoto(picture);
  };
  Game::Instance().Owned<FacebookImageCache>().GetImage(socialId, WhileAlive(this, show));
}

void ProfilePictureBehaviour::SetColour(Colour colour) { face->colour = photo->colour = colour; }

void ProfilePictureBehaviour::ShowPhoto(const std::shared_ptr<Texture>& picture) {
  // Without a picture the old texture stays, but the avatar is hidden and uncovers the face.
  if (picture) photo->SetTexture(picture);
  avatar->SetActive(picture != nullptr);
}

}  // namespace Corvana::Casual
