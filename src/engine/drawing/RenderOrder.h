#pragma once
#include <cstdint>
#include <vector>

namespace engine {

class CameraEye;
class Renderer;
class SceneObject;
class SortingGroup;

/// Finds the renderers that a camera shows, and sorts them from back to front. Keep this object from frame to frame, as it
/// remembers all renderers.
class RenderOrder {
 public:
  const std::vector<Renderer*>& For(const CameraEye& eye);

 private:
  /// A renderer, or an object where a sorting group begins.
  struct Spot {
    const SceneObject* object;
    Renderer* renderer;
    const SortingGroup* begins;
    int group;               // for a renderer: number of its group; for a group: its own number
    int outer;               // for a group: number of the group around it
  };
  struct Entry {
    std::int64_t place;      // first sorting key: sorting layer and order
    std::int64_t nearness;   // second sorting key: distance from the camera, then order in the tree
    Renderer* renderer;
    int group;               // if `renderer` is null: number of the sorting group to draw here
  };
  using Entries = std::vector<Entry>;
  void Visit(const SceneObject& object, int group);
  void Write(Entries& entries);

  unsigned arrangement = 0;  // the Arrangement::number for which `spots` is valid
  std::vector<Spot> spots;   // in the order of the object tree
  std::vector<Entries> groups;  // the first one holds renderers outside any group
  int usedGroups = 0;
  std::vector<Renderer*> order;
};

}  // namespace engine
