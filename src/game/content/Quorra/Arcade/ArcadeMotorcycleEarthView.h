#pragma once
#include "engine/drawing/Renderer.h"
#include "game/content/Prelude.h"

namespace engine { class Picture; }

namespace QX::Vesk::Quorra {

class ArcadeMotorcycleScreenEarth;
class ArcadeMotorcycleScreenEarthItem;

/// Draws the racer's planet as it is seen from above the motorcycle, with the road and all that stands beside it. Its
/// object is at the planet's top; the cabinet hides what lies lower.
class ArcadeMotorcycleEarthView : public Renderer {
  DESCRIBED(ArcadeMotorcycleEarthView, Renderer, "QX.Vesk.Quorra.ArcadeMotorcycleEarthView")
 public:
  Bounds LocalBounds() const override;
  void Draw(DrawList& list) override;

 private:
  /// Of a point around the planet's middle.
  Vec2 Project(Vec3 point) const;
  Vec2 OnGround(float beside, float ahead) const;
  void DrawBands(DrawList& list) const;
  void DrawRoad(DrawList& list) const;
  void DrawScenery(DrawList& list, bool beyondHorizon) const;
  Ref<ArcadeMotorcycleScreenEarth> earth;
  std::shared_ptr<Picture> planet;
  Color band, road, border, stripe;
  float zoom = 5.1f;
  float width = 5, cabinetWidth = 5.9f;  ///< scenery may reach behind the cabinet's frame, but not beside it
  Vec3 eye;                              ///< above the planet's middle, for this picture
};

}  // namespace QX::Vesk::Quorra
