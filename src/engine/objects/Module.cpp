/*
 * Registers the basic classes and the asset loaders, and hooks scene loading into the loop. The
 * reset hook drops what was loaded, so that layer names, for example, are read again on their next
 * use.
 */
#include "engine/Modules.h"
#include "engine/data/AssetReaders.h"
#include "engine/data/Log.h"
#include "engine/data/Palette.h"
#include "engine/objects/Component.h"
#include "engine/objects/Layers.h"
#include "engine/objects/Registry.h"
#include "engine/objects/SceneLoads.h"
#include "engine/objects/SceneObject.h"
#include "engine/objects/Template.h"
#include "engine/time/Loop.h"

namespace engine {
namespace {

void ResetObjects() {
  SceneLoads::Reset();
  Resources::Clear();
  Layers::Unload();
  Palette::Unload();
  Log::Forget();
}

}  // namespace

void StartObjects() {
  Registry::Add<SceneObject, Component, Asset, DataAsset, TextAsset, Template>();
  Resources::AddLoader({&DataAsset::Info(), "data", ".json", &ReadDataAsset, nullptr});
  Resources::AddLoader({&TextAsset::Info(), "texts", ".txt", &ReadTextAsset, nullptr});
  // A loader has one extension, so text assets need two. A .json file is thus plain text here, but
  // a DataAsset in "data".
  Resources::AddLoader({&TextAsset::Info(), "texts", ".json", &ReadTextAsset, nullptr});
  Resources::AddLoader({&Template::Info(), "templates", ".json", &TemplateLoader::Read, nullptr});
  Loop::Hook(Loop::Phase::Scenes, &SceneLoads::Update);
  Loop::HookReset(&ResetObjects);
}

}  // namespace engine
