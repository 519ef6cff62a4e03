#include "QXCrossPromotion3/Module.h"

#include "QXCrossPromotion3/CP3GooglePanel.h"
#include "QXCrossPromotion3/CP3Panel.h"
#include "engine/objects/Registry.h"

namespace QXCommon {

void RegisterClasses() {
  Registry::Add<QX::CrossPromotion3::CP3GoolePanelAnimatorController, QX::CrossPromotion3::CP3GooglePanel,
                QXCrossPromotion3LanguageTextSnippet, CP3PanelIcon, CP3PanelBase, CP3PanelAnimator, CP3Panel>();
}

}  // namespace QXCommon
