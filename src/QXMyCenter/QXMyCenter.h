#pragma once
#include "QXBase/modules/QXBaseReadyModule.h"
#include "common/Prelude.h"

namespace QX::MyCenter {

/// The button that leads grown-ups to their own pages. Nothing happens while the module isn't loaded.
class QXMyCenter : public QXBaseReadyModule {
 public:
  std::string GetModuleKey() const override { return "QXMyCenter"; }
  static void ShowMyCenter();
  static void HideMyCenter();
  static void HideMyCenterInstantly();
};

}  // namespace QX::MyCenter
