// Tests that things stay where the child has put them when a later version has changed places and areas.
#include <algorithm>
#include <map>
#include <set>

#include "HomeTest.h"
#include "devtools/GameCheck.h"
#include "devtools/SavesCheck.h"
#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/objects/Template.h"
#include "game/core/scenes/Belongings.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/save/SavedAreas.h"

namespace QX::Vesk::Core {
namespace {

// Find returns the position of the area in the list, or -1 if no area or more than one fits. A
// saved path still fits after other folders have been put around or between its parts:
// "Drawer2/Inside" is found in "Right/Drawer2/In/Inside", which gives 2. An exact match beats a
// longer path, so "Top" gives 1 in the last case, although "Lid/Top" comes first.
TEST(AreaNumbersTest, MovedAreasAreFoundByTheirOldPath) {
  const AreaNumbers::Names drawers{"Top", "Drawer1/Inside", "Drawer2/Inside"};
  const struct { AreaNumbers::Names now; std::string saved; int found; } cases[]{
      {drawers, "Drawer2/Inside", 2},
      {drawers, "Inside", -1},                                             // two areas match equally well
      {drawers, "Drawer3/Inside", -1},
      {drawers, "Door", -1},
      {drawers, "", -1},                                                   // removed areas have an empty path
      {{"Below/Top", "Left/Drawer1/In/Inside", "Right/Drawer2/In/Inside"}, "Drawer2/Inside", 2},
      {{"Below/Top", "Left/Drawer1/In/Inside", "Right/Drawer2/In/Inside"}, "Top", 0},
      {{"Lid/Top", "Top"}, "Top", 1}};
  for (auto& c : cases) EXPECT_EQ(AreaNumbers::Find(c.now, c.saved), c.found) << c.saved;
}

/// Saves a place. Then loads this save in a simulated later version with changed areas.
struct ChangedPlaceTest : HomeTest, testing::WithParamInterface<int> {
  struct Spot {
    std::string area;
    // In the local coordinates of the area, so a spot stays comparable if the area itself is
    // somewhere else.
    Vec3 at;
    bool moves = false;  // true if the thing swims, floats or walks about
  };
  using Spots = std::map<std::string, Spot>;  // by the things' ids

  ~ChangedPlaceTest() override { Resources::Clear(); }  // forgets the changed templates

  const std::string place = ItemTypeHelper::GetSceneName(GetParam());

  // Builds a name that is the same before and after Change(). Things are named by their id,
  // because their path depends on where they lie, and furniture by its path. The folder that
  // Change() puts in is cut out again, so "Moved/Top" becomes "Top".
  static std::string NameOf(const ActionAreaAttach& area) {
    const SavedAreas areas(*area.Owner());
    auto* thing = dynamic_cast<ItemDraggable*>(area.Owner());
    const auto all = area.Owner()->GetSaveableAreas();
    // Names() and GetSaveableAreas() must have the same order, as the index in one is used in the
    // other. The area has to be in its owner's list.
    std::string name = areas.Names()[static_cast<size_t>(std::ranges::find(all, &area) - all.begin())];
    if (const size_t moved = name.find("Moved/"); moved != name.npos) name.erase(moved, 6);
    return (thing ? thing->UniqueDataID() : area.Owner()->Path()) + ": " + name;
  }
  // Returns null if no active item has this id, or if the one that has it can't be dragged.
  static ItemDraggable* ThingWithId(const std::string& id) {
    for (auto& item : LocalSceneManager::Instance()->ActiveItems())
      if (item && item->UniqueDataID() == id) return dynamic_cast<ItemDraggable*>(item.Get());
    return nullptr;
  }
  // Leaves out things that are in no area. ExpectSame() therefore reports a thing that has dropped
  // out of its area as gone.
  static Spots WhereAllIs() {
    Spots spots;
    for (auto& item : LocalSceneManager::Instance()->ActiveItems()) {
      auto* thing = dynamic_cast<ItemDraggable*>(item.Get());
      const auto* area = thing ? thing->HoldingArea() : nullptr;
      if (area) spots[thing->UniqueDataID()] = {NameOf(*area), area->Transform().ToLocal(thing->Position()), thing->FloatsInSky()};
    }
    return spots;
  }

  // Looks twice, half a second apart, to find out what moves by itself. A thing counts as moving
  // if it floats, has shifted by more than 0.001 or has only just come into an area. The spots
  // returned are those of the second look, right before saving.
  Spots SaveAll() {
    const auto before = WhereAllIs();
    stage.Run(0.5f);
    auto now = WhereAllIs();
    // The check with contains() must come first, since at() throws for an unknown id.
    for (auto& [id, spot] : now) spot.moves |= !before.contains(id) || Distance(before.at(id).at, spot.at) > 0.001f;
    EXPECT_TRUE(LocalSceneManager::Instance()->SaveSceneData());
    return now;
  }

  /// Changes the areas of a thing or piece of furniture: adds a new first area, and moves the old one in the tree.
  static void Change(SaveableObject& owner) {
    auto& object = owner.Component::Owner();
    // Read before the new shelf exists, so that areas[0] is still the old first area.
    const auto areas = Belongings::Areas(owner);
    const bool isListed = !owner.ownedAreas.empty();
    // The new parent takes the place of the area in the tree, which makes the area's path one step
    // longer. Floors, single areas and areas from an explicit list stay where they are.
    if (areas.size() > 1 && !isListed && !areas[0]->IsFloorArea())
      areas[0]->Transform().SetParent(SceneObject::Create("Moved", areas[0]->Transform().Parent()));
    auto* shelf = SceneObject::Create("NewShelf", &object);
    shelf->SetSiblingIndex(0);
    auto* area = shelf->Add<ActionAreaAttach>();
    // An explicit list has an order of its own, so being the first child is not enough to make the
    // new area the first one.
    if (isListed) owner.ownedAreas.insert(owner.ownedAreas.begin(), area);
  }
  /// Opens the saved place after Change() and `more` have changed its areas.
  void OpenChanged(const std::function<void(SceneObject& place)>& more = {}) {
    // The order matters here: first the templates are changed, then the scene is loaded and
    // changed, and only then does the stage run and the scene start. Changes made after that would
    // come too late for a scene that has already put its things in place.
    Restart(ItemTypeHelper::GetGameName(GetParam()).c_str());
    // Templates are changed only on the first call. They stay loaded for the whole test, so a
    // second round would give each of them another shelf. The furniture is loaded afresh with the
    // scene and has to be changed on every call.
    if (templates.empty())
      for (auto& [name, areas] : AreaNumbers::Load()->things) {
        if (name.ends_with("HatchableEgg")) continue;  // Change() adds a new first area, where an egg would look for its pet
        templates.push_back(Resources::Load<Template>("GameItems/" + name));
        Change(*templates.back()->Get<SaveableObject>());
      }
    ASSERT_TRUE(Scenes::Load(place));
    auto* root = Scenes::FindObject("/" + place);
    // Includes furniture that is switched off, and skips furniture without areas, which has
    // nothing to renumber.
    for (auto* owner : root->GetAllBelow<SaveableObjectStatic>(Inactive::Include))
      if (!Belongings::Areas(*owner).empty()) Change(*owner);
    if (more) more(*root);
    stage.Run(1);
    ASSERT_TRUE(LocalSceneManager::Find() && LocalSceneManager::Find()->Initialized());
  }
  // Things that are new in the place are not compared. The first missing thing ends the
  // comparison, which also keeps the calls of at() below valid. Moving things may be up to 3 units
  // from their old spot, others less than 0.5.
  void ExpectSame(const Spots& before, const std::string& when) {
    const auto now = WhereAllIs();
    for (auto& [id, spot] : before) {
      ASSERT_TRUE(now.contains(id)) << id << " is gone from " << spot.area << when;
      EXPECT_EQ(now.at(id).area, spot.area) << id << when;
      EXPECT_LT(Distance(now.at(id).at, spot.at), spot.moves ? 3 : 0.5f) << id << " has moved in " << spot.area << when;
    }
  }

  std::vector<std::shared_ptr<Template>> templates;  // keeps the templates loaded, so that they stay changed
};
// Makes one test for each built place and puts the scene's name into the test's name, so a failure
// tells which place it is about.
INSTANTIATE_TEST_SUITE_P(Built, ChangedPlaceTest, testing::ValuesIn(GameCheck::BuiltPlaces()),
                         [](auto& place) { return ItemTypeHelper::GetSceneName(place.param); });

TEST_P(ChangedPlaceTest, ThingsStayInTheirAreasInLaterVersions) {
  Restart(ItemTypeHelper::GetGameName(GetParam()).c_str());
  if (!AreaNumbers::Load()->places.contains(place)) GTEST_SKIP() << "no older version has saved this new place";
  Go(GetParam());
  auto before = SaveAll();
  // Without this, a place that came up nearly empty would pass, as there would be little to
  // compare.
  ASSERT_GT(before.size(), 40u);
  OpenChanged();
  ExpectSame(before, " in the next version");

  // Puts a thing on an added shelf. Then simulates a third version, which adds another shelf and removes an area with things.
  ActionAreaAttach* shelf = nullptr;
  ActionAreaAttach* lacking = nullptr;
  // Looks for two areas: an added shelf that doesn't belong to the scene manager itself, and an
  // area to remove. If several fit, the last one is used.
  for (auto* piece : LocalSceneManager::Find()->Component::Owner().GetAllBelow<SaveableObjectStatic>())
    for (auto* area : piece->GetSaveableAreas()) {
      if (area->Name() == "NewShelf" && piece != LocalSceneManager::Find()) shelf = area;
      const auto things = area->PossessedObjects();
      const SavedAreas saved(*piece);  // tells which areas have a number in saves; only those are reported as missing below
      const bool isMissed = !saved.Numbered().empty() && saved.NameOf(*area).name.empty();
      // Floors are ruled out because the things must fall onto one later. The area must also hold
      // an active thing that is no animal, or its removal would leave nothing homeless.
      if (isMissed && !area->IsFloorArea() && std::ranges::any_of(things, [](auto* one) {
            auto* thing = dynamic_cast<ItemDraggable*>(one);
            return thing && !thing->AsAnimal() && thing->CurrentState() == ObjectState::Active;
          })) lacking = area;
    }
  ASSERT_TRUE(shelf && lacking);
  // Kept as a path because the area itself is gone after the restart. A "Moved" folder in the path
  // does no harm, since OpenChanged() adds it again before it calls the function that looks for
  // this path.
  const std::string gone = lacking->Path();
  ItemDraggable* put = nullptr;
  // Picks the last thing on a floor that is no animal. Its new place on the shelf shows that areas
  // added in the second version are found again in the third.
  for (auto& item : LocalSceneManager::Instance()->ActiveItems())
    if (auto* thing = dynamic_cast<ItemDraggable*>(item.Get()); thing && thing->HoldingArea() && thing->HoldingArea()->IsFloorArea() && !thing->AsAnimal()) put = thing;
  ASSERT_TRUE(put && shelf->ForceTriggerAction(put));
  before = SaveAll();
  // Collected as ids, for the things are created anew when the place is opened again.
  std::set<std::string> homeless;
  for (auto* thing : lacking->PossessedObjects()) homeless.insert(thing->UniqueDataID());

  OpenChanged([&](SceneObject& place) {
    for (auto* piece : place.GetAllBelow<SaveableObjectStatic>(Inactive::Include))
      if (auto* first = piece->Component::Owner().Find("NewShelf")) {
        auto* another = SceneObject::Create("Another", &piece->Component::Owner());
        // The other shelf takes the position of "NewShelf" and pushes it back, for example from 0
        // to 1. A save that relied on positions alone would now put the things on the wrong shelf.
        another->SetSiblingIndex(first->SiblingIndex());
        another->Add<ActionAreaAttach>();
      }
    // Removes only the area and leaves its object in the scene. It must happen at once, before the
    // scene starts and looks for its areas.
    DestroyNow(Scenes::FindObject(gone, Inactive::Include)->Get<ActionAreaAttach>());
  });
  for (auto& id : homeless) {
    const auto* thing = ThingWithId(id);
    ASSERT_TRUE(thing) << id << " is gone, with the area " << gone;
    ASSERT_TRUE(thing->HoldingArea()) << id << " lies nowhere after the removal of " << gone << thing->Path() << thing->Position().x << " " << thing->Position().y;
    EXPECT_TRUE(thing->HoldingArea()->IsFloorArea() || thing->FloatsInSky()) << id << " should lie on a floor after the removal of " << gone << ", but is in " << thing->HoldingArea()->Path();
    // These things have rightly changed their area, so the comparison below must not expect them
    // in the old one.
    before.erase(id);
  }
  ExpectSame(before, " in the version after that");
  const auto lost = PiecesLostToSaves(*LocalSceneManager::Find());  // the next line ignores reports about moved furniture
  EXPECT_EQ(std::ranges::count_if(lost, [](auto& line) { return line.find(" no longer has the area ") != line.npos; }), 1) << gone << testing::PrintToString(lost);
}

TEST_F(HomeTest, RenamingWhatWasAddedLaterIsReported) {
  ASSERT_TRUE(Scenes::Load("House2"));
  // Both names are changed after loading but before the stage runs, so the scene starts with the
  // new names.
  Scenes::FindObject("/House2/Downstairs/PottersWheel")->SetName("ClayWheel");
  Scenes::FindObject("/House2/Downstairs/TubeSlide/Tube")->SetName("Pipe");
  stage.Run(1);
  const auto lost = PiecesLostToSaves(*LocalSceneManager::Find());
  ASSERT_EQ(lost.size(), 2u) << testing::PrintToString(lost);
  // A result of 0 means that the report begins with this text. The report on the wheel must also
  // name the new path and the id to write there.
  EXPECT_EQ(lost[0].find("/House2/Downstairs/TubeSlide no longer has the area Tube"), 0u) << lost[0];
  EXPECT_EQ(lost[1].find("Downstairs/PottersWheel was removed"), 0u) << lost[1];
  EXPECT_NE(lost[1].find(R"(now /House2/Downstairs/ClayWheel, write "SaveableObjectStatic": {"staticDataID": "S-T0XPG2MC"})"), lost[1].npos) << lost[1];
}

TEST_F(HomeTest, RenamedPlacesAndRecordsAndMovedLooksAreReported) {
  const std::string assets = stage.DataFolder() + "/assets/", project = Resources::Folder();
  // Says what older versions have saved. The file after it holds the present looks. "Pear" has
  // only gained "Brown" at the end, so "Yellow" keeps position 0 and nothing is reported. In
  // "Apple", "Ripe" has pushed "Green" from position 1 to 2, so a saved 1 would now mean another
  // look.
  Files::Write(assets + "data/SavedNames.json", R"({"records": {"BookItemTypes": "Books01 Diary", "CupType": "Mug",
      "QX.Vesk.Core.BookSaveData": "author bookType", "QX.Vesk.Core.ItemSaveData": "BakeTime ItemId parentId"},
      "looks": {"data/Foods Apple": "Red Green", "data/Foods Pear": "Yellow", "data/Foods hats": "Cap"}, "Castle": {"S-12345678": "Moat"}})");
  Files::Write(assets + "data/Foods.json", R"({"foods": [{"kind": "Pear", "looks": ["Yellow", "Brown"]}, {"kind": "Apple", "looks": ["Red", "Ripe", "Green"]}],
      "hats": []})");
  Resources::SetFolder(assets);
  const auto lost = RecordsLostToSaves(), moved = LooksLostToSaves(), places = PlacesLostToSaves();
  // Set back before the first ASSERT, which could leave the test early and let later tests read
  // the wrong folder.
  Resources::SetFolder(project);
  ASSERT_EQ(lost.size(), 3u) << testing::PrintToString(lost);
  EXPECT_EQ(lost[0].find("BookItemTypes no longer has Diary, but"), 0u) << lost[0];
  EXPECT_EQ(lost[1].find("the code has no CupType any more, but"), 0u) << lost[1];
  EXPECT_EQ(lost[2].find("QX.Vesk.Core.BookSaveData no longer has author, but"), 0u) << lost[2];
  ASSERT_EQ(places.size(), 1u) << testing::PrintToString(places);
  EXPECT_EQ(places[0].find("the place Castle was removed or renamed"), 0u) << places[0];
  ASSERT_EQ(moved.size(), 2u) << testing::PrintToString(moved);
  EXPECT_EQ(moved[0].find("assets/data/Foods.json: Ripe is in the list Apple at the position where Green was"), 0u) << moved[0];
  EXPECT_EQ(moved[1].find("assets/data/Foods.json: nothing is in the list hats at the position where Cap was"), 0u) << moved[1];
}

}  // namespace
}  // namespace QX::Vesk::Core
