#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/ui/UIRect.h"

namespace QX::Base {

/// Fits panels into the safe area, the part of the screen without notches and round corners. On Android this happens only after
/// EnableSafeAreaForAndroid.
class QXSafeAreaScaler : public Component, public IRectListener {
  DESCRIBED(QXSafeAreaScaler, Component, "QX.Base.QXSafeAreaScaler")
 public:
  std::vector<Ref<UIRect>> panelList;
  void ForceUpdate() { OnRectChanged(); }
  void EnableSafeAreaForAndroid();
  void OnRectChanged() override;

 private:
  bool enableOnAndroid = false;
  Rect cachedSafeArea;
  int cachedScreenWidth = 0, cachedScreenHeight = 0;
};

/// Obsolete; use QXSafeAreaScaler. Fits panels to `currentsafeArea`, a rectangle from the scene file.
class QXSetCanvasBoundsIPhoneX : public Component, public IRectListener {
  DESCRIBED(QXSetCanvasBoundsIPhoneX, Component, "QX.Base.QXSetCanvasBoundsIPhoneX")
 public:
  std::vector<Ref<UIRect>> panelList;
  Rect currentsafeArea;
  void Awake() override;
  void OnRectChanged() override;

 private:
  Rect lastSafeArea;
};

}  // namespace QX::Base
