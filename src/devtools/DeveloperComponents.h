#pragma once
#include <string>
#include <vector>

#include "devtools/GuiPass.h"

// Components that a developer can add to a scene.
namespace QXCommon {

/// Shows the frames per second in a small window that can be dragged.
class FramesPerSecond : public GuiPass {
  DESCRIBED(FramesPerSecond, GuiPass, "FramesPerSecond")
 public:
  Rect startRect{10, 10, 75, 50};
  bool updateColor = true, allowDrag = true;
  float frequency = 0.5f;  ///< seconds between two measurements
  int nbDecimal = 2;       ///< number of decimals, 0 to 10

  static Color ColorFor(float rate);
  const std::string& FPS() const { return sFPS; }
  void Start() override;
  void OnGUI(Gui& gui) override;
  Rect GuiArea(const Gui&) const override { return startRect; }

 private:
  void Measure();
  float accum = 0;
  int frames = 0;
  double lastFrame = 0;
  Color color = White;
  std::string sFPS;
};

// The following components hold data for editors and do nothing in the game.

class ArrangeGameobjects : public Component {
  DESCRIBED(ArrangeGameobjects, Component, "ArrangeGameobjects")
 public:
  Ref<SceneObject> StartPosition;
  int LineLength() const { return lineLength; }
  float Offset() const { return offset; }

 private:
  int lineLength = 20;
  float offset = 1;
};

class DevTool : public Component {
  NAMED(DevTool, Component, "DevTool")
};

class EnemyListenListEvent : public Component {
  DESCRIBED(EnemyListenListEvent, Component, "EnemyListenListEvent")
 public:
  struct Box { Vec3 center, size; void Describe(Description& d); };
  std::vector<Box> listOfTarget;
};

}  // namespace QXCommon
