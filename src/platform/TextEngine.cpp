#include "platform/TextEngine.h"

#include "engine/draw/Camera.h"

namespace Corvana::Casual {

std::optional<ITextEngine> ITextEngine::GetTextEngine(const Node* textContainer) {
  if (!textContainer) return std::nullopt;
  ITextEngine engine;
  engine.label = textContainer->Get<Label>();
  return engine;
}

std::optional<ITextEngine> ITextEngine::GetTextEngineInChildren(const Node* textContainer) {
  const Label* below = textContainer ? textContainer->GetBelow<Label>() : nullptr;
  return GetTextEngine(below ? &below->Owner() : textContainer);
}

void ITextEngine::TrySetLocalParameter(const Node& textContainer, std::string value) {
  if (Label* below = textContainer.GetBelow<Label>()) below->SetParameter(std::move(value));
}

void ITextEngine::SetText(std::string text) {
  if (label) label->text = std::move(text);
}

void ITextEngine::SetColor(Colour colour) {
  if (label) label->colour = colour;
}

void ITextEngine::SetFontSharedMaterial(MaterialRef material) {
  if (label) label->material = std::move(material);
}

std::string ITextEngine::FindClickedLink(Vec2 pointerPosition) const {
  const Camera* camera = Camera::Main();
  if (!label || !camera) return "";
  return label->LinkAt(camera->ToWorld(pointerPosition, label->Owner().WorldPosition().z));
}

}  // namespace Corvana::Casual
