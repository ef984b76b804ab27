/*
 * Collects shapes and sprites from files and lists, then draws a sprite as one self-contained SVG.
 * Lists are unfolded while they are read, so that each sprite has its final name, shape name and
 * parameters before anything is drawn. Draw hands a sprite's source to a Composer, which parses
 * it, fills in the tokens and replaces each <shape> by the shape's own drawing, going down as deep
 * as shapes contain shapes. Shape names are looked up at that point, so all shapes must have been
 * added before the first Draw, in whatever order.
 */
#include "Drawings.h"

#include <algorithm>
#include <charconv>
#include <fstream>
#include <optional>
#include <pugixml.hpp>
#include <set>
#include <sstream>

#include "engine/base/Errors.h"
#include "engine/base/Palette.h"

namespace Corvana::Pack {
namespace fs = std::filesystem;
using Engine::FormatError;

namespace {

// Ends the recursion of a shape that contains itself, directly or through others: the 33rd level
// fails.
constexpr int kDeepestShape = 32;

std::string ReadText(const fs::path& file) {
  std::ifstream stream(file, std::ios::binary);
  if (!stream) throw FormatError(file.string() + ":1: can't be read");
  std::ostringstream text;
  text << stream.rdbuf();
  return std::move(text).str();
}

[[noreturn]] void Fail(const std::string& file, int line, const std::string& what) {
  throw FormatError(file + ":" + std::to_string(line) + ": " + what);
}

int LineAt(std::string_view text, ptrdiff_t offset) {
  const size_t end = std::min(text.size(), static_cast<size_t>(std::max<ptrdiff_t>(offset, 0)));
  return 1 + static_cast<int>(std::count(text.begin(), text.begin() + static_cast<ptrdiff_t>(end), '\n'));
}

std::optional<std::string_view> PaletteHex(std::string_view name) {
  for (const auto& [colour, hex] : Engine::Palette()) {
    if (colour == name) return hex;
  }
  return std::nullopt;
}

// The whole text has to be a number, with or without "px": "12px" gives 12, while "50%", "12em"
// and "" give nothing.
std::optional<float> ParseNumber(std::string_view text) {
  if (text.ends_with("px")) text.remove_suffix(2);
  float value = 0;
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
  if (error != std::errc() || end != text.data() + text.size()) return std::nullopt;
  return value;
}

std::vector<std::string> Words(std::string_view text) {
  std::istringstream stream{std::string(text)};
  std::vector<std::string> words;
  for (std::string word; stream >> word;) words.push_back(word);
  return words;
}

// What <shape> says of the place of the shape; everything else is a parameter.
bool IsPlacement(std::string_view attribute) {
  static const std::set<std::string_view> kPlacement = {"x",       "y",      "width",     "height", "transform",
                                                        "opacity", "filter", "clip-path", "mask",   "name"};
  return kPlacement.contains(attribute);
}

}  // namespace

// Reads pairs such as `mood=happy title="two words"`; quotes let a value hold blanks. An empty
// text gives no parameters. The messages name no place, so the callers add file and line.
Parameters ReadParameters(std::string_view text) {
  Parameters parameters;
  size_t at = 0;
  const auto skipBlanks = [&] {
    while (at < text.size() && std::isspace(static_cast<unsigned char>(text[at]))) ++at;
  };
  for (skipBlanks(); at < text.size(); skipBlanks()) {
    const size_t equals = text.find('=', at);
    const size_t blank = text.find_first_of(" \t", at);
    // An equals sign behind a blank belongs to a later pair: "big mood=happy" fails at "big".
    // Without a blank, `blank` is npos, larger than any position.
    if (equals == std::string_view::npos || equals == at || equals > blank) {
      throw FormatError("expected name=value at \"" + std::string(text.substr(at)) + "\"");
    }
    const std::string name(text.substr(at, equals - at));
    at = equals + 1;
    size_t end;
    if (at < text.size() && text[at] == '"') {
      end = text.find('"', ++at);
      if (end == std::string_view::npos) throw FormatError("the quote of " + name + " isn't closed");
    } else {
      end = std::min(text.find_first_of(" \t", at), text.size());
    }
    if (!parameters.emplace(name, text.substr(at, end - at)).second) throw FormatError(name + " is given twice");
    // Steps over the closing quote or the blank, but not past the end of the text.
    at = end < text.size() ? end + 1 : end;
  }
  return parameters;
}

// The file's name without its ending is the shape's name, and it must be unique across all
// folders.
void Drawings::AddShape(const fs::path& file) {
  const auto [other, isNew] = shapes.emplace(file.stem().string(), Source{file.string(), ReadText(file)});
  if (!isNew) Fail(file.string(), 1, "the shape is already drawn in " + other->second.file);
}

// Add goes first: it throws if the name is taken, before the drawing is stored under it.
void Drawings::AddSprite(const fs::path& file) {
  Add({file.stem().string(), file.string(), 1, "", {}, false});
  ownDrawings.emplace(file.stem().string(), Source{file.string(), ReadText(file)});
}

// A line makes a sprite, or with "each NAME:" a group of parameters for the lines below it. A
// sprite with "{each}" in its name is made once for every group so far: after "each red: tint=red
// size=2", the line "ball-{each}: ball size=3" makes ball-red with tint=red and size=3.
void Drawings::AddSpriteList(const fs::path& file) {
  std::istringstream text(ReadText(file));
  std::vector<Parameters> groups;  // the "each" lines so far
  int number = 0;
  for (std::string line; std::getline(text, line);) {
    ++number;
    // ReadParameters splits only at spaces and tabs, so the "\r" of a Windows line end would stay
    // in the last value.
    if (line.ends_with('\r')) line.pop_back();
    const size_t first = line.find_first_not_of(" \t");
    if (first == std::string::npos || line[first] == '#') continue;
    const size_t colon = line.find(':');
    const std::vector<std::string> name = Words(std::string_view(line).substr(0, colon));
    const std::string rest = colon == std::string::npos ? "" : line.substr(colon + 1);
    const std::vector<std::string> words = Words(rest);
    const bool isGroup = name.size() == 2 && name[0] == "each";
    if ((name.size() != 1 && !isGroup) || words.empty()) {
      Fail(file.string(), number, "expected \"sprite: shape name=value ...\"");
    }
    try {
      if (isGroup) {
        groups.push_back(ReadParameters(rest));
        groups.back()["each"] = name[1];
        continue;
      }
      SpriteSource sprite{name[0], file.string(), number, words[0], {}, file.extension() == ".pictures"};
      // The shape is the first word, so its first occurrence is the right one, and the parameters
      // begin behind it.
      sprite.parameters = ReadParameters(rest.substr(rest.find(words[0]) + words[0].size()));
      if (sprite.name.find("{each}") == std::string::npos) {
        AddEveryValue(std::move(sprite));
        continue;
      }
      for (const Parameters& group : groups) {
        SpriteSource member = sprite;
        member.parameters.insert(group.begin(), group.end());  // what the sprite's own line says goes first
        AddEveryValue(std::move(member));
      }
    } catch (const FormatError& error) {
      // Errors from Fail already begin with this file and its line; those of ReadParameters get
      // them here.
      if (std::string_view(error.what()).starts_with(file.string())) throw;
      Fail(file.string(), number, error.what());
    }
  }
}

// "mood=happy|sad" stands for two sprites, whose names and shapes say which by "{mood}".
void Drawings::AddEveryValue(SpriteSource sprite) {
  // Splits the first parameter that has several values and leaves the others to the recursion, so
  // two parameters of two values each make four sprites. The return keeps the unsplit sprite
  // itself from being added.
  for (const auto& [name, values] : sprite.parameters) {
    if (values.find('|') == std::string::npos) continue;
    std::istringstream list(values);
    for (std::string value; std::getline(list, value, '|');) {
      SpriteSource one = sprite;
      one.parameters[name] = value;
      AddEveryValue(std::move(one));
    }
    return;
  }
  for (std::string* text : {&sprite.name, &sprite.shape}) {
    for (size_t at = text->find('{'); at != std::string::npos; at = text->find('{', at)) {
      const size_t end = text->find('}', at);
      const auto value = sprite.parameters.find(text->substr(at + 1, end - at - 1));
      // Without a closing brace the lookup above has taken the rest of the text as the name; this
      // has to fail before `end` is used to replace anything.
      if (end == std::string::npos || value == sprite.parameters.end()) {
        Fail(sprite.file, sprite.line, "there is no parameter for " + text->substr(at));
      }
      text->replace(at, end + 1 - at, value->second);
      // Goes on behind the inserted value, so braces within a value are not filled in again.
      at += value->second.size();
    }
  }
  Add(std::move(sprite));
}

// The index noted is the one that push_back is about to give the sprite. It stays right as the
// list grows.
void Drawings::Add(SpriteSource sprite) {
  const auto [other, isNew] = spritesByName.emplace(sprite.name, sprites.size());
  if (!isNew) {
    const SpriteSource& first = sprites[other->second];
    Fail(sprite.file, sprite.line,
         "sprite " + sprite.name + " is already made in " + first.file + ":" + std::to_string(first.line));
  }
  sprites.push_back(std::move(sprite));
}

const SpriteSource* Drawings::FindSprite(std::string_view name) const {
  const auto found = spritesByName.find(name);
  return found == spritesByName.end() ? nullptr : &sprites[found->second];
}

// Puts one drawing together: walks its elements, replaces the tokens, and draws the shapes in place.
class Composer {
 public:
  explicit Composer(const Drawings& drawings) : drawings(drawings) {}

  // Works on two trees: the parsed one stays as it was read, and its copy in `result` is changed.
  // Errors are reported at nodes of the parsed one, since copied nodes no longer know their place
  // in the file.
  Drawing Compose(const Drawings::Source& source, const Parameters& parameters) {
    pugi::xml_document result;
    Page page = Open(source, parameters, "");
    pugi::xml_node root = result.append_copy(page.root);
    Finish(page, page.root, root);
    // Has to come after Finish, because the viewBox and the sizes may hold tokens.
    const Rect box = BoxOf(page, root);
    // Without a viewBox an SVG isn't scaled when it is shown at another size. Width 40 and height
    // 20 give "0 0 40 20".
    if (!root.attribute("viewBox")) {
      root.append_attribute("viewBox") = ("0 0 " + Number(box.width) + " " + Number(box.height)).c_str();
    }
    Drawing drawing;
    drawing.width = SizeOf(page, root, "width", box.width);
    drawing.height = SizeOf(page, root, "height", box.height);
    if (const auto pivot = Numbers(page, root, "data-pivot", 2)) drawing.pivot = {(*pivot)[0], (*pivot)[1]};
    // The order is left, right, top, bottom. Opposite borders may meet, but not overlap.
    if (const auto borders = Numbers(page, root, "data-borders", 4)) {
      drawing.left = (*borders)[0], drawing.right = (*borders)[1];
      drawing.top = (*borders)[2], drawing.bottom = (*borders)[3];
      if (drawing.left + drawing.right > drawing.width || drawing.top + drawing.bottom > drawing.height) {
        Fail(source.file, LineAt(source.text, page.root.offset_debug()), "the borders are wider than the drawing");
      }
    }
    // Removed first, so that the attribute is there just once.
    root.remove_attribute("preserveAspectRatio");
    root.append_attribute("preserveAspectRatio") = "none";  // it fills its whole pixels
    std::ostringstream svg;
    result.save(svg, "", pugi::format_raw);
    drawing.svg = std::move(svg).str();
    return drawing;
  }

 private:
  struct Rect {
    float x = 0, y = 0, width = 0, height = 0;
  };
  // A file that is being drawn, with what its tokens stand for.
  struct Page {
    // Only referred to: the source has to outlive the page.
    const Drawings::Source& source;
    // On the heap, so that `root`, which points into it, stays valid when the page is moved.
    std::unique_ptr<pugi::xml_document> document;
    pugi::xml_node root;
    Parameters parameters;
    // As they are written in the file, without the prefix.
    std::set<std::string> ids;
    std::string prefix;  // of its ids, so that two shapes in one drawing never share one
  };

  // Writes a point whatever the locale; a decimal comma would change the meaning of an SVG
  // attribute.
  static std::string Number(float value) {
    char text[32];
    return std::string(text, std::to_chars(text, text + sizeof text, value).ptr);
  }

  [[noreturn]] static void FailAt(const Page& page, pugi::xml_node node, const std::string& what) {
    Fail(page.source.file, LineAt(page.source.text, node.offset_debug()), what);
  }

  // Parses a source and settles its parameters: what is given replaces the defaults. With
  // data-defaults "mood=happy size=1" and a given size=2, mood stays happy and size is 2.
  static Page Open(const Drawings::Source& source, const Parameters& given, std::string prefix) {
    Page page{source, std::make_unique<pugi::xml_document>(), {}, {}, {}, std::move(prefix)};
    // Text of blanks alone is normally dropped; this keeps it where it is all that an element
    // holds, as in <tspan> </tspan>.
    const auto parsed = page.document->load_buffer(source.text.data(), source.text.size(),
                                                   pugi::parse_default | pugi::parse_ws_pcdata_single);
    if (!parsed) Fail(source.file, LineAt(source.text, parsed.offset), parsed.description());
    page.root = page.document->child("svg");
    if (!page.root) Fail(source.file, 1, "there is no <svg>");
    try {
      page.parameters = ReadParameters(page.root.attribute("data-defaults").value());
    } catch (const FormatError& error) {
      FailAt(page, page.root, error.what());
    }
    for (const auto& [name, value] : given) page.parameters[name] = value;
    CollectIds(page.root, page.ids);
    return page;
  }

  static void CollectIds(pugi::xml_node node, std::set<std::string>& ids) {
    if (const auto id = node.attribute("id")) ids.insert(id.value());
    for (const pugi::xml_node child : node.children()) CollectIds(child, ids);
  }

  // Replaces "{name}" by the parameter of that name. A token on its own then becomes a colour where it names one; a
  // token within another, or in what is handed to a shape, stays the word that it is.
  static std::string Fill(const Page& page, pugi::xml_node node, std::string_view text, bool asColours) {
    std::string result;
    for (size_t at = 0; at < text.size();) {
      if (text[at] != '{') {
        result += text[at++];
        continue;
      }
      size_t end = at + 1;
      // Counts the braces to find the one that closes this token, as tokens may be nested. In
      // "{ring-{size}}" with size=big the inner one is filled first, and then "ring-big" is looked
      // up.
      for (int depth = 1; end < text.size(); ++end) {
        if (text[end] == '{') ++depth;
        if (text[end] == '}' && --depth == 0) break;
      }
      if (end >= text.size()) FailAt(page, node, "a { without its } in \"" + std::string(text) + "\"");
      const std::string name = Fill(page, node, text.substr(at + 1, end - at - 1), false);
      const auto parameter = page.parameters.find(name);
      // A parameter goes before a colour of the same name, and its value may name a colour in
      // turn. A word that is neither is an error, so that a misspelt token doesn't reach the
      // drawing.
      const bool isGiven = parameter != page.parameters.end();
      const std::string word = isGiven ? parameter->second : name;
      const auto hex = PaletteHex(word);
      if (!isGiven && !hex) FailAt(page, node, "{" + name + "} is neither a parameter nor a colour");
      result += asColours && hex ? std::string(*hex) : word;
      at = end + 1;
    }
    return result;
  }

  // References within the file follow its ids.
  static std::string FollowIds(const Page& page, pugi::xml_node node, std::string_view attribute, std::string value) {
    const bool isLink = attribute == "href" || attribute == "xlink:href";
    if (isLink && !value.starts_with('#')) FailAt(page, node, "a drawing can't show another file: " + value);
    // With the prefix "s2-", "url(#glow)" becomes "url(#s2-glow)" and a link "#glow" becomes
    // "#s2-glow". A value may hold several url(#...), but a link is one reference as a whole.
    for (size_t at = isLink ? 0 : value.find("url(#"); at != std::string::npos; at = value.find("url(#", at)) {
      at += isLink ? 1 : 5;
      const std::string id = value.substr(at, isLink ? std::string::npos : value.find(')', at) - at);
      if (!page.ids.contains(id)) FailAt(page, node, "there is no id \"" + id + "\" in this drawing");
      value.insert(at, page.prefix);
      if (isLink) break;
    }
    return value;
  }

  // Walks the parsed tree and its copy in step, so both must have the same children on entry.
  // Texts and attributes are read from either but written to the copy.
  void Finish(const Page& page, pugi::xml_node original, pugi::xml_node copy) {
    for (pugi::xml_attribute attribute : copy.attributes()) {
      const std::string_view name = attribute.name();
      // Tokens in an id are not filled in, which matches CollectIds: it notes the ids as written.
      if (name == "id") {
        attribute.set_value((page.prefix + attribute.value()).c_str());
      } else if (name != "data-defaults") {
        attribute.set_value(FollowIds(page, original, name, Fill(page, original, attribute.value(), true)).c_str());
      }
    }
    if (std::string_view(original.name()) == "style") return;  // its braces are its own
    pugi::xml_node next;
    for (pugi::xml_node from = original.first_child(), to = copy.first_child(); from;
         from = from.next_sibling(), to = next) {
      next = to.next_sibling();
      if (from.type() == pugi::node_pcdata) {
        to.set_value(Fill(page, original, from.value(), true).c_str());
      } else if (std::string_view(from.name()) == "shape") {
        // The element's attributes and children are not finished here: DrawShape reads the
        // attributes from the original and drops the children.
        DrawShape(page, from, to);
      } else if (from.type() == pugi::node_element) {
        Finish(page, from, to);
      }
    }
  }

  // Turns a <shape> into a group that holds the shape's drawing.
  void DrawShape(const Page& page, pugi::xml_node original, pugi::xml_node group) {
    const std::string name = Fill(page, original, original.attribute("name").value(), false);
    const auto shape = drawings.shapes.find(name);
    if (shape == drawings.shapes.end()) FailAt(page, original, "there is no shape \"" + name + "\"");
    // Counted up on entry and down at the end, so it tells how deep shapes are nested at the
    // moment, not how many there are.
    if (++depth > kDeepestShape) FailAt(page, original, "shape " + name + " contains itself");

    Parameters parameters;
    std::map<std::string_view, std::string> place;
    for (const pugi::xml_attribute attribute : original.attributes()) {
      // Placement belongs to the page around the shape, so its references follow that page's ids.
      // All other attributes are handed inwards as plain words, and the shape's own tokens turn
      // them into colours.
      if (IsPlacement(attribute.name())) {
        place[attribute.name()] =
            FollowIds(page, original, attribute.name(), Fill(page, original, attribute.value(), true));
      } else {
        parameters[attribute.name()] = Fill(page, original, attribute.value(), false);
      }
    }
    const auto number = [&](const char* key) -> std::optional<float> {
      if (!place.contains(key)) return std::nullopt;
      const auto value = ParseNumber(place[key]);
      if (!value) FailAt(page, original, std::string(key) + " is no number: " + place[key]);
      return value;
    };

    // The count doesn't go down again: a shape that is drawn twice gets "s1-" and "s2-", and the
    // ids of the two stay apart.
    const Page inner = Open(shape->second, parameters, "s" + std::to_string(++count) + "-");
    group.set_name("g");
    group.remove_attributes();
    group.remove_children();
    for (const char* key : {"opacity", "filter", "clip-path", "mask"}) {
      if (place.contains(key)) group.append_attribute(key) = place[key].c_str();
    }
    pugi::xml_node drawn = group.append_copy(inner.root);
    // Fills the shape's tokens and draws the shapes within it, before its box and sizes are read
    // below.
    Finish(inner, inner.root, drawn);
    const Rect box = BoxOf(inner, drawn);
    const auto width = number("width"), height = number("height");
    const float naturalWidth = SizeOf(inner, drawn, "width", box.width);
    const float naturalHeight = SizeOf(inner, drawn, "height", box.height);
    // One side alone keeps the proportions: for a natural size of 40 by 20, width=80 makes the
    // height 20 * 80 / 40 = 40. Both together may stretch the shape, and with neither it keeps its
    // natural size.
    const float w = width ? *width : height ? naturalWidth * *height / naturalHeight : naturalWidth;
    const float h = height ? *height : width ? naturalHeight * *width / naturalWidth : naturalHeight;
    // Takes effect from right to left: the corner of the box goes to 0,0, then come the scale, the
    // place and the element's own transform. The viewBox "10 10 40 20" with x=5 and width=80 gives
    // "translate(5 0) scale(2 2) translate(-10 -10)", which takes the corner 10,10 to 5,0 and the
    // far corner 50,30 to 85,40.
    const std::string transform = place["transform"] + " translate(" + Number(number("x").value_or(0)) + " " +
                                  Number(number("y").value_or(0)) + ") scale(" + Number(w / box.width) + " " +
                                  Number(h / box.height) + ") translate(" + Number(-box.x) + " " + Number(-box.y) + ")";
    group.append_attribute("transform") = transform.c_str();
    // A nested <svg> would set up a viewport of its own, on top of the transform that already
    // places and scales the shape.
    drawn.set_name("g");
    for (const char* key :
         {"xmlns", "xmlns:xlink", "width", "height", "viewBox", "data-defaults", "data-borders", "data-pivot"}) {
      drawn.remove_attribute(key);
    }
    --depth;
  }

  // The area that the drawing shows, in its own units.
  static Rect BoxOf(const Page& page, pugi::xml_node root) {
    if (const auto box = Numbers(page, root, "viewBox", 4)) {
      if ((*box)[2] <= 0 || (*box)[3] <= 0) FailAt(page, page.root, "the viewBox is empty");
      return {(*box)[0], (*box)[1], (*box)[2], (*box)[3]};
    }
    // With no viewBox both sides must be given: the 0 for a missing one makes SizeOf fail.
    return {0, 0, SizeOf(page, root, "width", 0), SizeOf(page, root, "height", 0)};
  }

  // `otherwise` stands in for a missing attribute only. One that is there but is no number, such
  // as "100%", is an error. The result is above 0, so callers may divide by it.
  static float SizeOf(const Page& page, pugi::xml_node root, const char* side, float otherwise) {
    const auto attribute = root.attribute(side);
    const auto size = attribute ? ParseNumber(attribute.value()) : otherwise;
    if (!size || *size <= 0) FailAt(page, page.root, std::string("the drawing needs a ") + side);
    return *size;
  }

  // Gives nothing if the attribute is missing, and fails if the count is wrong. Commas and blanks
  // both separate: "0,0 40,20" is four numbers.
  static std::optional<std::vector<float>> Numbers(const Page& page, pugi::xml_node root, const char* name,
                                                   size_t count) {
    const auto attribute = root.attribute(name);
    if (!attribute) return std::nullopt;
    std::string text = attribute.value();
    std::replace(text.begin(), text.end(), ',', ' ');
    std::vector<float> numbers;
    for (const std::string& word : Words(text)) {
      if (const auto value = ParseNumber(word)) numbers.push_back(*value);
    }
    if (numbers.size() != count) {
      FailAt(page, page.root, std::string(name) + " needs " + std::to_string(count) + " numbers");
    }
    return numbers;
  }

  const Drawings& drawings;
  int depth = 0;
  int count = 0;
};

// Each call has a Composer of its own, so depth and count start at 0 and the ids don't depend on
// what was drawn before.
Drawing Drawings::Draw(const SpriteSource& sprite) const {
  if (sprite.shape.empty()) return Composer(*this).Compose(ownDrawings.at(sprite.name), sprite.parameters);
  const auto shape = shapes.find(sprite.shape);
  if (shape == shapes.end()) Fail(sprite.file, sprite.line, "there is no shape \"" + sprite.shape + "\"");
  // Puts the sprite's line in front of an error from within the shape, so that the message names
  // both the list and the drawing.
  try {
    return Composer(*this).Compose(shape->second, sprite.parameters);
  } catch (const FormatError& error) {
    Fail(sprite.file, sprite.line, "sprite " + sprite.name + ": " + error.what());
  }
}

}  // namespace Corvana::Pack
