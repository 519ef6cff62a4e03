#pragma once
#include <vector>

class b2Body;
class b2Fixture;

namespace engine {

struct Shape2D;

/// Gives the body what the physics library needs to know the shape by: circles, lines, hollow polygons cut
/// into triangles. `shape` is in the body's own space. Shapes too small for the library give nothing.
std::vector<b2Fixture*> MakeFixtures(b2Body& body, const Shape2D& shape, void* owner);

}  // namespace engine
