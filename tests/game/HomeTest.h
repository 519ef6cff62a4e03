#pragma once
#include <gtest/gtest.h>

#include <algorithm>

#include "app/Modules.h"
#include "common/touch/QXRaycastReceiver.h"
#include "common/touch/QXRaycaster.h"
#include "devtools/TestFinger.h"
#include "engine/drawing/Camera.h"
#include "engine/objects/Scenes.h"
#include "engine/play/Stage.h"
#include "engine/sound/Sound.h"
#include "engine/time/Loop.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/world/CameraController.h"
#include "PlaceIds.h"

namespace QX::Vesk::Core {

/// For tests that play in the game's real places.
struct HomeTest : testing::Test {
  HomeTest() { VeskGameName::SelectEdition("Ostrel"); }

  void Go(int place) {
    VeskLoader::LoadSceneWithId(place);
    ASSERT_TRUE(stage.RunUntil([] { return !VeskLoader::IsLoading(); }));
    stage.Run(1);
  }
  void Restart(const char* edition = "Ostrel") {
    Loop::Reset();
    VeskGameName::SelectEdition(edition);
  }
  static ItemDraggable* Thing(const char* name) {
    auto* object = Scenes::FindObject(name);
    return object ? object->Get<ItemDraggable>() : nullptr;
  }
  static std::string Holder(const char* name) {
    auto* thing = Thing(name);
    auto* area = thing ? thing->HoldingArea() : nullptr;
    return area ? area->Path() : "";
  }
  /// True if a sound with this clip is playing loud enough to be heard.
  static bool Hears(const std::string& clip) {
    return std::ranges::any_of(Scenes::FindAll<SoundSource>(), [&](auto* source) {
      return source->IsPlaying() && !source->Mute() && source->Volume() * source->shade.volume > 0.02f && source->clip->Name() == clip;
    });
  }
  /// Returns the object that a finger at this point would touch, or null.
  static SceneObject* TouchedAt(Vec2 spot) {
    TestFinger::LookAt(spot + Vec2{4, 0});  // the dock's button covers the middle of the view
    const Camera& camera = *LocalSceneManager::Instance()->CameraController()->MainCamera;
    QXCommon::QXTouch touch(0, TouchPhase::Began, camera.WorldToScreen(spot).XY(), {}, 0, false, true);
    const auto hit = QXCommon::QXRaycaster::FindReceiver(touch);
    return hit.raycastReceiver ? &hit.raycastReceiver->Owner() : nullptr;
  }
  /// Puts the thing into the air and drops it there, as a finger would.
  void Drop(ItemDraggable* thing, Vec2 at) {
    if (auto* area = thing->HoldingArea()) area->InterruptAction(thing);
    thing->Owner().SetParent(nullptr);
    thing->Owner().SetPosition(at);
    thing->TryToAttach();
    stage.Run(2);
  }

  bool registered = (RegisterGame(), true);
  Stage stage;
};

}  // namespace QX::Vesk::Core
