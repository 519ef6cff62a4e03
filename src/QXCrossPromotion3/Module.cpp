/*
 * Registers the module's component and text classes with the engine's Registry, among them both
 * panels, their icon and their animators.
 */
#include "QXCrossPromotion3/Module.h"

#include "QXCrossPromotion3/CP3GooglePanel.h"
#include "QXCrossPromotion3/CP3Panel.h"
#include "engine/objects/Registry.h"

namespace QX::CrossPromotion3 {

void RegisterClasses() {
  Registry::Add<CP3GoolePanelAnimatorController, CP3GooglePanel,
                QXCrossPromotion3LanguageTextSnippet, CP3PanelIcon, CP3PanelBase, CP3PanelAnimator, CP3Panel>();
}

}  // namespace QX::CrossPromotion3
