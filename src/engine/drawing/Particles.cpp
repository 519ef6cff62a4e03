/*
 * Simulates emitters and hands their particles to a DrawList. Update gives the frame's time to
 * Advance, which moves and ages the particles, removes the ended ones, starts the sub-emitters at
 * their places and, while the system plays, spawns new ones. `time` is the position in the current
 * round, and exactly 0 triggers the burst; `owed` is the fraction of a particle still to be
 * emitted. Positions are world coordinates if `inWorld` is set and the object's own otherwise, so
 * Spawn, Advance, LocalBounds and Draw convert them accordingly.
 */
#include "engine/drawing/Particles.h"

#include <algorithm>

#include "engine/drawing/DrawList.h"
#include "engine/math/Random.h"
#include "engine/time/Time.h"

namespace engine {
namespace {
float Pick(const Span& s) { return Random::Range(s.min, s.max); }

/// Returns a random point in the shape, relative to its middle.
Vec2 RandomPointIn(EmitterShape shape, Vec2 size) {
  switch (shape) {
    case EmitterShape::Point: return {};
    case EmitterShape::Edge: return {Random::Range(-0.5f, 0.5f) * size.x, 0};
    case EmitterShape::Box: {
      const float x = Random::Range(-0.5f, 0.5f), y = Random::Range(-0.5f, 0.5f);
      return Vec2{x, y} * size;
    }
    case EmitterShape::Circle: {
      // The square root spreads the points evenly over the area.
      const float angle = Random::Range(0.0f, 2 * Pi), far = std::sqrt(Random::Value()) / 2;
      // `far` is at most 0.5, so `size` is the diameter, just as it is the full width of a box.
      // Unequal sides give an ellipse.
      return Vec2{std::cos(angle), std::sin(angle)} * far * size;
    }
  }
  return {};
}
}  // namespace

const EnumInfo& EnumOf(EmitterShape) {
  // The numbers must match the order of the enum in the header, so a shape inserted there changes
  // those after it.
  static const EnumInfo info("EmitterShape", {{"Point", 0}, {"Circle", 1}, {"Box", 2}, {"Edge", 3}});
  return info;
}
void Span::Describe(Description& d) { d("min", min)("max", max); }

void ParticleSystem::Describe(Description& d) {
  Renderer::Describe(d);
  d("picture", picture)("playOnStart", playOnStart)("loop", loop)("duration", duration)("rate", rate)("burst", burst);
  d("maxParticles", maxParticles)("lifetime", lifetime)("speed", speed)("size", size)("turn", turn)("spin", spin);
  d("direction", direction)("shape", shape)("shapeSize", shapeSize)("gravity", gravity)("drag", drag);
  d("startColor", startColor)("endColor", endColor)("sizeOverLife", sizeOverLife)("inWorld", inWorld)("shines", shines);
  d("subEmitters", subEmitters);
  d("Play", &ParticleSystem::Play)("Stop", &ParticleSystem::Stop)("Clear", &ParticleSystem::Clear);
  d("Emit", &ParticleSystem::Emit);
}

// Searches this object and its ancestors, because a system lists only sub-emitters on its own
// object or below.
bool ParticleSystem::IsSubEmitter() const {
  for (auto* o = &Owner(); o; o = o->Parent())
    for (auto* above : o->GetAll<ParticleSystem>())
      if (std::ranges::find(above->subEmitters, this, &Ref<ParticleSystem>::Get) != above->subEmitters.end()) return true;
  return false;
}

// Calls `f` for this system first, then, if `below` is set, for the others, including those on
// inactive objects. The comparison keeps this system from being handled twice.
template <class F> void ParticleSystem::EachBelow(bool below, F&& f) {
  f(*this);
  if (!below) return;
  for (auto* p : Owner().GetAllBelow<ParticleSystem>(Inactive::Include))
    if (p != this) f(*p);
}

void ParticleSystem::Play(bool below) {
  EachBelow(below, [&](ParticleSystem& p) {
    // A system that already plays keeps its place in the round. Sub-emitters wait for PlayAt,
    // unless Play was called on them directly.
    if (p.playing || (&p != this && p.IsSubEmitter())) return;
    p.playing = true;
    p.time = p.owed = 0;
  });
}
void ParticleSystem::Stop(bool below) {
  EachBelow(below, [](ParticleSystem& p) { p.playing = false; });
}
void ParticleSystem::Clear(bool below) {
  EachBelow(below, [](ParticleSystem& p) { p.particles.clear(); });
}
void ParticleSystem::Emit(int count) { Spawn(count); }
bool ParticleSystem::IsPlaying() const { return playing || !particles.empty(); }

void ParticleSystem::Simulate(float seconds, bool restart) {
  if (restart) Clear();
  EachBelow(true, [&](ParticleSystem& p) {
    if (&p != this && p.IsSubEmitter()) return;
    // Even a stopped system emits during the simulation, so its state is remembered here.
    const bool goesOn = p.playing;
    if (restart) p.time = p.owed = 0;
    p.playing = true;
    // Takes full steps and then the rest: with a step of 0.02, 0.05 seconds become 0.02, 0.02 and
    // 0.01. The limit ignores leftovers from rounding.
    for (float left = seconds; left > 1e-4f; left -= Time::Step) p.Advance(std::min(left, Time::Step));
    // Stays on only if the system played before and its last round didn't end during the
    // simulation.
    p.playing = p.playing && goesOn;
  });
}

/// Starts this system where another one's particle has ended. Emits the burst immediately, before the next ended particle moves the
/// system elsewhere.
void ParticleSystem::PlayAt(Vec3 place) {
  Owner().SetPosition(place);
  Spawn(burst);
  // Without a rate, the burst is everything, so no round needs to begin.
  if (rate <= 0) return;
  playing = true;
  time = Time::Step;  // above 0, so that the burst isn't emitted again
}

void ParticleSystem::Spawn(int count) {
  // Particles beyond the limit are dropped, not postponed: with 195 of 200 flying, a count of 10
  // gives 5. A negative result spawns nothing.
  count = std::min(count, maxParticles - Count());
  const Affine& world = Owner().World();
  const float scale = inWorld ? world.x.Length() : 1, angle = inWorld ? Owner().Angle() : 0;
  for (int i = 0; i < count; ++i) {
    Particle p{};
    p.position = RandomPointIn(shape, shapeSize);
    const float way = Pick(direction) * DegToRad;
    p.velocity = Vec2{std::cos(way), std::sin(way)} * Pick(speed);
    // Particles of a local system stay in the object's units, as Draw applies the object's
    // transform to them.
    if (inWorld) {
      p.position = world.Point(p.position).XY();
      p.velocity = world.Direction(p.velocity).XY();
    }
    // The minimum keeps Draw from dividing the age by zero.
    p.life = std::max(Pick(lifetime), Time::Step);
    p.size = Pick(size) * scale;
    p.angle = Pick(turn) + angle;
    p.spin = Pick(spin);
    particles.push_back(p);
  }
}

// The exponential makes the slowdown independent of how time is divided into steps: a drag of 1
// leaves about 37% of the speed after one second.
void ParticleSystem::Move(Particle& p, float seconds) const {
  p.velocity = p.velocity * std::exp(-drag * seconds);
  p.position += p.velocity * seconds;
  p.angle += p.spin * seconds;
  p.age += seconds;
}

void ParticleSystem::Advance(float seconds) {
  if (seconds <= 0) return;
  Vec2 fall{0, -gravity * seconds};
  // Converts the world's downward direction to the object's units. The difference of two points
  // cancels the object's position, leaving its rotation and scale.
  if (!inWorld && gravity != 0) fall = (Owner().ToLocal(Position() + Vec3(fall)) - Owner().ToLocal(Position())).XY();
  std::vector<Vec2> ended;
  for (auto& p : particles) {
    p.velocity += fall;
    Move(p, seconds);
    if (p.age >= p.life && !subEmitters.empty()) ended.push_back(p.position);
  }
  // Comes before spawning, so that ended particles make room under `maxParticles`.
  std::erase_if(particles, [](auto& p) { return p.age >= p.life; });
  for (Vec2 at : ended) {
    const Vec3 place = inWorld ? Vec3(at, Position().z) : Owner().ToWorld(at);
    for (auto& s : subEmitters) if (s && s != this) s->PlayAt(place);
  }

  // Particles that already fly have moved by now, so stopping ends only the emission.
  if (!playing) return;
  if (time == 0) Spawn(burst);
  owed += rate * seconds;
  // At a rate of 10, a step of 0.25 seconds gives 2.5: two particles start and 0.5 stays owed, so
  // the next such step starts three. The small addition keeps a sum just below a whole number from
  // losing a particle.
  const int whole = static_cast<int>(owed + 1e-4f);
  Spawn(whole);
  owed -= static_cast<float>(whole);
  time += seconds;
  if (time < duration - 1e-4f) return;
  // Makes the next Advance emit the burst again if the system loops.
  time = 0;
  playing = loop;
}

Bounds ParticleSystem::LocalBounds() const {
  Bounds all;
  for (auto& p : particles) {  // adds the full size on each side, which also leaves room for turned particles
    all.Add(Vec3(p.position - Vec2{p.size, p.size}, inWorld ? Position().z : 0));
    all.Add(Vec3(p.position + Vec2{p.size, p.size}, inWorld ? Position().z : 0));
  }
  if (!inWorld || all.Empty()) return all;
  Bounds local;
  // Converts all four corners, as the box may be slanted in the units of a turned object.
  for (float x : {all.min.x, all.max.x})
    for (float y : {all.min.y, all.max.y}) local.Add(Owner().ToLocal({x, y, all.min.z}));
  return local;
}

void ParticleSystem::Draw(DrawList& list) {
  const float depth = Position().z;
  const Vec2 pictureSize = picture ? picture->Size() : Vec2{1, 1};
  // A particle's size applies to the picture's longer side: at size 0.2, a picture of 2 by 1 units
  // becomes 0.2 by 0.1. The minimum avoids a division by zero.
  const float larger = std::max({pictureSize.x, pictureSize.y, 1e-3f});
  for (auto& p : particles) {
    const float life = p.age / p.life;
    const float across = p.size * (sizeOverLife.Empty() ? 1 : sizeOverLife.At(life));
    if (across <= 0) continue;
    const Color tint = color * Lerp(startColor, endColor.value_or(startColor.WithAlpha(0)), life);
    const float scale = across / larger;
    Affine place = Affine::Place({p.position, inWorld ? depth : 0}, Quaternion::Turn(p.angle), {scale, scale, 1});
    if (!inWorld) place = Owner().World() * place;
    if (picture) list.AddPicture(*picture, place, tint);
    else list.AddRect({-0.5f, -0.5f, 1, 1}, place, tint, 0.49f);  // a radius of 0.5 would leave streaks where the corners meet
    if (picture && shines) list.AddLamp(*picture, place, tint);
  }
}

void ParticleSystem::Start() {
  // Leaves out the systems below, which may have `playOnStart` turned off.
  if (playOnStart && !IsSubEmitter()) Play(false);
}
void ParticleSystem::Update() { Advance(Time::Delta()); }
/// Removes all particles. Otherwise, they would still be in the air when the object is shown again.
void ParticleSystem::OnDisable() {
  // `playing`, `time` and `owed` are kept, so the round continues where it was once Advance runs
  // again.
  Renderer::OnDisable();
  particles.clear();
}

}  // namespace engine
