#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

/// A tool for patients, such as a syringe or a plaster. A treatment area places the tool's working point on the sore spot.
struct FirstAidCenterTreatTool {
  enum class Kind { Other, Injector, BandagePatch };

  virtual ~FirstAidCenterTreatTool() = default;
  /// Returns the world position of the tool at which its working point lies on the target. Assumes that the tool isn't scaled.
  virtual Vec3 GetTreatOffset(Vec3 targetPosition) = 0;
  virtual Kind TreatToolKind() const { return Kind::Other; }
  virtual void OnPistonTap() {}  ///< makes a syringe inject; other tools do nothing
};

}  // namespace QX::Vesk::Core
