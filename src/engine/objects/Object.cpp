/*
 * Manages the Life that an object shares with its references: whichever goes last, the object or
 * the final reference, frees it.
 */
#include "engine/objects/Object.h"

#include <stdexcept>

#include "engine/objects/Description.h"

namespace engine {

const ClassInfo& Described::Info() {
  static const ClassInfo info{"Described"};
  return info;
}

Life* LifeOf(Object* object) {
  if (!object) return nullptr;
  // Taking over `exists` makes new references to an already destroyed object return null.
  if (!object->life) object->life = new Life{object, object->exists};
  return object->life;
}

void FreeIfGone(Life* life) {
  if (!life->object) delete life;
}

void ThrowGone() { throw std::runtime_error("a function was called through a reference that is null, or whose object is destroyed"); }

Object::~Object() {
  if (!life) return;
  life->object = nullptr;
  life->exists = false;
  if (life->refs == 0) delete life;
}

}  // namespace engine
