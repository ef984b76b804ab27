/*
 * Keeps the table in which component classes are found by name, switches single components on and
 * off, and logs what they throw.
 */
#include "engine/scene/Component.h"

#include <map>

#include "engine/base/Log.h"
#include "engine/scene/Guard.h"
#include "engine/scene/Node.h"

namespace Corvana::Engine {
namespace {

std::map<std::string_view, ComponentClass>& Classes() {
  // Made at first use, as classes register during static initialisation, in no fixed order between
  // source files. A map doesn't move its entries, so pointers from Find and Register stay good.
  static std::map<std::string_view, ComponentClass> classes;
  return classes;
}

}  // namespace

void Component::SetOn(bool newOn) {
  if (on == newOn) return;
  on = newOn;
  // On an inactive node only the switch changes; neither Enable nor Disable is called.
  if (!node || !node->IsActiveInHierarchy()) return;
  on ? node->Enable(*this) : node->Disable(*this);
}

StepletHandle Component::StartSteplet(Steplet steplet) { return Steplets::Start(*node, std::move(steplet)); }

const ComponentClass* ComponentClass::Find(std::string_view name) {
  const auto found = Classes().find(name);
  return found == Classes().end() ? nullptr : &found->second;
}

const ComponentClass& ComponentClass::Register(const ComponentClass& made) {
  const auto [place, isNew] = Classes().emplace(made.name, made);
  if (!isNew) Fatal("two component classes are named " + std::string(made.name));
  return place->second;
}

std::string_view Details::ClassName(const std::type_info& type) {
  static std::map<const std::type_info*, std::string> names;
  // The view returned points into this map and becomes the key in Classes, so entries must stay.
  std::string& name = names[&type];
  if (name.empty()) name = TypeName(type);
  return name;
}

void ReportThrown(const Node* node, const std::exception& error) {
  Log::Error((node ? node->Name() : std::string("engine")) + ": " + error.what());
}

}  // namespace Corvana::Engine
