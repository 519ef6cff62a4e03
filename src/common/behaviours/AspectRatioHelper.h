#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Color.h"
#include "engine/objects/Component.h"

namespace engine { class Camera; }

namespace QXCommon {

/// The area of the world that a screen with this aspect ratio would show.
struct AspectRatioData {
  Vec3 lb, rb, lt, rt;  ///< the area's corners in the world: left bottom, right bottom, left top, right top
  float aspectratio = 1;
  std::string name;
  AspectRatioData(int width, int height, std::string name, const Camera& camera);
};

/// Calculates what screens with other aspect ratios would show of the world. The object needs a camera.
class AspectRatioHelper : public Component {
  DESCRIBED(AspectRatioHelper, Component, "QXCommon.AspectRatioHelper")
 public:
  /// Aspect ratios such as "16x9" or "4:3". Reading stops at the first text with neither an x nor a colon.
  std::vector<std::string> Resolutions;
  const std::vector<AspectRatioData>& Data() const { return data; }
  const std::map<float, Color>& Aspects() const { return aspects; }

  void ReadData();
  void Update() override;

 private:
  void Read(const std::string& resolution);
  std::vector<AspectRatioData> data;
  std::map<float, Color> aspects;  // a random colour for each aspect ratio
};

}  // namespace QXCommon
