/*
 * Registers the 2D and 3D physics components, and hooks the body step, both contact updates and
 * the world reset into the loop.
 */
#include "engine/Modules.h"
#include "engine/objects/Registry.h"
#include "engine/physics/Body2D.h"
#include "engine/physics/BodyWorld.h"
#include "engine/physics/Collider2D.h"
#include "engine/physics/Contacts.h"
#include "engine/physics/Physics3D.h"
#include "engine/time/Loop.h"

namespace engine {

void StartPhysics() {
  Registry::Add<Collider2D, BoxCollider2D, CircleCollider2D, PolygonCollider2D, EdgeCollider2D, Body2D,
                Hinge2D, Collider3D, BoxCollider3D, SphereCollider3D, MeshCollider3D, Body3D>();
  // Hooked ahead of StepContacts2D, which reads the pairs in BodyWorld::Bumps().
  Loop::Hook(Loop::Phase::Physics, &BodyWorld::Step);
  Loop::Hook(Loop::Phase::Physics, &StepContacts2D);
  Loop::Hook(Loop::Phase::Physics, &StepContacts3D);
  Loop::HookReset(&BodyWorld::Reset);
}

}  // namespace engine
