#pragma once
#include <optional>

#include "engine/drawing/PictureRenderer.h"
#include "engine/math/Curve.h"

namespace engine {

/// A random number between two ends.
struct Span {
  float min = 0, max = 0;
  void Describe(Description& d);
};
enum class EmitterShape { Point, Circle, Box, Edge };
const EnumInfo& EnumOf(EmitterShape);

/// Many small pictures that fly, turn and fade. Drops, crumbs, steam, confetti.
class ParticleSystem : public Renderer {
  DESCRIBED(ParticleSystem, Renderer, "ParticleSystem")
 public:
  std::shared_ptr<Picture> picture;
  bool playOnStart = true, loop = true;
  float duration = 1;              ///< of one round
  float rate = 10;                 ///< a second
  int burst = 0;                   ///< at the beginning of each round
  int maxParticles = 200;
  Span lifetime{1, 1}, speed{1, 1}, size{0.2f, 0.2f}, turn{0, 0}, spin{0, 0};
  Span direction{0, 360};          ///< degrees, from the object's right
  EmitterShape shape = EmitterShape::Point;
  Vec2 shapeSize{1, 1};
  float gravity = 0;               ///< units a second squared, downwards
  float drag = 0;
  Color startColor = White;
  std::optional<Color> endColor;   ///< none: the first one, faded out
  Curve sizeOverLife;              ///< empty: even
  bool inWorld = true;             ///< particles stay behind when the object moves
  bool shines = false;             ///< particles with a picture stay bright in the dark
  /// Systems below this one that play at the place of each particle that ends, and at no other time.
  std::vector<Ref<ParticleSystem>> subEmitters;

  void Play(bool below = true);
  void Stop(bool below = true);    ///< what flies goes on to its end
  void Clear(bool below = true);
  void Simulate(float seconds, bool restart = true);  ///< as if this much time had passed
  void Emit(int count);
  bool IsPlaying() const;          ///< emitting, or with particles left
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
