/*
 * Turns taps on the testers' menu into settings for the random test, page changes and scene loads.
 * Instance copies the menu from a template and keeps it across scenes; Awake then fills the two
 * class lists and the row of place buttons. Setting callbacks read their control's present value
 * and pass it to qaTest, and those that call OnNeedRefresh also offer a restart while the test
 * runs. The class lists and the vectors behind them are matched by position, so they must be
 * filled together and keep their order.
 */
#include "devtools/QATestUIController.h"

#include "devtools/QATest.h"
#include "engine/data/Numbers.h"
#include "engine/objects/Registry.h"
#include "engine/platform/Platform.h"
#include "engine/ui/Controls.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/QXApplicationLinkerManager.h"
#include "game/core/scenes/VeskApplicationLinkerHelper.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/world/ResourceManager.h"

// The testers' menu. The functions that drop things are in QATestSpawning.cpp.
namespace QX::Vesk::Core {
namespace {

// Both prefixes are two characters long, so MarkSelected can swap one for the other without
// touching the class name behind it.
constexpr std::string_view Unmarked = "  ", Marked = "V ";
const Color Running(0.16f, 0.6f, 0.3f, 1), Stopped(0.85f, 0.2f, 0.2f, 1);

// Accepts null, so a menu whose template leaves a field unset merely lacks that part.
void Show(SceneObject* object, bool on) { if (object) object->SetActive(on); }
// Switches the whole object that owns the part, not the component alone.
void Show(Component* part, bool on) { if (part) part->Owner().SetActive(on); }
void Write(Label* label, const std::string& text) { if (label) label->text = text; }

}  // namespace

const EnumInfo& EnumOf(QATestUIController::QAUIState) {
  static const EnumInfo info("QAUIState", {{"Main", 0}, {"Automation", 1}, {"Spawn", 2}, {"Navigation", 3}});
  return info;
}

void QATestUIController::Describe(Description& d) {
  Component::Describe(d);
  d("qaUIObject", qaUIObject)("mainMenu", mainMenu)("automationMenu", automationMenu)("spawnMenu", spawnMenu);
  d("navigationMenu", navigationMenu)("toggleMenuText", toggleMenuText)("qaTest", qaTest)("statusText", statusText);
  d("toggleText", toggleText)("refreshButton", refreshButton)("multiTouchText", multiTouchText);
  d("multiTouchSlider", multiTouchSlider)("dragSpeedText", dragSpeedText)("dragSpeedSlider", dragSpeedSlider);
  d("inScreenItemsToggle", inScreenItemsToggle)("randomPositionToggle", randomPositionToggle);
  d("involveDockToggle", involveDockToggle)("involveTapToggle", involveTapToggle)("testTargetText", testTargetText);
  d("testTargetMenu", testTargetMenu)("filterItemText", filterItemText)("filterItemToggle", filterItemToggle);
  d("targetItemsMenu", targetItemsMenu)("filterAreaText", filterAreaText)("filterAreaToggle", filterAreaToggle);
  d("targetAreasMenu", targetAreasMenu)("placeButton", placeButton);
  using Self = QATestUIController;
  d("ToggleQAUI", &Self::ToggleQAUI)("GoToMainMenu", &Self::GoToMainMenu)("GoToAutomationMenu", &Self::GoToAutomationMenu);
  d("GoToSpawnMenu", &Self::GoToSpawnMenu)("GoToNavigationMenu", &Self::GoToNavigationMenu)("ToggleQATest", &Self::ToggleQATest);
  d("Refresh", &Self::Refresh)("SetMultiTouch", &Self::SetMultiTouch)("SetDragSpeed", &Self::SetDragSpeed);
  d("ToggleInScreenItems", &Self::ToggleInScreenItems)("ToggleRandomPos", &Self::ToggleRandomPos);
  d("ToggleAnimalDock", &Self::ToggleAnimalDock)("ToggleTaps", &Self::ToggleTaps)("SetTestType", &Self::SetTestType);
  d("ToggleCustomItems", &Self::ToggleCustomItems)("ToggleCustomAreas", &Self::ToggleCustomAreas);
  d("OnTargetItemSelected", &Self::OnTargetItemSelected)("OnTargetAreaSelected", &Self::OnTargetAreaSelected);
  // ListPlaces binds its buttons to LoadScene by this string, so the two must be renamed together.
  d("LoadScene", &Self::LoadScene)("SpawnAllClothes", &Self::SpawnAllClothes)("SpawnAllFood", &Self::SpawnAllFood);
  d("SpawnAllAccessoires", &Self::SpawnAllAccessoires)("SpawnOstrelItems", &Self::SpawnOstrelItems);
  d("SpawnQuorraItems", &Self::SpawnQuorraItems)("SpawnBelvaneItems", &Self::SpawnBelvaneItems);
}

QATestUIController* QATestUIController::Instance() {
  if (_instance) return _instance;
  // A failed lookup isn't remembered: _instance stays null and the next call tries again.
  if (auto original = ResourceManager::GetObject(resourcePath)) {
    auto* menu = Copy(*original);
    menu->KeepAcrossScenes();
    _instance = menu->Get<QATestUIController>();
  }
  return _instance;
}

void QATestUIController::Awake() {
  if (qaTest) qaTest->OnToggled.AddOnce(this, &QATestUIController::ShowStatus);
  // Sets the texts and colour for the state the test is in now, before it is ever toggled.
  ShowStatus();
  if (targetItemsMenu) ListTypes(*targetItemsMenu, "Target Item Types", itemTypes, ItemDraggable::Info());
  if (targetAreasMenu) ListTypes(*targetAreasMenu, "Target Area Types", areaTypes, ActionAreaAttach::Info());
  ListPlaces();
}

// Pages of the menu

void QATestUIController::ToggleQAUI() {
  // One button has two roles. On the Spawn page, for example, the first tap only goes back to
  // Main, and the next one shows or hides the menu.
  if (currentUIState != QAUIState::Main) GoToMainMenu();
  else if (qaUIObject) qaUIObject->SetActive(!qaUIObject->ActiveSelf());
}

// Shows one page and hides the other three. Page changes must come through here, because
// ToggleQAUI relies on currentUIState to choose between going back and hiding.
void QATestUIController::ToggleMenu(QAUIState state) {
  currentUIState = state;
  Show(mainMenu, state == QAUIState::Main);
  Show(automationMenu, state == QAUIState::Automation);
  Show(spawnMenu, state == QAUIState::Spawn);
  Show(navigationMenu, state == QAUIState::Navigation);
  Write(toggleMenuText, state == QAUIState::Main ? "Toggle QA Menu" : "Back");
}

// The following functions control QATest, which plays at random.

void QATestUIController::ShowStatus() {
  // A missing test counts as stopped.
  const bool running = qaTest && qaTest->IsRunning();
  if (statusText) statusText->color = running ? Running : Stopped;
  Write(statusText, std::string("QA Test (Status : ") + (running ? "Running)" : "Disabled)"));
  Write(toggleText, running ? "Stop QA test" : "Start QA test");
  // A test that has just started or stopped has no changed settings waiting, so the offer to
  // restart is withdrawn until OnNeedRefresh makes it again.
  Show(refreshButton, false);
}

// Leaves the texts alone: ShowStatus is attached to the test's OnToggled event for that.
void QATestUIController::ToggleQATest() {
  if (!qaTest) return;
  if (qaTest->IsRunning()) qaTest->StopTest();
  else qaTest->StartTest();
}

// On a running test the first call stops it and the second starts it. On a stopped one the order
// would be reversed and the test would end up stopped, which is why OnNeedRefresh offers the
// button only during a run.
void QATestUIController::Refresh() {
  ToggleQATest();
  ToggleQATest();
}

void QATestUIController::OnNeedRefresh() {
  if (qaTest->IsRunning()) Show(refreshButton, true);
}

void QATestUIController::SetMultiTouch() {
  // The conversion drops any fraction, so 2.9 would reach the test as 2.
  qaTest->SetMultiTouch(int(multiTouchSlider->Value()));
  Write(multiTouchText, "MultiTouch : " + Numbers::Write(multiTouchSlider->Value()));
  OnNeedRefresh();
}
// Offers no restart, unlike SetMultiTouch; nor do the two toggles that follow.
void QATestUIController::SetDragSpeed() {
  qaTest->SetDragSpeed(dragSpeedSlider->Value());
  Write(dragSpeedText, "Drag speed : " + Numbers::Write(dragSpeedSlider->Value()));
}
void QATestUIController::ToggleInScreenItems() { qaTest->SetInScreenItemsOnly(inScreenItemsToggle->IsOn()); }
void QATestUIController::ToggleRandomPos() { qaTest->SetRandomPosInArea(randomPositionToggle->IsOn()); }
void QATestUIController::ToggleAnimalDock() {
  qaTest->SetInvolveDock(involveDockToggle->IsOn());
  OnNeedRefresh();
}
void QATestUIController::ToggleTaps() {
  qaTest->SetInvolveTaps(involveTapToggle->IsOn());
  OnNeedRefresh();
}

void QATestUIController::SetTestType() {
  // The entry's text is parsed as a TestTarget name, so the menu's options must be spelled like
  // the enumerators. Text that can't be parsed leaves the target unchanged.
  const std::string& chosen = testTargetMenu->options.at(size_t(testTargetMenu->Value()));
  if (const auto target = ParseEnum<QATest::TestTarget>(chosen, true)) qaTest->SetTestTargetType(*target);
  OnNeedRefresh();
  // Asks the test rather than the menu, so the filter controls fit the target in force even if the
  // text wasn't recognized.
  ToggleCustomSettings(qaTest->TestTargetType() == QATest::TestTarget::Custom);
}

// Covers the captions and toggles only. The drop-down lists are shown and hidden by
// ToggleCustomItems and ToggleCustomAreas.
void QATestUIController::ToggleCustomSettings(bool enabled) {
  Show(filterItemText, enabled);
  Show(filterItemToggle, enabled);
  Show(filterAreaText, enabled);
  Show(filterAreaToggle, enabled);
}

void QATestUIController::ToggleCustomItems() {
  qaTest->SetFilterItems(filterItemToggle->IsOn());
  // Hiding the list leaves its marks in place, so the earlier choice is still there when the
  // filter is switched on again.
  Show(targetItemsMenu, filterItemToggle->IsOn());
  OnNeedRefresh();
}
void QATestUIController::ToggleCustomAreas() {
  qaTest->SetFilterAreas(filterAreaToggle->IsOn());
  Show(targetAreasMenu, filterAreaToggle->IsOn());
  OnNeedRefresh();
}

// Drop-down lists of classes. The first entry is the title, so entry k stands for class k - 1.

void QATestUIController::ListTypes(Dropdown& menu, const char* title, Types& types, const ClassInfo& base) {
  types.clear();
  menu.options = {title};
  for (auto* type : Registry::All()) {
    // Lists only classes derived from the base, not the base itself.
    if (type == &base || !type->IsKindOf(base)) continue;
    types.push_back(type);
    menu.options.push_back(std::string(Unmarked) + std::string(type->name));
  }
  menu.Set(0, false);
}

bool QATestUIController::MarkSelected(Dropdown& menu) {
  if (menu.Value() == 0) return false;
  std::string& entry = menu.options.at(size_t(menu.Value()));
  // Picking an entry twice restores it: "  Hat" becomes "V Hat", then "  Hat" again. The mark
  // lives only in this text, and MarkedTypes reads it back from there.
  entry.replace(0, Marked.size(), entry.starts_with(Marked) ? Unmarked : Marked);
  // Goes back to the title, so that the closed list shows its caption and not the entry just
  // marked.
  menu.Set(0, false);
  return true;
}

// Starts at 1 to pass over the title. With the options title, "  A" and "V B", only k = 2 matches
// and gives types[1]. The result follows the order of the list, not of the picks, and is empty if
// nothing is marked.
QATestUIController::Types QATestUIController::MarkedTypes(const Dropdown& menu, const Types& types) {
  Types marked;
  for (size_t k = 1; k < menu.options.size(); ++k)
    if (menu.options[k].starts_with(Marked)) marked.push_back(types.at(k - 1));
  return marked;
}

void QATestUIController::OnTargetItemSelected() {
  if (!MarkSelected(*targetItemsMenu)) return;
  // Sends the complete selection each time, so removing a mark needs no separate call.
  qaTest->SetTargetItemTypes(MarkedTypes(*targetItemsMenu, itemTypes));
  OnNeedRefresh();
}
void QATestUIController::OnTargetAreaSelected() {
  if (!MarkSelected(*targetAreasMenu)) return;
  qaTest->SetTargetAreaTypes(MarkedTypes(*targetAreasMenu, areaTypes));
  OnNeedRefresh();
}

// Opening places

void QATestUIController::ListPlaces() {
  if (!placeButton) return;
  for (auto& pack : EnumOf(Games{}).members) {
    const auto* places = ItemTypeHelper::GetSceneType(pack.value);
    if (!places) continue;
    for (auto& place : places->members) {
      // A place's value is an offset within its pack: pack 10000 and place 3 give 10003. LoadScene
      // gets this sum and finds the pack from it again.
      const int id = pack.value + place.value;
      if (!QXApplicationLinkerManager::HasPlace(id)) continue;
      auto* button = Copy(*placeButton, placeButton->Parent());
      button->SetName(std::string(place.name));
      // Switches the copy on explicitly, so the template itself can stay hidden.
      button->SetActive(true);
      Write(button->GetBelow<Label>(Inactive::Include), std::string(place.name));
      // Replaces the whole list of calls, so none copied from the template remains. The id is
      // stored with the call, which lets one method serve all the buttons.
      button->Get<Button>()->onClick.calls = {{this, "LoadScene", Argument::From(id)}};
    }
  }
}

// Loads a place of the running game directly. For a place of another game it tries to open that
// game's application, and does nothing in the editor or if the application isn't installed.
void QATestUIController::LoadScene(int sceneId) {
  const std::string pack = ItemTypeHelper::GetGameName(sceneId);
  if (pack == NameOf(LinkerGameGlobalManager::GameName())) return VeskLoader::LoadSceneWithId(sceneId);
  const std::string address = VeskApplicationLinkerHelper::GetAppURL(pack);
  if (Platform::Current().InstallationKind() != Installation::Editor && QXApplicationLinkerManager::HasApplicationInstalled(address))
    QXApplicationLinkerManager::TryOpenApplication(address, 0);
}

}  // namespace QX::Vesk::Core
