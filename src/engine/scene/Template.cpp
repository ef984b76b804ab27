/*
 * Turns XML text into trees of nodes in three passes. The first writes a copy of the text in which
 * partials are replaced by their nodes, with the parameters filled in; the second makes nodes and
 * components from that copy; the third fills the components' fields, once the nodes exist that a
 * reference may name. What goes wrong is collected in a list that belongs to the template, and
 * reading goes on with the rest. Components' fields and ReadXml share one conversion from elements
 * to data, but ReadXml throws when the text can't be parsed.
 */
#include "engine/scene/Template.h"

#include <algorithm>
#include <map>
#include <pugixml.hpp>

#include "engine/assets/Bundle.h"
#include "engine/assets/Library.h"
#include "engine/base/Log.h"
#include "engine/scene/Names.h"
#include "engine/scene/Scene.h"

namespace Corvana::Engine {
namespace {

// Both are XML files; the first element tells which one it is.
bool IsPartial(const std::string& xml) {
  // Skips what may stand before the first element. A comment is skipped to its own end mark, since
  // a > or a whole element inside it doesn't count. Where an end mark is missing, at becomes npos
  // and the answer is false.
  size_t at = xml.find('<');
  while (at != xml.npos && (xml.compare(at, 2, "<!") == 0 || xml.compare(at, 2, "<?") == 0)) {
    at = xml.find('<', xml.find(xml.compare(at, 4, "<!--") == 0 ? "-->" : ">", at));
  }
  return at != xml.npos && xml.compare(at, 8, "<partial") == 0;
}

// Most templates use the same partials, so these stay once they have been read.
std::shared_ptr<const Partial> ReadPartial(const std::string& name, const std::string& xml) {
  // Reading a name again replaces its entry; whoever still holds the old partial keeps that one.
  static std::map<std::string, std::shared_ptr<const Partial>> kept;
  return IsPartial(xml) ? kept[name] = std::make_shared<const Partial>(xml) : nullptr;
}

const AssetKind kPartials = AssetKind::Of<Partial>({"xml"}, ReadPartial);
// This and ReadPartial ask the same question and take opposite answers, so a file is never both a
// partial and a template.
const AssetKind kTemplates = AssetKind::Of<Template>(
    {"xml"}, [](auto& name, auto& xml) { return IsPartial(xml) ? nullptr : Template::Read(name, xml); });

// Build reads name, expansion deals with inside and if, and Place reads the rest. A name missing
// here is reported as unknown.
constexpr std::string_view kNodeAttributes[] = {"name", "active", "at",    "turn",   "scale",
                                                "size", "anchor", "pivot", "inside", "if"};
constexpr int kDeepestPartial = 20;  // a partial that uses itself would never end

bool IsComponent(const pugi::xml_node& element) { return element.name()[0] >= 'A' && element.name()[0] <= 'Z'; }

bool IsNodeAttribute(std::string_view name) {
  return std::find(std::begin(kNodeAttributes), std::end(kNodeAttributes), name) != std::end(kNodeAttributes);
}

void SetAttribute(pugi::xml_node element, const char* name, const char* value) {
  pugi::xml_attribute attribute = element.attribute(name);
  if (!attribute) attribute = element.append_attribute(name);
  attribute.set_value(value);
}

// Where a box hangs, by words: how far along each axis its two anchors lie.
void HangBy(std::string_view words, Box& box) {
  // An axis that no word speaks of stays in the middle, and a later word replaces an earlier one
  // on the same axis. "top left" gives low = high = (0, 1); "wide bottom" gives low (0, 0) and
  // high (1, 0), stretched along x only.
  Vec2 low{0.5f, 0.5f}, high{0.5f, 0.5f};
  for (const Data& word : [&] {
         std::string list(words);
         std::replace(list.begin(), list.end(), ' ', ',');
         return SplitList(list);
       }()) {
    const std::string one = word.Text();
    if (one == "left")
      low.x = high.x = 0;
    else if (one == "right")
      low.x = high.x = 1;
    else if (one == "bottom")
      low.y = high.y = 0;
    else if (one == "top")
      low.y = high.y = 1;
    else if (one == "wide")
      low.x = 0, high.x = 1;
    else if (one == "tall")
      low.y = 0, high.y = 1;
    else if (one == "all")
      low = {0, 0}, high = {1, 1};
    else if (one != "centre")
      throw FormatError("anchor: unknown word " + one);
  }
  box.anchorMin = low;
  box.anchorMax = high;
}

// A partial's size isn't meant for a use that stretches the box: what it has more than its parent is nothing there.
void ForgetStretchedSize(pugi::xml_node node, std::string_view anchor) {
  // With the anchor "wide bottom", a partial's size of "300 80" becomes 0 by 80: as wide as the
  // parent, and still 80 high.
  Box box;
  Vec2 size;
  HangBy(anchor, box);
  ValueOf<Vec2>::Read(size, std::string(node.attribute("size").value()), nullptr);
  if (box.anchorMin.x < box.anchorMax.x) size.x = 0;
  if (box.anchorMin.y < box.anchorMax.y) size.y = 0;
  SetAttribute(node, "size", (std::to_string(size.x) + " " + std::to_string(size.y)).c_str());
}

Vec3 ReadScale(const std::string& text) {
  // A single factor scales x and y and leaves z at 1. With two, "2 3" has one space, so z is put
  // back to 1 after reading.
  if (text.find(' ') == text.npos) {
    const auto factor = static_cast<float>(Data(text).Number());
    return {factor, factor, 1};
  }
  Vec3 scale;
  ValueOf<Vec3>::Read(scale, text, nullptr);
  if (std::count(text.begin(), text.end(), ' ') < 2) scale.z = 1;
  return scale;
}

Data ReadElement(const pugi::xml_node& element) {
  // An element that has only text becomes that text; anything else becomes a record, even when it
  // is empty.
  if (!element.first_attribute() && !element.first_child().first_child() && element.text()) return element.text().get();
  Data data = Data::Members{};
  for (const pugi::xml_attribute& attribute : element.attributes()) data.Add(attribute.name(), attribute.value());
  for (const pugi::xml_node& child : element.children()) {
    // Children of one name are gathered where the first of them stands, so later ones are passed
    // over here.
    if (child.type() != pugi::node_element || child != element.child(child.name())) continue;  // each name once
    Data list;
    size_t count = 0;
    for (const pugi::xml_node& entry : element.children(child.name())) {
      list.Add(ReadElement(entry));
      ++count;
    }
    // A lone child is added as itself and not as a list of one, so a list field with a single
    // entry gets that entry bare.
    data.Add(child.name(), count == 1 ? list.Items()[0] : list);
  }
  return data;
}

// Good for one Read only: toFill holds handles into a document that is local to Read, so they are
// dead once it returns.
class Reader {
 public:
  explicit Reader(std::vector<std::string>& problems) : problems(problems) {}

  Node* Read(const std::string& name, std::string_view xml) {
    pugi::xml_document source, expanded;
    if (const auto parsed = source.load_buffer(xml.data(), xml.size()); !parsed) {
      problems.push_back(std::string(parsed.description()) + " at character " + std::to_string(parsed.offset));
      // The caller gets a node even for text that can't be parsed, so Template always has an
      // original to copy.
      return &Node::Make(name, &Scene::Inactive());
    }
    pugi::xml_node top = Expand(source.document_element(), expanded, 0);
    // The template's name replaces whatever name the top element gives itself.
    SetAttribute(top, "name", name.c_str());
    root = &Build(top, Scene::Inactive());
    // Filling waits until the whole tree is built, because a component may refer to a node that
    // comes after it in the text.
    for (const auto& [component, element] : toFill) Fill(*component, element);
    return root;
  }

 private:
  // Finds what the references of one node's components name.
  struct From : Names {
    From(Node& node, Node& root) : node(node), root(root) {}
    Node* FindNode(std::string_view path) const override {
      // Exact paths go first, from the node and then from the root. For "panel/title" the next
      // step is to search for "panel" below the node, then below the root, and to follow "title"
      // from the first one found. If that one has no "title" the result is null; other nodes named
      // "panel" aren't tried.
      if (Node* found = node.At(path)) return found;
      const size_t slash = path.find('/');
      if (slash != path.npos && root.At(path)) return root.At(path);
      Node* first = node.FindBelow(path.substr(0, slash));
      if (!first) first = root.FindBelow(path.substr(0, slash));
      return first && slash != path.npos ? first->At(path.substr(slash + 1)) : first;
    }
    std::shared_ptr<const void> FindAsset(const std::type_info& kind, std::string_view name) const override {
      return Library::Find(kind, name);
    }
    Node& node;
    Node& root;
  };

  // Turns a GameError into a problem, so that one bad value doesn't end the reading. What the
  // action did before it threw stays done.
  template <class Do>
  void Try(const std::string& where, Do action) {
    try {
      action();
    } catch (const GameError& error) {
      problems.push_back(where + ": " + error.what());
    }
  }

  // Writes the element into `out` with all partials replaced by what they stand for.
  pugi::xml_node Expand(const pugi::xml_node& element, pugi::xml_node out, int depth) {
    if (std::string_view(element.name()) != "node") return ExpandPartial(element, out, depth);
    pugi::xml_node node = out.append_child("node");
    for (const pugi::xml_attribute& attribute : element.attributes()) {
      if (!IsNodeAttribute(attribute.name()))
        problems.push_back(Where(element) + "unknown attribute " + attribute.name());
      node.append_copy(attribute);
    }
    ExpandChildren(element, node, node, depth);
    return node;
  }

  // Replaces one use of a partial by the partial's node and returns that node, so the caller can
  // go on changing it. The partial's text is parsed anew for each use, since the use's values are
  // written over the defaults in it. If the partial isn't found, can't be parsed or lies too deep,
  // an empty node takes its place.
  pugi::xml_node ExpandPartial(const pugi::xml_node& use, pugi::xml_node out, int depth) {
    const auto partial = Library::Find<Partial>(use.name());
    pugi::xml_document source;
    if (!partial || depth == kDeepestPartial || !source.load_string(partial->xml.c_str())) {
      problems.push_back(Where(use) + "no partial " + use.name());
      return out.append_child("node");
    }
    const pugi::xml_node whole = source.document_element();
    for (const pugi::xml_attribute& attribute : use.attributes()) {
      if (pugi::xml_attribute parameter = whole.attribute(attribute.name())) {
        parameter.set_value(attribute.value());
      } else if (!IsNodeAttribute(attribute.name())) {
        problems.push_back(Where(use) + "the partial has no parameter " + attribute.name());
      }
    }
    pugi::xml_node inner = whole.first_child();
    while (inner && inner.type() != pugi::node_element) inner = inner.next_sibling();
    // Must come before Expand, which tests if and passes values on to inner partials. With
    // if="{text}" and an empty text the child is left out; with the text "Play" it stays.
    FillIn(inner, whole);
    pugi::xml_node node = Expand(inner, out, depth + 1);
    if (!node.attribute("name")) SetAttribute(node, "name", use.name());
    // Has to happen before the use's attributes are copied, while size is still the partial's own.
    if (use.attribute("anchor") && !use.attribute("size") && node.attribute("size")) {
      Try(node.attribute("name").value(), [&] { ForgetStretchedSize(node, use.attribute("anchor").value()); });
    }
    for (const pugi::xml_attribute& attribute : use.attributes()) {
      // A name that is also a parameter has gone into the partial already, and isn't set on the
      // node a second time.
      if (IsNodeAttribute(attribute.name()) && !whole.attribute(attribute.name())) {
        SetAttribute(node, attribute.name(), attribute.value());
      }
    }
    // Only nodes below this one are searched, so an inside given to the use itself is left for the
    // partial around it. The mark found is removed, or that outer partial could take it for its
    // own.
    pugi::xml_node inside = node.find_node([](const pugi::xml_node& n) { return n.attribute("inside").as_bool(); });
    if (inside) inside.remove_attribute("inside");
    ExpandChildren(use, node, inside ? inside : node, depth);
    return node;
  }

  // Components and nodes have separate targets, because a use's components belong to the partial's
  // top node while its nodes may go further in. Text and comments are dropped, which Build relies
  // on: it makes a node of everything that isn't a component.
  void ExpandChildren(const pugi::xml_node& from, pugi::xml_node components, pugi::xml_node nodes, int depth) {
    for (const pugi::xml_node& child : from.children()) {
      if (child.type() != pugi::node_element) continue;
      if (!IsComponent(child)) {
        const std::string_view condition = child.attribute("if").value();
        if (!child.attribute("if") || (!condition.empty() && condition != "false")) Expand(child, nodes, depth);
      } else if (pugi::xml_node there = components.child(child.name())) {
        // The class is there already, so the two are merged: attributes are replaced and entries
        // are added behind the old ones. The same happens to two components of one class written
        // in one plain node.
        for (const pugi::xml_attribute& attribute : child.attributes()) {
          SetAttribute(there, attribute.name(), attribute.value());
        }
        for (const pugi::xml_node& entry : child.children()) there.append_copy(entry);
      } else {
        components.append_copy(child);
      }
    }
  }

  // Puts the parameters' values into an element of a partial and all below it.
  void FillIn(pugi::xml_node element, const pugi::xml_node& parameters) {
    const auto fill = [&](std::string text) {
      // The search goes on behind the inserted value, so braces inside a value stay as they are
      // and can't cause an endless loop. In "a{look}b" with look "red", open moves from 1 to 4, at
      // the "b". An unknown parameter is reported and replaced by nothing; a brace that is never
      // closed is left alone.
      for (size_t open = text.find('{'); open != text.npos; open = text.find('{', open)) {
        const size_t close = text.find('}', open);
        if (close == text.npos) break;
        const std::string name = text.substr(open + 1, close - open - 1);
        const pugi::xml_attribute parameter = parameters.attribute(name.c_str());
        if (!parameter) problems.push_back(Where(element) + "unknown parameter " + name);
        text.replace(open, close - open + 1, parameter.value());
        open += std::string_view(parameter.value()).size();
      }
      return text;
    };
    for (pugi::xml_attribute attribute : element.attributes()) attribute.set_value(fill(attribute.value()).c_str());
    for (pugi::xml_node child : element.children()) {
      if (child.type() == pugi::node_pcdata) child.set_value(fill(child.value()).c_str());
      FillIn(child, parameters);
    }
  }

  static std::string Where(const pugi::xml_node& element) {
    return std::string(element.name()) + " " + element.attribute("name").value() + ": ";
  }

  // Makes the node before its children, since they need it as their parent. Components are only
  // added here and noted in toFill.
  Node& Build(const pugi::xml_node& element, Node& parent) {
    Node& node = Node::Make(element.attribute("name").as_string("node"), &parent);
    Try(node.Name(), [&] { Place(element, node); });
    for (const pugi::xml_node& child : element.children()) {
      if (!IsComponent(child)) {
        Build(child, node);
      } else if (const ComponentClass* componentClass = ComponentClass::Find(child.name())) {
        toFill.emplace_back(&node.Add(*componentClass), child);
      } else {
        problems.push_back(node.Name() + ": no component class " + child.name());
      }
    }
    return node;
  }

  // Applies the attributes in a fixed order. If one throws, those before it stay applied and the
  // later ones are skipped: after a bad turn, scale and active are never read.
  static void Place(const pugi::xml_node& element, Node& node) {
    const auto text = [&](const char* name) { return std::string(element.attribute(name).value()); };
    const auto has = [&](const char* name) { return static_cast<bool>(element.attribute(name)); };
    Vec3 at;
    if (has("at")) ValueOf<Vec3>::Read(at, text("at"), nullptr);
    node.SetPosition(at);
    if (has("size") || has("anchor") || has("pivot")) {
      Box box;
      if (has("anchor")) HangBy(text("anchor"), box);
      if (has("pivot")) {
        // A pivot that starts like a number is read as two factors, otherwise as words: "top left"
        // becomes (0, 1), "right" becomes (1, 0.5).
        if (std::string_view("-.0123456789").find(text("pivot")[0]) != std::string_view::npos) {
          ValueOf<Vec2>::Read(box.pivot, text("pivot"), nullptr);
        } else {
          Box hung;
          HangBy(text("pivot"), hung);
          box.pivot = hung.anchorMin;
        }
      }
      const Vec2 stretched = box.anchorMax - box.anchorMin;
      // Without a size, a stretched axis is just as long as the parent's and any other is 100. The
      // anchor "wide" alone gives (0, 100).
      box.extra = {stretched.x > 0 ? 0.0f : 100.0f, stretched.y > 0 ? 0.0f : 100.0f};
      if (has("size")) ValueOf<Vec2>::Read(box.extra, text("size"), nullptr);
      box.place = at.Flat();
      node.SetBox(box);
    }
    if (has("turn")) {
      const std::string turn = text("turn");
      Vec3 degrees;
      if (turn.find(' ') == turn.npos) {
        degrees.z = static_cast<float>(Data(turn).Number());
      } else {
        ValueOf<Vec3>::Read(degrees, turn, nullptr);
      }
      node.SetRotation(Quaternion::Degrees(degrees));
    }
    if (has("scale")) node.SetScale(ReadScale(text("scale")));
    if (has("active")) node.SetActive(Data(text("active")).GetBool());
  }

  void Fill(Component& component, const pugi::xml_node& element) {
    const std::string where = component.Owner().Name() + "/" + element.name();
    const From names(component.Owner(), *root);
    const Data data = ReadElement(element);
    const size_t problemsBefore = problems.size();
    for (const auto& [name, value] : data.IsRecord() ? data.Fields() : Data::Members()) {
      if (name == "on") {
        // Each value has its own Try, so a component reports all its bad fields at once.
        Try(where, [&] { component.SetOn(value.GetBool()); });
      } else if (const FieldInfo* field = component.Class().binder->FindField(name)) {
        Try(where, [&] { field->read(&component, value, &names); });
      } else {
        problems.push_back(where + ": no field " + name);
      }
    }
    if (problems.size() > problemsBefore) return;  // a misspelled name is one problem, not two
    for (const FieldInfo& field : component.Class().binder->fields) {
      const std::string unset = field.findUnset ? field.findUnset(&component) : "";
      if (!unset.empty()) problems.push_back(where + ": " + unset + " is not set, and is no OptionalField");
    }
  }

  std::vector<std::string>& problems;
  std::vector<std::pair<Component*, pugi::xml_node>> toFill;
  Node* root = nullptr;
};

}  // namespace

Data ReadXml(std::string_view xml) {
  pugi::xml_document source;
  if (const auto parsed = source.load_buffer(xml.data(), xml.size()); !parsed) {
    throw FormatError(std::string(parsed.description()) + " at character " + std::to_string(parsed.offset));
  }
  // The top element's name isn't part of the result; only its content is.
  return ReadElement(source.document_element());
}

std::shared_ptr<const Template> Template::Read(std::string name, std::string_view xml) {
  // The constructor is private, so make_shared can't be used here.
  const std::shared_ptr<Template> made(new Template);
  made->name = std::move(name);
  made->original = Reader(made->problems).Read(made->name, xml);
  for (const std::string& problem : made->problems) Log::Error("template " + made->name + ": " + problem);
  return made;
}

Template::~Template() {
  // The original hangs below Scene::Inactive, so it has to be destroyed explicitly along with its
  // template.
  if (original) original->Destroy();
}

}  // namespace Corvana::Engine
