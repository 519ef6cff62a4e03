#pragma once
#include <cstdint>
#include <vector>

namespace engine {

class CameraEye;
class Renderer;
class SceneObject;
class SortingGroup;

/// Finds what a camera shows and puts it in painting order. Keep one: it remembers where the renderers are.
class RenderOrder {
 public:
  const std::vector<Renderer*>& For(const CameraEye& eye);

 private:
  /// A renderer, or the place where a group begins.
  struct Spot {
    const SceneObject* object;
    Renderer* renderer;
    const SortingGroup* begins;
    int group;               // in which it stands, by number; for one that begins, its own
    int outer;               // the one around that
  };
  struct Entry {
    std::int64_t place;      // sorting layer, then order
    std::int64_t nearness;   // then the distance, then the order in the tree
    Renderer* renderer;
    int group;               // instead of a renderer: all that is in this group
  };
  using Entries = std::vector<Entry>;
  void Visit(const SceneObject& object, int group);
  void Write(Entries& entries);

  unsigned arrangement = 0;  // the one in which the spots were found
  std::vector<Spot> spots;   // in the order of the tree
  std::vector<Entries> groups;  // the first holds what is in none
  int usedGroups = 0;
  std::vector<Renderer*> order;
};

}  // namespace engine
