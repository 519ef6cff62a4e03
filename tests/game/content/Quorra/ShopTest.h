#pragma once
#include <sstream>

#include "../../HomeTest.h"
#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/objects/Template.h"
#include "game/content/Prelude.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Quorra {

/// For tests in places of Quorra. Finds objects, makes new things and runs play scripts.
struct ShopTest : HomeTest {
  ShopTest() { VeskGameName::SelectEdition("Quorra"); }

  template <class T> static T* Find(const std::string& path) { return Scenes::FindObject(path, Inactive::Include)->Get<T>(); }
  template <class T = ItemDraggable> static T* Make(const std::string& name) {
    SceneObject* object = Copy(*Resources::Load<Template>(name));
    object->SetPosition({5, 3, 0});
    auto* thing = object->Get<T>();
    thing->Initialize();
    return thing;
  }
  /// Runs the place's play script without its screenshots.
  void Play(const std::string& name) {
    std::istringstream lines(Files::Read(Resources::Folder() + "scripts/" + name + ".txt").value());
    std::string script, failure;
    for (std::string line; std::getline(lines, line);) script += (line.starts_with("screenshot") ? "" : line) + "\n";
    EXPECT_TRUE(stage.RunScript(script, &failure)) << failure;
    EXPECT_EQ(stage.TakeLog(), std::vector<std::string>());
  }
};

}  // namespace QX::Vesk::Quorra
