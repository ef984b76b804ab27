#include "foundation/PopUp.h"

#include <algorithm>
#include <vector>

#include "engine/motion/Animator.h"
#include "engine/scene/Guard.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "foundation/PopUpTurns.h"

namespace Corvana::Casual {
namespace {

// Of two nodes of the interface, the one with the greater place is drawn in front.
std::vector<int> PlaceInDrawingOrder(const Node& node) {
  std::vector<int> place;
  for (const Node* step = &node; step; step = step->Parent()) place.push_back(step->SiblingIndex());
  const Canvas* canvas = node.GetAbove<Canvas>();
  place.push_back(canvas ? canvas->number : -1);
  std::reverse(place.begin(), place.end());
  return place;
}

struct Turns {
  bool areTaken = false;
};
bool& TurnsAreTaken() { return Game::Instance().Owned<Turns>().areTaken; }

}  // namespace

PopUp::~PopUp() {
  backButtonChange.Stop();
  if (isVisible && Game::Exists()) Guard(nullptr, [&] { Game::Instance().Close(*this); });
}

Node* PopUp::MakeNode(const std::type_info& type, const TemplateRef& blueprint, int canvasIndex, bool inSafeArea) {
  for (const PopUp* open : Game::Instance().popUps) {
    if (open->IsOpenAndActive() && *open->owner->Class().type == type) return nullptr;
  }
  return &CanvasUtil::InstantiateSceneNode(blueprint, canvasIndex, inSafeArea);
}

// --- Opening

void OpenInTurns(const std::function<void()>& openAll) {
  TurnsAreTaken() = true;
  Guard(nullptr, openAll);
  TurnsAreTaken() = false;
}

bool PopUp::Show(std::function<void()> newOnBackButton) {
  if (!owner) return false;
  Node& node = owner->Owner();
  if (style.isPresented && !node.IsActive()) Leave();  // somebody deactivated it while it was open
  if (isVisible) return false;
  isVisible = true;
  hasAppeared = false;
  SetOnBackButton(std::move(newOnBackButton));
  if (style.isPresented) {
    node.SetActive(true);
    node.ToFront();
    TurnsAreTaken() || style.appearDelay > 0 ? Run(AppearLater()) : Appear();
  }
  Game::Instance().Open(*this);
  return true;
}

void PopUp::SetOnBackButton(std::function<void()> newOnBackButton) {
  if (!isVisible) return;
  onBackButton = std::move(newOnBackButton);
  if (auto* helper = Game::Instance().AndroidHelper()) {
    backButtonChange.Stop();
    backButtonChange = onBackButton ? helper->AttachAtEndOfFrame(*this) : helper->DetachAtEndOfFrame(*this);
  }
}

bool PopUp::IsCovered() const {
  return std::ranges::any_of(Game::Instance().popUps, [&](const PopUp* other) {
    return other->IsOpenAndActive() && other->style.isPresented &&
           PlaceInDrawingOrder(other->owner->Owner()) > PlaceInDrawingOrder(owner->Owner());
  });
}

Steplet PopUp::AppearLater() {
  if (TurnsAreTaken()) co_await Until([this] { return !IsCovered(); });
  if (style.appearDelay > 0) co_await Seconds(style.appearDelay);
  Appear();
}

void PopUp::Appear() {
  hasAppeared = true;
  Button::ScreenHasChanged();
  SetInteractable(true);
  Play(style.appear, style.showSound);
}

void PopUp::Run(Steplet steplet) {
  if (!IsVisible()) return;
  const Ref<Lifetime> thisShowing = &showing;
  StepletHandle handle = owner->StartSteplet(std::move(steplet));
  if (!thisShowing) return handle.Stop();  // its first segment took the exit
  std::erase_if(steplets, [](const StepletHandle& earlier) { return !earlier.IsRunning(); });
  steplets.push_back(handle);
}

// --- Closing

bool PopUp::Leave() {
  if (!IsVisible()) return false;
  isVisible = false;
  showing.Restart();
  for (StepletHandle& steplet : std::exchange(steplets, {})) steplet.Stop();
  if (style.isPresented) {
    Button::ScreenHasChanged();
    SetInteractable(false);
  }
  if (auto* helper = Game::Instance().AndroidHelper()) {
    backButtonChange.Stop();
    backButtonChange = helper->DetachAtEndOfFrame(*this);
  }
  Game::Instance().Close(*this);
  return true;
}

bool PopUp::Hide(std::function<void()> whenGone) {
  if (!IsVisible()) return false;
  const bool isInSight = hasAppeared && IsOpenAndActive();
  if (isInSight) Play(style.disappear, style.hideSound);
  Leave();
  if (isInSight && style.hideSeconds > 0 && owner) {
    owner->StartSteplet(FinishLater(std::move(whenGone)));
  } else {
    Finish(whenGone);
  }
  return true;
}

bool PopUp::HideInstantly() {
  if (!IsVisible()) return false;
  if (style.isPresented) Play(style.hidden, "");
  Leave();
  Finish(nullptr);
  return true;
}

Steplet PopUp::FinishLater(std::function<void()> whenGone) {
  co_await Seconds(style.hideSeconds);
  Finish(whenGone);
}

void PopUp::Finish(const std::function<void()>& whenGone) {
  if (style.isPresented) Button::ScreenHasChanged();
  if (whenGone) Guard(nullptr, whenGone);
  if (!owner || isVisible) return;  // it may have been shown again meanwhile, also by the callback
  if (style.afterwards == Afterwards::Deactivate) owner->Owner().SetActive(false);
  if (style.afterwards == Afterwards::Destroy) owner->Owner().Destroy();
}

// --- Both

void PopUp::Play(const std::string& state, const std::string& sound) {
  const Node* animated = owner->Owner().At(style.animator);
  if (!animated) throw MissingError(owner->Owner().Name() + " has no node " + style.animator + " to animate");
  if (auto* animator = animated->Get<Animator>(); animator && !state.empty()) animator->PlayFromStart(state);
  if (auto* audio = Game::Instance().AudioEngine(); audio && !sound.empty()) audio->PlaySoundAndForget(sound);
}

void PopUp::SetInteractable(bool interactable) {
  Node& node = owner->Owner();
  CanvasGroup* group = node.Get<CanvasGroup>();
  if (!group && !interactable) group = &node.Add<CanvasGroup>();
  if (group) group->interactable = interactable;
}

// --- The back key

// The newest listener hears of a press first, but that may have opened under another one, such as the splash screen.
bool PopUp::IsBehindAListener() const {
  Game& game = Game::Instance();
  return std::any_of(game.popUps.begin(), game.popUps.end(), [&](const PopUp* other) {
    return other->IsOpenAndActive() && other->onBackButton && game.AndroidHelper()->IsAttached(*other) &&
           PlaceInDrawingOrder(other->owner->Owner()) > PlaceInDrawingOrder(owner->Owner());
  });
}

void PopUp::OnBackButtonPressed() {
  if (!owner || (isVisible && (!IsOpenAndActive() || IsBehindAListener()))) return;
  // A press in the frame in which the pop-up hid is still meant for it.
  if (!Game::Instance().AndroidHelper()->Capture()) return;
  if (const auto act = onBackButton; act && isVisible) act();
}

}  // namespace Corvana::Casual
