#pragma once
#include <optional>

#include "engine/drawing/PictureRenderer.h"
#include "engine/math/Curve.h"

namespace engine {

/// A range from which a random number is taken.
struct Span {
  float min = 0, max = 0;
  void Describe(Description& d);
};
enum class EmitterShape { Point, Circle, Box, Edge };
const EnumInfo& EnumOf(EmitterShape);

/// Shows many small pictures that fly, turn and fade, such as drops, crumbs, steam or confetti.
class ParticleSystem : public Renderer {
  DESCRIBED(ParticleSystem, Renderer, "ParticleSystem")
 public:
  std::shared_ptr<Picture> picture;
  bool playOnStart = true, loop = true;
  float duration = 1;              ///< length of one round of emitting, in seconds
  float rate = 10;                 ///< particles a second
  int burst = 0;                   ///< particles that start together at the beginning of each round
  int maxParticles = 200;
  Span lifetime{1, 1}, speed{1, 1}, size{0.2f, 0.2f}, turn{0, 0}, spin{0, 0};
  Span direction{0, 360};          ///< in degrees, counterclockwise from the object's right
  EmitterShape shape = EmitterShape::Point;
  Vec2 shapeSize{1, 1};
  float gravity = 0;               ///< downward acceleration, in units per second squared
  float drag = 0;
  Color startColor = White;
  std::optional<Color> endColor;   ///< colour at the end of a particle's life; empty: `startColor`, faded out
  Curve sizeOverLife;              ///< factor for a particle's size during its life; empty: always 1
  bool inWorld = true;             ///< true: flying particles don't follow the object when it moves
  bool shines = false;             ///< true: particles stay bright in the dark; needs `picture`
  /// Particle systems on this object or below it. They start only when a particle of this system ends, at that particle's position.
  std::vector<Ref<ParticleSystem>> subEmitters;

  void Play(bool below = true);
  void Stop(bool below = true);    ///< particles that already fly go on to the end of their life
  void Clear(bool below = true);
  void Simulate(float seconds, bool restart = true);  ///< immediately advances the system by this time
  void Emit(int count);
  bool IsPlaying() const;          ///< true while the system emits or has particles left
  int Count() const { return static_cast<int>(particles.size()); }

  Bounds LocalBounds() const override;
  void Draw(DrawList& list) override;
  void Start() override;
  void Update() override;
  void OnDisable() override;

 private:
  struct Particle { Vec2 position, velocity; float age, life, size, angle, spin; };
  void Spawn(int count);
  void Advance(float seconds);
  void Move(Particle& p, float seconds) const;
  void PlayAt(Vec3 place);
  bool IsSubEmitter() const;
  template <class F> void EachBelow(bool below, F&& f);
  std::vector<Particle> particles;
  bool playing = false;
  float time = 0, owed = 0;
};

}  // namespace engine
