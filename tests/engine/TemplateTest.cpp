/*
 * Checks that XML templates become trees of nodes with components, and that what can't be resolved
 * is listed while the rest is still made. The fixture's constructor opens a Partials source in the
 * Library, which answers for the partial "bell" that the templates use as an element. Table and
 * Bell are small components whose described fields are filled from XML and whose operation is
 * called through a Call. Each test reads a template first, looks at its problems and then makes
 * nodes of it where it needs them.
 */
#include <map>

#include "engine/assets/Library.h"
#include "engine/scene/Call.h"
#include "engine/scene/Template.h"
#include "tests/engine/EngineTest.h"
#include "tests/engine/TestErrors.h"

namespace Corvana::Engine {
namespace {

struct Partials : AssetSource {
  std::map<std::string, std::string, std::less<>> texts;
  // The kind is compared as well as the name, so "bell" asked for as another kind of asset gives
  // null, like an unknown name. Each call builds a new Partial from the stored text.
  std::shared_ptr<const void> Load(const std::type_info& kind, std::string_view name) override {
    const auto found = texts.find(name);
    if (kind != typeid(Partial) || found == texts.end()) return nullptr;
    return std::make_shared<const Partial>(found->second);
  }
};

struct Guest {
  std::string name;
  // A record that leaves the attribute out keeps this value, as Ada does below.
  float hunger = 0.5f;
  static void Describe(Binder& b) { FIELDS(Guest, name, hunger); }
};

class Table : public Component {
 public:
  static void Describe(Binder& b) {
    FIELDS(Table, lamp, guests, chairs, colour);
    OPERATIONS(Table, Serve);
  }
  void Serve(int plates) { served += plates; }

  Ref<Node> lamp;
  std::vector<Guest> guests;
  std::vector<Ref<Node>> chairs;
  Colour colour;
  // Left out of FIELDS, so that only Serve changes it.
  int served = 0;
};
COMPONENT(Table)

class Bell : public Component {
 public:
  static void Describe(Binder& b) { FIELDS(Bell, ring); }
  Call ring;
};
COMPONENT(Bell)

class TemplateTest : public EngineTest {
 protected:
  TemplateTest() {
    auto partials = std::make_shared<Partials>();
    // The attributes of the partial are its parameters with their defaults: a use that sets none
    // gets "low-clapper" but no "writing", as its `if` is empty. The children of a use go into the
    // node marked inside, so "knot" ends up under "rope".
    partials->texts["bell"] = R"xml(
      <partial call="" tone="low" clapper="true">
        <node size="80 80" anchor="top right">
          <Bell ring="{call}"/>
          <node name="{tone}-clapper" if="{clapper}"/>
          <node name="writing" if="{call}"/>
          <node name="rope" inside="true"/>
        </node>
      </partial>)xml";
    Library::Open(partials);
  }
};

TEST_F(TemplateTest, MakesNodesComponentsRecordsAndReferences) {
  const auto made = Template::Read("room", R"xml(
    <node size="720 1280">
      <Table lamp="lamp" chairs="a, hall/b" colour="red-light">
        <guests name="Ada"/>
        <guests name="Bo" hunger="0.9"/>
      </Table>
      <node name="hall"><node name="a"/><node name="b"/><node name="lamp" at="1 2" turn="90" scale="2"/></node>
      <bell name="door" call="Serve(3)" at="-10 -10"><Bell on="false"/><node name="knot"/></bell>
      <bell clapper="false"/>
      <bell name="gate" anchor="bottom wide"/>
    </node>)xml");
  // Compared with an empty list rather than by size, so that a failure prints the problems.
  EXPECT_EQ(made->Problems(), std::vector<std::string>{});
  Node& room = made->Make();
  const Table& table = *room.Get<Table>();
  EXPECT_EQ(table.lamp, room.At("hall/lamp"));
  EXPECT_EQ(table.lamp->Position(), (Vec3{1, 2, 0}));
  EXPECT_EQ(table.chairs.at(1), room.At("hall/b"));
  EXPECT_EQ(table.guests.at(0).hunger, 0.5f);
  EXPECT_EQ(table.guests.at(1).name, "Bo");
  Node& door = *room.At("door");
  // The room is 720 by 1280 around its middle, so its top right corner is at 360, 640, and the
  // use's -10 -10 leads to 350, 630.
  EXPECT_EQ(door.WorldPosition(), (Vec3{350, 630, 0})) << "the use's place, at the partial's anchor";
  EXPECT_NE(door.At("low-clapper"), nullptr);
  EXPECT_NE(door.At("rope/knot"), nullptr);
  EXPECT_EQ(room.At("bell/low-clapper"), nullptr);
  EXPECT_EQ(room.At("bell/writing"), nullptr) << "its parameter is empty";
  EXPECT_EQ(room.At("gate")->Size(), (Vec2{720, 80})) << "as wide as the room, as high as the partial";
  EXPECT_FALSE(door.Get<Bell>()->IsOn());
  door.Get<Bell>()->ring();
  EXPECT_EQ(table.served, 3) << "the copy's bell calls the copy's table";
}

TEST_F(TemplateTest, TellsWhatItCannotResolve) {
  // Lines are matched when they are logged, so both expectations must stand before the templates
  // are read.
  ExpectError("template broken");
  ExpectError("template torn");
  const auto made = Template::Read("broken", R"xml(
    <node colour="red">
      <Table lamp="moon" colour="reddish" legs="4"/>
      <Chair/>
      <gong/>
      <bell pitch="3" call="Dance"/>
    </node>)xml");
  // The eight are the node's colour, the lamp, the table's colour, legs, Chair, gong, pitch and
  // the call of Dance.
  EXPECT_EQ(made->Problems().size(), 8u) << testing::PrintToString(made->Problems());
  EXPECT_NE(made->Make().Get<Table>(), nullptr) << "the rest is there all the same";
  EXPECT_EQ(Template::Read("torn", "<node><node>")->Problems().size(), 1u);
}

}  // namespace
}  // namespace Corvana::Engine
