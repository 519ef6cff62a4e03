#pragma once

namespace engine {

class SceneObject;

/// Copies an object with its children, for loaders: they add the copy to a scene and activate it themselves. Otherwise, use Copy().
SceneObject* CopyTree(const SceneObject& original);

}  // namespace engine
