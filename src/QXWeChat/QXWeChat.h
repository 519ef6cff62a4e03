#pragma once
#include "QXBase/modules/QXBaseReadyModule.h"
#include "common/Prelude.h"

namespace QX::WeChat {

/// Asks grown-ups to follow the makers in a messaging app. Nothing happens where that isn't offered.
class QXWeChat : public QXBaseReadyModule {
 public:
  std::string GetModuleKey() const override { return "QXWeChat"; }
  static QXWeChat& Instance();
  bool AnimateInWeChatPopup();  ///< whether it came
  void AnimateOutWeChatPopup();
};

}  // namespace QX::WeChat
