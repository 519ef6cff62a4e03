/*
 * Loads scenes, at once or over several steps, and searches the loaded ones. Load and LoadSoon
 * share ReadScene for the file and BuildAndOpen for the objects. LoadSoon does the reading on
 * another thread and queues a job, which SceneLoads::Update later finishes on its caller's thread.
 * Loaded scenes are removed only once the new file has been read, so a failed load leaves them in
 * place.
 */
#include "engine/objects/Scenes.h"

#include <algorithm>
#include <deque>
#include <future>
#include <optional>

#include "engine/data/Asset.h"
#include "engine/data/Describe.h"
#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/objects/SceneBuilder.h"
#include "engine/objects/SceneLoads.h"
#include "engine/objects/World.h"

namespace engine {
namespace {

// A load in progress. Destroying a `file` from std::async waits for its thread, so dropping a job
// can block.
struct Job {
  std::shared_ptr<SceneLoad> load;
  bool added;
  std::future<std::unique_ptr<SceneFile>> file;
  int steps = 3;
};
std::deque<Job> jobs;
std::optional<std::vector<std::string>> buildOrder;

// LoadSoon runs this on another thread, so it must not touch World or the state in this file.
std::unique_ptr<SceneFile> ReadScene(const std::string& assets, const std::string& name) {
  std::string error;
  auto file = SceneFile::Read(assets, name, &error);
  if (!file) Log::Error(error);
  return file;
}

void BuildAndOpen(const SceneFile& file, const std::string& name, bool added) {
  for (auto& problem : file.problems) Log::Error(problem);
  auto& loaded = World::AllScenes();
  // `loaded` refers to World's own list, which shrinks with each removal. The scene for kept
  // objects isn't in that list and so survives.
  if (!added) while (!loaded.empty()) World::RemoveScene(loaded.front());
  Scene* scene = World::CreateScene(name);
  // Must come before OpenScene, so that objects which Awake functions create without a parent land
  // in the new scene.
  if (!added) World::ActiveScene() = scene;
  // The builder is destroyed at the end of this statement, so the template parts it removed are
  // gone before any Awake call.
  SceneBuilder().Build(file, scene);
  World::OpenScene(scene);
  // An Awake call may have loaded another scene, which removed this one.
  if (std::ranges::find(loaded, scene) != loaded.end()) Scenes::OnLoaded.Raise(scene, added);
}

// Depth first, an object before its children. With Inactive::Skip, an inactive object hides
// everything below it from the search.
SceneObject* FindNamed(SceneObject* in, std::string_view name, Inactive inactive) {
  if (!in->Exists() || (inactive == Inactive::Skip && !in->IsActive())) return nullptr;
  if (in->Name() == name) return in;
  for (auto* c : in->Children()) if (auto* found = FindNamed(c, name, inactive)) return found;
  return nullptr;
}

SceneObject* FindTag(SceneObject* in, std::string_view tag) {
  if (!in->Exists() || !in->IsActive()) return nullptr;
  if (in->Tag() == tag) return in;
  for (auto* c : in->Children()) if (auto* found = FindTag(c, tag)) return found;
  return nullptr;
}

}  // namespace

Event<Scene*, bool> Scenes::OnLoaded;

bool Scenes::Load(std::string_view name, bool added) {
  const auto file = ReadScene(Resources::Folder(), std::string(name));
  if (file) BuildAndOpen(*file, std::string(name), added);
  return file != nullptr;
}

std::shared_ptr<SceneLoad> Scenes::LoadSoon(std::string_view name, bool added) {
  auto load = std::make_shared<SceneLoad>();
  load->name = name;
  jobs.push_back({load, added, std::async(std::launch::async, &ReadScene, Resources::Folder(), load->name)});
  return load;
}

// Only the first job counts down, so loads finish in the order in which they were requested. Its
// progress goes 0.25, 0.5, 0.75 over three calls, and the third one also completes it and sets 1.
void SceneLoads::Update() {
  if (jobs.empty()) return;
  // Takes a fixed number of steps, however fast the disk is, so that a play script always has the same result.
  Job& next = jobs.front();
  next.load->progress = 1 - next.steps / 4.0f;
  if (--next.steps > 0) return;
  // Taken out of the queue before the scene opens, as Awake functions and OnLoaded handlers may
  // start further loads or reset the queue.
  const Job job = std::move(next);
  jobs.pop_front();
  // Waits here if the file is still being read.
  const auto file = const_cast<Job&>(job).file.get();
  if (file) BuildAndOpen(*file, job.load->name, job.added);
  // These are set only after the scene has opened. `done` also becomes true after a failure, so
  // check `failed` as well.
  job.load->failed = !file;
  job.load->progress = 1;
  job.load->done = true;
}

void SceneLoads::Reset() {
  jobs.clear();  // waits until all files have been read
  buildOrder.reset();
  Scenes::OnLoaded.Clear();
}

void Scenes::Unload(std::string_view name) {
  if (Scene* scene = Find(name)) World::RemoveScene(scene);
  else Log::Warning("can't unload the scene " + std::string(name) + ": it isn't loaded");
}

bool Scenes::Exists(std::string_view name) {
  // "order" is excluded because scenes/order.json holds the list for BuildOrder and isn't a scene.
  return name != "order" && Files::Exists(Resources::Folder() + "scenes/" + SceneFile::FileName(Resources::Folder(), std::string(name)) + ".json");
}

Scene* Scenes::Active() { return World::ActiveScene(); }

bool Scenes::SetActive(std::string_view name) {
  Scene* scene = Find(name);
  if (scene) World::ActiveScene() = scene;
  return scene;
}

Scene* Scenes::Find(std::string_view name) {
  for (auto* s : World::AllScenes()) if (s->Name() == name) return s;
  return nullptr;
}

std::vector<Scene*> Scenes::All() { return World::AllScenes(); }

const std::vector<std::string>& Scenes::BuildOrder() {
  if (buildOrder) return *buildOrder;
  // Filled before reading, so that a missing or broken file gives an empty list and is reported
  // only once until Reset.
  buildOrder.emplace();
  std::string error;
  if (const auto json = Json::ReadFile(Resources::Folder() + "scenes/order.json", &error))
    for (auto& name : json->Items()) buildOrder->push_back(name.Text());
  else Log::Error(Resources::ShownName(error));
  return *buildOrder;
}

// Returns a copy, with the kept objects last. Roots of the same scene stand next to each other,
// which FindObject relies on.
std::vector<SceneObject*> Scenes::Roots() {
  std::vector<SceneObject*> roots;
  auto add = [&](Scene* s) {
    std::ranges::copy_if(s->Roots(), std::back_inserter(roots), [](auto* o) { return o->Exists(); });
  };
  for (auto* s : World::AllScenes()) add(s);
  add(World::Kept());
  return roots;
}

// A leading slash makes it a path, which is resolved once per scene, from that scene's first root:
// the exchange stores the current scene and returns the previous one. A name is searched below
// each root. If a path leads to an inactive object that isn't wanted, the search goes on in the
// next scene.
SceneObject* Scenes::FindObject(std::string_view pathOrName, Inactive inactive) {
  const bool isPath = pathOrName.starts_with('/');
  const Scene* searched = nullptr;
  for (auto* root : Roots()) {
    SceneObject* found = nullptr;
    if (!isPath) found = FindNamed(root, pathOrName, inactive);
    else if (root->InScene() != std::exchange(searched, root->InScene()))
      found = static_cast<SceneObject*>(ResolveReference(root, pathOrName));
    if (found && (found->IsActive() || inactive == Inactive::Include)) return found;
  }
  return nullptr;
}

SceneObject* Scenes::FindTagged(std::string_view tag) {
  for (auto* root : Roots()) if (auto* found = FindTag(root, tag)) return found;
  return nullptr;
}

}  // namespace engine
