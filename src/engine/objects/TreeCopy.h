#pragma once

namespace engine {

class SceneObject;

/// A detached copy of an object and all below it, for loaders; games use Copy. Nothing wakes.
SceneObject* CopyTree(const SceneObject& original);

}  // namespace engine
