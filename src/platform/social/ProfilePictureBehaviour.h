#pragma once

#include <memory>
#include <string>

#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A player's picture at the social network. Until it is there, and for whoever has none, the picture that everybody
// has. <profile-picture/> has all that it takes.
class ProfilePictureBehaviour : public StagioBaseComponent {
 public:
  void Show(const std::string& socialId);  // may be empty
  void ShowLocalPlayer() { Show(OfLocalPlayer()); }

  static std::string OfLocalPlayer();  // the social id, while the player is logged in there; else empty

  static void Describe(Binder& b);

 private:
  void ShowPhoto(const std::shared_ptr<Texture>& picture);

  Ref<Node> avatar;  // lies on the picture that everybody has
  Ref<Image> photo;
  std::string shownId;
};

}  // namespace Corvana::Casual
