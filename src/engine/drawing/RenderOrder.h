#pragma once
#include <cstdint>
#include <deque>
#include <vector>

namespace engine {

class CameraEye;
class Renderer;
class SceneObject;

/// Finds what a camera shows and puts it in painting order. Keep one: it reuses its memory.
class RenderOrder {
 public:
  const std::vector<Renderer*>& For(const CameraEye& eye);

 private:
  struct Entry {
    std::int64_t place;      // sorting layer, then order
    std::int64_t nearness;   // then the distance, then the order in the tree
    Renderer* renderer;
    int group;               // instead of a renderer: all that is in this group
  };
  using Entries = std::vector<Entry>;
  void Visit(const SceneObject& object, Entries& into);
  void Write(Entries& entries);

  const CameraEye* eye = nullptr;
  std::uint32_t inTree = 0;
  Entries top;
  std::deque<Entries> groups;  // whose places stay valid while it grows
  int usedGroups = 0;
  std::vector<Renderer*> order;
};

}  // namespace engine
