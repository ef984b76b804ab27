/*
 * Turns the text of clips into tracks of curves and a list of timed events, for whole files as
 * well as for elements inside a template. Clip::From does the work: ReadPart takes a part's
 * attributes, ReadTrack makes one or more tracks of each, and the clip's length follows from what
 * was read. Malformed text throws a FormatError, so a clip comes out complete or not at all. Once
 * made, clips are handed out as const and can be shared.
 */
#include "engine/motion/Clip.h"

#include <algorithm>
#include <optional>

#include "engine/assets/Bundle.h"
#include "engine/base/Palette.h"
#include "engine/scene/Template.h"

namespace Corvana::Engine {
namespace {

using Property = Clip::Property;
using Track = Clip::Track;

// Splits "0.2:red-light:out-quad 0.4:..." where the values aren't numbers. The curve gets `value` of each one's text.
template <class Value>
Curve ReadKeys(const std::string& text, Value value) {
  Curve curve;
  for (size_t at = 0; at < text.size();) {
    // The last key has no blank after it: find gives npos, and min makes that the end of the text.
    const size_t end = std::min(text.find(' ', at), text.size());
    const std::string key = text.substr(at, end - at);
    at = end + 1;
    // Two blanks in a row give an empty key, which is skipped.
    if (key.empty()) continue;
    const size_t colon = key.find(':');
    if (colon == key.npos) throw FormatError("not a key of a clip: " + key);
    const size_t second = std::min(key.find(':', colon + 1), key.size());
    // Lets Curve::Parse read time and easing by putting 0 where the word stands:
    // "0.2:red-light:out-quad" becomes "0.2:0:out-quad". Without an easing `second` is the key's
    // end, and "0.4:red" becomes "0.4:0".
    Curve::Key read = Curve::Parse(key.substr(0, colon) + ":0" + key.substr(second)).keys[0];
    read.value = value(key.substr(colon + 1, second - colon - 1));
    // Two keys may share a time, but none may go back: 0.4 followed by 0.2 throws.
    if (!curve.keys.empty() && read.time < curve.keys.back().time) throw FormatError("keys out of order: " + text);
    curve.keys.push_back(read);
  }
  return curve;
}

// A colour becomes three tracks with the same times and easings, one for each channel, so the text
// is read three times. Alpha isn't among them: it has a property of its own, and a colour key
// leaves it alone.
void ReadColour(const std::string& text, Track track, std::vector<Track>& tracks) {
  constexpr std::pair<Property, float Colour::*> kChannels[] = {
      {Property::Red, &Colour::r}, {Property::Green, &Colour::g}, {Property::Blue, &Colour::b}};
  for (const auto& [property, channel] : kChannels) {
    track.property = property;
    track.curve = ReadKeys(text, [channel = channel](const std::string& name) {
      const auto colour = ParseColour(name);
      if (!colour) throw FormatError("no colour: " + name);
      return (*colour).*channel;
    });
    tracks.push_back(track);
  }
}

// The names whose text is a plain curve of numbers for a single property. Nothing for the rest,
// which ReadTrack handles case by case.
std::optional<Property> PlainProperty(std::string_view name) {
  constexpr std::pair<std::string_view, Property> kNames[] = {
      {"x", Property::X},           {"y", Property::Y},           {"z", Property::Z},
      {"scaleX", Property::ScaleX}, {"scaleY", Property::ScaleY}, {"width", Property::Width},
      {"height", Property::Height}, {"alpha", Property::Alpha}};
  for (const auto& [known, property] : kNames) {
    if (known == name) return property;
  }
  return std::nullopt;
}

// `track` comes with node and absolute filled in and is taken by value, so each call completes its
// own copy. "scale" and "colour" return early, as the calls they make have already added the
// tracks.
void ReadTrack(const std::string& name, const std::string& text, Track track, std::vector<Track>& tracks) {
  if (const auto plain = PlainProperty(name)) {
    track.property = *plain;
    track.curve = Curve::Parse(text);
  } else if (name == "scale") {
    ReadTrack("scaleX", text, track, tracks);
    return ReadTrack("scaleY", text, track, tracks);
  } else if (name == "colour") {
    return ReadColour(text, track, tracks);
  } else if (name == "sprite") {
    track.property = Property::Sprite;
    track.field = name;
    // A curve holds numbers, so the names go into a list beside it. ReadKeys asks once for each
    // key in order, which keeps sprites[i] with key i: in "0:face-awake 1.2:face-blink" the key at
    // 1.2 has sprites[1].
    track.curve = ReadKeys(text, [&](const std::string& sprite) {
      track.sprites.push_back(sprite);
      return 0.0f;
    });
  } else if (name == "active") {
    track.property = Property::Active;
    track.curve = ReadKeys(text, [](const std::string& truth) { return Data(truth).GetBool() ? 1.0f : 0.0f; });
  } else {
    track.property = Property::Field;
    const size_t dot = name.find('.');
    if (name == "fill") {
      // No component is named here, so the first one with this field is meant.
      track.field = "fillAmount";
    } else if (dot != name.npos) {
      // "LoadingWheel.frame" splits at the first dot into the component and its field.
      track.component = name.substr(0, dot);
      track.field = name.substr(dot + 1);
    } else {
      throw FormatError("a clip can't move " + name);
    }
    track.curve = ReadKeys(text, [](const std::string& value) {
      // Fields may be bools too, which the curve holds as 1 and 0.
      return value == "true" ? 1.0f : value == "false" ? 0.0f : static_cast<float>(Data(value).Number());
    });
  }
  tracks.push_back(std::move(track));
}

void ReadPart(const Data& part, Clip& clip) {
  // Node and absolute are looked up before the loop, since they hold for all tracks of the part
  // wherever they stand among its attributes.
  Track common;
  if (const Data* node = part.Find("node")) common.node = node->Text();
  if (const Data* absolute = part.Find("absolute")) common.absolute = absolute->GetBool();
  // The three axes of a turn share one track, so they are gathered across the loop and added after
  // it.
  Track turn = common;
  turn.property = Property::Turn;
  for (const auto& [name, value] : part.Fields()) {
    if (name == "node" || name == "absolute") continue;
    Curve* turned = name == "turn" ? &turn.curve : name == "turnX" ? &turn.aboutX : nullptr;
    if (name == "turnY") turned = &turn.aboutY;
    if (turned) {
      *turned = Curve::Parse(value.Text());
    } else {
      ReadTrack(name, value.Text(), common, clip.tracks);
    }
  }
  if (!turn.curve.keys.empty() || !turn.aboutX.keys.empty() || !turn.aboutY.keys.empty()) {
    clip.tracks.push_back(std::move(turn));
  }
}

[[maybe_unused]] const AssetKind kClips = AssetKind::Of<Clip>({"clip"}, Clip::Read);

}  // namespace

// The span points into `data` and copies nothing, so `data` must outlive it. An element that comes
// once isn't stored as a list and gives a span of one.
std::span<const Data> Entries(const Data& data, std::string_view name) {
  const Data* found = data.Find(name);
  if (!found) return {};
  if (found->IsList()) return found->Items();
  return {found, 1};
}

std::shared_ptr<const Clip> Clip::From(const Data& data) {
  const auto clip = std::make_shared<Clip>();
  if (const Data* name = data.Find("name")) clip->name = name->Text();
  if (const Data* loop = data.Find("loop")) clip->loop = loop->GetBool();
  for (const Data& part : Entries(data, "part")) ReadPart(part, *clip);
  for (const Data& event : Entries(data, "event")) {
    const Data *at = event.Find("at"), *call = event.Find("call");
    if (!at || !call) throw FormatError("an event needs its time (at) and what it calls (call)");
    clip->events.push_back({static_cast<float>(at->Number()), call->Text()});
  }
  // Stable, so that events at the same time keep the order in which they are written.
  std::stable_sort(clip->events.begin(), clip->events.end(),
                   [](const Event& a, const Event& b) { return a.time < b.time; });
  for (const Track& track : clip->tracks) {
    // The longest curve sets the length, the other axes of a turn included.
    clip->length = std::max({clip->length, track.curve.Length(), track.aboutX.Length(), track.aboutY.Length()});
  }
  if (!clip->events.empty()) clip->length = std::max(clip->length, clip->events.back().time);
  if (const Data* length = data.Find("length")) {
    // A given length can extend the clip but not cut it: with curves up to 0.8 and an event at 1,
    // "0.5" leaves 1 and "2" makes 2.
    clip->length = std::max(clip->length, static_cast<float>(length->Number()));
  }
  return clip;
}

std::shared_ptr<const Clip> Clip::Read(std::string name, std::string_view xml) {
  Data data = ReadXml(xml);
  // A file without attributes or parts isn't a record. It becomes an empty one, so that a name can
  // be added.
  if (!data.IsRecord()) data = Data::Members{};
  // A name written in the file goes before the one it was loaded under.
  if (!data.Find("name")) data.Add("name", name);
  return From(data);
}

void ValueOf<ClipRef>::Read(ClipRef& value, const Data& data, const Names*) {
  // An empty name leaves it at none, which is allowed. A name that the library doesn't know
  // throws.
  value = nullptr;
  if (data.IsRecord()) {
    value = Clip::From(data);
  } else if (const std::string name = data.Text(); !name.empty()) {
    value = Library::Find<Clip>(name);
    if (!value) throw MissingError("no clip " + name);
  }
}

}  // namespace Corvana::Engine
