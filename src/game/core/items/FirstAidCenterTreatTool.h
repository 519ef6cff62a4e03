#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

/// A tool for patients: a syringe, a plaster. Treatment areas put its working point on the spot, and hold one of
/// each kind.
struct FirstAidCenterTreatTool {
  enum class Kind { Other, Injector, BandagePatch };

  virtual ~FirstAidCenterTreatTool() = default;
  /// Where the tool must be, in the world and in its own size, for its working point to lie on the target.
  virtual Vec3 GetTreatOffset(Vec3 targetPosition) = 0;
  virtual Kind TreatToolKind() const { return Kind::Other; }
  virtual void OnPistonTap() {}  ///< a syringe injects
};

}  // namespace QX::Vesk::Core
