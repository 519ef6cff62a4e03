#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Names and numbers of the drawing order. The sorting layers are, from back to front: the background, five ranges from the top of
/// the view to its bottom, the dock, dragged things, and buttons. Each range is divided into levels.
struct SortedRendererStaticValues {
  static constexpr const char* SortingLayerBackground = "Background";
  static constexpr const char* SortingLayerRangePrefix = "Range_";
  static constexpr const char* SortingLayerDock = "Dock";
  static constexpr const char* SortingLayerFrontPlan = "FrontPlan";
  static constexpr const char* SortingLayerUI = "UI";
  static constexpr int SortingLayerRangeCount = 4;           ///< despite its name, the last range's index
  static constexpr int SortingOrderLevelCount = 466;         ///< despite its name, the last level's index
  static constexpr int SortingOrderDistancePerLevel = 70;    ///< difference between the sorting orders of neighbouring levels
  static constexpr int SortingOrderLevelScreenMax = 2048;
  static constexpr int SortingOrderMax = 32667;
  static constexpr int SortingOrderDistancePerCharacter = 1;
  static constexpr int CharacterLimit = 70;
};

}  // namespace QX::Vesk::Core
