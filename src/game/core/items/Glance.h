#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace engine { class PictureRenderer; }

namespace QX::Vesk::Core {

class Animal;
class ItemDraggable;
class SaveableObject;

/// One look at what is drawn around a spot, as if the carried thing weren't there. Good for this step only.
class Glance {
 public:
  struct Picture {
    const PictureRenderer* renderer;
    SaveableObject* owner;  ///< a piece of furniture, a thing, a friend or the place
    bool Hides(Vec2 point) const;
  };

  Glance() = default;  ///< sees nothing
  Glance(const ItemDraggable& carried, Vec2 spot);

  const std::vector<Picture>& FrontToBack() const { return pictures; }
  /// Who is seen there, or what he holds or wears. Only furniture hides him: things can be moved away.
  Animal* FriendAt(Vec2 point) const;
  /// The same of a pet, in its basket too.
  ItemDraggable* PetAt(Vec2 point) const;
  /// Whether it is drawn there, before all else or not.
  bool IsDrawn(const SaveableObject* owner, Vec2 point) const;
  /// Whether something else is drawn before it there.
  bool IsCovered(const SaveableObject* owner, Vec2 point) const;
  bool IsBehindFurniture(const SaveableObject* owner, Vec2 point) const;
  /// Whether some of the one is drawn before the other.
  bool IsBefore(const SaveableObject* one, const SaveableObject* other) const;

 private:
  template <class Test> bool AnyBefore(const SaveableObject* owner, Test&& test) const;
  std::vector<Picture> pictures;
};

}  // namespace QX::Vesk::Core
