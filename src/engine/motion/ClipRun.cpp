/*
 * Ties the tracks of a clip to nodes and fields, writes their values for a given time, and calls
 * the events passed on the way. Start binds if it must and sets the time; Advance and Seek then
 * show it. Runs that move the same thing share one Rest, found through a global table by address
 * and property. By comparing the present value with the one last shown, Show and PutBack tell a
 * clip's own work from a change made elsewhere, which becomes the new rest value and isn't put
 * back.
 */
#include "engine/motion/ClipRun.h"

#include <algorithm>
#include <map>
#include <utility>

#include "engine/assets/Library.h"
#include "engine/base/Log.h"
#include "engine/motion/Movers.h"
#include "engine/scene/Call.h"
#include "engine/scene/Guard.h"

namespace Corvana::Engine {
namespace {

using Property = Clip::Property;
using Key = std::pair<const void*, Property>;

constexpr float kRounding = 1e-5f;  // frames that should add up to a clip's length do
constexpr int kMostRounds = 100;    // in one frame, of a very short loop with events

std::map<Key, std::weak_ptr<Rest>>& Rests() {
  static std::map<Key, std::weak_ptr<Rest>> rests;
  return rests;
}

std::shared_ptr<Rest> RestOf(Node& node, const void* what, Property property) {
  const Key key{what, property};
  if (const auto found = Rests().find(key); found != Rests().end()) {
    const auto shared = found->second.lock();
    if (shared && shared->node) return shared;  // else another node has its memory now
  }
  const std::shared_ptr<Rest> made(new Rest, [key](Rest* rest) {
    // The table holds weak pointers, so the last run that lets go frees the Rest and clears its
    // entry here. By then a new Rest may stand under the same key, for a new node at the old
    // address; expired() spares that one.
    if (const auto found = Rests().find(key); found != Rests().end() && found->second.expired()) Rests().erase(found);
    delete rest;
  });
  made->node = &node;
  Rests()[key] = made;
  return made;
}

// Where an event's operation is looked for.
struct From : Names {
  explicit From(Node& node) : node(node) {}
  Node* FindNode(std::string_view path) const override {
    Node* found = node.At(path);
    return found ? found : node.FindBelow(path);
  }
  std::shared_ptr<const void> FindAsset(const std::type_info&, std::string_view) const override { return nullptr; }
  Node& node;
};

struct Field {
  void* address = nullptr;
  const std::type_info* type = nullptr;
  bool isAbsolute = false;  // a clip says its value, and not a share of what it is at rest
};

Field FindField(Node& node, std::string_view component, std::string_view name, const std::type_info* type = nullptr) {
  for (const auto& candidate : node.Components()) {
    if (!component.empty() && candidate->Class().name != component) continue;
    const FieldInfo* field = candidate->Class().binder->FindField(name);
    if (field && field->address && (!type || *type == *field->type))
      return {field->address(candidate.get()), field->type};
  }
  return {};
}

Field FindColour(Node& node, float Colour::*channel) {
  const Field colour = FindField(node, {}, "colour", &typeid(Colour));
  if (!colour.address) return {};
  return {&(static_cast<Colour*>(colour.address)->*channel), &typeid(float)};
}

// What the track moves; none for a property of the node itself.
Field FieldOf(Node& node, const Clip::Track& track) {
  switch (track.property) {
    case Property::Red:
      return FindColour(node, &Colour::r);
    case Property::Green:
      return FindColour(node, &Colour::g);
    case Property::Blue:
      return FindColour(node, &Colour::b);
    case Property::Alpha: {
      // A component's own "alpha" is set outright, but the alpha of a colour is multiplied: at
      // rest 0.8, a key of 0.5 gives 0.5 for the first and 0.4 for the second.
      Field own = FindField(node, {}, "alpha", &typeid(float));
      own.isAbsolute = true;
      return own.address ? own : FindColour(node, &Colour::a);
    }
    case Property::Sprite:
      return FindField(node, {}, track.field, &typeid(SpriteRef));
    case Property::Field:
      return FindField(node, track.component, track.field);
    default:
      return {};
  }
}

bool IsAnimated(const std::type_info& type) {
  return type == typeid(float) || type == typeid(int) || type == typeid(bool);
}

// This test and the ones below compare places in Clip::Property, so a new or moved entry there can
// change which group a property falls into.
bool IsOfNode(Property property) { return property <= Property::Height || property == Property::Active; }

bool IsAdded(Property property) {
  return property <= Property::Z || property == Property::Width || property == Property::Height;
}
bool IsMultiplied(Property property) {
  return property == Property::ScaleX || property == Property::ScaleY ||
         (property >= Property::Red && property <= Property::Alpha);
}

// Where nothing is left of these, code has hidden the thing until a clip shows it: it rests at 1.
bool IsShown(Property property) {
  return property == Property::ScaleX || property == Property::ScaleY || property == Property::Alpha;
}

// The place of the last key that is due.
size_t KeyAt(const Curve& curve, float time) {
  size_t at = 0;
  while (at + 1 < curve.keys.size() && curve.keys[at + 1].time <= time + kRounding) ++at;
  return at;
}

Vec3 PlaceOf(const Node& node) {
  return node.GetBox() ? Vec3(node.GetBox()->place, node.Position().z) : node.Position();
}

void SetPlaceOf(Node& node, Vec3 place) {
  if (place.z != node.Position().z) node.SetPosition({node.Position().x, node.Position().y, place.z});
  node.SetPlace(place.Flat());
}

}  // namespace

void ClipRun::Start(Node& newCarrier, float seconds) {
  // A track that found no node or field leaves moved shorter than the tracks, so each Start then
  // binds anew and finds parts that have come since.
  const bool isBound =
      carrier == &newCarrier && moved.size() == clip->tracks.size() &&
      std::all_of(moved.begin(), moved.end(), [](const Moved& m) { return static_cast<bool>(m.node); });
  if (!isBound) Bind(newCarrier);
  time = std::clamp(seconds, 0.0f, clip->length);
  rounds = 0;
  isFresh = true;
  ++starts;
}

void ClipRun::Bind(Node& newCarrier) {
  carrier = &newCarrier;
  moved.clear();
  moved.reserve(clip->tracks.size());
  for (const Clip::Track& track : clip->tracks) Bind(newCarrier, track);
}

// The first of the paths "panel|." that leads somewhere.
static Node* FindPart(Node& from, std::string_view paths) {
  while (true) {
    const size_t bar = paths.find('|');
    Node* found = from.At(paths.substr(0, bar));
    if (found || bar == paths.npos) return found;
    paths.remove_prefix(bar + 1);
  }
}

void ClipRun::Bind(Node& from, const Clip::Track& track) {
  const auto complain = [&](const std::string& what) {
    Log::ErrorOnce("clip " + clip->name + " on " + from.Name() + ": " + what);
  };
  Node* node = FindPart(from, track.node);
  if (!node) return complain("no node " + track.node);
  const Field field = FieldOf(*node, track);
  const bool isOfNode = IsOfNode(track.property);
  if (!isOfNode && !field.address) {
    return complain(node->Name() + " has no " + (track.field.empty() ? "colour or alpha" : track.field));
  }
  if (track.property == Property::Field && !IsAnimated(*field.type)) {
    return complain("can't move the field " + track.field);
  }
  const bool isRelative = IsAdded(track.property) || IsMultiplied(track.property);
  const bool isAbsolute = track.absolute || field.isAbsolute || !isRelative;
  Moved made{&track, node, field.address, field.type, isAbsolute, nullptr, {}};
  // Fields are all filed under Property::Field, so a track for alpha and one that names the same
  // field share a Rest. Properties of the node have no address here and go by node and property.
  made.rest = RestOf(*node, isOfNode ? node : field.address, isOfNode ? track.property : Property::Field);
  for (const std::string& name : track.sprites) {
    // A sprite that isn't found stays in the list as null, since Show picks by the place of the
    // key.
    made.sprites.push_back(Library::Find<Sprite>(name));
    if (!made.sprites.back()) complain("no sprite " + name);
  }
  moved.push_back(std::move(made));
}

bool ClipRun::Advance(float delta, float speed, bool loop) {
  const float length = clip->length;
  const bool backwards = speed < 0;
  const bool wasFresh = std::exchange(isFresh, false);
  // Backwards is forwards with the times counted from the end.
  const auto turned = [&](float seconds) { return backwards ? length - seconds : seconds; };
  // The first call ignores delta and begins a little before the start, so that an event at 0 is
  // passed: CallEvents leaves out times up to after + kRounding, which is here -0.00001.
  const float from = wasFresh ? turned(time) - 2 * kRounding : turned(time);
  float to = wasFresh ? turned(time) : from + delta * std::abs(speed);
  int passedRounds = 0;
  bool goesOn = true;
  if (to >= length - kRounding && (!wasFresh || !loop)) {
    if (loop && length > kRounding) {
      // With length 2, a step from 1.5 to 4.5 passes 2 rounds and leaves 0.5. At 1.999995 the
      // rounding counts the round as full, and max keeps what is left from falling below 0.
      passedRounds = static_cast<int>((to + kRounding) / length);
      to = std::max(0.0f, to - static_cast<float>(passedRounds) * length);
    } else {
      goesOn = false;
      to = length;
    }
  }
  // Time and rounds are written before the events run, since an event may start or seek this run,
  // and what it sets must stand.
  time = turned(to);
  rounds += passedRounds;
  Show();
  if (clip->events.empty()) return goesOn;
  const int start = starts;
  const float before = -2 * kRounding;
  // Round 0 goes on from the last place, later ones from just before 0, and the last stops at to.
  // A step from 1.5 to 4.5 with length 2 covers 1.5 to 2, 0 to 2 and 0 to 0.5. Beyond the limit,
  // the events of the remaining rounds are left out.
  for (int round = 0; round <= std::min(passedRounds, kMostRounds) && starts == start; ++round) {
    const float after = round == 0 ? from : before;
    const float upTo = round == passedRounds ? to : length;
    if (backwards) {
      // Counted from the end, the interval turns round. Shifting both limits by twice the rounding
      // takes in the time just reached and leaves out the one departed from: going from 1.5 back
      // to 1, an event at 1 is called and one at 1.5 is not.
      CallEvents(length - upTo - 2 * kRounding, length - after - 2 * kRounding, start);
    } else {
      CallEvents(after, upTo, start);
    }
  }
  return goesOn;
}

void ClipRun::CallEvents(float after, float upTo, int start) {
  for (const Clip::Event& event : clip->events) {
    if (event.time <= after + kRounding || event.time > upTo + kRounding) continue;
    // Tested before each event, because the one before may have started this run again, destroyed
    // the carrier or switched it off.
    if (starts != start || !carrier || !carrier->IsActiveInHierarchy()) return;
    Guard(carrier.Get(), [&] {
      const From from(*carrier);
      Call call;
      ValueOf<Call>::Read(call, event.call, &from);
      call();
    });
  }
}

void ClipRun::Seek(float seconds) {
  time = std::clamp(seconds, 0.0f, clip->length);
  rounds = 0;
  // The next Advance goes on from here with its full delta, and going forwards or backwards, an
  // event at just this time counts as passed.
  isFresh = false;
  Show();
}

float ClipRun::Ratio() const { return static_cast<float>(rounds) + (clip->length > 0 ? time / clip->length : 1.0f); }

void ClipRun::Show() {
  for (Moved& each : moved) {
    if (each.node) Show(each, time);
  }
}

void ClipRun::Show(Moved& moved, float time) {
  const Clip::Track& track = *moved.track;
  Rest& rest = *moved.rest;
  const bool wasTouched = std::exchange(rest.touched, true);
  if (track.property == Property::Turn) {
    const Quaternion now = moved.node->Rotation();
    if (!wasTouched || now != rest.shownTurn) rest.turn = now;
    const Vec3 degrees{track.aboutX.At(time), track.aboutY.At(time), track.curve.At(time)};
    rest.shownTurn = track.absolute      ? Quaternion::Degrees(degrees)
                     : degrees == Vec3{} ? rest.turn
                                         : rest.turn * Quaternion::Degrees(degrees);
    if (rest.shownTurn != now) moved.node->SetRotation(rest.shownTurn);
  } else if (track.property == Property::Sprite) {
    SpriteRef& now = *static_cast<SpriteRef*>(moved.field);
    if (!wasTouched || now != rest.shownSprite) rest.sprite = now;
    const SpriteRef& due = moved.sprites[KeyAt(track.curve, time)];
    if (due) now = due;
    rest.shownSprite = now;
  } else {
    const float now = Get(moved);
    // Say x rests at 10 and the clip adds 5, which shows 15. If code then sets 40, that differs
    // from shown and becomes the rest, and the next frame shows 45. A 0 that the clip itself made
    // equals shown and leaves the rest alone.
    if (!wasTouched || now != rest.shown) rest.value = now == 0 && IsShown(track.property) ? 1 : now;
    const bool steps = track.property == Property::Active || (moved.type && *moved.type == typeid(bool));
    float value = steps ? track.curve.keys[KeyAt(track.curve, time)].value : track.curve.At(time);
    if (!moved.absolute) value = IsAdded(track.property) ? rest.value + value : rest.value * value;
    if (value != now) Set(moved, value);
    // Read back, because Set may floor, clamp or turn the value into on or off: an int given 2.7
    // holds 2, and comparing that with 2.7 would look like a change from elsewhere.
    rest.shown = Get(moved);
  }
}

void ClipRun::PutBack() {
  for (Moved& each : moved) PutBack(each);
}

void ClipRun::PutBackAllBut(const ClipRun& another) {
  for (Moved& each : moved) {
    // The same Rest means the same property of the same thing; it stays as shown, and the next
    // clip still knows its rest value. A run that was never started has bound nothing yet, so then
    // everything is put back.
    const auto isSame = [&](const Moved& other) { return other.rest == each.rest; };
    if (std::none_of(another.moved.begin(), another.moved.end(), isSame)) PutBack(each);
  }
}

void ClipRun::PutBack(Moved& moved) {
  Rest& rest = *moved.rest;
  // Runs that share a Rest put it back once, for the first clears touched. The next Show then
  // takes what it finds as the rest.
  if (!moved.node || !std::exchange(rest.touched, false)) return;
  if (moved.track->property == Property::Turn) {
    if (moved.node->Rotation() == rest.shownTurn) moved.node->SetRotation(rest.turn);
  } else if (moved.track->property == Property::Sprite) {
    SpriteRef& now = *static_cast<SpriteRef*>(moved.field);
    if (now == rest.shownSprite) now = rest.sprite;
  } else if (Get(moved) == rest.shown && rest.shown != rest.value) {
    Set(moved, rest.value);
  }
}

float ClipRun::Get(const Moved& moved) {
  const Node& node = *moved.node;
  switch (moved.track->property) {
    case Property::X:
      return PlaceOf(node).x;
    case Property::Y:
      return PlaceOf(node).y;
    case Property::Z:
      return node.Position().z;
    case Property::ScaleX:
      return node.Scale().x;
    case Property::ScaleY:
      return node.Scale().y;
    case Property::Width:
      return node.GetBox() ? node.GetBox()->extra.x : 0;
    case Property::Height:
      return node.GetBox() ? node.GetBox()->extra.y : 0;
    case Property::Active:
      return node.IsActive() ? 1 : 0;
    default:
      if (*moved.type == typeid(bool)) return *static_cast<bool*>(moved.field) ? 1 : 0;
      if (*moved.type == typeid(int)) return static_cast<float>(*static_cast<int*>(moved.field));
      return *static_cast<float*>(moved.field);
  }
}

void ClipRun::Set(Moved& moved, float value) {
  Node& node = *moved.node;
  const Property property = moved.track->property;
  switch (property) {
    case Property::X:
    case Property::Y:
    case Property::Z: {
      Vec3 place = PlaceOf(node);
      (property == Property::X ? place.x : property == Property::Y ? place.y : place.z) = value;
      return SetPlaceOf(node, place);
    }
    case Property::ScaleX:
      return node.SetScale({value, node.Scale().y, node.Scale().z});
    case Property::ScaleY:
      return node.SetScale({node.Scale().x, value, node.Scale().z});
    case Property::Width:
    case Property::Height: {
      if (!node.GetBox()) return;
      Box box = *node.GetBox();
      (property == Property::Width ? box.extra.x : box.extra.y) = value;
      return node.SetBox(box);
    }
    case Property::Active:
      return node.SetActive(value >= 0.5f);
    default:
      if (*moved.type == typeid(bool)) {
        *static_cast<bool*>(moved.field) = value >= 0.5f;
      } else if (*moved.type == typeid(int)) {
        *static_cast<int*>(moved.field) = static_cast<int>(std::floor(value + kRounding));
      } else {
        // Colour channels and alpha stay within 0 and 1, even where an ease overshoots: 1.1
        // becomes 1. Another float field takes the value as it is.
        const bool isShare = property >= Property::Red && property <= Property::Alpha;
        *static_cast<float*>(moved.field) = isShare ? std::clamp(value, 0.0f, 1.0f) : value;
      }
  }
}

}  // namespace Corvana::Engine
