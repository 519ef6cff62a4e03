/*
 * Writes scenes, templates and data as JSON into an assets folder, loads them and checks the
 * resulting objects, the log and the order of callbacks. TakeLog and Diary::Take return what was
 * gathered since the last call and empty it, so tests call them between phases. Diary components
 * note their callbacks as "name.Call", and Diary::onCall lets a test act in the middle of one, for
 * example to load another scene during Awake.
 */
#include "engine/objects/Scenes.h"

#include <gtest/gtest.h>

#include <algorithm>

#include "AssetsFolder.h"
#include "Diary.h"
#include "Props.h"
#include "engine/data/Describe.h"
#include "engine/objects/Template.h"
#include "engine/play/Stage.h"

namespace engine {
namespace {

using namespace std::string_literals;

using Lines = std::vector<std::string>;

class ScenesTest : public testing::Test {
 protected:
  ScenesTest() : stage(Options(assets.path)) { RegisterProps(); }
  static Stage::Options Options(const std::string& folder) {
    Stage::Options options;
    options.assets = folder;
    return options;
  }
  // Finds inactive objects, too. Null means that either the object or the component is missing.
  template <class T> static T* Find(std::string_view path) {
    auto* o = Scenes::FindObject(path, Inactive::Include);
    return o ? o->Get<T>() : nullptr;
  }
  // Must be declared before `stage`, whose constructor needs the path. Members are destroyed in
  // reverse order, so the folder also outlives the stage.
  AssetsFolder assets;
  Stage stage;
  Diary::Session session;
};

TEST_F(ScenesTest, BuildsObjectsAndFieldsOfEveryKind) {
  assets.Write("data/palette.json", R"({"greens": {"leaf": "#00ff00"}})");
  assets.Write("data/soup.json", R"({"type": "Recipe", "minutes": 20})");
  // References use several forms here: "." is the object itself, "#Box" a component on it,
  // "Lamp#Lamp" a component on a child and "#Lamp:2" the second Lamp on the object. The slots are
  // given once with field names and once as a plain list.
  assets.Write("scenes/Kitchen.json", R"({"objects": [
    {"name": "Shelf", "at": [1, 2, 3], "turn": 90, "scale": 2, "layer": "Area", "tag": "Home",
     "Box": {"count": 4, "size": 2, "corner": [1, 2], "lid": 45, "color": "leaf", "fruit": "Pear", "mask": ["Area"],
             "lamp": "/Shelf/Lamp", "parts": [".", "#Box", "Lamp#Lamp", "#Lamp:2"],
             "slots": [{"at": [1, 1], "holds": "Lamp"}, [[2, 2], "."]], "price": 7, "stock": {"Pear": 2}, "floors": [[1, "first"]],
             "filling": {"type": "SweetFilling", "amount": 3, "fruit": "Pear"}, "sameFilling": {"amount": 2}, "recipe": "soup",
             "onOpen": [{"on": "Lamp", "call": "Toggle"}, {"on": "Lamp", "call": "Say", "with": "hello"}, {"on": "Lamp", "call": "SetActive"}]},
     "Lamp": [{}, {"enabled": false}],
     "children": [{"name": "Lamp", "active": false, "Lamp": {}}]}]})");
  ASSERT_TRUE(Scenes::Load("Kitchen"));
  EXPECT_EQ(stage.TakeLog(), Lines{});
  Box* box = Find<Box>("/Shelf");
  ASSERT_TRUE(box);
  SceneObject* lamp = box->Owner().Child(0);
  EXPECT_EQ(box->Position(), Vec3(1, 2, 3));
  EXPECT_NEAR(box->Owner().Angle(), 90, 1e-3f);
  // A single number scales x and y and leaves z at 1.
  EXPECT_EQ(box->Owner().LocalScale(), Vec3(2, 2, 1));
  EXPECT_EQ(box->Owner().Layer(), 2);
  EXPECT_EQ(Scenes::FindTagged("Home"), &box->Owner());
  EXPECT_EQ(box->count, 4);
  EXPECT_EQ(box->label, "box");
  EXPECT_EQ(box->color, (Color{0, 1, 0, 1}));
  EXPECT_EQ(box->fruit, Fruit::Pear);
  // "Area" is layer 2, so its mask is 1 << 2 = 4.
  EXPECT_EQ(box->mask.bits, 4u);
  EXPECT_EQ(box->lamp, lamp->Get<Lamp>());
  ASSERT_EQ(box->parts.size(), 4u);
  EXPECT_EQ(box->parts[1], box);
  EXPECT_EQ(box->parts[3], box->Owner().GetAll<Lamp>()[1]);
  EXPECT_FALSE(box->parts[3]->Enabled());
  EXPECT_EQ(box->slots[0].holds, lamp);
  EXPECT_EQ(box->slots[1].at, Vec2(2, 2));
  EXPECT_EQ(box->price, 7);
  EXPECT_EQ(box->stock.at(Fruit::Pear), 2);
  EXPECT_EQ(box->floors.at(1), "first");
  EXPECT_EQ(std::dynamic_pointer_cast<SweetFilling>(box->filling)->fruit, Fruit::Pear);
  EXPECT_EQ(box->recipe->minutes, 20);
  // Runs the three wired calls: Toggle takes no value, Say gets the "hello" from the file, and
  // SetActive gets the `true` raised here, which activates the lamp's object.
  box->onOpen.Raise(true);
  EXPECT_TRUE(box->lamp->on);
  EXPECT_EQ(box->lamp->said, "hello");
  EXPECT_TRUE(lamp->ActiveSelf());

  const Json written = ToJson(box->Owner());
  // The original goes first, so that paths in the written text can't lead to the old objects.
  DestroyNow(&box->Owner());
  SceneObject* again = MakeObject(written);
  EXPECT_EQ(stage.TakeLog(), Lines{});
  // Comparing the texts covers every described field at once, including references and wired
  // calls.
  EXPECT_EQ(ToJson(*again).Write(), written.Write());
}

TEST_F(ScenesTest, MistakesAreLoggedAndTheRestIsBuilt) {
  // Soup and stew refer to each other, so loading either one would never end without a check for
  // cycles.
  assets.Write("data/soup.json", R"({"type": "Recipe", "next": "stew"})");
  assets.Write("data/stew.json", R"({"type": "Recipe", "next": "soup"})");
  assets.Write("data/odd.json", "{\"type\":\n \"Lamp\"}");
  // The expected messages below contain line numbers counted from the first line of this text, so
  // adding or moving a line here means changing the table, too.
  assets.Write("scenes/Bad.json", R"({"objects": [
    {"name": "A", "colour": 1, "at": 3, "layer": "Sea", "children": [
      {"include": "Nowhere"}, 7], "below": {"X": {}}, "Box": {
      "count": "many",
      "size": true,
      "fruit": "Plum",
      "lamp": "/A",
      "parts": ["../C"],
      "mask": ["Sea"],
      "sise": 1,
      "slots": [{"at": [1]}, [[1, 2], null, 3]],
      "recipe": "cake",
      "filling": {"type": "Lamp"},
      "onOpen": [{"call": "Fly"}, {"on": "/B/X", "call": "Toggle"},
                 {"on": "/C#Lamp", "call": "Set", "with": "yes"}],
      "color": "mud",
      "label": "kept"}},
    {"name": "B", "template": "none", "Lamp": {"on": true, "on": false}}, {"name": "C", "Lamp": {}}]})");
  ASSERT_TRUE(Scenes::Load("Bad"));
  const Lines log = stage.TakeLog();
  struct Case { int line; const char* words; };
  for (const auto& [line, words] :
       {Case{2, "\"colour\""}, {2, "at: expected [x, y]"}, {2, "\"Sea\""}, {3, "assets/scenes/Nowhere.json: is missing"},
        {3, "expected an object"}, {3, "no object \"X\" below"}, {4, "Box.count: expected a whole number, found a text"}, {5, "Box.size"},
        {6, "Fruit has no value \"Plum\""}, {7, "Box.lamp: \"/A\" has no Lamp"}, {8, "there is no object \"../C\""}, {9, "\"Sea\""},
        {10, "no field \"sise\""}, {11, "Box.slots.at: expected [x, y]"}, {11, "more values"}, {12, "assets/data/cake.json is missing"},
        {13, "\"Lamp\" isn't a class that can be used as Filling"}, {14, "no method \"Fly\""}, {14, "no object \"/B/X\""}, {15, "Set doesn't accept this value"},
        {16, "\"mud\""}, {18, "assets/templates/none.json is missing"}, {18, "\"on\" occurs twice"}}) {
    const std::string place = "assets/scenes/Bad.json:" + std::to_string(line) + ": ";
    EXPECT_TRUE(std::ranges::any_of(log, [&](auto& l) { return l.starts_with(place) && l.find(words) != l.npos; })) << place << words;
  }
  // The table has 23 cases, so a message that is repeated or not listed fails here.
  EXPECT_EQ(log.size(), 23u) << testing::PrintToString(log);
  // This field comes after the mistakes in the same Box, so it shows that reading went on.
  EXPECT_EQ(Find<Box>("/A")->label, "kept");

  // The recipe itself still loads; the reference that closes the cycle is logged.
  EXPECT_TRUE(Resources::Load<Recipe>("soup"));
  EXPECT_NE(stage.TakeLog().at(0).find("refers to itself"), std::string::npos);
  EXPECT_FALSE(Resources::Load<Recipe>("odd"));
  EXPECT_TRUE(stage.TakeLog().at(0).starts_with("assets/data/odd.json:2: "));
}

TEST_F(ScenesTest, LoadReplacesAllObjectsExceptKeptOnes) {
  assets.Write("scenes/One.json", R"({"objects": [{"name": "one", "Diary": {}, "children": [{"name": "kept", "Diary": {}}]}]})");
  assets.Write("scenes/Two.json", R"({"objects": [{"name": "two", "Diary": {}}, {"name": "three", "Diary": {}}]})");
  ASSERT_TRUE(Scenes::Load("One"));
  SceneObject* kept = Scenes::FindObject("kept");
  // Detached first, as a child would be destroyed together with "one".
  kept->SetParent(nullptr);
  kept->KeepAcrossScenes();
  EXPECT_FALSE(Scenes::Load("two"));  // names are case-sensitive
  EXPECT_EQ(stage.TakeLog(), Lines{"assets/scenes/two.json: is missing"});
  // A failed load must leave the current scene in place.
  EXPECT_TRUE(Scenes::FindObject("one"));
  // Drops the lines from loading "One", so that the next check sees only the change of scenes.
  Diary::Take();
  Diary::onCall = [](Diary& d, const std::string& call) {
    if (d.Name() == "one" && call == "OnDestroy") {
      // Created while its scene is being destroyed, so it must vanish without an Awake. The heir,
      // made in the same moment, survives because it is kept.
      SceneObject::Create("ghost")->Add<Diary>();
      SceneObject::Create("heir")->Add<Diary>()->Owner().KeepAcrossScenes();
    }
    if (d.Name() == "two" && call == "Awake") {
      EXPECT_TRUE(Scenes::FindObject("three"));  // all objects are created before the first Awake
      EXPECT_EQ(Scenes::Active()->Name(), "Two");
    }
  };
  ASSERT_TRUE(Scenes::Load("Two"));
  // "kept" doesn't appear, as changing scenes neither disables nor wakes it again. "heir" wakes
  // before the objects of the new scene.
  EXPECT_EQ(Diary::Take(), (Lines{"one.OnDisable", "one.OnDestroy", "heir.Awake", "heir.OnEnable",
                                   "two.Awake", "two.OnEnable", "three.Awake", "three.OnEnable"}));
  stage.Step();
  EXPECT_TRUE(kept->Exists());
  EXPECT_FALSE(Scenes::FindObject("ghost", Inactive::Include));
  EXPECT_EQ(Scenes::Roots().at(2), kept);

  // With true the scene is added: "Two" stays loaded and remains the active one.
  ASSERT_TRUE(Scenes::Load("One", true));
  EXPECT_EQ(Scenes::Active()->Name(), "Two");
  EXPECT_TRUE(Scenes::SetActive("One"));
  // New objects go to the active scene, so this one disappears when "One" is unloaded below.
  EXPECT_EQ(SceneObject::Create("new")->InScene()->Name(), "One");
  Scenes::Unload("One");
  EXPECT_EQ(Scenes::Active()->Name(), "Two");
  EXPECT_FALSE(Scenes::FindObject("new"));
}

TEST_F(ScenesTest, AwakeMayLoadAnotherScene) {
  assets.Write("scenes/Boot.json", R"({"objects": [{"name": "boot", "Diary": {}}, {"name": "other", "Diary": {}}]})");
  assets.Write("scenes/Title.json", R"({"objects": [{"name": "title", "Diary": {}}]})");
  Diary::onCall = [](Diary& d, const std::string& call) {
    if (d.Name() == "boot" && call == "Awake") Scenes::Load("Title");
  };
  ASSERT_TRUE(Scenes::Load("Boot"));
  // The nested load destroys "boot" before it was enabled, so it gets OnDestroy without OnEnable
  // or OnDisable. "other" never woke and gets no call at all.
  EXPECT_EQ(Diary::Take(), (Lines{"boot.Awake", "boot.OnDestroy", "title.Awake", "title.OnEnable"}));
  EXPECT_EQ(Scenes::All().size(), 1u);
  stage.Step();
}

TEST_F(ScenesTest, LoadSoonFinishesAtTheEndOfALaterStep) {
  assets.Write("scenes/One.json", R"({"objects": [{"name": "one", "Diary": {}}]})");
  // Static, as the handler added below captures nothing and may still be registered when this
  // function has returned.
  static std::string told;
  Scenes::OnLoaded.Add([](Scene* s, bool added) { told += s->Name() + (added ? "+ " : " ") + std::to_string(Diary::lines.size()); });
  const auto load = Scenes::LoadSoon("One");
  const auto missing = Scenes::LoadSoon("Missing", true);
  // LoadSoon only starts the work, so nothing is there before the first step.
  EXPECT_FALSE(Scenes::Find("One"));
  EXPECT_TRUE(stage.RunUntil([&] { return load->done; }, 0.1f));
  EXPECT_EQ(load->progress, 1);
  // The 2 is the number of diary lines at that moment, Awake and OnEnable of "one", so OnLoaded
  // comes after both. The failed scene isn't reported.
  EXPECT_EQ(told, "One 2");
  EXPECT_TRUE(stage.RunUntil([&] { return missing->done; }, 0.1f));
  // A load that fails still becomes done; otherwise waiting for it would never end.
  EXPECT_TRUE(missing->failed);
  EXPECT_TRUE(Scenes::Find("One"));
}

TEST_F(ScenesTest, SceneFilesCanIncludeOtherFiles) {
  // The first include names one file, the second takes every file in a folder. The included
  // objects become children of "House", so their paths start with /House.
  assets.Write("scenes/House.json", R"({"objects": [{"name": "House", "children": [{"include": "House/Up"}, {"include": "House/Cellar/*"}]}, {"name": "Light", "Lamp": {}}]})");
  for (auto* name : {"Jam", "Wine"}) assets.Write("scenes/House/Cellar/"s + name + ".json", R"({"objects": [{"name": ")"s + name + R"("}]})");
  assets.Write("scenes/House/Up.json", R"({"objects": [{"name": "Bed", "Box": {"lamp": "/Light"}}, {"include": "House/Roof"}]})");
  // Roof includes Up, which includes Roof. The loop must be logged while the rest is built.
  assets.Write("scenes/House/Roof.json", R"({"objects": [{"name": "Roof"}, {"include": "House/Up"}]})");
  ASSERT_TRUE(Scenes::Load("House"));
  // The light comes after the bed and from another file, so references can't be resolved until all
  // objects exist.
  EXPECT_EQ(Find<Box>("/House/Bed")->lamp, Find<Lamp>("/Light"));
  EXPECT_TRUE(Scenes::FindObject("/House/Jam") && Scenes::FindObject("/House/Wine"));
  const auto log = stage.TakeLog();
  EXPECT_TRUE(std::ranges::any_of(log, [](auto& l) { return l.find("includes itself") != l.npos; }));
}

TEST_F(ScenesTest, TemplatesCanBeNestedAndChangedWhereUsed) {
  // The table uses the lamp template and changes it: null removes the cable, and the bulb gets a
  // new position. The scene then changes the table in turn.
  assets.Write("templates/lamp.json", R"({"name": "Lamp", "Lamp": {"on": true}, "children": [{"name": "Bulb", "Lamp": {}}, {"name": "Cable"}]})");
  assets.Write("templates/table.json", R"({"name": "Table", "scale": 2, "Box": {"count": 9, "lamp": "Lamp/Bulb", "parts": ["/Table/Lamp#Lamp"]},
    "children": [{"template": "lamp", "below": {"Cable": null, "Bulb": {"at": [0, 1], "Lamp": {"said": "x"}}}}]})");
  assets.Write("scenes/Room.json", R"({"objects": [
    {"template": "table", "name": "First", "at": [5, 0], "Box": {"label": "mine"}, "Diary": {}, "children": [{"name": "Cup"}]},
    {"template": "table", "Box": {"lamp": "/First/Lamp"}, "below": {"Lamp": {"Lamp": null}}}]})");
  ASSERT_TRUE(Scenes::Load("Room"));
  // Logged once, although the scene uses the table twice, and with the place in the template's
  // file.
  EXPECT_EQ(stage.TakeLog(), Lines{"assets/templates/table.json:2: /Table/Lamp/Bulb: Lamp: has no field \"said\""});
  Box* first = Find<Box>("/First");
  Box* second = Find<Box>("/Table");
  EXPECT_EQ(first->count, 9);
  EXPECT_EQ(first->label, "mine");
  EXPECT_EQ(first->Owner().LocalScale(), Vec3(2, 2, 1));
  // Both references were written for the name "Table", but have to lead into the renamed copy.
  EXPECT_EQ(first->lamp, Find<Lamp>("/First/Lamp/Bulb"));
  EXPECT_EQ(first->lamp->Owner().LocalPosition(), Vec3(0, 1));
  EXPECT_EQ(first->parts[0], Find<Lamp>("/First/Lamp"));
  EXPECT_TRUE(Find<Lamp>("/First/Lamp")->on);
  EXPECT_FALSE(Scenes::FindObject("/First/Lamp/Cable"));
  EXPECT_TRUE(Scenes::FindObject("/First/Cup"));
  // The label set for "First" must not leak into the template and from there into the second copy.
  EXPECT_EQ(second->label, "box");
  EXPECT_EQ(second->lamp, Find<Lamp>("/First/Lamp"));
  EXPECT_FALSE(Find<Lamp>("/Table/Lamp"));
}

class Lantern : public Lamp {
  DESCRIBED(Lantern, Lamp, "test.Lantern")
 public:
  float oil = 5;
};
void Lantern::Describe(Description& d) {
  Lamp::Describe(d);
  d("oil", oil);
}

TEST_F(ScenesTest, AComponentOfADerivedClassTakesOverFieldsAndReferences) {
  Registry::Add<Lantern>();
  // Refers to the Lamp in three ways, by a field, a list and a wired call, and each must follow
  // when a Lantern replaces it.
  assets.Write("templates/desk.json", R"({"Box": {"lamp": "Light", "parts": [".", "Light#Lamp"], "onOpen": {"on": "Light#Lamp", "call": "Toggle"}},
    "children": [{"name": "Light", "Lamp": {"on": true, "enabled": false}}]})");
  assets.Write("scenes/Room.json", R"({"objects": [
    {"template": "desk", "name": "Changed", "below": {"Light": {"Lamp": null, "Lantern": {"on": false}}}, "children": [{"template": "desk", "name": "Same"}]},
    {"template": "desk", "name": "Dark", "below": {"Light": {"Lamp": null}}}]})");
  ASSERT_TRUE(Scenes::Load("Room"));
  EXPECT_EQ(stage.TakeLog(), Lines{});
  auto* changed = Find<Box>("/Changed");
  auto* lantern = Find<Lantern>("/Changed/Light");
  EXPECT_EQ(changed->lamp, lantern);
  EXPECT_EQ(changed->parts[1], lantern);
  // "enabled" comes from the removed Lamp, while "on" is set anew in the scene and "oil" keeps its
  // default.
  EXPECT_FALSE(lantern->Enabled());
  EXPECT_FALSE(lantern->on);
  EXPECT_EQ(lantern->oil, 5);
  changed->onOpen.Raise(true);
  // Toggle turned `on` from false to true, so the wired call reached the lantern.
  EXPECT_TRUE(lantern->on);
  // The inner desk is a copy without changes and must use its own Lamp instead of the outer
  // Lantern.
  EXPECT_EQ(Find<Box>("/Changed/Same")->lamp, Find<Lamp>("/Changed/Same/Light"));
  // Nothing replaces the Lamp here, so the reference becomes null, without a message.
  EXPECT_EQ(Find<Box>("/Dark")->lamp, nullptr);
}

TEST_F(ScenesTest, ATemplateCanBeReadButNeverRuns) {
  assets.Write("templates/cup.json", R"({"name": "Cup", "Diary": {}, "Lamp": {"on": true}})");
  const auto cup = Resources::Load<Template>("cup");
  ASSERT_TRUE(cup);
  EXPECT_TRUE(cup->Get<Lamp>()->on);
  // Switching a component off and on would normally call OnDisable and OnEnable, but must stay
  // silent in a template.
  cup->Get<Diary>()->SetEnabled(false);
  cup->Get<Diary>()->SetEnabled(true);
  stage.Step();
  EXPECT_EQ(Diary::Take(), Lines{});
  EXPECT_TRUE(Scenes::Roots().empty());
  const SceneObject* copy = Copy(*cup);
  EXPECT_EQ(Diary::Take(), (Lines{"Cup.Awake", "Cup.OnEnable"}));
  EXPECT_TRUE(copy->Get<Lamp>()->on);
  EXPECT_FALSE(Resources::Load<Template>("mug"));
  // The second try fails as well, but the log below has just one message for both.
  EXPECT_FALSE(Resources::Load<Template>("mug"));
  EXPECT_EQ(stage.TakeLog(), Lines{"assets/templates/mug.json is missing"});
}

}  // namespace
}  // namespace engine
