#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/ui/UIRect.h"

namespace QX::Base {

/// Keeps panels within the part of the screen that no notch or round corner covers. On phones and tablets of one kind
/// only once a screen asks for it.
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

/// Replaced by the one above. It fits its panels to a rectangle that its scene has stored.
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
