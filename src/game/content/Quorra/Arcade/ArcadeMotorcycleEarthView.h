#pragma once
#include "engine/drawing/Renderer.h"
#include "game/content/Prelude.h"

namespace engine { class Picture; }

namespace QX::Vesk::Quorra {

class ArcadeMotorcycleScreenEarth;
class ArcadeMotorcycleScreenEarthItem;

/// Draws the planet of the motorcycle game from above, with the road and everything beside it. This object marks the planet's top;
/// the cabinet hides everything below.
class ArcadeMotorcycleEarthView : public Renderer {
  DESCRIBED(ArcadeMotorcycleEarthView, Renderer, "QX.Vesk.Quorra.ArcadeMotorcycleEarthView")
 public:
  Bounds LocalBounds() const override;
  void Draw(DrawList& list) override;

 private:
  /// Returns where to draw a point. `point` is relative to the planet's centre.
  Vec2 Project(Vec3 point) const;
  Vec2 ProjectGroundPoint(float beside, float ahead) const;
  void DrawBands(DrawList& list) const;
  void DrawRoad(DrawList& list) const;
  void DrawScenery(DrawList& list, bool beyondHorizon) const;
  Ref<ArcadeMotorcycleScreenEarth> earth;
  std::shared_ptr<Picture> planet;
  Color band, road, border, stripe;
  float zoom = 5.1f;
  /// Widths of the screen and of the cabinet around it, in units. Houses and plants that would stick out of the cabinet are drawn
  /// smaller.
  float width = 5, cabinetWidth = 5.9f;
  Vec3 eye;                              ///< the camera's position relative to the planet's centre
};

}  // namespace QX::Vesk::Quorra
