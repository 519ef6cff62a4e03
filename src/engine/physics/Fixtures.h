#pragma once
#include <vector>

class b2Body;
class b2Fixture;

namespace engine {

struct Shape2D;

/// Adds a shape to a Box2D body and returns the new fixtures. Concave polygons and those with many corners are cut into triangles.
/// `shape` is relative to the body, and `owner` becomes the fixtures' user data. Shapes that are too small for Box2D get no
/// fixture.
std::vector<b2Fixture*> MakeFixtures(b2Body& body, const Shape2D& shape, void* owner);

}  // namespace engine
