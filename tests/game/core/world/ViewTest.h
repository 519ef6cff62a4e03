/*
 * Provides the place, the camera and the characters that the tests of the view share. The
 * constructor only builds the objects. A test may then add its own and must call Open, which
 * initializes the place and runs the first step.
 */
#pragma once
#include <gtest/gtest.h>

#include "app/Modules.h"
#include "engine/drawing/Camera.h"
#include "engine/objects/Template.h"
#include "engine/play/Stage.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/CameraFloorLevel.h"
#include "game/core/world/CameraFloorLevelContainer.h"

namespace QX::Vesk::Core {

/// A place with three storeys of 40 by 10 units, and a floor on the lowest. The view is 17.8 by 10 units, and a unit has 72 pixels.
struct ViewTest : testing::Test {
  ViewTest() {
    RegisterGame();
    // The template brings the place's usual objects, and "below" changes those inside it. Ground
    // is already there and only gets its collider, while Upper and Attic are added 10 and 20 units
    // higher.
    stage.AddJson(R"({"template": "places/Place", "name": "Place", "LocalSceneManager": {"dontLoadData": true, "ownedAreas": ["Floor"]},
        "below": {"Floors": {"CameraFloorLevelContainer": {"floorLevels": ["Ground", "Upper", "Attic"]}, "children": [
            {"name": "Upper", "at": [0, 10], "layer": "Ignore Raycast", "BoxCollider2D": {"size": [40, 10]}, "CameraFloorLevel": {}},
            {"name": "Attic", "at": [0, 20], "layer": "Ignore Raycast", "BoxCollider2D": {"size": [40, 10]}, "CameraFloorLevel": {}}]},
          "Floors/Ground": {"BoxCollider2D": {"size": [40, 10]}}},
        "children": [{"name": "Floor", "at": [0, -3.5], "BoxCollider2D": {"size": [40, 1]}, "ActionAreaAttach": {}}]})");
    place = LocalSceneManager::Find();
    camera = place->CameraController();
  }
  void Open() {
    place->Initialize();
    stage.Step();
  }
  // Needs no fixture object, but the game must be registered and the stage must exist.
  static Animal* Make(const std::string& name) {
    auto* animal = Copy(*Resources::Load<Template>("characters/" + name))->Get<Animal>();
    animal->Initialize();
    return animal;
  }
  // This is where the camera is heading, which can differ from where it is now.
  float Target() const { return camera->GetCameraTarget()->Position().x; }

  Stage stage;
  LocalSceneManager* place;
  CameraController* camera;
};

}  // namespace QX::Vesk::Core
