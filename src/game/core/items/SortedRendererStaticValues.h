#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// The words and measures of depth. From back to front lie the background, five ranges from the top of
/// the view to its bottom, the dock, what is being dragged, and the buttons.
struct SortedRendererStaticValues {
  static constexpr const char* SortingLayerBackground = "Background";
  static constexpr const char* SortingLayerRangePrefix = "Range_";
  static constexpr const char* SortingLayerDock = "Dock";
  static constexpr const char* SortingLayerFrontPlan = "FrontPlan";
  static constexpr const char* SortingLayerUI = "UI";
  static constexpr int SortingLayerRangeCount = 4;           ///< the highest range, counted from 0
  static constexpr int SortingOrderLevelCount = 466;         ///< the highest level within a range
  static constexpr int SortingOrderDistancePerLevel = 70;    ///< orders; also the unit of every shift
  static constexpr int SortingOrderLevelScreenMax = 2048;
  static constexpr int SortingOrderMax = 32667;
  static constexpr int SortingOrderDistancePerCharacter = 1;
  static constexpr int CharacterLimit = 70;
};

}  // namespace QX::Vesk::Core
