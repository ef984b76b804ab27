// "expect readable texts": all on the screen fit their places, in every language.
#include <cmath>

#include "engine/assets/Resources.h"
#include "engine/scene/Scene.h"
#include "engine/text/Label.h"
#include "engine/text/Language.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/TextField.h"
#include "foundation/Game.h"
#include "foundation/adapters/ILocalizationEngine.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

// Lays out the texts on the screen a second time and gathers those that come out too small or
// leave their box. The current language is checked on all labels that are seen, the others only on
// labels whose box doesn't grow with the text. No frame is played in between, and one Difference
// names all the faults together.
constexpr float kSmallest = 20;     // interface units
constexpr float kOverhang = 0.12f;  // of its size: the swing of a letter
constexpr float kMargin = 4;        // that the pictures of characters have around them

// Also makes sure that there is a box, which FollowsItsText and FaultOf use without asking again.
bool IsSeen(const Label& label) {
  const Node* node = &label.Owner();
  if (label.text.empty() || !label.IsEnabled() || !node->GetBox() || !node->GetAbove<Canvas>()) return false;
  if (node->GetAbove<TextField>()) return false;  // shows a part of what is typed
  // Climbs from the label's own node to the root, since one group with no alpha hides all below
  // it.
  for (; node; node = node->Parent()) {
    if (const auto* group = node->Get<CanvasGroup>(); group && group->alpha <= 0) return false;
  }
  return label.colour.a > 0;
}

// Its box has the size of the text, and would have another one for a longer text.
bool FollowsItsText(const Label& label) {
  if (label.Owner().GetAbove<ScrollView>()) return true;
  const Vec2 box = label.Owner().GetBox()->size, text = label.SizeWithin(box.x);
  // Measured at the box's own width; one side that agrees is enough. A box of 200 by 48 around a
  // text of 199.5 by 30 follows its text.
  return std::abs(text.x - box.x) < 1 || std::abs(text.y - box.y) < 1;
}

std::string FaultOf(const Label& label) {
  const Vec2 box = label.Owner().GetBox()->size;
  TextLayout layout;
  layout.SetText(label.text);
  layout.SetStyle({label.weight,
                   label.size,
                   label.colour,
                   {},
                   label.lineSpacing,
                   label.across,
                   label.down,
                   label.wraps,
                   label.smallestSize});
  layout.SetBox(box);
  // Goes by the size that is really shown, after any shrinking. At 50 units the overhang is 0.12 *
  // 50 + 4 = 10, so a letter may stand out by 10 at the sides and by 20 above or below.
  const float shown = layout.ShownSize(), overhang = kOverhang * shown + kMargin;
  if (shown < kSmallest) return "is only " + std::to_string(std::lround(shown)) + " units high";
  for (const TextQuad& quad : layout.Quads()) {
    const Rect& place = quad.place;
    if (place.x < -overhang || place.x + place.width > box.x + overhang) return "is too wide for its place";
    if (place.y < -2 * overhang || place.y + place.height > box.y + 2 * overhang) return "is too high for its place";
  }
  return "";
}

void ExpectReadableTexts(Run& run, const Line&) {
  run.Game();
  std::string faults;
  const auto read = [&](const Label& label) {
    const std::string fault = FaultOf(label);
    if (!fault.empty()) faults += "\n  " + label.Owner().Name() + " \"" + label.text + "\" " + fault;
  };
  std::vector<const Label*> others;
  Scene::Root().Each<Label>(
      [&](const Label& label) {
        if (!IsSeen(label)) return;
        read(label);
        if (!FollowsItsText(label)) others.push_back(&label);
      },
      true);
  const ILocalizationEngine& texts = *Game::Instance().LocalizationEngine();
  const std::string current = texts.CurrentLanguage();
  for (const std::string_view language : texts.SupportedLanguages()) {
    if (language == current) continue;
    Language::SetCurrent(Resources::Load<Language>(std::string(language)));
    for (const Label* label : others) read(*label);
  }
  // Put back before the throw, so that neither outcome leaves the game in another language.
  Language::SetCurrent(Resources::Load<Language>(current));
  if (!faults.empty()) throw Difference("texts that nobody can read:" + faults);
}

const bool kReadableCommands[] = {Register("expect readable texts", ExpectReadableTexts)};

}  // namespace
}  // namespace Corvana::Casual::Scenario
