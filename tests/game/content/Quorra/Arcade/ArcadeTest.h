#pragma once
#include "../ShopTest.h"
#include "game/content/Quorra/Arcade/QuorraArcadeTicketItem.h"
#include "game/content/Quorra/Arcade/QuorraArcadeTicketOutputer.h"

namespace QX::Vesk::Quorra {

/// Opens the arcade for each test.
struct ArcadeTest : ShopTest {
  static constexpr int Arcade = 20700, ShoppingCentre = 20100;

  void SetUp() override {
    Restart("Quorra");
    Go(Arcade);
  }
  /// Finds an object by its path below the arcade's floor. "" is the floor itself.
  static SceneObject* Object(const std::string& path) { return Scenes::FindObject("/Arcade/Floor" + (path.empty() ? "" : "/" + path), Inactive::Include); }
  template <class T> static T* At(const std::string& path) { return Object(path)->Get<T>(); }
  static int Count(const char* area) { return int(At<ActionAreaAttach>(area)->PossessedObjects().size()); }
  static ItemDraggable* First(const char* area) {
    const auto held = At<ActionAreaAttach>(area)->PossessedObjects();
    return held.empty() ? nullptr : dynamic_cast<ItemDraggable*>(held.front());
  }
  static void Move(const char* from, const char* to) {
    auto* item = First(from);
    At<ActionAreaAttach>(from)->InterruptAction(item);
    At<ActionAreaAttach>(to)->ForceTriggerAction(item);
  }
  /// Drops a coin from the stock into a machine's slot.
  void Pay(const char* slot) {
    auto* coin = First("Coins/Stock");
    At<ActionAreaAttach>("Coins/Stock")->InterruptAction(coin);
    coin->ToggleObject(ObjectState::Active, true);
    ASSERT_TRUE(At<ActionArea>(slot)->TriggerAction(coin, true));
  }
};

}  // namespace QX::Vesk::Quorra
