#pragma once
#include "common/NamedEnum.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDisplays.h"
#include "game/core/scenes/ObjectInitializer.h"

namespace QX::Vesk::Quorra {

class ArcadeMotorcycle;
class ArcadeMotorcycleScreenNotice;

NAMED_ENUM(EarthRoadType, normal, left, right, end)
NAMED_ENUM(EarthItemType, house, tree1, tree2, tree3, flower, grass)

/// The shape of one type of road. `mesh`: how far the road lies to the right of the planet's centre, at equal steps along the road.
struct EarthRoadMesh {
  EarthRoadType roadType = EarthRoadType::normal;
  std::vector<float> mesh;
  void Describe(Description& d);
};
struct EarthItemMesh {
  EarthItemType itemType = EarthItemType::tree1;
  std::shared_ptr<Picture> mesh;
  void Describe(Description& d);
};

/// A quarter of the road around the planet.
class ArcadeMotorcycleScreenEarthRoad : public Component {
  DESCRIBED(ArcadeMotorcycleScreenEarthRoad, Component, "QX.Vesk.Quorra.ArcadeMotorcycleScreenEarthRoad")
 public:
  EarthRoadType CurrentType() const { return currentType; }
  Vec3 HalfPoint() const { return halfPoint->Position(); }
  Vec3 EndPoint() const { return endPoint->Position(); }
  void SetRoadType(EarthRoadType roadType) { currentType = roadType; }
  /// Returns how far the road lies to the right of the planet's centre. `way`: 0 at the beginning of this piece, 1 at its end.
  float MiddleAt(float way) const;

 private:
  std::vector<EarthRoadMesh> meshList;
  EarthRoadType currentType = EarthRoadType::normal;
  Ref<SceneObject> halfPoint, endPoint;
};

/// A house or a plant beside the road.
class ArcadeMotorcycleScreenEarthItem : public Component {
  DESCRIBED(ArcadeMotorcycleScreenEarthItem, Component, "QX.Vesk.Quorra.ArcadeMotorcycleScreenEarthItem")
 public:
  void SetItemType(EarthItemType itemType) { currentType = itemType; }
  void RandomType();
  float GetWidth() const;
  const Picture* Look() const;  ///< the picture for the current type, or null

 private:
  std::vector<EarthItemMesh> meshList;
  EarthItemType currentType = EarthItemType::tree1;
};

/// A planet of radius 1 that turns under the motorcycle. Relative to its centre, z is negative in front of the motorcycle and
/// positive behind it.
class ArcadeMotorcycleScreenEarth : public ObjectInitializer {
  DESCRIBED(ArcadeMotorcycleScreenEarth, ObjectInitializer, "QX.Vesk.Quorra.ArcadeMotorcycleScreenEarth")
 public:
  static constexpr float RoadWidth = 0.3f;

  bool IsRunning() const { return isRunning; }
  float CurrentSpeed() const { return currentSpeed; }
  /// Both lists are in the order in which their objects pass the motorcycle.
  const std::vector<Ref<ArcadeMotorcycleScreenEarthRoad>>& Roads() const { return roadList; }
  const std::vector<Ref<ArcadeMotorcycleScreenEarthItem>>& Scenery() const { return earthItemCache; }
  SceneObject* Center() const { return earthCenter; }
  SceneObject* Camera() const { return earthCamera; }
  /// Returns how far the road lies to the right of the planet's centre, `ahead` degrees in front of the motorcycle.
  float RoadMiddle(float ahead) const;

  void Initialize() override;
  void StartRunning();
  void StopRunning(OnReadyCallback callback);
  void Shake();
  bool IsPointBehindCheckPoint(Vec3 point) const;
  void PlantItem();
  void Update() override;
  void OnDestroy() override;

 private:
  void TakeAwayPassedItem();
  void OnRoadHalfWay(ArcadeMotorcycleScreenEarthRoad* road);
  void OnRoadEnd(ArcadeMotorcycleScreenEarthRoad* road);
  void ShowNextTurn();
  void ChangeSpeed();
  Ref<ArcadeMotorcycle> globalController;
  Ref<SceneObject> earthCenter;
  Ref<SceneObject> leftPoint, rightPoint;  ///< new houses and plants appear between these points
  Ref<ArcadeMotorcycleScreenEarthItem> earthItem;  ///< copied when `earthItemList` is empty
  Ref<SceneObject> earthCamera;
  Ref<ArcadeMotorcycleScreenNotice> screenNotice;
  std::vector<Ref<ArcadeMotorcycleScreenEarthRoad>> halfWayRoadList, roadList;
  /// Visible houses and plants, in the order in which they pass the motorcycle.
  std::vector<Ref<ArcadeMotorcycleScreenEarthItem>> earthItemCache;
  std::vector<Ref<ArcadeMotorcycleScreenEarthItem>> earthItemList;   ///< hidden ones, to be used again
  /// `acceleratedSpeed`: in degrees per second squared. `maxSpeed`: in degrees per second.
  float acceleratedSpeed = 30, maxSpeed = 60;
  float currentSpeed = 0, turned = 0;
  bool isRunning = false;
  OnReadyCallback onStopedCallback;
  Tween shakeTween;
  int motoRunningSoundID = -1;
};

}  // namespace QX::Vesk::Quorra
