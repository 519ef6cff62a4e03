#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace engine { class PictureRenderer; }

namespace QX::Vesk::Core {

class Animal;
class ItemDraggable;
class SaveableObject;

/// The pictures that are drawn around a spot, without those of the thing that a finger carries. Only valid in the current step.
class Glance {
 public:
  struct Picture {
    const PictureRenderer* renderer;
    SaveableObject* owner;  ///< the furniture, thing, friend or place that the picture belongs to
    bool Hides(Vec2 point) const;
  };

  Glance() = default;  ///< contains no pictures
  Glance(const ItemDraggable& carried, Vec2 spot);

  const std::vector<Picture>& FrontToBack() const { return pictures; }
  /// Returns the frontmost friend at the point. What he holds and wears belongs to him. Null if furniture hides him.
  Animal* FriendAt(Vec2 point) const;
  /// Returns the frontmost pet at the point, even if furniture or a thing hides it.
  ItemDraggable* PetAt(Vec2 point) const;
  /// True if the owner's picture covers this point, even if others are in front of it.
  bool IsDrawn(const SaveableObject* owner, Vec2 point) const;
  /// True if something else is drawn in front of the owner at this point.
  bool IsCovered(const SaveableObject* owner, Vec2 point) const;
  bool IsBehindFurniture(const SaveableObject* owner, Vec2 point) const;
  /// True if a picture of `one` is in front of all pictures of `other`.
  bool IsBefore(const SaveableObject* one, const SaveableObject* other) const;

 private:
  template <class Test> bool AnyBefore(const SaveableObject* owner, Test&& test) const;
  std::vector<Picture> pictures;
};

}  // namespace QX::Vesk::Core
