#pragma once

namespace engine {

class SceneObject;

/// Copies an object with its children for loaders. The copy is in no scene, and Awake isn't called. The game uses Copy instead.
SceneObject* CopyTree(const SceneObject& original);

}  // namespace engine
