#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace engine {
class Dropdown;
class Label;
class Slider;
class Toggle;
}  // namespace engine

namespace QX::Vesk::Core {

class ActionAreaAttach;
class ItemDraggable;
class QATest;

/// The testers' menu. It controls the test that plays at random, drops things of all kinds, and opens any place. It stays when the
/// scene changes.
class QATestUIController : public Component {
  DESCRIBED(QATestUIController, Component, "QX.Vesk.Core.QATestUIController")
 public:
  static constexpr const char* resourcePath = "Managers/QATestManager";
  enum class QAUIState { Main, Automation, Spawn, Navigation };
  friend const EnumInfo& EnumOf(QAUIState);

  /// Returns the menu, and creates it at first use. Null if its template is missing.
  static QATestUIController* Instance();
  static void ResetStatics() { _instance = nullptr; }
  QATest* Tester() const { return qaTest; }
  void Awake() override;

  // Called by the menu's controls.
  void ToggleQAUI();
  void GoToMainMenu() { ToggleMenu(QAUIState::Main); }
  void GoToAutomationMenu() { ToggleMenu(QAUIState::Automation); }
  void GoToSpawnMenu() { ToggleMenu(QAUIState::Spawn); }
  void GoToNavigationMenu() { ToggleMenu(QAUIState::Navigation); }
  void ToggleMenu(QAUIState state);

  void ToggleQATest();
  void Refresh();  ///< restarts the test, so that changed settings take effect
  void SetMultiTouch();
  void SetDragSpeed();
  void ToggleInScreenItems();
  void ToggleRandomPos();
  void ToggleAnimalDock();
  void ToggleTaps();
  void SetTestType();
  void ToggleCustomItems();
  void ToggleCustomAreas();
  void ToggleCustomSettings(bool enabled);
  void OnTargetItemSelected();
  void OnTargetAreaSelected();
  void OnNeedRefresh();

  void LoadScene(int sceneId);

  void SpawnAllClothes();
  void SpawnAllFood();
  void SpawnAllAccessoires();
  void SpawnOstrelItems() { SpawnItems(10000); }
  void SpawnQuorraItems() { SpawnItems(20000); }
  void SpawnBelvaneItems() { SpawnItems(30000); }
  void SpawnItems(int pack);
  ActionAreaAttach* GetFloorInScreen() const;
  void SpawnItemInArea(ItemDraggable* item, ActionAreaAttach* area);

 private:
  using Types = std::vector<const ClassInfo*>;
  static void ListTypes(Dropdown& menu, const char* title, Types& types, const ClassInfo& base);
  /// Marks the selected entry, or removes its mark. Returns false for the first entry, which is only a title.
  static bool MarkSelected(Dropdown& menu);
  static Types MarkedTypes(const Dropdown& menu, const Types& types);
  void ListPlaces();
  void ShowStatus();

  Ref<SceneObject> qaUIObject, mainMenu, automationMenu, spawnMenu, navigationMenu;
  Ref<Label> toggleMenuText;
  Ref<QATest> qaTest;
  Ref<Label> statusText, toggleText;
  Ref<SceneObject> refreshButton;
  Ref<Label> multiTouchText;
  Ref<Slider> multiTouchSlider;
  Ref<Label> dragSpeedText;
  Ref<Slider> dragSpeedSlider;
  Ref<Toggle> inScreenItemsToggle, randomPositionToggle, involveDockToggle, involveTapToggle;
  Ref<Label> testTargetText;
  Ref<Dropdown> testTargetMenu;
  Ref<Label> filterItemText;
  Ref<Toggle> filterItemToggle;
  Ref<Dropdown> targetItemsMenu;
  Ref<Label> filterAreaText;
  Ref<Toggle> filterAreaToggle;
  Ref<Dropdown> targetAreasMenu;
  Ref<SceneObject> placeButton;  ///< copied for each place

  Types itemTypes, areaTypes;
  QAUIState currentUIState = QAUIState::Main;
  static inline Ref<QATestUIController> _instance;
};

}  // namespace QX::Vesk::Core
