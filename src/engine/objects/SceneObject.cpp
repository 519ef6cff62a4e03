/*
 * Keeps the tree of objects and their placement. Local position, rotation and scale are what is
 * stored; the world matrix is a cache that UpdateWorld fills on demand and PlacementChanged marks
 * as outdated, together with those of all descendants. Code that writes a local value directly
 * must therefore call PlacementChanged. Moves between parents and scenes go through World,
 * followed by a refresh of the active state, which depends on the new surroundings.
 */
#include "engine/objects/SceneObject.h"

#include <algorithm>

#include "engine/objects/Arrangement.h"
#include "engine/objects/Description.h"
#include "engine/objects/World.h"

namespace engine {
namespace {

float SafeDivide(float v, float by) { return by == 0 ? 0 : v / by; }

/// Returns the rotation as it appears if the parent has this scale. A negative scale mirrors the rotation.
Quaternion Mirrored(const Quaternion& q, Vec3 scale) {
  // With the scale -1, 1, 1, y and z change their signs, so a turn by 30 degrees about the z axis
  // appears as -30. Doing this twice restores the rotation, which is why SetRotation can use the
  // same function as Rotation. A scale of 0 counts as positive.
  auto sign = [](float v) { return v < 0 ? -1.0f : 1.0f; };
  float x = sign(scale.x), y = sign(scale.y), z = sign(scale.z);
  return {q.x * y * z, q.y * x * z, q.z * x * y, q.w};
}

}  // namespace

SceneObject* SceneObject::Create(std::string name, SceneObject* parent) {
  SceneObject* o = World::CreateDetached(std::move(name));
  if (parent) World::AddChild(parent, o);
  else World::Join(o, World::ActiveScene());
  World::RefreshActive(o);
  return o;
}

// Deletes the whole tree below, but doesn't take the object out of its parent's list. Whoever
// deletes it must do that first.
SceneObject::~SceneObject() {
  for (auto* c : components) delete c;
  for (auto* c : children) delete c;
}

void SceneObject::Describe(Description& d) { d("SetActive", &SceneObject::SetActive); }

std::string SceneObject::Path() const { return (parent ? parent->Path() : std::string()) + "/" + name; }

void SceneObject::SetLayer(int to, bool below) {
  ++World::changes;
  layer = to;
  if (below) for (auto* c : children) c->SetLayer(to, true);
}

void SceneObject::SetParent(SceneObject* to, bool keepWorld) {
  // Moving an object below itself or one of its descendants would close a loop, and every walk up
  // the parents would then run forever.
  if (to == parent || ended || (to && to->IsBelow(this))) return;
  // If this object was destroyed with its old parent, it must now be registered for deletion individually.
  if (!Exists()) World::AddPending(this);
  // All world values, and the scene, must be read before World::Leave, as they come from the old
  // parents. `looks` is a copy because World returns a reference to the cache, which is
  // overwritten below.
  const Vec3 at = Position(), size = WorldScale();
  const Quaternion turn = Rotation();
  const Affine looks = World();
  Scene* home = InScene();
  World::Leave(this);
  if (to) {
    parent = to;
    to->children.push_back(this);
  } else {
    World::Join(this, home);
  }
  if (keepWorld) {
    Vec3 outer = to ? to->WorldScale() : Vec3{1, 1, 1};
    // Leaves the local scale unchanged if the size or the new parent's scale is 0.
    auto fit = [](float own, float wanted, float around) { return wanted && around ? wanted / around : own; };
    // For example, a world size of 6 below a parent of scale 2 gives a local scale of 3.
    scale = {fit(scale.x, size.x, outer.x), fit(scale.y, size.y, outer.y), fit(scale.z, size.z, outer.z)};
    SetRotation(turn);
    // Needed although SetRotation has just run: it does nothing if the local rotation is already
    // right, and World below would return the old matrix.
    PlacementChanged();
    // An unevenly scaled parent stretches a turned object along other axes than the object's own. This corrects the size.
    auto stretch = [](float& own, Vec3 before, Vec3 now) {
      // Compares the lengths of the object's axis in the world. If it was 2 and is now 4, the
      // scale is halved. Lengths of 0 and mere rounding differences are ignored.
      const float by = before.Length() / now.Length();
      if (by > 0 && std::isfinite(by) && std::abs(by - 1) > 1e-4f) own *= by;
    };
    const Affine now = World();
    stretch(scale.x, looks.x, now.x);
    stretch(scale.y, looks.y, now.y);
    PlacementChanged();
    SetPosition(at);
  }
  // Without `keepWorld` no setter has run, yet the new parent changes the world placement.
  PlacementChanged();
  World::RefreshActive(this);
}

int SceneObject::SiblingIndex() const {
  auto* list = parent ? &parent->children : scene ? &scene->roots : nullptr;
  return list ? static_cast<int>(std::ranges::find(*list, this) - list->begin()) : 0;
}

void SceneObject::SetSiblingIndex(int index) {
  auto* list = parent ? &parent->children : scene ? &scene->roots : nullptr;
  if (!list) return;
  ++World::changes;
  ++Arrangement::number;
  std::erase(*list, this);
  // The object is already out of the list, so the limit is the number of its siblings: with three
  // of them, an index of 9 makes it the last.
  list->insert(list->begin() + std::clamp(index, 0, static_cast<int>(list->size())), this);
}

bool SceneObject::IsBelow(const SceneObject* other) const {
  for (auto* o = this; o; o = o->parent) if (o == other) return true;
  return false;
}

// If a child matches but lacks the rest of the path, the search goes on with its siblings.
// "Body/Hand" is thus found even if only the second of two objects named "Body" has a "Hand".
SceneObject* SceneObject::Find(std::string_view path) const {
  const auto slash = path.find('/');
  for (auto* c : children) {
    if (!c->Exists() || c->name != path.substr(0, slash)) continue;
    if (slash == std::string_view::npos) return c;
    if (auto* found = c->Find(path.substr(slash + 1))) return found;
  }
  return nullptr;
}

SceneObject* SceneObject::FindBelow(std::string_view wanted) const {
  for (auto* c : children) {
    if (c->Exists() && c->name == wanted) return c;
    if (auto* found = c->FindBelow(wanted)) return found;
  }
  return nullptr;
}

// Only the root knows its scene. Null if the tree belongs to none.
Scene* SceneObject::InScene() const {
  auto* o = this;
  while (o->parent) o = o->parent;
  return o->scene;
}

static void MoveRoot(SceneObject* root, Scene* to) {
  while (root->Parent()) root = root->Parent();
  if (!root->Exists() || !to || root->InScene() == to) return;
  World::Leave(root);
  World::Join(root, to);
  // Activates the object if it was inactive only because its old scene is being removed.
  World::Wake({root});
}
void SceneObject::KeepAcrossScenes() { MoveRoot(this, World::Kept()); }
void SceneObject::JoinActiveScene() { MoveRoot(this, World::ActiveScene()); }

void SceneObject::SetActive(bool on) {
  if (active == on) return;
  active = on;
  World::RefreshActive(this);
}

void SceneObject::SetHidden(std::optional<bool> on) {
  // No value and false are different here: false on a new object is stored and overrides a hidden
  // parent.
  if (hidden == on) return;
  ++World::changes;
  ++Arrangement::number;
  hidden = on;
}

bool SceneObject::IsHidden() const { return hidden.value_or(parent && parent->IsHidden()); }

// UpdateWorld refreshes the parents first, so an object with an outdated matrix has no descendant
// with a fresh one, and the walk can stop there. `moveCount` thus rises once for several moves in
// a row; MoveCount calls World so that the next move counts again.
void SceneObject::PlacementChanged() {
  ++World::changes;
  if (!worldFresh) return;  // the children's world positions are then out of date already
  worldFresh = false;
  ++moveCount;
  for (auto* c : children) c->PlacementChanged();
}

const Affine& SceneObject::UpdateWorld() const {
  const Affine own = Affine::Place(position, rotation, scale);
  world = parent ? parent->World() * own : own;
  worldFresh = true;
  return world;
}

void SceneObject::SetPosition(Vec3 to) { SetLocalPosition(parent ? parent->ToLocal(to) : to); }

void SceneObject::SetLocalPosition(Vec3 to) {
  if (position == to) return;
  position = to;
  PlacementChanged();
}

Quaternion SceneObject::Rotation() const {
  return parent ? parent->Rotation() * Mirrored(rotation, parent->WorldScale()) : rotation;
}

// The reverse of Rotation: takes away the parent's rotation, then mirrors back.
void SceneObject::SetRotation(const Quaternion& to) {
  SetLocalRotation(parent ? Mirrored(parent->Rotation().Inverse() * to, parent->WorldScale()) : to);
}

void SceneObject::SetLocalRotation(const Quaternion& to) {
  if (rotation == to) return;
  rotation = to;
  PlacementChanged();
}

void SceneObject::SetLocalScale(Vec3 to) {
  if (scale == to) return;
  scale = to;
  PlacementChanged();
}

// Multiplies axis by axis and ignores rotations in between, so SetParent has to measure the real
// axes to correct the size.
Vec3 SceneObject::WorldScale() const { return parent ? parent->WorldScale() * scale : scale; }

// Undoes the placements from the root down to this object, each in the order position, rotation,
// scale. For a root at x = 1 with scale 2, the world's x = 5 becomes 2. A z scale of 0 leaves z
// undivided, whereas x and y become 0.
Vec3 SceneObject::ToLocal(Vec3 point) const {
  Vec3 p = (parent ? parent->ToLocal(point) : point) - position;
  p = rotation.Inverse() * p;
  return {SafeDivide(p.x, scale.x), SafeDivide(p.y, scale.y), scale.z == 0 ? p.z : p.z / scale.z};
}

Component* SceneObject::Add(const ClassInfo& info) {
  Component* c = World::AddComponent(this, info);
  if (c) World::RefreshRunning(c);
  return c;
}

}  // namespace engine
