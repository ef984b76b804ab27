// Finding what the player sees.
#include "engine/motion/Animator.h"
#include "engine/scene/Scene.h"
#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/ScrollView.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

// Resolves a path such as "shop/list[2]" to a node that the player can see. FindVisible walks it
// from the scene root and hands each name to FindBelow and each bracketed step to FindRow, which
// takes its rows from RowsOf and their words from TextsOf. A child that is inactive, at zero alpha
// or being hidden by its animator is skipped with everything below it. A step that finds nothing
// ends the walk with null, which Visible turns into a Difference.
bool IsHidden(const Node& node) {
  const auto* group = node.Get<CanvasGroup>();
  const auto* animator = node.Get<Animator>();
  return !node.IsActiveInHierarchy() || (group && group->alpha <= 0) || (animator && animator->IsHiding());
}

Node* FindBelow(const Node& node, std::string_view name) {
  for (Node* child : node.Children()) {
    if (IsHidden(*child)) continue;
    if (child->Name() == name) return child;
    if (Node* found = FindBelow(*child, name)) return found;
  }
  return nullptr;
}

Node* FindRow(const Node& list, const std::string& which) {
  const bool isNumber = !which.empty() && which.find_first_not_of("0123456789") == which.npos;
  int number = 0;
  for (Node* row : RowsOf(list)) {
    // Digits count the visible rows from 1, so "[0]" finds nothing. Other text has to be a label's
    // whole text: a row "Gold | 50" is searched as " | Gold | 50 | ", where "Gold" fits and "Gol"
    // doesn't.
    if (isNumber ? ++number == ToInt(which) : (" | " + TextsOf(*row) + " | ").find("| " + which + " |") != which.npos) {
      return row;
    }
  }
  return nullptr;
}

}  // namespace

Node* FindVisible(const std::string& path) {
  Node* node = &Scene::Root();
  for (size_t at = 0; node && at < path.size();) {
    const bool isRow = path[at] == '[';
    if (isRow || path[at] == '/') ++at;
    const size_t end = std::min(path.find_first_of(isRow ? "]" : "/[", at), path.size());
    const std::string step = path.substr(at, end - at);
    node = isRow ? FindRow(*node, step) : FindBelow(*node, step);
    // A row step also passes its "]". If that is missing, this lands behind the end of the path
    // and the loop stops.
    at = end + isRow;
  }
  return node;
}

Node& Visible(const std::string& path) {
  if (Node* node = FindVisible(path)) return *node;
  throw Difference("there is no " + path + " to be seen");
}

std::vector<Node*> RowsOf(const Node& list) {
  const auto* view = list.Get<ScrollView>();
  std::vector<Node*> rows;
  for (Node* child : (view && view->content ? *view->content : list).Children()) {
    if (!IsHidden(*child)) rows.push_back(child);
  }
  return rows;
}

void ReadBeforePressing(Run& run, const std::string& path) {
  const auto takesFinger = [&] {
    // Looked up anew at each check, since the node may come or go meanwhile. A missing node, or
    // one without a Button, ends the wait at once.
    const Node* node = FindVisible(path);
    const Button* button = node ? node->Get<Button>() : nullptr;
    return !button || button->TakesFinger();
  };
  if (!run.FramesUntil(takesFinger)) throw Difference(path + " never takes a finger");
}

std::string TextsOf(const Node& node) {
  std::string texts;
  node.Each<Label>([&](const Label& label) { texts += (texts.empty() ? "" : " | ") + label.text; }, true);
  return texts;
}

}  // namespace Corvana::Casual::Scenario
