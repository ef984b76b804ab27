// Templates: trees of nodes written as text, one file each. The file's name is the template's name.
//
//   <screen>                                                       a shared partial, see below
//     <ScreenSplashBehaviour baseCanvasGroup="." spinner="wheel"/>   a capital begins a component of the node around it
//     <image name="wheel" at="0 -200" sprite="loading-spinner"/>
//     <button name="playButton" text="play" click="OnClickPlay"/>
//     <node name="sparks" at="0 0 1" scale="2" active="false"/>      a plain node
//   </screen>
//
// Every node takes
//   name     its own name (else that of its element)      at       its position; a box counts it from its anchors
//   active   "false": made inactive                        turn     degrees about z, or about all three axes
//   size     a box of this size                            scale    one factor, or two, or three
//   anchor   where the box hangs: "top left", "bottom",    pivot    the point of the box that is its position,
//            "centre"; "wide" and "tall" stretch it,                 "0.5 0.5" by default, or words as for anchor
//            "all" both ways; `size` is then what it has more than its parent
//
// A component's attributes are its described fields; a record, or one entry of a list, is an element below it.
// References are paths from the node ("panel/title", "."); a first name that isn't there is looked for further below,
// then in the whole template. One that is left out or empty is a problem, unless its class declares it an
// OptionalField.
//
// A partial is a template with parameters, used as an element by its name. Its file says <partial text="" look="green">
// with the defaults around one node, and {text} or {look} wherever they go. What a use says of the node itself (name,
// at, size ...) replaces what the partial says (where it stretches the box, the partial's size doesn't count); its
// components add to the partial's, its nodes come into the partial's node marked inside="true", else below its top
// node. A node with an empty or "false" `if` is left out.
#pragma once

#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/scene/Node.h"

namespace Corvana::Engine {

class Template {
 public:
  // Reads a template's text. What can't be understood or found is reported in Problems() and in the log; the rest is
  // made.
  static std::shared_ptr<const Template> Read(std::string name, std::string_view xml);
  ~Template();

  const std::string& Name() const { return name; }
  Node& Make() const { return original->Copy(); }
  const Node& Original() const { return *original; }
  const std::vector<std::string>& Problems() const { return problems; }

 private:
  Template() = default;
  std::string name;
  Ref<Node> original;  // inactive: it is never created, only copied
  std::vector<std::string> problems;
};

// An XML text as data: attributes and elements are members, elements of the same name a list. This is how a component's
// records are read; other assets may be written the same way. Throws FormatError.
Data ReadXml(std::string_view xml);

// The text of a shared partial; what reads templates finds it in the library under the partial's name.
struct Partial {
  std::string xml;
};

}  // namespace Corvana::Engine
