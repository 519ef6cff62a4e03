#pragma once
#include <functional>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "engine/data/Complaints.h"
#include "engine/math/Vec.h"
#include "engine/objects/Scenes.h"

namespace engine {

class Camera;
class FakePlatform;

/// Runs the engine without a window, for tests: they add objects, move fingers, let time pass and check the result. A stage starts
/// with an empty data folder and the same random numbers, and its clock only moves with the steps. Creating it resets the engine,
/// so there can be only one.
class Stage {
 public:
  struct Options {
    Vec2 screen{1280, 720};
    bool drawing = false;   ///< creates an OpenGL context, so that the test can check pictures
    std::string assets;     ///< folder of the assets; empty: the project's own
  };
  Stage();
  explicit Stage(const Options& options);
  Stage(const Stage&) = delete;
  ~Stage();

  SceneObject* Add(std::string name, Vec3 position = {}, SceneObject* parent = nullptr);
  /// Adds the main camera. It shows `size` units above and below the world's origin.
  Camera* AddCamera(float size = 5);
  /// Creates an object and its children from JSON, written as in a scene file.
  SceneObject* AddJson(std::string_view json);
  void Step(int steps = 1);
  void Run(float seconds);
  /// Runs steps until the condition is true. Returns false if that takes longer than `limit` seconds.
  bool RunUntil(const std::function<bool()>& condition, float limit = 10);

  // Finger touches, in pixels. Each call also runs the steps in which the game sees them.
  void Press(Vec2 screen, int finger = 0);
  void MoveTo(Vec2 screen, int finger = 0);
  void Release(int finger = 0);
  void Tap(Vec2 screen);
  /// Moves the finger in even steps. It rests at the end before it is lifted.
  void Drag(Vec2 from, Vec2 to, float seconds = 0.3f, int finger = 0);
  Vec2 ScreenPoint(Vec3 world) const;  ///< where the main camera shows the point, in pixels

  FakePlatform& Device() const;
  /// Returns all warnings and errors since the last call.
  std::vector<std::string> TakeLog();
  const std::string& DataFolder() const { return folder; }
  bool RunScript(std::string_view text, std::string* failure = nullptr);

 private:
  void Close();
  Complaints complaints;
  std::string folder, projectAssets;
  std::map<int, Vec2> fingers;
};

}  // namespace engine
