#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Color.h"
#include "engine/objects/Component.h"

namespace engine { class Camera; }

namespace QXCommon {

/// What a screen of another shape would show of the world.
struct AspectRatioData {
  Vec3 lb, rb, lt, rt;  ///< its corners: left bottom to right top
  float aspectratio = 1;
  std::string name;
  AspectRatioData(int width, int height, std::string name, const Camera& camera);
};

/// Beside a camera: where the edges of other screens would be, for whoever arranges a place.
class AspectRatioHelper : public Component {
  DESCRIBED(AspectRatioHelper, Component, "QXCommon.AspectRatioHelper")
 public:
  std::vector<std::string> Resolutions;  ///< "16x9" or "4:3"; what comes after one without such a sign isn't read
  const std::vector<AspectRatioData>& Data() const { return data; }
  const std::map<float, Color>& Aspects() const { return aspects; }

  void ReadData();
  void Update() override;

 private:
  void Read(const std::string& resolution);
  std::vector<AspectRatioData> data;
  std::map<float, Color> aspects;  // a colour for each shape
};

}  // namespace QXCommon
