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

/// A whole small game without a window, for tests: put things on it, move fingers, let time pass, look.
/// Its data folder is new and empty, the clock moves by hand, and chance starts from the same seed.
/// One at a time; making it resets the engine.
class Stage {
 public:
  struct Options {
    Vec2 screen{1280, 720};
    bool drawing = false;   ///< with a GL context, for pictures
    std::string assets;     ///< empty: the project's own
  };
  Stage();
  explicit Stage(const Options& options);
  Stage(const Stage&) = delete;
  ~Stage();

  SceneObject* Add(std::string name, Vec3 position = {}, SceneObject* parent = nullptr);
  /// The main camera, showing `size` units up and down from the middle of the world.
  Camera* AddCamera(float size = 5);
  /// An object, with all below it, from scene-file JSON.
  SceneObject* AddJson(std::string_view json);
  void Step(int steps = 1);
  void Run(float seconds);
  /// Steps until it holds; false after `limit` seconds.
  bool RunUntil(const std::function<bool()>& condition, float limit = 10);

  // Fingers. Each call ends with the step in which the game has seen it.
  void Press(Vec2 screen, int finger = 0);
  void MoveTo(Vec2 screen, int finger = 0);
  void Release(int finger = 0);
  void Tap(Vec2 screen);
  /// In even steps, and holds still at the end before letting go.
  void Drag(Vec2 from, Vec2 to, float seconds = 0.3f, int finger = 0);
  Vec2 ScreenPoint(Vec3 world) const;  ///< by the main camera

  FakePlatform& Device() const;  ///< what the game believes to run on
  /// Every warning and error since the start or the last call.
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
