// What gives each arena its own look.
#pragma once

#include <optional>
#include <string_view>
#include <vector>

#include "engine/draw/SpriteRenderer.h"
#include "engine/ui/Image.h"
#include "foundation/FeatureBundle.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Tints some pictures together.
class ArenaMaterialBehaviour : public StagioBaseComponent {
 public:
  float ColorR() const { return colour.r; }
  float ColorG() const { return colour.g; }
  float ColorB() const { return colour.b; }
  float ColorA() const { return colour.a; }
  void SetColorR(float value) { SetChannel(colour.r, value); }
  void SetColorG(float value) { SetChannel(colour.g, value); }
  void SetColorB(float value) { SetChannel(colour.b, value); }
  void SetColorA(float value) { SetChannel(colour.a, value); }
  void UpdateColor() { arenaMaterial->colour = colour; }
  void SetColorByValuesString(std::string_view colorValues);  // "1:0.5:0:1" tints; the channels keep their values

  void Created();
  static void Describe(Binder& b);

 private:
  void SetChannel(float& channel, float value) {
    channel = value;
    UpdateColor();
  }

  std::vector<Ref<Image>> images;
  MaterialRef arenaMaterial = std::make_shared<Material>();
  Colour colour;
};

// The sky behind an arena. It lies in a bundle of its own.
class BackgroundBehaviour : public StagioBaseComponent {
 public:
  void LoadTexture(std::shared_ptr<Texture> texture);
  void LoadTexture(int ofArena);  // its bundle must be there

  void Created() { logEnabled = false; }
  void Enabled();
  static void Describe(Binder& b);

 private:
  Steplet LoadOwnTexture();

  int arenaId = 0;
  std::optional<FeatureBundle> bundle;
};

}  // namespace Corvana::Casual
