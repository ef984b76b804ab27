#pragma once

#include <memory>
#include <string>

#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A player's picture at the social network. Until it is there, and for whoever has none, the face that everybody has.
// The game's own people have a sprite "face-ID". <profile-picture/> has all that it takes.
class ProfilePictureBehaviour : public StagioBaseComponent {
 public:
  void Show(const std::string& socialId);  // may be empty
  void ShowLocalPlayer() { Show(OfLocalPlayer()); }
  void SetColour(Engine::Colour colour);

  static std::string OfLocalPlayer();  // the social id, while the player is logged in there; else empty

  static void Describe(Binder& b);

 private:
  void ShowPhoto(const std::shared_ptr<Texture>& picture);

  Ref<Image> face, photo;
  Ref<Node> avatar;  // lies on the face, and holds the photo
  SpriteRef usualFace;
  std::string shownId;
};

}  // namespace Corvana::Casual
